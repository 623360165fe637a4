/*
 * Runs a game one play at a time: PlayNextAction sends a field goal or a punt to its own method
 * and everything else to PlayFromScrimmage, where duels on the line lead to a sack, a run or a
 * pass. Each outcome updates the statistics of players and sides, tells the optional commentator
 * and moves the ball through IncreaseDriveCounter, LoseBall or StartNextTurn. Those calls may swap
 * Offense and Defense, so the methods record strategy results and read DistanceToGoal before them,
 * and keep the sides in locals for what comes after.
 */
namespace Vexa.Game.Football;

/// <summary>What happens in a play. Whatever it is, the side that had the ball when it began is told so: afterwards the others may have it.</summary>
public partial class FootballGame
{
    private const int GoodRun = 3;

    /// <summary>So far everybody kicks the ball. A punter's yards are those that he adds.</summary>
    private const int ShortPunt = 20;

    /// <summary>
    /// Used when the club has no punter whose average could be taken.
    /// </summary>
    private const int UsualPunt = 20;
    private const int PuntLuck = 10;

    /// <summary>Nobody starts farther from where he wants to go: a ball that rolls into the end zone comes out to here.</summary>
    private const int Touchback = 80;

    private const int ShortestSack = 4;
    private const int LongestSack = 10;
    private const int PointsForGoodPlay = 10;
    private const int PointsForLongRun = 20;
    private const int PointsForInterception = 30;
    private const int YardsSavedByInterception = -25;

    /// <summary>In the order of those who are on the field.</summary>
    private const int LastBack = 2;

    private const int FirstLinebacker = 4;

    /// <summary>On either side of the line one of these pairs meets: a guard and a tackle, or a tackle and an end or a linebacker.</summary>
    private static readonly (int Blocker, int Rusher)[][] LineDuels = [[(4, 2), (6, 0), (6, 4)], [(5, 3), (7, 1), (7, 6)]];

    private bool IsHarder => IsHardMode || IsExtremeMode;

    /// <summary>
    /// Read from the current Offense, so the answer turns when the ball changes hands. Without a
    /// coach's team it is false for both sides, and both play with the computer's modifiers.
    /// </summary>
    private bool IsCoachOnOffense => CoachTeamId is not null && Offense.Team.Id == CoachTeamId;

    public GameDriveResult PlayNextAction(FootballGameStrategy offense, FootballGameStrategy defense, FootballFieldPersonaEngine? commentator = null)
    {
        GameDriveResult result = offense.Type switch
        {
            FootballGameStrategy.TypeFieldGoal => PlayFieldGoal(commentator),
            FootballGameStrategy.TypePunt => PlayPunt(commentator),
            _ => PlayFromScrimmage(new Calls(offense, defense), commentator),
        };
        // Keeps a game from going on without end: once more than MostPlays have run and this play
        // has not finished the game, OnImpossibleGameSimulated is called.
        if (++PlaysRun > MostPlays && !IsFinished)
        {
            OnImpossibleGameSimulated();
        }

        return result;
    }

    /// <summary>Who breaks through the line may reach the quarterback; otherwise the ball is on its way.</summary>
    private GameDriveResult PlayFromScrimmage(Calls calls, FootballFieldPersonaEngine? commentator)
    {
        if (calls.HasCountered)
        {
            commentator?.OnPlayCountered();
        }

        // One pair is drawn for each side of the line, so at most two defenders break through. The
        // two sides share no rusher, so nobody is listed twice.
        List<FootballPlayer> tacklers = [];
        // The numbers are places in the two line-ups: reordering either list changes who meets
        // whom, and places up to 7 in the offence and 6 in the defence must be filled.
        foreach ((int Blocker, int Rusher)[] side in LineDuels)
        {
            (int blocker, int rusher) = side[RandomExtension.NextInt(0, side.Length - 1)];
            if (FootballGameHelper.TryToPassGuard(Offense.Offense[blocker], Defense.Defense[rusher], calls.HasCountered, calls.IsRunningPlay))
            {
                tacklers.Add(Defense.Defense[rusher]);
            }
        }

        // Everyone who broke through tries on his own, and a single success makes the play a sack,
        // even when a run was called. Those who fail still matter: they can make the tackle on a
        // run or add pressure to a pass.
        List<FootballPlayer> sackers = tacklers.FindAll(tackler => FootballGameHelper.TryToSackQb(Offense.Quarterback, tackler, calls.HasCountered));
        return sackers.Count > 0 ? SackQuarterback(sackers, calls, commentator)
            : calls.IsRunningPlay ? DoRunningPlay(tacklers, calls, commentator)
            : PassBall(GetPressure(tacklers.Count > 0, calls.HasCountered), calls, commentator);
    }

