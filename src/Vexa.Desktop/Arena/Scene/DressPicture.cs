/*
 * Paints everything that depends on the team into one picture and tells others where each part
 * lies. The static places are shares of the picture, fixed by the layout constants, so they hold
 * for any team; the painting methods turn them back into pixels with ToPixels and must stay within
 * them. The constructor derives the colours for light and lines and hands the painting to
 * PictureLevels as a callback. Draw then shares one font among the parts, whose size DrawText sets
 * anew for each text. Whoever creates an instance must dispose of it to release the levels.
 */
using System.Numerics;
using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Arena;

/// <summary>All that is written and painted in the arena for one team, in a single picture: boards, screens, flags and the floor's signs.</summary>
internal sealed class DressPicture : IDisposable
{
    public const int Width = 2048;
    public const int Height = 864;

    /// <summary>How many times longer than high the running board is.</summary>
    public const float RibbonLength = Width / (float)RibbonHeight;

    private const int RibbonHeight = 88;
    private const int Gap = 4;
    private const int NameHeight = 128;
    private const int EmblemSize = 496;
    private const int ScreenWidth = 896;
    private const int FlagWidth = 304;
    /// <summary>
    /// Below the ribbon and the two names, with four gaps: 256 + 88 + 16 = 360. Emblem, screen and
    /// flag are 496 high and end at 856 of 864; side by side they end at 1704 of 2048, which leaves
    /// the right end free for Empty.
    /// </summary>
    private const int LowerTop = 2 * NameHeight + RibbonHeight + 4 * Gap;

    /// <summary>White lines can't be seen on white paint.</summary>
    private const double LeastLineContrast = 1.9;

    private static readonly Vector3 WhiteLines = new(0.86f, 0.80f, 0.70f);
    private static readonly Vector3 BlackLines = new(0.02f);

    /// <summary>
    /// DrawRibbon paints the full 88 rows, but only the 80 in the middle are shown, so that
    /// smoothing at the edges still meets the ribbon's own paint.
    /// </summary>
    public static PicturePlace Ribbon { get; } = Place(0, Gap, Width, RibbonHeight - 2 * Gap);

    public static PicturePlace TeamName { get; } = Place(0, RibbonHeight + Gap, Width, NameHeight);

    public static PicturePlace StadiumName { get; } = Place(0, RibbonHeight + NameHeight + 2 * Gap, Width, NameHeight);

    public static PicturePlace Emblem { get; } = Place(0, LowerTop, EmblemSize, EmblemSize);

    public static PicturePlace Screen { get; } = Place(EmblemSize + Gap, LowerTop, ScreenWidth, EmblemSize);

    public static PicturePlace Flag { get; } = Place(EmblemSize + ScreenWidth + 2 * Gap, LowerTop, FlagWidth, EmblemSize);

    /// <summary>Nothing is painted here. Without a size, it would be drawn black by some drivers.</summary>
    public static PicturePlace Empty { get; } = Place(Width - 40, LowerTop + 40, 1, 1);

    public DressPicture(ArenaDress dress)
    {
        Team = new Vector3(dress.First.R, dress.First.G, dress.First.B) / 255;
        // Squaring roughly turns the stored screen values into amounts of light: 128 / 255 = 0.5
        // becomes about 0.25, while 0 and 1 stay as they are.
        Team *= Team;
        // Judged by the first colour against white: from a contrast of 1.9 the lines are white,
        // below that black.
        Lines = AccentColors.Contrast(Colors.White, dress.First) >= LeastLineContrast ? WhiteLines : BlackLines;
        Levels = new PictureLevels(Width, Height, canvas => Draw(canvas, dress));
    }

    /// <summary>The team's colour as light, from 0 to 1.</summary>
    public Vector3 Team { get; }

    /// <summary>The colour of the lines on the floor.</summary>
    public Vector3 Lines { get; }

    public PictureLevels Levels { get; }

    public void Dispose() => Levels.Dispose();

