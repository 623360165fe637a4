namespace Vexa.Game.CareerModes;

/// <summary>The store of the franchise player's mode.</summary>
public sealed class MyPlayerItems
{
    public List<MyPlayerItem> ListItems { get; init; } = [];

    public MyPlayerItem? GetItemById(string? id) => ListItems.Find(item => item.Id == id);
}
