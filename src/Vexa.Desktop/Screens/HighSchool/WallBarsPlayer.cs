using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.HighSchool;

/// <summary>A player who hangs on the wall bars, or stands before them because his bar is too low. Drawn in the units of his portrait.</summary>
internal sealed class WallBarsPlayer : PlanPanel
{
    private const double Size = 0.66;
    private const double CompactSize = 0.53;

    /// <summary>Where the bar is in the drawing, from the middle of it to the end of its row.</summary>
    private const double BarLine = 26;
    private const double HalfBar = 7;

    /// <summary>Arms that hang down are seen from the side of the shoulders on.</summary>
    private const double Shoulder = 192;

    /// <summary>Where the portrait begins in the drawing.</summary>
    private static readonly Vector Corner = new(30, 130);

    private readonly bool isHanging;

    public WallBarsPlayer(BasketballPlayer player, BasketballTeam school, bool isHanging)
    {
        this.isHanging = isHanging;
        Plan = new Size(260, 660);
        HorizontalAlignment = HorizontalAlignment.Center;
        VerticalAlignment = isHanging ? VerticalAlignment.Top : VerticalAlignment.Bottom;
        JerseyPicture jersey = TeamUiUtils.GetJersey(school);
        PortraitPicture portrait = TeamUiUtils.GetPortrait(Avatar.Of(player) with { Mood = Mood.Excellent }, jersey.Base, jersey.Accent, hasGround: false);
        Color skin = PortraitArt.Instance.Skins[portrait.Face.Skin];
        Control arms = Make("rung.arms");
        if (!isHanging)
        {
            arms.RenderTransformOrigin = new RelativePoint(0.5, (Shoulder + 120) / 330, RelativeUnit.Relative);
            arms.RenderTransform = new ScaleTransform(0.92, -0.72);
        }

        Add(arms, Place(-30, -120, 260, 330));
        StandingPicture body = new(portrait, 4) { HasArmsUp = isHanging };
        Add(new PictureView { Source = body }, Place(0, -StandingPicture.Above, body.Frame.Width, body.Frame.Height));
        Add(Make("rung.legs"), Place(0, 200, 200, 330));
        if (isHanging)
        {
            Add(Make("rung.hands"), Place(-30, -130, 260, 60));
        }

        PictureView Make(string scene) => new() { Source = ScenePicture.Of(scene, school) with { Skin = skin } };
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        double scale = Look.GetIsCompact(this) ? CompactSize : Size;
        (Width, Height) = (Plan.Width * scale, Plan.Height * scale);
        Margin = isHanging ? new Thickness(0, -HalfBar - BarLine * scale, 0, 0) : new Thickness(0, 0, 0, -110 * scale);
        return base.MeasureOverride(Plan * scale);
    }

    private static Rect Place(double x, double y, double width, double height) => new(new Point(x, y) + Corner, new Size(width, height));
}
