namespace Vexa.Game.League;

/// <summary>What three seasons tell of a player: how good he was, how good he will be, and how near he is to the hall of fame.</summary>
public sealed class CareerOutlook(BasketballPlayer player)
{
    public const int VeteranAge = 32;

    private const int SeasonsNeeded = 3;
    private const int ProgressWithoutAge = 60;
    private const double AllStarGamesNeeded = 5;
    private const double MvpTitlesNeeded = 2;
    private const double UsualRating = 70;
    private const double GreatRating = 90;

    /// <summary>The wins that a season must bring for each level above the lowest.</summary>
    private static readonly double[] Levels = [1, 5, 7, 10];

    public bool IsKnown => player.ListSeasonWars.Count >= SeasonsNeeded;

    public int PastLevel => GetLevel(0.6 * WarIn(-1) + 0.3 * WarIn(-2) + 0.1 * WarIn(-3));

    /// <summary>Nothing when nobody can tell.</summary>
    public int? FutureLevel => (WarIn(0) + WarIn(1) + WarIn(2)) / 3 is var wins and not 0 ? GetLevel(wins) : null;

    /// <summary>From 0 to 100, by his all-star games or most valuable player titles. His rating makes up for half of what they lack. A veteran's only.</summary>
    public int GetHallOfFameProgress()
    {
        double honours = Math.Min(1, Math.Max(
            player.CountTitles(BasketballPlayer.TitleAllStar) / AllStarGamesNeeded,
            player.CountTitles(BasketballPlayer.TitleMvp) / MvpTitlesNeeded));
        double skill = Math.Clamp((player.GetPlayerRating() - UsualRating) / (GreatRating - UsualRating), 0, 1);
        int progress = (int)Math.Round(100 * (honours + (1 - honours) * skill / 2));

        // The younger he is, the more can still happen.
        return Math.Min(progress, Math.Min(player.Age + ProgressWithoutAge, 100));
    }

    private double WarIn(int years) => player.GetWarForAge(player.Age + years);

    private static int GetLevel(double wins) => Levels.Count(least => wins >= least);
}
