using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.League;

/// <summary>A team's season at a glance: its record, its places in the league, and who leads it in what.</summary>
public sealed partial class TeamSummaryScreen : AbstractPlayerScreen
{
    private static readonly (string Label, Func<BasketballTeam, int, string> Write, Func<BasketballSeason, List<BasketballTeam>> Rank)[] TeamStatistics =
    [
        ("season_stat_shooting", (team, _) => Figures.Ratio(BasketballStatsEngine.GetTeamFieldGoalPercentage(team)), BasketballStatsEngine.GetFieldGoalPercentageRank),
        ("season_stat_threes", (team, _) => Figures.Ratio(BasketballStatsEngine.GetTeam3FieldGoalPercentage(team)), BasketballStatsEngine.Get3FieldGoalPercentageRank),
        ("season_stat_rebounds", (team, games) => WriteAverage(BasketballStatsEngine.GetTeamTotalRebounds(team), games), BasketballStatsEngine.GetReboundsRank),
        ("season_stat_assists", (team, games) => WriteAverage(BasketballStatsEngine.GetTeamTotalAssists(team), games), BasketballStatsEngine.GetAssistsRank),
        ("season_stat_blocks", (team, games) => WriteAverage(BasketballStatsEngine.GetTeamTotalBlocks(team), games), BasketballStatsEngine.GetBlocksRank),
        ("season_stat_steals", (team, games) => WriteAverage(BasketballStatsEngine.GetTeamTotalSteals(team), games), BasketballStatsEngine.GetStealsRank),
    ];

    private static readonly (string Label, Func<BasketballPlayer, double> Value, Func<double, string> Write)[] PlayerStatistics =
    [
        ("box_score_player_scorer", player => player.GetSeasonPtsPerGame(), Figures.Average),
        ("box_score_player_fg", player => player.GetSeasonFieldGoalPercentage(), Figures.Ratio),
        ("box_score_player_fg3", player => player.Get3SeasonFieldGoalPercentage(), Figures.Ratio),
        ("box_score_player_rebounder", player => player.GetSeasonReboundsPerGame(), Figures.Average),
        ("box_score_player_assists", player => player.GetSeasonAssistsPerGame(), Figures.Average),
        ("box_score_player_blocks", player => player.GetSeasonBlocksPerGame(), Figures.Average),
        ("box_score_player_steals", player => player.GetSeasonStealsPerGame(), Figures.Average),
    ];

    public TeamSummaryScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_TEAM_SUMMARY";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        if (season is { } current && args is LineupArgs { TeamId: { } teamId } && current.GetTeamById(teamId) is { } team)
        {
            UpdateUi(current, team);
        }
        else
        {
            Logger.Log("No team provided");
            Finish(true);
        }
    }

    /// <summary>Per day of the season. Nobody has played on the first.</summary>
    private static string WriteAverage(double total, int games) => Figures.Average(games == 0 ? 0 : total / games);

    private void UpdateUi(BasketballSeason current, BasketballTeam team)
    {
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        Title = $"{team}";
        Subtitle = GetString("lineup_team_summary");
        Logo.Source = TeamUiUtils.GetTeamLogo(team);
        (int wins, int losses) = current.GetTeamStatsById(team.id) is { } stats ? (stats.wins, stats.loses) : (0, 0);
        Record.Text = $"{wins}-{losses}";
        RecordPercentage.Text = Figures.Ratio(wins + losses == 0 ? 0 : (double)wins / (wins + losses));
        OffensiveRating.Text = Figures.Average(team.GetOffensiveRating());
        DefensiveRating.Text = Figures.Average(team.GetDefensiveRating());
        bool hasPlayed = BasketballStatsEngine.HasPlayed(team);
        RecordPercentage.IsVisible = Ratings.IsVisible = BestPlayersCard.IsVisible = hasPlayed;
        NoStatistics.IsVisible = !hasPlayed;
        if (!hasPlayed)
        {
            Grid.SetColumnSpan(Places, 2);
            return;
        }

        Statistics.Children.AddRange(TeamStatistics.Select(statistic => new TeamStatisticLine(
            GetString(statistic.Label), statistic.Write(team, wins + losses), statistic.Rank(current).IndexOf(team) + 1, current.ListTeams.Count)));
        BestPlayers.ItemsSource = PlayerStatistics
            .Select(statistic => TeamSummaryPlayerRow.Of(team, statistic.Label, own => own.ListPlayers.MaxBy(statistic.Value), statistic.Value, statistic.Write))
            .OfType<TeamSummaryPlayerRow>()
            .ToList();
    }

    private void OnRowOpened(object? sender, RowOpenedEventArgs e) => SeePlayerDetails(((TeamSummaryPlayerRow)e.Item).PlayerId);

    private void OnRankingsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<TeamRankingsScreen>();
}
