using Avalonia.Media;

namespace Vexa.Desktop.Theme;

/// <summary>
/// What the interface makes of a team's colour, so that any colour stays readable: <see cref="Fill"/> for buttons with text in
/// <see cref="On"/>, <see cref="Text"/> for links and selected icons, <see cref="Mark"/> for bars and lines, <see cref="Deep"/>
/// for large areas under white text.
/// </summary>
public sealed record AccentColors(Color Fill, Color On, Color Text, Color Mark, Color Deep)
{
    private const double TextContrast = 4.8;
    private const double MarkContrast = 3.1;
    private const double DeepContrast = 8;
    private const double GreyMarkContrast = 8;
    private const double FillContrast = 4.5;
    private const double WhiteTextLimit = 3;
    private const double DarkFillContrast = 1.9;
    private const double LightFillContrast = 1.5;

    /// <summary>The difference between the strongest and the weakest channel below which a colour counts as grey.</summary>
    private const double LeastColor = 0.12;

    private static readonly Color Ink = Color.FromRgb(0x12, 0x16, 0x1C);

    private static readonly Color DarkGround = Color.FromRgb(0x25, 0x2A, 0x32);
    private static readonly Color LightGround = Color.FromRgb(0xE6, 0xE9, 0xEE);

    public static AccentColors Of(Color team, bool isDark)
    {
        Color ground = isDark ? DarkGround : LightGround;
        int away = isDark ? 1 : -1;
        (Color fill, Color on) = GetFill(team, isDark);
        return new AccentColors(
            fill,
            on,
            Shift(team, ground, TextContrast, away),
            Shift(team, ground, MarkContrast, away),
            Shift(team, Colors.White, DeepContrast, -1));
    }

    /// <summary>The same for what is pressed, read and chosen. In grey it would look as if it were switched off.</summary>
    public static AccentColors OfControls(Color team, bool isDark)
    {
        AccentColors colors = Of(team, isDark);
        if (!IsGrey(team))
        {
            return colors;
        }

        (Color strong, Color on) = isDark ? (Colors.White, Ink) : (Ink, Colors.White);
        Color mark = isDark ? Shift(team, DarkGround, GreyMarkContrast, 1) : Shift(team, LightGround, GreyMarkContrast, -1);
        return colors with { Fill = strong, On = on, Text = strong, Mark = mark };
    }

    /// <summary>Whether a team's colour has no hue to speak of.</summary>
    public static bool IsGrey(Color team) => GetStrength(team) < LeastColor;

    /// <summary>The WCAG contrast ratio of two colours, from 1 to 21.</summary>
    public static double Contrast(Color first, Color second)
    {
        double one = Luminance(first);
        double other = Luminance(second);
        return (Math.Max(one, other) + 0.05) / (Math.Min(one, other) + 0.05);
    }

    /// <summary>The colour, as much lighter as text needs on a team's deep ground.</summary>
    public static Color ForTextOnDeep(Color color, Color team) => Shift(color, Shift(team, Colors.White, DeepContrast, -1), TextContrast, 1);

    private static (Color Fill, Color On) GetFill(Color team, bool isDark)
    {
        bool isUnderWhite = Contrast(Colors.White, team) >= WhiteTextLimit;
        Color on = isUnderWhite ? Colors.White : Colors.Black;
        Color fill = isUnderWhite ? Shift(team, Colors.White, FillContrast, -1) : team;
        fill = isDark ? Shift(fill, DarkGround, DarkFillContrast, 1) : Shift(fill, Colors.White, LightFillContrast, -1);
        if (Contrast(on, fill) < FillContrast)
        {
            on = on == Colors.White ? Colors.Black : Colors.White;
        }

        return (fill, on);
    }

    /// <summary>Lightens or darkens a colour by hundredths until it stands out enough from the ground.</summary>
    private static Color Shift(Color color, Color ground, double target, int direction)
    {
        HslColor hsl = color.ToHsl();
        double saturation = Math.Min(hsl.S, Math.Min(0.9, 3 * GetStrength(color)));
        double lightness = hsl.L;
        Color result = color;
        while (Contrast(result, ground) < target && (direction > 0 ? lightness < 1 : lightness > 0))
        {
            lightness = Math.Clamp(lightness + direction * 0.01, 0, 1);
            result = FromHsl(hsl.H, saturation, lightness);
        }

        return result;
    }

    private static double GetStrength(Color color) =>
        (Math.Max(color.R, Math.Max(color.G, color.B)) - Math.Min(color.R, Math.Min(color.G, color.B))) / 255.0;

    private static Color FromHsl(double hue, double saturation, double lightness)
    {
        double amplitude = saturation * Math.Min(lightness, 1 - lightness);
        return Color.FromRgb(Channel(0), Channel(8), Channel(4));

        byte Channel(int offset)
        {
            double position = (offset + hue / 30) % 12;
            double value = lightness - amplitude * Math.Max(-1, Math.Min(Math.Min(position - 3, 9 - position), 1));
            return (byte)Math.Round(value * 255, MidpointRounding.AwayFromZero);
        }
    }

    private static double Luminance(Color color) =>
        0.2126 * Linear(color.R) + 0.7152 * Linear(color.G) + 0.0722 * Linear(color.B);

    private static double Linear(byte channel)
    {
        double value = channel / 255.0;
        return value <= 0.04045 ? value / 12.92 : Math.Pow((value + 0.055) / 1.055, 2.4);
    }
}
