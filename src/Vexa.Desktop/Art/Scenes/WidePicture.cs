using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A drawn wall of 1900 × 900 that fills a whole page. Its right side is always seen; what a wider window needs more comes in at the left.</summary>
/// <param name="Scene">Its name.</param>
/// <param name="First">The club's colours.</param>
public sealed record WidePicture(string Scene, Color First, Color Second) : PagePicture
{
    protected override void DrawPage(SKCanvas canvas, double pixels)
    {
        ScenePicture wall = new(Scene, First, Second);
        float width = (float)Math.Max(wall.Frame.Width, Page.Width);
        canvas.Translate(Right - width, 0);
        canvas.Scale(width / (float)wall.Frame.Width, 1);

        // In a high window the upper edge goes on.
        for (float top = Math.Min(Top, 0); ; top = 0)
        {
            canvas.Save();
            canvas.Translate(0, top);
            wall.Draw(canvas, pixels);
            canvas.Restore();
            if (top == 0)
            {
                return;
            }
        }
    }
}
