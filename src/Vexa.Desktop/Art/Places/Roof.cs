using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The pedestal on the food shop's roof, for a drawing of 200 by 200 that stands on a line of its own.</summary>
internal static class Roof
{
    public const float Scale = 0.38f;

    private const float Middle = 4.8f;
    private const float Top = -55;
    private const float DrawingMiddle = 100;
    private const float DrawingLine = 172;

    /// <summary>What is drawn next stands up there.</summary>
    public static void ClimbUp(SKCanvas canvas)
    {
        canvas.Translate(Middle - DrawingMiddle * Scale, Top - DrawingLine * Scale);
        canvas.Scale(Scale);
    }
}
