namespace Vexa.Game.LifeSim;

/// <summary>A group of visitors: what it wants of an arena, what it likes to eat, and what it says when something is missing.</summary>
public sealed class StadiumPopulationMetadata
{
    public const int PopulationTouristId = 0;

    private const int Contentment = 50;

    public int Id { get; init; }
    public string Name { get; init; } = "";
    public string Description { get; init; } = "";

    /// <summary>What it wants for each size of an arena.</summary>
    public int ShopNeedsPerLevel { get; init; }

    public int MonumentsNeedsPerLevel { get; init; }
    public int FoodNeedPerLevel { get; init; } = 5;

    /// <summary>Home games after a show until it begins to miss the next one.</summary>
    public int DaysBeforeEventNeedLapses { get; init; }

    public int EventNeedDecreasePerDay { get; init; }

    /// <summary>Whether it follows a taste of its own instead of the league's.</summary>
    public bool CanHaveTheirOwnFoodTrend { get; init; }

    public float DefaultFoodFactor { get; init; } = 1;
    public float FoodTrendTrendyFactor { get; init; } = 1.5f;
    public float FoodTrendUntrendyFactor { get; init; } = 0.5f;
    public float FoodLassitudeFactor { get; init; } = 0.2f;

    /// <summary>Whether it eats nothing where nobody is chef.</summary>
    public bool RequireAChef { get; init; }

    public List<string> ListMessagesMissingChef { get; init; } = [];
    public List<string> ListMessagesFoodMissing { get; init; } = [];
    public List<string> ListMessagesMemorabiliaMissing { get; init; } = [];
    public List<string> ListMessagesMonumentsMissing { get; init; } = [];
    public List<string> ListMessagesEventsMissing { get; init; } = [];
    public List<string> ListMessagesAllNeedsFilled { get; init; } = [];

    /// <summary>What it looks for. Without a chef it doesn't ask for the dishes.</summary>
    public List<VisitorWish> ListWishes(Stadium stadium)
    {
        VisitorWish food = CreateWish(VisitorWish.Need.Food, GetFoodNeedLevel(stadium), ListMessagesFoodMissing);
        return
        [
            stadium.Chef is null ? food with { IsMissed = true, Remarks = ListMessagesMissingChef } : food,
            CreateWish(VisitorWish.Need.Memorabilia, GetShopNeedLevel(stadium), ListMessagesMemorabiliaMissing),
            CreateWish(VisitorWish.Need.Decorations, GetMonumentsNeedLevel(stadium), ListMessagesMonumentsMissing),
            CreateWish(VisitorWish.Need.Events, stadium.GetPopulationDataById(Id).EventNeed, ListMessagesEventsMissing),
        ];
    }

    /// <summary>Who speaks up today: each of those who miss something has his turn. Nobody complains for as long as there is nothing to wish for.</summary>
    public static VisitorWish ChooseSpeaker(List<VisitorWish> wishes)
    {
        List<VisitorWish> unhappy = wishes.FindAll(wish => wish.IsMissed);
        return unhappy.Count == 0 ? wishes[0] : unhappy[(Career.Season?.CurrentDay ?? 0) % unhappy.Count];
    }

    // In percent, without an upper end.

    public int GetFoodNeedLevel(Stadium stadium) => Measure(StadiumEngine.GetInstance().GetTouristFoodPoints(stadium), FoodNeedPerLevel, stadium);

    public int GetShopNeedLevel(Stadium stadium) =>
        Measure(BuiltShops.Of(stadium).Count(StadiumShop.ShopType.TYPE_MEMORABILIA), ShopNeedsPerLevel, stadium);

    public int GetMonumentsNeedLevel(Stadium stadium) => Measure(BuiltShops.Of(stadium).Decorations, MonumentsNeedsPerLevel, stadium);

    private VisitorWish CreateWish(VisitorWish.Need kind, int level, List<string> complaints) =>
        new(kind, level, level < Contentment, level < Contentment ? complaints : ListMessagesAllNeedsFilled);

    private static int Measure(float count, int needPerLevel, Stadium stadium) => (count / (needPerLevel * (stadium.Size + 1)) * 100).TruncateToInt();
}
