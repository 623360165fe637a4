namespace Vexa.Game.Online;

/// <summary>What a ranked match has brought.</summary>
public sealed class MpRankedResponse : MpApiResponse
{
    public int NewElo { get; init; }
    public int EloBonus { get; init; }
    public int XpPoints { get; init; }
}