    private static void Draw(SKCanvas canvas, ArenaDress dress)
    {
        using SKFont font = new(Lettering.Heavy) { Edging = SKFontEdging.Antialias };
        DrawRibbon(canvas, font, dress);
        DrawName(canvas, font, dress, dress.Team, TeamName);
        DrawName(canvas, font, dress, dress.Stadium, StadiumName);
        DrawLogo(canvas, dress, ToPixels(Emblem));
        DrawScreen(canvas, font, dress);
        DrawFlag(canvas, dress);
    }

    private static void DrawRibbon(SKCanvas canvas, SKFont font, ArenaDress dress)
    {
        using SKPaint paint = new() { IsAntialias = true, Color = Darken(AccentColors.Of(dress.First, isDark: true).Deep, 0.7f) };
        canvas.DrawRect(0, 0, Width, RibbonHeight, paint);
        string[] texts = [dress.Team, dress.Stadium];
        float cell = Width / 2f;
        for (int i = 0; i < 2; i++)
        {
            using SKPath lit = new();
            // A slanted stripe, 30 pixels further left at the bottom than at the top, on which the
            // emblem sits. Each half of the ribbon has one, followed by its text.
            lit.AddPoly([new(cell * i - 6, 0), new(cell * i + 124, 0), new(cell * i + 100, RibbonHeight), new(cell * i - 30, RibbonHeight)]);
            paint.Color = dress.First.ToSkia();
            canvas.DrawPath(lit, paint);
            // The first stripe begins left of the picture's edge. A copy one full width further on
            // paints the missing piece at the right end, so that no seam shows where the running
            // board repeats; the copy of the second stripe falls outside.
            lit.Offset(Width, 0);
            canvas.DrawPath(lit, paint);
            paint.Color = dress.Second.ToSkia();
            canvas.DrawRect(cell * i + 124, RibbonHeight - 12, cell - 124, 5, paint);
            SKRect emblem = SKRect.Create(cell * i + 12, 6, RibbonHeight - 12, RibbonHeight - 12);
            DrawLogo(canvas, dress, emblem);
            paint.Color = SKColors.White;
            // In the first half the emblem ends at 88 and the text begins at 138, clear of the
            // stripe, which ends at 124. The 24 pixels kept free at the end part it from the next
            // stripe.
            DrawText(canvas, font, paint, texts[i], new SKRect(emblem.Right + 50, 12, cell * (i + 1) - 24, RibbonHeight - 12), SKTextAlign.Left);
        }
    }

    /// <summary>
    /// Paints the letters alone, without a ground, in the colour meant to stand on the team's
    /// accent. The place is drawn in by 16 and 8 pixels, so that letters don't touch its edge.
    /// </summary>
    private static void DrawName(SKCanvas canvas, SKFont font, ArenaDress dress, string name, PicturePlace place)
    {
        using SKPaint paint = new() { IsAntialias = true, Color = AccentColors.Of(dress.First, isDark: true).On.ToSkia() };
        DrawText(canvas, font, paint, name, SKRect.Inflate(ToPixels(place), -16, -8), SKTextAlign.Center);
    }

    private static void DrawScreen(SKCanvas canvas, SKFont font, ArenaDress dress)
    {
        SKRect place = ToPixels(Screen);
        canvas.Save();
        // Keeps the logo and the texts from running into the emblem and the flag next to it.
        canvas.ClipRect(place);
        using SKPaint paint = new() { IsAntialias = true, Color = Darken(AccentColors.Of(dress.First, isDark: true).Deep, 0.6f) };
        canvas.DrawRect(place, paint);

        // One hard edge parts the lit side from the shaded one.
        using SKPath lit = new();
        lit.MoveTo(place.Left, place.Top);
        lit.LineTo(place.Left + place.Width * 0.5f, place.Top);
        lit.LineTo(place.Left + place.Width * 0.37f, place.Bottom);
        lit.LineTo(place.Left, place.Bottom);
        lit.Close();
        paint.Color = AccentColors.Of(dress.First, isDark: true).Deep.ToSkia();
        canvas.DrawPath(lit, paint);
        float size = place.Height * 0.66f;
        DrawLogo(canvas, dress, SKRect.Create(place.Left + place.Width * 0.23f - size / 2, place.MidY - size / 2, size, size));
        paint.Color = SKColors.White;
        // Just right of the slanted edge, which runs from half the width at the top to 0.37 at the
        // bottom. At the first line of text, 120 pixels down, it is at about 0.469, so all three
        // texts stand on the dark side.
        float left = place.Left + place.Width * 0.48f;
        DrawText(canvas, font, paint, dress.City, new SKRect(left, place.Top + 120, place.Right - 36, place.Top + 190), SKTextAlign.Left);
        DrawText(canvas, font, paint, dress.Name, new SKRect(left, place.Top + 195, place.Right - 36, place.Top + 310), SKTextAlign.Left);
        paint.Color = SKColors.White.WithAlpha(190);
        DrawText(canvas, font, paint, dress.Stadium, new SKRect(left, place.Top + 330, place.Right - 36, place.Top + 385), SKTextAlign.Left);
        canvas.Restore();
    }

