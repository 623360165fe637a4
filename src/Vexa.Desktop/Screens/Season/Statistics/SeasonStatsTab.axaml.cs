/*
 * Compares the coach's team with the league and shows the leading player of several statistics.
 * Two static tables drive it: each entry pairs a text key with the functions that rank the teams,
 * or find and format the leader. UpdateUi walks through both and builds a cell per entry,
 * replacing the former ones. A click on a leader goes to SeasonScreen, which the owning screen has
 * to set.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>Who leads the league in what, and where the coach's team stands in it.</summary>
public sealed partial class SeasonStatsTab : GameControl
{
    /// <summary>
    /// Rank returns the teams in order, and a team's position in that list is its rank. A further
    /// entry here is enough for another cell.
    /// </summary>
    private static readonly (string Label, Func<BasketballSeason, List<BasketballTeam>> Rank)[] TeamStatistics =
    [
        ("season_stat_shooting", BasketballStatsEngine.GetFieldGoalPercentageRank),
        ("season_stat_threes", BasketballStatsEngine.Get3FieldGoalPercentageRank),
        ("season_stat_rebounds", BasketballStatsEngine.GetReboundsRank),
        ("season_stat_assists", BasketballStatsEngine.GetAssistsRank),
        ("season_stat_steals", BasketballStatsEngine.GetStealsRank),
        ("season_stat_blocks", BasketballStatsEngine.GetBlocksRank),
    ];

    /// <summary>
    /// Find picks the player and Value formats his figure, so both have to speak of the same
    /// statistic. The threes are a percentage and go through Ratio, the others are averages per
    /// game.
    /// </summary>
    private static readonly (string Label, Func<IEnumerable<BasketballPlayer>, BasketballPlayer?> Find, Func<BasketballPlayer, string> Value)[] PlayerStatistics =
    [
        ("season_leader_points", BasketballStatsEngine.GetBestScorer, player => Figures.Average(player.GetRegularSeason().GetPtsPerGame())),
        ("season_leader_threes", BasketballStatsEngine.GetBest3Shooter, player => Figures.Ratio(player.GetRegularSeason().Get3FieldGoalPercentage())),
        ("season_leader_rebounds", BasketballStatsEngine.GetBestRebounder, player => Figures.Average(player.GetRegularSeason().GetReboundsPerGame())),
        ("season_leader_assists", BasketballStatsEngine.GetBestAssister, player => Figures.Average(player.GetRegularSeason().GetAssistsPerGame())),
    ];

    public SeasonStatsTab() => InitializeComponent();

    /// <summary>The screen that opens the players' cards.</summary>
    public AbstractPlayerScreen? SeasonScreen { get; set; }

    public void UpdateUi(BasketballSeason season, BasketballTeam coachTeam)
    {
        // Before the first game day is over and in the offseason, both cards give way to the empty
        // view and nothing is computed.
        bool isEmpty = season.CurrentDay == 0 || season.IsOffseason;
        TeamRankingsCard.IsVisible = PlayerRankingsCard.IsVisible = !isEmpty;
        EmptyView.IsVisible = isEmpty;
        if (isEmpty)
        {
            return;
        }

        TeamRankingsTitle.Text = GetString("season_team_ranks", coachTeam.City);
        TeamRankings.Children.Clear();
        // IndexOf counts from 0, so a team at index 2 is shown as third among all teams of the
        // league.
        TeamRankings.Children.AddRange(TeamStatistics.Select(statistic =>
            new TeamRankCell(GetString(statistic.Label), statistic.Rank(season).IndexOf(coachTeam) + 1, season.ListTeams.Count)));

        // Put into a list once, because every search below goes through the same players.
        List<BasketballPlayer> players = [.. BasketballStatsEngine.GetListEligiblePlayers(season, true)];
        Leaders.Children.Clear();
        foreach ((string label, Func<IEnumerable<BasketballPlayer>, BasketballPlayer?> find, Func<BasketballPlayer, string> getValue) in PlayerStatistics)
        {
            // A statistic without a leader, or whose leader has no team, gets no cell, so there
            // may be fewer cells than entries.
            if (find(players) is { } player && season.GetPlayerTeamById(player.Id) is { } team)
            {
                LeaderCell cell = new(GetString(label), player, team, getValue(player));
                // Team and player belong to this pass of the loop, so each cell opens its own;
                // SeasonScreen is read only at the click and may be set after the cells are built.
                cell.Opened += () => SeasonScreen?.SeePlayerDetails(team, player);
                Leaders.Children.Add(cell);
            }
        }
    }

    private void OnPlayerRankingsClick(object? sender, RoutedEventArgs e) => ScreenManager.Instance.LoadScreen<RankingsScreen>(true);

    private void OnTeamRankingsClick(object? sender, RoutedEventArgs e) => ScreenManager.Instance.LoadScreen<TeamRankingsScreen>(true);

    private void OnNextGameClick(object? sender, RoutedEventArgs e) => ScreenManager.Instance.SwitchTo<NextGameScreen>();
}
