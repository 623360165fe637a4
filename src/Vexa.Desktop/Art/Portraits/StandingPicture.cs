using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A person whose portrait doesn't end in mid-air: his lowest line goes on, until something stands before it.</summary>
/// <param name="Person">Without a ground.</param>
/// <param name="Down">How far it goes on, in the units of the portrait.</param>
public sealed record StandingPicture(PortraitPicture Person, double Down) : Picture
{
    /// <summary>The room above a portrait for high hair.</summary>
    public const double Above = 40;

    private const float Side = (float)PortraitPicture.Side;

    /// <summary>The last line that is surely inside the clothes.</summary>
    private const float LastLine = 1.5f;

    public override Size Frame => new(Side, Side + Above + Down);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        canvas.Translate(0, (float)Above);
        canvas.Save();
        canvas.ClipRect(new SKRect(-Side, -Side, 2 * Side, Side));
        DrawPart(canvas, pixels, Person, 0, 0);
        canvas.Restore();
        if (Down > 0)
        {
            canvas.Save();
            canvas.ClipRect(new SKRect(-Side, Side - 0.5f, 2 * Side, Side + (float)Down));
            canvas.Translate(0, Side);
            canvas.Scale(1, (float)Down * 2 + 2);
            canvas.Translate(0, LastLine - Side);
            DrawPart(canvas, pixels, Person, 0, 0);
            canvas.Restore();
        }
    }
}
