namespace Vexa.Game.Studio;

/// <summary>A game of a league. Its box score lies in a file of its own.</summary>
[SavedRecord]
internal sealed class LeagueGame
{
    public int Day;
    public string Home = "";
    public string Visitor = "";
    public Side HomeSide = new(0, 0, 0);
    public Side VisitorSide = new(0, 0, 0);

    /// <summary>The week in which it was played: teams of other coaches change with the weeks. Below 0 until then.</summary>
    public int Week = -1;

    public bool HasBeenPlayed => Week >= 0;

    public void Book(BasketballGameScore score)
    {
        Week = StudioClock.ThisWeek;
        HomeSide = new Side(score.FinalHomeTeamScore, Sum(score.HomeTeamStats, line => line.ReboundsMade), Sum(score.HomeTeamStats, line => line.Assists));
        VisitorSide = new Side(score.FinalVisitorTeamScore, Sum(score.VisitorTeamStats, line => line.ReboundsMade), Sum(score.VisitorTeamStats, line => line.Assists));
    }

    public MpCustomLeagueGamescore ToAnswer() => new()
    {
        GamedayIndex = Day,
        HomeTeamId = Home,
        VisitorTeamId = Visitor,
        HomeScore = HomeSide.Points,
        VisitorScore = VisitorSide.Points,
        HasBeenPlayed = HasBeenPlayed,
    };

    private static int Sum(Dictionary<string, BasketGameStats> lines, Func<BasketGameStats, int> count) => lines.Values.Sum(count);

    [SavedRecord]
    internal sealed record Side(int Points, int Rebounds, int Assists);
}
