/*
 * Checks the calendar of a founded league: who plays whom, how often, at home or away, on which
 * days, and whether results outlast the memory they were written in. The fairness tests read the
 * game days one by one and count from each team's point of view. The storage tests play day 0,
 * look at many other days so that it may leave memory, and then ask for it again.
 */
namespace Vexa.Game.Tests.Basketball;

public class SeasonScheduleTests
{
    [Fact]
    public void Everyone_plays_once_on_every_day()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();

        Assert.Equal(82, season.ListGamedaysIds.Count);
        for (int day = 0; day < 82; day++)
        {
            IEnumerable<string> playing = season.GetGameDay(day)!.ListGameScores.SelectMany(score => new[] { score.HomeTeamId, score.VisitorTeamId });
            // Sorting both sides compares them as whole lists, so a team that is missing or plays
            // twice on one day fails the check.
            Assert.Equal(season.GetListTeamIds().Order(), playing.Order());
        }

        // Days count from 0 to 81, so 82 is the first one past the end.
        Assert.Null(season.GetGameDay(82));
        Assert.Null(season.GetLastGameDay());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Everyone_meets_everybody_as_often_as_the_others_here_and_there_and_nobody_comes_back_the_next_day(bool isShort)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsShortSeason = isShort });
        // Rest days have no games and are dropped, so in a short season the "next day" below means
        // the next day with a match.
        List<BasketballGameDay> days = [.. Enumerable.Range(0, season.DaysInSeason).Select(day => season.GetGameDay(day)!).Where(day => day.ListGameScores.Count > 0)];

        Assert.Equal(season.GamesInSeason, days.Count);
        Assert.All(season.GetListTeamIds(), team =>
        {
            // With 82 games this allows 39 to 43 at home.
            Assert.InRange(days.Count(day => day.GetGameScoreByTeamId(team)!.HomeTeamId == team), (days.Count / 2) - 2, (days.Count / 2) + 2);
            List<string> opponents = days.ConvertAll(day => day.GetGameScoreByTeamId(team)!).ConvertAll(game => game.HomeTeamId == team ? game.VisitorTeamId : game.HomeTeamId);
            // Pairing the list with itself shifted by one gives consecutive opponents.
            Assert.DoesNotContain(opponents.Zip(opponents.Skip(1)), pair => pair.First == pair.Second);
            foreach (string other in season.GetListTeamIds().Where(other => other != team))
            {
                List<BasketballGameScore> meetings = days.ConvertAll(day => day.GetGameScoreByTeamId(team)!).FindAll(game => game.HomeTeamId == other || game.VisitorTeamId == other);
                // With 16 teams and 82 games the division 82 / 15 gives 5, so two teams meet 5 or
                // 6 times; 5 meetings allow 2 or 3 at home, 6 demand exactly 3.
                Assert.InRange(meetings.Count, days.Count / (season.ListTeams.Count - 1), days.Count / (season.ListTeams.Count - 1) + 1);
                Assert.InRange(meetings.Count(game => game.HomeTeamId == team), meetings.Count / 2, (meetings.Count + 1) / 2);
            }
        });
    }

    [Fact]
    public void A_short_season_rests_every_other_day_but_not_in_spring()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { IsShortSeason = true });
        Assert.Equal([8, 0, 8, 0], GamesOn(season, 0, 4));

        // The preseason replaces the calendar, so the same four days now have eight games without
        // a rest between them.
        Preseason.Start(season);
        Assert.Equal([8, 8, 8, 8], GamesOn(season, 0, 4));
        Assert.Equal(8, season.ListGamedaysIds.Count);
    }

    [Fact]
    public void Results_survive_leaving_memory_before_the_season_is_saved()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        SmallLeague.FinishDay(season);
        int points = season.GetGameDay(0)!.ListGameScores[0].FinalHomeTeamScore;

        for (int day = 1; day < 20; day++)
        {
            season.GetGameDay(day);
        }

        // Without this a lost result could pass, as 0 would equal 0.
        Assert.True(points > 0);
        Assert.Equal(points, season.GetGameDay(0)!.ListGameScores[0].FinalHomeTeamScore);
    }

    /// <summary>The news about a game may look through the whole season.</summary>
    [Fact]
    public void Results_survive_a_look_at_other_days_while_the_day_is_played()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();

        season.PlayToday(game =>
        {
            // The score is written first and other days are read afterwards, so the game being
            // played must still belong to day 0 when its day has been pushed aside.
            season.GenerateScoreForGameScore(game, Career.Coach, null);
            for (int day = 1; day < 20; day++)
            {
                season.GetGameDay(day);
            }
        });

        Assert.All(season.GetGameDay(0)!.ListGameScores, score => Assert.True(score.HasBeenPlayed()));
    }

    private static IEnumerable<int> GamesOn(BasketballSeason season, int firstDay, int days) =>
        Enumerable.Range(firstDay, days).Select(day => season.GetGameDay(day)!.ListGameScores.Count);
}
