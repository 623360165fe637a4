namespace Vexa.Game.Studio;

/// <summary>The ladder's seasons: whoever stands highest when one ends was its best coach. Ratings go on.</summary>
internal static class RankedSeasons
{
    private const int WeeksOfSeason = 4;
    private const int DaysOfSeason = WeeksOfSeason * StudioClock.DaysAWeek;

    /// <summary>As many had been played before the player came.</summary>
    private const int Before = 32;

    public static int Current => StudioClock.ThisWeek / WeeksOfSeason;

    /// <summary>The day after its last one.</summary>
    public static int GetEnd(int season) => (season + 1) * DaysOfSeason;

    public static int Find(int day) => day / DaysOfSeason;

    /// <summary>As it is shown: 0 is the first that was ever played.</summary>
    public static int GetIndex(int season, StudioAccount account) => season - Find(account.FirstDay) + Before;
}
