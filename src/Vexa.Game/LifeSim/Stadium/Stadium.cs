namespace Vexa.Game.LifeSim;

/// <summary>A club's arena: its size, money, shops, menu, chef and the figures of the season.</summary>
[SavedRecord]
public partial class Stadium
{
    public const int MaxSize = 4;
    public const int AwardBestFood = 0;
    public const int AwardBestShopping = 1;
    public const int AwardBestFamilyValue = 2;
    public const int AwardBestArena = 3;
    public const int AwardBestTouristAttraction = 4;
    public const int AwardMostJerseys = 5;
    public const int AwardBestMuseum = 6;

    /// <summary>The token that stands for an arena's name in texts.</summary>
    public const string ParkNameToken = "PARK";

    /// <summary>The token that stands for a show's attraction.</summary>
    public const string EventNameToken = "EVENT";

    private const int NoFood = -1;
    private const int MostForCheap = 2;
    private const int MostForRegular = 3;

    public string TeamId { get; private set; } = "";
    public string Name = "";

    /// <summary>How often it was extended.</summary>
    public int Size { get; private set; }

    public double Money { get; private set; } = 7;
    public string DirectorName = "";
    public int SeasonTicketHolders { get; private set; }
    public int DravenicPoints { get; private set; }
    public int UnlockedShopsSpots { get; private set; }
    public bool IsBuilding { get; private set; }

    /// <summary>How many of the shops were begun together with the last one.</summary>
    public int OthersOnSite { get; private set; }
    public StadiumStrategy Strategy { get; private set; }
    public string? LastGameGameDayId;
    public string? LastGameGamescoreId;

    /// <summary>Shops and decorations, in the order in which they were built.</summary>
    public List<int> ListShops = [];

    public List<int> ListSeasonAttendances = [];
    public List<double> ListSeasonEarnings = [];
    public List<int> ListAwards = [];

    /// <summary>The menu.</summary>
    public List<int> ListFoodItems { get; private set; } = [];

    public int SpecialtyFoodItem { get; private set; } = NoFood;
    public int FoodFansPoints { get; private set; }
    public int FoodFamilyPoints { get; private set; }
    public int TouristsValuePoints { get; private set; }

    /// <summary>Last season's menu, of which the visitors are tired.</summary>
    public List<int> ListLassitudeFoodItems { get; private set; } = [];

    public StadiumFood.FoodCategory TrendyFood = StadiumFood.FoodCategory.Burger;
    public StadiumFood.FoodCategory UntrendyFood = StadiumFood.FoodCategory.Sandwiches;

    /// <summary>Held at the next home game.</summary>
    public StadiumEvent? UpcomingEvent { get; private set; }

    public StadiumEvent? LastEvent { get; private set; }
    public StadiumChef? Chef { get; private set; }

    /// <summary>Those who would cook here, once the coach has asked for them. They wait until one is hired, or the season is over.</summary>
    public List<StadiumChef> ListChefCandidates = [];

    public string? StadiumGuestId { get; private set; }

    /// <summary>How often this season somebody well known was expected.</summary>
    public int GuestChances { get; private set; }
    public bool IsCuisineShowAvailable;
    public bool IsCuisineShowFinished;
    public StadiumPrice FoodPrice { get; set; } = StadiumPrice.MEDIUM;
    public StadiumPrice ShoppingPrice { get; set; } = StadiumPrice.MEDIUM;
    public StadiumPrice TicketsPrice { get; set; } = StadiumPrice.MEDIUM;

    /// <summary>They bring up to a tenth more people.</summary>
    public bool HasCheapPrices => AreCheap(TicketsPrice, FoodPrice, ShoppingPrice);

    public int Surcharge => GetSurcharge(TicketsPrice, FoodPrice, ShoppingPrice);

    /// <summary>Jerseys without a player's name; the named ones are counted by player.</summary>
    public int JerseySalesGeneric { get; private set; }

    public Dictionary<string, int> MapPlayerIdAndJerseySales = [];
    public List<StadiumPopulationData> ListPopulations = [];

