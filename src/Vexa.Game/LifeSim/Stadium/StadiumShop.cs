namespace Vexa.Game.LifeSim;

/// <summary>Something that an arena can build: a shop, or a decoration, which sells nothing but is looked at.</summary>
public sealed class StadiumShop
{
    public enum ShopType
    {
        TYPE_FOOD = 0,
        TYPE_MEMORABILIA = 1,
        TYPE_DECORATIONS = 2,
    }

    public int Id { get; init; }
    public string Name { get; init; } = "";
    public string Description { get; init; } = "";

    /// <summary>What a fan posts when the coach builds it.</summary>
    public string PersonaText { get; init; } = "";

    /// <summary>What a tourist says about it on the spot.</summary>
    public string TouristText { get; init; } = "";

    /// <summary>The drawn thing that it sells or is.</summary>
    public string Picture { get; init; } = "";

    public ShopType Type { get; init; }

    /// <summary>Says which generator prices it and pays for it.</summary>
    public int Level { get; init; }

    /// <summary>The smallest arena that has room for it.</summary>
    public int SizeRequired { get; init; } = -1;

    /// <summary>What can be put on the menu once it stands.</summary>
    public List<int> ListUnlockedFoods { get; init; } = [];

    public bool IsDecoration => Type == ShopType.TYPE_DECORATIONS;

    /// <summary>People who come to a game for this shop.</summary>
    public int Spectators => IsDecoration ? 0 : 100 * ((2 * Level) + 1);
}
