namespace Vexa.Game.Online;

/// <summary>All maps of the road trip, in the order in which they open.</summary>
public sealed class MpSagaMaps
{
    public List<MpSagaMap> ListMaps { get; init; } = [];

    public MpSagaMap? GetMapById(int id) => ListMaps.Find(map => map.Id == id);
}
