namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>One way to pay for something.</summary>
public sealed record Price(Purse Purse, int Amount, bool IsAffordable)
{
    /// <summary>Both ways to pay for a pair of shoes.</summary>
    public static IEnumerable<Price> ListFor(MyPlayerItem shoe, bool hasDeal, MyFranchisePlayer player) =>
    [
        new(Purse.FranchisePoints, shoe.GetPrice(hasDeal), player.CanAfford(shoe, hasDeal, withShoeCurrency: false)),
        new(Purse.ShoeCoins, shoe.GetShoeCurrencyPrice(hasDeal), player.CanAfford(shoe, hasDeal, withShoeCurrency: true)),
    ];
}
