namespace Vexa.Game.Studio;

/// <summary>What a player does in the franchises' contest.</summary>
[SavedRecord]
internal sealed class ContestRecord
{
    public const int GamesADay = 2;

    /// <summary>-1 for none.</summary>
    public int Franchise = -1;

    /// <summary>The weeks in a row that he has stayed, as points that each game brings more.</summary>
    public int Fidelity;

    /// <summary>The last week in which he took part.</summary>
    public int Week = -1;

    public WeeklyCount Points = new();
    public DailyGames Energy = new();

    /// <summary>Whose game was begun and not reported yet.</summary>
    public string? Opponent;

    /// <summary>The last opponents, who let others go first.</summary>
    public List<string> Last = [];

    /// <summary>What he has won for whom, by week: the past doesn't forget him.</summary>
    public Dictionary<int, ContestShare> Shares = [];

    /// <summary>What he has won this week comes with him. His opponent doesn't: another week has other rules.</summary>
    public void PlayFor(int franchise)
    {
        (Franchise, Week, Opponent) = (franchise, StudioClock.ThisWeek, null);
        if (Points.Now > 0)
        {
            Shares[Week] = new ContestShare(franchise, Points.Now);
        }
    }

    /// <summary>Books a game for the week in which he took part when it was found.</summary>
    public void Earn(int points)
    {
        Points.Add(points, Week);
        Shares[Week] = new ContestShare(Franchise, Points.Get(Week));
        Opponent = null;
    }
}
