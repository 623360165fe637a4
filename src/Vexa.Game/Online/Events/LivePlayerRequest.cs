namespace Vexa.Game.Online;

/// <summary>Signs one of the week's event players for live money.</summary>
[SavedRecord]
public sealed class LivePlayerRequest : EventPlayerRequest
{
    protected override MpEventPlayer? Player => EventPlayers.Find(EventPlayerId);

    protected override Task<MpApiResponse?> Buy(string? sessionId) => StudioApi.BuyEventPlayer(sessionId, EventPlayerId, Id);
}
