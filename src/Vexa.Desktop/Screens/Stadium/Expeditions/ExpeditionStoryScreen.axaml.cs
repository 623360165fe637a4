/*
 * Shows the current expedition in one of three states: the end when the crew has had enough, a
 * story with its choices, or a note that they are still on the way. OnNavigateTo checks that there
 * is something to show and finds the rival, then UpdateUi picks the state. A clicked choice goes
 * to OnChoiceSelected, which lets the engine play it and shows the result. The continue button is
 * shared: ShowOutcome stores in goOn what the next click does, so it must run whenever the
 * button's meaning changes.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Where the expedition is and what it is facing. The coach tells his people what to do, and sees what comes of it.</summary>
public sealed partial class ExpeditionStoryScreen : StadiumBaseScreen
{
    /// <summary>
    /// Found once on arrival and read by Write for each text; may be null, and is passed on as
    /// such.
    /// </summary>
    private BasketballTeam? rivalTeam;
    private Action goOn = () => { };

    public ExpeditionStoryScreen() => InitializeComponent();

    private static ExpeditionEngine Engine => ExpeditionEngine.GetInstance();

    public override string GetScreenNameForAnalytics() => "SCREEN_EXPEDITION_STORY";

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back from another screen keeps the rival, the texts and the pending continue
        // action as they were.
        if (fromBack)
        {
            return;
        }

        // A missing expedition fails this pattern as well as a finished one, so everything below
        // has an unfinished expedition, a season and a team.
        if (Engine.GetCurrentExpedition() is not { IsFinished: false } expedition || Season is not { } current || CoachTeam is not { } team)
        {
            // Lets the navigation call return to its caller before this screen closes itself,
            // instead of closing from within it.
            await Task.Yield();
            Finish(true);
            return;
        }

        // Must come before UpdateUi, whose story texts are written with the rival.
        rivalTeam = ExpeditionEngine.FindRival(current, team);
        UpdateUi(expedition);
    }

    private void UpdateUi(Expedition expedition)
    {
        ShowPlace(expedition);
        Choices.Children.Clear();
        // Tested before the story, so a crew that has given up is offered no further choices even
        // if the engine still has a story.
        if (expedition.IsDead)
        {
            ShowEnd(expedition);
        }
        else if (Engine.GetCurrentStory() is { } story)
        {
            ShowStory(expedition, story);
        }
        else
        {
            TitleLabel.Text = GetString("expeditions_on_the_way");
            StoryLabel.Markup = GetString("expeditions_in_progress", expedition.DaysUntilNextStep);
            // No verdict and a change of 0 hide both labels, which leaves just the button, and
            // that only closes the screen.
            ShowOutcome(null, 0, "expeditions_leave_them", () => Finish(true));
        }
    }

    private void ShowPlace(Expedition expedition)
    {
        Land.Source = JourneyPicture.Of(expedition, CoachTeam, Engine.GetListCrewArcheologists().Count);
        ExpeditionName.Text = expedition.Name;
        int steps = expedition.ListStoriesId.Count;
        // NextStepIndex counts from zero: with 4 stories and index 1 this says step 2 of 4, and
        // the site sign below says 4 - 1 = 3 steps to go.
        StepLabel.Text = expedition.IsReturning ? GetString("expeditions_way_home") : GetString("expeditions_step", expedition.NextStepIndex + 1, steps);
        CampSign.Text = expedition.City;
        SiteSign.Text = expedition.IsReturning ? GetString("expeditions_site_found") : GetString("expeditions_site_steps", steps - expedition.NextStepIndex);
        Morale.Show(expedition);
    }

    private void ShowStory(Expedition expedition, ExpeditionStory story)
    {
        TitleLabel.Text = story.Title;
        StoryLabel.Markup = Write(expedition, story.Text, null);
        // Hides the continue button along with the outcome while a choice is still to be made.
        Outcome.IsVisible = false;
        foreach (ExpeditionChoice choice in story.ListChoices)
        {
            ExpeditionChoiceCell cell = new();
            // The cell is not yet among the children, so the count plus one numbers the choices
            // from 1.
            cell.Show(expedition, choice, Write(expedition, choice.Label, choice), Choices.Children.Count + 1);
            cell.Clicked += () => OnChoiceSelected(expedition, story, choice);
            Choices.Children.Add(cell);
        }
    }

    private void OnChoiceSelected(Expedition expedition, ExpeditionStory story, ExpeditionChoice choice)
    {
        // Taken before the engine plays the choice, because that may change the morale. From 60 to
        // 45, the outcome shows 45 - 60 = -15.
        int before = expedition.CurrentMorale;
        bool isSuccess = Engine.PlayStoryChoice(story, choice);
        FxManager.Instance.PlaySound(isSuccess ? FxManager.AvailableSounds.SUCCESS : FxManager.AvailableSounds.SOFT_CLICK, true);
        // With the cells gone, the same story cannot be answered a second time from here.
        Choices.Children.Clear();
        StoryLabel.Markup = Write(expedition, isSuccess ? choice.SuccessText : choice.FailureText, choice);
        AnimationUtils.FadeIn(StoryLabel).Watch();
        Morale.Show(expedition);
        ShowOutcome(GetString(isSuccess ? "expeditions_success" : "expeditions_failure"), expedition.CurrentMorale - before, "expeditions_continue", () =>
        {
            // Looked up when the button is clicked: if the choice broke the crew, UpdateUi leads
            // to ShowEnd on this same screen; otherwise the screen closes.
            if (expedition.IsDead)
            {
                UpdateUi(expedition);
            }
            else
            {
                Finish(true);
            }
        });
    }

    /// <summary>They have had enough, and come home with nothing.</summary>
    private void ShowEnd(Expedition expedition)
    {
        TitleLabel.Text = GetString("expeditions_failure_title");
        // Needs at least one archeologist in the crew. The names are escaped because the label
        // reads its text as markup.
        StoryLabel.Markup = GetString("expeditions_failure_hint", Engine.GetListCrewArcheologists().Sample()!.FirstName.EscapeTags(), expedition.City.EscapeTags());
        AnimationUtils.FadeIn(StoryLabel).Watch();
        ShowOutcome(null, 0, "expeditions_bring_home", () =>
        {
            // The expedition is ended on the button click, not when the bad news appears, and
            // before the screen closes.
            Engine.FinishExpedition();
            Finish(true);
        });
    }

    /// <summary>
    /// A null verdict hides the verdict and a change of 0 hides the morale label; the tone computed
    /// for 0 is therefore not seen. The parameter next is a text key, not the text itself.
    /// </summary>
    private void ShowOutcome(string? verdict, int moraleChange, string next, Action act)
    {
        goOn = act;
        Verdict.IsVisible = verdict is not null;
        VerdictLabel.Text = verdict;
        MoraleChange.IsVisible = moraleChange != 0;
        MoraleChange.Text = GetString("expeditions_morale_change", Figures.Signed(moraleChange));
        MoraleChange.Tone = moraleChange > 0 ? Tone.Good : Tone.Bad;
        ContinueButton.Content = GetString(next);
        Outcome.IsVisible = true;
        ContinueButton.Focus();
    }

    /// <summary>
    /// Reads the field at the time of the click, so the action stored last is the one that runs.
    /// </summary>
    private void OnContinueClick(object? sender, RoutedEventArgs e) => goOn();

    /// <summary>
    /// Lets the engine fill in the text for this expedition, team and rival; without a coached team
    /// the text comes back unchanged.
    /// </summary>
    private string Write(Expedition expedition, string text, ExpeditionChoice? choice) =>
        CoachTeam is { } team ? Engine.TransformText(expedition, team, rivalTeam, text, choice) : text;

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
