/*
 * Turns a prospect's file into a row with name, portrait, rating and report, the wording of which
 * depends on the coach's team.
 */
namespace Vexa.Desktop.Screens.Draft;

/// <summary>What a scout said of a prospect.</summary>
public sealed record ScoutReportRow(string PlayerId, string Name, Picture Portrait, string Rating, string Report) : ListRow<ScoutReportCell>
{
    public static ScoutReportRow Of(ProspectFile file, BasketballTeam coachTeam) => new(
        file.Player.Id,
        file.Player.Name,
        TeamUiUtils.GetPortrait(file.Player, null),
        Figures.Whole(file.Rating),
        DraftTexts.GetReport(coachTeam, file));
}
