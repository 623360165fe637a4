namespace Vexa.Game.Studio;

/// <summary>A player's part in the event of a day.</summary>
[SavedRecord]
internal sealed class LiveEventRecord
{
    public const int GamesADay = 5;

    /// <summary>The day of the event; another one begins anew.</summary>
    public int Day = -1;

    /// <summary>From 1; below 1 before he has chosen.</summary>
    public int Side;

    public int Points;
    public DailyGames Energy = new();

    /// <summary>Whose game was begun and not reported yet.</summary>
    public string? Opponent;

    /// <summary>The last opponents, who let others go first.</summary>
    public List<string> Last = [];
}
