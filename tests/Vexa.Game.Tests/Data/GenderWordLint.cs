using System.Text.RegularExpressions;

namespace Vexa.Game.Tests.Data;

/// <summary>English has one "her" for "him" and for "his", so a template can read well of a woman and badly of a man. This finds HER where OWN belongs, and the other way round.</summary>
internal static partial class GenderWordLint
{
    /// <summary>Verbs that take a person and something more: "owed HER money", "saw HER score".</summary>
    private static readonly HashSet<string> verbsWithTwo =
    [
        .. ("ask asked bring brought buy bought call called caught charge cost find found gave get give got hear heard help helped keep kept let lets made make owe owed paid pay "
            + "prove proved saw see seen send sent taught teach tell told watch watched").Split(' '),
    ];

    /// <summary>What can follow "him" after any other word.</summary>
    private static readonly HashSet<string> wordsAfterHim =
    [
        .. ("a about across after afterward again alone all and another any anything anyway are around as at away back because before behind but by came did do does down either even ever every "
            + "everything first for free from gently had has her here his home how if in instead into is its just keeps left less like more most my near next no nothing now of off on once one only or our out "
            + "outside over properly right see since so some somebody something than that the their then there these this those through to today together tomorrow tonight too twice under until up "
            + "was well were what when where while who why with within without yesterday yet you your two three four five six seven eight nine ten twenty thirty forty").Split(' '),
    ];

    public static IEnumerable<string> FindProblems(string template)
    {
        foreach (Match her in HerBeforeWord().Matches(template))
        {
            string next = her.Groups["next"].Value;
            if (!wordsAfterHim.Contains(next) && !verbsWithTwo.Contains(her.Groups["before"].Value.ToLowerInvariant()))
            {
                yield return $"HER {next} reads as \"him {next}\" when it's a man; what is his is OWN";
            }
        }

        if (OwnAtEnd().IsMatch(template))
        {
            yield return "OWN stands before nothing, where a woman's would be \"hers\"";
        }
    }

    [GeneratedRegex(@"(?<before>\w*)\W*\bHER (?<next>[a-z]+)")]
    private static partial Regex HerBeforeWord();

    [GeneratedRegex(@"\bU?OWN\b(?! [\w{\[])")]
    private static partial Regex OwnAtEnd();
}
