/*
 * Holds one help page with its place in the book, its default texts and their translations. The
 * getters prefer a translation and fall back to the default, and the search goes through them, so
 * it looks at what the player reads.
 */
namespace Vexa.Game.Services;

/// <summary>A page that explains something of the game.</summary>
public class HelpMessage
{
    public int Id;

    /// <summary>The name by which a screen asks for the page.</summary>
    public string ReferenceId = "";

    public HelpSection Section;
    public int OrderInSection;

    public string Title = "";
    public string Text = "";
    public List<Translation>? ListTitleTranslations;
    public List<Translation>? ListTranslations;

    public enum HelpSection
    {
        GettingStarted = 0,
        TeamManagement = 1,
        Strategies = 2,
        Draft = 3,
        Stadium = 4,
        OtherGameModes = 5,
        Mods = 6,
        Online = 7,
        Misc = 8,
    }

    public string GetTitle() => Translation.Find(ListTitleTranslations) ?? Title;

    public string GetText() => Translation.Find(ListTranslations) ?? Text;

    /// <summary>
    /// Ignores case by the rules of the current culture; an empty query matches every page.
    /// </summary>
    public bool Contains(string query) =>
        GetTitle().Contains(query, StringComparison.CurrentCultureIgnoreCase) || GetText().Contains(query, StringComparison.CurrentCultureIgnoreCase);
}
