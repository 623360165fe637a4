/*
 * Turns a stored record into a row of texts ready to show, with the club's emblem if the season
 * still finds the club.
 */
using System.Globalization;

namespace Vexa.Desktop.Screens.League;

/// <summary>A record of the league and who holds it.</summary>
/// <param name="Details">His club then, and the year.</param>
public sealed record RecordRow(string PlayerId, string Label, string Figure, string Holder, string Details, Picture? Emblem, bool HasCard) : ListRow<RecordCell>
{
    public override bool CanBeOpened => HasCard;

    public static RecordRow Of(LeagueRecords.Record record, BasketballSeason season, bool hasCard)
    {
        TranslationService texts = TranslationService.Instance;
        // Without a team the row shows only the year and no emblem.
        BasketballTeam? team = season.GetTeamById(record.TeamId);
        // Years are counted from 1, hence the - 1: with an origin year of 2000, year 3 becomes
        // 2002. The invariant culture writes it as plain digits.
        string year = (season.GetSeasonConfig().OriginYear + record.Year - 1).ToString(CultureInfo.InvariantCulture);
        return new RecordRow(
            record.PlayerId,
            texts.GetString(record.Key),
            record.IsAverage ? Figures.Average(record.Value) : record.Value.ToString("#,0.##", CultureInfo.CurrentCulture),
            record.Holder,
            team is null ? year : texts.GetString("records_held", team.NameInTable(), year),
            team is null ? null : TeamUiUtils.GetTeamLogo(team),
            hasCard);
    }
}
