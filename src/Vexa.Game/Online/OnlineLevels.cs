namespace Vexa.Game.Online;

/// <summary>The levels of online players, from 1 to 10, which follow from their games in all modes.</summary>
public static class OnlineLevels
{
    private const string Key = "mp_ranks";

    /// <summary>The games with which each level from the second on begins; nothing as long as the studio hasn't told.</summary>
    public static int[] GetEnds() => BackendAccount.Instance.GetTitleDataValue(Key) is { } known ? JsonConverter.FromJson<int[]>(known) ?? [] : [];

    /// <summary>How many games lead to a level; nothing as long as the studio hasn't told.</summary>
    public static int? FindGamesFor(int level) => GetEnds() is var ends && level > 1 && level - 2 < ends.Length ? ends[level - 2] : null;
}
