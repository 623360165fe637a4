/*
 * Ranks the teams by the entry of Rankings that belongs to the chosen tab: one function sorts
 * them, another writes a team's figure, and the skill stands in until there are games to count.
 * UpdateUi takes the order from the statistic or from the teams' grades in that skill, then gives
 * the view its rows and leaders. An entry without a skill keeps its own order and figures even
 * before the first game.
 */
using Skill = Vexa.Game.League.PlayerRanking.Skill;

namespace Vexa.Desktop.Screens.League;

/// <summary>All teams of the league, ranked by one statistic after the other.</summary>
public sealed partial class TeamRankingsScreen : AbstractPlayerScreen
{
    /// <summary>In the order of the tabs. Before the first game a team is ranked by what its players can do, except for what it brought along.</summary>
    private static readonly (Func<BasketballSeason, List<BasketballTeam>> Rank, Func<BasketballTeam, BasketballSeason, string> Write, Skill? Skill)[] Rankings =
    [
        (BasketballStatsEngine.GetTeamOffensiveRatingRank, (team, _) => Figures.Average(team.GetOffensiveRating()), Skill.Shooting),
        (BasketballStatsEngine.GetTeamDefensiveRatingRank, (team, _) => Figures.Average(team.GetDefensiveRating()), Skill.Defense),
        (BasketballStatsEngine.GetTeamPointsDiffRank, (team, season) => Figures.Average(BasketballStatsEngine.GetAveragePointsDiff(season, team)), Skill.Everything),
        (BasketballStatsEngine.GetFieldGoalPercentageRank, (team, _) => Figures.Ratio(BasketballStatsEngine.GetTeamFieldGoalPercentage(team)), Skill.Shooting),
        (BasketballStatsEngine.Get3FieldGoalPercentageRank, (team, _) => Figures.Ratio(BasketballStatsEngine.GetTeam3FieldGoalPercentage(team)), Skill.Threes),
        (BasketballStatsEngine.GetReboundsRank, (team, season) => Figures.Average(BasketballStatsEngine.GetAverage(season, team, BasketballStatsEngine.GetTeamTotalRebounds)), Skill.Rebounds),
        (BasketballStatsEngine.GetAssistsRank, (team, season) => Figures.Average(BasketballStatsEngine.GetAverage(season, team, BasketballStatsEngine.GetTeamTotalAssists)), Skill.Passing),
        (BasketballStatsEngine.GetStealsRank, (team, season) => Figures.Average(BasketballStatsEngine.GetAverage(season, team, BasketballStatsEngine.GetTeamTotalSteals)), Skill.Defense),
        (BasketballStatsEngine.GetBlocksRank, (team, season) => Figures.Average(BasketballStatsEngine.GetAverage(season, team, BasketballStatsEngine.GetTeamTotalBlocks)), Skill.Defense),
        (BasketballStatsEngine.GetPopularityRank, (team, _) => TranslationService.Instance.GetString("rankings_millions", Figures.Grouped(FansCard.CountFans(team))), null),
    ];

    public TeamRankingsScreen()
    {
        InitializeComponent();
        // The index of a tab is used directly as an index into Rankings, so a new tab needs its
        // entry at the same place.
        Ranking.SetStatistics(GetStringArray("rankings_team_tabs"));
    }

    public int SelectedTabIndex => Ranking.SelectedIndex;

    public override string GetScreenNameForAnalytics() => "SCREEN_TEAM_RANKINGS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    private void UpdateUi()
    {
        if (Season is not { } current)
        {
            return;
        }

        (Func<BasketballSeason, List<BasketballTeam>> rank, Func<BasketballTeam, BasketballSeason, string> write, Skill? needed) = Rankings[SelectedTabIndex];
        List<BasketballTeam> teams = rank(current);
        // Null means that real figures are shown, either because the first team of the ranking has
        // played or because the entry has no skill. The list must not be empty here, as its first
        // team is read.
        Skill? expected = BasketballStatsEngine.HasPlayed(teams[0]) ? null : needed;
        if (expected is { } skill)
        {
            // The order by the statistic is dropped before rows and leaders are made, so both
            // follow the grades.
            teams = PlayerRanking.ListTeamsByGrade(current, skill);
        }

        BasketballTeam? own = CoachTeam;
        // Rows have a figure or a grade, depending on expected. Leaders are given their written
        // figure in both cases, but the title for grades makes the mountain a sketch, which shows
        // no figures beneath the heads.
        Ranking.Show(
            [.. teams.Select((team, index) => RankingRow.Of(team, expected is null ? write(team, current) : "", index, team == own) with { Grade = GetGrade(team, expected) })],
            [.. teams.Take(RankingsView.LeadersCount).Select(team => Leader.Of(team, write(team, current)))],
            expected is null ? null : GetString("rankings_teams_by_grades"));
    }

    /// <summary>
    /// The average is cut to a whole number before it becomes a grade, not rounded: 87.9 counts as
    /// 87. Without a skill there is no grade.
    /// </summary>
    private static string? GetGrade(BasketballTeam team, Skill? skill) =>
        skill is { } expected ? LetterChip.GetGrade(PlayerRanking.GetAverageRating(team, expected).TruncateToInt(), over100: true) : null;

    private void OnTeamClick(string teamId) => NavigateToScreen<LineupScreen>(new LineupArgs { TeamId = teamId });

    /// <summary>One takes the other's place, so that the way back stays short.</summary>
    private void OnOtherRankingsClick()
    {
        // Finishing first takes this screen off the way back, so switching to and fro doesn't pile
        // up screens.
        Finish(false);
        NavigateToScreen<RankingsScreen>();
    }
}
