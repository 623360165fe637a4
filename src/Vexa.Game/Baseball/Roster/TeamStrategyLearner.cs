namespace Vexa.Game.Baseball;

/// <summary>A computer-led club learns by winning and losing which figure its batting order should follow.</summary>
[SavedRecord]
public class TeamStrategyLearner
{
    public const int LINEUP_STRAT_OPS = 0;
    public const int LINEUP_STRAT_OBP = 1;
    public const int LINEUP_STRAT_SLG = 2;
    public const int LINEUP_STRAT_WOBA = 3;

    private const int MostTrustAtFirst = 3;

    private int lineupOpsEfficiency = RandomExtension.NextInt(MostTrustAtFirst);
    private int lineupObpEfficiency = RandomExtension.NextInt(MostTrustAtFirst);
    private int lineupSlgEfficiency = RandomExtension.NextInt(MostTrustAtFirst);
    private int lineupWobaEfficiency = RandomExtension.NextInt(MostTrustAtFirst);

    /// <summary>The most trusted figure, the first of equals.</summary>
    public int GetLineupSortStrategy()
    {
        int best = Math.Max(Math.Max(lineupOpsEfficiency, lineupObpEfficiency), Math.Max(lineupSlgEfficiency, lineupWobaEfficiency));
        return best == lineupOpsEfficiency ? LINEUP_STRAT_OPS
            : best == lineupObpEfficiency ? LINEUP_STRAT_OBP
            : best == lineupSlgEfficiency ? LINEUP_STRAT_SLG
            : LINEUP_STRAT_WOBA;
    }

    public void OnGameEnd(bool win)
    {
        int change = win ? 1 : -1;
        switch (GetLineupSortStrategy())
        {
            case LINEUP_STRAT_OPS:
                lineupOpsEfficiency += change;
                break;
            case LINEUP_STRAT_OBP:
                lineupObpEfficiency += change;
                break;
            case LINEUP_STRAT_SLG:
                lineupSlgEfficiency += change;
                break;
            default:
                lineupWobaEfficiency += change;
                break;
        }
    }
}
