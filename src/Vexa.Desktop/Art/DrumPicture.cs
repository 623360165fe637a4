/*
 * Draws a washing machine in layers, from back to front: the body, the drum, its contents and the
 * glass over them. Without a jersey the shut drum takes the place of the last three, and the share
 * has no effect. The contents are clipped to the round window, which shares its centre with the
 * drum parts.
 */
using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A washing machine. The other team's jersey turns in its drum, and water rises as far as a game has come to its goal.</summary>
/// <param name="Panel">The colour of its panel.</param>
/// <param name="Jersey">Nothing while its day has not come.</param>
/// <param name="Share">From 0 to 1: full is the goal.</param>
public sealed record DrumPicture(Color Panel, JerseyPicture? Jersey, double Share) : Picture
{
    private const float DrumX = 76;
    private const float DrumY = 146;
    private const float DrumScale = 0.93f;
    private const float Glass = 53;
    private const float JerseyWidth = 92;

    private static readonly (float X, float Y, float Radius)[] Bubbles = [(-30, 34, 5), (22, 42, 7), (34, 20, 4), (-6, 48, 4)];
    private static readonly (float X, float Y, float Radius)[] Foam = [(-34, -30, 13), (-14, -42, 15), (12, -44, 16), (34, -30, 13)];

    public override Size Frame => new(152, 424);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        ScenePicture machine = new("wash.machine", Panel, Tones.Paper);
        DrawPart(canvas, pixels, machine, 0, 0);
        if (Jersey is null)
        {
            PutDrum(canvas, pixels, machine with { Name = "wash.shut" });
            return;
        }

        PutDrum(canvas, pixels, machine with { Name = "wash.drum" });
        DrawWash(canvas, pixels, Jersey);
        PutDrum(canvas, pixels, machine with { Name = "wash.glass" });
    }

    /// <summary>
    /// The point (72, 72) of the part lands on the drum's centre: 72 * 0.93 is 66.96, so the left
    /// side is at 9.04 and the upper one at 79.04.
    /// </summary>
    private void PutDrum(SKCanvas canvas, double pixels, ScenePicture part) => DrawPart(canvas, pixels, part, DrumX - 72 * DrumScale, DrumY - 72 * DrumScale, DrumScale);

    private void DrawWash(SKCanvas canvas, double pixels, JerseyPicture jersey)
    {
        float share = (float)Math.Clamp(Share, 0, 1);
        using SKPath window = new();
        window.AddCircle(DrumX, DrumY, Glass);
        canvas.Save();
        canvas.ClipPath(window, SKClipOperation.Intersect, true);
        // The inner save lets the tilt end with the jersey, while the clip stays for the water,
        // whose surface must be level.
        canvas.Save();
        canvas.RotateDegrees(-16, DrumX, DrumY);
        DrawPart(canvas, pixels, jersey, DrumX - JerseyWidth / 2, DrumY - 52 + (1 - share) * 12, JerseyWidth / (float)jersey.Frame.Width);
        canvas.Restore();
        using SKPaint ink = new() { IsAntialias = true, Color = new SKColor(0x7F, 0xD3, 0xE8, 92) };
        // At 0 the water's top is at 199, the window's lowest point, at 0.5 at 146, its middle,
        // and at 1 at 93. The rectangle keeps its height, and the clip cuts off what hangs below.
        canvas.DrawRect(DrumX - Glass, DrumY + Glass - 2 * Glass * share, 2 * Glass, 2 * Glass, ink);
        ink.Color = new SKColor(255, 255, 255, 166);
        Blow(canvas, ink, Bubbles);
        if (share >= 1)
        {
            ink.Color = new SKColor(255, 255, 255, 230);
            Blow(canvas, ink, Foam);
        }

        canvas.Restore();
    }

    private static void Blow(SKCanvas canvas, SKPaint ink, (float X, float Y, float Radius)[] bubbles)
    {
        foreach ((float x, float y, float radius) in bubbles)
        {
            canvas.DrawCircle(DrumX + x, DrumY + y, radius, ink);
        }
    }
}
