using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The rooms below the arena. Those that were reached show what was in them, and the next one what waits.</summary>
/// <param name="Club">In the colours of whoever is down there.</param>
/// <param name="Rooms">A letter for each: a team, a boss, a mini-game, a reward, an ally. None while nobody is down there.</param>
/// <param name="Emblems">Of the teams in their rooms, each with its colour ("owls/#0A8F8F") and a blank between them; "-" where there is none.</param>
/// <param name="Now">The room in which the team stands.</param>
public sealed record DungeonPicture(ScenePicture Club, string Rooms, string Emblems, int Now) : Picture
{
    public const char Team = 't';
    public const char Boss = 'b';
    public const char MiniGame = 'm';
    public const char Reward = 'r';
    public const char Ally = 'a';

    /// <summary>The rock goes on that far at either side.</summary>
    public const int Beside = 240;

    public const int RoomWidth = 111;
    public const int RoomHeight = 132;

    /// <summary>What leads from room to room, from the top of a room.</summary>
    public const int WayTop = 74;

    public const int WayHeight = 38;

    /// <summary>What the ways are built of.</summary>
    public static readonly SKColor Brick = new(0x50, 0x37, 0x30);

    private const int Width = 1232;
    private const int Height = 900;
    private const int RoomsARow = 10;
    private const int Left = 24;
    private const int Top = 104;
    private const float Middle = 55;
    private const float Floor = 114;
    private const float EmblemSize = 46;
    private const float Past = 0.86f;
    private const float DarkLadder = 0.25f;
    private const float DarkGate = 0.3f;

    /// <summary>All that belongs to a room, horns and ladder included.</summary>
    private static readonly SKRect Around = new(-12, -8, 124, 200);

    private static readonly SKPath Arch = SKPath.ParseSvgPathData("M4 118V52Q4 16 55 16T107 52V118Z");
    private static readonly SKPath Star = SKPath.ParseSvgPathData("M0 -24L6.6 -9L23 -7.4L10.7 3.5L14.1 19.4L0 11.2L-14.1 19.4L-10.7 3.5L-23 -7.4L-6.6 -9Z");
    private static readonly SKColor Rock = new(0x2A, 0x1F, 0x38);
    private static readonly SKColor Sky = new(0x1C, 0x24, 0x40);
    private static readonly SKColor Grass = new(0x3B, 0x4A, 0x3A);
    private static readonly SKColor Soil = new(0x4A, 0x34, 0x30);
    private static readonly SKColor Light = new(0xFF, 0xD9, 0x8A);
    private static readonly SKColor Dark = new(0x19, 0x13, 0x22);
    private static readonly SKColor Gold = new(0x8F, 0x71, 0x35);

    public override Size Frame => new(Width + 2 * Beside, Height);

    /// <summary>Every second row runs from right to left.</summary>
    public static Point GetPlace(int room)
    {
        (int row, int column) = (room / RoomsARow, room % RoomsARow);
        return new Point(Left + (row % 2 == 0 ? column : RoomsARow - 1 - column) * RoomWidth, Top + row * RoomHeight);
    }

    public override void Draw(SKCanvas canvas, double pixels)
    {
        canvas.DrawColor(Rock);
        canvas.Translate(Beside, 0);
        DrawPart(canvas, pixels, Club with { Name = "cave.rock" }, 0, 0);
        DrawBeside(canvas);
        DrawWays(canvas);
        string[] emblems = Emblems.Split(' ');
        for (int room = 0; room < Rooms.Length; room++)
        {
            canvas.Save();
            canvas.Translate((float)GetPlace(room).X, (float)GetPlace(room).Y);
            DrawRoom(canvas, pixels, room, emblems[room]);
            canvas.Restore();
        }
    }

    /// <summary>Sky, grass and soil go on, over the outermost line of the rock: its soft edge would be seen.</summary>
    private static void DrawBeside(SKCanvas canvas)
    {
        using SKPaint ink = new();
        foreach ((float x, float grass, float soil) in new[] { (-Beside, 92f, 120f), (Width - 1f, 98f, 112f) })
        {
            foreach ((SKColor color, float bottom) in new[] { (Soil, soil), (Grass, grass), (Sky, 84) })
            {
                ink.Color = color;
                canvas.DrawRect(x, 0, Beside + 1, bottom, ink);
            }
        }
    }

