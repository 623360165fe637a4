namespace Vexa.Game.Services;

/// <summary>A product of the store.</summary>
public sealed class IapCatalogItem
{
    public enum ItemType
    {
        Legends = 0,
        Training = 1,
        Misc = 2,

        /// <summary>For the career of one player.</summary>
        MyPlayer = 3,

        /// <summary>For the modes behind the doors of the online street.</summary>
        Online = 4,
    }

    public string Id { get; init; } = "";
    public string Name { get; init; } = "";

    /// <summary>"CITY" and "TEAM" stand for those of the coach.</summary>
    public string PcDescription { get; init; } = "";

    /// <summary>The name of the drawn thing that stands on the shelf; players are shown themselves.</summary>
    public string Image { get; init; } = "";

    /// <summary>Counted in store credits.</summary>
    public int PcEstimatedPriceUsd { get; init; }

    /// <summary>Where it stands in the store.</summary>
    public ItemType Type { get; init; }

    /// <summary>Its player plays the position of the day.</summary>
    public bool IsDaily { get; init; }

    /// <summary>Its player is the guest of the season that runs now.</summary>
    public bool IsSeasonal { get; init; }

    public bool RequiresMpSave { get; init; }

    public bool RequiresFranchisePlayer { get; init; }

    /// <summary>Only the club of this city can buy it; empty for all.</summary>
    public string City { get; init; } = "";

    /// <summary>The highest stands first on its shelf.</summary>
    public int Priority { get; init; } = -1;

    /// <summary>It may stand in the shop window.</summary>
    public bool ShouldBeFeatured { get; init; }

    /// <summary>What it brings, line by line.</summary>
    public List<IapCatalogBundleItem> ListBundleItems { get; init; } = [];

    /// <summary>The one price that is shown, checked and taken.</summary>
    public int Price => Math.Max(1, PcEstimatedPriceUsd);
}
