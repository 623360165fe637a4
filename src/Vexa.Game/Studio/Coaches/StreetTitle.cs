namespace Vexa.Game.Studio;

/// <param name="Type">One of the types of <see cref="MpHistoryEntry"/>.</param>
/// <param name="Day">The first day after it was won.</param>
internal readonly record struct StreetTitle(int Type, int Day)
{
    public MpHistoryEntry Describe(StudioUser? holder) => new() { Type = Type, User = holder, Date = StudioClock.GetStart(Day) };
}
