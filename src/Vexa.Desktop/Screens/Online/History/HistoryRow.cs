namespace Vexa.Desktop.Screens.Online;

/// <summary>A title or a season in the history of the street.</summary>
/// <param name="Icon">The trophy, or the league's badge.</param>
/// <param name="Name">What was won or played.</param>
/// <param name="Detail">When, or how it ended.</param>
public sealed record HistoryRow(Picture? Icon, string Name, string Detail) : ListRow<HistoryRowCell>
{
    private static readonly string[] Trophies = ["pass.crown", "title.contest", "title.tower", "title.week", "title.pass", "title.tower"];
    private static readonly string[] Names = ["mp_world_best_long", "mp_profile_kob", "mp_profile_tower", "mp_profile_weekly_champion", "mp_profile_pass", "mp_profile_street_tower"];

    /// <summary>In a pane of his window; nothing on a page about one coach.</summary>
    public Picture? Face { get; private init; }

    public string? Coach { get; private init; }

    public string? Club { get; private init; }

    /// <summary>Handed to the player when he opens the row.</summary>
    public string? GamerTag { get; private init; }

    public override bool CanBeOpened => GamerTag is not null;

    /// <summary>A title on a page about the coach who holds it.</summary>
    public static HistoryRow Of(MpHistoryEntry title)
    {
        TranslationService texts = TranslationService.Instance;
        string name = string.IsNullOrEmpty(title.Label) ? texts.GetString(Names.ElementAtOrDefault(title.Type) ?? Names[0], title.Week) : title.Label;
        string date = TimeUtils.TimestampToDateTime(title.Date).ToString("d", System.Globalization.CultureInfo.CurrentCulture);
        return new HistoryRow(ScenePicture.Of(Trophies.ElementAtOrDefault(title.Type) ?? Trophies[0], null), name, date);
    }

    /// <summary>A title among those of all coaches.</summary>
    /// <param name="title">With its holder.</param>
    /// <param name="own">The player's own club, if it is his.</param>
    public static HistoryRow WithHolder(MpHistoryEntry title, SportsTeam? own)
    {
        HistoryRow row = Of(title);
        if (title.User is not { } holder)
        {
            return row;
        }

        SportsTeam club = own ?? CoachWindow.GetClub(holder);
        return row with
        {
            Face = new PanePicture(TeamUiUtils.GetPortrait(Person.CoachOf(club), club, hasGround: true)),
            Coach = club.CoachName,
            Club = club.ToString(),
            GamerTag = holder.GamerTag,
            IsOwn = own is not null,
        };
    }

    public static HistoryRow Of(MpPlayerSeasonHistoryEntry season, string league) => new(
        LeagueBadge.Of(season.LeagueIndex, league),
        TranslationService.Instance.GetString("mp_profile_season_label", season.SeasonIndex + 1),
        TranslationService.Instance.GetString("mp_profile_season_value", league, Figures.Grouped(season.Elo)));
}
