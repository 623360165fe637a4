using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The sea of the regatta with the season's end. Beside the drawing it goes on as in a mirror.</summary>
/// <param name="Sea">In the light of day or dusk.</param>
public sealed record SeaPicture(ScenePicture Sea) : Picture
{
    /// <summary>It goes on that far at either side.</summary>
    public const int Beside = 240;

    private const float Width = 1232;
    private const float Height = 900;

    /// <summary>The outermost line is left out: its shapes end there, and their soft edges would be seen.</summary>
    private const float Seam = 2;

    public override Size Frame => new(Width + 2 * Beside, Height);

    public static SeaPicture Of(SportsTeam? team, bool isDay) => new(ScenePicture.Of("sea.morning", team, isDay) with { Country = isDay ? "day" : "dunes" });

    public override void Draw(SKCanvas canvas, double pixels)
    {
        canvas.Translate(Beside, 0);
        DrawMirrored(canvas, pixels, Seam);
        DrawMirrored(canvas, pixels, Width - Seam);
        DrawClipped(canvas, pixels);
        DrawPart(canvas, pixels, Sea with { Name = "sea.goal" }, 1118, 211, 0.7f);
    }

    private void DrawMirrored(SKCanvas canvas, double pixels, float edge)
    {
        canvas.Save();
        canvas.Scale(-1, 1, edge, 0);
        DrawClipped(canvas, pixels);
        canvas.Restore();
    }

    private void DrawClipped(SKCanvas canvas, double pixels)
    {
        canvas.Save();
        canvas.ClipRect(new SKRect(Seam, 0, Width - Seam, Height));
        DrawPart(canvas, pixels, Sea, 0, 0);
        canvas.Restore();
    }
}
