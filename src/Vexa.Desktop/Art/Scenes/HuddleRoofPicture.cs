using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The roof above a huddle, with the scoreboard from below, and the arms that the team has laid around each other.</summary>
public sealed record HuddleRoofPicture(IReadOnlyList<PortraitPicture> Team, Color First, Color Second) : Picture
{
    private const float ArmWidth = 50;

    /// <summary>The scoreboard never gets smaller than what is written on it.</summary>
    private const double LeastScale = 0.86;

    public Size Room { get; init; } = PagePicture.Plan;

    public override Size Frame => Room;

    public override Picture Cover(Size room) => this with { Room = new Size(Math.Round(room.Width), Math.Round(room.Height)) };

    public override void Draw(SKCanvas canvas, double pixels)
    {
        HuddleRing ring = new(Room, Team.Count);
        ScenePicture roof = new("huddle.roof", First, Second);
        double usual = Math.Clamp(Math.Min(Room.Width / PagePicture.Plan.Width, Room.Height / PagePicture.Plan.Height), LeastScale, 1);
        float scale = (float)Math.Max(usual, Math.Max(Room.Width / roof.Frame.Width, Room.Height / roof.Frame.Height));
        DrawPart(canvas, pixels, roof, ring.Center.X - (float)roof.Frame.Width * scale / 2, ring.Center.Y - (float)roof.Frame.Height * scale / 2, scale);

        using SKPath nothing = new();
        using Ink ink = new(canvas, nothing);
        for (int i = 0; i + 1 < Team.Count; i++)
        {
            DrawArm(ink, ring, i, 214, Tones.Mix(GetSkin(i + 1), Colors.Black, 0.16));
            DrawArm(ink, ring, i, 190, GetSkin(i));
        }
    }

    private Color GetSkin(int player) => PortraitArt.Instance.Skins[Team[player].Face.Skin];

    /// <summary>From the left shoulder of a player to the right one of his neighbour.</summary>
    private static void DrawArm(Ink ink, HuddleRing ring, int player, float y, Color skin)
    {
        using SKPath arm = new();
        arm.MoveTo(ring[player].MapPoint(30, y));
        arm.LineTo(ring[player + 1].MapPoint(172, y));
        ink.Line(arm, skin, ArmWidth * ring.Unit);
    }
}
