namespace Vexa.Game.Studio;

/// <summary>The levels of online players, which follow from their games.</summary>
internal static class PlayerLevels
{
    private const int Most = 10;

    /// <summary>From 1 to 10.</summary>
    public static int Get(int gamesPlayed)
    {
        int[] ends = JsonConverter.FromJson<int[]>(GameAssets.Get<BackendContent>().TitleData["mp_ranks"]) ?? [];
        return Math.Min(Most, 1 + ends.Count(end => gamesPlayed >= end));
    }
}
