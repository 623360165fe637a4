namespace Vexa.Desktop.Screens.Roster;

/// <summary>What a club knows of one play.</summary>
/// <param name="StrategyName">As the playbook calls it.</param>
/// <param name="Description">What happens in it.</param>
/// <param name="StrategySuccessRate">How often it has worked.</param>
/// <param name="Drawing">The play in chalk.</param>
/// <param name="Strength">Of the chalk: what never works is nearly wiped off.</param>
public sealed record StrategyDashboardRow(string StrategyName, string Description, string StrategySuccessRate, string? Drawing, double Strength)
{
    private const double Faintest = 0.35;

    /// <param name="node">Its record.</param>
    /// <param name="side">"offense" or "defense".</param>
    /// <param name="strategies">All plays of that side. An old save may know one that has left the playbook.</param>
    public static StrategyDashboardRow Of(FootballStrategyNode node, string side, List<FootballGameStrategy> strategies)
    {
        FootballGameStrategy? strategy = strategies.Find(play => play.Id == node.StrategyId);
        double rate = node.GetSuccessRate();
        return new StrategyDashboardRow(
            strategy?.Name ?? Figures.Whole(node.StrategyId),
            strategy?.Description ?? "",
            Figures.Ratio(rate),
            strategy is null ? null : $"play.{side}-{strategy.Id}",
            Math.Min(1, Faintest + rate));
    }
}
