/*
 * Ranks the players in the statistic of the chosen tab and hands the view its rows, its leaders
 * and, where needed, a title for grades. UpdateUi tells by the value of the first player whether
 * there are figures yet. If not, it lists the players by the skill that belongs to the statistic
 * and shows grades in place of figures. The index of the tab is cast to Statistic, so the tabs
 * have to stand in the order of that enum.
 */
using Skill = Vexa.Game.League.PlayerRanking.Skill;
using Statistic = Vexa.Game.League.PlayerRanking.Statistic;

namespace Vexa.Desktop.Screens.League;

/// <summary>The 25 best players of the league in one statistic after the other.</summary>
public sealed partial class RankingsScreen : AbstractPlayerScreen
{
    /// <summary>By rank: all look towards the first.</summary>
    private static readonly int[] Sides = [0, 1, -1, 1];

    public RankingsScreen()
    {
        InitializeComponent();
        Ranking.SetStatistics(GetStringArray("rankings_player_tabs"));
    }

    public int SelectedTabIndex => Ranking.SelectedIndex;

    public override string GetScreenNameForAnalytics() => "SCREEN_RANKINGS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Index 0 needs no move, since SetStatistics has already selected it, and an index beyond
        // the last tab is ignored. Both go straight to UpdateUi.
        if (!fromBack && args is RankingsArgs { IndexToNavigateTo: > 0 } chosen && chosen.IndexToNavigateTo < Ranking.StatisticsCount)
        {
            UpdateTabIndex(chosen.IndexToNavigateTo);
        }
        else
        {
            UpdateUi();
        }
    }

    public void UpdateTabIndex(int index) => Ranking.SelectedIndex = index;

    private void UpdateUi()
    {
        if (Season is not { } current)
        {
            return;
        }

        Statistic statistic = (Statistic)SelectedTabIndex;
        List<BasketballPlayer> players = PlayerRanking.List(current, statistic);
        // Before the first game, the first of the list leads nobody.
        bool hasBegun = players.Count > 0 && PlayerRanking.GetValue(players[0], statistic) > 0;
        Skill skill = PlayerRanking.GetSkill(statistic);
        if (!hasBegun)
        {
            // Replaces the list before rows and leaders are made, so both follow the same order.
            players = PlayerRanking.ListByGrade(current, skill);
        }

        BasketballTeam? own = CoachTeam;
        Ranking.Show(
            [.. players.Select((player, index) => Describe(player, current.GetPlayerTeamById(player.Id), index))],
            [.. players.Take(RankingsView.LeadersCount).Select((player, rank) => Leader.Of(player, current.GetPlayerTeamById(player.Id), Write(player), Sides[rank]))],
            hasBegun ? null : GetStringArray("rankings_by_grades")[(int)skill]);

        // A row carries either a figure or a grade: the one that doesn't apply is empty or null.
        RankingRow Describe(BasketballPlayer player, BasketballTeam? team, int index) => RankingRow.Of(player, team, hasBegun ? Write(player) : "", index, team == own) with
        {
            Grade = hasBegun ? null : LetterChip.GetGrade(PlayerRanking.GetRating(player, skill), over100: true),
        };

        // The two shooting statistics are written as ratios, the others as averages.
        string Write(BasketballPlayer player)
        {
            double value = PlayerRanking.GetValue(player, statistic);
            return statistic is Statistic.FieldGoals or Statistic.Threes ? Figures.Ratio(value) : Figures.Average(value);
        }
    }

    /// <summary>One takes the other's place, so that the way back stays short.</summary>
    private void OnOtherRankingsClick()
    {
        Finish(false);
        NavigateToScreen<TeamRankingsScreen>();
    }
}
