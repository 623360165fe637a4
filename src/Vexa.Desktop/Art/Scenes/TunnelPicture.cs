/*
 * Paints the tunnel from back to front, in coordinates of Plan whose right edge is laid on the
 * page's. DrawPage makes that shift once, and its helpers rely on it and undo their own transforms
 * and clips. Each row of Fans is drawn twice, as a body before the tunnel's sides and as an arm
 * after them, and both get their place from the vanishing point and the row's Scale. IsOpen
 * changes the fans' colours, adds their poles and puts a ball in the emblem's place.
 */
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The tunnel to the court, seen by whoever is about to walk out: fans at both sides hold out their hands.</summary>
/// <param name="Emblem">The club's, which lies on the carpet.</param>
/// <param name="Motto">Stands above the tunnel's mouth.</param>
public sealed record TunnelPicture(EmblemDesign Emblem, string Motto) : PagePicture
{
    /// <summary>Everything runs towards this point.</summary>
    private const float VanishingX = 1014;
    private const float VanishingY = 400;

    private const float HallX = 594;
    private const float HallWidth = 860;

    /// <summary>
    /// From the furthest pair to the nearest, since they are painted in this order and a later fan
    /// covers an earlier one.
    /// </summary>
    private static readonly Fan[] Fans =
    [
        new("amos", false, 24, 2, "grin", "ic_team_breakers", 0.235f, true),
        new("bea", true, 31, 6, "laugh", "ic_team_foxes", 0.235f, false),
        new("carl", false, 44, 7, "smile", "ic_team_stingers", 0.33f, true),
        new("dora", true, 62, 3, "grin", "ic_team_summits", 0.33f, false),
        new("emil9", false, 19, 8, "laugh", "ic_team_skybirds", 0.465f, true),
        new("flo", true, 27, 1, "smile", "ic_team_foundry", 0.465f, false),
        new("gil", false, 35, 4, "grin", "ic_team_saguaros", 0.655f, true),
        new("hana", true, 40, 8, "laugh", "ic_team_nightfall", 0.655f, false),
    ];

    private static readonly Color Wood = Color.FromRgb(0x8A, 0x5A, 0x33);

    /// <summary>Nobody has a club yet: a ball lies on the carpet, and the fans of eight clubs hold up their emblems.</summary>
    public bool IsOpen { get; init; }

    protected override void DrawPage(SKCanvas canvas, double pixels)
    {
        // A wider window sees more of the left wall, on which the menu stands.
        canvas.Translate(Right - (float)Plan.Width, 0);
        DrawAt(canvas, pixels, Scene("tunnel.hall"), HallX, 0, HallWidth);
        DrawAt(canvas, pixels, Scene("tunnel.carpet"), HallX, 0, HallWidth);
        DrawOnCarpet(canvas, pixels);
        Array.ForEach(Fans, fan => DrawFan(canvas, pixels, fan));
        // The sides cover the bodies where they overlap, so the arms must come afterwards to reach
        // out in front. Hall, carpet and sides share one place and width, which keeps them in
        // line.
        DrawAt(canvas, pixels, Scene("tunnel.left"), HallX, 0, HallWidth);
        DrawAt(canvas, pixels, Scene("tunnel.right"), HallX, 0, HallWidth);
        Array.ForEach(Fans, fan => DrawArm(canvas, pixels, fan));
        DrawWall(canvas, pixels);
        DrawMotto(canvas);
    }

    private ScenePicture Scene(string name) => new(name, Emblem.First, Tones.Trim(Emblem));

    /// <summary>The colours that somebody cheers for.</summary>
    private (Color First, Color Second) GetColors(Fan fan) => IsOpen ? (EmblemDesign.Of(fan.Logo).First, Tones.Paper) : (Emblem.First, Tones.Trim(Emblem));

    private void DrawOnCarpet(SKCanvas canvas, double pixels)
    {
        const float y = 800, flatness = 0.37f;
        canvas.Save();
        canvas.Translate(VanishingX, y);
        // The origin was moved to the middle of the thing first, so it is flattened around its own
        // centre.
        canvas.Scale(1, flatness);
        if (IsOpen)
        {
            DrawAt(canvas, pixels, Scene("ball.big"), -110, -110, 220);
        }
        else
        {
            DrawAt(canvas, pixels, new EmblemPicture(Emblem), -125, -125, 250);
        }

        canvas.Restore();
    }

