using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>One thing of the place by itself, for what moves or is pointed at.</summary>
public sealed record PlaceThingPicture(PlaceThing Thing, ScenePicture Colors) : Picture
{
    private const double OutlineWidth = 6;

    /// <summary>The line around it, if it has one.</summary>
    public Color? Outline { get; init; }

    public override Size Frame => SceneArt.Get(Thing.Scene).ViewBox is [_, _, var width, var height] ? new Size(width, height) : default;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        SceneArt.Drawing drawing = SceneArt.Get(Thing.Scene);
        canvas.Translate(-drawing.ViewBox[0], -drawing.ViewBox[1]);
        if (Outline is { } outline)
        {
            using SKPath nothing = new();
            using Ink ink = new(canvas, nothing);
            foreach (SceneArt.Layer layer in drawing.Layers.Where(layer => layer.Opacity is null))
            {
                ink.Line(layer.Path, outline, OutlineWidth + layer.Width);
            }
        }

        Colors.Dress(Thing).DrawLayers(canvas, drawing.Layers);
    }
}
