using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Ladders and railings of the ranked ladder, in front of the windows. What has been climbed is lit.</summary>
/// <param name="House">In whose colours all is drawn.</param>
/// <param name="Climbed">From the lowest floor, in the units of the drawing.</param>
public sealed record FireEscapePicture(ScenePicture House, double Climbed) : Picture
{
    /// <summary>From one league to the next.</summary>
    public const int FloorHeight = 160;

    /// <summary>Where the lowest floor lies.</summary>
    public const int Ground = 850;

    private const int Floors = 5;
    private const float LadderX = 370;

    /// <summary>The ladder stands out above its floor.</summary>
    private const float LadderTop = 4;

    private const float RailX = 130;
    private const float RailHeight = 38;

    public override Size Frame => House.Frame;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        DrawLadders(canvas, pixels, "escape.ladder");
        canvas.Save();
        canvas.ClipRect(new SKRect(0, Ground - (float)Climbed, (float)Frame.Width, Ground), SKClipOperation.Intersect, true);
        DrawLadders(canvas, pixels, "escape.rungs");
        canvas.Restore();
        for (int floor = 0; floor < Floors; floor++)
        {
            DrawPart(canvas, pixels, House with { Name = "escape.rail" }, RailX, Ground - floor * FloorHeight - RailHeight);
        }
    }

    private void DrawLadders(SKCanvas canvas, double pixels, string name)
    {
        for (int floor = 1; floor < Floors; floor++)
        {
            DrawPart(canvas, pixels, House with { Name = name }, LadderX, Ground - floor * FloorHeight - LadderTop);
        }
    }
}