    private void DrawWays(SKCanvas canvas)
    {
        using SKPaint ink = new();
        for (int room = 0; room < Rooms.Length - 1; room++)
        {
            (float x, float y) = ((float)GetPlace(room).X, (float)GetPlace(room).Y);
            ink.Color = room < Now ? Brick : Dark;
            if (room % RoomsARow == RoomsARow - 1)
            {
                canvas.DrawRect(x + 36, y + 100, 40, 50, ink);
            }
            else
            {
                canvas.DrawRect(Math.Min(x, (float)GetPlace(room + 1).X) + 88, y + WayTop, 46, WayHeight, ink);
            }
        }
    }

    private void DrawRoom(SKCanvas canvas, double pixels, int room, string emblem)
    {
        bool isNow = room == Now, isLit = room <= Now;
        if (isNow)
        {
            using SKPaint light = new() { IsAntialias = true, Color = Light.WithAlpha(26) };
            canvas.DrawCircle(Middle, 68, 96, light);
            canvas.DrawCircle(Middle, 68, 76, light);
        }

        DrawPart(canvas, pixels, Club with { Name = isLit ? "cave.room" : "cave.dark" }, 0, 0);
        if (isNow)
        {
            using SKPaint light = new() { IsAntialias = true, Color = Light.WithAlpha(82) };
            canvas.DrawPath(Arch, light);
        }

        Veil(canvas, room < Now ? Past : 1, () => DrawInside(canvas, pixels, room, emblem));
        if (room % RoomsARow == RoomsARow - 1 && room < Rooms.Length - 1)
        {
            Veil(canvas, room < Now ? 1 : DarkLadder, () => DrawPart(canvas, pixels, Club with { Name = "cave.ladder" }, 43, 88, 0.7f));
        }

        if (isNow)
        {
            using SKPaint line = new() { IsAntialias = true, IsStroke = true, StrokeWidth = 4, Color = SKColors.White };
            canvas.DrawPath(Arch, line);
            DrawPart(canvas, pixels, Club with { Name = "cave.team" }, Middle - 46, Floor - 112);
        }
    }

    /// <summary>A layer costs what it covers, so it covers no more than the room.</summary>
    private static void Veil(SKCanvas canvas, float strength, Action draw)
    {
        using SKPaint veil = new() { Color = SKColors.White.WithAlpha((byte)(255 * strength)) };
        int before = strength < 1 ? canvas.SaveLayer(Around, veil) : canvas.Save();
        draw();
        canvas.RestoreToCount(before);
    }

    private void DrawInside(SKCanvas canvas, double pixels, int room, string emblem)
    {
        // Where the team stands, nothing else has room; what comes after that is just about to be made out.
        bool isLit = room <= Now, isSeen = room != Now && room <= Now + 1;
        switch (Rooms[room])
        {
            case Boss:
                DrawBoss(canvas, pixels, isLit, emblem);
                break;
            case Team when room == Rooms.Length - 1 && room > Now:
                canvas.Translate(Middle, 72);
                using (SKPaint gold = new() { IsAntialias = true, Color = Gold })
                {
                    canvas.DrawPath(Star, gold);
                }

                break;
            case Team when isSeen:
                DrawEmblem(canvas, pixels, emblem, 78, EmblemSize);
                break;
            case Reward when isSeen:
                DrawPart(canvas, pixels, Club with { Name = isLit ? "loot.box.open" : "loot.box" }, 25, 64, 0.95f);
                break;
            case MiniGame when isSeen:
                DrawPart(canvas, pixels, Club with { Name = "cave.hoop" }, 22, 30);
                break;
            case Ally when isSeen:
                DrawPart(canvas, pixels, Club with { Name = "cave.friend" }, Middle - 36 * 0.62f, Floor - 124 * 0.62f, 0.62f);
                break;
        }
    }

    /// <summary>Eyes in the dark, until somebody comes.</summary>
    private void DrawBoss(SKCanvas canvas, double pixels, bool isLit, string emblem)
    {
        Veil(canvas, isLit ? 1 : DarkGate, () => DrawPart(canvas, pixels, Club with { Name = "cave.gate" }, 0, 0));
        if (isLit)
        {
            DrawEmblem(canvas, pixels, emblem, 74, EmblemSize + 2);
        }
        else
        {
            DrawPart(canvas, pixels, new ScenePicture("cave.eyes", Club.First, Color.FromRgb(0xFF, 0x7A, 0x59)), 0, 0);
        }
    }

    private void DrawEmblem(SKCanvas canvas, double pixels, string emblem, float y, float size)
    {
        string[] look = emblem.Split('/');
        Picture picture = TeamUiUtils.GetTeamLogo(look[0], look[^1]);
        DrawPart(canvas, pixels, picture, Middle - size / 2, y - size / 2, size / (float)picture.Frame.Width);
    }
}
