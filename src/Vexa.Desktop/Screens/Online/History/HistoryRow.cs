namespace Vexa.Desktop.Screens.Online;

/// <summary>A title or a season in the history of the street.</summary>
/// <param name="Icon">The trophy, or the league's badge.</param>
/// <param name="Name">What was won or played.</param>
/// <param name="Detail">When, or how it ended.</param>
public sealed record HistoryRow(Picture? Icon, string Name, string Detail) : ListRow<HistoryRowCell>
{
    private static readonly string[] Trophies = ["pass.crown", "title.contest", "title.tower", "title.week", "title.pass", "title.tower"];
    private static readonly string[] Names = ["mp_world_best_long", "mp_profile_kob", "mp_profile_tower", "mp_profile_weekly_champion", "mp_profile_pass", "mp_profile_street_tower"];

    public override bool CanBeOpened => false;

    /// <summary>What was won, and when.</summary>
    public static HistoryRow Of(MpHistoryEntry title)
    {
        TranslationService texts = TranslationService.Instance;
        string name = string.IsNullOrEmpty(title.Label) ? texts.GetString(Names.ElementAtOrDefault(title.Type) ?? Names[0], title.Week) : title.Label;
        string date = TimeUtils.TimestampToDateTime(title.Date).ToString("d", System.Globalization.CultureInfo.CurrentCulture);
        return new HistoryRow(ScenePicture.Of(Trophies.ElementAtOrDefault(title.Type) ?? Trophies[0], null), name, date);
    }

    public static HistoryRow Of(MpPlayerSeasonHistoryEntry season, string league) => new(
        LeagueBadge.Of(season.LeagueIndex, league),
        TranslationService.Instance.GetString("mp_profile_season_label", season.SeasonIndex + 1),
        TranslationService.Instance.GetString("mp_profile_season_value", league, Figures.Grouped(season.Elo)));
}
