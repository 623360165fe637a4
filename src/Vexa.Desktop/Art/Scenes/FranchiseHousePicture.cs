using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The house of a franchise in the contest's skyline, with its sign on the roof. Its points are the lit windows.</summary>
/// <param name="Sign">In the franchise's colours.</param>
/// <param name="Lit">Windows that somebody's points have lit.</param>
/// <param name="IsDay">The light outside.</param>
public sealed record FranchiseHousePicture(EmblemDesign Sign, int Lit, bool IsDay) : Picture
{
    public const int WindowsOnFloor = 8;

    /// <summary>How far the roof stands out at either side.</summary>
    public const double Eaves = 8;

    private const int FewestFloors = 2;
    private const float FloorHeight = 18;
    private const float DoorHeight = 46;
    private const float RoofHeight = 92;
    private const float SignSize = 64;

    /// <summary>The player's own windows lie side by side, four on a floor.</summary>
    private const int OwnOnFloor = 4;
    private const int FirstOwn = 2;
    private const int HighestOwnFloor = 14;

    private static readonly Vector FirstWindow = new(9, 4);
    private static readonly Vector SignMiddle = new(74, 38);
    private const float WindowStep = 14.6f;

    /// <summary>How many of the windows the player has lit.</summary>
    public int Own { get; init; }

    /// <summary>A white line runs around the house of the player's franchise.</summary>
    public bool IsHome { get; init; }

    public override Size Frame => new(148, RoofHeight + Floors * FloorHeight + DoorHeight);

    /// <summary>Where the player's windows end: there is room for words below.</summary>
    public double OwnBottom => GetTop(OwnTop - (Own - 1) / OwnOnFloor) + FloorHeight;

    private int Floors => Math.Max(FewestFloors, (Lit + WindowsOnFloor - 1) / WindowsOnFloor);

    private int OwnTop => Math.Clamp(Floors - 3, (Own - 1) / OwnOnFloor, HighestOwnFloor);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        ScenePicture piece = new("house.door", Sign.First, Sign.Second) { IsDay = IsDay };
        float left = (float)Eaves;
        DrawPart(canvas, pixels, piece, left, GetTop(-1));
        for (int floor = 0; floor < Floors; floor++)
        {
            DrawPart(canvas, pixels, piece with { Name = "house.floor" }, left, GetTop(floor));
            for (int window = 0; window < Math.Min(WindowsOnFloor, Lit - floor * WindowsOnFloor); window++)
            {
                ScenePicture light = piece with { Name = IsOwn(floor, window) ? "house.own" : IsHome ? "house.home" : "house.lit" };
                DrawPart(canvas, pixels, light, left + (float)FirstWindow.X + window * WindowStep, GetTop(floor) + (float)FirstWindow.Y);
            }
        }

        DrawPart(canvas, pixels, piece with { Name = "house.roof" }, 0, 0);
        DrawPart(canvas, pixels, new EmblemPicture(Sign), (float)SignMiddle.X - SignSize / 2, (float)SignMiddle.Y - SignSize / 2, SignSize / 120);
        if (IsHome)
        {
            using SKPath outline = new();
            outline.AddRoundRect(SKRect.Create(left - 3, RoofHeight - 2, 138, (float)Frame.Height - RoofHeight), 3, 3);
            using Ink ink = new(canvas, outline);
            ink.Line(outline, Colors.White, 3);
        }
    }

    /// <summary>The ground floor is -1.</summary>
    private float GetTop(int floor) => RoofHeight + (Floors - 1 - floor) * FloorHeight;

    private bool IsOwn(int floor, int window) =>
        window is >= FirstOwn and < FirstOwn + OwnOnFloor && floor <= OwnTop && (OwnTop - floor) * OwnOnFloor + window - FirstOwn < Own;
}
