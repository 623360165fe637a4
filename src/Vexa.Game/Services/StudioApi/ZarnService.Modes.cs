/*
 * Keeps the last contest, tower, event, event user data and daily matchup in DataSaver, each under
 * its own key, so that they can be read without asking the server. Only LoadVezoredEvent goes to
 * the server, and it stores a usable answer for later reads. The other methods just load or save,
 * and a save replaces what its key held.
 */
namespace Vexa.Game.Services;

/// <summary>The last known contest and tower.</summary>
public sealed partial class ZarnService
{
    public const string PREFS_TOURNAMENT = nameof(PREFS_TOURNAMENT);
    public const string PREFS_TOWER = nameof(PREFS_TOWER);

    public MpTournament? GetTournamentInfo() => DataSaver.Load<MpTournament>(PREFS_TOURNAMENT, false);

    public void SaveTournamentInfo(MpTournament tournament) => DataSaver.Save(PREFS_TOURNAMENT, tournament, false);

    public const string PREFS_VEZORED_EVENT = nameof(PREFS_VEZORED_EVENT);
    public const string PREFS_VEZORED_USER = nameof(PREFS_VEZORED_USER);
    public const string PREFS_MP_DAILY_MATCHUP = nameof(PREFS_MP_DAILY_MATCHUP);

    public MpVezoredApiResponse? GetCurrentVezoredEvent() => DataSaver.Load<MpVezoredApiResponse>(PREFS_VEZORED_EVENT, false);

    /// <summary>The studio is asked once a day; without its answer, what it said last holds.</summary>
    public async Task<MpVezoredApiResponse?> LoadVezoredEvent()
    {
        MpVezoredApiResponse? known = GetCurrentVezoredEvent();
        // A missing event gives null, which also differs from true, so it is asked for just like
        // one of another day. An answer without an Event is not stored: the old one stays, and the
        // next call asks again.
        if (known?.IsOfToday() != true && await ZarnApi.GetVezoredData().OrNothing() is { Event: not null } loaded)
        {
            SaveVezoredEvent(loaded);
            return loaded;
        }

        // This can be null, or an event of another day when no usable answer came.
        return known;
    }

    public void SaveVezoredEvent(MpVezoredApiResponse response) => DataSaver.Save(PREFS_VEZORED_EVENT, response, false);

    public MpVezoredUserData? GetCurrentVezoredUserData() => DataSaver.Load<MpVezoredUserData>(PREFS_VEZORED_USER, false);

    /// <summary>Nothing when another account comes.</summary>
    public void SaveVezoredUserData(MpVezoredUserData? data) => DataSaver.Save(PREFS_VEZORED_USER, data, false);

    public MpDailyMatchupEvent? GetCurrentDailyMatchup() => DataSaver.Load<MpDailyMatchupEvent>(PREFS_MP_DAILY_MATCHUP, false);

    public void SaveCurrentDailyMatchup(MpDailyMatchupEvent matchup) => DataSaver.Save(PREFS_MP_DAILY_MATCHUP, matchup, false);

    public MpTower? GetTowerInfo() => DataSaver.Load<MpTower>(PREFS_TOWER, false);

    public void SaveTower(MpTower tower) => DataSaver.Save(PREFS_TOWER, tower, false);
}
