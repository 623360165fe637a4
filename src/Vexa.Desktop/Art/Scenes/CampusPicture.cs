/*
 * Paints a campus on a hill in layers: sky, haze, moon or sun, stars, the far meadow with its row
 * of houses, then the near meadow, the path and the near row. Houses is the catalogue, and a
 * house's place in it gives the letter that is looked up in Built. Built houses are filled with
 * the colours of the chosen Light, the others are only outlined. Cover widens the view through
 * Above or Beside, and Draw moves the origin so that the coordinates of the plan stay the same.
 */
using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A campus on its hill, in the evening unless it is day. What stands there has its lights on, what doesn't yet is only a sketch in chalk.</summary>
/// <param name="Built">The places of the built houses, as letters from A on.</param>
/// <param name="Color">Of the university.</param>
public sealed record CampusPicture(string Built, Color Color) : Picture
{
    /// <summary>
    /// The hills in Draw have 1232 and 300 written into their paths, so they must change together
    /// with these two.
    /// </summary>
    private const float Width = 1232;
    private const float Height = 300;
    private const float WindowSize = 9;

    /// <summary>Of the plans for what isn't built yet.</summary>
    private const double ChalkWidth = 2;

    private const double ChalkOpacity = 0.55;

    /// <summary>How much sky each star of the upper sky has for itself.</summary>
    private const double SkyPerStar = 4;

    /// <summary>Where something is written on the upper sky, no stars are seen.</summary>
    private static readonly Rect[] Words = [new(0, 0, 480, 104), new(600, 80, 632, 230), new(820, 0, 412, 80)];

    /// <summary>
    /// Must stand before Evening, which reads it while the static fields are set up in the order of
    /// the text.
    /// </summary>
    private static readonly Color Night = Color.Parse("#16243F");

    private static readonly Light Evening = new(
        Night, Color.Parse("#2B3B66"), Color.Parse("#16302B"), Color.Parse("#10231F"),
        Color.Parse("#B9A58C"), Tones.Mix(Color.Parse("#B9A58C"), Night, 0.35), Color.Parse("#FFD98A"), Color.Parse("#F1E7D8"));

    /// <summary>
    /// By day the windows show a dull blue instead of lamplight, and the shaded walls are mixed
    /// with less dark than in the evening.
    /// </summary>
    private static readonly Light Noon = new(
        Color.Parse("#86BFD6"), Color.Parse("#A9D3DD"), Color.Parse("#93C08A"), Color.Parse("#7FB07A"),
        Color.Parse("#EADFCB"), Tones.Mix(Color.Parse("#EADFCB"), Color.Parse("#39434F"), 0.22), Color.Parse("#8FB5C4"), Color.Parse("#FFE9A8"));

    /// <summary>The houses in the order of the catalogue, from left to right in three rows.</summary>
    private static readonly House[] Houses =
    [
        new(470, 270, 96, 62, Roof.Gate), new(622, 196, 44, 136, Roof.Tower), new(1010, 214, 88, 66, Roof.Mast),
        new(120, 262, 92, 58, Roof.Gable), new(228, 268, 104, 44, Roof.Awning), new(360, 268, 76, 70, Roof.Flat),
        new(742, 286, 150, 16, Roof.Track), new(880, 216, 110, 70, Roof.Round), new(774, 210, 82, 56, Roof.Chimney), new(1118, 262, 96, 50, Roof.Round),
        new(60, 208, 60, 40, Roof.Gable), new(150, 206, 78, 62, Roof.Chimney), new(252, 204, 90, 54, Roof.Panels),
        new(520, 200, 92, 92, Roof.Columns), new(374, 200, 110, 78, Roof.Columns), new(660, 204, 104, 86, Roof.Dome),
    ];

    /// <summary>
    /// Decides the shape above the walls. Flat has no case of its own in DrawHouse and gets the
    /// default; Track is an oval on the ground, without walls or windows.
    /// </summary>
    private enum Roof
    {
        Flat,
        Gable,
        Round,
        Tower,
        Dome,
        Columns,
        Chimney,
        Gate,
        Mast,
        Awning,
        Panels,
        Track,
    }

    public bool IsDay { get; init; }

    /// <summary>How much more sky is seen above the hill.</summary>
    public double Above { get; init; }

    /// <summary>How much more of the meadow is seen at either side.</summary>
    public double Beside { get; init; }

    /// <summary>
    /// Cover sets one of the two, so that the frame takes the room's proportions. For a room twice
    /// as wide as high, Above is 1232 / 2 - 300 = 316; for one five times as wide, Beside is (1500
    /// - 1232) / 2 = 134.
    /// </summary>
    public override Size Frame => new(Width + 2 * Beside, Height + Above);

