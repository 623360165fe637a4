using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.League;

/// <summary>All teams of the league, ranked by one statistic after the other.</summary>
public sealed partial class TeamRankingsScreen : AbstractPlayerScreen
{
    /// <summary>In the order of the tabs.</summary>
    private static readonly (Func<BasketballSeason, List<BasketballTeam>> Rank, Func<BasketballTeam, BasketballSeason, string> Write)[] Rankings =
    [
        (BasketballStatsEngine.GetTeamOffensiveRatingRank, (team, _) => Figures.Average(team.GetOffensiveRating())),
        (BasketballStatsEngine.GetTeamDefensiveRatingRank, (team, _) => Figures.Average(team.GetDefensiveRating())),
        (BasketballStatsEngine.GetTeamPointsDiffRank, (team, season) => Figures.Average(team.GetAveragePointsDiff(season.currentDay))),
        (BasketballStatsEngine.GetFieldGoalPercentageRank, (team, _) => Figures.Ratio(BasketballStatsEngine.GetTeamFieldGoalPercentage(team))),
        (BasketballStatsEngine.Get3FieldGoalPercentageRank, (team, _) => Figures.Ratio(BasketballStatsEngine.GetTeam3FieldGoalPercentage(team))),
        (BasketballStatsEngine.GetReboundsRank, (team, _) => Figures.Grouped((int)BasketballStatsEngine.GetTeamTotalRebounds(team))),
        (BasketballStatsEngine.GetAssistsRank, (team, _) => Figures.Grouped((int)BasketballStatsEngine.GetTeamTotalAssists(team))),
        (BasketballStatsEngine.GetStealsRank, (team, _) => Figures.Grouped((int)BasketballStatsEngine.GetTeamTotalSteals(team))),
        (BasketballStatsEngine.GetBlocksRank, (team, _) => Figures.Grouped((int)BasketballStatsEngine.GetTeamTotalBlocks(team))),
        (BasketballStatsEngine.GetPopularityRank, (team, _) => TranslationService.Instance.GetString(Career.Mode.Word("rankings_millions"), Figures.Grouped(FansCard.CountFans(team)))),
    ];

    public TeamRankingsScreen()
    {
        InitializeComponent();
        Tabs.ItemsSource = GetStringArray("rankings_team_tabs");
        Tabs.SelectedIndex = 0;
        Tabs.SelectionChanged += (_, _) => UpdateUi();
        Leader.Opened += () => OnTeamClick(((StandingsRow)Rows.Items[0]!).TeamId);
    }

    public int SelectedTabIndex => Math.Max(0, Tabs.SelectedIndex);

    public override string GetScreenNameForAnalytics() => "SCREEN_TEAM_RANKINGS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    private void UpdateUi()
    {
        if (season is not { } current)
        {
            return;
        }

        (Func<BasketballSeason, List<BasketballTeam>> rank, Func<BasketballTeam, BasketballSeason, string> write) = Rankings[SelectedTabIndex];
        List<BasketballTeam> teams = rank(current);
        BasketballTeam? own = coachTeam;
        Rows.ItemsSource = teams.Select((team, index) => StandingsRow.Of(team, index + 1, write(team, current), team == own)).ToList();
        // Before the first game, a team leads only in what it brought along.
        Leader.IsVisible = Rows.IsVisible = BasketballStatsEngine.HasPlayed(teams[0]) || rank == BasketballStatsEngine.GetPopularityRank;
        NobodyYet.IsVisible = !Rows.IsVisible;
        Leader.Show((string)Tabs.SelectedItem!, teams[0], write(teams[0], current));
    }

    private void OnTeamClick(string teamId) => NavigateToScreen<LineupScreen>(new LineupArgs { TeamId = teamId });

    private void OnRowOpened(object? sender, RowOpenedEventArgs e) => OnTeamClick(((StandingsRow)e.Item).TeamId);

    /// <summary>One takes the other's place, so that the way back stays short.</summary>
    private void OnOtherRankingsClick(object? sender, RoutedEventArgs e)
    {
        Finish(false);
        NavigateToScreen<RankingsScreen>();
    }
}
