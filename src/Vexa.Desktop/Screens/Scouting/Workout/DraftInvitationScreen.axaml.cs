using Avalonia;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Scouting;

/// <summary>A prospect spends a day with the club: the staff talk to him, he shows what he can do, and at the end stands the verdict.</summary>
public sealed partial class DraftInvitationScreen : AbstractPlayerScreen
{
    /// <summary>Who brings the prospects in; always the same face.</summary>
    private const string AssistantPortrait = "default/npc_portrait_female_7";

    private static readonly TimeSpan StepPause = TimeSpan.FromSeconds(0.5);

    private ProspectWorkout? workout;
    private Action? next;
    private bool isWaiting;
    private bool hasTurnedMusicDown;

    public DraftInvitationScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_DRAFT_INVITATION";

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        workout = args is PlayerDetailsArgs { PlayerId: { } prospectId } && CoachTeam is { } team
            ? ProspectWorkout.Invite(team, prospectId)
            : null;
        if (workout is null)
        {
            await Task.Yield();
            Finish(true);
            return;
        }

        GuestName.Text = workout.Prospect.Name;
        GuestOrigin.Text = Draft.DraftTexts.GetOrigin(workout.Prospect);
        ConclusionTeamLogo.Team = workout.Team;
        UpdateIntroductionUi(workout);
    }

    public override void Finish(bool shouldEnablePreviousScreen)
    {
        base.Finish(shouldEnablePreviousScreen);
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SOFT_CLICK, true);
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        if (hasTurnedMusicDown)
        {
            hasTurnedMusicDown = false;
            FxManager.Instance.PlayMusicOnChannel(0, true);
        }
    }

    private void UpdateIntroductionUi(ProspectWorkout current)
    {
        HostFace.LoadDefaultAvatar(AssistantPortrait);
        HostFace.Source = Faces.Turn(HostFace.Source, Faces.Right, "smile");
        ShowGuest("calm");
        (IntroNpcName.Text, IntroNpcJob.Text) = (GetString("workout_assistant"), GetString("workout_assistant_job"));
        HostBubble.Say(current.Opening);
        GuestBubble.Say(null);
        PriceChip.Text = GetString("workout_price", ProspectWorkout.Price);
        PriceChip.Tone = Tone.Bad;
        ReportChip.Text = GetString(current.HasScout ? "workout_report" : "workout_guess");
        ReportChip.Tone = current.HasScout ? Tone.Good : Tone.Bad;
        ShowNext("workout_begin", () => OnBeginClick(current));
        Terms.IsVisible = true;
    }

    private void OnBeginClick(ProspectWorkout current)
    {
        if (!current.Begin())
        {
            Toast(GetString("draft_invite_error_tp", ProspectWorkout.Price, current.Prospect.Name));
            return;
        }

        FxManager.Instance.StopMusicOnChannel(0, true);
        hasTurnedMusicDown = true;
        UpdateUi(current).Watch();
    }

    /// <summary>Somebody else of the staff takes over.</summary>
    private async Task UpdateUi(ProspectWorkout current)
    {
        ShowButtons([]);
        Hoop.IsVisible = ScorePlate.IsVisible = false;
        HostBubble.Say(null);
        GuestBubble.Say(null);
        ShowHost(current);
        ShowGuest("calm");
        await Pause(StepPause);
        HostBubble.Say(current.Opening);
        PlayMessage(false);
        ShowButtons(current.IsDrill ? ListDrills(current) : ListQuestions(current));
    }

    private List<AnswerButton> ListQuestions(ProspectWorkout current) => [.. current.Offers.Select((question, index) =>
    {
        AnswerButton button = new(current.GetTitle(question), index + 1);
        button.Click += (_, _) => OnAskQuestion(current, question).Watch();
        return button;
    })];

    private List<AnswerButton> ListDrills(ProspectWorkout current) => [.. GetStringArray("draft_invitation_challenges").Select((title, index) =>
    {
        AnswerButton button = new(title, index + 1);
        button.Click += (_, _) => OnPlayChallenge(current, (ProspectWorkout.Drill)index).Watch();
        return button;
    })];

    private async Task OnAskQuestion(ProspectWorkout current, DraftInvitationQuestion question)
    {
        if (isWaiting || current.IsStepDone)
        {
            return;
        }

        (string asked, string answer) = current.Ask(question);
        ShowButtons([]);
        HostBubble.Say(asked);
        GuestBubble.Think();
        await Pause(DrawThinkingTime());
        Answer(answer, "parted");
        ShowContinue(current);
    }

    private async Task OnPlayChallenge(ProspectWorkout current, ProspectWorkout.Drill drill)
    {
        if (isWaiting || current.IsStepDone)
        {
            return;
        }

        ShowButtons([]);
        HostBubble.Say(null);
        Hoop.IsVisible = ScorePlate.IsVisible = true;
        isWaiting = true;
        if (drill == ProspectWorkout.Drill.OneOnOne)
        {
            (BasketballPlayer opponent, OneOnOne game, string comment) = current.PlayOneOnOne();
            ShowOpponent(current, opponent);
            await PlayDuel(game);
            Answer(comment, game.HasFirstWon ? "grin" : "firm");
        }
        else
        {
            (IReadOnlyList<bool> shots, string comment) = current.Shoot(drill == ProspectWorkout.Drill.ThreePointers);
            await PlayShots(shots);
            Answer(comment, shots.Count(isMade => isMade) * 2 > shots.Count ? "grin" : "smirk");
        }

        isWaiting = false;
        ShowContinue(current);
    }

    private void Answer(string text, string expression)
    {
        Hoop.IsVisible = false;
        ShowGuest(expression);
        GuestBubble.Say(text);
        PlayMessage(true);
    }

    private void ShowContinue(ProspectWorkout current) =>
        ShowNext(current.IsOver ? "workout_see_verdict" : "workout_go_on", () => OnNextStepClick(current));

    private void OnNextStepClick(ProspectWorkout current)
    {
        if (current.IsOver)
        {
            UpdateConclusionUi(current).Watch();
            return;
        }

        current.GoOn();
        UpdateUi(current).Watch();
    }

    private async Task UpdateConclusionUi(ProspectWorkout current)
    {
        WorkoutVerdict verdict = current.Judge(this);
        HostFace.IsVisible = HostPlate.IsVisible = ScorePlate.IsVisible = false;
        HostBubble.Say(null);
        GuestBubble.Say(null);
        ShowGuest(verdict.IsStar ? "laugh" : "smile");
        Halo.IsVisible = verdict.IsStar;
        ConclusionPlayerName.Text = current.Prospect.Name;
        ConclusionPotential.Text = Figures.Potential(current.Prospect);
        ConclusionReport.Text = verdict.Text;
        ConclusionLayout.IsVisible = true;
        ShowNext("workout_end", () => Finish(true));
        FxManager.Instance.PlaySound(FxManager.VictorySounds, true);
        await CountUp(verdict.Rating);
    }

    private void ShowButtons(IReadOnlyList<AnswerButton> buttons)
    {
        NextRow.IsVisible = false;
        QuestionButtons.Children.Clear();
        QuestionButtons.Children.AddRange(buttons);
        if (buttons.Count > 0)
        {
            buttons[0].Focus();
        }
    }

    /// <summary>There is only one way on.</summary>
    private void ShowNext(string key, Action act)
    {
        ShowButtons([]);
        next = act;
        NextButton.Content = GetString(key);
        Terms.IsVisible = false;
        NextRow.IsVisible = true;
        NextButton.Focus();
    }

    private void OnNextClick(object? sender, RoutedEventArgs e)
    {
        if (!isWaiting)
        {
            next?.Invoke();
        }
    }

    private static TimeSpan DrawThinkingTime() => TimeSpan.FromMilliseconds(Random.Shared.Next(800, 2001));

    private async Task Pause(TimeSpan time)
    {
        isWaiting = true;
        await Task.Delay(Motion.Instance.IsOff ? TimeSpan.Zero : time);
        isWaiting = false;
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
