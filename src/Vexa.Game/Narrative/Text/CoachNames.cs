namespace Vexa.Game.Narrative;

/// <summary>How people speak to a coach, and of him: "Coach Kristensen". His whole name stands in headlines and on cards.</summary>
public static class CoachNames
{
    private static readonly string[] Suffixes = ["Jr", "Jr.", "Sr", "Sr.", "II", "III", "IV"];

    /// <summary>"Kristensen" of "Jonah Kristensen", "de la Cruz" of "Ana de la Cruz". Who has one name only is called by it.</summary>
    public static string GetFamilyName(string name)
    {
        string[] words = name.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        int end = words.Length > 2 && Suffixes.Contains(words[^1]) ? words.Length - 1 : words.Length;
        int start = Math.Max(end - 1, 0);
        while (start > 1 && char.IsLower(words[start - 1][0]))
        {
            start--;
        }

        return string.Join(' ', words[start..end]);
    }

    /// <summary>Replaces the token by "Coach Kristensen", also where the text already says "Coach" before it.</summary>
    public static string PutCoach(this string text, string token, SportsTeam team) => text.PutCoach(token, team.CoachName);

    public static string PutCoach(this string text, string token, string coachName)
    {
        string name = GetFamilyName(coachName).EscapeTags().AsName();
        return text.Replace("oach " + token, "oach " + name, StringComparison.Ordinal).PutName(token, "Coach " + name);
    }
}
