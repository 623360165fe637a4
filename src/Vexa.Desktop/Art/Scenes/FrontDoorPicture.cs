/*
 * Composes the arena's entrance in layers, each covering the one before: roof frame, front, signs
 * and hangers, then the fans, the barriers before them and the emblems on top. Scenes and fans
 * take the same two colours from the emblem. The building has fixed places on the page, while
 * fans, barriers and emblems are measured from its left and right sides and so move with them.
 */
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The arena's front door with its first fans, in the colours of the club that is being founded. Emblem, people, jerseys and signs stand on it.</summary>
public sealed record FrontDoorPicture(EmblemDesign Emblem) : PagePicture
{
    private const float FrontX = 236;
    private const float FrontY = 152;

    /// <summary>The barrier cuts off the fans who stand behind it.</summary>
    private const float BarrierY = 746;

    private const float BarrierWidth = 330;
    private const float BarrierOutside = 46;

    /// <summary>How far somebody's clothes go on below his portrait.</summary>
    private const double FanDown = 100;

    /// <summary>
    /// The order is that of drawing: the small, raised fan comes first and stands behind the larger
    /// ones.
    /// </summary>
    private static readonly Fan[] LeftFans = [new("june", true, 24, 110, 168, 74), new("old tom", false, 58, 182, 204, 0), new("mira k", true, 31, 45, 218, 0)];
    private static readonly Fan[] RightFans = [new("otis 4", false, 22, 110, 168, 78), new("gwen", true, 52, 182, 204, 0), new("pavel", false, 29, 45, 218, 0)];

    public bool IsDay { get; init; }

    protected override void DrawPage(SKCanvas canvas, double pixels)
    {
        DrawRoofFrame(canvas);
        DrawAt(canvas, pixels, Scene("gate.front"), FrontX, FrontY, 968);
        DrawAt(canvas, pixels, Scene("gate.marquee"), 440, 316, 560);
        DrawHanger(canvas, 308);
        DrawHanger(canvas, 398);
        DrawAt(canvas, pixels, Scene("gate.notice"), 1010, 468, 160);
        // Coach and player lie evenly about the building's middle at 720, which is 236 + 968 / 2:
        // one ends at 708, the other begins at 732.
        DrawAt(canvas, pixels, Scene("gate.coach"), 476, 442, 232);
        DrawAt(canvas, pixels, Scene("gate.player"), 732, 442, 232);

        canvas.Save();
        // Clothes and arms would otherwise show below the barrier's upper edge; the 2 extra units
        // let them reach under it without a gap.
        canvas.ClipRect(new SKRect(Left, Top, Right, BarrierY + 2));
        DrawAt(canvas, pixels, Scene("gate.flag"), Left + 96, 420, 150);
        DrawAt(canvas, pixels, Scene("title.fist") with { Skin = Skin(2) }, Left - 4, 470, 54);
        DrawAt(canvas, pixels, Scene("title.finger") with { Skin = Skin(4) }, Right - 268, 502, 62);
        Array.ForEach(LeftFans, fan => DrawFan(canvas, pixels, fan, Left + fan.Middle));
        Array.ForEach(RightFans, fan => DrawFan(canvas, pixels, fan, Right - fan.Middle));
        canvas.Restore();

        // Both barriers reach 46 beyond their side of the page: the left one begins there, the
        // right one begins at Right - 284 and ends there.
        foreach (float x in new[] { Left - BarrierOutside, Right + BarrierOutside - BarrierWidth })
        {
            DrawAt(canvas, pixels, Scene("gate.barrier"), x, BarrierY, BarrierWidth);
        }

        // Both emblems have their middle 129 from their side, as 83 + 46 and 175 - 46.
        DrawAt(canvas, pixels, new EmblemPicture(Emblem), Left + 83, 772, 92);
        DrawAt(canvas, pixels, new EmblemPicture(Emblem), Right - 175, 772, 92);
    }

    private static Color Skin(int skin) => PortraitArt.Instance.Skins[skin];

    private ScenePicture Scene(string name) => new(name, Emblem.First, Tones.Trim(Emblem)) { IsDay = IsDay };

    /// <summary>Carries the letters of the city.</summary>
    private void DrawRoofFrame(SKCanvas canvas)
    {
        const float first = 470, last = 970, step = 50, top = 118, roof = 150;
        using SKPath frame = new();
        // Each post but the last also gets a diagonal from its foot to the top of the next, so
        // nothing sticks out beyond 970 but the rail.
        for (float x = first; x <= last; x += step)
        {
            frame.MoveTo(x, roof);
            frame.LineTo(x, top);
            if (x < last)
            {
                frame.MoveTo(x, roof);
                frame.LineTo(x + step, top);
            }
        }

        frame.MoveTo(first - 20, top);
        frame.LineTo(last + 20, top);
        using Ink ink = new(canvas, frame);
        ink.Line(frame, Color.FromRgb(0x5B, 0x66, 0x75), 3);
    }

    private static void DrawHanger(SKCanvas canvas, float x)
    {
        using SKPath hanger = new();
        hanger.MoveTo(x, 470);
        hanger.LineTo(x, 484);
        hanger.MoveTo(x - 34, 502);
        // The curve only gets halfway to its control point, to 486, and so meets the hook that
        // ends at 484.
        hanger.QuadTo(x, 470, x + 34, 502);
        using Ink ink = new(canvas, hanger);
        ink.Line(hanger, Tones.Steel, 3);
    }

    private void DrawFan(SKCanvas canvas, double pixels, Fan fan, float middle)
    {
        Person person = new(fan.Key, fan.IsWoman, fan.Age, Role.Fan) { Mood = Mood.Excellent };
        StandingPicture picture = new(TeamUiUtils.GetPortrait(person, Emblem.First, Tones.Trim(Emblem), hasGround: false), FanDown);
        // Page units for one unit of the portrait, needed because Above is measured in the
        // portrait's own units.
        double unit = fan.Size / PortraitPicture.Side;
        // Places the portrait's lower edge at 754 less Raised, whatever its size. For a fan raised
        // by 74 that is 680, and the clothes below it must fill the 68 down to the clip at 748.
        DrawAt(canvas, pixels, picture, middle - fan.Size / 2, BarrierY + 8 - fan.Raised - fan.Size - StandingPicture.Above * unit, fan.Size);
    }

    /// <param name="Middle">Of his portrait, from the side of the page.</param>
    /// <param name="Raised">By somebody's shoulders, or a crate.</param>
    private sealed record Fan(string Key, bool IsWoman, int Age, float Middle, float Size, float Raised);
}
