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

    public string GetText() => (TranslationService.IsWomensLeague ? WomensText : null) ?? Text;
}
