namespace Vexa.Game.Sports;

/// <summary>One league record of a year, and who holds it.</summary>
[SavedRecord]
public class HistoryRecord(SportsPlayer? player, string? teamId, double recordValue, SportsSeasonHistory.HistoryType type)
{
    public string? PlayerId { get; private set; } = player?.Id;
    public string? PlayerName { get; private set; } = player?.Name;
    public string? TeamId { get; private set; } = teamId;
    public double RecordValue { get; private set; } = recordValue;
    public SportsSeasonHistory.HistoryType Type { get; private set; } = type;

    /// <summary>For reading a stored record.</summary>
    public HistoryRecord() : this(null, null, 0, default)
    {
    }
}
