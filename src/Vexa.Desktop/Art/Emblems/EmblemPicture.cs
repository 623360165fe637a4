/*
 * Paints an emblem from back to front: the shield, if the frame has an outline, and then the motif
 * in its own coordinates. The names in the design are looked up in EmblemArt while drawing, so an
 * unknown frame or motif throws here and not when the record is made.
 */
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A team's emblem.</summary>
public sealed record EmblemPicture(EmblemDesign Design) : Picture
{
    private const float Center = 60;
    private const float MotifCenter = 50;
    private const float InnerScale = 0.925f;
    private const float FreeScale = 0.9f;
    private const double ShadeShare = 0.2;

    /// <summary>Of the rim and the motif.</summary>
    public Color Light { get; init; } = Tones.Paper;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        EmblemArt.Motif motif = EmblemArt.Instance.GetMotif(Design.Motif);
        EmblemArt.Shield frame = EmblemArt.Instance.Frames[Design.Frame];
        if (frame.Path is { } outline)
        {
            DrawShield(canvas, outline);
        }

        float scale = frame.Path is null ? frame.Scale * FreeScale : frame.Scale;
        // The last call acts on the motif first: its middle at 50, 50 goes to the origin, is
        // scaled there and lands at 60, 60 plus the frame's shift. At scale 0.6, the point 100, 50
        // ends at x = 90.
        canvas.Translate(Center, Center + frame.Shift);
        canvas.Scale(scale);
        canvas.Translate(-MotifCenter, -MotifCenter);
        using Ink ink = new(canvas, EmblemArt.Motif.RightHalf);
        DrawMotif(ink, motif, frame.Path is null, scale);
    }

    private void DrawShield(SKCanvas canvas, SKPath outline)
    {
        using Ink ink = new(canvas, RightHalf);
        ink.Swell(outline, Light, 6);
        ink.Fill(outline, Tones.Outline(Design.First));
        // Shrinking and clipping must be undone before Draw places the motif, or it would be
        // shrunk as well and cut off at the outline.
        canvas.Save();
        // Shrinks towards the middle, so a point 60 units away moves to 55.5 and a dark rim of 4.5
        // stays visible.
        canvas.Scale(InnerScale, InnerScale, Center, Center);
        // Hard steps along the whole rim would show in small pictures, too, and a single soft clip costs next to nothing.
        canvas.ClipPath(outline, antialias: true);
        ink.Fill(outline, Design.First);
        EmblemArt.Pattern field = EmblemArt.Instance.Fields[Design.Field];
        ink.Fill(field.Path, field.IsDark ? Tones.Outline(Design.First) : Design.Second, field.Opacity);
        ink.Fill(RightHalf, Tones.Outline(Design.First), ShadeShare);
        canvas.Restore();
    }

    private void DrawMotif(Ink ink, EmblemArt.Motif motif, bool isFree, float scale)
    {
        // The accent is added to a copy of the main path below, since the motif itself is shared
        // by all pictures.
        Color dark = Tones.Outline(Design.First);
        using SKPath whole = new(motif.Main);
        if (motif.Accent is not null)
        {
            whole.AddPath(motif.Accent);
        }

        if (isFree)
        {
            // The wider layer comes first, so that it shows as a rim around the next.
            ink.Swell(whole, Light, 24);
            ink.Swell(whole, Design.First, 18);
        }

        // Dividing by the scale cancels the canvas scaling: at 0.5, 14 motif units come out as 7
        // in the picture.
        ink.Swell(whole, dark, 7 / scale);
        ink.Fill(motif.Main, Light, Tones.Mix(Light, dark, ShadeShare));
        DrawAccent();
        ink.Fill(motif.Cut, dark);
        // The cut has just been painted over the accent; such motifs need the accent again above
        // it.
        if (motif.AccentOnTop)
        {
            DrawAccent();
        }

        void DrawAccent() => ink.Fill(motif.Accent, Design.Second, Tones.Mix(Design.Second, dark, ShadeShare));
    }
}
