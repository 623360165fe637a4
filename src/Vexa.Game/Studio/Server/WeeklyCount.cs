namespace Vexa.Game.Studio;

/// <summary>Points that count for one week. Another one begins with none; what was earned before is known for some time.</summary>
[SavedRecord]
internal sealed class WeeklyCount
{
    private const int MostWeeks = 12;

    public Dictionary<int, int> Weeks = [];

    public int Now => Get(StudioClock.ThisWeek);

    public int Get(int week) => Weeks.GetValueOrDefault(week);

    public void Add(int points) => Add(points, StudioClock.ThisWeek);

    public void Add(int points, int week)
    {
        Weeks[week] = Get(week) + points;
        if (Weeks.Count > MostWeeks)
        {
            Weeks.Remove(Weeks.Keys.Where(known => known != week).Min());
        }
    }
}
