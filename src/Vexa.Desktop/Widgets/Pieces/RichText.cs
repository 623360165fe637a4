using System.Text.RegularExpressions;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>
/// The few tags that the game's own texts carry: b, i, color=#RRGGBB, link=player/ID and br. A bracket that opens no such tag is an ordinary
/// character.
/// </summary>
internal static partial class RichText
{
    /// <summary>Cuts a text into pieces that look the same throughout.</summary>
    public static List<Piece> Parse(string text)
    {
        List<Piece> pieces = [];
        Piece style = new("", false, false, null, null);
        int end = 0;
        foreach (Match tag in Tag().Matches(text))
        {
            Add(text[end..tag.Index]);
            end = tag.Index + tag.Length;
            bool opens = !tag.Groups["close"].Success;
            string value = tag.Groups["value"].Value;
            switch (tag.Groups["name"].Value)
            {
                case "b":
                    style = style with { IsBold = opens };
                    break;
                case "i":
                    style = style with { IsItalic = opens };
                    break;
                case "color":
                    style = style with { Color = opens && Color.TryParse(value, out Color color) ? color : null };
                    break;
                case "link":
                    style = style with { Link = opens ? value : null };
                    break;
                default:
                    Add("\n");
                    break;
            }
        }

        Add(text[end..]);
        return pieces;

        void Add(string part)
        {
            if (part.Length > 0)
            {
                pieces.Add(style with { Text = part });
            }
        }
    }

    /// <summary>The text without its tags.</summary>
    public static string GetWords(string text) => string.Concat(Parse(text).Select(piece => piece.Text));

    /// <summary>Cuts a text in two after so many visible characters. What is emphasised or linked there stays so on both sides.</summary>
    public static (string First, string Second) Split(string text, int position)
    {
        Stack<Match> open = [];
        int shown = 0, end = 0;
        foreach (Match tag in Tag().Matches(text))
        {
            if (shown + tag.Index - end >= position)
            {
                break;
            }

            shown += tag.Index - end;
            end = tag.Index + tag.Length;
            if (tag.Groups["name"].Value.Length == 0)
            {
                shown++;
            }
            else if (tag.Groups["close"].Success)
            {
                open.TryPop(out _);
            }
            else
            {
                open.Push(tag);
            }
        }

        int cut = Math.Min(text.Length, end + position - shown);
        string closing = string.Concat(open.Select(tag => $"</{tag.Groups["name"].Value}>"));
        string opening = string.Concat(open.Reverse().Select(tag => tag.Value));
        return (text[..cut] + closing, opening + text[cut..]);
    }

    [GeneratedRegex("""<(?:(?<close>/)?(?<name>b|i|color|link)(?:="?(?<value>[^<>"]*)"?)?|(?<name>br) ?/?)>""")]
    private static partial Regex Tag();

    public sealed record Piece(string Text, bool IsBold, bool IsItalic, Color? Color, string? Link);
}
