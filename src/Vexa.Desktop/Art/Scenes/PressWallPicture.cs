/*
 * Draws the wall, then a staggered grid of emblems over it, gathered in one layer so that they
 * fade together.
 */
using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The wall behind whoever speaks to the press, with the club's emblem in the gaps of its pattern.</summary>
public sealed record PressWallPicture(ScenePicture Wall, Picture Emblem) : Picture
{
    private const float FirstX = 116;
    private const float FirstY = 116;
    private const float StepX = 111;
    private const float StepY = 110;
    private const int Columns = 10;
    private const int Rows = 6;
    private const float EmblemSide = 56;
    private const byte Opacity = 150;

    public override Size Frame => Wall.Frame;

    public static PressWallPicture Of(SportsTeam team, bool isDay) => new(ScenePicture.Of("room.press", team, isDay), TeamUiUtils.GetTeamLogo(team));

    public override void Draw(SKCanvas canvas, double pixels)
    {
        DrawPart(canvas, pixels, Wall, 0, 0);
        using SKPaint faint = new() { Color = SKColors.White.WithAlpha(Opacity) };
        // Emblems are painted at full strength here, and Restore blends the whole layer at 150 of
        // 255; overlapping shapes within an emblem therefore don't show through each other.
        canvas.SaveLayer(faint);
        for (int row = 0; row < Rows; row++)
        {
            // Odd rows start one column later, so row 1 has its first emblem centred at 227, 226,
            // between two of row 0.
            for (int column = row % 2; column < Columns; column += 2)
            {
                DrawPart(canvas, pixels, Emblem, FirstX + StepX * column - EmblemSide / 2, FirstY + StepY * row - EmblemSide / 2, EmblemSide / (float)Emblem.Frame.Width);
            }
        }

        canvas.Restore();
    }
}
