using System.Diagnostics.CodeAnalysis;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A head, from the hair behind it to the glasses in front.</summary>
internal sealed class HeadPainter(Ink ink, Face face, Complexion colors, HeadPose pose, bool isSmall)
{
    private const float MiddleX = 100;
    private const float EyeY = 83;
    private const float BrowY = 70;
    private const float MouthY = 113;
    private const float HalfEyeDistance = 16;
    private const float SheenWidth = 2.4f;

    private static readonly Color Ebony = Color.FromRgb(0x15, 0x10, 0x10);
    private static readonly Color Mouth = Color.FromRgb(0x4A, 0x14, 0x18);
    private static readonly Color Teeth = Color.FromRgb(0xF6, 0xF1, 0xEA);
    private static readonly Color Gold = Color.FromRgb(0xF0, 0xC0, 0x50);

    private readonly PortraitArt art = PortraitArt.Instance;
    private readonly PortraitArt.Hairstyle hair = PortraitArt.Instance.Hair[face.Hair];

    public void PaintBack()
    {
        SKPath? back = Behind(hair.Back);
        ink.Fill(back, colors.HairBack, colors.HairBackShade);
        ink.Sheen(back, colors.Hair, SheenWidth);
    }

    public void PaintFront(Outfit outfit)
    {
        PaintSkull();
        PaintWrinkles();
        PaintBeard();
        PaintEye(-1);
        PaintEye(1);
        PaintMouth();
        PaintHair();
        PaintExtras(outfit);
    }

    private void PaintExtras(Outfit outfit)
    {
        if (face.HasHeadband)
        {
            Cloth(art.Headband, outfit.Trim);
        }

        if (face.Hat is { } hat)
        {
            Cloth(art.Hats[hat].Crown, outfit.Kit);
            Cloth(art.Hats[hat].Brim, outfit.Trim);
        }

        if (face.Glasses is { } glasses)
        {
            SKPath rims = On(art.Glasses[glasses]);
            ink.Fill(rims, Colors.White, 0.12);
            ink.Line(rims, Ebony, 2.6);
        }

        void Cloth(SKPath shape, Color color)
        {
            ink.Fill(On(shape), color, Tones.Mix(color, Ebony, 0.24));
            ink.Sheen(On(shape), Tones.Mix(color, Colors.White, 0.16), SheenWidth);
        }
    }

    private void PaintSkull()
    {
        SKPath ears = Behind(art.Ears);
        ink.Fill(ears, colors.Skin, colors.SkinShade);
        ink.Sheen(ears, colors.SkinLight, 2);
        if (face.HasEarrings)
        {
            ink.Fill(Behind(art.Earrings), Gold);
        }

        SKPath head = On(art.Heads[face.Head]);
        ink.Fill(head, colors.Skin);
        ink.Sheen(head, colors.SkinLight, SheenWidth);
        ink.Canvas.Save();
        ink.Canvas.ClipPath(head, antialias: true);
        ink.Fill(On(art.Noses[face.Nose]), colors.SkinShade);
        ink.Canvas.Restore();
    }

    private void PaintWrinkles()
    {
        if (isSmall)
        {
            return;
        }

        Furrow(art.Wrinkles.Folds, 36, 0.34);
        Furrow(art.Wrinkles.Brow, 46, 0.34);
        Furrow(art.Wrinkles.Bags, 52, 0.45);
        Furrow(art.Wrinkles.Crow, 58, 0.45);

        void Furrow(SKPath shape, int fromAge, double opacity)
        {
            if (face.Age >= fromAge)
            {
                ink.Line(On(shape), colors.Line, 1.7, opacity);
            }
        }
    }

