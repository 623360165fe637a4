namespace Vexa.Game.Services;

/// <summary>The events as they were known last, and how far the player has come in those that he plays alone.</summary>
public sealed partial class StudioCache : IPlayerKeeper
{
    public const string PREFS_MP_DAILY_LIVE = nameof(PREFS_MP_DAILY_LIVE);
    public const string PREFS_MP_WEEKLY_LIVE = nameof(PREFS_MP_WEEKLY_LIVE);
    public const string PREFS_LIVE_SOLO_EVENT = nameof(PREFS_LIVE_SOLO_EVENT);

    /// <summary>What was played of an event is stored with what the career gets for it.</summary>
    public static string[] Keys => [PREFS_LIVE_SOLO_EVENT];

    public LiveEvent? GetCurrentLiveEvent() => DataSaver.Load<LiveEvent>(PREFS_MP_DAILY_LIVE, false);

    public void SaveDailyLiveEvent(LiveEvent liveEvent) => DataSaver.Save(PREFS_MP_DAILY_LIVE, liveEvent, false);

    public MpWeeklyLiveEvent? GetWeeklyLiveEvent() => DataSaver.Load<MpWeeklyLiveEvent>(PREFS_MP_WEEKLY_LIVE, false);

    public void SaveWeeklyLiveEvent(MpWeeklyLiveEvent liveEvent) => DataSaver.Save(PREFS_MP_WEEKLY_LIVE, liveEvent, false);

    /// <summary>Begins with all games when the event is new.</summary>
    public MpLiveOpsSoloEventData GetSoloEventData(LiveEvent liveEvent) => LoadSoloEvents().GetValueOrDefault(liveEvent.Id) ?? new MpLiveOpsSoloEventData(liveEvent);

    public void SaveMapSoloEventData(MpLiveOpsSoloEventData data)
    {
        Dictionary<string, MpLiveOpsSoloEventData> all = LoadSoloEvents();
        all[data.EventId] = data;
        DataSaver.Save(PREFS_LIVE_SOLO_EVENT, all, false);
    }

    private static Dictionary<string, MpLiveOpsSoloEventData> LoadSoloEvents() => DataSaver.Load<Dictionary<string, MpLiveOpsSoloEventData>>(PREFS_LIVE_SOLO_EVENT, false) ?? [];
}
