namespace Vexa.Game.Online;

/// <summary>What a player has pulled; the sum stands in the answer's points.</summary>
public sealed class MpDailyMatchupUserProfile : MpApiResponse
{
    public int Energy { get; init; }

    /// <summary>What his pulling brings him if his side wins.</summary>
    public int Worth { get; init; }

    /// <summary>-1 before he has chosen, else 0 or 1.</summary>
    public int Side { get; set; } = -1;
}
