/*
 * Draws a row of five parallelograms, the first Steps of them in the "mark" brush and the others
 * in "line".
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Workshops;

/// <summary>A prospect's potential in five slanted steps.</summary>
public sealed class PotentialSteps : Control
{
    public static readonly StyledProperty<int> StepsProperty = AvaloniaProperty.Register<PotentialSteps, int>(nameof(Steps));

    private const int Most = 5;
    private const double StepWidth = 13;
    private const double StepHeight = 12;
    private const double Slant = 3;
    private const double Gap = 2;

    static PotentialSteps()
    {
        AffectsRender<PotentialSteps>(StepsProperty);
        // 5 * (13 + 2) + 3 = 78. The last step ends at 60 + 13 + 3 = 76, and the gap after it is
        // counted too.
        WidthProperty.OverrideDefaultValue<PotentialSteps>(Most * (StepWidth + Gap) + Slant);
        HeightProperty.OverrideDefaultValue<PotentialSteps>(StepHeight);
    }

    /// <summary>
    /// Render looks the brushes up by itself and nothing binds them, so a new theme needs a redraw
    /// from here.
    /// </summary>
    public PotentialSteps() => ActualThemeVariantChanged += (_, _) => InvalidateVisual();

    public int Steps
    {
        get => GetValue(StepsProperty);
        set => SetValue(StepsProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        (IBrush? reached, IBrush? open) = (Look.FindBrush(this, "mark"), Look.FindBrush(this, "line"));
        for (int i = 0; i < Most; i++)
        {
            double left = i * (StepWidth + Gap);
            PolylineGeometry step = new([new(left + Slant, 0), new(left + StepWidth + Slant, 0), new(left + StepWidth, StepHeight), new(left, StepHeight)], true);
            // With Steps at 3, i = 0, 1 and 2 are filled. Zero or less leaves all open, five or
            // more fills all.
            context.DrawGeometry(i < Steps ? reached : open, null, step);
        }
    }
}
