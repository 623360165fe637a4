namespace Vexa.Game.Online;

/// <summary>All that can be found or bought below the arena.</summary>
[SavedRecord]
public sealed class DungeonItemsMetadatas : MpApiResponse
{
    public int Version;
    public List<DungeonItem> ListItems = [];
    public List<DungeonItem> ListShoes = [];
}
