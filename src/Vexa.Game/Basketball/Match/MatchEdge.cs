namespace Vexa.Game.Basketball;

/// <summary>Where the winner was further ahead than teams usually are.</summary>
/// <param name="LabelKey">What it is called in a box score.</param>
/// <param name="Home">What the home team has of it.</param>
/// <param name="Visitor">What the visitor has.</param>
/// <param name="IsPercent">It is a share.</param>
public sealed record MatchEdge(string LabelKey, int Home, int Visitor, bool IsPercent = false)
{
    /// <summary>Of the usual gap. Less than that decides nothing.</summary>
    private const double LeastShare = 0.7;

    /// <summary>Nothing for a match that could have gone either way.</summary>
    public static MatchEdge? Find(BasketballGameScore score)
    {
        // Behind each is the gap between two equal teams.
        (MatchEdge Edge, double UsualGap)[] edges =
        [
            (Compare("box_score_fg", BoxScoreTotals.GetFgValue) with { IsPercent = true }, 6.5),
            (Compare("box_score_fg3", BoxScoreTotals.GetFieldGoals3), 5.5),
            (Compare("box_score_offrebounds", BoxScoreTotals.GetOffensiveRebounds), 7),
            (Compare("box_score_steals", BoxScoreTotals.GetSteals), 3),
            (Compare("box_score_bench_pts", BoxScoreTotals.GetBenchPoints), 11),
        ];
        int winner = score.FinalHomeTeamScore > score.FinalVisitorTeamScore ? 1 : -1;
        (MatchEdge best, double share) = edges.Select(entry => (entry.Edge, Share: (entry.Edge.Home - entry.Edge.Visitor) * winner / entry.UsualGap)).MaxBy(entry => entry.Share);
        return share >= LeastShare ? best : null;

        MatchEdge Compare(string labelKey, Func<Dictionary<string, BasketGameStats>, int> count) => new(labelKey, count(score.HomeTeamStats), count(score.VisitorTeamStats));
    }
}
