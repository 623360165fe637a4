using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A strip of the court's floor, as long as there is room. The free-throw line stands before its right end.</summary>
/// <param name="Length">In units of its height.</param>
public sealed record LanePicture(double Length) : Picture
{
    private static readonly ScenePicture Drawn = new("floor.lane", Look.HouseColor, Tones.Paper);

    public override Size Frame => new(Drawn.Frame.Height * Length, Drawn.Frame.Height);

    public override Picture Cover(Size room) => room.Height > 0 ? this with { Length = Math.Round(room.Width / room.Height, 1) } : this;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        canvas.Scale((float)(Frame.Width / Drawn.Frame.Width), 1);
        Drawn.Draw(canvas, pixels);
    }
}
