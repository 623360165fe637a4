namespace Vexa.Game.Online;

/// <summary>Signs one of the arena's players for arena money.</summary>
[SavedRecord]
public sealed class ArenaPlayerRequest : EventPlayerRequest
{
    protected override MpEventPlayer? Player => GameAssets.Get<MpArenaPlayers>().GetPlayerById(EventPlayerId);

    protected override Task<MpApiResponse?> Buy(string? sessionId) => StudioApi.BuyEventPlayerForArena(sessionId, EventPlayerId, Id);
}
