/*
 * Runs the match from opening to leaving. OnNavigateTo opens it and starts the steps timer, whose
 * tick goes through OnNextPlayClick to PlayStep and ends in ShowAndSave, which redraws, lets the
 * keeper follow and closes a finished game. A shot in the air postpones the redraw to the landing
 * timer. Skips play in a loop of their own but end in ShowAndSave too, and StopMatch halts both
 * timers and stores.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Material.Icons;

namespace Vexa.Desktop.Screens.Match;

/// <summary>
/// The coach's game of the day, one step at a time. The match waits while it is paused, while a dialog is open and while another screen
/// covers it.
/// </summary>
public sealed partial class GameScreen : AbstractPlayerScreen
{
    private const int TotalsRows = 4;

    private readonly OnCourtPersonaEngine onCourtPersonaEngine = BasketballDataContainer.Instance.GetOnCourtPersonaEngine();
    private readonly GameSettings settings = GetGameSettingsSync();
    private readonly GameSummaryCell[] totals = [.. Enumerable.Range(0, TotalsRows).Select(_ => new GameSummaryCell())];

    /// <summary>
    /// Null until OnNavigateTo has opened a match, so handlers check it first.
    /// </summary>
    private BasketballGame? currentGame;

    /// <summary>Nothing for matches that leave no trace in the career.</summary>
    private MatchKeeper? keeper;

    /// <summary>
    /// Kept from attaching, so that detaching removes the handler from the very same window.
    /// </summary>
    private Window? window;
    private bool isPaused;
    /// <summary>
    /// Once true, there are no more steps, time-outs, redraws or saves, and CanLeave refuses.
    /// </summary>
    private bool isFinishingGame;

    /// <summary>Whether the latest play was seen, not skipped.</summary>
    private bool isEndWatched;

    private static GlobalPlayerProfile Profile => DataContainer.Instance.GetGlobalPlayerProfile();

    public GameScreen()
    {
        InitializeComponent();
        Totals.Children.AddRange(totals);
        Speed.ItemsSource = GetStringArray("live_speeds");
        // Index 0 is slow, as in OnSpeedChanged. It is set before SelectionChanged gets its
        // handler, so opening the screen doesn't save the settings again.
        Speed.SelectedIndex = settings.HasEnabledSlowGames ? 0 : 1;
        ShowPause();
        steps.Tick += (_, _) => OnNextPlayClick();
        landing.Tick += (_, _) => UpdateInGameUi();
        Speed.SelectionChanged += (_, _) => OnSpeedChanged();
        BackButton.Click += (_, _) => OnBackPressed();
        PauseButton.Click += (_, _) => OnPauseOrResumeClick();
        SkipQuarterButton.Click += (_, _) => OnSkipQuarterClick();
        SkipGameButton.Click += (_, _) => OnSkipGameClick();
        SummaryButton.IsCheckedChanged += (_, _) => OnToggleGameSummaryClick();
        TimeoutButton.Click += (_, _) => OnTimeoutClick();
        HomeBoxscore.ColumnClicked += column => OnStatsColumnClick(column).Watch();
        VisitorBoxscore.ColumnClicked += column => OnStatsColumnClick(column).Watch();
    }

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back from another screen keeps the match that is already open.
        if (!fromBack && Season is { } current && CoachTeam is { } team)
        {
            currentGame = OpenMatch(args, current, team);
        }

        // Catches a missing season or team as well as an OpenMatch that found no opponent. It
        // returns before the timer starts.
        if (currentGame is not { } game)
        {
            ToastWithTranslation("live_no_match");
            Finish(true);
            return;
        }

        if (!fromBack)
        {
            // The engine comes from the shared container and may still hold a text. It is marked
            // as displayed before ShowMatch draws for the first time, which would show it.
            onCourtPersonaEngine.OnTextDisplayed();
            ShowMatch(game);
            ShowArena(game.HomeTeam, isMatch: true);
            if (matchMode == MatchMode.Regular)
            {
                keeper = new MatchKeeper(game);
                Analytics.OnLevelStart(Season?.CurrentDay ?? 0);
            }
        }

        InitSfx();
        // Needed on the way back too, because OnNavigateFrom has stopped the timer.
        steps.Start();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_GAME";

    public override void OnNavigateFrom() => StopMatch();

    public override void Finish(bool shouldEnablePreviousScreen)
    {
        ShowArena(CoachTeam, isMatch: false);
        base.Finish(shouldEnablePreviousScreen);
    }

    public void OnPauseOrResumeClick()
    {
        isPaused = !isPaused;
        ShowPause();
        // Resuming plays a step at once instead of waiting for the tick. After pausing the call
        // does nothing, since isPaused blocks it.
        OnNextPlayClick();
        if (isPaused)
        {
            keeper?.Store();
        }
    }

    /// <summary>Plays on to the next period, without a word.</summary>
    public void OnSkipQuarterClick()
    {
        if (currentGame is not { } game)
        {
            return;
        }

        CloseQuestion();
        isEndWatched = false;
        int periods = game.ListQuarterHomeScores.Count;
        // The list of quarter scores grows when a period is over, which ends the loop; the end of
        // the match ends it as well.
        while (game.ListQuarterHomeScores.Count == periods && !game.IsFinished)
        {
            game.PlayNextAction(null);
        }

        // Whoever skips at halftime is past it.
        ShowPause();
        // Follows ShowPause, whose plain label would otherwise replace the one for the second
        // half. Going from 1 finished period to 2 pauses, from 2 to 3 doesn't.
        PauseAtHalftime(game, periods);
        ShowAndSave(game);
    }

    public void OnSkipGameClick()
    {
        if (currentGame is not { } game)
        {
            return;
        }

        CloseQuestion();
        isEndWatched = false;
        // Has to be off before PlayToEnd, which plays the rest in one go.
        game.HasManualSubsEnabled = false;
        game.PlayToEnd();
        ShowAndSave(game);
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        window = TopLevel.GetTopLevel(this) as Window;
        if (window is not null)
        {
            window.Closing += OnWindowClosing;
        }

        // Tunnelling brings the press here before the controls of the dialog get it, so a covered
        // button can still be found and the press marked as handled.
        DialogLayer.Instance.AddHandler(PointerPressedEvent, OnPressDuringQuestion, RoutingStrategies.Tunnel);
    }

    /// <summary>Whatever takes the screen away ends the steps.</summary>
    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        if (window is not null)
        {
            window.Closing -= OnWindowClosing;
        }

        DialogLayer.Instance.RemoveHandler(PointerPressedEvent, OnPressDuringQuestion);
        // May run a second time after OnNavigateFrom; stopping a stopped timer changes nothing.
        StopMatch();
    }

    /// <param name="game">The match.</param>
    /// <param name="isBallInTheAir">What has happened is shown when the ball comes down.</param>
    private void ShowAndSave(BasketballGame game, bool isBallInTheAir = false)
    {
        // Keeps a match that is being closed from being closed twice.
        if (isFinishingGame)
        {
            return;
        }

        if (!isBallInTheAir)
        {
            // When skipped, the tick of the landing timer does it later. Saving and the check for
            // the end don't wait for the ball.
            UpdateInGameUi();
        }

        keeper?.Follow();
        if (game.IsFinished)
        {
            CheckToCloseGame(game).Watch();
        }
    }

    private void ShowPause(string goOn = "live_resume")
    {
        // The button shows what a click will do, not the present state. The goOn text is used only
        // while paused.
        Look.SetIcon(PauseButton, isPaused ? MaterialIconKind.Play : MaterialIconKind.Pause);
        PauseButton.Content = GetString(isPaused ? goOn : "live_pause");
        PauseButton.Classes.Set("primary", isPaused);
    }

    private void StopMatch()
    {
        steps.Stop();
        landing.Stop();
        // Street and dungeon games have no keeper, so nothing is stored for them.
        keeper?.Store();
        FinishSfx();
    }

    /// <summary>The window waits for what is stored now.</summary>
    private void OnWindowClosing(object? sender, WindowClosingEventArgs e) => keeper?.Store();
}
