/*
 * Plays baseball games pitch by pitch between two generated clubs and compares the score, the log
 * of hits, the players' season stats and the pitchers' decisions with each other. Since no game's
 * course is fixed, the tests check rules that hold for any game, and then that the interesting
 * cases really occurred. The last two tests need no game: they feed a written log to the box score
 * helper and a small bullpen to BullpenManager. Where games follow one another, most loops call
 * OrganizePositions in between.
 */
namespace Vexa.Game.Tests.Baseball;

public sealed class BaseballGameTests
{
    /// <summary>
    /// The games together must include a walk-off, one without a last home turn and one with extra
    /// innings, or the final check fails.
    /// </summary>
    private const int Games = 150;

    /// <summary>However a game goes, its log, its score and what the players have to show for it agree.</summary>
    [Fact]
    public void Games_end_when_they_are_decided_and_everything_adds_up()
    {
        using TestWorld world = new();
        BaseballTeam home = SampleBaseballCareer.CreateTeam("Akron"), visitor = SampleBaseballCareer.CreateTeam("Boise");
        int walkOffs = 0, withoutLastTurn = 0, extraInnings = 0;
        for (int i = 0; i < Games; i++)
        {
            (Totals homeBefore, Totals visitorBefore) = (Totals.Of(home), Totals.Of(visitor));
            BaseballGame game = new(home, visitor);
            while (!game.IsFinished)
            {
                game.PlayNextPitch();
            }

            (Totals homeLine, Totals visitorLine) = (Totals.Of(home) - homeBefore, Totals.Of(visitor) - visitorBefore);
            // Season stats grow from game to game, so the difference between before and after is
            // what this game alone added.
            Assert.Equal((game.Home.Score, game.Visitor.Score), (homeLine.Runs, visitorLine.Runs));
            // What one club scores, the other's pitchers must have allowed, so the pairs are
            // crossed here and in the hits below.
            Assert.Equal((game.Visitor.Score, game.Home.Score), (homeLine.Allowed, visitorLine.Allowed));
            Assert.Equal((homeLine.Hits, visitorLine.Hits), (visitorLine.HitsAllowed, homeLine.HitsAllowed));
            // One pitcher of each club gets the decision, a win or a loss, and nobody else does.
            Assert.Equal((1, 1), (homeLine.Decisions, visitorLine.Decisions));
            // The home batters' lines are read from the log a second way, and must add up to the
            // same runs and hits as their season stats.
            BatterLine[] lines = [.. home.ListBatters.Select(batter => BatterLine.Read(game.Home.HitResults, batter.Id))];
            Assert.Equal((homeLine.Runs, homeLine.Hits), (lines.Sum(line => line.Runs), lines.Sum(line => line.Hits)));

            // The visitors bat first in each inning, so their entries count the innings even when
            // the home club has no last turn.
            int innings = game.Visitor.HitResults.Count;
            // The value is -1 if the home club did not bat in the last inning, otherwise the outs
            // it made there.
            int lastTurnOuts = game.Home.HitResults.TryGetValue(innings, out List<GameHit>? lastTurn) ? lastTurn.Count(hit => hit.IsOut) : -1;
            bool hasHomeWon = game.Home.Score > game.Visitor.Score;
            Assert.True(innings >= 9 && game.Home.Score != game.Visitor.Score);
            // A home win allows -1 for no turn needed, or 0 to 2 outs for a walk-off. A visitors'
            // win needs all three outs.
            Assert.True(hasHomeWon ? lastTurnOuts < 3 : lastTurnOuts == 3, "The last half inning is played to its end, or until it is won.");
            withoutLastTurn += lastTurnOuts == -1 ? 1 : 0;
            walkOffs += hasHomeWon && lastTurnOuts >= 0 ? 1 : 0;
            extraInnings += innings > 9 ? 1 : 0;
            home.OrganizePositions();
            visitor.OrganizePositions();
        }

        Assert.All(new[] { walkOffs, withoutLastTurn, extraInnings }, count => Assert.NotEqual(0, count));
    }

    [Fact]
    public void Whoever_loses_the_lead_for_good_loses_the_game()
    {
        using TestWorld world = new();
        BaseballTeam home = SampleBaseballCareer.CreateTeam("Akron"), visitor = SampleBaseballCareer.CreateTeam("Boise");
        HashSet<bool> haveStarted = [];
        for (int i = 0; i < 30; i++)
        {
            BaseballGame game = new(home, visitor);
            (BaseballPitcher? Pitcher, int Losses) last = default;
            while (!game.IsFinished)
            {
                (BaseballPitcher pitcher, int leader) = (game.CurrentPitcher, GetLeader(game));
                game.PlayNextPitch();
                // Only a step into the lead counts: from 3-3 to 4-3 the sign goes from 0 to 1,
                // while a tying run gives 0 and is passed over. Later changes overwrite earlier
                // ones, so the one left is the lead that lasted.
                if (GetLeader(game) != 0 && GetLeader(game) != leader)
                {
                    // The pitcher is the one who was on the mound before the pitch. If that pitch
                    // ended the game, his loss is already counted and is taken off again, so that
                    // Losses is his number before the decision.
                    last = (pitcher, game.IsFinished ? pitcher.SeasonLoses - 1 : pitcher.SeasonLoses);
                }
            }

            Assert.Equal(last.Losses + 1, last.Pitcher!.SeasonLoses);
            haveStarted.Add(last.Pitcher == game.Home.Starter || last.Pitcher == game.Visitor.Starter);
            home.OrganizePositions();
            visitor.OrganizePositions();
        }

        // Both true and false must have come up, so starters as well as relievers have lost a
        // game.
        Assert.Equal(2, haveStarted.Count);
        // 1 means the home club leads, -1 the visitors, 0 a tie.
        static int GetLeader(BaseballGame game) => Math.Sign(game.Home.Score - game.Visitor.Score);
    }

