namespace Vexa.Desktop.Widgets;

/// <summary>National teams carry an English country as their city; the window calls it by its own word.</summary>
public static class Nations
{
    /// <summary>"Chili" for who reads French. Clubs and universities keep the name that they have.</summary>
    public static string GetName(SportsTeam team) => team.Name.Length == 0 ? Translate(team.City) : team.CityOrName();

    public static string Translate(string country)
    {
        TranslationService texts = TranslationService.Instance;
        int place = Array.IndexOf(texts.English.GetStringArray("countries"), country);
        return place < 0 ? country : texts.GetStringArray("countries")[place];
    }
}
