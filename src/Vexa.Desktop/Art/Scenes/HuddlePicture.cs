using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A team that puts its heads together, seen from the floor, with the hands of the neighbours on everybody's shoulders.</summary>
public sealed record HuddlePicture(IReadOnlyList<PortraitPicture> Team) : Picture
{
    private const double Down = 200;

    public Size Room { get; init; } = PagePicture.Plan;

    public override Size Frame => Room;

    public override Picture Cover(Size room) => this with { Room = new Size(Math.Round(room.Width), Math.Round(room.Height)) };

    public override void Draw(SKCanvas canvas, double pixels)
    {
        HuddleRing ring = new(Room, Team.Count);

        // Whoever stands nearer to the free place covers his neighbour.
        foreach (int player in Enumerable.Range(0, Team.Count).OrderBy(player => Math.Abs(2 * player + 1 - Team.Count)))
        {
            canvas.Save();
            canvas.Concat(ring[player]);
            DrawPart(canvas, pixels, new StandingPicture(Team[player], Down), 0, -(float)StandingPicture.Above);
            DrawHand(canvas, pixels, "huddle.hand.left", player + 1);
            DrawHand(canvas, pixels, "huddle.hand.right", player - 1);
            canvas.Restore();
        }
    }

    private void DrawHand(SKCanvas canvas, double pixels, string scene, int neighbour)
    {
        if (neighbour >= 0 && neighbour < Team.Count)
        {
            PortraitPicture owner = Team[neighbour];
            DrawPart(canvas, pixels, new ScenePicture(scene, owner.Outfit.Kit, owner.Outfit.Trim) { Skin = PortraitArt.Instance.Skins[owner.Face.Skin] }, 0, 0);
        }
    }
}
