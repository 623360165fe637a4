namespace Vexa.Game.Online;

/// <summary>The collections of event players that ship with the game, followed by those that the studio added since.</summary>
public sealed class MpEventPlayersCollections
{
    public List<MpEventPlayers> ListCollections { get; init; } = [];

    public List<MpEventPlayers> GetListAllCollections() =>
        LiveOpsManager.GetInstance().ListRemoteEventPlayers is { Count: > 0 } remote ? [.. ListCollections, .. remote] : ListCollections;

    public MpEventPlayer? GetPlayerById(string playerId) =>
        GetListAllCollections().SelectMany(collection => collection.ListPlayers).FirstOrDefault(player => player.EventId == playerId);

    public MpEventPlayers? GetCollectionById(string id) => GetListAllCollections().Find(collection => collection.Id == id);
}
