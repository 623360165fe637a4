namespace Vexa.Game.Football;

/// <summary>
/// What a club has learnt from its games: which of its own plays work, and which defences have stopped it. It plays these itself when the others
/// have the ball.
/// </summary>
[SavedRecord]
public sealed class FootballStrategyLearner
{
    public Dictionary<int, FootballStrategyNode> MapOffenseStrategyIdAndNode { get; private set; } = [];

    public Dictionary<int, FootballStrategyNode> MapDefenseStrategyIdAndNode { get; private set; } = [];

    /// <summary>The play that has the best record in such a situation, the one known longest among equals; -1 while the club knows none.</summary>
    public int GetBestStrategy(FootballSituation situation, bool isOffense)
    {
        int best = -1;
        double bestRating = -1;
        foreach (FootballStrategyNode node in (isOffense ? MapOffenseStrategyIdAndNode : MapDefenseStrategyIdAndNode).Values)
        {
            double rating = node.GetNodeRating(situation);
            if (rating > bestRating)
            {
                (best, bestRating) = (node.StrategyId, rating);
            }
        }

        return best;
    }

    public void OnGameFinished(List<FootballStrategyContext> results)
    {
        foreach (FootballStrategyContext result in results)
        {
            bool isOffense = result.StrategyId < FootballStrategyContext.DefenseIds;
            Dictionary<int, FootballStrategyNode> nodes = isOffense ? MapOffenseStrategyIdAndNode : MapDefenseStrategyIdAndNode;
            int strategyId = isOffense ? result.StrategyId : result.StrategyId - FootballStrategyContext.DefenseIds;
            if (!nodes.TryGetValue(strategyId, out FootballStrategyNode? node))
            {
                nodes[strategyId] = node = new FootballStrategyNode(strategyId);
            }

            node.OnPlay(result);
        }
    }

    /// <summary>The club forgets everything and starts anew.</summary>
    public void Reset()
    {
        MapOffenseStrategyIdAndNode.Clear();
        MapDefenseStrategyIdAndNode.Clear();
    }
}
