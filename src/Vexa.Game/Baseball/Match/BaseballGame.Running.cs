/*
 * Moves the runners after a steal, walk, hit or error, and counts the runs and outs that follow.
 * Bases are indexes into runnersOnBases, 0 for first to 2 for third, and a target of 3 or more is
 * home. ManageRuns handles a batter who reaches base: it logs and counts the result, moves
 * everybody, and then either ends the half inning or sends up the next batter. Outs on the bases
 * go through PutOut and runs through IncreaseAtBatTeamScore, which keep log, score and statistics
 * together.
 */
namespace Vexa.Game.Baseball;

/// <summary>Who runs how far, who steals, and who comes home.</summary>
public partial class BaseballGame
{
    private const int ThirdBase = 2;
    private const int HomePlate = 3;
    private const double AtBatsPerGame = 3;

    /// <summary>With a higher number every year has more runs than the one before.</summary>
    private const double RunsToSpeed = 1.3;

    private const int MostAttemptsToLearn = 5;
    private const int MostAttemptsOfBoldTeam = 20;

    /// <summary>Whether the half inning goes on. Only second base is stolen, from first.</summary>
    private bool ManageSteals()
    {
        if (runnersOnBases[0] is not { } runnerId || runnersOnBases[1] is not null || AtBat.Team.GetBatterById(runnerId) is not { } runner)
        {
            return true;
        }

        // Boldness is also the limit for the score: at 3 a runner goes with a difference of up to
        // two runs, at 0 nobody ever does.
        int boldness = AtBat.Team.StealStrategy;
        if (Math.Abs(Home.Score - Visitor.Score) >= boldness || !IsRunning(runner, boldness))
        {
            return true;
        }

        BaseballBatter? catcher = Fielding.Team.GetBatterByPosition(BaseballBatter.CatcherPosition);
        bool isSafe = BaseballGameHelper.TryToStealBase(catcher, runner.CareerLine.StealPercentage, GameConfig);
        // The attempt is counted and logged before its outcome matters, so a failed one shows up
        // as a steal followed by an out.
        runner.SeasonStealsAttempts++;
        AddHitResult(GameHit.Steal, runner);
        if (isSafe)
        {
            runner.SeasonSteals++;
            (runnersOnBases[0], runnersOnBases[1]) = (null, runnerId);
        }
        else
        {
            PutOut(0);
        }

        return NumberOfOuts < OutsPerTurn;
    }

    /// <summary>Good thieves run whenever the moment is right, the others a few times a year.</summary>
    private static bool IsRunning(BaseballBatter runner, int boldness)
    {
        // Boldness 3 asks for a success rate above 0.80, boldness 4 for one above 0.75. Those
        // below it may still run until they have used up their attempts for the season, 5 or 20.
        // In either case only three moments in ten are taken.
        double threshold = (95 - 5 * boldness) / 100.0;
        int most = boldness < 4 ? MostAttemptsToLearn : MostAttemptsOfBoldTeam;
        return RandomExtension.NextDouble() < 0.3
            && (runner.CareerLine.StealPercentage > threshold || runner.SeasonLine.StealPercentage > threshold || runner.SeasonStealsAttempts < most);
    }

    /// <summary>The batter has reached a base, and everybody runs.</summary>
    private int ManageRuns(int result, BaseballBatter? errorPlayer)
    {
        int scoreBefore = AtBat.Score;
        // Logged before anybody moves, because IsLastHitOfType looks for the hit behind its runs.
        AddHitResult(result, CurrentBatter, errorPlayer);
        CurrentBatter.CountHit(result);
        CurrentPitcher.CountHit(result);
        if (result == GameHit.Walk)
        {
            AdvanceByWalk();
        }
        else
        {
            AdvanceByHit(result switch { GameHit.Double => 1, GameHit.Triple => 2, GameHit.Homerun => 4, _ => 0 });
        }

        // StartNextTurn swaps the sides and chooses the pitcher itself, so the steps below must
        // not run after it.
        if (IsTurnOver)
        {
            StartNextTurn();
            return result;
        }

        PrepareNextBatter();
        if (AtBat.Score > scoreBefore || Fielding.Bullpen.IsChangedRequested)
        {
            ChangePitcherIfNeeded();
        }

        return result;
    }

    /// <summary>Nobody moves who isn't pushed.</summary>
    private void AdvanceByWalk()
    {
        // From the front to the back, or a runner would be overwritten. With first and third
        // taken, the man on third stays and the one on first moves to second; only full bases
        // bring a run.
        if (runnersOnBases[0] is not null)
        {
            if (runnersOnBases[1] is not null)
            {
                ScoreFromBase(ThirdBase);
                runnersOnBases[ThirdBase] = runnersOnBases[1];
            }

            runnersOnBases[1] = runnersOnBases[0];
        }

        runnersOnBases[0] = CurrentBatter.Id;
    }