    /// <summary>What the defence takes from a pass's chance by being close, in percent.</summary>
    private static int GetPressure(bool isLineBroken, bool hasCountered) => (isLineBroken, hasCountered) switch
    {
        (true, true) => 10,
        (true, false) => 0,
        (false, true) => 5,
        (false, false) => -5,
    };

    private GameDriveResult SackQuarterback(List<FootballPlayer> sackers, Calls calls, FootballFieldPersonaEngine? commentator)
    {
        (FootballSide offense, FootballSide defense) = (Offense, Defense);
        // Must come before the ball moves, because AddStrategyResults reads the current Offense
        // and Situation.
        AddStrategyResults(calls, hasOffenseSucceeded: false, hasDefenseSucceeded: true);
        offense.Count(FootballSide.GameStatOtherPlays);
        offense.Quarterback.OnSack();
        sackers.ForEach(sacker => sacker.OnSackMade());
        commentator?.OnSack(offense.Quarterback, sackers);
        // The loss goes in as negative yards. After this call Offense may be the other side, so
        // the fumble check and the points below work with the locals.
        IncreaseDriveCounter(-RandomExtension.NextInt(ShortestSack, LongestSack), commentator);
        // On fourth down the ball is gone anyway.
        if (Offense == offense && FootballGameHelper.TryToFumble(offense.Quarterback))
        {
            commentator?.OnFumble(offense.Quarterback, sackers[0]);
            LoseBall(commentator);
        }

        // The bonus is given once, however many made the sack; the first of them is named for it.
        AddTrainingPoints(defense, sackers[0], PointsForGoodPlay, commentator);
        return new GameDriveResult(GameDriveResult.TypeSack, "Sack", "Sack");
    }

    /// <summary>Whoever has broken through the line brings the runner down.</summary>
    private GameDriveResult DoRunningPlay(List<FootballPlayer> tacklers, Calls calls, FootballFieldPersonaEngine? commentator)
    {
        FootballSide offense = Offense;
        // With nobody at the called positions, the second player of the line-up runs.
        FootballPlayer rusher = FootballGameHelper.GetRandomPlayerAtPosition(offense.Offense, calls.Offense.ListPlayerPositions) ?? offense.Offense[1];
        FootballPlayer defender =
            FootballGameHelper.GetRandomPlayerAtPosition(Defense.Defense, [rusher.PlayerPosition, FootballPlayer.PositionLinebacker, FootballPlayer.PositionSafety])
            ?? Defense.Defense.Sample()!;
        // The modifiers can turn a gain into a loss: 2 yards rushed, a difficulty of -4 and the
        // last quarter's extra yard make -1, which is a failed run.
        int yards = FootballGameHelper.TryToRush(rusher, defender, true, calls, offense.Team.CoachingStyle, Defense.Team.CoachingStyle)
            + GetDifficultyOfRun() + (CurrentQuarter == Quarters ? 1 : 0);
        rusher.OnRush(yards);
        offense.Count(FootballSide.GameStatRushingPlays);
        // The side's rushing total leaves losses out, while the player's own record above gets the
        // yards with their sign.
        offense.Count(FootballSide.GameStatRushingYards, Math.Max(0, yards));
        // Three yards or more are a success of the offence, fewer one of the defence, so exactly
        // one of the two calls is marked as right.
        AddStrategyResults(calls, yards >= GoodRun, yards < GoodRun);
        // A run that reaches the goal has no tackler. The test needs the distance from before the
        // play, so it stands ahead of IncreaseDriveCounter.
        if (yards < DistanceToGoal)
        {
            (tacklers.FirstOrDefault() ?? defender).OnDefenseTackle();
        }

        if (yards <= 0)
        {
            offense.Credit(defender, -yards);
            commentator?.OnRushFailed(offense.Quarterback, rusher, yards, calls);
            IncreaseDriveCounter(yards, commentator);
            return new GameDriveResult(GameDriveResult.TypeRushFailed, "Running play", "Rush tempted, but failed");
        }

        offense.Credit(rusher, yards);
        if (IsCoachOnOffense)
        {
            ChallengesEngine.GetInstance().AddRushingYards(yards);
        }

        commentator?.OnRunningPlay(offense.Quarterback, rusher, yards, calls);
        bool isTouchdown = IncreaseDriveCounter(yards, commentator);
        if (isTouchdown)
        {
            rusher.OnRushTouchdown();
            AddTrainingPoints(offense, rusher, PointsForGoodPlay, commentator);
        }

        return new GameDriveResult(GameDriveResult.TypePassAndRush, "Running play", "Pass received and rush", isTouchdown);
    }

