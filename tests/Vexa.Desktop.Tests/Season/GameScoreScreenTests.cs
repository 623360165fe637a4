/*
 * Drives the box-score screen through a headless window and checks what it displays against the
 * season's own score objects. Two tests reach it by skipping through a match, the other two open
 * it directly for a match already in the season. Season, DataContainer, ScreenManager and
 * DialogLayer are shared state, so each test first awaits ScreenRun.Begin and holds the run until
 * it ends. The box scores have to be brought up with OpenTables before SumPoints can read their
 * cells.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using static Vexa.Game.Core.GlobalPlayerProfile;

namespace Vexa.Desktop.Tests.Seasons;

public sealed class GameScoreScreenTests
{
    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    [AvaloniaFact]
    public async Task A_match_played_on_screen_ends_with_its_score()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // SampleScreen is put beneath the match, so that leaving the score has a known place to
        // land; the last assertion relies on it.
        ScreenManager.Instance.SwitchTo<SampleScreen>();
        ScreenManager.Instance.LoadScreen<GameScreen>(true);
        await run.Press("SkipGameButton");
        GameScoreScreen screen = await run.WaitFor<GameScoreScreen>();

        BasketballGameScore score = Season.GetTodayTeamGameScore(DataContainer.Instance.GetPlayerTeamId())!;
        string result = score.GetWinnerTeamId() == DataContainer.Instance.GetPlayerTeamId() ? "Won" : "Lost";
        Assert.Contains(screen.GetVisualDescendants().OfType<TextBlock>(), text => text.IsEffectivelyVisible && text.Text == result);
        await OpenTables(run, screen);
        // The comparison keeps order: the visitor's label has to come before the home team's in
        // the visual tree.
        Assert.Equal([$"{score.FinalVisitorTeamScore}", $"{score.FinalHomeTeamScore}"], screen.GetVisualDescendants().OfType<ScoreLabel>().Select(label => label.Text));
        // The screen shows points in Column4 unless the user picks something else, so the players'
        // lines have to add up to the team's final score.
        Assert.Equal(score.FinalHomeTeamScore, SumPoints(screen, "HomeBoxscore"));
        Assert.Equal(score.FinalVisitorTeamScore, SumPoints(screen, "VisitorBoxscore"));

        // Whoever has clicked a tab goes on with Enter, too.
        await run.PressEnter();
        Assert.IsType<SampleScreen>(ScreenManager.Instance.CurrentScreen);
    }

    [AvaloniaFact]
    public async Task A_match_that_decides_a_series_says_so()
    {
        using ScreenRun run = await ScreenRun.Begin();
        await DevMenu.OnAdvanceToPlayoffsClick(Season);
        await DevMenu.TakeOwnershipOfBestTeam(Season);
        // Read only after the takeover, so that it names the team the coach has from then on.
        string own = DataContainer.Instance.GetPlayerTeamId()!;
        // Closes days until the playoffs are on and the coach's team has a game today; playoff
        // days without one are passed over, too. The assertion ends the loop if a day can't be
        // closed.
        while (!Season.IsInPlayoffs || Season.GetTodayTeamGameScore(own) is null)
        {
            Assert.True((await DayClosing.Close(Season, shouldSave: false)).IsDone);
        }

        BasketballGameScore game = Season.GetTodayTeamGameScore(own)!;
        string other = game.HomeTeamId == own ? game.VisitorTeamId : game.HomeTeamId;
        int needed = BasketballPlayoffsEngine.GetWinsRequired(Season, Season.CurrentPlayoffsStep);
        // Both teams are put one win short, so today's match decides the series whoever wins it.
        // If 4 wins are needed, both stand at 3.
        Season.GetTeamStatsById(own)!.PlayoffsWins = Season.GetTeamStatsById(other)!.PlayoffsWins = needed - 1;

        ScreenManager.Instance.SwitchTo<SampleScreen>();
        ScreenManager.Instance.LoadScreen<GameScreen>(true);
        await run.Press("SkipGameButton");
        GameScoreScreen screen = await run.WaitFor<GameScoreScreen>();

        // The coach's wins come first. With 4 needed the text is "Series won, 4-3" or "Series
        // lost, 3-4".
        string expected = Season.GetTodayTeamGameScore(own)!.GetWinnerTeamId() == own ? $"Series won, {needed}-{needed - 1}" : $"Series lost, {needed - 1}-{needed}";
        Assert.Contains(screen.GetVisualDescendants().OfType<TextBlock>(), text => text.IsEffectivelyVisible && text.Text?.Replace('\n', ' ') == expected);

        // Whoever looks up an older match before he goes on reads how that one ended.
        BasketballGameDay earlier = Enumerable.Range(0, Season.DaysInSeason).Select(day => Season.GetGameDay(day)!)
            .First(day => day.GetGameScoreByTeamId(own) is { } meeting && (meeting.HomeTeamId == other || meeting.VisitorTeamId == other));
        screen = run.Open<GameScoreScreen>(new GameScoreArgs(earlier.Id, earlier.GetGameScoreByTeamId(own)!.Id));
        Assert.Contains(screen.FindControl<GameNight>("Night")!.FindControl<TextBlock>("Word")!.Text, (string[])["Won", "Lost"]);
    }

    [AvaloniaFact]
    public async Task A_column_shows_what_the_user_chose_in_both_box_scores_and_later()
    {
        using ScreenRun run = await ScreenRun.Begin();
        GameScoreScreen screen = run.Open<GameScoreScreen>();
        await OpenTables(run, screen);
        BasketballGameScore score = Season.GetGameDay(0)!.GetGameScoreByTeamId(DataContainer.Instance.GetPlayerTeamId())!;
        // The last header button belongs to the fourth column: the choice is read back below at
        // index 3, and its cells are named Column4.
        Button column = screen.GetVisualDescendants().OfType<Button>().Last(button => button.Classes.Contains("column"));

        await run.Click(column);
        await run.Click(FindOption(BoxscoreStat.STL));

        // Column4 holds steals by now, so SumPoints adds up steals here. One click has to change
        // both tables.
        Assert.Equal(score.HomeTeamStats.Values.Sum(line => line.Steals), SumPoints(screen, "HomeBoxscore"));
        Assert.Equal(score.VisitorTeamStats.Values.Sum(line => line.Steals), SumPoints(screen, "VisitorBoxscore"));
        // The game is restarted before the profile is read, so the choice has to outlast the
        // running session.
        DataContainer.Instance.RestartGame();
        Assert.Equal(BoxscoreStat.STL, DataContainer.Instance.GetGlobalPlayerProfile().GetBoxscoreStatByIndex(3));

        // Options are found by position: the stat with value 1 is the menu's first entry, at index
        // 0. The menu therefore has to keep the order of the enum.
        static Button FindOption(BoxscoreStat stat) => DialogLayer.Instance.GetVisualDescendants().OfType<Button>()
            .Where(button => button.Classes.Contains("menu-item")).ElementAt((int)stat - 1);
    }

    [AvaloniaFact]
    public async Task A_player_who_was_traded_since_keeps_his_line()
    {
        using ScreenRun run = await ScreenRun.Begin();
        INavigationArgs args = SampleArgs.For(typeof(GameScoreScreen))!;
        BasketballGameScore score = Season.GetGameDay(0)!.GetGameScoreByTeamId(DataContainer.Instance.GetPlayerTeamId())!;
        BasketballTeam home = Season.GetTeamById(score.HomeTeamId)!;
        BasketballPlayer traded = home.ListPlayers[0];
        home.ListPlayers.Remove(traded);
        // He goes to a team that had no part in this match, so neither roster on the screen lists
        // him any more.
        Season.ListTeams.First(team => team.Id != score.HomeTeamId && team.Id != score.VisitorTeamId).ListPlayers.Add(traded);

        ScreenManager.Instance.LoadScreen<GameScoreScreen>(true, args);
        GameScoreScreen screen = (GameScoreScreen)ScreenManager.Instance.CurrentScreen!;
        await OpenTables(run, screen);

        // If his line were looked up through today's roster, the sum would fall short by the
        // points he made.
        Assert.Equal(score.FinalHomeTeamScore, SumPoints(screen, "HomeBoxscore"));
    }

    private static Task OpenTables(ScreenRun run, GameScoreScreen screen)
    {
        // The list items have to exist before the last one is looked up, which happens at once and
        // not when the task is awaited.
        run.Settle();
        return run.Click(screen.GetVisualDescendants().OfType<ListBoxItem>().Last());
    }

    /// <summary>
    /// Adds up whatever stat Column4 shows. Exactly one list may bear the name, and each cell has
    /// to hold a whole number, or Single or Parse throws.
    /// </summary>
    private static int SumPoints(GameScoreScreen screen, string list) => screen.GetVisualDescendants().OfType<BoxscoreList>().Single(found => found.Name == list)
        .GetVisualDescendants().OfType<TextBlock>().Where(text => text.Name == "Column4").Sum(text => int.Parse(text.Text!));
}
