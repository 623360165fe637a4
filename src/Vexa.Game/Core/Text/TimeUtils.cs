using System.Globalization;

namespace Vexa.Game.Core;

/// <summary>Stored times are Unix milliseconds.</summary>
public static class TimeUtils
{
    public const string DayFormatter = @"{0:hh\:mm\:ss}";
    public const string WeekFormatter = @"{0:d\dhh\:mm\:ss}";
    public const int DayMilliseconds = 86_400_000;
    public const int WeekMilliseconds = 7 * DayMilliseconds;

    public static readonly DateTime Epoch = DateTime.UnixEpoch;

    public static double GetCurrentTimestamp() => GameWorld.Current.Clock.GetUtcNow().ToUnixTimeMilliseconds();

    /// <summary>Whether that long has passed. A moment in the future was noted while the clock was ahead, and holds nothing up.</summary>
    public static bool HasPassed(double duration, double since)
    {
        double now = GetCurrentTimestamp();
        return since > now || now - since > duration;
    }

    /// <summary>Whether it is another day on the player's clock.</summary>
    public static bool HasDayPassed(double since)
    {
        double now = GetCurrentTimestamp();
        return since > now || now >= GetNextDay(since);
    }

    /// <summary>When the day after that moment begins on the player's clock.</summary>
    public static double GetNextDay(double time) =>
        GetStartOfDay(DateOnly.FromDateTime(TimestampToDateTime(time)).DayNumber + 1).ToUnixTimeMilliseconds();

    /// <summary>The time left until the target ("05:03:09", "2d05:03:09"), or nothing once it has come.</summary>
    public static string? GetRemainingDuration(double target)
    {
        double now = GetCurrentTimestamp();
        return target <= now ? null : Format(TimeSpan.FromMilliseconds(target - now));
    }

    public static string GetFormattedDuration(int durationInMs) => Format(TimeSpan.FromMilliseconds(durationInMs));

    /// <summary>Whole seconds from the epoch to what the date's own clock shows.</summary>
    public static long ConvertDateTimeToTimestampInSeconds(DateTime value) => (value.Ticks - Epoch.Ticks) / TimeSpan.TicksPerSecond;

    /// <summary>The time on the player's clock.</summary>
    public static DateTime TimestampToDateTime(double time) =>
        TimeZoneInfo.ConvertTimeFromUtc(Epoch.AddMilliseconds(time), GameWorld.Current.Clock.LocalTimeZone);

    /// <summary>When a day of the calendar begins on the player's clock, which may be set to summer time between now and then.</summary>
    public static DateTimeOffset GetStartOfDay(int dayNumber)
    {
        DateTime midnight = DateOnly.FromDayNumber(dayNumber).ToDateTime(default);
        return new DateTimeOffset(midnight, GameWorld.Current.Clock.LocalTimeZone.GetUtcOffset(midnight));
    }

    public static int GetIso8601WeekNumber(DateTime date) => ISOWeek.GetWeekOfYear(date);

    private static string Format(TimeSpan duration) =>
        string.Format(CultureInfo.InvariantCulture, duration.Days >= 1 ? WeekFormatter : DayFormatter, duration);
}
