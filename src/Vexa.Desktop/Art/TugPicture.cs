using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Two sides at one rope. The knot, and the edge between their countries, stand where their points part.</summary>
/// <param name="Knot">From 0, all for the right side, to 1.</param>
/// <param name="Left">The left side's sky and ground.</param>
/// <param name="Right">The right side's.</param>
public sealed record TugPicture(double Knot, (Color Sky, Color Ground) Left, (Color Sky, Color Ground) Right) : Picture
{
    private const double Width = 1232;
    private const double Height = 900;

    private const float Rope = 626;
    private const float Feet = 750;
    private const float PersonScale = 1.95f;
    private const float Lean = 0.268f;
    private const int PeopleASide = 4;

    /// <summary>How far the first of a side stands from the knot, and how far behind him the next one at most.</summary>
    private const float FirstPlace = 140;
    private const float WidestStep = 116;

    /// <summary>How much further than his place somebody reaches who leans back.</summary>
    private const float Reach = 100;

    /// <summary>As a share of the width: whoever is pulled to the edge still needs room to stand, and a name above him to be read.</summary>
    private const double NearestToEdge = 0.43;

    /// <summary>Both countries and the rope go on that far at either side.</summary>
    private const float Beside = 240;

    /// <summary>So much sky is left for a high window.</summary>
    private const float Above = 200;

    public override Size Frame => new(Width + 2 * Beside, Height + Above);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        float knot = (float)(Width * Math.Clamp(Knot, NearestToEdge, 1 - NearestToEdge));
        float top = knot + (Rope + Above) * Lean, bottom = knot - (float)(Height - Rope) * Lean;
        canvas.Translate(Beside, Above);
        DrawCountry(canvas, pixels, Left);
        using SKPaint ink = new() { IsAntialias = true, Color = new SKColor(0xFF, 0xF0, 0xB8) };
        canvas.DrawCircle(300, 330, 78, ink);
        using (SKPath other = new())
        {
            other.AddPoly([new SKPoint(top, -Above), new SKPoint((float)Width + Beside, -Above), new SKPoint((float)Width + Beside, (float)Height), new SKPoint(bottom, (float)Height)]);
            canvas.Save();
            canvas.ClipPath(other, SKClipOperation.Intersect, true);
            DrawCountry(canvas, pixels, Right);
            ink.Color = new SKColor(0xF5, 0xF1, 0xE9);
            using SKPath moon = SKPath.ParseSvgPathData("M930 262A64 64 0 1 0 998 350A74 74 0 0 1 930 262Z");
            canvas.DrawPath(moon, ink);
            canvas.Restore();
        }

        ink.StrokeWidth = 5;
        canvas.DrawLine(top, -Above, bottom, (float)Height, ink);
        ScenePicture things = new("pull.rope", Left.Sky, Left.Ground);
        DrawPart(canvas, pixels, things, -Beside, Rope - 8);
        DrawPart(canvas, pixels, things, Beside, Rope - 8);
        for (int i = PeopleASide - 1; i >= 0; i--)
        {
            Stand(canvas, pixels, things with { Name = $"pull.left.{i + 1}" }, knot - GetDistance(i, knot) + 16, -56);
            Stand(canvas, pixels, things with { Name = $"pull.right.{i + 1}" }, knot + GetDistance(i, (float)Width - knot) - 16, -34);
        }

        DrawPart(canvas, pixels, things with { Name = "pull.knot" }, knot - 40, Rope - 50);
    }

    /// <summary>Of somebody from the knot. A side that is pulled to the edge moves together.</summary>
    private static float GetDistance(int person, float room) =>
        FirstPlace + person * Math.Min(WidestStep, (room - FirstPlace - Reach) / (PeopleASide - 1));

    private void DrawCountry(SKCanvas canvas, double pixels, (Color Sky, Color Ground) country)
    {
        canvas.DrawColor(country.Sky.ToSkia());
        canvas.Save();
        canvas.Translate(-Beside, 0);
        canvas.Scale((float)(Frame.Width / Width), 1);
        DrawPart(canvas, pixels, new ScenePicture("pull.side", country.Sky, country.Ground), 0, 0);
        canvas.Restore();
    }

    /// <summary>Feet stand 4 above the lower edge of a person's picture, and <paramref name="left"/> is where that begins.</summary>
    private void Stand(SKCanvas canvas, double pixels, ScenePicture person, float x, float left)
    {
        using SKPaint shadow = new() { IsAntialias = true, Color = new SKColor(0, 0, 0, 54) };
        canvas.DrawOval(x, Feet, 46, 8, shadow);
        DrawPart(canvas, pixels, person, x + left * PersonScale, Feet - 122 * PersonScale, PersonScale);
    }
}
