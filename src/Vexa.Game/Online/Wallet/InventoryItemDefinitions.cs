namespace Vexa.Game.Online;

/// <summary>All things that a wallet may hold, in the order of the shop.</summary>
public sealed class InventoryItemDefinitions
{
    public List<InventoryItemDefinition> ListItems { get; init; } = [];

    public InventoryItemDefinition? GetItemById(string id) => ListItems.Find(item => item.Id == id);

    public List<InventoryItemDefinition> GetItemsByTag(string tag) => ListItems.FindAll(item => item.ListTags.Contains(tag));
}
