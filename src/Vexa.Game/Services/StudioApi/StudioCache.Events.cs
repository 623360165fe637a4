namespace Vexa.Game.Services;

/// <summary>The events as they were known last, and how far the player has come in those that he plays alone.</summary>
public sealed partial class StudioCache : IPlayerKeeper
{
    public const string PrefsMpDailyLive = "PREFS_MP_DAILY_LIVE";
    public const string PrefsMpWeeklyLive = "PREFS_MP_WEEKLY_LIVE";
    public const string PrefsLiveSoloEvent = "PREFS_LIVE_SOLO_EVENT";

    /// <summary>What was played of an event is stored with what the career gets for it.</summary>
    public static string[] Keys => [PrefsLiveSoloEvent];

    public LiveEvent? GetCurrentLiveEvent() => DataSaver.Load<LiveEvent>(PrefsMpDailyLive, false);

    public void SaveDailyLiveEvent(LiveEvent liveEvent) => DataSaver.Save(PrefsMpDailyLive, liveEvent, false);

    public MpWeeklyLiveEvent? GetWeeklyLiveEvent() => DataSaver.Load<MpWeeklyLiveEvent>(PrefsMpWeeklyLive, false);

    public void SaveWeeklyLiveEvent(MpWeeklyLiveEvent liveEvent) => DataSaver.Save(PrefsMpWeeklyLive, liveEvent, false);

    /// <summary>Begins with all games when the event is new.</summary>
    public MpLiveOpsSoloEventData GetSoloEventData(LiveEvent liveEvent) => LoadSoloEvents().GetValueOrDefault(liveEvent.Id) ?? new MpLiveOpsSoloEventData(liveEvent);

    public void SaveMapSoloEventData(MpLiveOpsSoloEventData data)
    {
        Dictionary<string, MpLiveOpsSoloEventData> all = LoadSoloEvents();
        all[data.EventId] = data;
        DataSaver.Save(PrefsLiveSoloEvent, all, false);
    }

    private static Dictionary<string, MpLiveOpsSoloEventData> LoadSoloEvents() => DataSaver.Load<Dictionary<string, MpLiveOpsSoloEventData>>(PrefsLiveSoloEvent, false) ?? [];
}
