using System.Text.RegularExpressions;

namespace Vexa.Desktop.Theme;

/// <summary>What a typesetter does to a text before it is shown.</summary>
public static partial class Typesetting
{
    /// <summary>Shorter texts stand in one line.</summary>
    private const int ShortestParagraph = 24;

    /// <summary>Keeps a short last word beside the one before it, so that no paragraph ends with a line of one word.</summary>
    public static string WithoutWidow(this string text) => text.Length < ShortestParagraph ? text : LastBlank().Replace(text, "\u00A0");

    [GeneratedRegex(@"(?<=\S) (?=[^\s<>]{1,11}\r?$)", RegexOptions.Multiline)]
    private static partial Regex LastBlank();
}
