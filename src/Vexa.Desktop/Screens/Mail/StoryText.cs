/*
 * Turns an article's text into controls, one for each paragraph. Set has Cut split the text into
 * paragraphs, then picks the control for each: the first may get an initial, the others become
 * linkable text.
 */
using System.Text.RegularExpressions;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Mail;

/// <summary>The paragraphs of an article.</summary>
internal static partial class StoryText
{
    private const double FontSize = 16;
    private const double LineHeight = 26;

    /// <summary>
    /// Runs lazily, so going through the result twice cuts the text twice and makes new controls.
    /// </summary>
    public static IEnumerable<Control> Set(string text, double fontSize = FontSize, double lineHeight = LineHeight)
    {
        List<string> paragraphs = Cut(text);
        for (int i = 0; i < paragraphs.Count; i++)
        {
            yield return i == 0 && InitialParagraph.Fits(paragraphs[0])
                ? new InitialParagraph(paragraphs[0], fontSize, lineHeight)
                : new LinkableText { Markup = paragraphs[i], FontSize = fontSize, LineHeight = lineHeight };
        }
    }

    /// <summary>Each line is a paragraph, but the lines of a ranking stay together in blocks that a column can hold.</summary>
    private static List<string> Cut(string text)
    {
        const int mostLines = 5;
        List<string> paragraphs = [];
        int lines = 0;
        foreach (string line in text.Replace("<br/>", "\n", StringComparison.Ordinal).Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            lines = Place().IsMatch(line) ? lines + 1 : 0;
            if (lines > 1 && lines % mostLines != 1)
            {
                paragraphs[^1] += "\n" + line;
            }
            else
            {
                paragraphs.Add(line);
            }
        }

        return paragraphs;
    }

    [GeneratedRegex(@"^(<b>)?\d+\. ")]
    private static partial Regex Place();
}
