using System.Globalization;
using System.Text.Json.Serialization;

namespace Vexa.Game.Core;

/// <summary>A colour with channels from 0 to 1. JSON writes it as "#RRGGBB".</summary>
[SavedRecord]
[JsonConverter(typeof(GameColorJsonConverter))]
public readonly record struct GameColor(float R, float G, float B, float A = 1)
{
    public string ToHexRgb() => $"{ToByte(R):X2}{ToByte(G):X2}{ToByte(B):X2}";

    /// <summary>Reads "#RRGGBB", with or without the "#"; anything else gives nothing.</summary>
    public static GameColor? FromHex(string? code)
    {
        string digits = code?.TrimStart('#') ?? "";
        return digits.Length == 6 && int.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out int rgb)
            ? new GameColor((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f)
            : null;
    }

    private static int ToByte(float channel) => (int)MathF.Round(Math.Clamp(channel, 0, 1) * 255);
}
