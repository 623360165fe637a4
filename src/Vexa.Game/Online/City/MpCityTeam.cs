using FacilityType = Vexa.Game.Online.MpCityFacility.FacilityType;

namespace Vexa.Game.Online;

/// <summary>
/// A coach's second club: five players and three houses in one street. The studio keeps its money, energies, levels and points; names, looks,
/// plays and players come from here and are sent whole.
/// </summary>
[SavedRecord]
public sealed class MpCityTeam : MpApiResponse
{
    public const int MetaLevel = 1;
    public const int PlayersCount = 5;
    public const int FirstRating = 20;

    /// <summary>Of the tower. Whoever wins there has its title.</summary>
    public const int TopFloor = 33;

    /// <summary>Why somebody is refused whose account has no club yet.</summary>
    public const string NoClub = "studio_refused_city_none";

    private const int HighestJersey = 98;

    public string Id = RandomExtension.GenerateId();
    public string TeamName = "";
    public string StadiumName = "";

    /// <summary>Whose club it is; the studio writes it.</summary>
    public string? GamerTag;

    public string TeamLogo = "";
    public string MainColor = "";

    /// <summary>From 0.</summary>
    public int LeagueLevel;

    public int LeaguePoints;

    /// <summary>League games that are left today.</summary>
    public int LeagueEnergy;

    public int SoftCurrency;
    public int HardCurrency;

    /// <summary>Tower games that are left today.</summary>
    public int TowerEnergy;

    public int TowerModeMaxLevel;

    /// <summary>The level that is played next.</summary>
    public int TowerModeCurrentLevel;

    public int TrainingPoints;
    public int StadiumLevel;
    public int FoodLevel;
    public int TrainingFacilitiesLevel;

    /// <summary>What one more point of a rating costs. Nothing before the studio has sent it.</summary>
    public List<JourneyPricingUpdate>? ListPrices;

    /// <summary>Nothing before the studio has sent it.</summary>
    public MpCityMetadatas? CityMetadatas;

    public int MainOffenseStrategy = BasketballTeam.DrawOffense();
    public int SecondaryOffenseStrategy = BasketballTeam.DrawOffense();
    public int MainDefenseStrategy = BasketballTeam.DrawDefense();
    public int SecondaryDefenseStrategy = BasketballTeam.DrawDefense();

    /// <summary>One for each position, in their order.</summary>
    public List<MpCityPlayer> ListPlayers = [];

    public bool IsCurrentlyBuilding;
    public FacilityType CurrentBuilding;

    /// <summary>In milliseconds since 1970, like the start.</summary>
    public double CurrentBuildingEndTs;

    public double CurrentBuildingStartTs;

    /// <summary>When there are new games, in milliseconds since 1970; 0 when nobody knows.</summary>
    public long NextResetTime;

    /// <summary>Gives a new club its name, its court and its five.</summary>
    public void Init(string name, ProceduralTextMetadata proceduralTextMetadata)
    {
        Rename(name);
        for (int position = 0; position < PlayersCount; position++)
        {
            AddPlayerToTeam(new MpCityPlayer
            {
                FirstName = proceduralTextMetadata.ListFirstNames.GenerateText(),
                Name = proceduralTextMetadata.ListLastNames.ListWords.Except(ListPlayers.Select(other => other.Name)).ToList().Sample() ?? "",
                Position = position,
                ShootingRating = FirstRating,
                Shooting3Rating = FirstRating,
                ReboundsRating = FirstRating,
                PassingRating = FirstRating,
                DefenseRating = FirstRating,
            });
        }
    }

    /// <summary>The court is called after the club.</summary>
    public void Rename(string name) => (TeamName, StadiumName) = (name, name + " Court");

    /// <summary>He gets a number that nobody else in the club wears.</summary>
    public void AddPlayerToTeam(MpCityPlayer player)
    {
        player.JerseyNumber = Enumerable.Range(1, HighestJersey).Except(ListPlayers.Select(other => other.JerseyNumber)).ToList().Sample();
        ListPlayers.Add(player);
    }

    /// <summary>Plays from now on what a team has planned. False when it does so already.</summary>
    public bool TakePlays(BasketballTeam plan)
    {
        var before = (MainOffenseStrategy, SecondaryOffenseStrategy, MainDefenseStrategy, SecondaryDefenseStrategy);
        (MainOffenseStrategy, SecondaryOffenseStrategy) = (plan.MainOffenseStrategy, plan.SecondaryOffenseStrategy);
        (MainDefenseStrategy, SecondaryDefenseStrategy) = (plan.MainDefenseStrategy, plan.SecondaryDefenseStrategy);
        return before != (MainOffenseStrategy, SecondaryOffenseStrategy, MainDefenseStrategy, SecondaryDefenseStrategy);
    }

    public MpCityPlayer? GetPlayerById(string? playerId) => ListPlayers.Find(player => player.Id == playerId);

    /// <summary>Of its five, on average.</summary>
    public int GetRating() => ListPlayers.Count == 0 ? 0 : ListPlayers.Sum(player => player.GetRating()) / ListPlayers.Count;

    /// <summary>In training points; -1 when a rating can't be trained any further.</summary>
    public int GetTrainingPrice(int rating) => JourneyPricingUpdate.Find(ListPrices, rating) ?? -1;

