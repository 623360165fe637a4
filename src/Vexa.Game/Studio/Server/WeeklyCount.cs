namespace Vexa.Game.Studio;

/// <summary>Points that count for one week. Another week, also an earlier one, begins with none.</summary>
[SavedRecord]
internal sealed class WeeklyCount
{
    private int week;
    private int count;

    public int Now => week == StudioClock.ThisWeek ? count : 0;

    public void Add(int points) => (count, week) = (Now + points, StudioClock.ThisWeek);
}
