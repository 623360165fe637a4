using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Head and shoulders of a person, on a ground in a team's colour or on none.</summary>
public sealed record PortraitPicture(Face Face, Outfit Outfit, Color? Ground) : Picture
{
    public const double Side = 200;
    private const float MiddleX = 100;
    private const float DrawnFaceY = 84;

    /// <summary>Where the middle of the face stands in the picture.</summary>
    private const float FaceY = 90;

    /// <summary>High hair isn't cut off where there is no frame that would explain it.</summary>
    private const float RoomForHair = 7;

    private const double SmallPicture = 40;

    /// <summary>Up to this size dark faces need stronger lips and lighter lashes.</summary>
    private const double LiftedPicture = 72;

    internal static readonly SKPath ShadedSide = SKPath.ParseSvgPathData("M103 -100H400V400H103Z");
    private static readonly SKPath Everything = SKPath.ParseSvgPathData("M0 0H200V200H0Z");

    public override Size Frame => new(Side, Side);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        if (Ground is { } color)
        {
            DrawGround(canvas, color);
        }

        // Small portraits come closer, so that the face stays readable. Without a ground nothing may cut off the shoulders.
        bool isSmall = pixels <= SmallPicture;
        float closeness = isSmall ? 1.5f : Ground is null ? 1.07f : 1.2f;
        canvas.Translate(0, FaceY - DrawnFaceY + (Ground is null ? RoomForHair : 0));
        canvas.Scale(closeness, closeness, MiddleX, DrawnFaceY);
        using HeadPose pose = new(Face);
        using Ink ink = new(canvas, pose.On(ShadedSide));
        Complexion colors = new(Face, pixels <= LiftedPicture);
        HeadPainter head = new(ink, Face, colors, pose, isSmall);
        Tilted(canvas, head.PaintBack);
        canvas.Save();
        canvas.Translate(-2 * (float)Face.Turn, 0);
        new BodyPainter(ink, Face, Outfit).Paint(colors, pose.Shadow(PortraitArt.Instance.Heads[Face.Head]));
        canvas.Restore();
        Tilted(canvas, () => head.PaintFront(Outfit));
    }

    internal static void DrawGround(SKCanvas canvas, Color color)
    {
        using Ink ink = new(canvas, ShadedSide);
        ink.Fill(Everything, color.Tone(0.46, 0.42), color.Tone(0.48, 0.355));
    }

    private void Tilted(SKCanvas canvas, Action paint)
    {
        canvas.Save();
        canvas.RotateDegrees((float)Face.Tilt, MiddleX, HeadPose.NeckY);
        paint();
        canvas.Restore();
    }
}
