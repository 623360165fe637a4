namespace Vexa.Game.Online;

/// <summary>A pack of the city shop: for gems it brings what stands in it.</summary>
public sealed class MpCityShopItem
{
    public int Id { get; init; }

    /// <summary>The key of its name.</summary>
    public string Name { get; init; } = "";

    /// <summary>A drawn thing.</summary>
    public string Icon { get; init; } = "";

    public string ItemColor { get; init; } = "";
    public int PriceHardCurrency { get; init; }
    public int SoftCurrencyBonus { get; init; }
    public int HardCurrencyBonus { get; init; }
    public int TpCurrencyBonus { get; init; }

    /// <summary>As the studio sells it now; its own price and amounts hold, except for the gems that a pack brings.</summary>
    public MpCityShopItem Sell(MpCityStoreItem? now) => now is null ? this : new MpCityShopItem
    {
        Id = Id,
        Name = Name,
        Icon = Icon,
        ItemColor = ItemColor,
        PriceHardCurrency = now.PriceHard,
        // What isn't in the pack doesn't come into it.
        SoftCurrencyBonus = SoftCurrencyBonus < 1 ? 0 : now.SoftCurrencyBonus,
        HardCurrencyBonus = HardCurrencyBonus,
        TpCurrencyBonus = TpCurrencyBonus < 1 ? 0 : now.TrainingPointsBonus,
    };
}
