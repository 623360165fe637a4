namespace Vexa.Game.CareerModes;

/// <summary>A pair of shoes for the franchise player, from the store or of his own design.</summary>
public class MyPlayerItem
{
    private static readonly GameColor White = new(1, 1, 1);

    public string Id = "";
    public string Name = "";

    /// <summary>The model that is drawn.</summary>
    public int TemplateId;

    public ItemType Type;
    public ItemRarity Rarity;
    public ItemCollection Collection;
    public string Description = "";

    /// <summary>Added to his ratings while he wears them.</summary>
    public int ShootingBonus;

    public int Shooting3Bonus;
    public int ReboundsBonus;
    public int PassingBonus;
    public int DefenseBonus;
    public int FansBonus;
    public GameColor BaseColor = White;
    public GameColor PrimaryColor = White;
    public GameColor AccentColor = White;
    public GameColor BaseBottomColor = White;

    /// <summary>The sign of the collection, on the heel.</summary>
    public string Logo = "";

    /// <summary>Whether he designed them himself; the custom colours hold then.</summary>
    public bool UseCustomColors;

    public string CustomColor1 = "";
    public string CustomColor2 = "";
    public string CustomColor3 = "";
    public string CustomColor4 = "";
    public string CustomColor5 = "";
    public string CustomColor6 = "";
    public int OverridePrice;

    public enum ItemType
    {
        Shoes = 0,
    }

    public enum ItemRarity
    {
        Common = 0,
        Uncommon = 1,
        Rare = 2,
        Epic = 3,
        Dravenic = 4,
    }

    public enum ItemCollection
    {
        CoolMax = 0,
        Excelsior = 1,
        QuendalCorner = 2,
        Zuzova = 3,
        TovikSwag = 4,
        DarkTyrant = 5,
        StudioZero = 6,
        Icarus = 7,
    }

    private const float DealFactor = 0.8f;

    private static readonly int[] FranchisePointsPrices = [10_000, 35_000, 100_000, 250_000, 450_000];

    /// <summary>In franchise points.</summary>
    public int GetPrice(bool hasDeal) => Discount(FranchisePointsPrices[(int)Rarity], hasDeal);

    public int GetShoeCurrencyPrice(bool hasDeal) =>
        Discount(MyPlayerEngine.GetInstance().MyPlayerMetadata.MyPlayerItems.ShoeCurrencyItemPrices[(int)Rarity], hasDeal);

    /// <summary>Of laces, upper, stripe, toe and heel, midsole, tongue and sole.</summary>
    public string[] GetCustomColors() => [CustomColor1, CustomColor2, CustomColor3, CustomColor4, CustomColor5, CustomColor6];

    /// <summary>In the order of the ratings: shooting, threes, rebounds, passing, defense.</summary>
    public int GetBonus(int ratingIndex) => ratingIndex switch
    {
        1 => Shooting3Bonus,
        2 => ReboundsBonus,
        3 => PassingBonus,
        4 => DefenseBonus,
        _ => ShootingBonus,
    };

    /// <summary>"+3 shooting, +2 passing".</summary>
    public string GetEffectsLabel(IStringProvider strings)
    {
        string[] ratings = ["draft_shooting", "draft_3shooting", "draft_rebounds", "draft_passing", "draft_defense"];
        return string.Join(", ", ratings.Index().Where(rating => GetBonus(rating.Index) > 0).Select(rating => $"+{GetBonus(rating.Index)} {strings.GetString(rating.Item)}"));
    }

    private static int Discount(int price, bool hasDeal) => hasDeal ? (price * DealFactor).TruncateToInt() : price;
}
