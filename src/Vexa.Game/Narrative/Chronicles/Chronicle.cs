namespace Vexa.Game.Narrative;

/// <summary>Something of this season worth writing about.</summary>
[SavedRecord]
public class Chronicle
{
    public ChronicleType Type;
    public string? TeamId;

    /// <summary>The partner of a trade, or the loser of a big win.</summary>
    public string? Team2Id;

    public string? PlayerId;

    /// <summary>The winner's points come first.</summary>
    public string? BigWinScore;
}