    /// <summary>What so many lessons in a row cost, one by one; fewer when there is nothing left to learn.</summary>
    public IEnumerable<int> ListTrainingPrices(int rating, int lessons) =>
        Enumerable.Range(rating, lessons).Select(GetTrainingPrice).TakeWhile(price => price > 0);

    public int GetFacilityLevel(FacilityType type) => type switch
    {
        FacilityType.Training => TrainingFacilitiesLevel,
        FacilityType.Food => FoodLevel,
        _ => StadiumLevel,
    };

    /// <summary>Whether coins can still build anything.</summary>
    public bool CanGrow() => GameAssets.Get<MpCityFacilities>().ListFacilities.Exists(house => GetFacilityLevel(house.Type) < house.MaxLevel);

    /// <summary>Whether training points can still teach anybody. Before the studio has told the prices, they can.</summary>
    public bool CanLearn() =>
        ListPrices is null || ListPlayers.Exists(player => Enumerable.Range(0, MpCityPlayer.RatingsCount).Any(skill => GetTrainingPrice(player.GetRating(skill)) > 0));

    /// <summary>Whether something in a pack still brings the club anything.</summary>
    public bool HasUseFor(MpCityShopItem pack) =>
        pack.HardCurrencyBonus > 0 || (pack.SoftCurrencyBonus > 0 && CanGrow()) || (pack.TpCurrencyBonus > 0 && CanLearn());

    /// <summary>What it costs to build on a level, in coins; -1 stands for the one that the house has.</summary>
    public int GetFacilityNextLevelPrice(FacilityType type, int level)
    {
        int from = level == -1 ? GetFacilityLevel(type) : level;
        return CityMetadatas is not { } rules ? 0 : type switch
        {
            FacilityType.Training => rules.GetTrainingUpgradeCost(from),
            FacilityType.Food => rules.GetFoodUpgradeCost(from),
            _ => rules.GetStadiumUpgradeCost(from),
        };
    }

    /// <summary>What a house brings each day on a level; -1 stands for the one that it has.</summary>
    public int GetFacilityRevenues(FacilityType type, int level)
    {
        int on = level == -1 ? GetFacilityLevel(type) : level;
        return CityMetadatas is not { } rules ? 0 : type switch
        {
            FacilityType.Training => rules.GetTrainingCurrentRevenues(on),
            FacilityType.Food => rules.GetFoodCurrentRevenues(on),
            _ => rules.GetStadiumCurrentRevenues(on),
        };
    }

    /// <summary>What it costs to finish the house that is being built at once, in gems.</summary>
    public int GetAccelerationPrice(FacilityType type)
    {
        int minutes = GetFacilityNextLevelPrice(type, -1) / 60;
        return Math.Max(1, (minutes / 60.0 * 2 * (CityMetadatas?.RatioHardAndTimeForSpeedBuilding ?? 0)).TruncateToInt());
    }

    /// <summary>Whether the workers are through. No clock that was turned back can make them wait.</summary>
    /// <param name="now">In milliseconds since 1970.</param>
    public bool IsBuildingDone(double now) => now >= CurrentBuildingEndTs || now < CurrentBuildingStartTs;

    /// <summary>Whether somebody can do more or less than the studio knows of him.</summary>
    public bool HasOtherRatings(MpCityTeam online) => ListPlayers.Exists(player => online.GetPlayerById(player.Id) is { } known
        && Enumerable.Range(0, MpCityPlayer.RatingsCount).Any(rating => known.GetRating(rating) != player.GetRating(rating)));

    /// <summary>Takes over what the studio keeps. All else is better known here.</summary>
    public void CopyProfileFromOnlineProfile(MpCityTeam online)
    {
        foreach (MpCityPlayer player in ListPlayers)
        {
            for (int i = 0; i < MpCityPlayer.RatingsCount; i++)
            {
                player.SetRating(i, (online.GetPlayerById(player.Id) ?? player).GetRating(i));
            }
        }

        (LeagueLevel, LeaguePoints, LeagueEnergy) = (online.LeagueLevel, online.LeaguePoints, online.LeagueEnergy);
        (SoftCurrency, HardCurrency, TrainingPoints) = (online.SoftCurrency, online.HardCurrency, online.TrainingPoints);
        (StadiumLevel, FoodLevel, TrainingFacilitiesLevel) = (online.StadiumLevel, online.FoodLevel, online.TrainingFacilitiesLevel);
        (TowerEnergy, TowerModeCurrentLevel, TowerModeMaxLevel) = (online.TowerEnergy, online.TowerModeCurrentLevel, online.TowerModeMaxLevel);
        NextResetTime = online.NextResetTime;
        ListPrices = online.ListPrices ?? ListPrices;
        CityMetadatas = online.CityMetadatas ?? CityMetadatas;
    }

    public void CopyProfileFromGameResult(MpCityGamePlayedResponse result)
    {
        (LeaguePoints, LeagueEnergy, TowerModeCurrentLevel) = (result.Points, result.Energy, result.TowerModeCurrentLevel);
        (SoftCurrency, HardCurrency, TrainingPoints) = (result.SoftCurrency, result.HardCurrency, result.TrainingPoints);
    }

    /// <summary>The studio has sent workers.</summary>
    public void BeginBuilding(FacilityType type, double now, int seconds) =>
        (IsCurrentlyBuilding, CurrentBuilding, CurrentBuildingStartTs, CurrentBuildingEndTs) = (true, type, now, now + seconds * 1000.0);
}
