/*
 * Puts the rules of a game and the standing of a series into translated words. GetModifiersLabel
 * filters a table of keys by the config and joins the texts, each begun in lower case by GetInside
 * because it stands within a list; GetProgressionLabel goes by the difference between wins and
 * losses.
 */
namespace Vexa.Desktop.Screens.Online;

/// <summary>The rules and the state of a series in words.</summary>
internal static class SagaText
{
    /// <summary>The rules that differ from the usual ones; empty when none does.</summary>
    public static string GetModifiersLabel(BasketGameConfig config)
    {
        (string Key, bool Holds)[] rules =
        [
            ("saga_modifiers_blacktop", config.IsStreetGame),
            ("saga_modifiers_hard", config.IsHardMode),
            ("saga_modifiers_extreme", config is { IsExtremeMode: true, IsHardMode: false }),
            ("saga_modifiers_no_threes", !config.AreThreePointersAllowed),
            ("saga_modifiers_four_pointers", config.IsFourPointsBonusEnabled),
            ("saga_modifiers_dunks", config.IsDunkBonusEnabled),
            ("saga_modifiers_rookies", config.IsRookieFriday),
            ("saga_modifiers_blocks", config.IsSuperBlockEnabled),
            ("saga_modifiers_steals", config.IsSuperStealEnabled),
        ];
        // The texts keep the order of the table. With both hard and extreme mode set, only hard is
        // named.
        return string.Join(", ", rules.Where(rule => rule.Holds).Select(rule => GetInside(rule.Key)));
    }

    /// <summary>
    /// A difference of 0 has two meanings, which the wins tell apart: 0 to 0 is ready to play, 1 to
    /// 1 is tied. 2 to 1 gives 1, which is ahead.
    /// </summary>
    public static string GetProgressionLabel(SagaProgression progress) => (progress.CurrentSeriesWins - progress.CurrentSeriesLoses) switch
    {
        > 0 => Get("mp_saga_series_ahead"),
        < 0 => Get("mp_saga_series_behind"),
        _ => progress.CurrentSeriesWins == 0 ? Get("mp_saga_ready_to_play") : Get("mp_saga_series_progression_tied"),
    };

    /// <summary>Some of these texts stand alone elsewhere.</summary>
    private static string GetInside(string key) => Get(key) is { Length: > 0 } text ? char.ToLower(text[0], System.Globalization.CultureInfo.CurrentCulture) + text[1..] : "";

    private static string Get(string key) => TranslationService.Instance.GetString(key);
}
