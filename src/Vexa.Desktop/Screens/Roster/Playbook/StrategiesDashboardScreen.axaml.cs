/*
 * Shows the plays a football team has learned, offense and defense apart. OnNavigateTo settles
 * which team is meant, and UpdateUi looks that team up in the current season and turns its learned
 * nodes into rows, matched with the playbook.
 */
namespace Vexa.Desktop.Screens.Roster;

/// <summary>The chalkboard of a football club: each play that it knows, and how often it has worked.</summary>
public sealed partial class StrategiesDashboardScreen : AbstractScreen
{
    private string? teamId;

    public StrategiesDashboardScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        // On the way back the team chosen earlier is kept, but the lists are still rebuilt.
        // Without a team in the arguments, the player's own team is shown.
        if (!fromBack)
        {
            teamId = (args as StrategiesDashboardArgs)?.TeamId ?? DataContainer.Instance.GetPlayerTeamId();
        }

        UpdateUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_STRATEGIES";

    private void UpdateUi()
    {
        // With no season, or no such team in it, there is nothing to draw and the screen closes.
        if (FootballDataContainer.Instance.GetSeason()?.GetTeamById(teamId) is not { } team)
        {
            Finish(true);
            return;
        }

        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        Subtitle = $"{team}";
        FootballGameStrategies playbook = FootballDataContainer.Instance.GameStrategies;
        FootballStrategyLearner learner = team.StrategyLearner;
        Offense.ItemsSource = learner.MapOffenseStrategyIdAndNode.Values.Select(node => StrategyDashboardRow.Of(node, "offense", playbook.ListOffenseStrategies)).ToList();
        Defense.ItemsSource = learner.MapDefenseStrategyIdAndNode.Values.Select(node => StrategyDashboardRow.Of(node, "defense", playbook.ListDefenseStrategies)).ToList();
        Board.IsVisible = Offense.ItemCount > 0;
        Nothing.IsVisible = !Board.IsVisible;
    }
}
