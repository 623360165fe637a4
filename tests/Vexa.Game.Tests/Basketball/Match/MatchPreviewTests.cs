/*
 * Checks whom MatchPreview favors, by what share, and what its quote says. Each test founds a
 * small league and changes what the preview depends on: the players, the results, last year's
 * order or the state of the playoffs. The visitor comes before the home team in each call, and
 * VisitorShare belongs to the visitor whether he is favored or not.
 */
namespace Vexa.Game.Tests.Basketball;

public sealed class MatchPreviewTests
{
    [Fact]
    public void The_better_five_are_favored_until_results_say_more()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        // The order is ascending, so the last team is the strongest and the first the weakest.
        List<BasketballTeam> teams = [.. season.ListTeams.OrderBy(team => team.GetProjectedWins())];
        (BasketballTeam visitor, BasketballTeam home) = (teams[^1], teams[0]);
        MatchPreview first = MatchPreview.Of(season, visitor, home);
        // Swapping the sides keeps the winner, and the visitor's share turns from 62 into 100 - 62
        // = 38.
        Assert.Equal((visitor, 62, 62), (first.Winner, first.WinnerShare, first.VisitorShare));
        Assert.Equal((visitor, 38), (MatchPreview.Of(season, home, visitor).Winner, MatchPreview.Of(season, home, visitor).VisitorShare));

        SmallLeague.FinishDay(season);
        // One game proves little, however clear it was.
        Assert.All(season.ListTeams.Where(team => team != visitor), other => Assert.InRange(MatchPreview.Of(season, visitor, other).WinnerShare, 50, 85));
        // Together with the day above, five days are finished before results are expected to
        // decide.
        for (int day = 1; day < 5; day++)
        {
            SmallLeague.FinishDay(season);
        }

        foreach (BasketballTeam other in season.ListTeams.Where(team => team != visitor))
        {
            MatchPreview preview = MatchPreview.Of(season, visitor, other);
            // Less than a game a season makes no difference: home is favored then.
            Assert.True((BasketballGameHelper.GetPythagoreanProjection(preview.Winner) - BasketballGameHelper.GetPythagoreanProjection(preview.Loser)) * season.DaysInSeason > -1);
            Assert.InRange(preview.WinnerShare, 50, 100);
            // TEAM in capitals would be a placeholder that was not filled in.
            Assert.DoesNotContain("TEAM", preview.Quote, StringComparison.Ordinal);
        }
    }

    [Fact]
    public void Of_two_equal_fives_the_one_that_won_more_last_year_is_favored()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        (BasketballTeam visitor, BasketballTeam home) = (season.ListTeams[0], season.ListTeams[1]);
        // Both teams now hold the same players, so ratings can't decide. The draft order has to:
        // 15 stands for more wins last year than 0.
        home.SetListPlayers([.. visitor.ListPlayers]);
        (visitor.DraftOrder, home.DraftOrder) = (15, 0);

        Assert.Equal(visitor, MatchPreview.Of(season, visitor, home).Winner);
    }

    [Theory]
    [InlineData(3, 2, false)]
    [InlineData(3, 3, true)]
    public void The_press_knows_that_these_are_the_finals(int wins, int otherWins, bool isGameSeven)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        (BasketballTeam visitor, BasketballTeam home) = (season.ListTeams[0], season.ListTeams[1]);
        Playoffs.Start(season);
        // The step is set by hand, so that no round has to be played. Three wins each make six
        // games, so the next is the seventh; 3 and 2 make it only the sixth.
        season.CurrentPlayoffsStep = BasketballSeason.PlayoffsStep.Finale;
        (season.GetTeamStatsById(visitor.Id)!.PlayoffsWins, season.GetTeamStatsById(home.Id)!.PlayoffsWins) = (wins, otherWins);

        string quote = MatchPreview.Of(season, visitor, home).Quote;

        Assert.Contains("finals", quote, StringComparison.Ordinal);
        // Without its first letter the text matches both "Game 7" and "game 7".
        Assert.Equal(isGameSeven, quote.Contains("ame 7", StringComparison.Ordinal));
    }
}
