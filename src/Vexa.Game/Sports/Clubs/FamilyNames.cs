namespace Vexa.Game.Sports;

/// <summary>"Milo Vance" has a "Milo Vance Jr.", who has a "Milo Vance III".</summary>
public static class FamilyNames
{
    private static readonly string[] Generations = ["", " Jr.", " III", " IV", " V"];

    public static string NameChild(string name) => NameFounder(name) + Generations[Math.Min(GetGeneration(name) + 1, Generations.Length - 1)];

    /// <summary>"Milo Vance Jr." without what tells him from his father.</summary>
    public static string NameFounder(string name) => GetGeneration(name) == 0 ? name : name[..name.LastIndexOf(' ')];

    /// <summary>Whoever is of the same generation in another family: a "Milo Vance III" meets a "Varga III".</summary>
    public static string NamePeer(string founder, string name) => founder + Generations[GetGeneration(name)];

    /// <summary>From 0, the founder of the family. Those who came by the draft are a "Jr" without a period.</summary>
    private static int GetGeneration(string name) => Array.FindLastIndex(
        Generations, suffix => name.EndsWith(suffix, StringComparison.Ordinal) || name.EndsWith(suffix.TrimEnd('.'), StringComparison.Ordinal));
}