    private static void DrawFlag(SKCanvas canvas, ArenaDress dress)
    {
        SKRect place = ToPixels(Flag);
        using SKPaint paint = new() { IsAntialias = true, Color = dress.First.ToSkia() };
        canvas.DrawRect(place, paint);
        paint.Color = dress.Second.ToSkia();
        canvas.DrawRect(place.Left, place.Top + 14, place.Width, 10, paint);
        // 24 from the bottom and 10 high leaves the same 14 pixels as at the top.
        canvas.DrawRect(place.Left, place.Bottom - 24, place.Width, 10, paint);
        float size = place.Width * 0.8f;
        DrawLogo(canvas, dress, SKRect.Create(place.MidX - size / 2, place.MidY - size / 2, size, size));
    }

    private static void DrawLogo(SKCanvas canvas, ArenaDress dress, SKRect place)
    {
        canvas.Save();
        canvas.Translate(place.Left, place.Top);
        Size frame = dress.Logo.Frame;
        // The smaller of the two ratios fits the whole logo in without distorting it. A frame of
        // 200 by 100 in a place of 76 by 76 gets 0.38, becomes 76 by 38, and is then moved down by
        // 19 to the middle.
        float scale = (float)Math.Min(place.Width / frame.Width, place.Height / frame.Height);
        canvas.Translate((place.Width - (float)frame.Width * scale) / 2, (place.Height - (float)frame.Height * scale) / 2);
        // Must follow both shifts, which are in pixels of the picture and would be scaled along
        // otherwise.
        canvas.Scale(scale);
        dress.Logo.Draw(canvas, place.Height);
        canvas.Restore();
    }

    /// <summary>As large as the place allows.</summary>
    private static void DrawText(SKCanvas canvas, SKFont font, SKPaint paint, string text, SKRect place, SKTextAlign align)
    {
        // Starts from the height on each call, because the shared font still has the size of the
        // text before.
        font.Size = place.Height * 0.98f;
        float width = font.MeasureText(text);
        if (width > place.Width)
        {
            // Width grows evenly with size, so one step is enough: a text 1200 wide in a place of
            // 862 shrinks to about 0.72 of its size. Short texts are never stretched.
            font.Size *= place.Width / width;
        }

        float x = align == SKTextAlign.Center ? place.MidX : place.Left;
        // The text is drawn from its baseline, so half the height of a capital below the middle
        // centres the capitals. The metrics are read only now, as they depend on the final size.
        canvas.DrawText(text, x, place.MidY + font.Metrics.CapHeight / 2, align, font, paint);
    }

    private static SKColor Darken(Color color, float share) => new((byte)(color.R * share), (byte)(color.G * share), (byte)(color.B * share));

    /// <summary>
    /// Undoes Place, which turns pixels into shares of the picture.
    /// </summary>
    private static SKRect ToPixels(PicturePlace place) => new(place.Left * Width, place.Top * Height, place.Right * Width, place.Bottom * Height);

    private static PicturePlace Place(float x, float y, float width, float height) => PicturePlace.Of(x, y, width, height, Width, Height);
}
