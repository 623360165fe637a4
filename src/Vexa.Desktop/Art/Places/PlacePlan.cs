using Avalonia;

namespace Vexa.Desktop.Art;

/// <summary>Where a point of the plan lies in the drawing of the place.</summary>
public static class PlacePlan
{
    public const double Scale = 0.8;

    private const double StepAside = 24.25;
    private const double StepDown = 14;

    public static Size Size { get; } = new(1232, 900);

    /// <summary>The middle of the court.</summary>
    public static Point Origin { get; } = new(470, 384);

    public static Point Locate(double x, double y) => Origin + new Point((x - y) * StepAside, (x + y) * StepDown) * Scale;

    /// <summary>The frame of something that stands on the plan.</summary>
    public static Rect Frame(PlaceThing thing)
    {
        float[] box = SceneArt.Get(thing.Scene).ViewBox;
        double scale = thing.Scale * Scale;
        return new Rect(Locate(thing.X, thing.Y) + new Point(box[0], box[1]) * scale, new Size(box[2], box[3]) * scale);
    }
}
