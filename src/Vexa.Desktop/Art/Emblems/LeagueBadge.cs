using System.Globalization;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The badge of an online league: its first letter on its colour.</summary>
/// <param name="League">0 is the lowest.</param>
/// <param name="Letter">In the player's language.</param>
public sealed record LeagueBadge(int League, string Letter) : Picture
{
    private const float LetterSize = 60;
    private const double LeastContrast = 3;

    private static readonly Color[] Colors = [.. new[] { "#7C8798", "#5B8DEF", "#8E5BE0", "#E8B944", "#CFE3EA" }.Select(Color.Parse)];
    private static readonly SKPath Shape = SKPath.ParseSvgPathData("M60 0L112.8 30V90L60 120L7.2 90V30Z");

    /// <summary>Unknown leagues look like the lowest.</summary>
    public static Color GetColor(int league) => Colors.ElementAtOrDefault(league) is { A: > 0 } color ? color : Colors[0];

    /// <param name="league">0 is the lowest.</param>
    /// <param name="name">As the player reads it.</param>
    public static LeagueBadge Of(int league, string name) => new(league, name.Length == 0 ? "" : StringInfo.GetNextTextElement(name));

    public override void Draw(SKCanvas canvas, double pixels)
    {
        Color ground = GetColor(League);
        using Ink ink = new(canvas, RightHalf);
        ink.Fill(Shape, ground, Tones.Mix(ground, Avalonia.Media.Colors.Black, 0.2));
        using SKFont font = new(Lettering.Heavy, LetterSize);
        using SKPath letter = font.GetTextPath(Letter, new SKPoint(60 - font.MeasureText(Letter) / 2, 60 + LetterSize * 0.3635f));
        ink.Fill(letter, AccentColors.Contrast(ground, Avalonia.Media.Colors.White) > LeastContrast ? Avalonia.Media.Colors.White : Tones.Print);
    }
}
