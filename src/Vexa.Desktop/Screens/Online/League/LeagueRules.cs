namespace Vexa.Desktop.Screens.Online;

/// <summary>How leagues read: their house rules and how far they are.</summary>
internal static class LeagueRules
{
    /// <summary>The name of a rule and what it changes.</summary>
    /// <param name="code">-1 for none.</param>
    public static (string Name, string Text) Describe(int code)
    {
        TranslationService texts = TranslationService.Instance;
        string name = texts.GetStringArray("mp_custom_league_modifiers").ElementAtOrDefault(code + 1) ?? "";
        return (name, code < 0 ? texts.GetString("league_no_rule") : texts.GetStringArray("mp_modifiers_descriptions").ElementAtOrDefault(code) ?? "");
    }

    public static string GetStatus(MpCustomLeague league) => league.Status switch
    {
        CustomLeagueStatus.Draft => TranslationService.Instance.GetString("mp_custom_league_status_draft"),
        CustomLeagueStatus.ReadyToStart => TranslationService.Instance.GetString("mp_custom_league_status_ready_start"),
        CustomLeagueStatus.InProgress => TranslationService.Instance.GetString("mp_custom_league_status_progress", league.CurrentDay + 1, league.DaysCount, league.ParticipantsCount),
        _ => TranslationService.Instance.GetString("mp_custom_league_status_finished"),
    };
}
