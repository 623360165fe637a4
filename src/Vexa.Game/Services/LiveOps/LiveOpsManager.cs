namespace Vexa.Game.Services;

/// <summary>What the studio publishes while the game is out: messages for the coach, and the players of its events.</summary>
public sealed class LiveOpsManager
{
    public const string PrefsLiveOpsContent = "PREFS_LIVEO_CONTENT";
    public const string PrefsLiveOpsCalendar = "PREFS_LIVEO_CAL";

    /// <summary>The studio doesn't talk all the time.</summary>
    private static readonly TimeSpan Pause = TimeSpan.FromHours(1);

    private readonly long start = GameWorld.Current.Clock.GetTimestamp();
    private long? lastMessage;
    private LiveOpsContent? liveOpsContent;
    private List<MpCalendarItem>? calendar;
    private DateTime contentDay;
    private DateTime calendarDay;
    private bool isInit;

    public List<MpEventPlayers> ListRemoteEventPlayers { get; private set; } = [];

    public static LiveOpsManager GetInstance() => GameWorld.Current.Single<LiveOpsManager>();

    /// <summary>Asks once per start for all that is new. The task never fails, and nobody has to wait for it.</summary>
    public async Task Init(string? gamerTag)
    {
        if (!isInit)
        {
            isInit = true;
            DevToDev.SetUserId(gamerTag);
            await Task.WhenAll(LoadLiveOpsContent(gamerTag), LoadRemoteEventPlayers(gamerTag));
        }
    }

    private static DateTime Today => GameWorld.Current.Clock.GetLocalNow().Date;

    /// <summary>Asks again when another day has begun since, as happens while the window stays open.</summary>
    public Task Renew() => contentDay == Today ? Task.CompletedTask : LoadLiveOpsContent(BackendAccount.Instance.GetGamerTag());

    /// <summary>Nothing before the studio has been heard.</summary>
    public LiveOpsContentConfig? GetRemoteConfigs() => liveOpsContent?.ListRemoteConfigs;

    public LiveEvent? GetSoloEventById(string id) => liveOpsContent?.ListSoloEvents?.Find(solo => solo.Id == id);

    /// <summary>The event that one can play alone now.</summary>
    public LiveEvent? GetActiveSoloEventById() => liveOpsContent?.ListSoloEvents?.Find(solo => solo.IsOpen());

    /// <summary>What is announced for this week; nothing when that isn't known.</summary>
    public List<MpCalendarItem>? GetRemoteMpCalendar() => calendar?.FindAll(item => item.IsEnabled);

    /// <summary>Asks for the week's events, unless today's answer is known. Without one, the last holds.</summary>
    public async Task<List<MpCalendarItem>?> LoadRemoteMpCalendar()
    {
        if (calendar is null || calendarDay != Today)
        {
            IDataSaver saver = DataContainer.Instance.DataSaver;
            calendar ??= saver.Load<List<MpCalendarItem>>(PrefsLiveOpsCalendar, false);
            if (await StudioApi.GetCalendar(BackendAccount.Instance.GetGamerTag()).OrNothing() is { } published)
            {
                (calendar, calendarDay) = (Announcements.Clean(published), Today);
                saver.Save(PrefsLiveOpsCalendar, calendar, false);
            }
        }

        return GetRemoteMpCalendar();
    }

    /// <summary>
    /// The message that the coach is to see now, if there is one. It counts as seen from here on and never comes back, so whoever asks has
    /// to show it. The training points that it brings are the club's at once.
    /// </summary>
    public LiveOpsIam? GetIamToDisplay(Season season, SportsTeam coachTeam)
    {
        TimeProvider clock = GameWorld.Current.Clock;
        if (lastMessage is { } before && clock.GetElapsedTime(before) < Pause)
        {
            return null;
        }

        GlobalPlayerProfile profile = DataContainer.Instance.GetGlobalPlayerProfile();
        double now = TimeUtils.GetCurrentTimestamp() / 1000;
        int sessionLength = clock.GetElapsedTime(start).TotalSeconds.TruncateToInt();
        LiveOpsIam? message = liveOpsContent?.ListInAppMessages?.Find(message =>
            message.IsOpen(now)
            && !profile.HasSeenLiveOpsIam(message.Id)
            && message.ListTriggers?.TrueForAll(trigger => trigger.IsConditionRespected(season, coachTeam, sessionLength)) != false);
        if (message is null)
        {
            return null;
        }

        CareerStep.Do(() =>
        {
            profile.OnIamSeen(message.Id);
            DataContainer.Instance.SaveGlobalPlayerProfile();
            if (message.GetTrainingPoints() is > 0 and int points)
            {
                coachTeam.EarnTrainingPoints(points, "iam");
                BasketballDataContainer.Instance.SaveSeason(false);
            }
        });
        lastMessage = clock.GetTimestamp();
        return message;
    }

    /// <summary>Until the studio has answered, and when it doesn't, what it said last time holds.</summary>
    private async Task LoadLiveOpsContent(string? gamerTag)
    {
        IDataSaver saver = DataContainer.Instance.DataSaver;
        liveOpsContent = saver.Load<LiveOpsContent>(PrefsLiveOpsContent, false) is { } last ? Announcements.Clean(last) : null;
        if (await StudioApi.GetLiveOpsContent(gamerTag).OrNothing() is { } published)
        {
            (liveOpsContent, contentDay) = (Announcements.Clean(published), Today);
            saver.Save(PrefsLiveOpsContent, liveOpsContent, false);
        }
    }

    private async Task LoadRemoteEventPlayers(string? gamerTag) =>
        ListRemoteEventPlayers = await StudioApi.GetRemoteEventPlayers(gamerTag).OrNothing() is { } published ? Announcements.Clean(published) : ListRemoteEventPlayers;
}
