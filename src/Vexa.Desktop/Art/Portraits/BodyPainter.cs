/*
 * Paints what lies below the head, from the skin outwards: bare shoulders if the clothes show
 * them, the neck with the head's shadow, then the garments. Kit and Trim of the outfit colour the
 * garments, while shirts and dark jackets have fixed colours. Later calls cover earlier ones, so
 * the order within Paint is part of the picture.
 */
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Neck, shoulders and clothes.</summary>
internal sealed class BodyPainter(Ink ink, Face face, Outfit outfit)
{
    private const float SheenWidth = 2.4f;

    private static readonly Color Night = Color.FromRgb(0x0B, 0x0C, 0x10);
    private static readonly Color Charcoal = Color.FromRgb(0x2B, 0x31, 0x3B);
    private static readonly Color Linen = Color.FromRgb(0xE9, 0xE6, 0xE0);

    /// <summary>
    /// Shoulders, neck and jersey come from the same bust, so that their edges meet; the other
    /// clothes are shared by men and women.
    /// </summary>
    private readonly PortraitArt.Bust bust = face.IsFemale ? PortraitArt.Instance.Women : PortraitArt.Instance.Men;
    private readonly PortraitArt.Wardrobe wardrobe = PortraitArt.Instance.Clothes;

    /// <param name="colors">Of the person's skin.</param>
    /// <param name="headShadow">What the head shades.</param>
    public void Paint(Complexion colors, SKPath headShadow)
    {
        // The other clothes get no shoulders beneath them, so a new sleeveless garment has to be
        // added to this condition.
        if (outfit.Clothes == Clothes.Jersey)
        {
            ink.Fill(bust.Shoulders, colors.Skin, colors.SkinShade);
            ink.Sheen(bust.Shoulders, colors.SkinLight, SheenWidth);
        }

        ink.Fill(bust.Neck, colors.Skin, colors.SkinShade);
        // The shadow has the shape of the head and is clipped to the neck, or it would darken the
        // shoulders and the ground. It comes before the clothes, which therefore stay unshaded.
        ink.Canvas.Save();
        ink.Clip(bust.Neck);
        ink.Fill(headShadow, colors.SkinDeep);
        ink.Canvas.Restore();
        // Each case works from the inside out. Clothes without a case here would leave a bare neck
        // and no shoulders.
        switch (outfit.Clothes)
        {
            case Clothes.Jersey:
                Cloth(bust.Tank, outfit.Kit);
                ink.Line(bust.ArmTrim, outfit.Trim, 4);
                ink.Line(bust.NeckTrim, outfit.Trim, 6);
                break;
            case Clothes.Suit:
                Cloth(wardrobe.Shirt, Linen);
                Cloth(wardrobe.Tie, outfit.Kit);
                Jacket(Charcoal);
                break;
            case Clothes.Blazer:
                Cloth(wardrobe.Shirt, Linen);
                // Not quite half charcoal, so that the team's colour still shows in the cloth.
                Jacket(Tones.Mix(outfit.Kit, Charcoal, 0.45));
                break;
            case Clothes.Polo:
                Cloth(wardrobe.Shirt, Linen);
                Cloth(wardrobe.Polo, outfit.Kit);
                Cloth(wardrobe.Collar, Tones.Mix(outfit.Kit, Colors.White, 0.2));
                break;
            case Clothes.Hood:
                Hood();
                ink.Line(wardrobe.Strings, outfit.Trim, 2.4);
                break;
            case Clothes.Scarf:
                Hood();
                Cloth(wardrobe.Scarf, outfit.Trim);
                ink.Fill(wardrobe.ScarfStripes, outfit.Kit);
                break;
            case Clothes.PressCard:
                Cloth(wardrobe.Shirt, Linen);
                // Drawn between shirt and jacket, so that the jacket covers the band where they
                // overlap.
                ink.Line(wardrobe.Lanyard, outfit.Trim, 3.4);
                Jacket(Charcoal);
                break;
        }
    }

    /// <summary>
    /// Shared by the plain hood and the scarf, which is then laid over it.
    /// </summary>
    private void Hood()
    {
        Cloth(wardrobe.Hood, outfit.Kit);
        Cloth(wardrobe.HoodFold, Tones.Mix(outfit.Kit, Colors.White, 0.14));
    }

    private void Jacket(Color color)
    {
        Cloth(wardrobe.Jacket, color);
        Cloth(wardrobe.Lapel, Tones.Mix(color, Colors.White, 0.1));
    }

    /// <summary>
    /// The shade and the sheen are derived from the one colour given, so a garment in any team's
    /// colour gets matching ones.
    /// </summary>
    private void Cloth(SKPath shape, Color color)
    {
        ink.Fill(shape, color, Tones.Mix(color, Night, 0.24));
        ink.Sheen(shape, Tones.Mix(color, Colors.White, 0.16), SheenWidth);
    }
}
