using System.Buffers;
using System.Text.RegularExpressions;

namespace Vexa.Game.Narrative;

/// <summary>
/// Puts names into a template so that nothing that happens to the text afterwards can change them: without that, a HERNANDEZ who
/// writes himself in capitals would end as a "himNANDEZ". Until the text is finished, a name's capitals and brackets are kept as
/// characters that no token, pattern or user has.
/// </summary>
public static partial class TextNames
{
    private const string Telling = "ABCDEFGHIJKLMNOPQRSTUVWXYZ[](){}";
    private const char FirstOfPrivateUse = '\uE000';

    private static readonly SearchValues<char> TellingCharacters = SearchValues.Create(Telling);
    private static readonly SearchValues<char> HiddenCharacters = SearchValues.Create([.. Telling.Select(Hide)]);

    /// <summary>
    /// Replaces a token by a name, a link or anything else that must stay as it is. For texts that are expanded afterwards, which
    /// shows the names again; any other text needs <see cref="ShowNames"/>.
    /// </summary>
    public static string PutName(this string text, string token, string? name)
    {
        if (!text.Contains(token, StringComparison.Ordinal))
        {
            return text;
        }

        string shown = (name ?? "").AsName();
        string fitting = text.FitArticle(token, name ?? "");

        // The period of a "Jr." ends a sentence, too.
        return (EndsWithPeriod().IsMatch(shown) ? fitting.Replace(token + ".", shown, StringComparison.Ordinal) : fitting)
            .Replace(token, shown, StringComparison.Ordinal);
    }

    /// <summary>The name as <see cref="PutName"/> puts it, to write before or after a template.</summary>
    public static string AsName(this string name) => Swap(name, TellingCharacters, Hide);

    public static string ShowNames(this string text) => Swap(text, HiddenCharacters, character => (char)(character - FirstOfPrivateUse));

    private static char Hide(char character) => (char)(character + FirstOfPrivateUse);

    private static string Swap(string text, SearchValues<char> characters, Func<char, char> swap) => text.AsSpan().ContainsAny(characters)
        ? string.Create(text.Length, (text, characters, swap), static (result, source) =>
        {
            for (int i = 0; i < result.Length; i++)
            {
                char character = source.text[i];
                result[i] = source.characters.Contains(character) ? source.swap(character) : character;
            }
        })
        : text;

    /// <summary>Also within bold type or a link.</summary>
    [GeneratedRegex(@"\.(?:</[^>]*>)*$")]
    private static partial Regex EndsWithPeriod();
}
