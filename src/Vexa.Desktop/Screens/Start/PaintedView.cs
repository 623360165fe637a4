/*
 * Keeps two pictures for the length of one animation: the former one is drawn whole, and the new
 * one is drawn over it through a clip that widens with Share. Paint sets both and starts Run,
 * which drives Share from 0 to 1 and then lets go of the former picture.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Start;

/// <summary>The ground of a page that is painted anew: the next picture runs over the former one from the left.</summary>
public sealed class PaintedView : PictureView
{
    public static readonly StyledProperty<double> ShareProperty = AvaloniaProperty.Register<PaintedView, double>(nameof(Share), 1);

    private static readonly TimeSpan PaintingTime = TimeSpan.FromMilliseconds(250);

    private Picture? former;

    /// <summary>
    /// Without this, a change of Share would not ask for a new drawing and the animation would not
    /// be seen.
    /// </summary>
    static PaintedView() => AffectsRender<PaintedView>(ShareProperty);

    /// <summary>How much of the new picture is there, from 0 to 1.</summary>
    public double Share
    {
        get => GetValue(ShareProperty);
        set => SetValue(ShareProperty, value);
    }

    public void Paint(Picture next)
    {
        // The first picture has nothing to run over, and with reduced motion the change is made at
        // once.
        if (Source is not { } last || !Motion.Instance.IsFull)
        {
            Source = next;
            return;
        }

        (former, Source) = (last, next);
        Run().Watch();
    }

    public override void Render(DrawingContext context)
    {
        if (former is not null)
        {
            Draw(context, former);
        }

        using (context.PushClip(new Rect(0, 0, Bounds.Width * Share, Bounds.Height)))
        {
            base.Render(context);
        }
    }

    private async Task Run()
    {
        // Paint may be called again during the run. The later call puts another picture into
        // former, so this run clears the field only if it still holds the picture it started with.
        Picture? covered = former;
        Animation painting = new()
        {
            Duration = PaintingTime,
            Children =
            {
                new KeyFrame { Cue = new Cue(0), Setters = { new Setter(ShareProperty, 0.0) } },
                new KeyFrame { Cue = new Cue(1), Setters = { new Setter(ShareProperty, 1.0) } },
            },
        };
        await painting.RunAsync(this);
        if (former == covered)
        {
            former = null;
        }
    }
}
