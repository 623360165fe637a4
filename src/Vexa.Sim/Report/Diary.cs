/*
 * Turns a career's texts into one string with a heading for each day, stripping tags and wrapping
 * lines. Write goes through the texts in the order given and sends each through ToPlainText, then
 * each of its lines through AppendWrapped. A heading appears when the day differs from that of the
 * text before, so texts of one day have to stand together.
 */
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Vexa.Sim;

/// <summary>The career's texts as one plain text that can be read like a book.</summary>
public static partial class Diary
{
    private const int LineLength = 110;
    private const string Indent = "    ";

    public static string Write(IReadOnlyList<TextReport> texts)
    {
        StringBuilder diary = new();
        Moment? day = null;
        foreach (TextReport text in texts)
        {
            if (text.When != day)
            {
                day = text.When;
                diary.Append(CultureInfo.InvariantCulture, $"\n======== Year {text.When.Year}, {text.When.Phase}, day {text.When.Day} ========\n");
            }

            string title = text.Title.Length == 0 ? "" : $" \"{text.Title}\"";
            diary.Append(CultureInfo.InvariantCulture, $"\n[{text.Kind}] {text.Author}{title}\n");
            foreach (string line in ToPlainText(text.Text).Split('\n'))
            {
                AppendWrapped(diary, line);
            }
        }

        return diary.ToString();
    }

    /// <summary>
    /// Line endings are made uniform here, because Write splits at \n only.
    /// </summary>
    private static string ToPlainText(string text) => Tag().Replace(text.FromHtml().ReplaceLineEndings("\n"), "").Trim();

    private static void AppendWrapped(StringBuilder diary, string line)
    {
        int length = 0;
        foreach (string word in line.Split(' '))
        {
            // The length counts a space after each word but not the indent. At 100, a word of 9
            // letters still fits and one of 10 starts a new line; a longer word than a line holds
            // is never cut.
            bool isNewLine = length == 0 || length + word.Length >= LineLength;
            diary.Append(isNewLine ? (length == 0 ? Indent : "\n" + Indent) : " ").Append(word);
            length = (isNewLine ? 0 : length) + word.Length + 1;
        }

        diary.Append('\n');
    }

    /// <summary>
    /// Only tags that start with a small letter match, so "&lt;b&gt;" goes and "&lt;3" stays.
    /// </summary>
    [GeneratedRegex("</?[a-z][^>]*>")]
    private static partial Regex Tag();
}