    private void PaintEye(int side)
    {
        PortraitArt.Eye eye = art.Eyes[face.Eyes];
        PortraitArt.Mouth mouth = art.Mouths[face.Mouth];
        float size = (1 + 0.08f * (float)face.EyeSize) * (isSmall ? 1.1f : 1);
        float x = MiddleX + side * (HalfEyeDistance + (float)face.EyeDistance);
        SKMatrix place = Place(x, EyeY, -side * size, size * (isSmall ? 1.4f : 1 - mouth.Squint));
        SKPath white = On(Put(eye.White, place));
        ink.Fill(white, colors.EyeWhite);
        ink.Canvas.Save();
        ink.Canvas.ClipPath(white, antialias: true);
        ink.Fill(On(Circle(x + (float)face.Turn, EyeY - 1, 4.5f * size)), art.EyeColors[face.EyeColor]);
        ink.Fill(On(Circle(x + (float)face.Turn, EyeY - 1, 2.4f * size)), Ebony);
        ink.Canvas.Restore();
        ink.Fill(On(Circle(x + (float)face.Turn - 1.6f, EyeY - 2.8f, 1.1f * size)), Colors.White);
        ink.Line(On(Put(eye.Lid, place)), Ebony, isSmall ? 1.8 : face.IsFemale ? 3 : 2.4);

        float lift = (float)face.BrowLift + mouth.Lift;
        float thickness = (face.IsFemale ? 0.72f : 1.1f) * (isSmall ? 1.3f : 1);
        ink.Fill(On(Put(art.Brows[face.Brows], Place(x, BrowY - 1.8f * lift, -side, thickness))), colors.Brow);
    }

    private void PaintMouth()
    {
        float size = (1 + 0.1f * (float)face.MouthSize) * (isSmall ? 1.25f : 1);
        SKMatrix place = Place(MiddleX, MouthY, size, size);
        PortraitArt.Mouth mouth = art.Mouths[face.Mouth];
        if (mouth.Line is not null)
        {
            ink.Fill(On(Put(art.Lips, place)), colors.Lips);
        }

        ink.Fill(On(Put(mouth.Open, place)), Mouth);
        ink.Fill(On(Put(mouth.Teeth, place)), Teeth);
        ink.Line(On(Put(mouth.Open ?? mouth.Teeth, place)), face.IsFemale ? colors.Lips : colors.Line, 2.2);
        ink.Line(On(Put(mouth.Line, place)), colors.Line, 2.2);
    }

    private void PaintBeard()
    {
        if (face.Beard is { } name)
        {
            PortraitArt.Growth beard = art.Beards[name];
            ink.Fill(On(beard.Path), Thin(colors.Skin, colors.Hair, beard.Thickness), Thin(colors.SkinShade, colors.HairShade, beard.Thickness));
        }
    }

    private void PaintHair()
    {
        ink.Fill(On(hair.Front), Thin(colors.Skin, colors.Hair, hair.FrontThickness), Thin(colors.SkinShade, colors.HairShade, hair.FrontThickness));
        ink.Sheen(On(hair.Front), Thin(colors.SkinLight, colors.HairLight, hair.FrontThickness), SheenWidth);
        foreach (SKPath? shape in (SKPath?[])[On(hair.Top), On(hair.Over)])
        {
            ink.Fill(shape, colors.Hair, colors.HairShade);
            ink.Sheen(shape, colors.HairLight, SheenWidth);
        }

        if (!isSmall)
        {
            ink.Line(On(hair.Lines), hair.Shine ? colors.HairLight : colors.Parting, hair.Shine ? 1.4 : 1.8, hair.Shine ? 0.6 : 1);
        }
    }

    [return: NotNullIfNotNull(nameof(shape))]
    private SKPath? On(SKPath? shape) => shape is null ? null : pose.Turn(shape);

    [return: NotNullIfNotNull(nameof(shape))]
    private SKPath? Behind(SKPath? shape) => shape is null ? null : pose.TurnBehind(shape);

    /// <summary>Short hair lets the skin through.</summary>
    private static Color Thin(Color skin, Color hair, double thickness) => Tones.Mix(skin, hair, thickness);

    private static SKMatrix Place(float x, float y, float scaleX, float scaleY) => new(scaleX, 0, x, 0, scaleY, y, 0, 0, 1);

    [return: NotNullIfNotNull(nameof(shape))]
    private static SKPath? Put(SKPath? shape, SKMatrix place)
    {
        if (shape is null)
        {
            return null;
        }

        SKPath result = new(shape);
        result.Transform(place);
        return result;
    }

    private static SKPath Circle(float x, float y, float radius)
    {
        SKPath circle = new();
        circle.AddCircle(x, y, radius);
        return circle;
    }
}
