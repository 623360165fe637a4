using FacilityType = Vexa.Game.Online.MpCityFacility.FacilityType;

namespace Vexa.Sim;

/// <summary>Somebody with a club in the city's street: he plays his games of the day, teaches what costs least and builds the cheapest floor.</summary>
internal sealed class StreetOwner
{
    private const int VisitsADay = 2;

    private readonly string? session = BackendAccount.Instance.GetSessionId();

    private StreetOwner()
    {
    }

    public MpCityTeam Club { get; } = Invent();

    /// <summary>A new club, of which the studio doesn't know yet.</summary>
    public static MpCityTeam Invent()
    {
        MpCityTeam club = new() { MainColor = "#FF7A59" };
        club.Init(GameAssets.Get<CityStreet>().InventName(), GameAssets.Get<ProceduralTextMetadata>());
        return club;
    }

    public static async Task<StreetOwner> Begin()
    {
        await BackendAccount.Instance.Login();
        StreetOwner owner = new();
        await StudioApi.SaveCityTeam(owner.session, owner.Club);
        return owner;
    }

    /// <param name="clock">Is a day later afterwards.</param>
    /// <param name="league">How many league games he plays.</param>
    /// <param name="tower">How many in the tower.</param>
    /// <param name="onPlayed">Hears of each: the opponent, whether it was in the tower, and whether he has won.</param>
    public async Task LiveDay(PassingClock clock, int league, int tower, Action<MpCityTeam, bool, bool> onPlayed)
    {
        Club.CopyProfileFromOnlineProfile((await StudioApi.GetMyCityProfile(session))!);
        for (int game = 0; game < league + tower; game++)
        {
            bool isTower = game >= league;
            MpCityTeam opponent = (await StudioApi.PlayCityModeGame(session, isTower))!;
            OnlineMatch match = await CityMatch.Play(Club, opponent);
            onPlayed(opponent, isTower, match.HasWon);
            Club.CopyProfileFromGameResult((await StudioApi.OnCityGamePlayed(session, opponent.GamerTag, match.HomeScore, match.VisitorScore, isTower))!);
        }

        await Train();
        for (int visit = 0; visit < VisitsADay; visit++)
        {
            await Build();
            clock.PassHours(24 / VisitsADay);
        }
    }

    /// <summary>Whatever is cheapest, as long as there are points.</summary>
    private async Task Train()
    {
        while (Club.ListPlayers.SelectMany(player => Enumerable.Range(0, MpCityPlayer.RatingsCount).Select(index => (player, index, price: Club.GetTrainingPrice(player.GetRating(index)))))
                   .Where(lesson => lesson.price > 0 && lesson.price <= Club.TrainingPoints).OrderBy(lesson => lesson.player.GetRating(lesson.index)).FirstOrDefault() is { price: > 0 } lesson)
        {
            Club.TrainingPoints = (await StudioApi.CitySpendCurrency(session, lesson.player.Id, 2, lesson.price))!.Points;
            lesson.player.AddRating(lesson.index, 1);
        }

        await StudioApi.SaveCityTeam(session, Club);
    }

    /// <summary>The cheapest floor that can be paid; it is ready at the next visit, or after the night.</summary>
    private async Task Build()
    {
        if (Club.IsCurrentlyBuilding && Club.IsBuildingDone(TimeUtils.GetCurrentTimestamp()))
        {
            await StudioApi.CityFinishBuilding(session, (int)Club.CurrentBuilding, Club.GetFacilityLevel(Club.CurrentBuilding) + 1, Club.CurrentBuildingStartTs, false);
            Club.IsCurrentlyBuilding = false;
            Club.CopyProfileFromOnlineProfile((await StudioApi.GetMyCityProfile(session))!);
        }

        if (Club.IsCurrentlyBuilding
            || GameAssets.Get<MpCityFacilities>().ListFacilities.Where(house => Club.GetFacilityLevel(house.Type) < house.MaxLevel).MinBy(house => Club.GetFacilityNextLevelPrice(house.Type, -1)) is not { } next)
        {
            return;
        }

        FacilityType type = next.Type;
        int price = Club.GetFacilityNextLevelPrice(type, -1), seconds = Club.CityMetadatas!.GetTimeUpgradingInSeconds(price);
        if (price <= Club.SoftCurrency)
        {
            Club.SoftCurrency = (await StudioApi.CityStartBuilding(session, (int)type, Club.GetFacilityLevel(type) + 1, seconds, "soft"))!.SoftCurrency;
            Club.BeginBuilding(type, TimeUtils.GetCurrentTimestamp(), seconds);
        }
    }
}
