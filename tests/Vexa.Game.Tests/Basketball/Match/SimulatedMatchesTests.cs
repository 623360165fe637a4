/*
 * Plays hundreds of matches without a user and checks what comes out, both exactly and on average.
 * Each test collects stat lines, shots or lineups over its matches, writes the figures to the test
 * output and then asserts on them. The exact rules are checked match by match in Check, while the
 * averages only have to fall into ranges, because single matches vary. Anyone who tunes the
 * simulation can read the effect in the output before a range breaks.
 */
namespace Vexa.Game.Tests.Basketball;

public class SimulatedMatchesTests(ITestOutputHelper output)
{
    /// <summary>
    /// Shares and averages are compared over this many matches, so a smaller number makes the
    /// ranges easier to miss by chance.
    /// </summary>
    private const int Matches = 300;
    private const int LastZoneOfThePaint = 3;

    [Fact]
    public void Every_box_score_adds_up_and_the_averages_look_like_basketball()
    {
        using TestWorld world = new();
        List<BasketballTeam> teams = [.. Enumerable.Range(0, 30).Select(i => MatchTeams.Create("City" + i))];
        List<BasketGameStats> lines = [];
        List<int> scores = [];
        for (int i = 0; i < Matches; i++)
        {
            // The thirty teams are reused, and the shuffle gives each match a new pair from them.
            teams.Shuffle();
            BasketballGame game = new(teams[0], teams[1], false, false);
            game.PlayToEnd();
            Check(game);
            lines.AddRange(game.HomeTeamStats.Values.Concat(game.VisitorTeamStats.Values));
            scores.AddRange([game.HomeTeamScore, game.VisitorTeamScore]);
            // Energy is given back after each match, or teams that are drawn often would play
            // tired and pull the averages down.
            teams.ForEach(team => team.ApplyEnergyBonus(100));
        }

        // Two teams play in each match, so the total is divided by 600: 24,000 made shots would be
        // 40 per team and match.
        double PerTeam(Func<BasketGameStats, int> count) => (double)lines.Sum(count) / (2 * Matches);
        double points = scores.Average();
        double twos = PerTeam(line => line.TwoPointsFGMade) / PerTeam(line => line.TwoPointsFGAttempts);
        double threes = PerTeam(line => line.ThreePointsFGMade) / PerTeam(line => line.ThreePointsFGAttempts);
        output.WriteLine($"points {points:F1} ({scores.Min()} to {scores.Max()}), twos {twos:P1} of {PerTeam(line => line.TwoPointsFGAttempts):F1}, "
            + $"threes {threes:P1} of {PerTeam(line => line.ThreePointsFGAttempts):F1}, "
            + $"free throws {PerTeam(line => line.FreeThrowsMade):F1} of {PerTeam(line => line.FreeThrowsAttempts):F1}, "
            + $"rebounds {PerTeam(line => line.OffensiveRebounds):F1} + {PerTeam(line => line.DefensiveRebounds):F1}, "
            + $"assists {PerTeam(line => line.Assists):F1}, steals {PerTeam(line => line.Steals):F1}, blocks {PerTeam(line => line.Blocks):F1}, "
            + $"best scorer {lines.Max(line => line.PointsMade)}");
        Assert.InRange(points, 85, 115);

        // The bigger the night, the rarer: nothing piles up at a number that nobody passes.
        Assert.InRange(lines.Select(line => line.ReboundsMade).Where(rebounds => rebounds >= 10).CountBy(rebounds => rebounds).MaxBy(nights => nights.Value).Key, 10, 12);
    }

    [Fact]
    public void Centers_make_more_of_their_shots_from_near_than_guards()
    {
        using TestWorld world = new();
        List<(BasketballPlayer Player, int Zone)> shots = [];
        for (int i = 0; i < Matches; i++)
        {
            BasketballGame game = MatchTeams.NewGame();
            game.PlayToEnd();
            // A made shot is kept as its zone plus MadeShotOffset. The remainder gives the zone
            // for makes and misses alike, and zones up to 3 are near the basket.
            shots.AddRange(game.HomeTeam.ListPlayers.Concat(game.VisitorTeam.ListPlayers)
                .SelectMany(player => game.GetGameStats(player).ListShotPositions.Select(zone => (player, zone)))
                .Where(shot => shot.zone % BasketGameStats.MadeShotOffset <= LastZoneOfThePaint));
        }

        // The average of ones and zeros is the share of made shots. It throws if no shot of such a
        // player was collected, so an empty group can't pass.
        double GetShareMade(Func<BasketballPlayer, bool> isMeant) =>
            shots.Where(shot => isMeant(shot.Player)).Average(shot => shot.Zone > BasketGameStats.MadeShotOffset ? 1 : 0);
        double centers = GetShareMade(player => player.IsCenter());
        double guards = GetShareMade(player => player.IsGuard());
        output.WriteLine($"centers {centers:P1}, guards {guards:P1}");
        Assert.True(centers > guards);
    }

