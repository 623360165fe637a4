using Avalonia;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>What people who stand together need besides their faces. Each answers the picture and where it belongs in the drawing.</summary>
internal static class Bodies
{
    /// <summary>How far a raised arm leans outwards.</summary>
    private const double ArmLean = 9;

    /// <summary>Somebody who reaches down to the floor.</summary>
    /// <param name="person">Without a ground.</param>
    /// <param name="middle">Of the portrait.</param>
    /// <param name="top">Of the portrait.</param>
    /// <param name="size">Of the portrait.</param>
    /// <param name="floor">Where something stands before him, or the drawing ends.</param>
    /// <param name="hasArmsUp">They are drawn behind him.</param>
    public static (PictureView Picture, Rect Place) Stand(PortraitPicture person, double middle, double top, double size, double floor, bool hasArmsUp = false)
    {
        double unit = size / PortraitPicture.Side;
        StandingPicture picture = new(person, Math.Max(0, Math.Round((floor - top - size) / unit))) { HasArmsUp = hasArmsUp };
        return (new PictureView { Source = picture }, new Rect(new Point(middle - size / 2, top - StandingPicture.Above * unit), picture.Frame * unit));
    }

    /// <summary>An arm in the air, to be put behind whom it belongs to.</summary>
    /// <param name="hand">"title.fist" or "title.finger".</param>
    /// <param name="team">Whose colours are on the wrist.</param>
    /// <param name="face">Whose arm it is.</param>
    /// <param name="middle">Of his portrait.</param>
    /// <param name="top">Of his portrait.</param>
    /// <param name="size">Of his portrait.</param>
    /// <param name="side">-1 for the arm at the left, 1 for the one at the right.</param>
    public static (PictureView Picture, Rect Place) RaiseArm(string hand, SportsTeam team, Face face, double middle, double top, double size, int side)
    {
        ScenePicture arm = ScenePicture.Of(hand, team) with { Skin = PortraitArt.Instance.Skins[face.Skin] };
        double width = size * 0.2, height = width * arm.Frame.Height / arm.Frame.Width;
        PictureView raised = new() { Source = arm, RenderTransform = new RotateTransform(side * ArmLean), RenderTransformOrigin = new RelativePoint(0.5, 1, RelativeUnit.Relative) };
        return (raised, new Rect(middle + side * size * 0.36 - width / 2, top + size * 1.02 - height, width, height));
    }
}
