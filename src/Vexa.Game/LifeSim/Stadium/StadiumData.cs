using System.Text.Json.Serialization;

namespace Vexa.Game.LifeSim;

/// <summary>What arenas can build, sell, serve and show, and who visits them.</summary>
public sealed class StadiumData
{
    private Dictionary<int, StadiumShop>? shopsById;
    private Dictionary<int, StadiumFood>? foodsById;

    public bool AreChefsAvailable { get; init; }

    /// <summary>What the club and its arena get for each of the year's awards.</summary>
    public int AwardsTpReward { get; init; } = 250;

    public int AwardsStadiumReward { get; init; } = 50;

    /// <summary>What a shop of each level costs and brings.</summary>
    public List<IdleGenerator> ListGenerators { get; init; } = [];

    public IdleGenerator MonumentGenerator { get; init; } = new();

    /// <summary>Shops and decorations.</summary>
    public List<StadiumShop> ListShops { get; init; } = [];

    /// <summary>What fans post about a new level of their arena, and when it was sold out.</summary>
    public List<string> ListExtensionPosts { get; init; } = [];

    public List<string> ListFullHousePosts { get; init; } = [];

    /// <summary>What fans post after any show, beside what each show has of its own: some coaches book the same one every evening.</summary>
    public List<string> ListShowPosts { get; init; } = [];

    public List<StadiumEvent> ListEvents { get; init; } = [];
    public List<StadiumFood> ListStadiumFood { get; init; } = [];
    public List<SouvenirMetadata> ListSouvenirMetadatas { get; init; } = [];
    public List<SouvenirTextMetadata> ListSouvenirTextMetadatas { get; init; } = [];
    public StadiumChefData StadiumChefData { get; init; } = new();

    /// <summary>The two days on which a special guest may come.</summary>
    public int SeasonDayForSpecialGuest { get; init; }

    public int SeasonDay2ForSpecialGuest { get; init; }
    public List<StadiumPopulationMetadata> ListStadiumPopulationMetadatas { get; init; } = [];
    public List<StadiumGuest> ListPotentialGuests { get; init; } = [];

    [JsonIgnore]
    public int HighestShopLevel => ListShops.Max(shop => shop.Level);

    /// <summary>What a shop or a decoration brings on an ordinary evening.</summary>
    public double GetRevenue(StadiumShop shop) => (shop.IsDecoration ? MonumentGenerator : ListGenerators[shop.Level]).GetRevenuePerClick(1);

    public StadiumShop? GetShopById(int id) => (shopsById ??= ListShops.ToDictionary(shop => shop.Id)).GetValueOrDefault(id);

    public StadiumFood? GetFoodById(int id) => (foodsById ??= ListStadiumFood.ToDictionary(food => food.Id)).GetValueOrDefault(id);

    public StadiumGuest? GetGuestById(string? id) => id is null ? null : ListPotentialGuests.Find(guest => guest.Id == id);

    public StadiumPopulationMetadata? GetPopulationMetaById(int id) => ListStadiumPopulationMetadatas.Find(population => population.Id == id);

    public SouvenirMetadata? GetSouvenirMetadataByType(Souvenir.SouvenirType type) => ListSouvenirMetadatas.Find(metadata => metadata.Type == type);

    public SouvenirTextMetadata? GetSouvenirTextMetadata(StadiumSouvenir.SouvenirMonumentType type, Souvenir.SouvenirType trophy) =>
        ListSouvenirTextMetadatas.Find(metadata => metadata.Type == type && metadata.ListTrophies.Contains(trophy));
}
