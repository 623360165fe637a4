namespace Vexa.Desktop.Screens.Roster;

/// <summary>What a football club has learnt: how often each play has worked, and how well each defence has stopped it.</summary>
public sealed partial class StrategiesDashboardScreen : AbstractScreen
{
    private string? teamId;

    public StrategiesDashboardScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        if (!fromBack)
        {
            teamId = (args as StrategiesDashboardArgs)?.TeamId ?? DataContainer.Instance.GetPlayerTeamId();
        }

        UpdateUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_STRATEGIES";

    private void UpdateUi()
    {
        if (FootballDataContainer.Instance.GetSeason()?.GetTeamById(teamId) is not { } team)
        {
            Finish(true);
            return;
        }

        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        Subtitle = $"{team}";
        FootballGameStrategies playbook = FootballDataContainer.Instance.GameStrategies;
        Offense.ItemsSource = ListRows(team.StrategyLearner.MapOffenseStrategyIdAndNode.Values, playbook.listOffenseStrategies);
        Defense.ItemsSource = ListRows(team.StrategyLearner.MapDefenseStrategyIdAndNode.Values, playbook.listDefenseStrategies);
        NoOffense.IsVisible = Offense.ItemCount == 0;
        NoDefense.IsVisible = Defense.ItemCount == 0;
    }

    private static List<StrategyDashboardRow> ListRows(IEnumerable<FootballStrategyNode> nodes, List<FootballGameStrategy> strategies) =>
        [.. nodes.Select(node => StrategyDashboardRow.Of(node, strategies.Find(strategy => strategy.id == node.StrategyId)))];
}
