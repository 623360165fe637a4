/*
 * Paints a city backdrop from back to front: sky with hills and sun or moon, a far and a near row
 * of houses, two landmarks, then the street. DrawPage sets that order, and later layers cover
 * earlier ones. The houses come from random numbers seeded with the city's name, so nothing has to
 * be stored for them. IsDay changes colours and lamps but not the houses.
 */
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A city behind its arena: its sky, a skyline made from its name, and a landmark at either side.</summary>
/// <param name="City">The same name always gives the same roofs.</param>
/// <param name="First">The club's colour, which the city wears here and there.</param>
/// <param name="Second">Its second colour.</param>
public sealed record CityscapePicture(string City, Color First, Color Second) : PagePicture
{
    private const float Street = 792;
    /// <summary>
    /// The sky and hills reach 50 units below the street line, so their lower edge lies beneath the
    /// foot of the houses.
    /// </summary>
    private const float Sky = 842;
    private const float LandmarkWidth = 230;
    private const float LandmarkTop = 192;
    private const int StarCount = 70;
    private const int StarRoom = 430;

    /// <summary>Those at the left and at the right of each city's arena.</summary>
    private static readonly Lazy<Dictionary<string, string[]>> Landmarks = new(() => ArtFile.Read<Dictionary<string, string[]>>("landmarks"));

    /// <summary>Beside the arena of a city that the player has named himself.</summary>
    private static readonly string[] Elsewhere = ["wind", "needle"];

    private static readonly Color Shadow = Color.FromRgb(0x0A, 0x0C, 0x12);

    private static readonly int[] Widths = [46, 54, 58, 62, 74, 88];
    /// <summary>
    /// The zero stands twice, so half of all houses touch their neighbour.
    /// </summary>
    private static readonly int[] Gaps = [0, 0, 4, 10];

    public bool IsDay { get; init; }

    protected override void DrawPage(SKCanvas canvas, double pixels)
    {
        ScenePicture light = Scene("gate.street");
        using SKPath nothing = new();
        using Ink ink = new(canvas, nothing);
        DrawSky(ink, light);
        DrawHouses(ink, "far", IsDay ? Color.FromRgb(0xA3, 0xC2, 0xCF) : Color.FromRgb(0x18, 0x27, 0x39), tallest: 650, lamps: 0.35);
        DrawHouses(ink, "near", IsDay ? Color.FromRgb(0x86, 0xA9, 0xBA) : Color.FromRgb(0x24, 0x34, 0x49), tallest: 470, lamps: 0.8);

        // The first entry goes to the left edge and the second to the right, so each city needs
        // two names in the data.
        string[] marks = Landmarks.Value.GetValueOrDefault(City, Elsewhere);
        DrawAt(canvas, pixels, Scene($"gate.mark.{marks[0]}"), Left + 2, LandmarkTop, LandmarkWidth);
        DrawAt(canvas, pixels, Scene($"gate.mark.{marks[1]}"), Right - 2 - LandmarkWidth, LandmarkTop, LandmarkWidth);
        DrawAcross(canvas, pixels, light with { IsOutdoors = true }, Street - 4);
    }

    private ScenePicture Scene(string name) => new(name, First, Second) { IsDay = IsDay };

    private void DrawSky(Ink ink, ScenePicture light)
    {
        Color sky = SceneArt.Instance.GetColor("sky", light);
        float width = Right - Left;
        using SKPath all = new();
        all.AddRect(new SKRect(Left, Top, Right, Sky));
        ink.Fill(all, sky);
        DrawHill(ink, SceneArt.Instance.GetColor("haze", light), [300, 230, 280, 250], width);
        DrawHill(ink, IsDay ? Color.FromRgb(0xCF, 0xE6, 0xE6) : Color.FromRgb(0x1E, 0x32, 0x47), [450, 380, 430, 400], width);
        if (IsDay)
        {
            DrawDisc(ink, Right - 196, 122, 42, SceneArt.Instance.GetColor("sun", light));
            return;
        }

        using SKPath stars = new();
        // A fixed seed, not the city's name, puts the stars in the same places over every city.
        Random chance = new(StarCount);
        for (int i = 0; i < StarCount; i++)
        {
            stars.AddCircle(Left + chance.Next((int)width), Top + chance.Next(StarRoom - (int)Top), chance.Next(3) == 0 ? 1.7f : 1);
        }

        ink.Fill(stars, SceneArt.Instance.GetColor("star", light), 0.75);
        DrawDisc(ink, Right - 196, 122, 34, SceneArt.Instance.GetColor("moon", light));
        // A smaller disc in the sky's colour, moved up and to the left, covers part of the moon
        // and leaves a crescent. It has to come after the moon.
        DrawDisc(ink, Right - 210, 112, 30, sky);
    }

