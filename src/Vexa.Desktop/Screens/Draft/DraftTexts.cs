namespace Vexa.Desktop.Screens.Draft;

/// <summary>How the draft room speaks of prospects.</summary>
internal static class DraftTexts
{
    private static TranslationService Texts => TranslationService.Instance;

    public static string GetUniversity(SportsPlayer player)
    {
        UniversityEngine engine = UniversityEngine.GetInstance();
        return engine.UniversityMetadatas.GetMetadataById(player.UniversityId) is { } metadata ? engine.GetUniversityName(metadata, null) : "";
    }

    /// <summary>Where he comes from and how old he is. The coach knows his own students again.</summary>
    public static string GetOrigin(SportsPlayer player)
    {
        string origin = Texts.GetString("draft_player_subtitle_formatter", GetUniversity(player), player.Age);
        return HighSchoolEngine.GetInstance().HasTrained(player) ? Texts.GetString("draft_your_school", origin) : origin;
    }

    public static string GetTitle(int title) => Texts.GetStringArray("draft_player_titles").ElementAtOrDefault(title) ?? "";

    /// <summary>What the scout said of him, in one line.</summary>
    public static string GetReport(BasketballTeam coachTeam, ProspectFile file) =>
        ScoutingEngine.GetInstance().GetScoutingReportDescription(Texts, coachTeam, file.Player, file.Rating, file.Report);
}
