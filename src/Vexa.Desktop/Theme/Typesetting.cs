using System.Text.RegularExpressions;

namespace Vexa.Desktop.Theme;

/// <summary>What a typesetter does to a text before it is shown.</summary>
public static partial class Typesetting
{
    /// <summary>Shorter texts stand in one line.</summary>
    private const int ShortestParagraph = 24;

    /// <summary>Keeps the last words of each paragraph together, so that none ends with a line of one short word.</summary>
    public static string WithoutWidow(this string text) => text.Length < ShortestParagraph ? text : LastBlanks().Replace(text, "\u00A0");

    [GeneratedRegex(@"(?<=\S) (?=[^\r\n<>]{1,7}\r?$)", RegexOptions.Multiline)]
    private static partial Regex LastBlanks();
}
