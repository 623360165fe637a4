namespace Vexa.Game.Football;

/// <summary>The duels of a play: who prevails, by what both usually do, and how many yards come of it.</summary>
public static class FootballGameHelper
{
    private const double PlaysPerGame = 160;

    /// <summary>So often somebody breaks through a line in a game. The sacks of a game come from these chances, not from all plays.</summary>
    private const double BreakthroughsPerGame = 10;

    private const double BestPassChance = 0.82;
    private const double BestCatchChance = 0.85;
    private const int ProbabilityToNotRush = 70;
    private const int LongestLoss = -3;
    private const int StoppedRun = 3;
    private const double ShortestRun = 0.22;

    /// <summary>The closer to 1, the longer the longest runs.</summary>
    private const double FreestRunner = 0.995;

    private const int KickersDistance = 10;
    private const int LongestKick = 64;

    public static FootballPlayer? GetRandomPlayerAtPosition(List<FootballPlayer> listPlayers, List<int> listPlayerPositions) =>
        listPlayers.FindAll(player => listPlayerPositions.Contains(player.PlayerPosition)).Sample();

    /// <summary>Somebody whom the play is for, or else somebody who can catch.</summary>
    public static FootballPlayer GetBestReceiver(List<FootballPlayer> listPlayersOnOffense, FootballGameStrategy strategy) =>
        GetRandomPlayerAtPosition(listPlayersOnOffense, strategy.ListPlayerPositions)
        ?? listPlayersOnOffense.FindAll(player => player.IsPotentialReceiver()).Sample()
        ?? listPlayersOnOffense[1];

    /// <summary>Whether the defender gets past the man who blocks him.</summary>
    public static bool TryToPassGuard(FootballPlayer offender, FootballPlayer defender, bool hasCountered, bool isRunningPlay)
    {
        int advantage = defender.GetDefensiveRatingForPlay(isRunningPlay) - offender.GetOffensiveRatingForPlay(isRunningPlay);
        return Math.Max(0, advantage) + (hasCountered ? 10 : 0) >= RandomExtension.RollD100();
    }

    public static bool TryToSackQb(FootballPlayer quarterback, FootballPlayer defender, bool hasCountered)
    {
        double taken = quarterback.GetPerGame(quarterback.CareerPassingSacks);
        double made = defender.GetPerGame(defender.CareerDefenseSacks) * (hasCountered ? 2 : 1);
        return Math.Max(1, (taken + made) / 2 / BreakthroughsPerGame * 100) >= RandomExtension.RollD100();
    }

    /// <summary>Who is sacked may lose the ball. The best hold on to it more often.</summary>
    public static bool TryToFumble(FootballPlayer quarterback) =>
        (quarterback.PlayerLevel != SportsPlayer.PlayerLevelAllStar || RandomExtension.RollD100() >= 25) && RandomExtension.RollD100() < 18;

    /// <summary>The yards of a pass that is well thrown; 0 for the others.</summary>
    public static int TryToMakePass(FootballPlayer quarterback, int malus, Calls calls, int offenseCoachingStrategy, int defenseCoachingStrategy)
    {
        FootballGameStrategy play = calls.Offense;
        double chance = quarterback.GetPassingPercentage() - malus / 100.0 + 0.25;
        chance *= quarterback.IsInjured() ? 0.5 : 1;
        chance /= play.IsLongPass ? 1.5 : 1;
        chance += (play.PassBonus - calls.Defense.GetPassingMalus(play.Type)) / 100.0;
        // Coaches of style 1 are at home on short ways, those of style 2 on longer ones.
        chance += offenseCoachingStrategy == play.DistanceType + 1 ? 0.02 : 0;
        chance -= defenseCoachingStrategy == play.DistanceType + 1 ? 0.01 : 0;
        (double length, int ease) = play.Type switch
        {
            FootballGameStrategy.TypePassingLongPlay => (RandomExtension.NextDouble(1.0, 1.6), calls.HasCountered ? -24 : -12),
            FootballGameStrategy.TypePassingMediumPlay => (RandomExtension.NextDouble(0.9, 1.4), calls.HasCountered ? -21 : -7),
            FootballGameStrategy.TypePassingShortPlay => (RandomExtension.NextDouble(0.5, 1.0), 5),
            _ => (0, 0),
        };
        return RandomExtension.NextDouble() < Math.Min(BestPassChance, chance + ease / 100.0)
            ? ((length - (calls.HasCountered ? 0.2 : 0)) * quarterback.GetPassingYardsAverage()).TruncateToInt()
            : 0;
    }

    public static bool TryToReceivePass(FootballPlayer receiver, int yards, bool hasCountered)
    {
        // Only an extraordinary distance counts.
        int ease = ((hasCountered ? -15 : 5) - yards + receiver.GetReceivingAverageYards().TruncateToInt()) / 100;
        double chance = (receiver.GetReceivingPercentage() + ease) * (receiver.IsInjured() ? 0.5 : 1);
        return RandomExtension.NextDouble() < Math.Min(BestCatchChance, chance);
    }

    /// <summary>Whether the defender catches what the receiver hasn't.</summary>
    public static bool TryToIntercept(FootballPlayer defender, bool hasCountered)
    {
        double chance = Math.Max(0.01, defender.GetPerGame(defender.GetPassingInterceptions()) / PlaysPerGame * 4) * 100 + (hasCountered ? 2 : 1);
        return chance >= RandomExtension.RollD100();
    }

    /// <summary>The yards of a run; most receivers are brought down where they have caught the ball.</summary>
    public static int TryToRush(
        FootballPlayer rusher, FootballPlayer defender, bool isRunningPlay, Calls calls, int offenseCoachingStrategy, int defenseCoachingStrategy)
    {
        if (!isRunningPlay && RandomExtension.RollD100() < ProbabilityToNotRush)
        {
            return 0;
        }

        double stopChance = defender.GetDefensiveRatingForPlay(calls.IsRunningPlay) switch
        {
            < 70 => 10,
            < 80 => 20,
            < 90 => 30,
            _ => 40,
        };
        stopChance += (isRunningPlay ? 10 : 0) + (calls.HasCountered ? 20 : 0);
        stopChance += (defenseCoachingStrategy == 0 ? 1 : 0) - (offenseCoachingStrategy == 0 ? 2 : 0);
        stopChance *= (rusher.IsInjured() ? 2 : 1) * (defender.IsInjured() ? 0.5 : 1);
        int malus = calls.Defense.MalusRun;
        return stopChance > RandomExtension.RollD100()
            ? RandomExtension.NextInt(-malus, StoppedRun)
            : Math.Max(LongestLoss, (rusher.GetRushingYardsAverage() * DrawRun()).TruncateToInt() + calls.Offense.RunBonus - malus);
    }

    /// <summary>Nobody has ever seen a longer one.</summary>
    public static bool TryToKickForFieldGoal(FootballPlayer kicker, int distanceToGoal)
    {
        int length = distanceToGoal + KickersDistance;
        double chance = (100 * kicker.GetFieldGoalSuccessPercentage() - length + kicker.GetFieldGoalYardsAverage()) * (kicker.IsInjured() ? 0.5 : 1);
        return length <= LongestKick && chance > RandomExtension.RollD100();
    }

    /// <summary>What he usually wins, so many times. Most runs are a part of that; every few games somebody breaks free, and has half the field for himself.</summary>
    private static double DrawRun() => ShortestRun * Math.Pow(1 - FreestRunner * RandomExtension.NextDouble(), -0.7);
}
