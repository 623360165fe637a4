namespace Vexa.Desktop.Widgets;

/// <summary>National teams carry an English country as their city; the window calls it by its own word, and shows its flag.</summary>
public static class Nations
{
    /// <summary>"Chili" for who reads French. Clubs and universities keep the name that they have.</summary>
    public static string GetName(SportsTeam team) => team.Name.Length == 0 ? Translate(team.City) : team.CityOrName();

    /// <summary>Two clubs of one city go by their own names.</summary>
    public static string GetName(SportsTeam team, SportsTeam opponent) => GetName(team) == GetName(opponent) ? team.Name : GetName(team);

    /// <summary>What a team is known by: its emblem, or a nation's flag.</summary>
    public static Picture GetSign(SportsTeam team) => FindFlag(team) ?? TeamUiUtils.GetTeamLogo(team);

    /// <summary>Nothing for any other team.</summary>
    public static Picture? FindFlag(SportsTeam team)
    {
        string name = "flag." + (team.City == "United States" ? "usa" : team.City.Replace(" ", "", StringComparison.Ordinal).ToLowerInvariant());
        return team.Name.Length == 0 ? Picture.Find(name) as ScenePicture : null;
    }

    public static string Translate(string country)
    {
        TranslationService texts = TranslationService.Instance;
        int place = Array.IndexOf(texts.English.GetStringArray("countries"), country);
        return place < 0 ? country : texts.GetStringArray("countries")[place];
    }
}
