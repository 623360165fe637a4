/*
 * Paints a head in two steps: PaintBack lays down the hair behind it, and PaintFront everything
 * from the ears to the glasses. Shapes come from PortraitArt by the names in Face, and HeadPose
 * places them for the way the head is turned. Eyes, brows and mouth are first moved and scaled by
 * Place. Small portraits drop fine lines and enlarge eyes, brows and mouth. Layers hide what was
 * painted before, so the order of the calls matters.
 */
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A head, from the hair behind it to the glasses in front.</summary>
internal sealed class HeadPainter(Ink ink, Face face, Complexion colors, HeadPose pose, bool isSmall)
{
    /// <summary>
    /// Where eyes, brows and mouth sit in the portrait, with y growing downwards. Their shapes are
    /// drawn around an origin of their own, which Place moves here.
    /// </summary>
    private const float MiddleX = 100;
    private const float EyeY = 83;
    private const float BrowY = 70;
    private const float MouthY = 113;
    private const float HalfEyeDistance = 16;
    private const float SheenWidth = 2.4f;

    // What small portraits stress, so that they can still be read.
    private const float SmallEyeWidth = 1.1f;
    private const float SmallEyeHeight = 1.4f;
    private const float SmallBrow = 1.3f;
    private const float SmallMouth = 1.25f;

    private static readonly Color Ebony = Color.FromRgb(0x15, 0x10, 0x10);
    private static readonly Color Mouth = Color.FromRgb(0x4A, 0x14, 0x18);
    private static readonly Color Teeth = Color.FromRgb(0xF6, 0xF1, 0xEA);
    private static readonly Color Gold = Color.FromRgb(0xF0, 0xC0, 0x50);

    /// <summary>
    /// A circle of radius 1 around the origin, so the scales given to Place are its radii.
    /// </summary>
    private static readonly SKPath Dot = SKPath.ParseSvgPathData("M-1 0A1 1 0 1 1 1 0A1 1 0 1 1 -1 0Z");

    private readonly PortraitArt art = PortraitArt.Instance;
    private readonly PortraitArt.Hairstyle hair = PortraitArt.Instance.Hair[face.Hair];

    /// <summary>
    /// Has to run before PaintFront, or this hair would cover the face. Styles without back hair
    /// pass null through all three calls.
    /// </summary>
    public void PaintBack()
    {
        SKPath? back = pose.Behind(hair.Back);
        ink.Fill(back, colors.HairBack, colors.HairBackShade);
        ink.Sheen(back, colors.Hair, SheenWidth);
    }

    /// <summary>
    /// The beard comes before the mouth, which would otherwise vanish under it, and the hair after
    /// the brows, so that a fringe can fall over them.
    /// </summary>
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

        // After the headband and before the glasses: a hat covers the band, and the glasses stay
        // in front of both.
        if (face.Hat is { } hat)
        {
            Cloth(art.Hats[hat].Crown, outfit.Kit);
            Cloth(art.Hats[hat].Brim, outfit.Trim);
        }

        if (face.Glasses is { } glasses)
        {
            SKPath rims = pose.On(art.Glasses[glasses]);
            // A faint white film makes the lenses look like glass while the eyes still show
            // through.
            ink.Fill(rims, Colors.White, 0.12);
            ink.Line(rims, Ebony, 2.6);
        }

