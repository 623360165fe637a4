namespace Vexa.Game.Basketball;

/// <summary>
/// The schedule. Every game day is stored by itself; the season keeps their ids in order and a few days in memory.
/// </summary>
public partial class BasketballSeason
{
    private const int GameDaysInMemory = 8;

    /// <summary>By id. A day that is not stored is remembered as missing.</summary>
    [NotStored]
    private Dictionary<string, BasketballGameDay?>? listGamedays;

    /// <summary>The days in memory that hold results which the store does not have yet.</summary>
    [NotStored]
    private HashSet<string>? changedGameDayIds;

    private Dictionary<string, BasketballGameDay?> GameDays => listGamedays ??= [];

    private HashSet<string> ChangedGameDayIds => changedGameDayIds ??= [];

    /// <summary>The day at this index, or nothing past the end of the schedule.</summary>
    public BasketballGameDay? GetGameDay(int day) =>
        day >= 0 && day < listGamedaysIds.Count ? GetGameDayById(listGamedaysIds[day]) : null;

    public BasketballGameDay? GetCurrentGameDay() => GetGameDay(currentDay);

    public BasketballGameDay? GetTomorrowGameDay() => GetGameDay(currentDay + 1);

    public BasketballGameDay? GetLastGameDay() => GetGameDay(currentDay - 1);

    /// <summary>The latest day with results. A short season has a day off after every day of games.</summary>
    public BasketballGameDay? GetLastPlayedDay()
    {
        if (isOffseason)
        {
            return null;
        }

        BasketballGameDay? last = GetLastGameDay();
        return GetSeasonConfig().IsShortSeason && last is { listGameScores.Count: 0 } ? GetGameDay(currentDay - 2) ?? last : last;
    }

    public BasketballGameScore? GetTodayTeamGameScore(string? teamId) => GetCurrentGameDay()?.GetGameScoreByTeamId(teamId);

    public BasketballGameScore? GetTomorrowTeamGameScore(string? teamId) => GetTomorrowGameDay()?.GetGameScoreByTeamId(teamId);

    public BasketballGameDay? GetGameDayById(string gamedayId)
    {
        if (GameDays.TryGetValue(gamedayId, out BasketballGameDay? known))
        {
            return known;
        }

        MakeRoomForGameDay();
        return GameDays[gamedayId] = DataContainer.Instance.GetGameDay<BasketballGameDay>(gamedayId);
    }

    /// <summary>The index of the game's day, or -1. Who asks has usually just opened the game, so its day is still in memory.</summary>
    public int GetDayOfGame(BasketballGameScore score)
    {
        bool IsPlayedOn(BasketballGameDay? day) => day?.GetGameScoreById(score.id) is not null;
        string? dayId = GameDays.Values.FirstOrDefault(IsPlayedOn)?.id ?? listGamedaysIds.FindLast(id => IsPlayedOn(GetGameDayById(id)));
        return dayId is null ? -1 : listGamedaysIds.IndexOf(dayId);
    }

    public void AddGameDay(BasketballGameDay gameDay)
    {
        MakeRoomForGameDay();
        GameDays[gameDay.id] = gameDay;
        listGamedaysIds.Add(gameDay.id);
        SaveGameDay(gameDay);
    }

    public void AddNewGameDay(GameDay gameDay) => AddGameDay((BasketballGameDay)gameDay);

    /// <summary>Draws the day's pairings: everyone plays once, against anyone. A short season plays every other day.</summary>
    public override void GenerateGameDayForDay(int day)
    {
        BasketballGameDay gameDay = new();
        bool isDayOff = !isPreseason && GetSeasonConfig().IsShortSeason && day % 2 == 1;
        if (!isDayOff)
        {
            List<string> teamIds = [.. GetListTeamIds()];
            teamIds.Shuffle();
            for (int i = 0; i + 1 < teamIds.Count; i += 2)
            {
                gameDay.AddGameScore(new BasketballGameScore { homeTeamId = teamIds[i], visitorTeamId = teamIds[i + 1] });
            }
        }

        AddGameDay(gameDay);
    }

    public void GenerateDaysForSeason(int days)
    {
        for (int day = 0; day < days; day++)
        {
            GenerateGameDayForDay(day);
        }
    }

    public void DeleteAllGameDays()
    {
        GameDays.Clear();
        ChangedGameDayIds.Clear();
        foreach (string gameDayId in listGamedaysIds)
        {
            Guard.Run("deleting an old game day", () => DataContainer.Instance.DeleteGameDay(gameDayId));
        }

        listGamedaysIds.Clear();
    }

    /// <summary>Stores the days whose results the store does not have yet.</summary>
    public override void SaveGamedays()
    {
        foreach (string gameDayId in ChangedGameDayIds)
        {
            if (GameDays.GetValueOrDefault(gameDayId) is { } gameDay)
            {
                SaveGameDay(gameDay);
            }
        }

        ChangedGameDayIds.Clear();
    }

    /// <summary>Keeps a day whose results have changed in memory until it is stored.</summary>
    private void OnGameDayChanged(BasketballGameDay gameDay)
    {
        if (GameDays.GetValueOrDefault(gameDay.id) != gameDay)
        {
            MakeRoomForGameDay();
            GameDays[gameDay.id] = gameDay;
        }

        ChangedGameDayIds.Add(gameDay.id);
    }

    private void MakeRoomForGameDay()
    {
        if (GameDays.Count >= GameDaysInMemory)
        {
            SaveGamedays();
            GameDays.Clear();
        }
    }

    private static void SaveGameDay(BasketballGameDay gameDay)
    {
        gameDay.PrepareForSave();
        DataContainer.Instance.SaveGameDay(gameDay);
    }
}
