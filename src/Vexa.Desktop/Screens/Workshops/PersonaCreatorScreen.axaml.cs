/*
 * Lets the player write a post in a chosen voice, publishes it and plays out the response.
 * OnValidateClick leads the way: it checks the text, has a locked voice unlocked, publishes
 * through CoachPosts, then shows the post, starts the fans' reaction and counts up the likes.
 * Reaction and counting run side by side. The content of Posted tells CountLikes whether its post
 * is still the one on show, since a new one may be published while it waits.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Workshops;

/// <summary>The coach posts to the league's feed, and his fans answer.</summary>
public sealed partial class PersonaCreatorScreen : AbstractPlayerScreen
{
    private const int LikesForRed = 54;
    private const int LikesForGold = 85;
    /// <summary>
    /// Spread over CountingTime, this makes one step every 75 milliseconds.
    /// </summary>
    private const int CountingSteps = 40;

    private static readonly TimeSpan CountingTime = TimeSpan.FromSeconds(3);
    private static readonly TimeSpan BeforeRed = TimeSpan.FromMilliseconds(500);
    private static readonly TimeSpan BeforeGold = TimeSpan.FromMilliseconds(750);

    /// <summary>Where the fans stand and how large they are.</summary>
    private static readonly (double Place, double Size)[] Rows = [(0.08, 0.5), (0.28, 0.58), (0.5, 0.52), (0.71, 0.6), (0.92, 0.5)];

    public PersonaCreatorScreen()
    {
        InitializeComponent();
        Voices.ItemsSource = GetStringArray("persona_creator_voices");
        Voices.SelectedIndex = 0;
        // The fields for the two answers matter only to a poll.
        Voices.SelectionChanged += (_, _) => PollChoices.IsVisible = Voice == PostVoice.Poll;
        ShareWithDevToggle.IsVisible = AppConsts.HasStudioPages;
        MessageField.TextChanged += (_, _) => OnMessageChanged();
        // Sets the counter and the button for the empty field, before anything is typed.
        OnMessageChanged();
    }

    /// <summary>
    /// Without a selection the index is -1, which is raised to 0, the first voice.
    /// </summary>
    private PostVoice Voice => (PostVoice)Math.Max(0, Voices.SelectedIndex);

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // A franchise player has all voices for nothing.
        Points.IsVisible = !Career.Mode.FollowsOnePlayer;
        // Coming back, the fans are already in place; adding them again would double them.
        if (!fromBack)
        {
            foreach ((int i, (double place, double size)) in Rows.Index())
            {
                // The index makes each fan differ: the flag alternates, and the number runs 24,
                // 33, 42, 51, 60.
                Portrait fan = new() { Person = new Person($"bleachers{i}", i % 2 == 0, 24 + i * 9, Role.Fan), HasGround = false };
                StagePanel.SetPlace(fan, place);
                StagePanel.SetSize(fan, size);
                Fans.Children.Add(fan);
            }
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_PERSONA_CREATOR";

    private void OnMessageChanged()
    {
        string text = MessageField.Text ?? "";
        CharactersCountLabel.Text = $"{text.Length}/{CoachPosts.MaxCharactersCount}";
        CharactersCountLabel.Classes.Set("bad", text.Length > CoachPosts.MaxCharactersCount);
        PostButton.IsEnabled = CoachPosts.CanBePosted(text);
    }

    private async void OnValidateClick(object? sender, RoutedEventArgs e)
    {
        // Text and voice are taken before the popup is awaited, so what is checked here is also
        // what gets published.
        string text = MessageField.Text ?? "";
        PostVoice voice = Voice;
        // The order spares needless questions: a text that can't be posted stops first, and only a
        // locked voice leads to the popup.
        if (!CoachPosts.CanBePosted(text) || (!CoachPosts.IsUnlocked(voice) && !await AskToUnlock(voice)))
        {
            return;
        }

        PersonaMessage message = CoachPosts.Publish(voice, text, PollChoice1Field.Text ?? "", PollChoice2Field.Text ?? "");
        // A hidden toggle counts as off, even if it is checked.
        if (ShareWithDevToggle is { IsVisible: true, IsChecked: true })
        {
            BackendAccount.Instance.SendEvent("EVENT_PERSONA_CREATED", new Dictionary<string, object> { ["text"] = text, ["gamerTag"] = BackendAccount.Instance.GetGamerTag() ?? "" });
        }

        // Emptied only after publishing, and the local copy of the text serves the reaction.
        // Clearing the message also resets the counter through its change handler.
        MessageField.Text = PollChoice1Field.Text = PollChoice2Field.Text = "";
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        ShowPost(message);
        ShowReaction(text).Watch();
        await CountLikes(message);
    }

    private async Task<bool> AskToUnlock(PostVoice voice)
    {
        string title = voice switch
        {
            PostVoice.Poll => "persona_creator_poll_unlock_title",
            PostVoice.Coach => "persona_creator_coach_unlock_title",
            _ => "persona_creator_fan_unlock_title",
        };
        string hint = GetString("persona_creator_poll_unlock", CoachPosts.UnlockFeaturePrice, Figures.Grouped(CoachTeam?.TrainingPoints ?? 0));
        if (!await new ConfirmPopup(GetString(title), hint, GetString("persona_creator_unlock_keep"), GetString("persona_creator_unlock_act")).Show())
        {
            return false;
        }

        // Consent isn't enough: Unlock can still refuse, and then the player is told and the post
        // isn't published.
        if (CoachPosts.Unlock(voice))
        {
            return true;
        }

        ToastWithTranslation("persona_creator_unlock_error");
        return false;
    }

    private void ShowPost(PersonaMessage message)
    {
        PersonaCell cell = new();
        cell.SetMessage(this, message, Season?.ListTeams, isLast: true);
        // They are counted below.
        cell.Likes.IsVisible = false;
        Posted.Content = cell;
        // The image is shared by all posts, so the colours of the last one must go before the new
        // count starts.
        LikesImage.Classes.Set("red", false);
        LikesImage.Classes.Set("gold", false);
        LoadingScreen.IsVisible = true;
        AnimationUtils.FadeIn(LoadingScreen).Watch();
    }

    /// <summary>Somebody in the front row says what he thinks.</summary>
    private async Task ShowReaction(string text)
    {
        Reaction.Think();
        // The thinking state stays until the answer has arrived.
        Reaction.Say(await CoachPosts.AskFans(text));
    }

    /// <summary>The digits whirl until the last like is in. The next post takes their place.</summary>
    private async Task CountLikes(PersonaMessage message)
    {
        // Remembered as a mark: when ShowPost puts in another cell, this count notices and stops
        // without writing over the newer one.
        object? post = Posted.Content;
        // The whirling figures come from the likes and the step: 60 likes show 60, 97, 34 and so
        // on. Without full motion the loop is skipped and the true number appears at once.
        for (int step = 0; step < CountingSteps && Motion.Instance.IsFull; step++)
        {
            // Chance is the career's: what only whirls leaves it alone.
            LikesCount.Text = GetString("persona_likes", (message.Likes + step * 37) % 100);
            await Task.Delay(CountingTime / CountingSteps);
            if (Posted.Content != post)
            {
                return;
            }
        }

        LikesCount.Text = GetString("persona_likes", message.Likes);
        // Red starts at 55 likes and gold at 85. With 54 nothing lights up; with 90 red comes
        // after half a second and gold three quarters of a second later.
        await Celebrate("red", LikesForRed + 1, BeforeRed);
        await Celebrate("gold", LikesForGold, BeforeGold);

        async Task Celebrate(string colour, int likes, TimeSpan pause)
        {
            if (message.Likes >= likes)
            {
                await Task.Delay(Motion.Instance.IsOff ? TimeSpan.Zero : pause);
                // Checked after the pause, as a newer post may have come meanwhile; this one then
                // no longer lights the image.
                LikesImage.Classes.Set(colour, Posted.Content == post);
            }
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