    private void DrawHill(Ink ink, Color color, float[] heights, float width)
    {
        using SKPath hill = new();
        hill.MoveTo(Left, heights[0]);
        hill.QuadTo(Left + width * 0.3f, heights[1], Left + width * 0.55f, heights[2]);
        // The second control point mirrors the first around the middle point, across and in
        // height, so both curves meet without a kink. For 300, 230, 280, 250 it lies at 2 * 280 -
        // 230 = 330.
        hill.QuadTo(Left + width * 0.8f, 2 * heights[2] - heights[1], Right, heights[3]);
        hill.LineTo(Right, Sky);
        hill.LineTo(Left, Sky);
        ink.Fill(hill, color);
    }

    private static void DrawDisc(Ink ink, float x, float y, float radius, Color color)
    {
        using SKPath disc = new();
        disc.AddCircle(x, y, radius);
        ink.Fill(disc, color);
    }

    /// <summary>
    /// Each row and side has its own seed. All numbers of a side come from one sequence, in the
    /// order width, height, roof, windows, gap, so one draw more or less changes every house
    /// further out.
    /// </summary>
    private void DrawHouses(Ink ink, string row, Color color, int tallest, double lamps)
    {
        using SKPath houses = new();
        using SKPath shades = new();
        using SKPath windows = new();
        // From the middle of the plan outwards, so that a wider window only sees more of the city.
        for (int side = -1; side <= 1; side += 2)
        {
            Random chance = new(KeyedChoice.Pick(City, $"{row}{side}", int.MaxValue));
            for (float near = 0; near < (Right - Left) / 2;)
            {
                int width = Widths[chance.Next(Widths.Length)];
                // 720 is the middle of the plan. On the left the house's own width is taken off
                // too, because near measures to its inner edge.
                float left = 720 + (side < 0 ? -near - width : near);
                // Heights run from 130 to one below tallest: 130 to 649 in the far row, 130 to 469
                // in the near one.
                float top = Street - 130 - chance.Next(tallest - 130);
                houses.AddRect(new SKRect(left, top, left + width, Street));
                AddRoof(houses, chance.Next(7), left, top, width);
                shades.AddRect(new SKRect(left + width * 0.66f, top, left + width, Street));
                AddWindows(windows, chance, left, top, width);
                near += width + Gaps[chance.Next(Gaps.Length)];
            }
        }

        ink.Fill(houses, color);
        ink.Fill(shades, Shadow, 0.14);
        // By day the panes have a fixed strength, and lamps counts only at night.
        ink.Fill(windows, IsDay ? Color.FromRgb(0xDD, 0xF0, 0xF2) : Color.FromRgb(0xFF, 0xD9, 0x8A), IsDay ? 0.55 : lamps);
    }

    /// <summary>
    /// Kinds 0 to 3 are a gable, a slanted roof, a dome and a block with a mast; 4 to 6 match no
    /// case and leave the roof flat. The shapes reach a little into the wall, so that no seam
    /// shows.
    /// </summary>
    private static void AddRoof(SKPath houses, int kind, float left, float top, float width)
    {
        switch (kind)
        {
            case 0:
                houses.AddPoly([new SKPoint(left, top + 1), new SKPoint(left + width / 2, top - 26), new SKPoint(left + width, top + 1)]);
                break;
            case 1:
                houses.AddPoly([new SKPoint(left, top + 1), new SKPoint(left + width, top - 19), new SKPoint(left + width, top + 1)]);
                break;
            case 2:
                houses.AddOval(new SKRect(left, top - 18, left + width, top + 18));
                break;
            case 3:
                houses.AddRect(new SKRect(left + width * 0.2f, top - 16, left + width * 0.8f, top + 2));
                houses.AddRect(new SKRect(left + width * 0.47f, top - 60, left + width * 0.535f, top));
                break;
        }
    }

    private static void AddWindows(SKPath windows, Random chance, float left, float top, float width)
    {
        // Rows stop above the street and columns short of the right wall: a house 46 wide has
        // columns at 8, 21 and 34.
        for (float y = top + 14; y < Street - 24; y += 20)
        {
            for (float x = left + 8; x < left + width - 10; x += 13)
            {
                if (chance.Next(100) < 36)
                {
                    windows.AddRect(SKRect.Create(x, y, 6, 9));
                }
            }
        }
    }
}
