namespace Vexa.Game.Core;

/// <summary>A catalogue's own text in one language.</summary>
public class Translation
{
    public enum AvailableLanguage
    {
        French = 0,
        Spanish = 1,
        Portuguese = 2,
    }

    public AvailableLanguage Language;
    public string Text = "";

    /// <summary>In a women's league, where the text names players.</summary>
    public string? WomensText;

    /// <summary>The text in the language of the window, or nothing when that is the catalogue's own.</summary>
    public static string? Find(List<Translation>? translations) =>
        TranslationService.Instance is var texts && texts.AreTranslationsAllowed()
        ? translations?.Find(translation => translation.Language.ToString() == texts.GetLanguage())?.GetText()
        : null;

    public string GetText() => (TranslationService.IsWomensLeague ? WomensText : null) ?? Text;
}
