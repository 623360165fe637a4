namespace Vexa.Game.Studio;

/// <summary>A player's part in the events of the week.</summary>
[SavedRecord]
internal sealed class WeeklyRecord
{
    public const int GamesADay = 5;

    /// <summary>The week in which he plays; another one begins anew.</summary>
    public int Week = -1;

    /// <summary>From 1; -1 before he has chosen.</summary>
    public int Side = -1;

    public int Points;
    public DailyGames Energy = new();

    /// <summary>Live money, which stays.</summary>
    public int Money;

    /// <summary>Whose game was begun and not reported yet.</summary>
    public string? Opponent;

    /// <summary>The last opponents, who let others go first.</summary>
    public List<string> Last = [];

    /// <summary>The week in which he was found; his game counts for it, also when it is over.</summary>
    public int FoundWeek = -1;

    /// <summary>How past weeks went in which he played.</summary>
    public Dictionary<int, WeeklyResult> Results = [];

    /// <summary>How he has done in any week, before anybody looks at his place.</summary>
    public WeeklyResult Find(int week) => week == Week ? new WeeklyResult(Points, Side, 0) : Results.GetValueOrDefault(week, new WeeklyResult(0, -1, 0)) with { Place = 0 };
}
