using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A jersey on a washing line.</summary>
/// <param name="Jersey">With a score for a number.</param>
/// <param name="PegScale">Pegs are as large as pegs, however small the jersey is drawn.</param>
public sealed record HungJerseyPicture(JerseyPicture Jersey, float PegScale) : Picture
{
    /// <summary>How far the pegs stand out above it.</summary>
    public const double Above = 14;

    private const float MiddleX = 90;
    private const float Strap = 52;

    public override Size Frame => new(Jersey.Frame.Width, Jersey.Frame.Height + Above);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        DrawPart(canvas, pixels, Jersey, 0, (float)Above);
        ScenePicture peg = new("laundry.peg", Jersey.Base, Jersey.Accent);
        foreach (float strap in new[] { MiddleX - Strap, MiddleX + Strap })
        {
            DrawPart(canvas, pixels, peg, strap - (float)peg.Frame.Width * PegScale / 2, (float)Above - 8 * PegScale, PegScale);
        }
    }
}
