namespace Vexa.Game.Services;

/// <summary>The last known contest and tower.</summary>
public sealed partial class StudioCache
{
    public const string PREFS_TOURNAMENT = nameof(PREFS_TOURNAMENT);
    public const string PREFS_TOWER = nameof(PREFS_TOWER);

    public MpTournament? GetTournamentInfo() => DataSaver.Load<MpTournament>(PREFS_TOURNAMENT, false);

    public void SaveTournamentInfo(MpTournament tournament) => DataSaver.Save(PREFS_TOURNAMENT, tournament, false);

    public const string PREFS_TASKS = "PREFS_VEZORED_EVENT";
    public const string PREFS_TASK_PROGRESS = "PREFS_VEZORED_USER";
    public const string PREFS_MP_DAILY_MATCHUP = nameof(PREFS_MP_DAILY_MATCHUP);

    public MpTaskWeekResponse? GetCurrentTasks() => DataSaver.Load<MpTaskWeekResponse>(PREFS_TASKS, false);

    /// <summary>The studio is asked once a day; without its answer, what it said last holds.</summary>
    public async Task<MpTaskWeekResponse?> LoadTasks()
    {
        MpTaskWeekResponse? known = GetCurrentTasks();
        if (known?.IsOfToday() != true && await StudioApi.GetTasks().OrNothing() is { Event: not null } loaded)
        {
            SaveTasks(loaded);
            return loaded;
        }

        return known;
    }

    public void SaveTasks(MpTaskWeekResponse response) => DataSaver.Save(PREFS_TASKS, response, false);

    public MpTaskProgress? GetCurrentTaskProgress() => DataSaver.Load<MpTaskProgress>(PREFS_TASK_PROGRESS, false);

    /// <summary>Nothing when another account comes.</summary>
    public void SaveTaskProgress(MpTaskProgress? data) => DataSaver.Save(PREFS_TASK_PROGRESS, data, false);

    public MpDailyMatchupEvent? GetCurrentDailyMatchup() => DataSaver.Load<MpDailyMatchupEvent>(PREFS_MP_DAILY_MATCHUP, false);

    public void SaveCurrentDailyMatchup(MpDailyMatchupEvent matchup) => DataSaver.Save(PREFS_MP_DAILY_MATCHUP, matchup, false);

    public MpTower? GetTowerInfo() => DataSaver.Load<MpTower>(PREFS_TOWER, false);

    public void SaveTower(MpTower tower) => DataSaver.Save(PREFS_TOWER, tower, false);
}
