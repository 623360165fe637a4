/*
 * Walks through the season screen and the schedule by clicking tabs, rows and buttons, and checks
 * which screen or day appears. Both tests play a day before they open anything, because a row
 * leads to a score only once its game was played. Rows are looked up through FindRows each time
 * they are needed, since another tab, day or screen brings others.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Seasons;

public sealed class SeasonScreenTests
{
    private static ScreenManager Stack => ScreenManager.Instance;

    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    [AvaloniaFact]
    public async Task The_scoreboard_begins_with_the_coachs_game_and_opens_it()
    {
        using ScreenRun run = await ScreenRun.Begin();
        string coachTeamId = DataContainer.Instance.GetPlayerTeamId()!;
        BasketballGameScore score = SampleSeason.PlayDay().GetGameScoreByTeamId(coachTeamId)!;
        AbstractScreen season = run.Open<SeasonScreen>();
        Assert.True(season.HasAdvice);

        await run.Click(season.GetVisualDescendants().OfType<TabItem>().Where(tab => tab.IsEffectivelyVisible).ElementAt(1));
        // The adviser speaks of the standings.
        Assert.False(season.HasAdvice);
        await run.Click(FindRows(season)[0]);
        GameScoreScreen opened = await run.WaitFor<GameScoreScreen>();
        run.Settle();
        // The coach's score is expected first even if his team was the visitor. His number is
        // added up from the players' lines, the other one is the stored final score.
        int other = score.HomeTeamId == coachTeamId ? score.FinalVisitorTeamScore : score.FinalHomeTeamScore;
        Assert.Equal([$"{score.GetTeamStats(coachTeamId).Values.Sum(line => line.PointsMade)}", $"{other}"], opened.GetVisualDescendants().OfType<TextBlock>().Where(text => text.Classes.Contains("points")).Select(text => text.Text));

        await run.Press("BackButton");
        // It has to be the same instance: going back uncovers the screen that was left and doesn't
        // build a second one.
        Assert.Same(season, Stack.CurrentScreen);
        Assert.NotEmpty(FindRows(season));
    }

    [AvaloniaFact]
    public async Task The_schedule_turns_day_by_day_and_opens_only_what_was_played()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleSeason.PlayDay();
        run.Open<SeasonScreen>();

        await run.Press("ScheduleButton");
        ScheduleScreen schedule = await run.WaitFor<ScheduleScreen>();
        Assert.StartsWith("Day 1 ", schedule.Subtitle);
        await run.Press("NextButton");
        Assert.StartsWith("Day 2 ", schedule.Subtitle);
        // Only one day was played, so the games of day 2 are listed but can't be opened.
        Assert.All(FindRows(schedule), row => Assert.False(row.IsEffectivelyEnabled));

        await run.Press("JumpButton");
        // The first entry of the jump menu is day 1.
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().First(button => button.Classes.Contains("menu-item")));
        Assert.StartsWith("Day 1 ", schedule.Subtitle);
        await run.Click(FindRows(schedule)[^1]);
        Assert.IsType<GameScoreScreen>(Stack.CurrentScreen);
    }

    /// <summary>
    /// Rows below a hidden parent, such as those of another tab, are left out. The list is a
    /// snapshot and doesn't follow later changes.
    /// </summary>
    private static List<ListBoxItem> FindRows(AbstractScreen screen) =>
        [.. screen.GetVisualDescendants().OfType<ListBoxItem>().Where(row => row.IsEffectivelyVisible)];
}
