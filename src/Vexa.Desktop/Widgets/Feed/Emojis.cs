using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Vexa.Desktop.Widgets;

/// <summary>Posts may write emojis by number, as in "&amp;#128525", and break lines, which a short post has no room for.</summary>
internal static partial class Emojis
{
    public static string ReplaceEmojis(string text) =>
        Break().Replace(Entity().Replace(text, match => Decode(match) is { } code && Rune.TryCreate(code, out Rune emoji) ? emoji.ToString() : match.Value), "");

    private static int? Decode(Match entity)
    {
        Group hex = entity.Groups["hex"];
        return int.TryParse(
            hex.Success ? hex.Value : entity.Groups["number"].Value,
            hex.Success ? NumberStyles.HexNumber : NumberStyles.None,
            CultureInfo.InvariantCulture,
            out int code) ? code : null;
    }

    /// <summary>Old texts write hexadecimal numbers without the x.</summary>
    [GeneratedRegex("&#(?:[xX]?(?<hex>1[fF][0-9a-fA-F]{3})(?![0-9a-fA-F])|(?<number>[0-9]{4,7}));?")]
    private static partial Regex Entity();

    [GeneratedRegex("<br ?/?>")]
    private static partial Regex Break();
}
