namespace Vexa.Game.Online;

/// <summary>How a player stands in the arena after a game or a chest. What a game has brought for the day stands in the points.</summary>
public sealed class MpArenaGameResponse : MpApiResponse
{
    public int ArenaEnergy { get; init; }
    public int ArenaElo { get; init; }
    public int ArenaDailyPoints { get; init; }
    public int ArenaCurrency { get; init; }

    /// <summary>The chests that he has opened today.</summary>
    public int ArenaDailyTiers { get; init; }
}
