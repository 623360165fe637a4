using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A window across the street, lit in the colour of the club whose coach stands in it. Without anybody it is dark.</summary>
public sealed record WindowPicture(ScenePicture Room, PortraitPicture? Coach) : Picture
{
    private const float RoomX = 14;
    private const float RoomY = 10;
    private const float CoachScale = 1.12f;

    /// <summary>Where he is cut off by the sill.</summary>
    private const float Sill = 216;

    private const float TitleScale = 0.48f;
    private const float TitleY = RoomY + 174.5f;
    private const float TitleWidth = 28;
    private const float FirstTitle = RoomX + 11;
    private const float LastTitle = RoomX + 161;
    private const int MostASide = 2;

    private static readonly SKRect Pane = SKRect.Create(RoomX + 8, RoomY + 8, 184, 207);

    private static readonly SKPath Shade = SKPath.ParseSvgPathData("M110 0H184V208H58Z");

    /// <summary>What hangs behind him; nothing where the wall of his room is seen.</summary>
    public string? Wallpaper { get; init; }

    /// <summary>What he has won stands on the sill.</summary>
    public SillTitles Titles { get; init; }

    public override Size Frame => new(228, 262);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        if (Coach is null)
        {
            DrawPart(canvas, pixels, Room with { Name = "window.dark" }, 0, 0);
            return;
        }

        DrawPart(canvas, pixels, Room, RoomX, RoomY);
        canvas.Save();
        canvas.ClipRect(Pane, SKClipOperation.Intersect, true);
        if (Wallpaper is { } paper)
        {
            DrawPart(canvas, pixels, Room with { Name = paper }, Pane.Left, Pane.Top);
            DrawShade(canvas);
        }

        float side = (float)PortraitPicture.Side * CoachScale;
        DrawPart(canvas, pixels, Coach, RoomX + (200 - side) / 2, RoomY + Sill - side, CoachScale);
        canvas.Restore();
        DrawPart(canvas, pixels, Room with { Name = "window.frame" }, 0, 0);
        DrawTitles(canvas, pixels);
    }

    private static void DrawShade(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(Pane.Left, Pane.Top);
        using SKPath nothing = new();
        using Ink ink = new(canvas, nothing);
        ink.Fill(Shade, Colors.Black, 0.16);
        canvas.Restore();
    }

    /// <summary>Contests and passes stand at the left, the rarer ones at the right: one of each, or two of the same.</summary>
    private void DrawTitles(SKCanvas canvas, double pixels)
    {
        PutSide(("title.contest", Titles.Contests), ("title.pass", Titles.Passes), FirstTitle, TitleWidth);
        PutSide(("title.week", Titles.Weeks), ("title.tower", Titles.Towers), LastTitle, -TitleWidth);

        void PutSide((string Name, int Count) outer, (string Name, int Count) inner, float x, float step)
        {
            int outerCount = Math.Min(outer.Count, inner.Count > 0 ? 1 : MostASide);
            foreach (string title in Enumerable.Repeat(outer.Name, outerCount).Concat(Enumerable.Repeat(inner.Name, Math.Min(inner.Count, MostASide - outerCount))))
            {
                DrawPart(canvas, pixels, Room with { Name = title }, x, TitleY, TitleScale);
                x += step;
            }
        }
    }
}
