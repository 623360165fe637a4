namespace Vexa.Game.Online;

[SavedRecord]
[SavedName("MpVezoredApiResponse")]
public sealed class MpTaskWeekResponse : MpApiResponse
{
    public MpTaskWeek? Event { get; init; }

    /// <summary>How many tasks are open.</summary>
    public int CurrentDay { get; init; }

    /// <summary>The training points for one more game than the day has.</summary>
    public int GamePrice { get; init; }

    /// <summary>When there are new games, in milliseconds since 1970.</summary>
    public double NextResetTime { get; init; }

    /// <summary>Whether it was said today: tomorrow another task is open, and there are new games.</summary>
    public bool IsOfToday() => NextResetTime - TimeUtils.GetCurrentTimestamp() is > 0 and <= TimeUtils.DayMilliseconds;
}