    /// <param name="extraBases">Beyond first base, or 4 for a home run.</param>
    private void AdvanceByHit(int extraBases)
    {
        // The runner furthest ahead goes first, so that his base is free for those behind. The
        // loop watches only the outs: runs scored before the third out stand, and a hit that
        // decides the game still brings everybody home.
        for (int from = ThirdBase; from >= 0 && NumberOfOuts < OutsPerTurn; from--)
        {
            if (runnersOnBases[from] is not { } runner)
            {
                continue;
            }

            int ownBases = GetRunScoreForPlayer(runner);
            int to = from + extraBases + ownBases;
            // Without a base of his own, a runner is out where the hit doesn't carry him far
            // enough. On a double that applies to those on first and second, while the man on
            // third scores; on a home run it applies to nobody.
            if (ownBases == 0 && extraBases <= from switch { 0 => 3, 1 => 1, _ => 0 })
            {
                PutOut(from);
            }
            else if (to >= HomePlate)
            {
                ScoreFromBase(from);
            }
            else
            {
                // Who runs ahead may have stopped there.
                runnersOnBases[from] = null;
                // On a single, the man on second reaches third with one base of his own; the man
                // on first with two would land there too, and stops at second.
                runnersOnBases[runnersOnBases[to] is null ? to : to - 1] = runner;
            }
        }

        if (extraBases < HomePlate)
        {
            runnersOnBases[extraBases] = CurrentBatter.Id;
        }
        else
        {
            IncreaseAtBatTeamScore(CurrentBatter);
        }
    }

    private void PutOut(int fromBase)
    {
        // The log needs the runner's id, so it comes before the base is cleared. The base must be
        // occupied.
        AtBat.Log(CurrentInning, new GameHit(runnersOnBases[fromBase]!, GameHit.Out));
        runnersOnBases[fromBase] = null;
        RecordOut();
    }

    private void ScoreFromBase(int fromBase)
    {
        // AdvanceByWalk calls this without asking whether third is occupied, and relies on this
        // test.
        if (AtBat.Team.GetBatterById(runnersOnBases[fromBase]) is { } runner)
        {
            CurrentBatter.CountRbi();
            IncreaseAtBatTeamScore(runner);
        }

        runnersOnBases[fromBase] = null;
    }

    private void IncreaseAtBatTeamScore(BaseballBatter runner)
    {
        runner.CountRun();
        // One error excuses one run: if two runs follow it, the first is unearned and the second
        // earned, whoever scores them.
        CurrentPitcher.CountRun(isEarned: runnersFromErrors == 0);
        runnersFromErrors = Math.Max(0, runnersFromErrors - 1);
        AtBat.Score++;
        // As the score rises by one, this is true just when the lead changes hands or a tie is
        // broken: at 4:3, not at 5:3. Later changes overwrite the pair, so the last one stands for
        // win and loss.
        if (AtBat.Score == Fielding.Score + 1)
        {
            (AtBat.DecisivePitcherId, Fielding.DecisivePitcherId) = (AtBat.PitcherId, Fielding.PitcherId);
        }

        Fielding.Bullpen.IncreaseAllowedRuns();
        AddHitResult(GameHit.Run, runner);
    }

    /// <summary>How many bases he runs beyond those that the hit gives him, 0 to 3: who has come home often is fast.</summary>
    private int GetRunScoreForPlayer(string batterId)
    {
        if (AtBat.Team.GetBatterById(batterId) is not { } batter)
        {
            return 0;
        }

        // 40 runs in 597 at-bats give 40 / 200 * 1.3 = 0.26, then about 0.068 and 0.018. A roll
        // below 0.018 means three bases, below 0.085 two, below 0.345 one, and the rest up to 0.55
        // none. The 1 added avoids a division by zero for a newcomer, whose speed without runs is
        // 0.
        double speed = batter.Runs / (batter.CareerLine.AtBat / AtBatsPerGame + 1) * RunsToSpeed;
        double twoBases = speed * Math.Min(speed, 0.8);
        double threeBases = speed * twoBases;
        double roll = 0.55 * RandomExtension.NextDouble();
        return roll < threeBases ? 3
            : roll < twoBases + threeBases ? 2
            : roll < speed + twoBases + threeBases ? 1
            : 0;
    }
}