    private GameDriveResult PassBall(int pressure, Calls calls, FootballFieldPersonaEngine? commentator)
    {
        FootballSide offense = Offense;
        // Counted before the throw is decided, so failed and intercepted passes are attempts too.
        offense.Quarterback.SeasonPassingAttempts++;
        offense.Count(FootballSide.GameStatPassingPlays);
        FootballPlayer receiver = FootballGameHelper.GetBestReceiver(offense.Offense, calls.Offense);
        // A higher malus takes more from the pass. A broken line and a countered call give 10, a
        // coach in hard mode alone adds 20 and the last quarter takes off 5: 25 in all.
        int malus = pressure + GetDifficultyOfPass() - (CurrentQuarter == Quarters ? 5 : 0);
        int yards = FootballGameHelper.TryToMakePass(offense.Quarterback, malus, calls, offense.Team.CoachingStyle, Defense.Team.CoachingStyle);
        // Zero yards mean that the throw itself failed, so neither the receiver nor his cover is
        // tried. The drive is still told of the play, with 0 yards.
        if (yards == 0)
        {
            AddStrategyResults(calls, hasOffenseSucceeded: false, hasDefenseSucceeded: true);
            commentator?.OnPassFailed(offense.Quarterback);
            IncreaseDriveCounter(0, commentator);
            return new GameDriveResult(GameDriveResult.TypePassFailed, "Fail", "Pass failed");
        }

        if (IsCoachOnOffense)
        {
            ChallengesEngine.GetInstance().AddPassingYards(yards);
        }

        FootballPlayer defender = GetCover(receiver);
        bool isCaught = FootballGameHelper.TryToReceivePass(receiver, yards, calls.HasCountered);
        AddStrategyResults(calls, isCaught, !isCaught);
        return isCaught ? CatchPass(receiver, defender, yards, calls, commentator) : DropPass(receiver, defender, calls, commentator);
    }

    /// <summary>Linebackers look after the backs, cornerbacks after the wide receivers, a safety after the tight end.</summary>
    private FootballPlayer GetCover(FootballPlayer receiver)
    {
        // Places 0 to 2 lead to 4 to 6 and later places to one less: a back at 1 meets the
        // defender at 5, a receiver at 8 the one at 7. This needs the line-ups of the play itself,
        // so it must run before the ball changes hands.
        int place = Offense.Offense.IndexOf(receiver);
        return Defense.Defense[place <= LastBack ? place + FirstLinebacker : place - 1];
    }

