/*
 * Builds a list row for the player whom a given search picks from a team; the caller also chooses
 * the figure and how it is written, so one factory serves different statistics.
 */
namespace Vexa.Desktop.Widgets;

/// <summary>The best of a team in one thing.</summary>
public sealed record TeamSummaryPlayerRow(string PlayerId, string Name, Picture Portrait, string Label, string Figure) : ListRow<TeamSummaryPlayerCell>
{
    /// <summary>Nothing for a team without players.</summary>
    public static TeamSummaryPlayerRow? Of(
        BasketballTeam team, string labelKey, Func<BasketballTeam, BasketballPlayer?> searchPlayer, Func<BasketballPlayer, double> stats, Func<double, string> display)
    {
        TranslationService texts = TranslationService.Instance;
        // When the search yields null, neither the figure nor the portrait is asked for.
        return searchPlayer(team) is { } player
            ? new TeamSummaryPlayerRow(
                player.id,
                $"{player.name} ({PlayerUiHelper.GetPlayerPositionAcronym(texts, player)})",
                TeamUiUtils.GetPortrait(player, team),
                texts.GetString(labelKey),
                display(stats(player)))
            : null;
    }
}
