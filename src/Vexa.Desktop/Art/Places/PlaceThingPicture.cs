/*
 * Draws one scene drawing with the corner of its view box at the canvas origin, in one of two
 * ways. Without an Outline, the shared ScenePicture is dressed for this thing and paints the
 * layers in colour. With one, DrawOutline strokes the solid layers and wipes out their insides, so
 * a bare contour is left.
 */
using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>One thing of the place by itself, for what moves; or only the line around it, for what is pointed at.</summary>
public sealed record PlaceThingPicture(PlaceThing Thing, ScenePicture Colors) : Picture
{
    private const double OutlineWidth = 6;

    public Color? Outline { get; init; }

    public override Size Frame => SceneArt.Get(Thing.Scene).ViewBox is [_, _, var width, var height] ? new Size(width, height) : default;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        SceneArt.Drawing drawing = SceneArt.Get(Thing.Scene);
        // A view box may begin anywhere: with -40 and -90 as its first two numbers, this shifts
        // the drawing by 40 and 90.
        canvas.Translate(-drawing.ViewBox[0], -drawing.ViewBox[1]);
        if (Outline is { } outline)
        {
            DrawOutline(canvas, drawing.Layers, outline);
        }
        else
        {
            Colors.Dress(Thing).DrawLayers(canvas, drawing.Layers);
        }
    }

    private void DrawOutline(SKCanvas canvas, SceneArt.Layer[] layers, Color color)
    {
        using SKPath nothing = new();
        using Ink ink = new(canvas, nothing);
        using SKPaint eraser = new() { BlendMode = SKBlendMode.Clear, IsAntialias = true };
        // The eraser clears whatever lies beneath it, so strokes and erasing need a layer of their
        // own; without it the picture behind would get a hole. All strokes come before all
        // erasing, which also removes the seams between neighbouring shapes.
        canvas.SaveLayer();
        DrawSolid((layer, scale) => ink.Line(layer.Path, color, OutlineWidth / scale));
        DrawSolid((layer, _) => canvas.DrawPath(layer.Path, eraser));
        canvas.Restore();

        void DrawSolid(Action<SceneArt.Layer, float> draw)
        {
            Array.ForEach(Array.FindAll(layers, IsSolid), layer => draw(layer, 1));
            if (Thing.OnRoof is { } goods)
            {
                canvas.Save();
                Roof.ClimbUp(canvas);
                // Up here the canvas is shrunk to 0.38, so a width of 6 / 0.38, about 15.8, comes
                // out as 6 again.
                Array.ForEach(Array.FindAll(SceneArt.Get(goods).Layers, IsSolid), layer => draw(layer, Roof.Scale));
                canvas.Restore();
            }
        }
    }

    private static bool IsSolid(SceneArt.Layer layer) => layer.Opacity is null && layer.Fill is not null;
}
