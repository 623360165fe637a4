/*
 * Paints a court in layers: the apron colour everywhere, then floor, lane, lines and rim of a
 * half, and the centre circle at the end. A half is always drawn in the coordinates of CourtPlan,
 * with its basket at the top; the whole court turns the same drawing into place twice. DrawCenter
 * has to come last, because it covers the centre line and leaves the canvas moved and scaled when
 * there is an emblem.
 */
using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>
/// A court seen from above, one unit to the foot: the whole one from left to right, or one half with the basket at the top and some
/// floor beyond the centre line.
/// </summary>
public sealed record CourtPicture(bool IsHalf, Color Team, Picture? Emblem = null) : Picture
{
    private const float Width = (float)CourtPlan.Width;
    private const float Length = (float)CourtPlan.HalfLength;
    private const float Apron = (float)CourtPlan.Apron;
    private const float BeyondCenter = 10;
    private const float CircleRadius = 6;
    private const float LineWidth = 0.3f;
    private const float PlankWidth = 1.1f;

    private static readonly Color LightWood = Color.FromRgb(0x6E, 0x4A, 0x2A);
    private static readonly Color DarkWood = Color.FromRgb(0x5A, 0x3A, 0x20);
    private static readonly Color Asphalt = Color.FromRgb(0x3B, 0x41, 0x4A);
    private static readonly Color Varnish = Color.FromRgb(0xFF, 0xB8, 0x70);
    private static readonly Color Paint = Color.FromRgb(0xF1, 0xE7, 0xD8);
    private static readonly Color Rim = Color.FromRgb(0xFF, 0x8A, 0x4C);
    /// <summary>
    /// Ink asks for a shaded side, but only its flat Fill and Line are used here, and these never
    /// clip to it.
    /// </summary>
    private static readonly SKPath Nothing = new();
    private static readonly SKPath Lane = SKPath.ParseSvgPathData("M17 0H33V19H17Z");
    /// <summary>
    /// Closing the three-point line along the baseline turns it into an area that can be filled.
    /// </summary>
    private static readonly SKPath Inside = SKPath.ParseSvgPathData($"{CourtPlan.ThreePointLine}Z");

    /// <summary>The hidden half of the free-throw circle, and the places of the rebounders along the lane.</summary>
    private static readonly SKPath Marks = SKPath.ParseSvgPathData(
        "M19.1 17.9A6 6 0 0 1 19.41 16.83M19.9 15.84A6 6 0 0 1 20.57 14.96M21.38 14.21A6 6 0 0 1 22.33 13.63M23.36 13.23A6 6 0 0 1 24.45 13.03"
        + "M25.55 13.03A6 6 0 0 1 26.64 13.23M27.67 13.63A6 6 0 0 1 28.62 14.21M29.43 14.96A6 6 0 0 1 30.1 15.84M30.59 16.83A6 6 0 0 1 30.9 17.9"
        + "M16.2 7H17M16.2 8H17M16.2 11H17M16.2 14H17M33 7H33.8M33 8H33.8M33 11H33.8M33 14H33.8");

    /// <summary>
    /// Carries the sidelines past the centre line at 47. The picture ends at 47 + 10 = 57, so the
    /// lines run out of it instead of stopping in sight.
    /// </summary>
    private static readonly SKPath Sidelines = SKPath.ParseSvgPathData("M0 47V60M50 47V60");
    private static readonly SKPath Lines = SKPath.ParseSvgPathData(
        $"M17 0V19H33V0M19 19A6 6 0 0 0 31 19M21 4V5.25A4 4 0 0 0 29 5.25V4M22 4H28{CourtPlan.ThreePointLine}M0 0H50V47H0Z");

    /// <summary>On the street nobody has laid wood.</summary>
    public bool IsAsphalt { get; init; }

    /// <summary>
    /// A half measures 56 × 60 feet, the whole court 100 × 56.
    /// </summary>
    public override Size Frame => IsHalf
        ? new Size(Width + 2 * Apron, Length + Apron + BeyondCenter)
        : new Size(2 * (Length + Apron), Width + 2 * Apron);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        using Ink ink = new(canvas, Nothing);
        canvas.Clear(GetApronColor().ToSkia());
        if (IsHalf)
        {
            canvas.Translate(Apron, Apron);
            DrawFloor(canvas, Length + BeyondCenter);
            DrawHalf(ink);
            ink.Line(Sidelines, Paint, LineWidth, 0.8);
            DrawCenter(ink, Width / 2, Length);
            return;
        }

