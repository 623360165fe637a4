using FacilityType = Vexa.Game.Online.MpCityFacility.FacilityType;

namespace Vexa.Game.Studio;

/// <summary>How the houses of the street clubs grow.</summary>
internal static class CityWorks
{
    private static MpCityMetadatas Rules => GameAssets.Get<CityStreet>().Metadatas;

    /// <summary>One house at a time. What the game doesn't know of any more was never begun, and is given back.</summary>
    public static void Begin(StudioRequest request, MpCityTeam club)
    {
        FacilityType type = GetHouse(request);
        int level = club.GetFacilityLevel(type);
        if (request.GetInt("newLevel") != level + 1 || level >= GetMostLevel(type))
        {
            throw new StudioRefusal("studio_refused_unreadable");
        }

        int price = club.GetFacilityNextLevelPrice(type, -1);
        if (club.IsCurrentlyBuilding)
        {
            club.SoftCurrency += club.GetFacilityNextLevelPrice(club.CurrentBuilding, -1);
        }

        if (request["currency"] == "hard")
        {
            club.HardCurrency = CityDesk.Pay(club.HardCurrency, Rules.GetHardPrice(price));
        }
        else
        {
            club.SoftCurrency = CityDesk.Pay(club.SoftCurrency, price);
        }

        club.BeginBuilding(type, StudioClock.Now, Rules.GetTimeUpgradingInSeconds(price));
    }

    /// <summary>Whoever asks again for a house that stands already hears that it does, also while another one grows: else he could never build again.</summary>
    public static void Finish(StudioRequest request, MpCityTeam club)
    {
        if (!club.IsCurrentlyBuilding || GetHouse(request) != club.CurrentBuilding)
        {
            return;
        }

        if (!club.IsBuildingDone(StudioClock.Now))
        {
            if (!request.IsSet("useHardCurrency"))
            {
                throw new StudioRefusal("studio_refused_city_works");
            }

            club.HardCurrency = CityDesk.Pay(club.HardCurrency, club.GetAccelerationPrice(club.CurrentBuilding));
        }

        club.IsCurrentlyBuilding = false;
        switch (club.CurrentBuilding)
        {
            case FacilityType.Food:
                club.FoodLevel++;
                break;
            case FacilityType.Training:
                club.TrainingFacilitiesLevel++;
                break;
            default:
                club.StadiumLevel++;
                break;
        }
    }

    private static FacilityType GetHouse(StudioRequest request) =>
        (FacilityType)request.GetInt("buildingId") is var type && Enum.IsDefined(type) ? type : throw new StudioRefusal("studio_refused_unreadable");

    private static int GetMostLevel(FacilityType type) => GameAssets.Get<MpCityFacilities>().ListFacilities.Find(house => house.Type == type)?.MaxLevel ?? 0;
}
