/*
 * Fills the five sectors with a player's regular season averages, each measured against the
 * league's leader in that statistic. SetPlayer writes sectors 0 to 4 and remembers the team;
 * SetSecondPlayer writes 5 to 9 and compares its team with the remembered one, so SetPlayer has to
 * come first. Both go through ShowStats.
 */
namespace Vexa.Desktop.Widgets;

/// <summary>A player's averages of the regular season, measured by the leaders of the league. A caption opens its ranking.</summary>
public sealed class PlayerPieChart : PieChart
{
    /// <summary>
    /// Also the offset of the second player's sectors, so it must equal the number of sectors in
    /// PieChart.
    /// </summary>
    private const int Statistics = 5;

    /// <summary>The ranking of each sector.</summary>
    private static readonly int[] RankingTabs = [0, 3, 4, 2, 5];

    private SportsTeam? firstTeam;

    public void SetPlayer(BasketballSeason season, SportsTeam team, BasketballPlayer player)
    {
        firstTeam = team;
        SetColors(TeamUiUtils.GetTeamColor(team), isSecond: false);
        ShowStats(season, player, 0);
    }

    /// <summary>Players of one team can't both wear its colour: the second one is grey then.</summary>
    public void SetSecondPlayer(BasketballSeason season, SportsTeam team, BasketballPlayer player)
    {
        SetColors(team == firstTeam ? null : TeamUiUtils.GetTeamColor(team), isSecond: true);
        ShowStats(season, player, Statistics);
    }

    /// <summary>
    /// The tabs stand in another order than the sectors: sector 3, the three-point percentage,
    /// opens tab 2. A new statistic needs its entry at the same position.
    /// </summary>
    protected override void OnStatClick(int index) =>
        ScreenManager.Instance.LoadScreen<RankingsScreen>(true, new RankingsArgs(RankingTabs[index]));

    private void ShowStats(BasketballSeason season, BasketballPlayer player, int firstSector)
    {
        // Leaders are sought among the eligible players, while the shown player need not be one of
        // them. His value may then exceed the leader's, and his sector is simply full.
        List<BasketballPlayer> league = [.. BasketballStatsEngine.GetListEligiblePlayers(season, true)];
        Show(0, GetString("lineup_ppg"), one => one.GetPtsPerGame(), BasketballStatsEngine.GetBestScorer(league), Figures.Average);
        Show(1, GetString("lineup_rpg"), one => one.GetReboundsPerGame(), BasketballStatsEngine.GetBestRebounder(league), Figures.Average);
        Show(2, GetString("lineup_apg"), one => one.GetAssistsPerGame(), BasketballStatsEngine.GetBestAssister(league), Figures.Average);
        Show(3, GetString("lineup_3fg"), one => one.Get3FieldGoalPercentage(), BasketballStatsEngine.GetBest3Shooter(league), Figures.Ratio);
        Show(4, GetString("lineup_spg"), one => one.GetStealsPerGame(), BasketballStatsEngine.GetBestStealer(league), Figures.Average);

        void Show(int sector, string label, Func<BasketPlayerHistory, double> getValue, BasketballPlayer? leader, Func<double, string> format)
        {
            double value = getValue(player.GetRegularSeason());
            // Without a leader the maximum is 0, which leaves the sector empty but still writes
            // the figure. For the second player sector 2 becomes index 7.
            SetScaleAtIndex(firstSector + sector, value, leader is null ? 0 : getValue(leader.GetRegularSeason()), label, format(value));
        }
    }
}
