namespace Vexa.Game.Basketball;

/// <summary>Where the winner was furthest ahead, in points that it was worth.</summary>
/// <param name="LabelKey">What it is called in a box score.</param>
/// <param name="Home">What the home team has of it.</param>
/// <param name="Visitor">What the visitor has.</param>
/// <param name="IsPercent">It is a share.</param>
public sealed record MatchEdge(string LabelKey, int Home, int Visitor, bool IsPercent = false)
{
    /// <summary>Less than that decides nothing.</summary>
    private const double LeastWorth = 4;

    private const double PointsOfShot = 2;
    private const double Percent = 100;

    /// <summary>Nothing for a match that could have gone either way.</summary>
    public static MatchEdge? Find(BasketballGameScore score)
    {
        (Dictionary<string, BasketGameStats> home, Dictionary<string, BasketGameStats> visitor) = (score.HomeTeamStats, score.VisitorTeamStats);
        double shots = home.Values.Concat(visitor.Values).Sum(line => line.GetFieldGoalsAttempts()) / 2.0;
        // A three is worth one point more than any shot; another rebound or steal is another shot, of which half fall.
        (MatchEdge Edge, double Worth)[] edges =
        [
            (Compare("box_score_fg", BoxScoreTotals.GetFgValue) with { IsPercent = true }, shots * PointsOfShot / Percent),
            (Compare("box_score_fg3", BoxScoreTotals.GetFieldGoals3), 1),
            (Compare("box_score_offrebounds", BoxScoreTotals.GetOffensiveRebounds), 1),
            (Compare("box_score_steals", BoxScoreTotals.GetSteals), 1),
        ];
        int winner = score.finalHomeTeamScore > score.finalVisitorTeamScore ? 1 : -1;
        (MatchEdge best, double points) = edges.Select(entry => (entry.Edge, Points: (entry.Edge.Home - entry.Edge.Visitor) * winner * entry.Worth)).MaxBy(entry => entry.Points);
        return points >= LeastWorth ? best : null;

        MatchEdge Compare(string labelKey, Func<Dictionary<string, BasketGameStats>, int> count) => new(labelKey, count(home), count(visitor));
    }
}
