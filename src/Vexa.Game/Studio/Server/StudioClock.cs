namespace Vexa.Game.Studio;

/// <summary>The studio's calendar: the player's own clock. Whatever day it shows, today's rules hold, and nothing waits for a day that was noted before.</summary>
internal static class StudioClock
{
    public const int DaysAWeek = 7;

    /// <summary>Counted from a Monday long ago.</summary>
    public static int Today => LocalTitleData.Today;

    public static int ThisWeek => LocalTitleData.ThisWeek;

    /// <summary>0 on Monday.</summary>
    public static int DayOfWeek => Today % DaysAWeek;

    /// <summary>In milliseconds since 1970.</summary>
    public static double Now => TimeUtils.GetCurrentTimestamp();

    /// <summary>When tomorrow begins, in milliseconds since 1970.</summary>
    public static long Tomorrow => GetStart(Today + 1);

    /// <summary>When next Monday begins, in milliseconds since 1970.</summary>
    public static long NextWeek => GetEndOfWeek(ThisWeek);

    /// <summary>How much of a week is over, from 0 to 1.</summary>
    public static double PartOfWeek => 1 - (NextWeek - TimeUtils.GetCurrentTimestamp()) / TimeUtils.WeekMilliseconds;

    /// <summary>The first day of a week.</summary>
    public static int GetMonday(int week) => week * DaysAWeek;

    public static int GetWeek(int day) => day / DaysAWeek;

    /// <summary>
    /// Which theme of a list a week has, or a day: one after the other and over again. Each round begins further on in the list, so that the same
    /// themes of two lists don't always fall together.
    /// </summary>
    /// <param name="number">That of the week or the day.</param>
    /// <param name="themes">How many there are.</param>
    /// <param name="shift">How much further on; another one for each list.</param>
    public static int GetTurn(int number, int themes, int shift) => (number + number / themes * shift) % themes;

    /// <summary>In milliseconds since 1970.</summary>
    public static long GetEndOfWeek(int week) => GetStart(GetMonday(week + 1));

    /// <summary>When a day begins, in milliseconds since 1970.</summary>
    public static long GetStart(int day) => TimeUtils.GetStartOfDay(day).ToUnixTimeMilliseconds();
}
