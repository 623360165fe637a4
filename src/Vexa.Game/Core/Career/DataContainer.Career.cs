namespace Vexa.Game.Core;

/// <summary>The records of the current career, each under its own key in the career's folder.</summary>
public sealed partial class DataContainer
{
    private const int TradeHistoryLimit = 75;

    /// <summary>Told when a player gets another picture, so that a window drops the one it has drawn.</summary>
    public event Action<string>? AvatarChanged;

    public PlayerProfile? Player
    {
        get => Records.Player;
        set => Records.Player = value;
    }

    /// <summary>The career's season, of whatever sport.</summary>
    public Season? Season
    {
        get => Records.Season;
        set => Records.Season = value;
    }

    public Season? GetSeason()
    {
        if (Records.Season is null && DataSaver.Load<Season>(PrefsSeason, true) is { } stored)
        {
            stored.CompareWithGameDays(GetPlayerTeamId());
            Records.Season = stored;
        }

        return Records.Season;
    }

    /// <summary>
    /// Fails for a season that the career no longer holds, as after a failed step: what happened in it would be lost without a word.
    /// </summary>
    public void ExpectCurrent(Season season)
    {
        if (season != GetSeason())
        {
            throw new InvalidOperationException("The career has been loaded again since this season was read.");
        }
    }

    public void SaveSeason(bool saveGameDays)
    {
        if (GetSeason() is { } current)
        {
            SaveSeason(current, saveGameDays);
        }
    }

    /// <summary>Makes the season the career's current one and stores it.</summary>
    public void SaveSeason(Season season, bool saveGameDays)
    {
        Records.Season = season;
        DataSaver.Save(PrefsSeason, season, true);
        if (saveGameDays)
        {
            season.SaveGamedays();
        }
    }

    public PlayerProfile? GetPlayer() => Records.Player ??= DataSaver.Load<PlayerProfile>(PrefsPlayer, true);

    public string? GetPlayerTeamId() => GetPlayer()?.TeamId;

    /// <summary>Whether there are a coach and his league. A season file from another career's folder is sound, and yet none of his.</summary>
    public bool IsWhole() => GetPlayer() is { } coach && GetSeason()?.GetTeamById<SportsTeam>(coach.TeamId) is not null;

    public void SavePlayer() => DataSaver.Save(PrefsPlayer, GetPlayer(), true);

    public void SavePlayer(PlayerProfile player)
    {
        Records.Player = player;
        SavePlayer();
    }

    public Task SavePlayerAsync() => DataSaver.SaveAsync(PrefsPlayer, GetPlayer(), true);

    public T? GetMinorTeam<T>() where T : class, IMinorTeam => GetMinorTeam() as T;

    /// <summary>Nothing in a sport without minor teams.</summary>
    public IMinorTeam? GetMinorTeam()
    {
        if (!Records.IsMinorTeamRead)
        {
            TeamData teams = GetTeamData();
            MinorTeam? minorTeam = DataSaver.Load<MinorTeam>(PrefsMinorTeam, true)
                ?? Sport.CreateMinorTeam(teams.ListTeamNames, teams.ListCities, GetListLastNames());
            minorTeam?.GenerateAiTeamsIfNeeded(teams.ListTeamNames, teams.ListCities, GetListLastNames());
            minorTeam?.GenerateListTitlesIfNeeded();
            RemoveCalledUp(minorTeam);
            Records.MinorTeam = minorTeam;
            Records.IsMinorTeamRead = true;
        }

        return Records.MinorTeam;
    }

    public void SetMinorTeam(IMinorTeam minorTeam)
    {
        Records.MinorTeam = minorTeam;
        Records.IsMinorTeamRead = true;
        SaveMinorTeam();
    }

    public void SaveMinorTeam()
    {
        if (Records.MinorTeam is not null)
        {
            DataSaver.Save(PrefsMinorTeam, Records.MinorTeam, true);
        }
    }

    public Task SaveMinorTeamAsync() =>
        Records.MinorTeam is null ? Task.CompletedTask : DataSaver.SaveAsync(PrefsMinorTeam, Records.MinorTeam, true);

    /// <summary>Stores what is in memory of the career; records that nobody has read are as they were.</summary>
    public void SaveCareer()
    {
        if (Records.Season is not null)
        {
            SaveSeason(true);
        }

        SaveCareerBesideSeason();
    }

    /// <summary>
    /// The same before a step. The one before has stored nearly always the same season, by far the largest file: it isn't written twice.
    /// All others are, which renews the version that a damaged file gives way to.
    /// </summary>
    public void SaveCareerBeforeStep()
    {
        if (Records.Season is { } season)
        {
            DataSaver.SaveIfChanged(PrefsSeason, season, true);
            season.SaveGamedays();
        }

        SaveCareerBesideSeason();
    }

    private void SaveCareerBesideSeason()
    {
        if (Records.Player is not null)
        {
            SavePlayer();
        }

        SaveMinorTeam();
        SaveEpicTiersProgression();
    }

    /// <summary>Takes over an imported coach and minor team, without storing them.</summary>
    public void LoadGameSave(PlayerProfile player, IMinorTeam minorTeam)
    {
        Records.Player = player;
        Records.MinorTeam = minorTeam;
        Records.IsMinorTeamRead = true;
    }

