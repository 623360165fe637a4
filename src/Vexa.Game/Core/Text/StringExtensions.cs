using System.Globalization;

namespace Vexa.Game.Core;

public static class StringExtensions
{
    /// <summary>Invisible, and forbids a line break; after a "&lt;" it makes a tag plain text.</summary>
    private const string WordJoiner = "\u2060";

    public static bool IsNotEmpty(this string? text) => !string.IsNullOrEmpty(text);

    /// <summary>0 for a missing or empty text; a text that is no integer is an error.</summary>
    public static int ToInt(this string? text) => string.IsNullOrEmpty(text) ? 0 : int.Parse(text, CultureInfo.InvariantCulture);

    public static string UcFirst(this string? text) => string.IsNullOrEmpty(text) ? "" : char.ToUpper(text[0], CultureInfo.CurrentCulture) + text[1..];

    public static string LcFirst(this string? text) => string.IsNullOrEmpty(text) ? "" : char.ToLower(text[0], CultureInfo.CurrentCulture) + text[1..];

    /// <summary>"Zebras" for a team that calls itself "The Zebras", where a text has an article of its own.</summary>
    public static string WithoutArticle(this string name) =>
        name.StartsWith("The ", StringComparison.OrdinalIgnoreCase) && name.Length > "The ".Length ? name["The ".Length..] : name;

    public static string ReplaceFirst(this string text, string search, string replace)
    {
        int place = text.IndexOf(search, StringComparison.Ordinal);
        return place < 0 ? text : text.Remove(place, search.Length).Insert(place, replace);
    }

    /// <summary>Puts a text in the place of up to <paramref name="length"/> characters.</summary>
    public static string ReplaceRange(this string text, int index, int length, string replace) =>
        text.Remove(index, Math.Min(length, text.Length - index)).Insert(index, replace);

    public static string Bold(this string text) => $"<b>{text}</b>";

    /// <summary>Keeps a typed or imported name from acting as rich text: it reads the same, but none of its tags works.</summary>
    public static string EscapeTags(this string text) => text.Replace("<", "<" + WordJoiner, StringComparison.Ordinal);

    public static string FromHtml(this string text) => text.Replace("<br/>", Environment.NewLine, StringComparison.Ordinal);
}
