/*
 * Draws a cup and a banner that each carry a number. Both paint a ScenePicture first and take
 * their frame from it, so the fixed positions are in that scene's units; the number goes on last,
 * through the shared Write.
 */
using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The cup, with the number of titles on its plate.</summary>
internal sealed record TitleCupPicture(int Titles, Color Team) : Picture
{
    private readonly ScenePicture cup = new("title.cup", Team, Tones.Paper);

    public override Size Frame => cup.Frame;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        DrawPart(canvas, pixels, cup, 0, 0);
        TitleBannerPicture.Write(canvas, Titles, 150, 308, 27, Tones.Print);
    }
}

/// <summary>A banner under the roof: the club's emblem, and which title it hangs for.</summary>
internal sealed record TitleBannerPicture(Color Cloth, Color Trim, Picture Emblem, int Title) : Picture
{
    /// <summary>
    /// Built anew at each access, so a copy made with other colours gets a banner in them.
    /// </summary>
    private ScenePicture Banner => new("title.banner", Cloth, Trim);

    public override Size Frame => Banner.Frame;

    public static TitleBannerPicture Of(SportsTeam team, int title) =>
        new(AccentColors.Of(TeamUiUtils.GetTeamColor(team), true).Mark, TeamUiUtils.GetJersey(team).Accent, TeamUiUtils.GetTeamLogo(team), title);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        DrawPart(canvas, pixels, Banner, 0, 0);
        // Makes the emblem 69 units wide whatever its frame: one of 100 units is scaled by 0.69.
        DrawPart(canvas, pixels, Emblem, 19, 31, 69 / (float)Emblem.Frame.Width);
        Write(canvas, Title, 54, 154, 44, AccentColors.Contrast(Colors.White, Cloth) >= 3 ? Colors.White : Tones.Print);
    }

    internal static void Write(SKCanvas canvas, int number, float x, float middle, float size, Color color)
    {
        using SKFont font = new(Lettering.Heavy, size);
        using SKPaint ink = new() { IsAntialias = true, Color = color.ToSkia() };
        // DrawText wants the baseline, which lies about a third of the size below the middle of
        // the figures: for the banner, 154 + 44 × 0.36 = 169.84.
        canvas.DrawText(Figures.Whole(number), x, middle + size * 0.36f, SKTextAlign.Center, font, ink);
    }
}
