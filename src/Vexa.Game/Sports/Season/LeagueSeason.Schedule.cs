namespace Vexa.Game.Sports;

/// <summary>
/// The schedule. Every game day is stored by itself; the season keeps their ids in order and a few days in memory.
/// </summary>
public abstract partial class LeagueSeason<TTeam, TDay, TScore>
{
    private const int GameDaysInMemory = 8;

    /// <summary>By id. A day that is not stored is remembered as missing.</summary>
    [NotStored]
    private Dictionary<string, TDay?>? listGamedays;

    /// <summary>The days in memory that hold results which the store does not have yet.</summary>
    [NotStored]
    private HashSet<string>? changedGameDayIds;

    private Dictionary<string, TDay?> GameDays => listGamedays ??= [];

    private HashSet<string> ChangedGameDayIds => changedGameDayIds ??= [];

    /// <summary>The day at this index, or nothing past the end of the schedule.</summary>
    public TDay? GetGameDay(int day) =>
        day >= 0 && day < ListGamedaysIds.Count ? GetGameDayById(ListGamedaysIds[day]) : null;

    public TDay? GetCurrentGameDay() => GetGameDay(CurrentDay);

    public TDay? GetTomorrowGameDay() => GetGameDay(CurrentDay + 1);

    public TDay? GetLastGameDay() => GetGameDay(CurrentDay - 1);

    /// <summary>The latest day with results. A short season has a day off after every day of games.</summary>
    public TDay? GetLastPlayedDay()
    {
        if (IsOffseason)
        {
            return null;
        }

        TDay? last = GetLastGameDay();
        return GetSeasonConfig().IsShortSeason && last is { ListGameScores.Count: 0 } ? GetGameDay(CurrentDay - 2) ?? last : last;
    }

    public TScore? GetTodayTeamGameScore(string? teamId) => GetCurrentGameDay()?.GetGameScoreByTeamId(teamId);

    public override IReadOnlyList<GameScore> GetTodaysGames() => GetCurrentGameDay()?.ListGameScores ?? [];

    public override GameScore? GetTodaysGame(string? teamId) => GetTodayTeamGameScore(teamId);

    public override void PlayToday(Action<GameScore> play)
    {
        if (GetCurrentGameDay() is { ListGameScores.Count: > 0 } today)
        {
            today.ListGameScores.ForEach(play);
            // Whoever looked back at earlier days may have pushed this one out of memory.
            OnGameDayChanged(today);
        }
    }

    public TScore? GetTomorrowTeamGameScore(string? teamId) => GetTomorrowGameDay()?.GetGameScoreByTeamId(teamId);

    public TDay? GetGameDayById(string gamedayId)
    {
        if (GameDays.TryGetValue(gamedayId, out TDay? known))
        {
            return known;
        }

        MakeRoomForGameDay();
        return GameDays[gamedayId] = DataContainer.Instance.GetGameDay<TDay>(gamedayId);
    }

    /// <summary>The index of the game's day, or -1. Who asks has usually just opened the game, so its day is still in memory.</summary>
    public int GetDayOfGame(TScore score)
    {
        bool IsPlayedOn(TDay? day) => day?.GetGameScoreById(score.Id) is not null;
        string? dayId = GameDays.Values.FirstOrDefault(IsPlayedOn)?.Id ?? ListGamedaysIds.FindLast(id => IsPlayedOn(GetGameDayById(id)));
        return dayId is null ? -1 : ListGamedaysIds.IndexOf(dayId);
    }

    public void AddGameDay(TDay gameDay)
    {
        MakeRoomForGameDay();
        GameDays[gameDay.Id] = gameDay;
        ListGamedaysIds.Add(gameDay.Id);
        SaveGameDay(gameDay);
    }

    public override void AddGameDay(IEnumerable<(string Home, string Visitor)> games)
    {
        TDay gameDay = new();
        foreach ((string home, string visitor) in games)
        {
            gameDay.AddGameScore(new TScore { HomeTeamId = home, VisitorTeamId = visitor });
        }

        AddGameDay(gameDay);
    }

    /// <summary>Everyone plays once a day, and a short season every other day.</summary>
    public override void GenerateDaysForSeason(int days)
    {
        FairSchedule schedule = new(GetListTeamIds());
        while (ListGamedaysIds.Count < days)
        {
            bool isDayOff = !IsPreseason && GetSeasonConfig().IsShortSeason && ListGamedaysIds.Count % 2 == 1;
            AddGameDay(isDayOff ? [] : schedule.DrawRound());
        }
    }

    public override void DeleteAllGameDays()
    {
        GameDays.Clear();
        ChangedGameDayIds.Clear();
        foreach (string gameDayId in ListGamedaysIds)
        {
            Guard.Run("deleting an old game day", () => DataContainer.Instance.DeleteGameDay(gameDayId));
        }

        ListGamedaysIds.Clear();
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
    protected void OnGameDayChanged(TDay gameDay)
    {
        if (GameDays.GetValueOrDefault(gameDay.Id) != gameDay)
        {
            MakeRoomForGameDay();
            GameDays[gameDay.Id] = gameDay;
        }

        ChangedGameDayIds.Add(gameDay.Id);
    }

    private void MakeRoomForGameDay()
    {
        if (GameDays.Count >= GameDaysInMemory)
        {
            SaveGamedays();
            GameDays.Clear();
        }
    }

    private static void SaveGameDay(TDay gameDay)
    {
        gameDay.PrepareForSave();
        DataContainer.Instance.SaveGameDay(gameDay);
    }
}
