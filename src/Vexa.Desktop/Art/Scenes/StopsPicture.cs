/*
 * Draws a bar of 640 by 44 with seven stops on one track and a train at the player's progress. Way
 * is clamped once, and the lit track, the lit stops and the train all follow that value, so they
 * agree. A single paint serves the shapes, so its colour has to be set again before a shape in
 * another one.
 */
using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The line above a train's window: its stops lead to the goal, and the train stands where the player is.</summary>
/// <param name="Way">From 0 to 1, at the last stop.</param>
/// <param name="Line">The colour of what lies behind.</param>
public sealed record StopsPicture(double Way, Color Line) : Picture
{
    private const int Stops = 7;
    private const float First = 36;
    /// <summary>
    /// The track ends at 604, which leaves 36 free at both ends.
    /// </summary>
    private const float Length = 568;
    private const float Middle = 22;

    private static readonly SKColor Ground = new(0x12, 0x16, 0x1C);
    private static readonly SKColor Ahead = new(0x4A, 0x53, 0x60);

    public override Size Frame => new(640, 44);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        using SKPaint paint = new() { IsAntialias = true, Color = Ground };
        canvas.DrawRoundRect(0, 0, 640, 44, 6, 6, paint);
        float way = (float)Math.Clamp(Way, 0, 1), train = First + Length * way;
        DrawLine(First, First + Length, Ahead);
        DrawLine(First, train, Line.ToSkia());
        for (int stop = 0; stop < Stops; stop++)
        {
            // Divided by the gaps between the stops, so that the last one lies at 1. With Way at
            // 0.5 the train stands at 320 and stops 0 to 3 are lit.
            float part = stop / (Stops - 1f);
            paint.Color = part <= way ? Line.ToSkia() : Ahead;
            canvas.DrawCircle(First + Length * part, Middle, 9, paint);
            paint.Color = Ground;
            canvas.DrawCircle(First + Length * part, Middle, 5, paint);
        }

        paint.Color = SKColors.White;
        canvas.DrawRoundRect(train - 16, Middle - 11, 32, 22, 5, 5, paint);
        paint.Color = Ground;
        canvas.DrawRoundRect(train - 11, Middle - 7, 9, 7, 1, 1, paint);
        canvas.DrawRoundRect(train + 2, Middle - 7, 9, 7, 1, 1, paint);

        void DrawLine(float from, float to, SKColor color)
        {
            paint.Color = color;
            canvas.DrawRoundRect(from, Middle - 3, to - from, 6, 3, 3, paint);
        }
    }
}
