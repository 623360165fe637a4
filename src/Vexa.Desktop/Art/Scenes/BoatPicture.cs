/*
 * Draws a boat with its club's emblem on the sail or, without an emblem, just a dotted white
 * outline. Both are placed by the ViewBox of the same scene and share its frame, so one can take
 * the other's place without a jump.
 */
using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A boat of the regatta in its club's colours, or only its dotted outline, where somebody saw it last.</summary>
/// <param name="Emblem">On the sail; nothing for an outline.</param>
public sealed record BoatPicture(EmblemDesign? Emblem) : Picture
{
    private const string Scene = "sea.boat";
    private const float EmblemSize = 46;

    /// <summary>
    /// The middle of the emblem in the scene's own coordinates, whose origin lies inside the boat.
    /// </summary>
    private static readonly SKPoint EmblemPlace = new(-27, -62);
    private static readonly SKPath Outline = SKPath.ParseSvgPathData("M-2 -158Q-70 -102 -66 -26L-2 -22ZM8 -140Q46 -84 62 -26L8 -22ZM-62 -14H66Q58 6 42 10H-42Q-56 6 -62 -14Z");

    /// <summary>
    /// Only the size is read here, so the colours don't matter.
    /// </summary>
    public override Size Frame => new ScenePicture(Scene, default, default).Frame;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        float[] frame = SceneArt.Get(Scene).ViewBox;
        if (Emblem is null)
        {
            // The outline uses the scene's coordinates with negative values, so the ViewBox's
            // corner has to move to 0, 0 first.
            canvas.Translate(-frame[0], -frame[1]);
            using SKPathEffect dots = SKPathEffect.CreateDash([1, 6], 0);
            using SKPaint paint = new() { IsAntialias = true, IsStroke = true, StrokeWidth = 2, StrokeCap = SKStrokeCap.Round, Color = Colors.White.ToSkia().WithAlpha(107), PathEffect = dots };
            canvas.DrawPath(Outline, paint);
            return;
        }

        DrawPart(canvas, pixels, new ScenePicture(Scene, Emblem.First, Emblem.Second), 0, 0);
        EmblemPicture emblem = new(Emblem);
        DrawPart(
            canvas,
            pixels,
            emblem,
            EmblemPlace.X - frame[0] - EmblemSize / 2,
            EmblemPlace.Y - frame[1] - EmblemSize / 2,
            EmblemSize / (float)emblem.Frame.Width);
    }
}
