namespace Vexa.Game.LifeSim;

/// <summary>Something for the museum.</summary>
public sealed class ExpeditionArtefact
{
    public string Id { get; init; } = "";
    public string Name { get; init; } = "";
    public ArtefactRarity Rarity { get; init; }
    public string Description { get; init; } = "";

    /// <summary>What it looks like: one of the game's drawings.</summary>
    public string Picture { get; init; } = "";

    /// <summary>How it was found.</summary>
    public string DiscoveryEventText { get; init; } = "";

    public enum ArtefactRarity
    {
        Common = 0,
        Uncommon = 1,
        Rare = 2,
        Epic = 3,
        Dravenic = 4,
    }

    public int GetMuseumValue() => (int)Rarity + 1;
}