    /// <summary>For reading a stored stadium.</summary>
    public Stadium()
    {
    }

    public Stadium(string teamId, string name)
    {
        TeamId = teamId;
        Name = name;
        SeasonTicketHolders = (RandomExtension.NextDouble(0.9, 1.1) * 1000).TruncateToInt();
        InitStrategies();
    }

    /// <summary>What a computer-led club does with its arena's money.</summary>
    [SavedRecord]
    public enum StadiumStrategy
    {
        BUILD_SHOPS = 0,
        BUILD_DECORATIONS = 1,
        MAKE_EVENTS = 2,
        BUILD_BIGGER = 3,
    }

    [SavedRecord]
    public enum StadiumPrice
    {
        LOW = 0,
        MEDIUM = 1,
        HIGH = 2,
    }

    public static bool AreCheap(StadiumPrice tickets, StadiumPrice food, StadiumPrice shopping) =>
        (int)tickets + (int)food + (int)shopping <= MostForCheap;

    /// <summary>What high prices bring on top of an evening's money, in percent.</summary>
    public static int GetSurcharge(StadiumPrice tickets, StadiumPrice food, StadiumPrice shopping) =>
        Math.Max(0, (int)tickets + (int)food + (int)shopping - MostForRegular);

    /// <summary>A negative amount spends. What a game earned also counts as the season's earnings.</summary>
    public void AddMoney(double money, bool isGameEarning)
    {
        Money = Math.Max(0, Money + money);
        if (isGameEarning)
        {
            ListSeasonEarnings.Add(money);
        }
    }

    /// <summary>The season earned it, but no game did: what the last game brought stays the last entry.</summary>
    public void AddSeasonMoney(double money)
    {
        AddMoney(money, false);
        ListSeasonEarnings.Insert(0, money);
    }

    public void AddAttendance(int attendance) => ListSeasonAttendances.Add(attendance);

    public int GetAverageAttendance() => ListSeasonAttendances.Count == 0 ? 0 : ListSeasonAttendances.Average().TruncateToInt();

    /// <summary>Whether nobody else could have come to the last home game.</summary>
    public bool WasSoldOut => ListSeasonAttendances.Count > 0 && IsFullHouse(ListSeasonAttendances[^1]);

    /// <summary>The share of the seats that were taken, game by game. A full house stays one when the arena grows.</summary>
    public List<double> ListSeasonFullness() => ListSeasonAttendances.ConvertAll(people => IsFullHouse(people) ? 1 : people / (double)GetMaxAttendance());

    public void InitStrategies() => Strategy = (StadiumStrategy)RandomExtension.NextInt((int)StadiumStrategy.BUILD_SHOPS, (int)StadiumStrategy.BUILD_BIGGER);

    public void AddAward(int award) => ListAwards.Add(award);

    public int GetAwardsCount(int award) => ListAwards.Count(won => won == award);

    public void ResetTeamId(string teamId) => TeamId = teamId;

    /// <summary>A home game is over: works are finished, and the visitors wait for the next show.</summary>
    public void AddGamePlayed(string gameDayId, string gamescoreId)
    {
        LastGameGameDayId = gameDayId;
        LastGameGamescoreId = gamescoreId;
        IsBuilding = false;
        Tourists.OnGamePlayed();
    }

    /// <summary>The season's figures start anew, and by the next season the visitors are tired of this menu.</summary>
    public void OnSeasonEnded()
    {
        IsBuilding = false;
        LastEvent = null;
        StadiumGuestId = null;
        GuestChances = 0;
        ListSeasonEarnings.Clear();
        ListSeasonAttendances.Clear();
        FoodFansPoints = 0;
        FoodFamilyPoints = 0;
        TouristsValuePoints = 0;
        JerseySalesGeneric = 0;
        MapPlayerIdAndJerseySales.Clear();
        ListLassitudeFoodItems = [.. ListFoodItems];
        ListChefCandidates.Clear();
        Tourists.OnSeasonEnded();
    }

    public override string ToString() => TeamId + " - " + Name;
}
