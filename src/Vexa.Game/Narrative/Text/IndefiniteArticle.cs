using System.Text.RegularExpressions;

namespace Vexa.Game.Narrative;

/// <summary>Templates say "a PARK"; in Salt Lake that is an Arrows Stadium.</summary>
internal static partial class IndefiniteArticle
{
    /// <summary>"a" or "an", as the word is spoken: "an Arrows jersey", "a Union Hall", "an 18-9 quarter".</summary>
    public static string For(string word) => BeginsWithVowel().IsMatch(word) ? "an" : "a";

    /// <summary>Gives the article before the token the form that goes with the word that will stand there.</summary>
    public static string FitArticle(this string text, string token, string word) => ArticleBeforeToken().Replace(
        text,
        match => match.Groups["token"].Value == token ? match.Value[0] + For(word)[1..] + " " : match.Value);

    [GeneratedRegex(@"\b[Aa]n? (?=(?<token>[A-Z][A-Z0-9_]+|\{[0-9]\}))")]
    private static partial Regex ArticleBeforeToken();

    /// <summary>"One" and "Union" begin with a consonant that nobody writes, and eight, eleven and eighteen with a vowel.</summary>
    [GeneratedRegex(@"^(?:[ai]|e(?!u)|o(?!ne\b)|u(?!ni|s[aeiu]|t[aeio])|8|1[18]\b)", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex BeginsWithVowel();
}
