/*
 * Paints the backdrop of a street for one of four seasons: bands of sky, stars at night, the sun
 * or moon, a row of houses, the road and, at night, snow. The local functions in Draw share one
 * Ink and work in frame coordinates, where x includes the strip beside the plan. Houses, stars and
 * flakes are chosen through KeyedChoice by names with a running number. Season is an index into
 * Seasons, so a value outside 0 to 3 throws.
 */
using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The street of a city club, without its houses. The more has been built there, the later it is in the year.</summary>
/// <param name="Season">0 for a first morning, 1 for summer, 2 for an evening in fall, 3 for a winter night.</param>
public sealed record BlockPicture(int Season) : Picture
{
    /// <summary>It goes on that far at either side of the plan.</summary>
    public const int Beside = 240;

    /// <summary>Where the houses stand.</summary>
    public const int Ground = 760;

    private const int PlanWidth = 1232;
    /// <summary>
    /// Comes to 1712. The paths of the sky bands and the snow have that number written into them,
    /// so they must change along with it.
    /// </summary>
    private const int Width = PlanWidth + 2 * Beside;
    private const int Height = 900;
    /// <summary>
    /// From one house to the next; a house is 8 units narrower, which leaves a gap of sky.
    /// </summary>
    private const int HouseStep = 74;
    private const int LowestRoof = 120;
    private const int RoofsSpread = 190;
    private const float NearScale = 1.8f;
    private const int Stars = 60;
    private const int Flakes = 150;
    private const double NightShade = 0.3;

    /// <summary>Sky from above to below, the town behind, and what hangs over it.</summary>
    private static readonly (Color[] Sky, Color Town, Color Sun, Point SunPlace)[] Seasons =
    [
        Read("#7FB8C9 #A9D3DD #CFE7E2 #E9F1E0", "#8FB3B5", "#FFF3C4", new Point(936, 360)),
        Read("#4E9CC0 #79B9D0 #A9D6DC #DCEDE4", "#7AA6B0", "#FFE9A8", new Point(936, 240)),
        Read("#9C4350 #C9604F #E48B52 #F0B25C", "#B9683F", "#FFE3A0", new Point(936, 300)),
        Read("#131A38 #1C2850 #2B3B6B #43507F", "#26325C", "#F5F1E9", new Point(936, 230)),
    ];

    /// <summary>
    /// Each band reaches from the top down to its wavy edge, the deepest first, so that the
    /// shallower ones can be laid over it.
    /// </summary>
    private static readonly string[] Bands = ["M0 0H1712V250Q1250 282 860 250T0 262Z", "M0 0H1712V130Q1190 158 770 128T0 140Z", "M0 0H1712V44Q1110 68 690 42T0 54Z"];

    private static readonly Color Curb = Color.Parse("#8C8577");
    private static readonly Color Road = Color.Parse("#3A3F49");
    private static readonly Color Edge = Color.Parse("#D8CFBE");
    private static readonly Color Lamp = Color.Parse("#FFE3A0");

    public override Size Frame => new(Width, Height);

    /// <summary>In a high window there is more sky than in the drawing.</summary>
    public static IBrush GetZenith(int season) => new SolidColorBrush(Seasons[season].Sky[0]);

    /// <summary>The town is seen from its pavement: its houses are large, and no road lies before them.</summary>
    public bool IsNear { get; init; }

    /// <summary>
    /// Night is whatever stands last in Seasons, so a new season belongs before it.
    /// </summary>
    private bool IsNight => Season == Seasons.Length - 1;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        using SKPath nothing = new();
        using Ink ink = new(canvas, nothing);
        (Color[] sky, Color town, Color sun, Point sunPlace) = Seasons[Season];
        // The lowest sky colour fills everything first and stays visible below the deepest band.
        Fill(0, 0, Width, Height, sky[^1]);
        for (int i = 0; i < Bands.Length; i++)
        {
            using SKPath band = SKPath.ParseSvgPathData(Bands[i]);
            // Colours run from top to bottom but bands from deep to shallow, so the index runs
            // backwards: band 0 takes sky[2] and band 2 takes sky[0]. A season needs one colour
            // more than there are bands.
            ink.Fill(band, sky[Bands.Length - 1 - i]);
        }

        if (IsNight)
        {
            // Stars come before the moon and the town, which then cover those behind them.
            Scatter("star", Stars, 560, 1.3f, 0.8);
        }

