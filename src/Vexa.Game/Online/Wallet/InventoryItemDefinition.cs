namespace Vexa.Game.Online;

/// <summary>Something that helps on the saga's maps.</summary>
public sealed record InventoryItemDefinition
{
    public const int NoPrice = -1;

    public string Id { get; init; } = "";

    /// <summary>The key of its name, or the name itself.</summary>
    public string Name { get; init; } = "";

    public bool IsNameResKey { get; init; } = true;

    /// <summary>The drawn thing that stands for it.</summary>
    public string Icon { get; init; } = "";

    /// <summary>The key of what it does.</summary>
    public string Description { get; init; } = "";

    public List<string> ListTags { get; init; } = [];

    /// <summary>Whether it lies in the wallet once it is bought.</summary>
    public bool IsStorable { get; init; } = true;

    /// <summary>Whether somebody may own several.</summary>
    public bool IsStackable { get; init; } = true;

    public bool CanBeSold { get; init; } = true;

    /// <summary>Each with its price at the same place of <see cref="ListPrices"/>.</summary>
    public List<Currency> ListPriceCurrencies { get; init; } = [];

    public List<long> ListPrices { get; init; } = [];

    /// <summary>-1 when it can't be had for this currency.</summary>
    public long GetPriceByCurrency(string currencyId) =>
        ListPriceCurrencies.FindIndex(currency => currency.Id == currencyId) is >= 0 and var place ? ListPrices[place] : NoPrice;
}
