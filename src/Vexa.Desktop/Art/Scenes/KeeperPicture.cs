using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Somebody who keeps a ladder below the arena: bald under a helmet with horns, and glad about visitors.</summary>
/// <param name="Key">The same key always gives the same keeper.</param>
/// <param name="Kit">What he wears.</param>
/// <param name="IsWoman">With plaits in place of a beard.</param>
public sealed record KeeperPicture(string Key, Color Kit, bool IsWoman) : Picture
{
    private const int Age = 44;
    private const double LooksAt = -0.95;

    /// <summary>Horns reach beyond a portrait's frame.</summary>
    private const float Room = 14;

    private const float HelmetX = -2.6f;
    private const float HelmetY = 6.2f;

    private static readonly string[] Beards = ["long", "full", "handlebar", "boxed"];
    private static readonly string[] Colors = ["ginger", "black", "silver", "blond", "chestnut"];
    private static readonly Color Trim = Color.FromRgb(0xE8, 0xB9, 0x44);

    public override Size Frame => new(PortraitPicture.Side + 2 * Room, PortraitPicture.Side + Room);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        PortraitPicture portrait = TeamUiUtils.GetPortrait(new Person(Key, IsWoman, Age, Role.Player), Kit, Trim, hasGround: false);
        Face face = portrait.Face with
        {
            Hair = IsWoman ? "plaits" : "bald",
            Hat = null,
            Glasses = null,
            HasHeadband = false,
            HasEarrings = false,
            Beard = IsWoman ? null : KeyedChoice.Favorite(Key, "keeper's beard", Beards),
            HairColor = KeyedChoice.Favorite(Key, "keeper's hair", Colors),
            Mouth = "grin",
            Brows = "angled",
            BrowLift = -0.6,
            Turn = LooksAt,
            Tilt = 0,
            Width = 1.05,
        };
        DrawPart(canvas, pixels, portrait with { Face = face }, Room, Room);
        DrawPart(canvas, pixels, new ScenePicture("boss.helmet", Kit, Trim), Room + HelmetX, Room + HelmetY);
    }
}
