namespace Vexa.Game.Online;

/// <summary>Who can be signed for arena money, and nowhere else.</summary>
public sealed class MpArenaPlayers
{
    public MpEventPlayers Collection { get; init; } = new();

    public MpEventPlayer? GetPlayerById(string eventPlayerId) => Collection.ListPlayers.Find(player => player.EventId == eventPlayerId);
}
