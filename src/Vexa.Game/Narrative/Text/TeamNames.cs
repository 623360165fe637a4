namespace Vexa.Game.Narrative;

/// <summary>A team's whole name as sentences use it. A team may have only a city, or only a name.</summary>
public static class TeamNames
{
    private static readonly string[] SentenceEnds = [". ", "? ", "! ", ".\" ", "?\" ", "!\" ", "\n", "<br/>"];

    /// <summary>A college is called by its name alone: nobody says "the Seattle Puget Tech".</summary>
    public static bool IsCollege(this SportsTeam team) => DataContainer.Instance.GetTeamData().IsUniversityTeam(team.Name);

    /// <summary>"Seattle Breakers", as tables write it.</summary>
    public static string NameInTable(this SportsTeam team) => team.IsCollege() ? team.Name : team.ToString();

    /// <summary>"The Seattle Breakers".</summary>
    public static string NameAtStart(this SportsTeam team) =>
        team.Name.Length == 0 ? team.City : team.IsCollege() ? team.Name : team.TeamCompleteName;

    /// <summary>"the Seattle Breakers".</summary>
    public static string NameInSentence(this SportsTeam team) =>
        team.Name.Length == 0 || team.City.Length == 0 || team.IsCollege() ? team.NameAtStart() : team.GetTeamCompleteName(true);

    /// <summary>"Seattle".</summary>
    public static string CityOrName(this SportsTeam team) => team.City.Length == 0 ? team.Name : team.City;

    /// <summary>"Breakers".</summary>
    public static string NameOrCity(this SportsTeam team) => team.Name.Length == 0 ? team.City : team.Name;

    /// <summary>Replaces the token by "Breakers". Colleges, and cities without a name, lose the "the" before it.</summary>
    public static string PutShortName(this string text, string token, SportsTeam team)
    {
        bool hasArticle = team.Name.Length > 0 && !team.IsCollege();
        string called = hasArticle
            ? text
            : text.AgreeWith(token, team).Replace("the " + token, token, StringComparison.Ordinal).Replace("The " + token, token, StringComparison.Ordinal);
        return called.PutName(token, (hasArticle ? team.Name.WithoutArticle() : team.NameOrCity()).EscapeTags());
    }

    /// <summary>Replaces the token by the team's name, which begins with a capital where a sentence does.</summary>
    public static string PutTeam(this string text, string token, SportsTeam team) =>
        text.AgreeWith(token, team).PutTeam(token, team.NameInSentence(), team.NameAtStart());

    public static string PutTeam(this string text, string token, MinorTeam team) => text.PutTeam(token, "the " + team.Name.WithoutArticle(), "The " + team.Name.WithoutArticle());

    private static string PutTeam(this string text, string token, string nameInSentence, string nameAtStart) =>
        text.PutRichTeam(token, nameInSentence.EscapeTags(), nameAtStart.EscapeTags());

    public static string PutBoldTeam(this string text, string token, SportsTeam team) =>
        text.AgreeWith(token, team).PutRichTeam(token, BoldAfterArticle(team.NameInSentence()), BoldAfterArticle(team.NameAtStart()));

    /// <summary>Only the name itself becomes a link later; an article in bold would stand out beside it.</summary>
    private static string BoldAfterArticle(string name)
    {
        string bare = name.WithoutArticle();
        return name[..^bare.Length].EscapeTags() + bare.EscapeTags().Bold();
    }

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