    [Fact]
    public void Whoever_was_up_when_a_thief_ended_the_turn_opens_the_next_one()
    {
        using TestWorld world = new();
        BaseballTeam home = SampleBaseballCareer.CreateTeam("Akron"), visitor = SampleBaseballCareer.CreateTeam("Boise");
        int kept = 0;
        for (int i = 0; i < 60; i++)
        {
            BaseballGame game = new(home, visitor);
            Dictionary<GameSide, BaseballBatter> waiting = [];
            while (!game.IsFinished)
            {
                (GameSide side, BaseballBatter batter) = (game.AtBat, game.CurrentBatter);
                // Remove fetches the awaited batter and forgets him at once, so each is checked
                // only at his side's next pitch.
                if (waiting.Remove(side, out BaseballBatter? expected))
                {
                    Assert.Same(expected, batter);
                    kept++;
                }

                game.PlayNextPitch();
                // The man at the plate was not the last batter of this play, so his turn is
                // unfinished and he has to be up when his side bats next.
                if (game.LastBatter != batter)
                {
                    waiting[side] = batter;
                }
            }
        }

        Assert.NotEqual(0, kept);
    }

    /// <summary>A runner who is put out was at bat before, and a pitcher answers for what happens until the next one comes.</summary>
    [Fact]
    public void Box_scores_are_read_from_the_log()
    {
        using TestWorld world = new();
        BaseballBatter batter = new() { Id = "b" };
        BaseballPitcher starter = new() { Id = "s" };
        Dictionary<int, List<GameHit>> log = new()
        {
            [1] = [new("s", GameHit.Pitching), new("b", GameHit.Single), new("b", GameHit.Steal), new("b", GameHit.Out), new("c", GameHit.Strikeout), new("d", GameHit.Out)],
            [2] = [new("s", GameHit.Pitching), new("b", GameHit.Homerun), new("b", GameHit.Run), new("c", GameHit.Out), new("r", GameHit.Pitching), new("b", GameHit.Walk), new("c", GameHit.Out)],
        };

        // The batter's out in the first inning follows his single, so it is a runner's out and no
        // further at bat. Single and home run make two at bats and two hits, and the walk adds to
        // neither.
        Assert.Equal("2 2 1 1 1", BaseballGameHelper.GetGameStatsForBatter("{0} {1} {2} {3} {4}", batter, log));
        // Three outs in the first inning and one in the second give 1.1 innings. The walk comes
        // after the reliever's pitching entry and is not charged to the starter, hence the 0.
        Assert.Equal("1.1 2 1 0 1", BaseballGameHelper.GetGameStatsForPitcher("{0} {1} {2} {3} {4}", starter, log));
    }

    [Theory]
    [InlineData(7, 5, 0, "second")]
    [InlineData(9, 1, 0, "closer")]
    [InlineData(9, 3, 0, "second")]
    [InlineData(7, 5, 3, "third")]
    public void The_bullpen_sends_whom_the_inning_calls_for(int inning, int lead, int runsAllowed, string expected)
    {
        using TestWorld world = new();
        List<BaseballPitcher> bullpen = [.. new[] { "first", "second", "third", "closer" }.Select(id =>
            new BaseballPitcher { Id = id, IsStarter = false, IsSetAsCloser = id == "closer" })];
        BullpenManager manager = new();
        // The first reliever is next until CallToBullpen names another, who then stays the choice.
        // The cases below start from "second" being called.
        Assert.Equal("first", manager.GetNextReliever(bullpen, 6, 5).Id);
        manager.CallToBullpen("second");
        Assert.Equal("second", manager.GetNextReliever(bullpen, 6, 5).Id);
        // Three allowed runs cost the called reliever his place in the last case, where without
        // them he keeps it.
        for (int run = 0; run < runsAllowed; run++)
        {
            manager.IncreaseAllowedRuns();
        }

        Assert.Equal(expected, manager.GetNextReliever(bullpen, inning, lead).Id);
    }

    /// <summary>
    /// Season sums of one club. Runs and hits come from the batters, the rest from the pitchers, so
    /// the two sides of a game are counted independently.
    /// </summary>
    private readonly record struct Totals(int Runs, int Hits, int Allowed, int HitsAllowed, int Decisions)
    {
        public static Totals Of(BaseballTeam team) => new(
            team.ListBatters.Sum(batter => batter.SeasonRuns),
            team.ListBatters.Sum(batter => batter.SeasonHits),
            team.ListPitchers.Sum(pitcher => pitcher.SeasonRuns + pitcher.SeasonNotEarnedRuns),
            team.ListPitchers.Sum(pitcher => pitcher.SeasonHits),
            team.ListPitchers.Sum(pitcher => pitcher.SeasonWins + pitcher.SeasonLoses));

        /// <summary>
        /// Subtracts field by field, which leaves what was added between two readings.
        /// </summary>
        public static Totals operator -(Totals after, Totals before) => new(
            after.Runs - before.Runs, after.Hits - before.Hits, after.Allowed - before.Allowed, after.HitsAllowed - before.HitsAllowed, after.Decisions - before.Decisions);
    }
}
