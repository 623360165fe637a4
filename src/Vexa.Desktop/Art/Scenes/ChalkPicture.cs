/*
 * Draws a dividing line, writes both scores as digits on either side of it, and counts each score
 * out in strokes underneath. Draw handles each side with the same two calls, Write and Count,
 * which differ only in their horizontal position.
 */
using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A score in chalk on a wall: a stroke for each point, and the fifth lies across.</summary>
public sealed record ChalkPicture(int Own, int Other) : Picture
{
    private const int Group = 5;
    private const int GroupsInRow = 2;
    private const float GroupWidth = 92;
    private const float RowHeight = 104;
    private const float StrokeStep = 17;
    private const float Top = 112;

    /// <summary>The fifth stroke begins a little before the first one.</summary>
    private const float Overhang = 3;

    private const float OwnX = 4;
    private const float OtherX = 218;
    private const float NumberSize = 84;
    private const float NumberLine = 76;
    private const float Middle = 196;
    private const float NumberFromMiddle = 106;

    private static readonly ScenePicture Five = new("chalk.five", default, default);
    private static readonly SKPath Line = SKPath.ParseSvgPathData("M196 0L195 410");

    public override Size Frame => new(400, 430);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        using SKPath nothing = new();
        using Ink ink = new(canvas, nothing);
        ink.Line(Line, Tones.Paper, 5, 0.7);
        Write(ink, Own, Middle - NumberFromMiddle);
        Write(ink, Other, Middle + NumberFromMiddle);
        Count(canvas, pixels, Own, OwnX);
        Count(canvas, pixels, Other, OtherX);
    }

    private static void Write(Ink ink, int score, float middle)
    {
        using SKFont font = new(Lettering.Heavy, NumberSize);
        string text = Figures.Whole(score);
        using SKPath digits = font.GetTextPath(text, new SKPoint(middle - font.MeasureText(text) / 2, NumberLine));
        ink.Fill(digits, Tones.Paper);
    }

    /// <summary>
    /// Full groups run from left to right, two in a row, and the last pass draws the strokes left
    /// over. With 13 points, groups 0 and 1 are fives in the first row and group 2 puts three
    /// single strokes at the left of the second. After an exact multiple of five that last pass
    /// draws nothing. Rows start at 112, 216 and 320, so 30 points fill three of them within the
    /// frame's height.
    /// </summary>
    private void Count(SKCanvas canvas, double pixels, int points, float x)
    {
        for (int group = 0; group <= points / Group; group++)
        {
            float left = x + group % GroupsInRow * GroupWidth;
            float top = Top + group / GroupsInRow * RowHeight;
            if (group < points / Group)
            {
                DrawPart(canvas, pixels, Five, left - Overhang, top);
                continue;
            }

            for (int stroke = 0; stroke < points % Group; stroke++)
            {
                DrawPart(canvas, pixels, Five with { Name = "chalk.one" }, left + stroke * StrokeStep, top);
            }
        }
    }
}
