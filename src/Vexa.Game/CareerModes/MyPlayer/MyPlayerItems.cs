namespace Vexa.Game.CareerModes;

/// <summary>The store of the franchise player's mode.</summary>
public sealed class MyPlayerItems
{
    /// <summary>Earned with each game, for each year of his age.</summary>
    public float ShoeCurrencyAgeFactorPerGame { get; init; }

    /// <summary>By rarity.</summary>
    public int[] ShoeCurrencyItemPrices { get; init; } = [];

    /// <summary>What a designed pair costs, by how much it helps.</summary>
    public int[] CustomShoePricePerBonusPoints { get; init; } = [];

    public List<MyPlayerItem> ListItems { get; init; } = [];

    public MyPlayerItem? GetItemById(string? id) => ListItems.Find(item => item.Id == id);
}