    private void DrawFan(SKCanvas canvas, double pixels, Fan fan)
    {
        (float scale, float side) = (fan.Scale, fan.IsLeft ? -1 : 1);
        (Color first, Color second) = GetColors(fan);
        if (IsOpen)
        {
            using SKPath pole = new();
            // Distances from the vanishing point shrink with the fan's scale: at the left the tip
            // is at 1014 - 468 * 0.655, about 707, for the nearest fan and at about 904 for the
            // furthest.
            pole.MoveTo(VanishingX + side * 468 * scale, VanishingY - 179 * scale);
            pole.LineTo(VanishingX + side * 454 * scale, VanishingY + 262 * scale);
            using Ink ink = new(canvas, pole);
            ink.Line(pole, Wood, 11 * scale);
            // The 84 is half the emblem's width and is not mirrored, so that the emblem is centred
            // on the pole's tip at both sides.
            DrawAt(canvas, pixels, new EmblemPicture(EmblemDesign.Of(fan.Logo)), VanishingX + (side * 468 - 84) * scale, VanishingY - 330 * scale, 168 * scale);
        }

        Person person = new(fan.Key, fan.IsWoman, fan.Age, Role.Fan) { Skin = fan.Skin, Mood = Mood.Excellent };
        PortraitPicture portrait = TeamUiUtils.GetPortrait(person, first, second, hasGround: false);
        portrait = portrait with { Face = portrait.Face with { Turn = -side * 0.9, Mouth = fan.Mouth } };
        StandingPicture standing = new(portrait, 26);
        DrawAt(canvas, pixels, standing, VanishingX + (side * 448 - 200) * scale, VanishingY - (118 + 2 * (float)StandingPicture.Above) * scale, 400 * scale);
    }

    private void DrawArm(SKCanvas canvas, double pixels, Fan fan)
    {
        const float lean = 8, width = 300;
        (Color first, Color second) = GetColors(fan);
        ScenePicture arm = new("tunnel.arm", first, second) { Clothes = first, Skin = PortraitArt.Instance.Skins[fan.Skin] };
        canvas.Save();
        canvas.Translate(VanishingX + (fan.IsLeft ? -424 : 424) * fan.Scale, VanishingY + 262 * fan.Scale);
        // A negative scale mirrors the arm for the right side. The lean is applied after it and is
        // mirrored too, so one angle serves both.
        canvas.Scale(fan.IsLeft ? fan.Scale : -fan.Scale, fan.Scale);
        canvas.RotateDegrees(lean);
        DrawAt(canvas, pixels, arm, 0, -width * arm.Frame.Height / arm.Frame.Width / 2, width);
        canvas.Restore();
    }

    private void DrawWall(SKCanvas canvas, double pixels)
    {
        const float mouth = 574, drawn = 460;
        ScenePicture wall = Scene("tunnel.wall");
        // In these coordinates the page begins at left, which is negative when the page is wider
        // than Plan. The drawing offers 460 + 574 = 1034 up to the mouth; if left is -977, 1551
        // must be covered and the stretch is 1.5. It is never squeezed below 1.
        float left = (float)(Plan.Width - Page.Width), stretch = Math.Max(1, (mouth - left) / (mouth + drawn));
        canvas.Save();
        canvas.ClipRect(new SKRect(left, 0, mouth, (float)Plan.Height));
        // The stretch leaves the mouth where it is, so this part still meets the unstretched one
        // there.
        canvas.Scale(stretch, 1, mouth, 0);
        DrawAt(canvas, pixels, wall, -drawn, 0, wall.Frame.Width);
        canvas.Restore();
        canvas.Save();
        canvas.ClipRect(new SKRect(mouth, 0, (float)Plan.Width, (float)Plan.Height));
        DrawAt(canvas, pixels, wall, -drawn, 0, wall.Frame.Width);
        canvas.Restore();

        // The ceiling of a high window.
        using SKPath ceiling = new();
        // Covers what lies between a negative Top and 0; with Top at 0 it is empty.
        ceiling.AddRect(new SKRect(left, Top, (float)Plan.Width, 0));
        using Ink ink = new(canvas, ceiling);
        ink.Fill(ceiling, Tones.Mix(Tones.Wall(Emblem.First), Colors.Black, 0.84));
    }

    private void DrawMotto(SKCanvas canvas)
    {
        const float baseline = 68;
        using SKFont font = new(Lettering.Heavy, 20);
        using SKPath text = font.GetTextPath(Motto, new SKPoint(VanishingX - font.MeasureText(Motto) / 2, baseline));
        using Ink ink = new(canvas, text);
        ink.Fill(text, Tones.WriteOn(Emblem.First));
    }

    /// <param name="Logo">The club whose emblem he holds up while nobody has one.</param>
    /// <param name="Scale">The further away, the smaller.</param>
    private sealed record Fan(string Key, bool IsWoman, int Age, int Skin, string Mouth, string Logo, float Scale, bool IsLeft);
}
