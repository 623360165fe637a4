using System.Text.RegularExpressions;

namespace Vexa.Game.Narrative;

/// <summary>
/// Texts are written for the Breakers, who win. Puget Tech wins: colleges, and cities without a name, take the singular. Only the verb right
/// after the name is changed.
/// </summary>
internal static partial class TeamVerbs
{
    private static readonly Dictionary<string, string> Irregular = new()
    {
        ["are"] = "is",
        ["aren't"] = "isn't",
        ["were"] = "was",
        ["weren't"] = "wasn't",
        ["have"] = "has",
        ["haven't"] = "hasn't",
        ["do"] = "does",
        ["don't"] = "doesn't",
        ["go"] = "goes",
        ["finish"] = "finishes",
        ["whistle"] = "whistles",
    };

    /// <summary>Those that the texts use. Words like "beat" aren't among them, which may tell of yesterday.</summary>
    private static readonly HashSet<string> Regular =
    [
        "add", "advance", "answer", "ask", "belong", "blink", "bring", "call", "carry", "clean", "close", "collect", "come", "dance", "describe", "drive",
        "eat", "empty", "escape", "fall", "find", "flatten", "forget", "get", "grind", "handle", "hang", "hold", "hum", "keep", "knock", "know", "lead",
        "learn", "leave", "like", "look", "lose", "make", "meet", "need", "outlast", "outwork", "owe", "plan", "play", "practice", "rebound", "receive",
        "regret", "rotate", "rout", "run", "say", "score", "see", "send", "share", "slow", "sound", "squeeze", "stand", "stay", "steal", "survive", "take",
        "trail", "try", "turn", "wake", "walk", "want", "wear", "win", "wrestle",
    ];

    /// <summary>Gives the verb after the token the form that goes with the team.</summary>
    public static string AgreeWith(this string text, string token, SportsTeam team) =>
        (team.Name.Length > 0 && !team.IsCollege()) || !text.Contains(token, StringComparison.Ordinal)
            ? text
            : VerbAfterName().Replace(text, match => match.Groups["name"].Value == token
                ? match.Groups["start"].Value + ToSingular(match.Groups["verb"].Value)
                : match.Value);

    private static string ToSingular(string verb) =>
        Irregular.TryGetValue(verb, out string? singular) ? singular
        : !Regular.Contains(verb) ? verb
        : verb.EndsWith('y') && verb is not ("play" or "say") ? verb[..^1] + "ies"
        : verb + "s";

    /// <summary>In "the fans of TEAM have", "you and TEAM have" and "I saw TEAM win", the verb isn't the team's alone.</summary>
    [GeneratedRegex(
        @"(?<start>(?<!\b(?:of|from|for|with|to|against|by|over|at|(?<!, )and|did|see|seen|saw|watch|watched|let|make|made|help) (?:[Tt]he )?)(?<![A-Z0-9_{])"
        + @"(?<name>[A-Z_]+[0-9]?|\{[01]\}) (?:(?:still|now|just|never|all|already|only) )?)(?<verb>[a-z]+(?:'t)?)\b")]
    private static partial Regex VerbAfterName();
}
