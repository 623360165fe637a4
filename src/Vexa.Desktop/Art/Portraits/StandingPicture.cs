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

    /// <summary>Where a jersey ends and an arm begins.</summary>
    private const float Arm = 41;

    private const float Side = (float)PortraitPicture.Side;

    /// <summary>The last line that is surely inside the clothes.</summary>
    private const float LastLine = 1.5f;

    /// <summary>All above the armpits of raised arms.</summary>
    private static readonly SKPath Shoulders = SKPath.ParseSvgPathData("M-200 -200H400V185H196L166 202H34L4 185H-200Z");

    /// <summary>His arms are raised, and drawn behind him: only the jersey goes on.</summary>
    public bool HasArmsUp { get; init; }

    public override Size Frame => new(Side, Side + Above + Down);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        canvas.Translate(0, (float)Above);
        canvas.Save();
        canvas.ClipRect(new SKRect(-Side, -Side, 2 * Side, Side));
        if (HasArmsUp)
        {
            canvas.ClipPath(Shoulders, antialias: true);
        }

        DrawPart(canvas, pixels, Person, 0, 0);
        canvas.Restore();
        if (Down > 0)
        {
            canvas.Save();
            canvas.ClipRect(HasArmsUp ? new SKRect(Arm, Side - 0.5f, Side - Arm, Side + (float)Down) : new SKRect(-Side, Side - 0.5f, 2 * Side, Side + (float)Down));
            canvas.Translate(0, Side);
            canvas.Scale(1, (float)Down * 2 + 2);
            canvas.Translate(0, LastLine - Side);
            DrawPart(canvas, pixels, Person, 0, 0);
            canvas.Restore();
        }
    }
}
