/*
 * Keeps one trust count for each of four batting figures and names the highest, which
 * BaseballTeam.RotateBattersLineup uses to order its batters. OnGameEnd then raises or lowers the
 * count of that same figure, so a losing club drifts to another one.
 */
namespace Vexa.Game.Baseball;

/// <summary>A computer-led club learns by winning and losing which figure its batting order should follow.</summary>
[SavedRecord]
public class TeamStrategyLearner
{
    public const int LineupStrategyOps = 0;
    public const int LineupStrategyObp = 1;
    public const int LineupStrategySlg = 2;
    public const int LineupStrategyWoba = 3;

    private const int MostTrustAtFirst = 3;

    private int lineupOpsEfficiency = RandomExtension.NextInt(MostTrustAtFirst);
    private int lineupObpEfficiency = RandomExtension.NextInt(MostTrustAtFirst);
    private int lineupSlgEfficiency = RandomExtension.NextInt(MostTrustAtFirst);
    private int lineupWobaEfficiency = RandomExtension.NextInt(MostTrustAtFirst);

    /// <summary>The most trusted figure, the first of equals.</summary>
    public int GetLineupSortStrategy()
    {
        int best = Math.Max(Math.Max(lineupOpsEfficiency, lineupObpEfficiency), Math.Max(lineupSlgEfficiency, lineupWobaEfficiency));
        // With counts of 2, 2, 1 and 0, OPS wins over OBP because it is asked first.
        return best == lineupOpsEfficiency ? LineupStrategyOps
            : best == lineupObpEfficiency ? LineupStrategyObp
            : best == lineupSlgEfficiency ? LineupStrategySlg
            : LineupStrategyWoba;
    }

    public void OnGameEnd(bool win)
    {
        int change = win ? 1 : -1;
        // The figure is looked up again, not remembered from the lineup, so the result goes to the
        // right one only if this runs once after each game. From 2, 2, 1, 0 a loss leaves OPS at
        // 1, and OBP leads the next lineup. Counts have no limits and may fall below zero.
        switch (GetLineupSortStrategy())
        {
            case LineupStrategyOps:
                lineupOpsEfficiency += change;
                break;
            case LineupStrategyObp:
                lineupObpEfficiency += change;
                break;
            case LineupStrategySlg:
                lineupSlgEfficiency += change;
                break;
            default:
                lineupWobaEfficiency += change;
                break;
        }
    }
}
