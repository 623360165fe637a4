using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Widgets;

/// <summary>Lets something grow to its size, slightly over it and back.</summary>
internal static class Growth
{
    /// <param name="from">The size to begin with, as a share of the final one.</param>
    public static void Start(Visual visual, double from, TimeSpan duration, TimeSpan delay = default)
    {
        if (Motion.Instance.IsFull)
        {
            visual.RenderTransform = new ScaleTransform();
            Animation growth = new()
            {
                Delay = delay,
                Duration = duration,
                Easing = new BackEaseOut(),
                FillMode = FillMode.Both,
                Children = { Frame(0, from), Frame(1, 1) },
            };
            _ = growth.RunAsync(visual);
        }
    }

    private static KeyFrame Frame(double cue, double scale) => new()
    {
        Cue = new Cue(cue),
        Setters = { new Setter(ScaleTransform.ScaleXProperty, scale), new Setter(ScaleTransform.ScaleYProperty, scale) },
    };
}
