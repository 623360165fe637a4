/*
 * Flattens a player and his club into the texts and pictures that a place in the hall shows.
 * HofTeam.Of calls it once for each of a club's players, and HofPlayerCell draws the result.
 */
namespace Vexa.Desktop.Widgets;

/// <summary>A member of the hall of fame.</summary>
/// <param name="Honours">What he won, the most common first.</param>
public sealed record HofPlayer(string Id, string TeamId, string Name, string Position, string Honours, Picture Portrait, string Club, Picture? Emblem)
{
    public static HofPlayer Of(SportsPlayer player, SportsTeam team)
    {
        TranslationService texts = TranslationService.Instance;
        int allStar = player.CountTitles(BasketballPlayer.TitleAllStar);
        int mvp = player.CountTitles(BasketballPlayer.TitleMvp);
        // A count of zero leaves an empty string, which the filter below drops before joining, so
        // no separator stands alone: 0, 2 and 1 give two parts with one dot between.
        string[] honours =
        [
            allStar > 0 ? texts.GetString("hof_all_star", allStar) : "",
            mvp > 0 ? texts.GetString("hof_mvp", mvp) : "",
            player.CupTitles > 0 ? texts.GetString(player.CupTitles == 1 ? "hof_ring" : "hof_rings", player.CupTitles) : "",
        ];
        return new HofPlayer(
            player.Id,
            team.Id,
            player.Name,
            player is BasketballPlayer basketballPlayer ? PlayerUiHelper.GetPlayerPositionLabel(texts, basketballPlayer) : "",
            string.Join(" · ", honours.Where(honour => honour.Length > 0)),
            TeamUiUtils.GetPortrait(player, team),
            $"{team}",
            TeamUiUtils.GetTeamLogo(team));
    }
}
