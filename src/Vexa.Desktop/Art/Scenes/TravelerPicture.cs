using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>An event player at his window. Who keeps his name a secret has the blind down: his shadow falls on it, and a thing of his lies before it.</summary>
/// <param name="Portrait">Without a ground.</param>
/// <param name="Paint">The colour of the coach in which he sits.</param>
/// <param name="Stripe">The colour of its seats.</param>
/// <param name="Hint">The thing of somebody who hides; nothing when he shows himself.</param>
public sealed record TravelerPicture(Picture Portrait, Color Paint, Color Stripe, Picture? Hint) : Picture
{
    private const float PaneWidth = 138;
    private const float PaneHeight = 148;
    private const float Rim = 8;
    private const float HintSide = 57;
    private const float HintX = 79;
    private const float HintY = 87;

    private static readonly SKColor Shadow = new(0x6E, 0x55, 0x66);

    public override Size Frame => new(PaneWidth + 2 * Rim, PaneHeight + Rim + 10);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        ScenePicture part = new(Hint is null ? "aboard.seat" : "aboard.blind", Paint, Stripe);
        canvas.Save();
        canvas.Translate(Rim, Rim);
        canvas.ClipRect(SKRect.Create(PaneWidth, PaneHeight), SKClipOperation.Intersect, true);
        DrawPart(canvas, pixels, part, 0, 0);
        if (Hint is null)
        {
            DrawPerson();
        }
        else
        {
            using SKColorFilter dark = SKColorFilter.CreateBlendMode(Shadow, SKBlendMode.SrcIn);
            using SKPaint shadow = new() { ColorFilter = dark };
            canvas.SaveLayer(shadow);
            DrawPerson();
            canvas.Restore();
            DrawAt(canvas, pixels, Hint, HintX, HintY, HintSide);
        }

        canvas.Restore();
        DrawPart(canvas, pixels, part with { Name = "aboard.frame" }, 0, 0);

        void DrawPerson() => DrawAt(canvas, pixels, Portrait, 0, PaneHeight - PaneWidth, PaneWidth);
    }
}
