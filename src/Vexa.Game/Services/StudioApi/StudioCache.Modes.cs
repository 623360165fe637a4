/*
 * Keeps the contest, the tower, the week's tasks, the progress in them and the daily matchup in
 * the DataSaver, each under its own key. No field holds a copy, so each getter loads anew.
 * LoadTasks is the one method here that asks the studio itself; the other values come from
 * callers.
 */
namespace Vexa.Game.Services;

/// <summary>The last known contest and tower.</summary>
public sealed partial class StudioCache
{
    public const string PrefsTournament = "PREFS_TOURNAMENT";
    public const string PrefsTower = "PREFS_TOWER";

    public MpTournament? GetTournamentInfo() => DataSaver.Load<MpTournament>(PrefsTournament, false);

    public void SaveTournamentInfo(MpTournament tournament) => DataSaver.Save(PrefsTournament, tournament, false);

    public const string PrefsTasks = "PREFS_VEZORED_EVENT";
    public const string PrefsTaskProgress = "PREFS_VEZORED_USER";
    public const string PrefsMpDailyMatchup = "PREFS_MP_DAILY_MATCHUP";

    public MpTaskWeekResponse? GetCurrentTasks() => DataSaver.Load<MpTaskWeekResponse>(PrefsTasks, false);

    /// <summary>The studio is asked once a day; without its answer, what it said last holds.</summary>
    public async Task<MpTaskWeekResponse?> LoadTasks()
    {
        MpTaskWeekResponse? known = GetCurrentTasks();
        // With nothing stored, the left side is null, which also differs from true, so the studio
        // is asked. OrNothing turns a StudioApiException into null, and an answer without an Event
        // is passed over, so neither replaces the stored tasks.
        if (known?.IsOfToday() != true && await StudioApi.GetTasks().OrNothing() is { Event: not null } loaded)
        {
            SaveTasks(loaded);
            return loaded;
        }

        // Either today's tasks or, after a failed request, older ones; null if none were stored. A
        // failure saves nothing, so the next call asks again.
        return known;
    }

    public void SaveTasks(MpTaskWeekResponse response) => DataSaver.Save(PrefsTasks, response, false);

    public MpTaskProgress? GetCurrentTaskProgress() => DataSaver.Load<MpTaskProgress>(PrefsTaskProgress, false);

    /// <summary>Nothing when another account comes.</summary>
    public void SaveTaskProgress(MpTaskProgress? data) => DataSaver.Save(PrefsTaskProgress, data, false);

    public MpDailyMatchupEvent? GetCurrentDailyMatchup() => DataSaver.Load<MpDailyMatchupEvent>(PrefsMpDailyMatchup, false);

    public void SaveCurrentDailyMatchup(MpDailyMatchupEvent matchup) => DataSaver.Save(PrefsMpDailyMatchup, matchup, false);

    public MpTower? GetTowerInfo() => DataSaver.Load<MpTower>(PrefsTower, false);

    public void SaveTower(MpTower tower) => DataSaver.Save(PrefsTower, tower, false);
}
