using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A picture without people that fits any room as a ground: nothing is cut off, it gets wider or narrower.</summary>
public sealed record StretchedPicture(Picture Whole) : Picture
{
    private Size? place;

    public override Size Frame => place ?? Whole.Frame;

    public override Picture Cover(Size room) => room is { Width: > 0, Height: > 0 } ? this with { place = room } : this;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        canvas.Scale((float)(Frame.Width / Whole.Frame.Width), (float)(Frame.Height / Whole.Frame.Height));
        Whole.Draw(canvas, pixels);
    }
}