    /// <summary>Everything has been built.</summary>
    public static CampusPicture Complete(Color color) => new(string.Concat(Houses.Select((_, place) => GetLetter(place))), color);

    /// <summary>The letter of the house at a place in the catalogue.</summary>
    public static char GetLetter(int place) => (char)('A' + place);

    /// <summary>All houses are seen: in a high room there is more sky, in a wide one more meadow.</summary>
    public override Picture Cover(Size room) => room is not { Width: > 0, Height: > 0 } ? this
        : room.AspectRatio < Width / Height ? this with { Above = Width / room.AspectRatio - Height }
        : this with { Beside = (Height * room.AspectRatio - Width) / 2 };

    /// <summary>Dark colours would be lost against the night.</summary>
    private Color Roofs => IsDay ? Color : Tones.Mix(Color, Evening.Moon, 0.25);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        using SKPath nothing = new();
        using Ink ink = new(canvas, nothing);
        Light light = IsDay ? Noon : Evening;
        (double left, double right) = (-Beside, Width + Beside);
        // From here on the plan begins at 0, 0 again. The added sky has negative heights, and the
        // added meadow lies left of 0 and right of 1232.
        canvas.Translate((float)Beside, (float)Above);
        // Path data needs a point in its decimals. Invariant sees to that where the user's
        // language writes a comma, as Above and Beside are often fractions.
        Fill(FormattableString.Invariant($"M{left} {-Above}H{right}V300H{left}Z"), light.Sky);
        Fill(FormattableString.Invariant($"M{left} 150H0Q300 96 640 118T1232 120H{right}V300H{left}Z"), light.Haze, 0.55);
        // An arc that ends where it starts isn't drawn, so this one stops 0.1 short and Z closes
        // the circle, with a radius of 26.
        Fill("M700 54A26 26 0 1 1 700 53.9Z", light.Moon, 0.9);
        if (!IsDay)
        {
            // Before the meadows, which would otherwise have stars on them.
            DrawStars();
        }

        Fill(FormattableString.Invariant($"M{left} 214H0Q320 176 660 190T1232 206H{right}V300H{left}Z"), light.Grass);
        // The far row stands on the far meadow and has to be drawn before the near one, which
        // rises in front of it.
        DrawRow(false);
        Fill(FormattableString.Invariant($"M{left} 268H0Q360 240 700 262T1232 258H{right}V300H{left}Z"), light.NearGrass);
        // The path narrows from 140 units at the lower edge to 12 on the hill, and lies under the
        // near houses.
        Fill("M560 300Q600 262 640 204L652 204Q640 262 700 300Z", light.Stone, 0.35);
        DrawRow(true);

        void DrawStars()
        {
            foreach ((int x, int y) in new[] { (60, 92), (230, 72), (356, 28), (498, 60), (600, 22), (800, 66), (846, 34), (1010, 102), (1190, 110) })
            {
                Fill($"M{x} {y}h3v3h-3Z", light.Moon, 0.7);
            }

            // The fixed seed puts the stars in the same places at each redraw, so they don't jump.
            // The number grows with the added sky: 200 units give 50 stars, none give none.
            Random sky = new(3);
            for (int star = 0; star < Above / SkyPerStar; star++)
            {
                (double x, double y) = (sky.NextDouble() * Width, sky.NextDouble() * Above);
                // Heights are counted from the top of the added sky here, as in Words, and moved
                // up by Above only when drawn. A star behind words is dropped, not placed
                // elsewhere.
                if (!Words.Any(words => words.Contains(new Point(x, y))))
                {
                    Fill(FormattableString.Invariant($"M{x:0} {y - Above:0}h2.4v2.4h-2.4Z"), light.Moon, 0.5);
                }
            }
        }

        void DrawRow(bool isNear)
        {
            // The houses are numbered before they are filtered, so i stays the place in the
            // catalogue and the letters fit. A foot below 240 on the canvas, such as 262, belongs
            // to the near row; 216 belongs to the far one.
            foreach ((int i, House house) in Houses.Index().Where(entry => entry.Item.Foot > 240 == isNear))
            {
                DrawHouse(house, Built.Contains(GetLetter(i)));
            }
        }