        // Each entry says where a half's corner (0, 0) goes and how the half is turned. The basket
        // at (25, 5.25) lands at (8.25, 28) on the left and at (91.75, 28) on the right.
        // Court.Find places shots by the same mapping, so the two must change together.
        foreach ((float x, float y, float angle) in (ReadOnlySpan<(float, float, float)>)[(Apron, Apron + Width, -90), (Apron + 2 * Length, Apron, 90)])
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(angle);
            DrawFloor(canvas, Length);
            DrawHalf(ink);
            canvas.Restore();
        }

        DrawCenter(ink, Apron + Length, Apron + Width / 2);
    }

    /// <summary>A yellow or white frame would outshine the game.</summary>
    private Color GetApronColor()
    {
        AccentColors colors = AccentColors.Of(Team, isDark: true);
        // Black as the colour for things on the fill marks a light fill, which is darkened by 35
        // percent.
        return colors.On == Colors.Black ? Tones.Mix(colors.Fill, Colors.Black, 0.35) : colors.Fill;
    }

    private void DrawFloor(SKCanvas canvas, float length)
    {
        if (IsAsphalt)
        {
            using SKPaint asphalt = new() { Color = Asphalt.ToSkia() };
            canvas.DrawRect(0, 0, Width, length, asphalt);
        }
        else
        {
            DrawWood(canvas, length);
        }
    }

    /// <summary>
    /// Lays planks row by row. Lengths and tones are keyed by row and plank, so the floor looks the
    /// same at each drawing and in both halves.
    /// </summary>
    private static void DrawWood(SKCanvas canvas, float length)
    {
        using SKPaint wood = new();
        int row = 0;
        for (float x = 0; x < Width; x += PlankWidth, row++)
        {
            float y = 0;
            for (int plank = 0; y < length; plank++)
            {
                // Pick gives 0 to 89, so a plank is 5 to 13.9 feet long.
                float next = y + 5 + KeyedChoice.Pick("wood", $"{row}/{plank}", 90) / 10f;
                wood.Color = Tones.Mix(LightWood, DarkWood, KeyedChoice.Pick("grain", $"{row}/{plank}", 11) / 10.0).ToSkia();
                // Planks are cut at the floor's edges, as nothing clips them: the 46th row starts
                // at 49.5 and is only half a foot wide.
                canvas.DrawRect(x, y, Math.Min(PlankWidth, Width - x), Math.Min(next, length) - y, wood);
                y = next;
            }
        }
    }

    private void DrawHalf(Ink ink)
    {
        if (!IsAsphalt)
        {
            // Goes under the lane, so that the tint shows only between the lane and the
            // three-point line.
            ink.Fill(Inside, Varnish, 0.12);
        }

        ink.Fill(Lane, AccentColors.Of(Team, isDark: true).Deep);
        ink.Line(Lines, Paint, LineWidth, 0.8);
        ink.Line(Marks, Paint, LineWidth * 0.8, 0.6);
        using SKPath rim = Circle(25, 5.25f, 0.75f);
        ink.Line(rim, Rim, 0.4);
    }

    private void DrawCenter(Ink ink, float x, float y)
    {
        using SKPath circle = Circle(x, y, CircleRadius);
        ink.Fill(circle, AccentColors.Of(Team, isDark: true).Deep);
        ink.Line(circle, Paint, LineWidth * 1.3, 0.8);
        if (Emblem is { } emblem)
        {
            const float Side = CircleRadius * 1.56f;
            // The emblem fills a square of 6 × 1.56 = 9.36 feet around the centre. Each axis has
            // its own scale, so a frame that isn't square is stretched to fit.
            ink.Canvas.Translate(x - Side / 2, y - Side / 2);
            ink.Canvas.Scale(Side / (float)emblem.Frame.Width, Side / (float)emblem.Frame.Height);
            emblem.Draw(ink.Canvas, Side);
        }
    }

    /// <summary>
    /// The caller owns the path and disposes of it.
    /// </summary>
    private static SKPath Circle(float x, float y, float radius)
    {
        SKPath circle = new();
        circle.AddCircle(x, y, radius);
        return circle;
    }
}
