namespace Vexa.Desktop.Widgets;

/// <summary>A player's averages of the season, measured by the leaders of the league. A caption opens its ranking.</summary>
public sealed class PlayerPieChart : PieChart
{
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

    protected override void OnStatClick(int index) =>
        ScreenManager.Instance.LoadScreen<RankingsScreen>(true, new RankingsArgs(RankingTabs[index]));

    private void ShowStats(BasketballSeason season, BasketballPlayer player, int firstSector)
    {
        List<BasketballPlayer> league = [.. BasketballStatsEngine.GetListEligiblePlayers(season, true)];
        Show(0, GetString("lineup_ppg"), one => one.GetSeasonPtsPerGame(), BasketballStatsEngine.GetBestScorer(league), Figures.Average);
        Show(1, GetString("lineup_rpg"), one => one.GetSeasonReboundsPerGame(), BasketballStatsEngine.GetBestRebounder(league), Figures.Average);
        Show(2, GetString("lineup_apg"), one => one.GetSeasonAssistsPerGame(), BasketballStatsEngine.GetBestAssister(league), Figures.Average);
        Show(3, GetString("lineup_3fg"), one => one.Get3SeasonFieldGoalPercentage(), BasketballStatsEngine.GetBest3Shooter(league), Figures.Ratio);
        Show(4, GetString("lineup_spg"), one => one.GetSeasonStealsPerGame(), BasketballStatsEngine.GetBestStealer(league), Figures.Average);

        void Show(int sector, string label, Func<BasketballPlayer, double> getValue, BasketballPlayer? leader, Func<double, string> format)
        {
            double value = getValue(player);
            SetScaleAtIndex(firstSector + sector, value, leader is null ? 0 : getValue(leader), label, format(value));
        }
    }
}
