using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>
/// The ground of a whole page, drawn for 1440 × 900. In a window of another shape nothing of it is cut off: it goes on at its sides and above,
/// and what stands on it keeps its place in a <see cref="Widgets.PlanPanel"/> of the same size.
/// </summary>
public abstract record PagePicture : Picture
{
    public static readonly Size Plan = new(1440, 900);

    /// <summary>The page in units of the plan, at least as large as that.</summary>
    public Size Page { get; init; } = Plan;

    public override Size Frame => Page;

    /// <summary>The page's edges, counted from the corner of the plan, which stands in the middle of the lower edge.</summary>
    protected float Left => (float)(Plan.Width - Page.Width) / 2;

    protected float Right => Left + (float)Page.Width;

    protected float Top => (float)(Plan.Height - Page.Height);

    public override Picture Cover(Size room)
    {
        double scale = Math.Min(room.Width / Plan.Width, room.Height / Plan.Height);
        return scale > 0 ? this with { Page = new Size(Math.Round(room.Width / scale), Math.Round(room.Height / scale)) } : this;
    }

    public override void Draw(SKCanvas canvas, double pixels)
    {
        canvas.Translate(-Left, -Top);
        DrawPage(canvas, pixels);
    }

    /// <summary>Draws in units of the plan.</summary>
    protected abstract void DrawPage(SKCanvas canvas, double pixels);

    /// <summary>A wide scene in the middle; on a page that is still wider it is stretched.</summary>
    protected void DrawAcross(SKCanvas canvas, double pixels, ScenePicture scene, float y)
    {
        float width = (float)Math.Max(scene.Frame.Width, Page.Width), middle = (float)Plan.Width / 2;
        canvas.Save();
        canvas.Translate(middle - width / 2, y);
        canvas.Scale(width / (float)scene.Frame.Width, 1);
        scene.Draw(canvas, pixels);
        canvas.Restore();
    }
}
