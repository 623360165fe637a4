namespace Vexa.Game.League;

/// <summary>What three seasons tell of a player: how good he was, how good he will be, and how near he is to the hall of fame.</summary>
public sealed class CareerOutlook(BasketballPlayer player)
{
    public const int VeteranAge = 32;

    private const int SeasonsNeeded = 3;
    private const int ProgressWithoutAge = 60;

    /// <summary>The wins that a season must bring for each level above the lowest.</summary>
    private static readonly double[] Levels = [1, 5, 7, 10];

    public bool IsKnown => player.ListSeasonWars.Count >= SeasonsNeeded;

    public int PastLevel => GetLevel(0.6 * WarIn(-1) + 0.3 * WarIn(-2) + 0.1 * WarIn(-3));

    /// <summary>Nothing when nobody can tell.</summary>
    public int? FutureLevel => (WarIn(0) + WarIn(1) + WarIn(2)) / 3 is var wins and not 0 ? GetLevel(wins) : null;

    /// <summary>From 0 to 100, by what speaks most for him: all-star games, most valuable player titles or his rating. A veteran's only.</summary>
    public int GetHallOfFameProgress()
    {
        (int Achieved, int Target)[] reasons =
        [
            (player.CountTitles(BasketballPlayer.TITLE_ALL_STAR), 5),
            (player.CountTitles(BasketballPlayer.TITLE_MVP), 2),
            (player.GetPlayerRating(), 90),
        ];
        (int achieved, int target) = reasons.MaxBy(reason => (double)reason.Achieved / reason.Target);

        // The younger he is, the more can still happen.
        return Math.Min(achieved * 100 / target, Math.Min(player.age + ProgressWithoutAge, 100));
    }

    private double WarIn(int years) => player.GetWarForAge(player.age + years);

    private static int GetLevel(double wins) => Levels.Count(least => wins >= least);
}
