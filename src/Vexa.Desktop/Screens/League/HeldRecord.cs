using System.Globalization;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.League;

/// <summary>A record of the league, as it hangs on the wall or stands on a board.</summary>
/// <param name="Line">Who holds it, and of which season, unless it took a career or is older.</param>
/// <param name="Details">His club then, and the season.</param>
/// <param name="HasCard">The holder can still be looked up.</param>
public sealed record HeldRecord(string PlayerId, string Label, string Figure, string Line, string Details, Picture? Emblem, Color Color, Color Trim, bool HasCard)
{
    /// <summary>What a record of a career is worth.</summary>
    public Picture Gold => new ScenePicture("records.gold", Color, Trim);

    public Picture Vinyl => new ScenePicture("records.vinyl", Color, Trim);

    public Picture Sleeve => new ScenePicture("records.sleeve", AccentColors.Of(Color, isDark: true).Deep, Trim);

    public string Name => $"{Label}: {Figure}, {Details}";

    public static HeldRecord Of(LeagueRecords.Record record, BasketballSeason season, bool hasCard)
    {
        TranslationService texts = TranslationService.Instance;
        BasketballTeam? team = season.GetTeamById(record.TeamId);
        string holder = season.GetNameToday(record.PlayerId, record.Holder);
        string when = Figures.Season(record.Year).LcFirst();
        return new HeldRecord(
            record.PlayerId,
            texts.GetString(record.Key),
            record.IsAverage ? Figures.Average(record.Value) : record.Value.ToString("#,0.##", CultureInfo.CurrentCulture),
            record.IsOfItsSeason ? $"{holder}, {when}" : holder,
            $"{holder}, {(team is null ? when : record.IsOfItsSeason ? texts.GetString("records_held", team, when) : team)}",
            team is null ? null : TeamUiUtils.GetTeamLogo(team),
            team is null ? Look.HouseColor : TeamUiUtils.GetTeamColor(team),
            team is null ? Tones.Paper : TeamUiUtils.GetDesign(team).Second,
            hasCard);
    }
}
