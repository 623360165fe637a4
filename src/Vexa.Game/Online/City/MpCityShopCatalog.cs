namespace Vexa.Game.Online;

/// <summary>What the city shop has for gems.</summary>
public sealed class MpCityShopCatalog
{
    public List<MpCityShopItem> ListItems { get; init; } = [];

    public MpCityShopItem? GetItemById(int id) => ListItems.Find(item => item.Id == id);
}