        void Cloth(SKPath shape, Color color)
        {
            ink.Fill(pose.On(shape), color, Tones.Mix(color, Ebony, 0.24));
            ink.Sheen(pose.On(shape), Tones.Mix(color, Colors.White, 0.16), SheenWidth);
        }
    }

    private void PaintSkull()
    {
        SKPath ears = pose.Behind(art.Ears);
        ink.Fill(ears, colors.Skin, colors.SkinShade);
        ink.Sheen(ears, colors.SkinLight, 2);
        if (!isSmall)
        {
            ink.Line(pose.Behind(art.Details.Ears), colors.SkinDeep, 1.6, 0.7);
        }

        if (face.HasEarrings)
        {
            ink.Fill(pose.Behind(art.Earrings), Gold);
        }

        // A full beard gets skin laid beneath it, before the head is drawn over that.
        if (face.Beard is { } beard && art.Beards[beard].IsFull)
        {
            ink.Fill(pose.On(art.Cheeks), colors.Skin, colors.SkinShade);
        }

        SKPath head = pose.On(art.Heads[face.Head]);
        ink.Fill(head, colors.Skin);
        ink.Sheen(head, colors.SkinLight, SheenWidth);
        // The nose is only a shade on the skin; the clip keeps it within the outline of the head.
        ink.Canvas.Save();
        ink.Clip(head);
        ink.Fill(pose.On(art.Noses[face.Nose]), colors.SkinShade);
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

        // Each kind of wrinkle appears at its own age and then stays: at 50 there are folds and
        // brow lines, but no bags or crow's feet yet.
        void Furrow(SKPath shape, int fromAge, double opacity)
        {
            if (face.Age >= fromAge)
            {
                ink.Line(pose.On(shape), colors.Line, 1.7, opacity);
            }
        }
    }

    /// <summary>
    /// Side is -1 for the eye on the left of the picture and 1 for the right. It moves the eye away
    /// from the middle and also mirrors its shapes, so one drawing serves both.
    /// </summary>
    private void PaintEye(int side)
    {
        PortraitArt.Eye eye = art.Eyes[face.Eyes];
        PortraitArt.Mouth mouth = art.Mouths[face.Mouth];
        float size = (1 + 0.08f * (float)face.EyeSize) * (isSmall ? SmallEyeWidth : 1);
        // With an EyeDistance of 0 the eyes lie at 84 and 116, with 1 at 83 and 117.
        float x = MiddleX + side * (HalfEyeDistance + (float)face.EyeDistance);
        // In large portraits the mouth's squint lowers the eye, so a squint of 0.2 leaves 80
        // percent of its height. Small ones ignore it and stretch the eye instead.
        SKMatrix place = Place(x, EyeY, -side * size, size * (isSmall ? SmallEyeHeight : 1 - mouth.Squint));
        SKPath white = pose.On(eye.White, place);
        ink.Fill(white, colors.EyeWhite);
        ink.Canvas.Save();
        // Iris and pupil are full circles, and the clip lets the lids cut them off.
        ink.Clip(white);
        float pupilX = x + (float)face.Turn;
        ink.Fill(pose.On(Dot, Place(pupilX, EyeY - 1, 4.5f * size, 4.5f * size)), art.EyeColors[face.EyeColor]);
        ink.Fill(pose.On(Dot, Place(pupilX, EyeY - 1, 2.4f * size, 2.4f * size)), Ebony);
        ink.Canvas.Restore();
        // Drawn outside the clip, so the lid can't cut the glint. Its offset isn't mirrored, so
        // the light falls from the same side on both eyes.
        ink.Fill(pose.On(Dot, Place(pupilX - 1.6f, EyeY - 2.8f, 1.1f * size, 1.1f * size)), Colors.White);
        if (!isSmall)
        {
            // The crease above the eye reuses the lid's line, four units higher and a little
            // narrower.
            ink.Line(pose.On(eye.Lid, Place(x, EyeY - 4, -side * size * 0.86f, size * 0.9f)), colors.SkinDeep, 1.5, 0.8);
        }

        ink.Line(pose.On(eye.Lid, place), colors.Lash, isSmall ? 1.8 : face.IsFemale ? 3 : 2.4);

        // The expression adds its own lift to that of the face. A sum of 0.5 raises the brow by
        // 0.9 units, from 70 to 69.1.
        float lift = (float)face.BrowLift + mouth.Lift;
        float thickness = (face.IsFemale ? 0.72f : 1.1f) * (isSmall ? SmallBrow : 1);
        ink.Fill(pose.On(art.Brows[face.Brows], Place(x, BrowY - 1.8f * lift, -side, thickness)), colors.Brow);
    }

    private void PaintMouth()
    {
        float size = (1 + 0.1f * (float)face.MouthSize) * (isSmall ? SmallMouth : 1);
        SKMatrix place = Place(MiddleX, MouthY, size, size);
        PortraitArt.Mouth mouth = art.Mouths[face.Mouth];
        // Lips are filled in only for a mouth that has a line; the parts of an open mouth are
        // painted below. The chin's line would clash with a beard and be lost in a small picture.
        if (mouth.Line is not null)
        {
            ink.Fill(pose.On(art.Lips, place), colors.Lips);
            if (!isSmall && face.Beard is null)
            {
                ink.Line(pose.On(art.Details.Chin), colors.SkinDeep, 1.8, 0.6);
            }
        }

        ink.Fill(pose.On(mouth.Open, place), Mouth);
        ink.Fill(pose.On(mouth.Teeth, place), Teeth);
        // The rim follows the opening or, where there is none, the teeth.
        ink.Line(pose.On(mouth.Open ?? mouth.Teeth, place), face.IsFemale ? colors.Lips : colors.Line, 2.2);
        ink.Line(pose.On(mouth.Line, place), colors.Line, 2.2);
    }

    private void PaintBeard()
    {
        if (face.Beard is { } name)
        {
            PortraitArt.Growth beard = art.Beards[name];
            // A thin beard takes on more of the skin's colour, in the light as in the shade, so
            // that stubble looks like a shadow on the skin.
            ink.Fill(pose.On(beard.Path), Thin(colors.Skin, colors.Hair, beard.Thickness), Thin(colors.SkinShade, colors.HairShade, beard.Thickness));
        }
    }

    private void PaintHair()
    {
        ink.Fill(pose.On(hair.Front), Thin(colors.Skin, colors.Hair, hair.FrontThickness), Thin(colors.SkinShade, colors.HairShade, hair.FrontThickness));
        ink.Sheen(pose.On(hair.Front), Thin(colors.SkinLight, colors.HairLight, hair.FrontThickness), SheenWidth);
        // The hair above the front is opaque; only the front can be thin.
        foreach (SKPath? layer in (SKPath?[])[pose.On(hair.Top), pose.On(hair.Over)])
        {
            ink.Fill(layer, colors.Hair, colors.HairShade);
            ink.Sheen(layer, colors.HairLight, SheenWidth);
        }

        // Lines are either shining strands or partings where the skin shows. They are clipped to
        // the top hair, or to the front if the style has no top, so they never run onto the face.
        if (!isSmall && hair.Lines is { } lines && (hair.Top ?? hair.Front) is { } shape)
        {
            ink.Canvas.Save();
            ink.Clip(pose.On(shape));
            ink.Line(pose.On(lines), hair.Shine ? colors.HairLight : colors.Parting, hair.Shine ? 1.4 : 1.8, hair.Shine ? 0.6 : 1);
            ink.Canvas.Restore();
        }
    }

    /// <summary>Short hair lets the skin through.</summary>
    private static Color Thin(Color skin, Color hair, double thickness) => Tones.Mix(skin, hair, thickness);

    /// <summary>
    /// Scales a shape around its own origin, then moves that origin to x, y. A negative scaleX
    /// mirrors it.
    /// </summary>
    private static SKMatrix Place(float x, float y, float scaleX, float scaleY) => new(scaleX, 0, x, 0, scaleY, y, 0, 0, 1);
}
