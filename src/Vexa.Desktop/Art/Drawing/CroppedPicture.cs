using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The middle of a picture: what is left of it in a frame of another shape.</summary>
public sealed record CroppedPicture : Picture
{
    private readonly Picture whole;

    private CroppedPicture(Picture whole, Size frame) => (this.whole, Frame) = (whole, frame);

    public override Size Frame { get; }

    /// <param name="whole">The picture.</param>
    /// <param name="room">What it fills.</param>
    public static Picture Of(Picture whole, Size room)
    {
        double scale = Math.Max(room.Width / whole.Frame.Width, room.Height / whole.Frame.Height);
        return scale > 0 ? new CroppedPicture(whole, room / scale) : whole;
    }

    public override void Draw(SKCanvas canvas, double pixels)
    {
        canvas.Translate((float)(Frame.Width - whole.Frame.Width) / 2, (float)(Frame.Height - whole.Frame.Height) / 2);
        whole.Draw(canvas, pixels * whole.Frame.Height / Frame.Height);
    }
}
