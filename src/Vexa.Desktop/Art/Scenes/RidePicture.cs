using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Inside the train of an event, in the event's colours: what it passes is seen through the window, and its guest sits opposite.</summary>
/// <param name="Country">The landscape outside, one of the countries of "colors.json".</param>
/// <param name="First">Of the walls.</param>
/// <param name="Second">Of curtains and seats.</param>
/// <param name="Guest">Without a ground; nothing leaves the seat free.</param>
public sealed record RidePicture(string Country, Color First, Color Second, PortraitPicture? Guest) : Picture
{
    /// <summary>The drawing's own width; walls go on for <see cref="Beyond"/> at either side.</summary>
    public const double Width = 1232;

    public const double Height = 900;
    public const double Beyond = 380;

    private const float LandScale = 0.78f;
    private const float GuestScale = 2.53f;

    /// <summary>To the lower edge of the drawing.</summary>
    private const double GuestDown = 68;

    private const int Waves = 7;

    private static readonly SKPath Pane = SKPath.ParseSvgPathData("M76 176H676Q696 176 696 196V528Q696 548 676 548H76Q56 548 56 528V196Q56 176 76 176Z");

    public override Size Frame => new(Width + 2 * Beyond, Height);

    /// <param name="country">The landscape outside; the light of dusk for one that isn't known.</param>
    /// <param name="first">Of the walls.</param>
    /// <param name="second">Of curtains and seats.</param>
    /// <param name="guest">Who is along for the ride, in the event's colours.</param>
    public static RidePicture Of(string country, Color first, Color second, Person? guest)
    {
        PortraitPicture? portrait = guest is null ? null : TeamUiUtils.GetPortrait(guest, first, second, hasGround: false);
        return new RidePicture(
            SceneArt.Instance.Countries.ContainsKey(country) ? country : "dusk",
            first,
            second,
            portrait is null ? null : portrait with { Face = portrait.Face with { Turn = -0.6, Tilt = 0 } });
    }

    public override void Draw(SKCanvas canvas, double pixels)
    {
        ScenePicture part = new("ride.wall", First, Second);
        DrawPart(canvas, pixels, part, 0, 0);
        canvas.Translate((float)Beyond, 0);
        DrawPart(canvas, pixels, part with { Name = "ride.bags" }, 600, 8);
        canvas.Save();
        canvas.ClipPath(Pane, SKClipOperation.Intersect, true);
        DrawPart(canvas, pixels, part with { Name = "land.mountains", Country = Country }, -150, 60, LandScale);
        using (SKPaint wave = new() { IsAntialias = true, Color = SKColors.White.WithAlpha(90) })
        {
            for (int i = 0; i < Waves; i++)
            {
                canvas.DrawRoundRect(70 + i * 97, 500 + i % 3 * 12, 60, 3, 1.5f, 1.5f, wave);
            }
        }

        canvas.Restore();
        DrawPart(canvas, pixels, part with { Name = "ride.window" }, 36, 156);
        DrawPart(canvas, pixels, part with { Name = "ride.table" }, 210, 540);
        DrawPart(canvas, pixels, part with { Name = "ride.seat" }, 772, 196);
        if (Guest is not null)
        {
            DrawPart(canvas, pixels, new StandingPicture(Guest, GuestDown), 734, 228 - (float)StandingPicture.Above * GuestScale, GuestScale);
        }
    }
}