    private GameDriveResult DropPass(FootballPlayer receiver, FootballPlayer defender, Calls calls, FootballFieldPersonaEngine? commentator)
    {
        (FootballSide offense, FootballSide defense) = (Offense, Defense);
        receiver.OnReception(false, 0);
        // Only a pass that was not caught can be intercepted. Otherwise the drive goes on with a
        // play of 0 yards.
        if (!FootballGameHelper.TryToIntercept(defender, calls.HasCountered))
        {
            commentator?.OnReceptionFailed(offense.Quarterback, receiver, calls);
            IncreaseDriveCounter(0, commentator);
            return new GameDriveResult(GameDriveResult.TypeReceptionFailed, "Reception failed", "Reception failed");
        }

        AddTrainingPoints(defense, defender, PointsForInterception, commentator);
        offense.Credit(defender, YardsSavedByInterception);
        offense.Quarterback.OnPassInterception();
        defender.OnPassInterception();
        commentator?.OnInterception(offense.Quarterback, defender);
        // Losing the ball ends the drive by itself, so an interception does not go through
        // IncreaseDriveCounter.
        LoseBall(commentator);
        return new GameDriveResult(GameDriveResult.TypeInterception, "Interception!", "Interception!");
    }

    /// <summary>Who hasn't caught the ball behind the line may run on.</summary>
    private GameDriveResult CatchPass(FootballPlayer receiver, FootballPlayer defender, int yards, Calls calls, FootballFieldPersonaEngine? commentator)
    {
        (FootballSide offense, bool isCoachOnOffense) = (Offense, IsCoachOnOffense);
        offense.Count(FootballSide.GameStatPassingYards, yards);
        offense.Credit(offense.Quarterback, yards);
        offense.Credit(receiver, yards);
        offense.Quarterback.OnPassSuccessful(yards);
        receiver.OnReception(true, yards);
        // With 30 yards to go a catch of 32 scores at once and no run is tried, while a catch of
        // 20 and a run of 12 make 32 and score by the run.
        bool isTouchdownByCatch = yards >= DistanceToGoal;
        int runYards = isTouchdownByCatch
            ? 0
            : FootballGameHelper.TryToRush(receiver, defender, false, calls, offense.Team.CoachingStyle, Defense.Team.CoachingStyle);
        // Zero leaves nothing to record; a run for a loss is recorded like any other.
        if (runYards != 0)
        {
            receiver.OnRush(runYards);
            offense.Credit(receiver, runYards);
        }

        if (runYards > 0)
        {
            commentator?.OnPassAndRush(offense.Quarterback, receiver, yards, runYards, calls);
        }
        else
        {
            commentator?.OnPassSuccessful(offense.Quarterback, receiver, yards, calls);
        }

        // Catch and run go in as one sum because they are one play; two calls would tell the drive
        // of two. What follows relies on the locals taken before the ball moved.
        bool isTouchdown = IncreaseDriveCounter(yards + runYards, commentator);
        if (!isTouchdown)
        {
            defender.OnDefenseTackle();
        }

        // The passer gets the touchdown only when the catch itself scored. After a run it belongs
        // to the receiver, and the side earns 20 points instead of 10.
        if (isTouchdownByCatch)
        {
            offense.Quarterback.OnPassForTouchdown();
            receiver.OnPassReceivedForTouchdown();
            AddTrainingPoints(offense, offense.Quarterback, PointsForGoodPlay, commentator);
        }
        else if (isTouchdown)
        {
            receiver.OnRushTouchdown();
            AddTrainingPoints(offense, receiver, PointsForLongRun, commentator);
            if (isCoachOnOffense)
            {
                ChallengesEngine.GetInstance().AddRushingYards(runYards);
            }
        }

        return runYards == 0
            ? new GameDriveResult(GameDriveResult.TypePassSuccessful, "Pass", "Pass received. No rush", isTouchdown)
            : new GameDriveResult(GameDriveResult.TypePassAndRush, "Rush", "Pass received and rush", isTouchdown);
    }

    /// <summary>The others start where the ball comes down.</summary>
    private GameDriveResult PlayPunt(FootballFieldPersonaEngine? commentator)
    {
        // The first on the roster at the kickoff returner's position does the punting, too.
        FootballPlayer? punter = GetSpecialist(FootballPlayer.PositionKickoffReturner);
        int length = punter?.GetPuntYardsAverage().TruncateToInt() ?? UsualPunt;
        int luck = RandomExtension.NextInt(-PuntLuck, PuntLuck);
        if (punter is not null)
        {
            punter.SeasonPuntsMade++;
            // Recorded without ShortPunt, and in full even when Touchback cuts the distance below.
            punter.SeasonPuntsYards += length + luck;
        }

        // The others go the opposite way, so their distance is the field behind the ball plus the
        // flight. An average of 20 and a luck of 5 fly 20 + 20 + 5 = 45 yards. Anything above 80
        // becomes 80.
        int distance = Math.Min(FieldLength - DistanceToGoal + ShortPunt + length + luck, Touchback);
        Offense.Count(FootballSide.GameStatOtherPlays);
        commentator?.OnPunt(distance);
        StartNextTurn(distance, commentator);
        return new GameDriveResult(GameDriveResult.TypePunt, "Punt", "Punt");
    }

