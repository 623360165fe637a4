/*
 * Derives the whole palette of a portrait from two entries of PortraitArt, the skin's tone and the
 * hair's colour, by mixing them with fixed tints. The constructor does it once, and the painters
 * then read the finished colours. Later colours build on earlier ones, so the order of the
 * assignments matters.
 */
using Avalonia.Media;

namespace Vexa.Desktop.Art;

/// <summary>The colours of one person's skin, hair and lips.</summary>
internal sealed class Complexion
{
    private const double ShadeShare = 0.27;
    private const double HairShadeShare = 0.28;

    private static readonly Color Dusk = Color.FromRgb(0x30, 0x14, 0x20);
    private static readonly Color Sunlight = Color.FromRgb(0xFF, 0xE2, 0xC0);
    private static readonly Color Ebony = Color.FromRgb(0x15, 0x10, 0x10);
    private static readonly Color Coral = Color.FromRgb(0xE8, 0x80, 0x78);
    private static readonly Color Rose = Color.FromRgb(0xB0, 0x30, 0x3C);

    /// <param name="face">Whose colours.</param>
    /// <param name="isSmall">Small portraits are a little lighter, or dark skin would swallow eyes and mouth.</param>
    public Complexion(Face face, bool isSmall)
    {
        PortraitArt art = PortraitArt.Instance;
        // Applies to skins 0 to 3 in small portraits; besides the skin itself it changes lips and
        // lashes.
        bool isLifted = isSmall && face.Skin <= Casting.LastDarkSkin;
        // A share of 0 leaves the art's tone as it is. The lightened tone is the base of what
        // follows, so shades and lines become lighter with it.
        Skin = Tones.Mix(art.Skins[face.Skin], Sunlight, isLifted ? 0.1 : 0);
        SkinShade = Tones.Mix(Skin, Dusk, ShadeShare);
        // Darkens the shaded tone once more, so SkinShade has to be set before.
        SkinDeep = Tones.Mix(SkinShade, Dusk, 0.3);
        SkinLight = Tones.Mix(Skin, Sunlight, 0.2);
        Line = Tones.Mix(Skin, Color.FromRgb(0x1C, 0x0A, 0x0A), 0.75);
        // Lifted lips are the same for men and women; otherwise women's take up more than twice as
        // much rose.
        Lips = isLifted ? Tones.Mix(Skin, Coral, 0.55) : Tones.Mix(Skin, Rose, face.IsFemale ? 0.5 : 0.22);
        Lash = isLifted ? Tones.Mix(Skin, Ebony, 0.4) : Ebony;
        EyeWhite = Tones.Mix(Colors.White, Skin, 0.08);
        Hair = art.HairColors[face.HairColor];
        HairShade = Tones.Mix(Hair, Colors.Black, HairShadeShare);
        HairLight = Tones.Mix(Hair, Colors.White, 0.2);
        // Hair behind the head is darker than that in front, so that the two stand apart; its
        // shade starts from this darker tone.
        HairBack = Tones.Mix(Hair, Colors.Black, 0.2);
        HairBackShade = Tones.Mix(HairBack, Colors.Black, HairShadeShare);
        Parting = Tones.Mix(Skin, Hair, 0.45);
        Brow = Tones.Mix(Hair, Color.FromRgb(0x14, 0x0C, 0x0A), 0.4);
    }

    public Color Skin { get; }
    public Color SkinShade { get; }
    public Color SkinDeep { get; }
    public Color SkinLight { get; }
    public Color Line { get; }
    public Color Lips { get; }
    public Color Lash { get; }
    public Color EyeWhite { get; }
    public Color Hair { get; }
    public Color HairShade { get; }
    public Color HairLight { get; }
    public Color HairBack { get; }
    public Color HairBackShade { get; }
    public Color Parting { get; }
    public Color Brow { get; }
}
