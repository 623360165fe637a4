namespace Vexa.Game.Studio;

/// <param name="Type">One of the types of <see cref="MpHistoryEntry"/>.</param>
/// <param name="Day">The first day after it was won.</param>
internal readonly record struct StreetTitle(int Type, int Day)
{
    /// <summary>As it is shown, for a title that says it; else 0.</summary>
    public int Week { get; init; }

    public MpHistoryEntry Describe(StudioUser? holder) => new() { Type = Type, User = holder, Week = Week, Date = StudioClock.GetStart(Day) };
}
