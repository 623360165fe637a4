using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A scenario as a snow globe: what falls in it is its problem.</summary>
/// <param name="Scene">What is in it. What falls is marked there as one of three pieces, which fall one after the other.</param>
/// <param name="First">The club's colours.</param>
public sealed record GlobePicture(string Scene, Color First, Color Second) : Picture
{
    /// <summary>How many pieces fall.</summary>
    public const int Pieces = 3;

    /// <summary>Only this piece, only what stands for 0, and everything behind the glass when it isn't said.</summary>
    public int? Piece { get; init; }

    public override Size Frame => new(200, 236);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        ScenePicture inside = new(Scene, First, Second);
        if (Piece is not { } piece)
        {
            DrawPart(canvas, pixels, inside, 0, 0);
            DrawPart(canvas, pixels, new ScenePicture("globe.over", First, Second), 0, 0);
            return;
        }

        string? name = piece == 0 ? null : $"{piece}";
        inside.DrawLayers(canvas, SceneArt.Get(Scene).Layers.Where(layer => layer.Piece == name));
    }
}
