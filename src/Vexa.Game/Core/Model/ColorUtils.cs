namespace Vexa.Game.Core;

/// <summary>Colours as texts write them, and the arithmetic that widgets do with them.</summary>
public static class ColorUtils
{
    private const double VeryDarkLimit = 0.375;
    private const float RescueFactor = 0.5f;

    private static readonly GameColor White = new(1, 1, 1);

    /// <summary>Reads "#RGB", "#RGBA", "#RRGGBB", "#RRGGBBAA" or a colour's name; white when the text names no colour.</summary>
    public static GameColor ParseColor(string? text)
    {
        string digits = text?.TrimStart('#') ?? "";
        if (digits.Length is 3 or 4)
        {
            digits = string.Concat(digits.Select(digit => $"{digit}{digit}"));
        }

        if (GameColor.FromHex(digits) is { } color)
        {
            return color;
        }

        if (digits.Length == 8 && GameColor.FromHex(digits[..6]) is { } opaque && GameColor.FromHex(digits[6..] + "0000") is { } alpha)
        {
            return opaque with { A = alpha.R };
        }

        System.Drawing.Color named = System.Drawing.Color.FromName(text ?? "");
        return named.IsKnownColor ? new GameColor(named.R / 255f, named.G / 255f, named.B / 255f) : White;
    }

    public static bool IsColorVeryDark(GameColor color) => 0.2126 * color.R + 0.7152 * color.G + 0.0722 * color.B < VeryDarkLimit;

    /// <summary>With <paramref name="mayLighten"/> a colour that is very dark already becomes lighter instead.</summary>
    public static GameColor Darker(GameColor color, float factor, bool mayLighten) => mayLighten && IsColorVeryDark(color)
        ? Lighter(color, RescueFactor, true)
        : new GameColor(color.R * factor, color.G * factor, color.B * factor);

    /// <summary>With <paramref name="avoidVeryDark"/> a colour that stays very dark becomes white.</summary>
    public static GameColor Lighter(GameColor color, float factor, bool avoidVeryDark)
    {
        GameColor lighter = new(color.R * (1 + factor), color.G * (1 + factor), color.B * (1 + factor));
        return avoidVeryDark && IsColorVeryDark(lighter) ? White : lighter;
    }
}
