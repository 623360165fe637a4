using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Something that is only sketched in chalk so far: the lines where its colours meet.</summary>
public sealed record SketchPicture(Picture Model) : Picture
{
    private const float ChalkWidth = 0.5f;

    /// <summary>Leaves nothing of an even area.</summary>
    private static readonly float[] Edges = [-1, -1, -1, -1, 8, -1, -1, -1, -1];

    public override Size Frame => Model.Frame;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        float[] chalk = [0, 0, 0, 0, Tones.Paper.R / 255f, 0, 0, 0, 0, Tones.Paper.G / 255f, 0, 0, 0, 0, Tones.Paper.B / 255f, 1, 1, 1, 0, 0];
        using SKImageFilter edges = SKImageFilter.CreateMatrixConvolution(new SKSizeI(3, 3), Edges, 1, 0, new SKPointI(1, 1), SKShaderTileMode.Decal, false);
        using SKColorFilter color = SKColorFilter.CreateColorMatrix(chalk);
        using SKImageFilter lines = SKImageFilter.CreateColorFilter(color, edges);
        using SKImageFilter thick = SKImageFilter.CreateDilate(ChalkWidth, ChalkWidth, lines);
        using SKPaint paint = new() { ImageFilter = thick };
        canvas.SaveLayer(paint);
        Model.Draw(canvas, pixels);
        canvas.Restore();
    }
}
