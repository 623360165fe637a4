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
}
