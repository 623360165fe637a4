namespace Vexa.Game.Narrative;

/// <summary>A team's whole name as sentences use it. A team may have only a city, or only a name.</summary>
public static class TeamNames
{
    private static readonly string[] SentenceEnds = [". ", "? ", "! ", ".\" ", "?\" ", "!\" ", "\n", "<br/>"];

    /// <summary>A college is called by its name alone: nobody says "the Seattle Puget Tech".</summary>
    public static bool IsCollege(this SportsTeam team) => DataContainer.Instance.GetTeamData().IsUniversityTeam(team.name);

    /// <summary>"Seattle Breakers", as tables write it.</summary>
    public static string NameInTable(this SportsTeam team) => team.IsCollege() ? team.name : team.ToString();

    /// <summary>"The Seattle Breakers".</summary>
    public static string NameAtStart(this SportsTeam team) =>
        team.name.Length == 0 ? team.city : team.IsCollege() ? team.name : team.teamCompleteName;

    /// <summary>"the Seattle Breakers".</summary>
    public static string NameInSentence(this SportsTeam team) =>
        team.name.Length == 0 || team.city.Length == 0 || team.IsCollege() ? team.NameAtStart() : team.GetTeamCompleteName(true);

    /// <summary>"Seattle".</summary>
    public static string CityOrName(this SportsTeam team) => team.city.Length == 0 ? team.name : team.city;

    /// <summary>"Breakers".</summary>
    public static string NameOrCity(this SportsTeam team) => team.name.Length == 0 ? team.city : team.name;

    /// <summary>Replaces the token by "Breakers". Colleges, and cities without a name, lose the "the" before it.</summary>
    public static string PutShortName(this string text, string token, SportsTeam team)
    {
        bool hasArticle = team.name.Length > 0 && !team.IsCollege();
        string called = hasArticle
            ? text
            : text.AgreeWith(token, team).Replace("the " + token, token, StringComparison.Ordinal).Replace("The " + token, token, StringComparison.Ordinal);
        return called.PutName(token, (hasArticle ? team.name.WithoutArticle() : team.NameOrCity()).EscapeTags());
    }

    /// <summary>Replaces the token by the team's name, which begins with a capital where a sentence does.</summary>
    public static string PutTeam(this string text, string token, SportsTeam team) =>
        text.AgreeWith(token, team).PutTeam(token, team.NameInSentence(), team.NameAtStart());

    public static string PutTeam(this string text, string token, MinorTeam team) => text.PutTeam(token, "the " + team.Name.WithoutArticle(), "The " + team.Name.WithoutArticle());

    private static string PutTeam(this string text, string token, string nameInSentence, string nameAtStart) =>
        text.PutRichTeam(token, nameInSentence.EscapeTags(), nameAtStart.EscapeTags());

    public static string PutBoldTeam(this string text, string token, SportsTeam team) =>
        text.AgreeWith(token, team).PutRichTeam(token, team.NameInSentence().EscapeTags().Bold(), team.NameAtStart().EscapeTags().Bold());

    private static string PutRichTeam(this string text, string token, string nameInSentence, string nameAtStart)
    {
        string start = nameAtStart.AsName();
        string result = text.StartsWith(token, StringComparison.Ordinal) ? start + text[token.Length..] : text;
        foreach (string end in SentenceEnds)
        {
            result = result.Replace(end + token, end + start, StringComparison.Ordinal);
        }

        return result.PutName(token, nameInSentence);
    }
}
