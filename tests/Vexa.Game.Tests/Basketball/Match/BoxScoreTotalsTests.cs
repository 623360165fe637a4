/*
 * Checks team percentages, bench points and best players, which BoxScoreTotals derives from stats
 * lines keyed by player Id.
 */
namespace Vexa.Game.Tests.Basketball;

public sealed class BoxScoreTotalsTests
{
    [Fact]
    public void Team_totals_and_best_players_follow_the_lines()
    {
        using TestWorld world = new();
        BasketballTeam team = new("Seattle", "Breakers", "#0A8F8F");
        team.ListPlayers.AddRange([new BasketballPlayer(), new BasketballPlayer(), new BasketballPlayer()]);
        Dictionary<string, BasketGameStats> lines = new()
        {
            [team.ListPlayers[0].Id] = new() { IsStarter = true, TwoPointsFGMade = 10, TwoPointsFGAttempts = 23 },
            [team.ListPlayers[1].Id] = new() { TwoPointsFGMade = 10, TwoPointsFGAttempts = 20 },
            [team.ListPlayers[2].Id] = new() { ThreePointsFGMade = 1, ThreePointsFGAttempts = 3 },
        };

        // Bench points leave out the starter's 20: 10 * 2 + 3 = 23. One of three threes is the
        // whole number 33.
        Assert.Equal((46, 33, 23), (BoxScoreTotals.GetFgValue(lines), BoxScoreTotals.GetFieldGoal3Percentage(lines), BoxScoreTotals.GetBenchPoints(lines)));
        // Two players have 20 points; the first in the roster wins.
        Assert.Equal((team.ListPlayers[0], 20), BoxScoreTotals.GetBestScorer(team, lines));
        Assert.Null(BoxScoreTotals.GetBestPasser(team, lines));
        // No lines means no attempts, which must give 0 instead of a division by zero.
        Assert.Equal(0, BoxScoreTotals.GetFgValue([]));
    }
}
