/*
 * Turns a game's score and statistics into rows that compare visitor and home team, and hands them
 * to cells as their data context. One set of rows compares team totals, the other the best player
 * of each side. Both are computed anew at every call, while the cells are kept and only added or
 * removed when the number of rows changes. The animate flag travels into each row and also decides
 * whether the card itself fades in.
 */
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Vexa.Desktop.Widgets;

/// <summary>
/// A game at a glance: the teams' figures side by side and the best of each team. While the game runs it is shown again without motion.
/// </summary>
public sealed partial class GameSummaryCard : GameControl
{
    /// <summary>
    /// Finds a team's best player in one thing and his value, or null if there is nobody to name.
    /// </summary>
    private delegate (SportsPlayer Player, int Value)? BestPlayer(SportsTeam team, Dictionary<string, BasketGameStats> lines);

    public GameSummaryCard() => InitializeComponent();

    public void Show(BasketballGameScore gameScore, SportsTeam homeTeam, SportsTeam visitorTeam, bool animate)
    {
        VisitorEmblem.Source = Nations.GetSign(visitorTeam);
        HomeEmblem.Source = Nations.GetSign(homeTeam);
        Fill<GameSummaryCell>(TeamRows, GetTeamRows(gameScore, homeTeam, visitorTeam, animate));
        List<GameSummaryRow> players = GetPlayerRows(gameScore, homeTeam, visitorTeam, animate);
        Fill<GameBestPlayersCell>(PlayerRows, players);
        // The heading would stand above nothing when no row has a player on both sides.
        PlayersTitle.IsVisible = players.Count > 0;
        // Without motion the visibility is left as it was, so a call of that kind does not reveal
        // a hidden card.
        if (animate)
        {
            IsVisible = true;
            // The fade is not waited for; the rows are already filled when it starts.
            _ = AnimationUtils.FadeIn(this);
        }
    }

    /// <summary>Keeps the cells that are there: a running game is shown again at every step.</summary>
    private static void Fill<TCell>(UniformGrid place, List<GameSummaryRow> rows) where TCell : Control, new()
    {
        while (place.Children.Count < rows.Count)
        {
            place.Children.Add(new TCell());
        }

        // By now there are at least as many cells as rows. With four cells and three rows, one is
        // removed from index 3; with equal numbers, none.
        place.Children.RemoveRange(rows.Count, place.Children.Count - rows.Count);
        for (int i = 0; i < rows.Count; i++)
        {
            place.Children[i].DataContext = rows[i];
        }
    }

    private List<GameSummaryRow> GetTeamRows(BasketballGameScore gameScore, SportsTeam homeTeam, SportsTeam visitorTeam, bool animate)
    {
        return
        [
            Row(GetString("box_score_score"), gameScore.FinalVisitorTeamScore, gameScore.FinalHomeTeamScore),
            Total(GetString("box_score_fg"), BoxScoreTotals.GetFgValue, GetString("percent_unit")),
            Total(GetString("box_score_fg3"), BoxScoreTotals.GetFieldGoal3Percentage, GetString("percent_unit")),
            Total(GetString("box_score_offrebounds"), BoxScoreTotals.GetOffensiveRebounds),
            Total(GetString("box_score_defrebounds"), BoxScoreTotals.GetDefensiveRebounds),
            Total(GetString("box_score_assists"), BoxScoreTotals.GetAssists),
            Total(GetString("box_score_steals"), BoxScoreTotals.GetSteals),
            Total(GetString("box_score_blocks"), BoxScoreTotals.GetBlocks),
            Total(GetString("box_score_3fga"), BoxScoreTotals.GetFieldGoal3Attempts),
            Total(GetString("box_score_bench_pts"), BoxScoreTotals.GetBenchPoints),
        ];

        // Applies the same total to both teams' lines, so the two values are always counted alike.
        GameSummaryRow Total(string label, Func<Dictionary<string, BasketGameStats>, int> total, string unit = "") =>
            Row(label, total(gameScore.VisitorTeamStats), total(gameScore.HomeTeamStats), unit);

        // The bare number goes into the side next to its written form, which alone carries the
        // unit: 48 and "48%", for example.
        GameSummaryRow Row(string label, int visitor, int home, string unit = "") => new(
            label,
            new GameSummaryRow.Side(MatchColors.Of(homeTeam, visitorTeam).Visitor, visitor, Figures.Whole(visitor) + unit),
            new GameSummaryRow.Side(MatchColors.Of(homeTeam, visitorTeam).Home, home, Figures.Whole(home) + unit),
            animate);
    }

    private List<GameSummaryRow> GetPlayerRows(BasketballGameScore gameScore, SportsTeam homeTeam, SportsTeam visitorTeam, bool animate)
    {
        // The best game score is the one row whose value is not written out.
        GameSummaryRow?[] rows =
        [
            Row(GetString("box_score_player_best_gamescore"), BoxScoreTotals.GetBestGamescore, false),
            Row(GetString("box_score_player_scorer"), BoxScoreTotals.GetBestScorer, true),
            Row(GetString("box_score_player_rebounder"), BoxScoreTotals.GetBestRebounder, true),
            Row(GetString("box_score_player_assists"), BoxScoreTotals.GetBestPasser, true),
        ];
        // Drops the rows that came out as null, so between none and four remain, in this order.
        return [.. rows.OfType<GameSummaryRow>()];

        // A side without anybody to name loses the whole row.
        GameSummaryRow? Row(string label, BestPlayer find, bool showValue) =>
            find(visitorTeam, gameScore.VisitorTeamStats) is { } visitor && find(homeTeam, gameScore.HomeTeamStats) is { } home
                ? new GameSummaryRow(label, Side(visitorTeam, visitor, showValue), Side(homeTeam, home, showValue), animate)
                : null;

        // The value is passed on even when its text is left empty. The colour is chosen by
        // comparing with the home team, so any other team gets the visitor's.
        GameSummaryRow.Side Side(SportsTeam team, (SportsPlayer Player, int Value) best, bool showValue) => new(
            team == homeTeam ? MatchColors.Of(homeTeam, visitorTeam).Home : MatchColors.Of(homeTeam, visitorTeam).Visitor, best.Value, showValue ? Figures.Whole(best.Value) : "", best.Player.Name, TeamUiUtils.GetPortrait(best.Player, team));
    }
}
