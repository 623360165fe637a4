using System.Globalization;

namespace Vexa.Game.Basketball;

/// <summary>The career's season, its unfinished live match, and the players' figures of every past year.</summary>
public sealed class BasketballDataContainer
{
    public const string PrefsCurrentGame = UnfinishedGame<BasketballGame>.PrefsCurrentGame;
    public const string PrefsSeasonStatsHistory = "PREFS_SEASON_STATS_HISTORY_{0}";

    private readonly UnfinishedGame<BasketballGame> currentGame = new();
    private Dictionary<string, List<BasketballPlayer>>? listExistingPlayers;
    private OnCourtPersonaEngine? courtPersonaEngine;
    private BasketSeasonStatsHistory? lastSeasonStats;

    /// <summary>Nothing while another sport is played.</summary>
    public BasketballSeason? Season
    {
        get => DataContainer.Instance.Season as BasketballSeason;
        set => DataContainer.Instance.Season = value;
    }

    public static BasketballDataContainer Instance => GameWorld.Current.CareerSingle<BasketballDataContainer>();

    public BasketballGameStrategies GameStrategies => GameAssets.Get<BasketballGameStrategies>();

    private static IDataSaver DataSaver => DataContainer.Instance.DataSaver;

    public BasketballSeason? GetSeason() => DataContainer.Instance.GetSeason() as BasketballSeason;

    public void ExpectCurrent(BasketballSeason season) => DataContainer.Instance.ExpectCurrent(season);

    public void SaveSeason(bool saveGameDays) => DataContainer.Instance.SaveSeason(saveGameDays);

    public void SaveSeason(BasketballSeason season, bool saveGameDays) => DataContainer.Instance.SaveSeason(season, saveGameDays);

    /// <summary>Stores the season as it stands at the call; the task ends when it is on the disk.</summary>
    public async Task SaveSeasonAsync(bool saveGameDays)
    {
        if (GetSeason() is not { } current)
        {
            return;
        }

        if (saveGameDays)
        {
            current.SaveGamedays();
        }

        await DataSaver.SaveAsync(DataContainer.PrefsSeason, current, true);
    }

    /// <summary>The live match left unfinished, if any.</summary>
    public BasketballGame? GetCurrentGame() => currentGame.Get();

    /// <summary>Stores the live match as it stands now; nothing forgets it.</summary>
    public void SaveCurrentGame(BasketballGame? game) => currentGame.Save(game);

    /// <summary>The shipped players by city. They are handed out as they are: whoever signs one resets the pool.</summary>
    public Dictionary<string, List<BasketballPlayer>> GetExistingPlayers() =>
        listExistingPlayers ??= JsonConverter.FromResFile<Dictionary<string, List<BasketballPlayer>>>("Data/players");

    /// <summary>The players of a scenario's roster.</summary>
    public Dictionary<string, List<BasketballPlayer>> GetExistingPlayers(string rosterName) =>
        rosterName.All(letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '-')
            ? JsonConverter.FromResFile<Dictionary<string, List<BasketballPlayer>>>("Data/Scenarios/players_" + rosterName)
            : throw new ArgumentException($"\"{rosterName}\" is no name of a roster.", nameof(rosterName));

    public void ResetExistingPlayers() => listExistingPlayers = null;

    public OnCourtPersonaEngine GetOnCourtPersonaEngine() => courtPersonaEngine ??= new OnCourtPersonaEngine();

    public void SaveSeasonStatsHistory(BasketballSeason season, int currentYear, string? coachTeamId) =>
        DataSaver.Save(GetHistoryKey(currentYear), new BasketSeasonStatsHistory(season, currentYear, coachTeamId), true);

    public BasketSeasonStatsHistory? GetSeasonStatsHistory(int year) => DataSaver.Load<BasketSeasonStatsHistory>(GetHistoryKey(year), true);

    /// <summary>Of the season before the one that runs. It stays in memory: the hub asks for it each day.</summary>
    public BasketSeasonStatsHistory? GetLastSeasonStats()
    {
        int year = (DataContainer.Instance.GetPlayer()?.SeasonsCount ?? 0) - 1;
        return year < 1 ? null : lastSeasonStats?.Year == year ? lastSeasonStats : lastSeasonStats = GetSeasonStatsHistory(year);
    }

    /// <summary>The past seasons in which a player has played, with their years, the latest first, read on a worker.</summary>
    public Task<List<(int Year, BasketPlayerHistory Season)>> ListPastSeasons(string playerId, int most)
    {
        int currentYear = DataContainer.Instance.GetPlayer()?.SeasonsCount ?? 0;
        return Task.Run(() =>
        {
            List<(int, BasketPlayerHistory)> seasons = [];
            for (int year = currentYear - 1; year > 0 && seasons.Count < most; year--)
            {
                if (GetSeasonStatsHistory(year)?.MapPlayerIdAndHistory.GetValueOrDefault(playerId) is { SeasonGames: > 0 } season)
                {
                    seasons.Add((year, season));
                }
            }

            return seasons;
        });
    }

    public void LoadGameSave(BasketballSeason season) => Season = season;

    private static string GetHistoryKey(int year) => string.Format(CultureInfo.InvariantCulture, PrefsSeasonStatsHistory, year);
}
