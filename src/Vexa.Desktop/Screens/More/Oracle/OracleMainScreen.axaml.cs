/*
 * Runs the quiz: a still of the next play, then question, answer and solution for each play, and
 * the score at the end. LoadSituationData picks the play, UpdateUi lays out the question or the
 * result, and Replay starts the clock whose ticks let ShowMoment move the court. The index, the
 * loaded situation and hasAnswered hold the state, and all three must be right before UpdateUi or
 * Replay is called. The profile keeps the score and whether the test is finished.
 */
using System.Diagnostics;
using Avalonia;
using Avalonia.Interactivity;
using Avalonia.Threading;
using Material.Icons;

namespace Vexa.Desktop.Screens.More;

/// <summary>The quiz on reading the game: a play stops at the moment that decides, and goes on once the player has said what comes next.</summary>
public sealed partial class OracleMainScreen : AbstractPlayerScreen
{
    /// <summary>
    /// The time between two recorded moments, so ten of them make one second.
    /// </summary>
    private const double SecondsBetweenUpdates = 0.1;

    /// <summary>Puts the words on one half of the court.</summary>
    private const double IntroShift = 540;

    /// <summary>
    /// About six drawings fall on each recorded moment, 0.1 times 60, and the court fills in the
    /// way between.
    /// </summary>
    private static readonly TimeSpan Frame = TimeSpan.FromSeconds(1 / 60.0);

    private readonly DispatcherTimer clock;
    private readonly Stopwatch watch = new();

    /// <summary>
    /// Null until the player presses start. OnStartClick and ShowMoment use that to tell whether
    /// the quiz is running.
    /// </summary>
    private OracleGameSituation? gameSituation;
    private OracleEvent? oracleEvent;
    private int situationIndex;
    /// <summary>
    /// Decides how far ShowMoment lets the play run, and blocks a second answer to the same
    /// question.
    /// </summary>
    private bool hasAnswered;

    public OracleMainScreen()
    {
        InitializeComponent();
        // This constructor starts the timer by itself, so it is switched off until Replay needs
        // it.
        clock = new DispatcherTimer(Frame, DispatcherPriority.Render, (_, _) => ShowMoment()) { IsEnabled = false };
        MoreButton.IsVisible = AppConsts.HasStudioPages;
    }

    private static OracleUserProfile Profile => DataContainer.Instance.GetGlobalPlayerProfile().GetOracleProfile();

    private static List<OracleGameSituation> Situations => GameAssets.Get<OracleQuestions>().ListSituations;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        if (CoachTeam is { } team)
        {
            Floor.Source = new CourtPicture(false, TeamUiUtils.GetTeamColor(team), TeamUiUtils.GetTeamLogo(team));
        }

        // Takes up the quiz at the question stored in the profile. From here on the screen counts
        // for itself, in OnNextQuestionClick.
        situationIndex = Profile.StarterCurrentQuestionIndex;
        if (Profile.HasFinishedTest)
        {
            UpdateUi();
        }
        else if (Situations.ElementAtOrDefault(situationIndex) is { } next)
        {
            // The film stands still until it is rolled, and the words leave its half of the court free.
            OracleEvent play = next.ReadEvent();
            Court.Show(play, next.QuestionStartFrameIndex, 0);
            // A ball at 30 of 100 lies on the left half, so the words get their margin on the left
            // and move to the right.
            bool isAtLeft = play.ListMoments[next.QuestionStartFrameIndex].Ball.X < OracleCourt.CourtLength / 2;
            Intro.Margin = isAtLeft ? new Thickness(IntroShift, 0, 0, 0) : new Thickness(0, 0, IntroShift, 0);
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MORE_ORACLE";

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        // A running timer would go on drawing, and would keep the screen alive, after it has been
        // left.
        clock.Stop();
    }

    private void LoadSituationData()
    {
        // Running out of plays ends the test. The finished flag is then set before UpdateUi, which
        // chooses between question and result by it.
        if (situationIndex >= Situations.Count)
        {
            FinishOracleTest();
        }
        else
        {
            gameSituation = Situations[situationIndex];
            // Situation and play are replaced together, since ShowMoment measures the one against
            // the other.
            oracleEvent = gameSituation.ReadEvent();
        }

        UpdateUi();
    }

    private void FinishOracleTest()
    {
        Profile.HasFinishedTest = true;
        SendEvent("EVENT_ORACLE_FINISHED");
        SendEvent($"EVENT_ORACLE_SCORE_{Figures.Whole(Profile.StarterCurrentScore)}");
        DataContainer.Instance.SaveGlobalPlayerProfile();
    }