    [Fact]
    public void Big_men_who_stretch_the_floor_still_shoot_from_near()
    {
        using TestWorld world = new();
        List<BasketGameStats> lines = [];
        for (int i = 0; i < Matches; i++)
        {
            BasketballGame game = MatchTeams.NewGame();
            (game.HomeTeam.MainOffenseStrategy, game.HomeTeam.SecondaryOffenseStrategy) = (1, 1);
            game.PlayToEnd();
            // Only the home team plays the strategies set above, so the visitor's power forwards
            // are left out.
            lines.AddRange(game.HomeTeam.ListPlayers.FindAll(player => player.Position == BasketballPlayer.PositionPowerForward).Select(game.GetGameStats));
        }

        // The totals are divided, not the share of each line, so a player without a shot can't
        // cause a division by zero and busy shooters weigh more.
        double threes = (double)lines.Sum(line => line.ThreePointsFGAttempts) / lines.Sum(line => line.GetFieldGoalsAttempts());
        output.WriteLine($"threes {threes:P1}");
        // The lower bound demands that the strategy shows; the upper one keeps at least a quarter
        // of the shots inside the arc.
        Assert.InRange(threes, 0.45, 0.75);
    }

    [Fact]
    public void Who_keeps_his_starters_ends_every_match_with_them()
    {
        using TestWorld world = new();
        int overtimes = 0;
        int endedWithout = 0;
        for (int i = 0; i < Matches; i++)
        {
            BasketballGame game = MatchTeams.NewGame();
            game.PlayToEnd();
            // Overtimes are only reported, to show how many of the matches went on beyond
            // regulation.
            overtimes += game.CurrentQuarter > 5 ? 1 : 0;
            // Sets are compared, so the order on the floor doesn't matter. A match counts once
            // even if both teams end without their starters.
            endedWithout += new[] { game.HomeTeam, game.VisitorTeam }.Any(team => !game.GetPlayersOnFloor(team).ToHashSet().SetEquals(team.GetStarters())) ? 1 : 0;
        }

        output.WriteLine($"{endedWithout} without, {overtimes} overtimes");
        Assert.Equal(0, endedWithout);
    }

    /// <summary>
    /// Compares the tallies that a match keeps of the same points: the final score, the players'
    /// lines, the quarters and the list of actions. A basket that is missing from one of them
    /// breaks an equality here.
    /// </summary>
    private static void Check(BasketballGame game)
    {
        Assert.NotEqual(game.HomeTeamScore, game.VisitorTeamScore);
        Assert.Equal(game.HomeTeamScore, game.HomeTeamStats.Values.Sum(line => line.PointsMade));
        Assert.Equal(game.VisitorTeamScore, game.VisitorTeamStats.Values.Sum(line => line.PointsMade));
        Assert.Equal(game.HomeTeamScore, game.ListQuarterHomeScores.Sum());
        Assert.Equal(game.VisitorTeamScore, game.ListQuarterVisitorScores.Sum());
        Assert.Equal(game.HomeTeamScore, game.ListGameActions.Where(action => action.IsHomeTeam).Sum(action => action.Points));
        // A basket counts for the five who scored and against the other five: a three gives +15
        // and -15, so both teams together stay at zero.
        Assert.Equal(0, game.HomeTeamStats.Values.Concat(game.VisitorTeamStats.Values).Sum(line => line.PlusMinus));
        foreach (Dictionary<string, BasketGameStats> side in new[] { game.HomeTeamStats, game.VisitorTeamStats })
        {
            // An assist needs a made shot, but not every made shot has an assist.
            Assert.True(side.Values.Sum(line => line.Assists) <= side.Values.Sum(line => line.GetFieldGoals()));
        }
    }
}