    private GameDriveResult PlayFieldGoal(FootballFieldPersonaEngine? commentator)
    {
        // A club without a kicker sends its quarterback, so there is always somebody to credit
        // with the attempt.
        FootballPlayer kicker = GetSpecialist(FootballPlayer.PositionKicker) ?? Offense.Quarterback;
        bool isGood = FootballGameHelper.TryToKickForFieldGoal(kicker, DistanceToGoal);
        kicker.SeasonFgAttempts++;
        if (isGood)
        {
            kicker.SeasonFgMade++;
            kicker.SeasonFgYards += DistanceToGoal;
        }

        Offense.Count(FootballSide.GameStatOtherPlays);
        commentator?.OnFieldGoal(kicker, isGood, DistanceToGoal);
        if (isGood)
        {
            // Scored before StartNextTurn, while the kicking side is still the current one.
            IncreaseCurrentTeamScore(FieldGoalPoints);
        }

        // Good or missed, the next turn starts from a drawn distance, not from the spot of the
        // kick.
        StartNextTurn(DrawStart(), commentator);
        return new GameDriveResult(GameDriveResult.TypeFieldGoal, "FG", "FG", IsFieldGoal: isGood);
    }

    /// <summary>
    /// The first in roster order, or null when the club has nobody there; both callers have an
    /// answer for that.
    /// </summary>
    private FootballPlayer? GetSpecialist(int position) => Offense.Team.ListPlayers.Find(player => player.PlayerPosition == position);

    private void AddStrategyResults(Calls calls, bool hasOffenseSucceeded, bool hasDefenseSucceeded)
    {
        Offense.StrategiesResults.Add(new FootballStrategyContext(calls.Offense.Id, hasOffenseSucceeded, Situation));
        // Both results go into the list of the side with the ball; the offset marks this one as
        // the defence's call.
        Offense.StrategiesResults.Add(new FootballStrategyContext(calls.Defense.Id + FootballStrategyContext.DefenseIds, hasDefenseSucceeded, Situation));
    }

    private static void AddTrainingPoints(FootballSide side, FootballPlayer player, int bonus, FootballFieldPersonaEngine? commentator)
    {
        side.TrainingPointsBonus += bonus;
        commentator?.OnTrainingBonusEarned(player, bonus);
    }

    /// <summary>
    /// Added to the yards of a run, so a positive number helps. The computer's runs gain only in
    /// the harder modes, the coach's lose in every mode. With both modes on the dice add up: rolls
    /// of 3 and 6 cost 9 yards.
    /// </summary>
    private int GetDifficultyOfRun()
    {
        if (!IsCoachOnOffense)
        {
            return IsHarder ? RandomExtension.RollDie(3) : 0;
        }

        return !IsHarder ? -RandomExtension.RollDie(2) : -(IsHardMode ? RandomExtension.RollDie(5) : 0) - (IsExtremeMode ? RandomExtension.RollDie(8) : 0);
    }

    /// <summary>
    /// Added to the malus of a pass, so here a positive number hurts, the reverse of
    /// GetDifficultyOfRun. The coach's passes bear 5, in hard mode 20, in extreme mode 40 and with
    /// both 60; the computer's are eased by 5, or by 15 in the harder modes.
    /// </summary>
    private int GetDifficultyOfPass() => IsCoachOnOffense
        ? !IsHarder ? 5 : (IsHardMode ? 20 : 0) + (IsExtremeMode ? 40 : 0)
        : IsHarder ? -15 : -5;
}
