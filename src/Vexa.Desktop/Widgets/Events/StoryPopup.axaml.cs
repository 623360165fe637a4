using Avalonia.Interactivity;

namespace Vexa.Desktop.Widgets;

/// <summary>A story in its drawn room, with whom it is about, and the answers to it. There is no way around an answer.</summary>
public partial class StoryPopup : GamePopup
{
    private Action? goOn;

    public StoryPopup() => InitializeComponent();

    public override void OnBackPressed()
    {
        if (goOn == Hide)
        {
            base.OnBackPressed();
        }
    }

    /// <summary>A new page, still empty: whatever the last one asked is forgotten.</summary>
    protected void TurnPage(string place, string title)
    {
        goOn = null;
        Place.Scene = place;
        StoryTitle.Text = title;
        Rewards.IsVisible = ContinueButton.IsVisible = false;
        Answers.Children.Clear();
    }

    protected void ShowPage()
    {
        if (!IsOpen)
        {
            Show();
        }
        else
        {
            // The button that turned the page is gone, and the keyboard with it.
            Answers.Children.FirstOrDefault()?.Focus();
        }
    }

    protected void ShowName(string? name, string? job)
    {
        (PersonName.Text, PersonJob.Text) = (name, job);
        NamePlate.IsVisible = name is not null;
        PersonJob.IsVisible = job is not null;
    }

    protected void AddAnswer(string text, IEnumerable<StatsChip> promises, Action choose)
    {
        AnswerButton answer = new(text, Answers.Children.Count + 1, "", promises);
        answer.Click += (_, _) => choose();
        Answers.Children.Add(answer);
    }

    /// <summary>What has come of the answer.</summary>
    protected void ShowOutcome(string text, IEnumerable<StatsChip> rewards)
    {
        Answers.Children.Clear();
        StoryText.Markup = text;
        Rewards.Children.Clear();
        Rewards.Children.AddRange(rewards);
        Rewards.IsVisible = Rewards.Children.Count > 0;
        _ = AnimationUtils.FadeIn(StoryText);
    }

    /// <summary>Without a next page the story can be closed.</summary>
    protected void OfferToGoOn(Action? next = null)
    {
        goOn = next ?? Hide;
        ContinueButton.Content = GetString(next is null ? "close" : "event_go_on");
        ContinueButton.IsVisible = true;
        ContinueButton.Focus();
    }

    private void OnContinueClick(object? sender, RoutedEventArgs e) => goOn?.Invoke();
}
