namespace Vexa.Game.Online;

/// <summary>What a day's points in the arena open.</summary>
public static class ArenaChests
{
    public const int ChestsADay = 5;

    /// <summary>Where the day's bar ends.</summary>
    public const int MostPoints = 120;

    /// <summary>The points of the day that open a chest.</summary>
    /// <param name="threshold">Of the first one.</param>
    /// <param name="place">0 for the first one.</param>
    public static int GetPoints(int threshold, int place) => threshold * (place + 1);

    public static bool IsWaiting(StudioUser user) =>
        user.ArenaDailyTiers < ChestsADay && user.ArenaTiersThreshold > 0 && user.ArenaDailyPoints >= GetPoints(user.ArenaTiersThreshold, user.ArenaDailyTiers);
}
