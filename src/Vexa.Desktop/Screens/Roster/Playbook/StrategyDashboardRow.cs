namespace Vexa.Desktop.Screens.Roster;

/// <summary>What a club knows of one play.</summary>
public sealed record StrategyDashboardRow(string StrategyName, string Description, string StrategySuccessRate) : ListRow<StrategyDashboardCell>
{
    public override bool CanBeOpened => false;

    /// <param name="node">Its record.</param>
    /// <param name="strategy">Nothing when the playbook has lost it.</param>
    public static StrategyDashboardRow Of(FootballStrategyNode node, FootballGameStrategy? strategy) =>
        new(strategy?.name ?? Figures.Whole(node.StrategyId), strategy?.description ?? "", Figures.Ratio(node.GetSuccessRate()));
}
