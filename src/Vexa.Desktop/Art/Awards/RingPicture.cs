/*
 * Paints a ring from back to front with the shared shapes of AwardArt: band, shoulders and inlays,
 * then the face with its stones, its coloured plate and the motif. Draw finds the design by name
 * and chooses between two layouts at 48 pixels. The move and scale set for the face stay on the
 * canvas for all that follows, so stones, plate and motif sit on it in the face's own units, and
 * the order of the steps matters.
 */
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A championship ring, by its name in the catalogue of rings. Names that have no design get one of the others.</summary>
public sealed record RingPicture(string Name) : Picture
{
    private const float MiddleX = 60;
    private const float FaceY = 45;
    private const int Stones = 18;
    private const double SmallPicture = 48;

    // The face is drawn larger than it sits on the ring; small pictures let it grow, for the sake of its motif.
    private const float FaceTop = 2;
    private const float LargeFace = 0.8f;
    private const float SmallFace = 0.9f;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        AwardArt art = AwardArt.Instance;
        // The fallback hashes the name with each key of Rings, so an unknown name keeps its design
        // as long as the keys stay the same.
        AwardArt.RingDesign design = art.Rings.GetValueOrDefault(Name) ?? art.Rings[KeyedChoice.Favorite(Name, "ring", art.Rings.Keys)];
        Color metal = art.Metals[design.Metal];
        Color shadedStone = Tones.Mix(design.Stone, Colors.Black, 0.22);
        SKPath face = art.Faces[design.Face];
        bool isSmall = pixels <= SmallPicture;
        using Ink ink = new(canvas, RightHalf);
        ink.Metal(art.Band, Tones.Mix(metal, Colors.Black, 0.1));
        ink.Metal(art.Shoulders, metal);
        ink.Fill(art.Inlays, design.Stone, shadedStone);

        float size = isSmall ? SmallFace : LargeFace;
        canvas.Translate(0, FaceTop);
        // Scaling about the top of the middle axis leaves the face centred: its middle at y 45
        // lands at 2 + 45 × 0.8 = 38 in large pictures and at 42.5 in small ones.
        canvas.Scale(size, size, MiddleX, 0);
        ink.Metal(face, metal);
        if (!isSmall)
        {
            DrawStones(ink, face, metal);
        }

        canvas.Save();
        // The plate is the face's outline again, shrunk about its middle. Without stones it may
        // take more of the face.
        float stone = isSmall ? 0.82f : 0.74f;
        canvas.Scale(stone, stone, MiddleX, FaceY);
        ink.Line(face, Tones.Mix(metal, Colors.Black, 0.6), 3);
        ink.Fill(face, design.Stone, shadedStone);
        ink.Sheen(face, Tones.Mix(design.Stone, Colors.White, 0.3), 3);
        canvas.Restore();
        DrawMotif(canvas, EmblemArt.Instance.GetMotif(design.Motif), metal);
    }

    /// <summary>Small diamonds along the rim.</summary>
    private static void DrawStones(Ink ink, SKPath face, Color metal)
    {
        using SKPath rim = new(face);
        // At 0.87 the stones run between the edge of the plate, at 0.74, and that of the face.
        rim.Transform(SKMatrix.CreateScale(0.87f, 0.87f, MiddleX, FaceY));
        using SKPathMeasure measure = new(rim, true);
        using SKPath stones = new();
        for (int i = 0; i < Stones; i++)
        {
            // Equal steps along the closed rim: the last stone lies at 17/18 of its length, so it
            // doesn't fall on the first. Only the first contour of the face is measured.
            SKPoint place = measure.GetPosition(measure.Length * i / Stones);
            stones.AddCircle(place.X, place.Y, 3.2f);
        }

        ink.Line(stones, Tones.Mix(metal, Colors.Black, 0.45), 1.6);
        ink.Fill(stones, Colors.White, Color.FromRgb(0xC8, 0xD4, 0xE4));
    }

    private static void DrawMotif(SKCanvas canvas, EmblemArt.Motif motif, Color metal)
    {
        const float Scale = 0.4f;
        const float MotifCenter = 50;
        // Puts the motif's point (50, 50) on the middle of the face: 60 - 50 × 0.4 = 40 and 45 -
        // 20 = 25. The canvas isn't restored, so this has to be the last step.
        canvas.Translate(MiddleX - MotifCenter * Scale, FaceY - MotifCenter * Scale);
        canvas.Scale(Scale);
        using Ink ink = new(canvas, EmblemArt.Motif.RightHalf);
        Color light = Tones.Mix(metal, Colors.White, 0.45);
        ink.Fill(motif.Main, light, metal);
        ink.Fill(motif.Accent, Tones.Mix(light, metal, 0.5), Tones.Mix(metal, Colors.Black, 0.15));
        ink.Fill(motif.Cut, Tones.Mix(metal, Colors.Black, 0.7));
    }
}