        // The place is given within the plan, so 936 becomes 1176 in the frame.
        Dot((float)sunPlace.X + Beside, (float)sunPlace.Y, 60, sun);
        if (IsNear)
        {
            canvas.Save();
            // Scaled around the middle of the ground line, so the houses grow upwards and sideways
            // while their feet stay at 760. A house 66 wide becomes 118.8.
            canvas.Scale(NearScale, NearScale, Width / 2, Ground);
            DrawTown(town);
            canvas.Restore();
            return;
        }

        DrawTown(town);
        DrawRoad();
        if (IsNight)
        {
            using SKPath snow = SKPath.ParseSvgPathData("M0 788Q140 772 310 788T620 784T950 788T1330 782T1712 788V800H0Z");
            // Laid over the pavement and the upper edge of the road, so it has to follow DrawRoad.
            // The flakes then fall in front of everything.
            ink.Fill(snow, Colors.White, 0.85);
            Scatter("flake", Flakes, Height, 2.4f, 0.7);
        }

        void DrawTown(Color color)
        {
            // Starts left of the frame, so the row is cut off at the edge instead of beginning
            // there. With these sizes it makes 24 houses, the last at 1692.
            for (int x = -10, number = 0; x < Width; x += HouseStep, number++)
            {
                string house = "house" + number;
                int height = LowestRoof + KeyedChoice.Pick(house, "height", RoofsSpread);
                // The three shades keep neighbours apart: a pick of 0 mixes in 0.02 black, a pick
                // of 2 mixes in 0.12.
                Fill(x, Ground - height, HouseStep - 8, height, Tones.Mix(color, Colors.Black, 0.02 + 0.05 * KeyedChoice.Pick(house, "shade", 3)));
                // A house of 120 has its roof at 640, so its rows are at 654, 680, 706 and 732,
                // and the last window ends 16 above the ground.
                for (int y = Ground - height + 14; y < Ground - 20; y += 26)
                {
                    for (int window = x + 9; window < x + HouseStep - 20; window += 17)
                    {
                        // The key holds the window's place in the frame, so moving houses or rows
                        // also changes which windows are lit. Dark windows aren't drawn at all.
                        if (KeyedChoice.Chance(house, $"{window} {y}", 33))
                        {
                            Fill(window, y, 8, 12, Lamp, Season < 2 ? 0.35 : 0.55);
                        }
                    }
                }
            }
        }

        void DrawRoad()
        {
            Color curb = Darken(Curb);
            // The pavement begins 4 units above the ground line and so covers the feet of the
            // houses.
            Fill(0, Ground - 4, Width, 34, curb);
            Fill(0, Ground - 4, Width, 6, Tones.Mix(curb, Colors.White, 0.2));
            for (int x = 20; x < Width; x += 80)
            {
                Fill(x, Ground + 2, 2, 28, Tones.Mix(curb, Colors.Black, 0.2));
            }

            // Reaches from 790 to 900, the lower end of the frame. The pale edge follows, since it
            // covers the seam between pavement and road.
            Fill(0, Ground + 30, Width, 110, Darken(Road));
            Fill(0, Ground + 26, Width, 8, Darken(Edge));
            for (int x = -20; x < Width; x += 116)
            {
                Fill(x, Ground + 82, 66, 7, Darken(Tones.Paper), 0.8);
            }
        }

        void Scatter(string what, int count, int depth, float size, double opacity)
        {
            for (int i = 0; i < count; i++)
            {
                string key = what + i;
                Dot(KeyedChoice.Pick(key, "x", Width), KeyedChoice.Pick(key, "y", depth), size + KeyedChoice.Pick(key, "size", 3) * 0.5f, Colors.White, opacity);
            }
        }

        void Fill(float x, float y, float width, float height, Color color, double opacity = 1)
        {
            using SKPath shape = new();
            shape.AddRect(SKRect.Create(x, y, width, height));
            ink.Fill(shape, color, opacity);
        }

        void Dot(float x, float y, float radius, Color color, double opacity = 1)
        {
            using SKPath shape = new();
            shape.AddCircle(x, y, radius);
            ink.Fill(shape, color, opacity);
        }
    }

    /// <summary>
    /// Used for the road and pavement alone; the night's sky and town already have dark colours in
    /// Seasons.
    /// </summary>
    private Color Darken(Color color) => IsNight ? Tones.Mix(color, Colors.Black, NightShade) : color;

    private static (Color[] Sky, Color Town, Color Sun, Point SunPlace) Read(string sky, string town, string sun, Point place) =>
        ([.. sky.Split(' ').Select(Color.Parse)], Color.Parse(town), Color.Parse(sun), place);
}
