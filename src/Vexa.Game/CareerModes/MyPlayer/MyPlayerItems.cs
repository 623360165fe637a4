namespace Vexa.Game.CareerModes;

/// <summary>The store of the franchise player's mode.</summary>
public sealed class MyPlayerItems
{
    /// <summary>Earned with each game, for each year of his age.</summary>
    public float ShoeCurrencyAgeFactorPerGame { get; init; }

    /// <summary>By rarity.</summary>
    public int[] ShoeCurrencyItemPrices { get; init; } = [];

    /// <summary>What a designed pair costs for each rating, by how much it helps there.</summary>
    public int[] CustomShoePricePerBonusPoints { get; init; } = [];

    public List<MyPlayerItem> ListItems { get; init; } = [];

    public MyPlayerItem? GetItemById(string? id) => ListItems.Find(item => item.Id == id);

    /// <summary>In skill points.</summary>
    public int GetDesignPrice(MyPlayerItem shoe) => Enumerable.Range(0, MyFranchisePlayer.RatingsCount).Sum(rating => CustomShoePricePerBonusPoints[shoe.GetBonus(rating)]);
}
