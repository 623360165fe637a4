using System.Globalization;
using FacilityType = Vexa.Game.Online.MpCityFacility.FacilityType;

namespace Vexa.Sim;

/// <summary>A year of a street club, for who looks in now and then and for who plays all its games: it grows all the time, and still wants something.</summary>
internal static class CityYear
{
    private const int Days = 365;
    private const int VisitsADay = 2;

    private static readonly int[] ToldDays = [1, 7, 30, 60, 120, 180, 270, Days];

    /// <summary>League and tower games a day.</summary>
    private static readonly (string Name, int League, int Tower)[] Habits = [("Now and then", 3, 1), ("Every day", 6, 3), ("Everything", 10, 5)];

    public static async Task<int> Run()
    {
        foreach ((string name, int league, int tower) in Habits)
        {
            string folder = Directory.CreateTempSubdirectory("vexa-city-").FullName;
            PassingClock clock = new();
            using (new GameWorld(folder, 7, clock).Enter())
            {
                Console.WriteLine(name);
                await Live(clock, league, tower);
                SaveManager.WriteWaiting();
            }

            Directory.Delete(folder, recursive: true);
        }

        return 0;
    }

    private static async Task Live(PassingClock clock, int league, int tower)
    {
        await BackendAccount.Instance.Login();
        string? session = BackendAccount.Instance.GetSessionId();
        MpCityTeam club = new() { MainColor = "#FF7A59" };
        club.Init(GameAssets.Get<CityStreet>().InventName(), GameAssets.Get<ProceduralTextMetadata>());
        await StudioApi.SaveCityTeam(session, club);
        int won = 0, played = 0;
        for (int day = 1; day <= Days; day++)
        {
            club.CopyProfileFromOnlineProfile((await StudioApi.GetMyCityProfile(session))!);
            for (int game = 0; game < league + tower; game++)
            {
                await Play(game >= league);
            }

            await Train();
            for (int visit = 0; visit < VisitsADay; visit++)
            {
                await Build();
                clock.PassHours(24 / VisitsADay);
            }

            if (ToldDays.Contains(day))
            {
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                    $"  day {day,3}: food {club.FoodLevel,2}, court {club.StadiumLevel,2}, training {club.TrainingFacilitiesLevel,2}; the five {club.GetRating(),3}; {club.LeaguePoints,5} points, tower {club.TowerModeCurrentLevel,2} (best {club.TowerModeMaxLevel}); {won} of {played} games; left: {club.SoftCurrency} coins, {club.HardCurrency} gems, {club.TrainingPoints} training"));
            }
        }

        async Task Play(bool isTower)
        {
            MpCityTeam opponent = (await StudioApi.PlayCityModeGame(session, isTower))!;
            OnlineMatch match = await CityMatch.Play(club, opponent);
            club.CopyProfileFromGameResult((await StudioApi.OnCityGamePlayed(session, opponent.GamerTag, match.HomeScore, match.VisitorScore, isTower))!);
            (won, played) = (won + (match.HasWon ? 1 : 0), played + 1);
        }

        // Whatever is cheapest, as long as there are points.
        async Task Train()
        {
            while (club.ListPlayers.SelectMany(player => Enumerable.Range(0, MpCityPlayer.RatingsCount).Select(index => (player, index, price: club.GetTrainingPrice(player.GetRating(index)))))
                       .Where(lesson => lesson.price > 0 && lesson.price <= club.TrainingPoints).OrderBy(lesson => lesson.player.GetRating(lesson.index)).FirstOrDefault() is { price: > 0 } lesson)
            {
                club.TrainingPoints = (await StudioApi.CitySpendCurrency(session, lesson.player.Id, 2, lesson.price))!.Points;
                lesson.player.AddRating(lesson.index, 1);
            }

            await StudioApi.SaveCityTeam(session, club);
        }

        // The cheapest floor that can be paid; it is ready at the next visit, or after the night.
        async Task Build()
        {
            if (club.IsCurrentlyBuilding && club.IsBuildingDone(TimeUtils.GetCurrentTimestamp()))
            {
                await StudioApi.CityFinishBuilding(session, (int)club.CurrentBuilding, club.GetFacilityLevel(club.CurrentBuilding) + 1, club.CurrentBuildingStartTs, false);
                club.IsCurrentlyBuilding = false;
                club.CopyProfileFromOnlineProfile((await StudioApi.GetMyCityProfile(session))!);
            }

            if (club.IsCurrentlyBuilding
                || GameAssets.Get<MpCityFacilities>().ListFacilities.Where(house => club.GetFacilityLevel(house.Type) < house.MaxLevel).MinBy(house => club.GetFacilityNextLevelPrice(house.Type, -1)) is not { } next)
            {
                return;
            }

            FacilityType type = next.Type;
            int price = club.GetFacilityNextLevelPrice(type, -1), seconds = club.CityMetadatas!.GetTimeUpgradingInSeconds(price);
            if (price <= club.SoftCurrency)
            {
                club.SoftCurrency = (await StudioApi.CityStartBuilding(session, (int)type, club.GetFacilityLevel(type) + 1, seconds, "soft"))!.SoftCurrency;
                club.BeginBuilding(type, TimeUtils.GetCurrentTimestamp(), seconds);
            }
        }
    }
}
