/*
 * Checks how CoachsCalendar names the coach's next step and how PassDays moves the career on until
 * he is needed. Each test brings the season into a state, compares GetNextStep, lets the days pass
 * and looks at where they stopped. PassDays takes no season, so it works on the career that
 * SmallLeague.Found has set up.
 */
using static Vexa.Game.Sports.CoachsCalendar;

namespace Vexa.Game.Tests.Basketball;

public class CoachsCalendarTests
{
    [Fact]
    public async Task Days_pass_until_the_coach_plays_again()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsShortSeason = true });
        Assert.Equal(Step.Match, GetNextStep(season));
        // The coach has a match on the first day, so PassDays succeeds without moving the
        // calendar.
        Assert.True((await PassDays()).IsDone);
        Assert.Equal(0, season.CurrentDay);

        season.PrepareToFinishDay();
        Assert.Equal(Step.NextDay, GetNextStep(season));
        Assert.True((await PassDays()).IsDone);

        // A short season has every other day off.
        Assert.Equal((2, Step.Match), (season.CurrentDay, GetNextStep(season)));
    }

    [Fact]
    public async Task A_day_that_is_missing_from_the_files_passes_as_one_without_games()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        DataContainer.Instance.DeleteGameDay(season.ListGamedaysIds[0]);
        DataContainer.Instance.RestartGame();

        Assert.True((await PassDays()).IsDone);

        // The season is fetched again because the variable still points to the object from before
        // the restart.
        season = BasketballDataContainer.Instance.GetSeason()!;
        Assert.Equal((1, Step.Match), (season.CurrentDay, GetNextStep(season)));
    }

    [Fact]
    public async Task Who_is_out_of_the_playoffs_comes_to_the_end_of_the_season_at_once()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        while (!season.IsInPlayoffs)
        {
            SmallLeague.FinishDay(season);
        }

        List<string> round = season.ListPlayoffsWildcardTeamIds;
        int place = round.IndexOf(season.ListTeams[0].Id);
        // Opponents stand side by side in the list, and place ^ 1 flips the lowest bit: 4 gives 5,
        // and 5 gives 4. Three wins for the neighbour put the coach out of this round. His team
        // must be in the list, or the index would be negative.
        season.GetTeamStatsById(round[place ^ 1])!.PlayoffsWins = 3;
        season.PrepareToFinishDay();
        Assert.Equal(Step.RestOfPlayoffs, GetNextStep(season));

        Assert.True((await PassDays()).IsDone);

        Assert.Equal(Step.SeasonEnd, GetNextStep(season));
        Assert.NotEqual(season.ListTeams[0].Id, season.PlayoffsChampionTeamId);
    }
}
