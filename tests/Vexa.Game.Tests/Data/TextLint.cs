/*
 * Checks one template against the rules of its TextPlace and yields a sentence for each problem.
 * The public overload for a list calls the one for a single template, which joins the findings on
 * words, gender words, braces and tags and adds the template to each. The checks run one after
 * another on the unchanged template, so one fault may be reported by several of them. Tags are
 * looked up in the game's own metadata, so GameAssets must be able to supply it once an expanded
 * template holds a tag.
 */
using System.Text.RegularExpressions;

namespace Vexa.Game.Tests.Data;

/// <summary>Finds what would reach the player's eyes unfinished: in a template, everything that the text engine can't resolve.</summary>
internal static partial class TextLint
{
    /// <summary>
    /// Accepted only where the place has HasGenderWords; elsewhere they are judged like any other
    /// word in capitals.
    /// </summary>
    private static readonly string[] GenderWords =
    [
        BaseProceduralTextEngine.GenderArticleUpperToken,
        BaseProceduralTextEngine.GenderArticleToken,
        BaseProceduralTextEngine.GenderOwningUpperToken,
        BaseProceduralTextEngine.GenderOwningToken,
        BaseProceduralTextEngine.GenderQualifierToken,
    ];

    /// <summary>The problems of a list that texts are drawn from.</summary>
    public static IEnumerable<string> FindProblems(IReadOnlyCollection<string> templates, TextPlace place) =>
        templates.Count == 0 ? ["The list is empty."] : templates.SelectMany(template => FindProblems(template, place));

    /// <summary>One sentence for each problem, with the template.</summary>
    public static IEnumerable<string> FindProblems(string template, TextPlace place) =>
        FindWordProblems(template, place)
            .Concat(GenderWordLint.FindProblems(template))
            .Concat(FindBraceProblems(template, place))
            .Concat(FindTagProblems(template, place))
            .Select(problem => $"{problem}: \"{template}\"");

    private static IEnumerable<string> FindWordProblems(string template, TextPlace place)
    {
        if (string.IsNullOrWhiteSpace(template))
        {
            yield return "The text is empty";
        }

        // Only the first such word is reported. UHEA passes, since HEA has to follow the
        // sentence's start directly, and HERO passes because of the word boundary.
        if (SmallWordAtStart().Match(template) is { Success: true } small)
        {
            yield return $"A sentence begins with {small.Groups["word"].Value}, which is written small";
        }

        string[] names = Split(place.Names);
        // What remains after Except is filled in by no name of this place, so it must be a token
        // that the engine knows everywhere.
        foreach (string word in FindCapitals(template).Except([.. names, .. Split(place.LateNames), .. place.HasGenderWords ? GenderWords : []]))
        {
            // Text that is not expanded never meets the engine, so even the engine's own tokens
            // would be shown as they stand.
            if (!place.IsExpanded || !BaseProceduralTextEngine.AnywhereTokens.Contains(word))
            {
                yield return $"Nothing is filled in for {word}";
            }
            else if (Array.Find(names, word.Contains) is { } part)
            {
                // Names are filled in before expansion. If BIGTEAM were an engine token and TEAM a
                // name, the engine would find BIG and a club's name instead of its token.
                yield return $"{word} is torn apart when {part} is filled in";
            }
        }
    }

