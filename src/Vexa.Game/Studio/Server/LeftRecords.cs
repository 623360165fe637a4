namespace Vexa.Game.Studio;

/// <summary>Records of days that are over, or that the clock has left. When it comes back to one, the player goes on where he was.</summary>
internal static class LeftRecords
{
    private const int Most = 4;

    /// <summary>Puts one away, and takes out that of the day it is now; nothing when there is none yet.</summary>
    public static T? Exchange<T>(this List<T> left, T record, Predicate<T> isOfNow) where T : class
    {
        T? known = left.Find(isOfNow);
        left.RemoveAll(isOfNow);
        left.Add(record);
        left.RemoveRange(0, Math.Max(0, left.Count - Most));
        return known;
    }

    /// <summary>Where a game that is reported belongs: one that was found before midnight counts for its own day.</summary>
    /// <exception cref="StudioRefusal">None was begun.</exception>
    public static T FindBegun<T>(this List<T> left, T record, Predicate<T> hasBegun) where T : class =>
        hasBegun(record) ? record : left.FindLast(hasBegun) ?? throw new StudioRefusal("studio_refused_not_begun");
}
