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
            [team.ListPlayers[0].id] = new() { IsStarter = true, twoPointsFGMade = 10, twoPointsFGAttempts = 23 },
            [team.ListPlayers[1].id] = new() { twoPointsFGMade = 10, twoPointsFGAttempts = 20 },
            [team.ListPlayers[2].id] = new() { threePointsFGMade = 1, threePointsFGAttempts = 3 },
        };

        Assert.Equal((45, 33, 23), (BoxScoreTotals.GetFgValue(lines), BoxScoreTotals.GetFieldGoal3Percentage(lines), BoxScoreTotals.GetBenchPoints(lines)));
        Assert.Equal((team.ListPlayers[0], 20), BoxScoreTotals.GetBestScorer(team, lines));
        Assert.Null(BoxScoreTotals.GetBestPasser(team, lines));
        Assert.Equal(0, BoxScoreTotals.GetFgValue([]));
    }
}