    private static IEnumerable<string> FindBraceProblems(string template, TextPlace place)
    {
        // Removes the innermost pairs in one pass, so whatever brace is left was unpaired or
        // nested: {a{b}c} becomes {ac} and is reported.
        if (BracedPart().Replace(template, "").AsSpan().ContainsAny('{', '}'))
        {
            yield return "A brace is open, or stands inside others";
        }

        string[] contents = [.. BracedPart().Matches(template).Select(match => match.Value[1..^1])];
        // A number below Gaps is a gap, anything else counts as a choice. With Gaps at 1, {0} is a
        // gap, while {1} is taken for a choice and later reported for offering none.
        string[] choices = [.. contents.Where(content => !int.TryParse(content, out int gap) || gap >= place.Gaps)];
        // Gaps and choices can't share a template: with Gaps at 1, "{0} {a|b}" has two contents
        // but one choice and is reported. The closer checks of each choice are then skipped.
        if (choices.Length > 0 && (!place.IsExpanded || choices.Length < contents.Length))
        {
            yield return "No choice is made here, and no other gaps are filled";
            yield break;
        }

        foreach (string choice in choices)
        {
            if (!choice.Contains(place.Separator))
            {
                yield return $"{{{choice}}} offers no choice";
            }

            // The pattern lets | through, so it needs its own test where another separator is
            // used. That separator must itself be a character the pattern allows, or each choice
            // using it is reported.
            if (ForbiddenInChoice().Match(choice) is { Success: true } forbidden || (place.Separator != '|' && choice.Contains('|')))
            {
                yield return $"{{{choice}}} holds a character that no choice can";
            }

            // Names, links and dishes are written with any character.
            string[] free = [.. place.AreChoicesFirst ? [] : Split(place.Names), BaseProceduralTextEngine.MealToken];
            // Names are harmless here when choices come first, as the braces are gone by the time
            // they are filled in. The meal token is refused in either case.
            if (FindCapitals(choice).Intersect(free).FirstOrDefault() is { } name)
            {
                yield return $"{name} can't stand inside a choice";
            }
        }
    }

    private static IEnumerable<string> FindTagProblems(string template, TextPlace place)
    {
        // Tag() is case-sensitive and this search for "(if:" is not, so a condition in the wrong
        // case is left over and reported.
        string rest = Tag().Replace(template, "");
        if (rest.AsSpan().ContainsAny('[', ']') || rest.Contains("(if:", StringComparison.OrdinalIgnoreCase))
        {
            yield return "A tag is malformed, or touches the word before it";
        }

        foreach (Match tag in Tag().Matches(template))
        {
            if (!place.IsExpanded || !IsKnown(tag))
            {
                yield return $"{tag.Value} means nothing here";
            }
        }
    }

    /// <summary>
    /// Each alternative of Tag() fills just one of the three groups, and the group that succeeded
    /// decides where the tag is looked up.
    /// </summary>
    private static bool IsKnown(Match tag)
    {
        ProceduralTextMetadata words = GameAssets.Get<ProceduralTextMetadata>();
        if (tag.Groups["synonym"] is { Success: true } synonym)
        {
            return words.GetSynonymForToken(synonym.Value) is not null;
        }

        // A producer's name must match the enum in case and be of interest to the NPC producer. An
        // NPC tag may be in any case, but None is refused.
        return tag.Groups["producer"] is { Success: true } producer
            ? Enum.TryParse(producer.Value, out BaseTextProducer.ContextType kind) && words.NpcTextProducer.IsInterestedInContext(kind)
            : Enum.TryParse(tag.Groups["npcTag"].Value, ignoreCase: true, out Npc.NpcTag npcTag) && npcTag != Npc.NpcTag.None;
    }

    private static IEnumerable<string> FindCapitals(string text) => Capitals().Matches(text).Select(match => match.Value).Distinct();

    private static string[] Split(string tokens) => tokens.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// Needs two characters or more, so a lone "A" or "I" is no token. There is no word boundary:
    /// the USA in "USAs" is found too.
    /// </summary>
    [GeneratedRegex("[A-Z][A-Z0-9_]*[A-Z0-9]")]
    private static partial Regex Capitals();

    [GeneratedRegex(@"(?:^|[.?!] )(?<word>HEA|OWN|HER)\b")]
    private static partial Regex SmallWordAtStart();

    [GeneratedRegex("{[^{}]*}")]
    private static partial Regex BracedPart();

    [GeneratedRegex(@"[^0-9a-zA-Z,.?&|'\- ]")]
    private static partial Regex ForbiddenInChoice();

    /// <summary>
    /// The lookbehind belongs to the synonym alone: in "very[syn:big]" the tag isn't matched, its
    /// brackets stay behind and FindTagProblems reports them.
    /// </summary>
    [GeneratedRegex(@"(?<![0-9a-zA-Z:])\[syn:(?<synonym>[0-9a-zA-Z]+)\]|\[producer:(?<producer>[a-zA-Z]+)\]|\(if:npc_tag=(?<npcTag>[a-zA-Z]+) then=[0-9a-zA-Z,_ ]+\)")]
    private static partial Regex Tag();
}
