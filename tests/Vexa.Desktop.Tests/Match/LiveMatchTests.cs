/*
 * Plays matches on the game screen in a headless window and compares what it shows with the
 * current BasketballGame and the league's records. A test calls ScreenRun.Begin first, since
 * Season and Team read the career it sets up, and then mostly Open, which loads the screen and
 * sets how readily the coach is asked to decide. From there it clicks or presses keys and uses
 * WaitUntil until the clock, the game or the top dialog has changed. These waits let a match go on
 * even after run.Clock.Stop.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using Vexa.Desktop.Arena;

namespace Vexa.Desktop.Tests.Match;

/// <summary>The coach's match on the screen, played by clicks in a career with a real save folder.</summary>
public sealed class LiveMatchTests
{
    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    private static BasketballTeam Team => SampleSeason.Coached;

    [AvaloniaFact]
    public async Task A_match_is_played_to_its_end_and_counts_once()
    {
        using ScreenRun run = await ScreenRun.Begin();
        (int teamGames, int allGames) before = CountGames();
        GameScreen screen = Open(run, decisions: 0);
        string opened = Text(screen, "Clock");

        // The clock has to leave its opening value without a click, so the match begins by itself.
        await run.WaitUntil(() => Text(screen, "Clock") != opened);
        Click(run, screen, "SkipQuarterButton");
        Assert.Equal("2nd", Text(screen, "Quarter"));
        Click(run, screen, "SkipGameButton");
        await run.WaitUntil(() => ScreenManager.Instance.CurrentScreen != screen);

        // A second report of the same end changes nothing.
        screen.OnSkipGameClick();
        run.Settle();
        // The sum over the league counts a match for both teams, hence 1 and 2. Had the second
        // report counted as well, it would be 2 and 4.
        Assert.Equal((before.teamGames + 1, before.allGames + 2), CountGames());
        Assert.Null(BasketballDataContainer.Instance.GetCurrentGame());
        Assert.True(Season.GetTodayTeamGameScore(Team.Id)!.HasBeenPlayed());
        // Once played, today's match must not be there to open a second time.
        Assert.Null(TodaysMatch.Open(Season));
    }

    [AvaloniaFact]
    public async Task A_match_waits_for_the_coach_who_has_minimized_the_window()
    {
        using ScreenRun run = await ScreenRun.Begin();
        GameScreen screen = Open(run, decisions: 0);
        string resume = screen.GetString("live_resume");

        run.Window.WindowState = WindowState.Minimized;
        // The label of the button tells that the match is paused, without the coach having pressed
        // it.
        await run.WaitUntil(() => Equals(Find<Button>(screen, "PauseButton").Content, resume));
        run.Window.WindowState = WindowState.Normal;
        // Read before the button is pressed, so only a clock that moves on from here can end the
        // wait below.
        string clock = Text(screen, "Clock");
        Click(run, screen, "PauseButton");

        await run.WaitUntil(() => Text(screen, "Clock") != clock);
    }

    [AvaloniaFact]
    public async Task A_time_out_changes_a_player_and_a_strategy_and_the_match_goes_on()
    {
        using ScreenRun run = await ScreenRun.Begin();
        GameScreen screen = Open(run, decisions: 0);
        // The game exists only once the match has got going, so the test waits before it takes
        // hold of it.
        await run.WaitUntil(() => BasketballDataContainer.Instance.GetCurrentGame() is not null);
        BasketballGame game = BasketballDataContainer.Instance.GetCurrentGame()!;
        bool isHome = game.HomeTeam.Id == Team.Id;
        BasketballPlayer tired = OnFloor()[0];

        Click(run, screen, "PauseButton");
        run.PressKey(Key.T);
        // Noted while the time-out is open; the same value must still be there after the
        // substitution and the change of strategy.
        string clock = Text(screen, "Clock");
        run.Clock.Stop(); // No time-out lasts longer than half a minute.
        // A second T must neither close the sheet nor lay another over it, which Single and IsOpen
        // below would show.
        run.PressKey(Key.T);
        TimeoutSheet sheet = DialogLayer.Instance.Children.OfType<TimeoutSheet>().Single();
        run.Window.MouseDown(new Point(20, 20), MouseButton.Left);
        run.Window.MouseUp(new Point(20, 20), MouseButton.Left);
        Assert.True(sheet.IsOpen); // A click beside it ends nothing.
        Click(run, Rows(sheet)[0]);
        run.ClickAgain(Rows(sheet)[0]);
        Assert.Same(tired, OnFloor()[0]); // A double click only asks who comes in.
        // Enter takes the substitute who has the focus, so the test needn't know who is offered
        // first.
        run.PressKey(Key.Enter);
        // OnFloor looks into the game again on each call, so the same index now gives the player
        // who came in.
        BasketballPlayer fresh = OnFloor()[0];
        Click(run, Find<ChoiceRow>(sheet, "MainDefenseStrategy"));
        StableStrategyPicker picker = DialogLayer.Instance.Children.OfType<StableStrategyPicker>().Single();
        Click(run, picker.GetVisualDescendants().OfType<ChalkPlay>().First());
        await Task.Delay(300);
        run.Settle();

        Assert.NotSame(tired, fresh);
        Assert.Equal(tired.Position, fresh.Position);
        Assert.Equal(clock, Text(screen, "Clock"));
        int firstDefense = BasketballDataContainer.Instance.GameStrategies.ListStrategies.First(strategy => !strategy.IsOffense).Id;
        // The strategy has to arrive twice: in the team that is playing this game and in the
        // coached team of the season. The first play in the picker is the first strategy that
        // isn't an offense.
        Assert.Equal((firstDefense, firstDefense), ((isHome ? game.HomeTeam : game.VisitorTeam).MainDefenseStrategy, Team.MainDefenseStrategy));
        Click(run, sheet, "ValidateButton");
        await run.WaitUntil(() => Text(screen, "Clock") != clock);
        // One time-out is gone, in spite of the second T and the click beside the sheet.
        Assert.Equal(BasketballGame.TimeoutsStartNumber - 1, game.GetRemainingTimeouts());

        List<BasketballPlayer> OnFloor() => isHome ? game.HomePlayersOnFloor : game.VisitorPlayersOnFloor;
        static List<TimeoutRow> Rows(TimeoutSheet sheet) => [.. sheet.GetVisualDescendants().OfType<TimeoutRow>()];
    }

    [AvaloniaFact]
    public async Task By_key_each_list_of_a_time_out_shows_who_would_be_pressed()
    {
        using ScreenRun run = await ScreenRun.Begin();
        GameScreen screen = Open(run, decisions: 0);
        await run.WaitUntil(() => BasketballDataContainer.Instance.GetCurrentGame() is not null);
        Click(run, screen, "PauseButton");
        run.Clock.Stop();
        run.PressKey(Key.T);
        run.PressKey(Key.Tab);
        // Enter leads on to the next list, so the focus is checked before each of the three
        // presses. IsType also fails when nothing has the focus.
        for (int list = 0; list < 3; list++)
        {
            Assert.Contains(":focus-visible", Assert.IsType<TimeoutRow>(run.Window.FocusManager?.GetFocusedElement()).Classes);
            run.PressKey(Key.Enter);
        }
    }

    [AvaloniaTheory]
    [InlineData(3, false)]
    [InlineData(4, true)]
    public async Task The_staff_is_asked_only_when_it_can_answer(int assistants, bool canAnswer)
    {
        using ScreenRun run = await ScreenRun.Begin();
        // Fills the jobs in the order of the enum. Three are too few and four are enough, so the
        // two cases stand on either side of the limit.
        foreach (AssistantCoaches.CoachType job in Enum.GetValues<AssistantCoaches.CoachType>().Take(assistants))
        {
            FrontOfficeEngine.GetInstance().GetCoaches().SetScoutAtJob(FrontOfficeEngine.GenerateBasicAssistant(), job);
        }

        GameScreen screen = Open(run, decisions: 0);
        Click(run, screen, "TimeoutButton");
        Button ask = Find<Button>(DialogLayer.Instance.Top!, "InsightsButton");
        // The button is clicked in both cases: without enough staff the click must have no effect,
        // so no toast may appear below.
        Click(run, ask);

        // Either the button is enabled and has no tip, or it is disabled and its tip says what is
        // missing.
        Assert.Equal((canAnswer, canAnswer ? null : screen.GetString("coaches_insights_staff_needed")), (ask.IsEffectivelyEnabled, ToolTip.GetTip(ask)));
        Assert.Equal(canAnswer, run.Window.GetVisualDescendants().OfType<Toast>().Any());
    }

    [AvaloniaTheory]
    [InlineData("PauseButton")]
    [InlineData("TimeoutButton")]
    public async Task A_click_arrives_after_the_tip_has_opened(string name)
    {
        using ScreenRun run = await ScreenRun.Begin();
        GameScreen screen = Open(run, decisions: 0);
        Button button = Find<Button>(screen, name);
        Point center = button.TranslatePoint(new Point(button.Bounds.Width / 2, button.Bounds.Height / 2), run.Window)!.Value;
        int clicks = 0;
        button.Click += (_, _) => clicks++;

        // The pointer first rests until the tip opens and then moves by one pixel, as a hand does
        // before it clicks.
        run.Window.MouseMove(center);
        await run.WaitUntil(() => ToolTip.GetIsOpen(button));
        run.Window.MouseMove(center + new Point(1, 1));
        Control tip = run.Window.GetVisualDescendants().OfType<ToolTip>().Single();
        // Both are in window coordinates. A tip lying over the center would take the click meant
        // for the button.
        Assert.False(new Rect(tip.TranslatePoint(default, run.Window)!.Value, tip.Bounds.Size).Contains(center));
        run.ClickAtOnce(button);
        // None would mean that the tip swallowed the click, two that it was counted double.
        Assert.Equal(1, clicks);

        run.Window.MouseMove(default);
        run.Settle();
        Assert.False(ToolTip.GetIsOpen(button));
    }

    [AvaloniaFact]
    public async Task The_second_half_waits_for_the_coach()
    {
        using ScreenRun run = await ScreenRun.Begin();
        GameScreen screen = Open(run, decisions: 0);
        Click(run, screen, "SkipQuarterButton");
        Click(run, screen, "SkipQuarterButton");
        string halftime = Text(screen, "Clock");

        // Half a second of real time in which the third quarter must not begin by itself.
        await Task.Delay(500);
        run.Settle();
        Assert.Equal(("3rd", halftime), (Text(screen, "Quarter"), Text(screen, "Clock")));

        // The button that pauses the match is also the one that starts the second half.
        Click(run, screen, "PauseButton");
        await run.WaitUntil(() => Text(screen, "Clock") != halftime);
    }

    [AvaloniaFact]
    public async Task The_coach_decides_who_shoots()
    {
        using ScreenRun run = await ScreenRun.Begin();
        GameScreen screen = Open(run, decisions: 101);
        // Keeps the other kind of question away, since the wait below accepts the one with the
        // court only.
        screen.Moments.ProbabilityToUseRegularTimeshift = 0;
        await run.WaitUntil(() => BasketballDataContainer.Instance.GetCurrentGame() is not null);
        BasketballGame game = BasketballDataContainer.Instance.GetCurrentGame()!;

        await run.WaitUntil(() => DialogLayer.Instance.Top is TimeshiftCourtPopup);
        TimeshiftCourtPopup popup = (TimeshiftCourtPopup)DialogLayer.Instance.Top!;
        int steps = game.StepsPlayed;
        await Task.Delay(300);
        run.Settle();
        // No step may be played while the question is open, or the players offered would no longer
        // fit the game.
        Assert.Equal(steps, game.StepsPlayed);
        // Somebody other than the ball owner is chosen, so the outcome shows that the click
        // decided. The index also finds his control, which requires the names to stand in the
        // order of OffensePlayers.
        int chosen = game.OffensePlayers.FindIndex(player => player != game.BallOwner);
        BasketballPlayer shooter = game.OffensePlayers[chosen];
        // The count before the click is the index of the next play: after 12 plays the new one is
        // ListPlays[12].
        int plays = game.ListPlays!.Count;
        Control choice = popup.GetVisualDescendants().OfType<UniformGrid>().Single(grid => grid.Name == "Names").Children[chosen];
        // The tip ends with the place counted from 1: index 1 gives " 2".
        Assert.EndsWith($" {chosen + 1}", (string?)ToolTip.GetTip(choice), StringComparison.Ordinal);
        Click(run, choice);

        await run.WaitUntil(() => game.ListPlays.Count > plays);
        Assert.Equal(shooter.Id, game.ListPlays[plays].PlayerId);
    }

    [AvaloniaTheory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_question_takes_no_click_on_the_time_out_away(bool isAnswered)
    {
        using ScreenRun run = await ScreenRun.Begin();
        GameScreen screen = Open(run, decisions: 101);
        await run.WaitUntil(() => DialogLayer.Instance.Top is TimeshiftPopup or TimeshiftCourtPopup);
        // Answered by key, the question must be gone from the layer at once. Unanswered, it is
        // still open when the time-out is clicked.
        if (isAnswered)
        {
            run.PressKey(Key.D2);
            Assert.Null(DialogLayer.Instance.Top);
        }

        // Clicked without settling first, so nothing gets time to clear away what may still lie
        // over the button.
        run.ClickAtOnce(Find<Button>(screen, "TimeoutButton"));

        Assert.IsType<TimeoutSheet>(DialogLayer.Instance.Top);
    }

    [AvaloniaFact]
    public async Task A_match_is_skipped_with_its_question()
    {
        using ScreenRun run = await ScreenRun.Begin();
        GameScreen screen = Open(run, decisions: 101);
        await run.WaitUntil(() => DialogLayer.Instance.Top is TimeshiftPopup or TimeshiftCourtPopup);
        Click(run, screen, "SkipGameButton");
        await run.WaitUntil(() => ScreenManager.Instance.CurrentScreen != screen);

        // A question left behind by the skipped match could spoil the next dialog, so one is shown
        // and answered here. Its task isn't awaited yet, as it ends only with the click below.
        Task<bool> answer = new ConfirmPopup("Title", "Text", "No", "Yes").Show();
        run.Settle();
        Click(run, DialogLayer.Instance.Top!.GetVisualDescendants().OfType<Button>().Single(button => button.Content is "Yes"));
        // IsCompleted is asked first, so an unanswered dialog fails the test and doesn't hang it.
        Assert.True(answer.IsCompleted && await answer);
    }

    [AvaloniaFact]
    public async Task A_match_left_in_the_third_quarter_goes_on_after_the_career_was_loaded_anew()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // The career is loaded anew further down, so the season has to be stored before the match
        // begins.
        BasketballDataContainer.Instance.SaveSeason(true);
        (int teamGames, int allGames) before = CountGames();
        GameScreen screen = Open(run, decisions: 0);
        Click(run, screen, "SkipQuarterButton");
        Click(run, screen, "SkipQuarterButton");
        // Uses up a time-out, so their remaining number is part of what has to be brought back.
        Click(run, screen, "TimeoutButton");
        Click(run, DialogLayer.Instance.Children.OfType<TimeoutSheet>().Single(), "ValidateButton");
        await Task.Delay(450);
        run.Settle();
        // Paused before the state is described; otherwise the match could move on between the
        // description and the way out.
        Click(run, screen, "PauseButton");
        string[] left = Describe(screen);
        Click(run, screen, "BackButton");
        Assert.NotSame(screen, ScreenManager.Instance.CurrentScreen);

        DataContainer.Instance.RestartGame();
        screen = Open(run, decisions: 0);
        // Compared before any wait, so the match has to come back as it was left and not one step
        // further.
        Assert.Equal(left, Describe(screen));

        Click(run, screen, "SkipGameButton");
        await run.WaitUntil(() => ScreenManager.Instance.CurrentScreen != screen);
        // Played in two sittings, the match still counts once: 1 for the team and 2 for the
        // league's sum.
        Assert.Equal((before.teamGames + 1, before.allGames + 2), CountGames());

        // Puts the state into comparable strings: the scoreboard first, then for each cell of the
        // box score the player's id, whether he is playing and the first column. A cell without a
        // player gives an empty id.
        string[] Describe(GameScreen shown) =>
        [
            Text(shown, "Quarter"), Text(shown, "Clock"), Text(shown, "HomeScore"), Text(shown, "VisitorScore"), Text(shown, "RemainingTimeouts"),
            .. shown.GetVisualDescendants().OfType<BoxscoreCell>().Select(cell => $"{cell.Player?.Id} {Find<Grid>(cell, "Row").Classes.Contains("playing")} {Text(cell, "Column1")}"),
        ];
    }

    [AvaloniaFact]
    public async Task A_match_is_stored_when_the_window_closes()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Open(run, decisions: 0);
        run.Clock.Stop(); // Otherwise a slow machine reaches the next moment at which the match is stored anyway.
        await run.WaitUntil(() => BasketballDataContainer.Instance.GetCurrentGame()?.ListPlays?.Count > 2);
        BasketballGame game = BasketballDataContainer.Instance.GetCurrentGame()!;
        // The stored match must lag behind at this point, or the equality after closing would
        // prove nothing.
        Assert.NotEqual(game.ListPlays!.Count, CountStored());

        run.Window.Close();

        Assert.Equal(game.ListPlays.Count, CountStored());

        // Loads the match from the store on each call, so the count is what a new start would find
        // and not what is in memory.
        static int CountStored() => DataContainer.Instance.DataSaver.Load<BasketballGame>(BasketballDataContainer.PrefsCurrentGame, true)!.ListPlays!.Count;
    }

    [AvaloniaFact]
    public async Task A_match_left_away_from_home_leads_back_to_the_hosts_arena()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballArena3D arena = new();
        ArenaLayer.Instance.Arena = arena;
        BasketballGameScore today = Season.GetTodayTeamGameScore(Team.Id)!;
        // The opponent is whichever of the two teams isn't the coach's. He is then made the host,
        // so the coach plays away whatever the schedule says.
        BasketballTeam host = Season.ListTeams.First(team => team != Team && (team.Id == today.HomeTeamId || team.Id == today.VisitorTeamId));
        (today.HomeTeamId, today.VisitorTeamId) = (host.Id, Team.Id);
        // Open isn't used here: it comes from SampleScreen, while this test needs the next game
        // screen to go back to.
        ScreenManager.Instance.SwitchTo<NextGameScreen>();
        ScreenManager.Instance.LoadScreen<GameScreen>(true);
        run.Settle();

        run.PressKey(Key.S);
        run.PressKey(Key.Escape);
        // Escape after S must leave the coach in his match.
        Assert.IsType<GameScreen>(ScreenManager.Instance.CurrentScreen);

        Click(run, ScreenManager.Instance.CurrentScreen!, "BackButton");

        Assert.IsType<NextGameScreen>(ScreenManager.Instance.CurrentScreen);
        // The arena has to carry the host's name, not that of the coached team.
        Assert.Equal($"{host.City} {host.Name}", arena.Dress.Team);
    }

    [AvaloniaFact]
    public async Task A_dungeon_game_can_not_be_left_and_leaves_no_trace()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // The teams go through JSON and back, so the dungeon game plays with copies and can't
        // change the season's own objects.
        BasketballTeam[] teams = [.. Season.ListTeams.Take(2).Select(team => JsonConverter.FromJson<BasketballTeam>(JsonConverter.ToJson(team))!)];
        GameScreen screen = Open(run, decisions: 0, new DungeonGameArgs(teams[0], teams[1], []));

        run.PressKey(Key.Escape);
        // The button is hidden at the start; the test uses it only after a quarter has been
        // skipped.
        Assert.False(Find<Button>(screen, "SkipGameButton").IsVisible);
        Click(run, screen, "SkipQuarterButton");
        Assert.Same(screen, ScreenManager.Instance.CurrentScreen);
        Click(run, screen, "SkipGameButton");
        await run.WaitUntil(() => ScreenManager.Instance.CurrentScreen != screen);

        // Compared with zero and not with a count taken before, so this relies on a career in
        // which no game has been played yet.
        Assert.Equal((0, 0), CountGames());
        Assert.Null(BasketballDataContainer.Instance.GetCurrentGame());
    }

    /// <summary>Opens the match as the hub does. No step is played before the caller lets time pass.</summary>
    private static GameScreen Open(ScreenRun run, int decisions, INavigationArgs? args = null)
    {
        // Another screen is put in place first, so that there is one to go back to when the match
        // ends or is left.
        ScreenManager.Instance.SwitchTo<SampleScreen>();
        ScreenManager.Instance.LoadScreen<GameScreen>(true, args);
        GameScreen screen = (GameScreen)ScreenManager.Instance.CurrentScreen!;
        // Belongs to this screen, so it can be set only after loading, and it must be set before
        // the first step. The tests pass 0 to play without questions and 101 to be asked.
        screen.Moments.ProbabilityToHaveTimeShift = decisions;
        // Gives the controls their places, which a click needs to hit them.
        run.Window.UpdateLayout();
        return screen;
    }

    /// <summary>Games in the records of the coach's team and of the whole league.</summary>
    private static (int Team, int League) CountGames() => (CountGames(Team), Season.ListTeams.Sum(CountGames));

    /// <summary>
    /// A team without a record counts as 0. Otherwise wins and losses are added: 3 and 2 make 5
    /// games.
    /// </summary>
    private static int CountGames(BasketballTeam team) => Season.GetTeamStatsById(team.Id) is { } record ? record.Wins + record.Loses : 0;

    private static void Click(ScreenRun run, Control parent, string name) => Click(run, Find<Control>(parent, name));

    /// <summary>
    /// Settles after the click, so the caller sees its outcome. Tests that need the moment right
    /// after a click call ClickAtOnce themselves.
    /// </summary>
    private static void Click(ScreenRun run, Control control)
    {
        run.ClickAtOnce(control);
        run.Settle();
    }

    /// <summary>
    /// Takes the first match and throws if there is none. Names such as "Row" occur in each cell of
    /// the box score, so they have to be asked of the cell and not of the screen.
    /// </summary>
    private static T Find<T>(Control parent, string name) where T : Control =>
        parent.GetVisualDescendants().OfType<T>().First(control => control.Name == name);

    /// <summary>
    /// A block without text gives an empty string, so clock readings can be compared without a
    /// null.
    /// </summary>
    private static string Text(Control parent, string name) => Find<TextBlock>(parent, name).Text ?? "";
}
