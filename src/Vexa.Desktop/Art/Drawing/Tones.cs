using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Colours made from other colours.</summary>
public static class Tones
{
    public static readonly Color Paper = Color.FromRgb(0xF8, 0xF4, 0xEC);

    /// <summary>What is written on it.</summary>
    public static readonly Color Print = Color.FromRgb(0x12, 0x16, 0x1C);

    public static readonly Color Gold = Color.FromRgb(0xE8, 0xB9, 0x44);

    /// <summary>Of a ball.</summary>
    public static readonly Color Leather = Color.FromRgb(0xF0, 0x8A, 0x4B);

    public static readonly Color Steel = Color.FromRgb(0x8E, 0x98, 0xA6);

    private static readonly Color Coal = Color.FromRgb(0x2B, 0x2D, 0x34);
    private static readonly Color GreyWall = Color.FromRgb(0x3B, 0x42, 0x4F);

    /// <summary>A whole page of a team whose colour is none for walls.</summary>
    public static readonly Color GreyGround = Mix(GreyWall, Colors.Black, 0.4);

    /// <summary>Whether large areas can wear the colour. On yellow, white or black ones nobody could be seen.</summary>
    public static bool IsForWalls(Color team) => AccentColors.Contrast(Colors.White, team) is >= 3 and <= 13;

    /// <summary>What the walls of a team's halls wear.</summary>
    public static Color Wall(Color team) => IsForWalls(team) ? team : GreyWall;

    /// <summary>
    /// Basketballs and their rims have the team's second colour, unless it is pale, dark or grey: nobody would take them for any. For yellow, white and
    /// black clubs they are of leather, too.
    /// </summary>
    public static Color Ball(Color first, Color second) =>
        IsForWalls(first) && second.ToHsl() is { L: >= 0.35 and < 0.7, S: >= 0.15 } ? second : Leather;

    /// <summary>The edges of a large area in a team's first colour: its second one, or a dark one where nobody could tell them apart.</summary>
    public static Color Trim(EmblemDesign design) => AccentColors.Contrast(design.First, design.Second) < 1.4 ? Coal : design.Second;

    /// <summary>What can be read on a large area of the given colour.</summary>
    public static Color WriteOn(Color ground) => AccentColors.Contrast(Colors.White, ground) >= 3 ? Colors.White : Print;

    public static Color Mix(Color from, Color to, double share) =>
        Color.FromRgb(Blend(from.R, to.R, share), Blend(from.G, to.G, share), Blend(from.B, to.B, share));

    /// <summary>The same hue, at most as strong as <paramref name="saturation"/>, with the given lightness.</summary>
    public static Color Tone(this Color color, double saturation, double lightness)
    {
        HslColor hsl = color.ToHsl();
        return new HslColor(1, hsl.H, Math.Min(hsl.S, saturation), lightness).ToRgb();
    }

    public static SKColor ToSkia(this Color color) => new(color.R, color.G, color.B, color.A);

    /// <summary>The nearly black line colour that belongs to a team's colour.</summary>
    public static Color Outline(Color team) => team.Tone(0.55, 0.10);

    /// <summary>The index of the colour that is most like the given one.</summary>
    public static int FindNearest(Color color, IReadOnlyList<Color> choices) =>
        Enumerable.Range(0, choices.Count).MinBy(i => Math.Pow(color.R - choices[i].R, 2) + Math.Pow(color.G - choices[i].G, 2) + Math.Pow(color.B - choices[i].B, 2));

    private static byte Blend(byte from, byte to, double share) => (byte)Math.Round(from + (to - from) * share);
}
