using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A stand in which each column of seats is a home game, and filled from the first row as far as people came.</summary>
/// <param name="Games">A letter for each game that was played: "A" when nobody came, "B" for one row, and so on; <see cref="SoldOut"/> comes after ten rows.</param>
/// <param name="First">The club's colour.</param>
/// <param name="Second">Its other one.</param>
public sealed record StandPicture(string Games, Color First, Color Second) : Picture
{
    private const int Rows = 10;
    private const char Nobody = 'A';
    private const char SoldOut = (char)(Nobody + Rows + 1);
    private const int FewestColumns = 41;
    private const int FanCount = 43;

    /// <summary>What a seat takes of its place. The rest parts the games, and the rows.</summary>
    private const double SeatShare = 0.86;

    /// <summary>How much wider than his place a fan is, whose shoulders end with his seat.</summary>
    private const double FanWidth = 1.6;

    private Size room = new(1240, 540);

    public override Size Frame => room;

    /// <summary>The stand of a club, with the share of the seats that were taken, game by game.</summary>
    public static StandPicture Of(IEnumerable<double> fullness, SportsTeam? team)
    {
        ScenePicture colors = ScenePicture.Of("", team);
        return new StandPicture(string.Concat(fullness.Select(share => share >= 1 ? SoldOut : (char)(Nobody + Math.Round(share * Rows)))), colors.First, colors.Second);
    }

    /// <summary>It fits any room: its seats get wider or narrower.</summary>
    public override Picture Cover(Size room) => room is { Width: > 0, Height: > 0 } ? this with { room = room } : this;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        int columns = Math.Max(FewestColumns, Games.Length);
        Size place = new(room.Width / (columns + 1), room.Height / (Rows + 0.5)), seat = place * SeatShare;
        Color wall = Tones.Wall(First), concrete = Tones.Mix(wall, Colors.Black, 0.74), plastic = Tones.IsForWalls(First) ? First : Tones.Steel;
        double scale = pixels / room.Height;
        SKSizeI fan = new((int)Math.Ceiling(seat.Width * scale), (int)Math.Ceiling(seat.Height * scale));
        using SKImage fans = DrawFans(fan, (float)(Math.Min(place.Width * FanWidth, place.Height) * scale));
        using SKPath nothing = new();
        using Ink ink = new(canvas, nothing);
        Fill(new Rect(room), Tones.Mix(wall, Colors.Black, 0.84));
        for (int row = Rows - 1; row >= 0; row--)
        {
            Rect step = new(0, room.Height - (row + 1) * place.Height, room.Width, place.Height);
            Fill(step, Tones.Mix(concrete, Colors.Black, row * 0.04));
            Fill(step.WithHeight(2), Tones.Mix(concrete, Colors.White, 0.14));
            for (int column = 0; column < columns; column++)
            {
                Rect here = new(new Point((column + 1) * place.Width - seat.Width / 2, step.Bottom - seat.Height), seat);
                bool isPlayed = column < Games.Length, isTaken = isPlayed && row < Games[column] - Nobody, isSoldOut = isPlayed && Games[column] == SoldOut;

                // Over the games that are still to come the lights are off.
                DrawSeat(here, isSoldOut ? Tones.Gold : Tones.Mix(plastic, Colors.Black, isTaken ? 0 : isPlayed ? 0.5 : 0.68));
                if (isTaken)
                {
                    DrawFan(here, (column * 17 + row * 11 + column * row) % FanCount, isSoldOut);
                }
            }
        }

        if (Games.Length == 0)
        {
            // Somebody sweeps before the first game.
            ScenePicture sweeper = new("after.sweeper", First, Second);
            DrawPart(canvas, pixels, sweeper, (float)room.Width / 2, (float)(room.Height - 4 * place.Height - sweeper.Frame.Height));
        }

        void DrawSeat(Rect here, Color color)
        {
            double radius = here.Width * 0.18;
            Fill(here, color, radius);
            Fill(new Rect(here.Center.WithY(here.Y), here.BottomRight), Tones.Mix(color, Colors.Black, 0.2), radius);
        }

        // On whole pixels, or he would be blurred.
        void DrawFan(Rect here, int number, bool isSoldOut)
        {
            SKRect from = SKRect.Create(number * fan.Width, isSoldOut ? fan.Height : 0, fan.Width, fan.Height);
            SKRect to = SKRect.Create((float)(Math.Round(here.Center.X * scale - fan.Width / 2.0) / scale), (float)(Math.Round(here.Bottom * scale - fan.Height) / scale), (float)(fan.Width / scale), (float)(fan.Height / scale));
            canvas.DrawImage(fans, from, to);
        }

        void Fill(Rect area, Color color, double radius = 0)
        {
            using SKPath path = new();
            path.AddRoundRect(SKRect.Create((float)area.X, (float)area.Y, (float)area.Width, (float)area.Height), (float)radius, (float)radius);
            ink.Fill(path, color);
        }
    }

    /// <summary>Each of them once, because hundreds come. In the second row they are those of a game that was sold out.</summary>
    private SKImage DrawFans(SKSizeI fan, float side)
    {
        using SKSurface sheet = SKSurface.Create(new SKImageInfo(fan.Width * FanCount, fan.Height * 2));
        foreach (bool isSoldOut in Games.Select(game => game == SoldOut).Distinct())
        {
            for (int number = 0; number < FanCount; number++)
            {
                sheet.Canvas.Save();
                sheet.Canvas.Translate(number * fan.Width, isSoldOut ? fan.Height : 0);
                sheet.Canvas.ClipRect(SKRect.Create(fan.Width, fan.Height));
                sheet.Canvas.Translate((fan.Width - side) / 2, fan.Height - side);
                sheet.Canvas.Scale(side / (float)PortraitPicture.Side);
                MakeFan(number, isSoldOut).Draw(sheet.Canvas, side);
                sheet.Canvas.Restore();
            }
        }

        return sheet.Snapshot();
    }

    private PortraitPicture MakeFan(int number, bool isSoldOut)
    {
        Person person = Person.Fan(number) with { Mood = isSoldOut ? Mood.Excellent : Mood.Good };
        return isSoldOut
            ? TeamUiUtils.GetPortrait(person, Tones.Paper, Tones.Gold, hasGround: false)
            : TeamUiUtils.GetPortrait(person, Second, First, hasGround: false);
    }
}
