using System.Globalization;
using FacilityType = Vexa.Game.Online.MpCityFacility.FacilityType;

namespace Vexa.Sim;

/// <summary>Two years of a street club, for who looks in now and then and for who plays all its games: it grows all the time, and still wants something.</summary>
internal static class CityYear
{
    private const int Days = 730;
    private const int VisitsADay = 2;
    private const int Games = 1000;
    private const int BestLearned = 100;

    private static readonly int[] ToldDays = [1, 7, 30, 60, 120, 180, 270, 365, 540, Days];

    /// <summary>League and tower games a day.</summary>
    private static readonly (string Name, int League, int Tower)[] Habits = [("Now and then", 3, 1), ("Every day", 6, 3), ("Everything", 10, 5)];

    public static async Task<int> Run()
    {
        Console.WriteLine("In the tower, for a club that has learned everything");
        await ClimbTower();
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

    /// <summary>How high a club can climb that has learned everything: it stays about where it wins half.</summary>
    private static async Task ClimbTower()
    {
        using IDisposable entered = new GameWorld("", 7).Enter();
        for (int floor = 24; floor <= MpCityTeam.TopFloor; floor += 3)
        {
            int guards = MpCityTeam.FirstRating + 3 * floor;
            double wins = await Meet(_ => BestLearned, guards);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  floor {floor}, guards rated {guards,3}: {wins:0%}"));
        }

        foreach (int rating in new[] { 30, 60 })
        {
            Console.WriteLine($"Fifteen lessons more of one skill for all five, among clubs rated {rating}");
            for (int skill = 0; skill < MpCityPlayer.RatingsCount; skill++)
            {
                double wins = await Meet(index => index == skill ? rating + 15 : rating, rating);
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  skill {skill}: {wins:0%}"));
            }
        }
    }

    private static async Task<double> Meet(Func<int, int> getRating, int others)
    {
        int won = 0;
        for (int game = 0; game < Games; game++)
        {
            won += (await CityMatch.Play(CreateClub(getRating), CreateClub(_ => others))).HasWon ? 1 : 0;
        }

        return (double)won / Games;
    }

    private static MpCityTeam CreateClub(Func<int, int> getRating)
    {
        MpCityTeam club = new() { MainColor = "#FF7A59" };
        club.Init(GameAssets.Get<CityStreet>().InventName(), GameAssets.Get<ProceduralTextMetadata>());
        foreach (MpCityPlayer player in club.ListPlayers)
        {
            for (int skill = 0; skill < MpCityPlayer.RatingsCount; skill++)
            {
                player.SetRating(skill, getRating(skill));
            }
        }

        return club;
    }

    private static async Task Live(PassingClock clock, int league, int tower)
    {
        await BackendAccount.Instance.Login();
        string? session = BackendAccount.Instance.GetSessionId();
        MpCityTeam club = new() { MainColor = "#FF7A59" };
        club.Init(GameAssets.Get<CityStreet>().InventName(), GameAssets.Get<ProceduralTextMetadata>());
        await StudioApi.SaveCityTeam(session, club);
        int won = 0, played = 0, summits = 0;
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
                    $"  day {day,3}: food {club.FoodLevel,2}, court {club.StadiumLevel,2}, training {club.TrainingFacilitiesLevel,2}; the five {club.GetRating(),3}; {club.LeaguePoints,5} points, tower {club.TowerModeCurrentLevel,2} (best {club.TowerModeMaxLevel}, won on top {summits} times); {won} of {played} games; left: {club.SoftCurrency} coins, {club.HardCurrency} gems, {club.TrainingPoints} training"));
            }
        }

        async Task Play(bool isTower)
        {
            MpCityTeam opponent = (await StudioApi.PlayCityModeGame(session, isTower))!;
            OnlineMatch match = await CityMatch.Play(club, opponent);
            summits += isTower && match.HasWon && club.TowerModeCurrentLevel == MpCityTeam.TopFloor ? 1 : 0;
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
