namespace Vexa.Game.Online;

/// <summary>What the studio makes its dungeons of.</summary>
public sealed class DungeonWeeks
{
    /// <summary>Each is the key of a name; with "_won" behind it, of what is said at its end.</summary>
    public List<string> ListNames { get; init; } = [];

    /// <summary>Of each day's dungeon: how deep a room counts, as a share of its number.</summary>
    public List<double> ListDepths { get; init; } = [];

    public List<DungeonFameOffer> ListFameOffers { get; init; } = [];

    /// <summary>By rarity.</summary>
    public List<int> ListShoePrices { get; init; } = [];

    /// <inheritdoc cref="ListShoePrices"/>
    public List<int> ListItemPrices { get; init; } = [];

    /// <summary>How many pairs, and how many other things, are sold in a week.</summary>
    public int ThingsOnSale { get; init; }
}