    /// <summary>Who was called up when a game ended in the middle of it may stand in both teams: he plays for the first one.</summary>
    private void RemoveCalledUp(MinorTeam? minorTeam)
    {
        if (GetSeason()?.GetTeamById<SportsTeam>(GetPlayerTeamId()) is { } team)
        {
            minorTeam?.RemoveGivenPlayers(team.GetListAllPlayers());
        }
    }

    public List<string> GetWatchList() => Records.WatchList ??= DataSaver.Load<List<string>>(PrefsWatchList, true) ?? [];

    public void SaveWatchList() => DataSaver.Save(PrefsWatchList, GetWatchList(), true);

    public GameDay? GetGameDay(string id) => GetGameDay<GameDay>(id);

    public T? GetGameDay<T>(string id) where T : GameDay => DataSaver.Load<T>(PrefsGameDay + id, true);

    public void SaveGameDay(GameDay gameDay) => DataSaver.Save(PrefsGameDay + gameDay.Id, gameDay, true);

    public void DeleteGameDay(string id) => DataSaver.Delete(PrefsGameDay + id, true);

    public List<TradeOffer> GetListTradeOffers() => DataSaver.Load<List<TradeOffer>>(PrefsTradeOffers, true) ?? [];

    public void SaveTradeOffers(List<TradeOffer> offers) => DataSaver.Save(PrefsTradeOffers, offers, true);

    public T? GetDraftClass<T>() where T : DraftClass => DataSaver.Load<T>(PrefsDraft, true);

    public void SaveDraftClass<T>(T draftClass) where T : DraftClass => DataSaver.Save(PrefsDraft, draftClass, true);

    public Task SaveDraftClassAsync<T>(T draftClass) where T : DraftClass => DataSaver.SaveAsync(PrefsDraft, draftClass, true);

    /// <summary>The league's past years as every sport has them.</summary>
    public IReadOnlyList<SportsSeasonHistory> ListPastSeasons() => DataSaver.Load<IReadOnlyList<SportsSeasonHistory>>(PrefsSeasonHistory, true) ?? [];

    public List<T> GetSeasonHistory<T>() where T : SportsSeasonHistory => DataSaver.Load<List<T>>(PrefsSeasonHistory, true) ?? [];

    public void SaveSeasonHistory<T>(List<T> history) where T : SportsSeasonHistory => DataSaver.Save(PrefsSeasonHistory, history, true);

    public List<RetiredPlayer> GetListRetiredPlayers() => DataSaver.Load<List<RetiredPlayer>>(PrefsRetiredPlayers, true) ?? [];

    public void SaveListRetiredPlayers(List<RetiredPlayer> players) => DataSaver.Save(PrefsRetiredPlayers, players, true);

    public void ClearListRetiredPlayers() => SaveListRetiredPlayers([]);

    public EpicTiersProgression GetEpicTiersProgression() =>
        Records.EpicTiersProgression ??= DataSaver.Load<EpicTiersProgression>(PrefsEpicTiers, true) ?? new EpicTiersProgression();

    public void SaveEpicTiersProgression()
    {
        if (Records.EpicTiersProgression is not null)
        {
            DataSaver.Save(PrefsEpicTiers, Records.EpicTiersProgression, true);
        }
    }

    public void ImportEpicTiersProgression(EpicTiersProgression progression) => Records.EpicTiersProgression = progression;

    public List<TransactionHistory> GetTradeHistory() =>
        Records.TradeHistory ??= DataSaver.Load<List<TransactionHistory>>(PrefsTradeHistory, true) ?? [];

    public void SaveTradeHistory() => DataSaver.Save(PrefsTradeHistory, GetTradeHistory(), true);

    public void AddTradeToHistory(TransactionHistory entry)
    {
        List<TransactionHistory> history = GetTradeHistory();
        history.Add(entry);
        if (history.Count > TradeHistoryLimit)
        {
            history.RemoveAt(0);
        }

        SaveTradeHistory();
    }

    /// <summary>Last season's trades are remembered through the summer; those of the summer belong to the new one.</summary>
    public void ForgetLastSeasonsTrades()
    {
        int year = GetPlayer()?.SeasonsCount ?? 0;
        GetTradeHistory().RemoveAll(entry => entry.TradeYear < year);
        SaveTradeHistory();
    }

    public BasketballGame? GetLegendsContestGame() => DataSaver.Load<BasketballGame>(PrefsLegendContest, true);

    public void SaveLegendsContestGame(BasketballGame game) => DataSaver.Save(PrefsLegendContest, game, true);

    public void DeleteLegendsContestGame() => DataSaver.Delete(PrefsLegendContest, true);

    public Dictionary<string, string> GetPlayerAvatars() =>
        Records.PlayerAvatars ??= DataSaver.Load<Dictionary<string, string>>(PrefsAvatars, true) ?? [];

    public string? GetPlayerAvatar(string playerId) => GetPlayerAvatars().GetValueOrDefault(playerId);

    public Dictionary<string, string> ExportAvatars() => GetPlayerAvatars();

    public void SavePlayerAvatars() => DataSaver.Save(PrefsAvatars, GetPlayerAvatars(), true);

    public void AddNewAvatar(string playerId, string avatar, bool save, bool clearCache)
    {
        GetPlayerAvatars()[playerId] = avatar;
        if (clearCache)
        {
            AvatarChanged?.Invoke(playerId);
        }

        if (save)
        {
            SavePlayerAvatars();
        }
    }

    public void RemoveAvatar(string playerId)
    {
        if (GetPlayerAvatars().Remove(playerId))
        {
            SavePlayerAvatars();
        }
    }
}