    private void UpdateUi()
    {
        bool isFinished = Profile.HasFinishedTest;
        Intro.IsVisible = false;
        RewardLayout.IsVisible = isFinished;
        Desk.IsVisible = Court.IsVisible = !isFinished;
        if (isFinished)
        {
            clock.Stop();
            Progress.Text = "";
            // A ball for each play, and the shadow of one for each that was misread.
            PlaysRead.Children.AddRange(Situations.Select((_, play) => new SceneView { Scene = "ball.big", Opacity = play < Profile.StarterCurrentScore ? 1 : 0.2 }));
            ResultsScoreLabel.Text = GetString("oracle_score_title", Profile.GetFinalScore());
            ResultsDetails.Text = GetString("oracle_score_details", Profile.StarterCurrentScore, Situations.Count).WithoutWidow();
            return;
        }

        Progress.Text = GetString("oracle_progress", situationIndex + 1, Situations.Count);
        // Only a finished test gets by without a situation, and that case has returned above.
        QuestionLabel.Text = gameSituation!.Question;
        // Takes back the colour that the verdict on the previous answer left behind.
        QuestionLabel.Foreground = Look.FindBrush(this, "t1");
        AnswersLayout.IsVisible = true;
        Solution.IsVisible = AnswerImage.IsVisible = false;
        AnswersLayout.Children.Clear();
        for (int i = 0; i < gameSituation.ListAnswers.Count; i++)
        {
            // Each handler needs its own copy. The loop variable is shared, and after the loop all
            // buttons would report the number of answers.
            int index = i;
            AnswerButton answer = new(gameSituation.ListAnswers[i], i + 1) { Name = $"Answer{i}" };
            answer.Click += (_, _) => OnAnswerClick(index);
            AnswersLayout.Children.Add(answer);
        }

        Replay();
    }

    private void Replay()
    {
        // Starts over from the question's first moment. The direct call of ShowMoment draws it
        // without waiting for a tick.
        watch.Restart();
        clock.Start();
        ShowMoment();
    }

    /// <summary>Where the play stands follows from the time since it began, however often the window draws.</summary>
    private void ShowMoment()
    {
        if (gameSituation is null || oracleEvent is null)
        {
            return;
        }

        // With a start at moment 30, 1.25 seconds give 30 + 12.5 = 42.5: moment 42, half way to
        // 43. With motion switched off the value is beyond any end, so the last picture appears at
        // once.
        double passed = Motion.Instance.IsOff ? double.MaxValue : gameSituation.QuestionStartFrameIndex + watch.Elapsed.TotalSeconds / SecondsBetweenUpdates;
        // The end is exclusive, so an end of 60 makes 59 the last moment shown.
        int last = gameSituation.GetEnd(oracleEvent, hasAnswered) - 1;
        if (passed >= last)
        {
            // The film stays on its last picture, and ticking on would only draw the same again.
            clock.Stop();
            Court.Show(oracleEvent, last, 0);
            return;
        }

        int moment = passed.TruncateToInt();
        Court.Show(oracleEvent, moment, passed - moment);
    }

    private void OnStartClick(object? sender, RoutedEventArgs e)
    {
        // Start counts once: a loaded situation means that the quiz is already under way.
        if (!Profile.HasFinishedTest && gameSituation is null)
        {
            LoadSituationData();
        }
    }

    private void OnAnswerClick(int index)
    {
        // A second click must not score the same question twice.
        if (hasAnswered || gameSituation is null)
        {
            return;
        }

        // Has to come before Replay, because the end of the play is worked out from it.
        hasAnswered = true;
        bool isCorrect = index == gameSituation.CorrectAnswer;
        Profile.Answer(isCorrect);
        // Saved before the solution is shown, so the answer counts even if the player leaves now.
        DataContainer.Instance.SaveGlobalPlayerProfile();
        AnswersLayout.IsVisible = false;
        Solution.IsVisible = AnswerImage.IsVisible = true;
        AnswerImage.Kind = isCorrect ? MaterialIconKind.CheckCircle : MaterialIconKind.CloseCircle;
        AnswerImage.Foreground = QuestionLabel.Foreground = Look.FindBrush(this, isCorrect ? "good" : "bad");
        QuestionLabel.Text = GetString(isCorrect ? "oracle_answer_correct" : "oracle_answer_wrong");
        SolutionLabel.Text = gameSituation.ListAnswers[gameSituation.CorrectAnswer];
        // The button that was pressed has just been hidden, so the keyboard needs a new place to
        // go on from.
        NextQuestionButton.Focus();
        Replay();
    }

    private void OnRestartClick(object? sender, RoutedEventArgs e) => Replay();

    private void OnNextQuestionClick(object? sender, RoutedEventArgs e)
    {
        // Must be reset before loading, which replays at once: otherwise the new play would run on
        // to the end meant for after the answer.
        hasAnswered = false;
        situationIndex++;
        LoadSituationData();
    }

    private void OnShareResultsClick(object? sender, RoutedEventArgs e) =>
        CopyToClipboard(GetString("oracle_share", Profile.GetFinalScore()), "oracle_share_done").Watch();

    private void OnAskForMoreClick(object? sender, RoutedEventArgs e)
    {
        // TrimEnd drops the blank that an empty gamer tag would leave. Escaping keeps blanks and
        // signs such as & from breaking up the link.
        string subject = Uri.EscapeDataString($"Vexa: Request from {BackendAccount.Instance.GetGamerTag()}".TrimEnd());
        OpenLink($"mailto:{AppConsts.SupportMail}?subject={subject}&body={Uri.EscapeDataString(GetString("oracle_ask_more"))}");
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