        void DrawHouse(House house, bool isBuilt)
        {
            (float x, float top, float right, float middle) = (house.X, house.Foot - (float)house.Size.Height, house.X + (float)house.Size.Width, house.X + (float)house.Size.Width / 2);
            float roofTop = top - 26;
            // The first house has x 470, foot 270 and size 96 by 62, so its top is 208, its right
            // side 566 and its body "M470 208H566V270H470Z".
            string body = FormattableString.Invariant(house.Roof switch
            {
                Roof.Track => $"M{x} {house.Foot}Q{middle} {top - 10} {right} {house.Foot}Q{middle} {house.Foot + 14} {x} {house.Foot}Z",
                _ => $"M{x} {top}H{right}V{house.Foot}H{x}Z",
            });
            // Roofs rest on the top of the walls and may stand out at the sides: the same house
            // gets a gate's beam from 462 to 574, ten units high. The dome's radius is half its
            // span, so its arc is exactly a half circle.
            string roof = FormattableString.Invariant(house.Roof switch
            {
                Roof.Gable => $"M{x - 6} {top}L{middle} {roofTop}L{right + 6} {top}Z",
                Roof.Round => $"M{x} {top}Q{middle} {top - 40} {right} {top}Z",
                Roof.Tower => $"M{x - 5} {top}L{middle} {top - 44}L{right + 5} {top}Z",
                Roof.Dome => $"M{x + 8} {top}A{(right - x) / 2 - 8} {(right - x) / 2 - 8} 0 0 1 {right - 8} {top}Z",
                Roof.Columns => $"M{x - 8} {top}L{middle} {top - 30}L{right + 8} {top}Z",
                Roof.Chimney => $"M{x} {top - 6}H{right}V{top}H{x}ZM{right - 26} {top - 34}H{right - 14}V{top}H{right - 26}Z",
                Roof.Gate => $"M{x - 8} {top - 10}H{right + 8}V{top}H{x - 8}Z",
                Roof.Mast => $"M{x} {top - 6}H{right}V{top}H{x}ZM{middle - 2} {top - 60}H{middle + 2}V{top}H{middle - 2}Z",
                Roof.Awning => $"M{x - 8} {top}L{x} {top - 14}H{right}L{right + 8} {top}Z",
                Roof.Panels => $"M{x} {top}L{x + 14} {top - 16}H{right - 4}L{right} {top}Z",
                Roof.Track => $"M{x + 24} {house.Foot}Q{middle} {top} {right - 24} {house.Foot}Q{middle} {house.Foot + 7} {x + 24} {house.Foot}Z",
                _ => $"M{x - 4} {top - 6}H{right + 4}V{top}H{x - 4}Z",
            });
            // A sketch ends here, without shade, windows or the university's colour.
            if (!isBuilt)
            {
                Sketch(body);
                Sketch(roof);
                return;
            }

            // For a track the colours are swapped: the outer oval takes the roof colour and the
            // inner one the meadow's, which leaves a ring.
            Fill(body, house.Roof == Roof.Track ? Roofs : light.Stone);
            if (house.Roof != Roof.Track)
            {
                // The shade has a slanted edge and comes before the windows, so that those on the
                // dark side are as bright as the others.
                Fill(FormattableString.Invariant($"M{middle + 8} {top}H{right}V{house.Foot}H{middle - 4}Z"), light.Shade);
                DrawWindows(house, top);
            }

            Fill(roof, house.Roof == Roof.Track ? light.NearGrass : Roofs);
        }

        void DrawWindows(House house, float top)
        {
            // At least two columns, however narrow the house. A width of 96 gives 4, with equal
            // gaps of (96 - 4 * 9) / 5 = 12 between them and at both walls.
            int columns = Math.Max(2, (int)(house.Size.Width / 20));
            float gap = ((float)house.Size.Width - columns * WindowSize) / (columns + 1);
            // Stops 14 above the foot, so a window 12 high always ends above the ground. With top
            // 208 and foot 270 there are rows at 220 and 242.
            for (float y = top + 12; y < house.Foot - 14; y += 22)
            {
                for (int column = 0; column < columns; column++)
                {
                    float x = house.X + gap + column * (gap + WindowSize);
                    Fill(FormattableString.Invariant($"M{x} {y}h{WindowSize}v12h-{WindowSize}Z"), light.Lamp);
                }
            }
        }

        void Sketch(string path)
        {
            using SKPath shape = SKPath.ParseSvgPathData(path);
            ink.Line(shape, Colors.White, ChalkWidth, ChalkOpacity);
        }

        void Fill(string path, Color color, double opacity = 1)
        {
            using SKPath shape = SKPath.ParseSvgPathData(path);
            ink.Fill(shape, color, opacity);
        }
    }

    /// <param name="Shade">The side of the houses that the light doesn't reach.</param>
    /// <param name="Lamp">What the windows show.</param>
    /// <param name="Moon">Or the sun.</param>
    private sealed record Light(Color Sky, Color Haze, Color Grass, Color NearGrass, Color Stone, Color Shade, Color Lamp, Color Moon);

    /// <summary>
    /// X is the left wall and Foot the line it stands on; the height goes up from there. The second
    /// constructor lets the catalogue give width and height as plain numbers.
    /// </summary>
    private sealed record House(float X, float Foot, Size Size, Roof Roof)
    {
        public House(float x, float foot, double width, double height, Roof roof)
            : this(x, foot, new Size(width, height), roof)
        {
        }
    }
}
