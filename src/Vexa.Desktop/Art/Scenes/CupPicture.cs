using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A cup whose handles are the ways of the four semifinalists; who is out has a dark one.</summary>
/// <param name="IsTopLeftOut">Of the first semifinal's first team.</param>
/// <param name="IsBottomLeftOut">Of its opponent.</param>
/// <param name="IsTopRightOut">Of the second semifinal's first team.</param>
/// <param name="IsBottomRightOut">Of its opponent.</param>
public sealed record CupPicture(bool IsTopLeftOut, bool IsBottomLeftOut, bool IsTopRightOut, bool IsBottomRightOut) : Picture
{
    private const string Drawing = "cup.draw";
    private const double Dark = 0.56;
    private const double LitLeft = -0.12;
    private const double LitRight = 0.16;

    /// <summary>The lines of the handles among the drawing's layers, each over its own edge.</summary>
    private const int BottomLeft = 1;
    private const int TopLeft = 3;
    private const int BottomRight = 5;
    private const int TopRight = 7;

    public override Size Frame => new ScenePicture(Drawing, default, default).Frame;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        SceneArt.Drawing drawing = SceneArt.Get(Drawing);
        SceneArt.Layer[] layers = [.. drawing.Layers];
        Light(TopLeft, IsTopLeftOut, LitLeft);
        Light(BottomLeft, IsBottomLeftOut, LitLeft);
        Light(TopRight, IsTopRightOut, LitRight);
        Light(BottomRight, IsBottomRightOut, LitRight);
        canvas.Translate(-drawing.ViewBox[0], -drawing.ViewBox[1]);
        new ScenePicture(Drawing, Look.HouseColor, Tones.Paper).DrawLayers(canvas, layers);

        void Light(int layer, bool isOut, double lit) => layers[layer] = layers[layer] with { Shade = isOut ? Dark : lit };
    }
}
