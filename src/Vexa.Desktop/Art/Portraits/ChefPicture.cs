using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Somebody with a chef's hat on, on a ground in a team's colour or on none.</summary>
public sealed record ChefPicture(PortraitPicture Portrait, Color? Ground) : Picture
{
    private const float Share = 0.96f;
    private const float HatWidth = 90;
    private const float HatBottom = 71;

    /// <summary>How far the hat goes along when the head turns.</summary>
    private const float Turn = 4;

    /// <summary>Up to this size the white hat gets an outline, unless it stands on a colour.</summary>
    private const double SmallPicture = 200;

    private static readonly ScenePicture Hat = new("show.toque", Tones.Paper, Tones.Paper);
    private static readonly ScenePicture SmallHat = new("show.hat", Tones.Paper, Tones.Paper);

    public override Size Frame => Portrait.Frame;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        if (Ground is { } color)
        {
            PortraitPicture.DrawGround(canvas, color);
        }

        float side = (float)Frame.Width;
        float scale = HatWidth / (float)Hat.Frame.Width;
        DrawPart(canvas, pixels, Portrait, side * (1 - Share) / 2, side * (1 - Share), Share);
        DrawPart(canvas, pixels, Ground is null && pixels <= SmallPicture ? SmallHat : Hat, (side - HatWidth) / 2 + Turn * (float)Portrait.Face.Turn, HatBottom - (float)Hat.Frame.Height * scale, scale);
    }
}
