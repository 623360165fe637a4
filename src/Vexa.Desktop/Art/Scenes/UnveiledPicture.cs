/*
 * Draws the room of a window at 1.4 times its size, clipped to the pane, and then the coach before
 * it; without a coach the room stays empty.
 */
using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Who stood behind the blind: the same window as "window.blind", without its frame.</summary>
public sealed record UnveiledPicture(WindowPicture Window) : Picture
{
    private const float Left = 20;
    private const float Top = 16;
    private const float Scale = 1.4f;

    private static readonly SKRect Pane = SKRect.Create(Left, Top, 280, 284);

    public override Size Frame => new(320, 330);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        canvas.ClipRect(Pane, SKClipOperation.Intersect, true);
        DrawPart(canvas, pixels, Window.Room, Left, Top, Scale);
        if (Window.Coach is { } coach)
        {
            // Taken off the pane's lower edge at 300, so that the enlarged portrait stands on it.
            const float side = (float)PortraitPicture.Side * Scale;
            DrawPart(canvas, pixels, coach, Left, Top + 284 - side, Scale);
        }
    }
}
