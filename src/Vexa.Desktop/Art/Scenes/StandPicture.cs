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

    /// <summary>Of a fan, with the room for high hair.</summary>
    private const double Tallness = 1.2;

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
        Size place = new(room.Width / (columns + 1), room.Height / (Rows + 0.5));
        Color wall = Tones.Wall(First), concrete = Tones.Mix(wall, Colors.Black, 0.74), plastic = Tones.IsForWalls(First) ? First : Tones.Steel;
        double scale = pixels / room.Height;
        int side = (int)Math.Ceiling(Math.Min(place.Width * 1.9, place.Height * 1.5) * scale), tall = (int)(side * Tallness);
        using SKImage fans = DrawFans(side, tall);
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
                Rect here = new(new Point((column + 0.5) * place.Width, step.Y), place);
                bool isPlayed = column < Games.Length, isSoldOut = isPlayed && Games[column] == SoldOut;
                if (isSoldOut)
                {
                    Fill(here, Tones.Mix(concrete, Tones.Gold, 0.6 - row * 0.03));
                }

                // Over the games that are still to come the lights are off.
                DrawSeat(here, Tones.Mix(plastic, Colors.Black, isPlayed ? 0.3 : 0.62));
                if (isPlayed && row < Games[column] - Nobody)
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
            Rect seat = new(here.X + here.Width * 0.1, here.Y + here.Height * 0.4, here.Width * 0.8, here.Height * 0.6);
            Fill(seat, color, here.Width * 0.16);
            Fill(new Rect(seat.Center.WithY(seat.Y), seat.BottomRight), Tones.Mix(color, Colors.Black, 0.2), here.Width * 0.16);
        }

        // On whole pixels, or he would be blurred.
        void DrawFan(Rect here, int number, bool isSoldOut)
        {
            SKRect from = SKRect.Create(number * side, isSoldOut ? tall : 0, side, tall);
            SKRect to = SKRect.Create((float)(Math.Round(here.Center.X * scale - side / 2.0) / scale), (float)(Math.Round(here.Bottom * scale - tall) / scale), (float)(side / scale), (float)(tall / scale));
            canvas.DrawImage(fans, from, to);
        }

        void Fill(Rect area, Color color, double radius = 0)
        {
            using SKPath path = new();
            path.AddRoundRect(SKRect.Create((float)area.X, (float)area.Y, (float)area.Width, (float)area.Height), (float)radius, (float)radius);
            ink.Fill(path, color);
        }
    }

    /// <summary>Each of them once, because hundreds come. In the second row they are those of a game that was sold out, in gold.</summary>
    private SKImage DrawFans(int side, int tall)
    {
        using SKSurface sheet = SKSurface.Create(new SKImageInfo(side * FanCount, tall * 2));
        foreach (bool isSoldOut in Games.Select(game => game == SoldOut).Distinct())
        {
            for (int number = 0; number < FanCount; number++)
            {
                sheet.Canvas.Save();
                sheet.Canvas.Translate(number * side, isSoldOut ? tall : 0);
                sheet.Canvas.ClipRect(SKRect.Create(side, tall));
                sheet.Canvas.Scale(side / (float)PortraitPicture.Side);
                new StandingPicture(MakeFan(number, isSoldOut), 0).Draw(sheet.Canvas, tall);
                sheet.Canvas.Restore();
            }
        }

        return sheet.Snapshot();
    }

    private PortraitPicture MakeFan(int number, bool isSoldOut)
    {
        Person person = Person.Fan(number) with { Mood = isSoldOut ? Mood.Excellent : Mood.Good };
        (Color clothes, Color trim) = isSoldOut ? (Tones.Gold, Tones.Paper) : (number % 5) switch
        {
            0 => (Second, First),
            1 => (Tones.Paper, First),
            _ => (First, Second),
        };
        return TeamUiUtils.GetPortrait(person, clothes, trim, hasGround: false);
    }
}
