/*
 * Fills the shapes of CourtPlan.Zones with a colour for their warmth and writes a text in the
 * middle of each. Values belong to zones by position, the first to zone 1; missing ones leave
 * their zone undrawn and surplus ones are ignored. Measuring and drawing use the same scale, the
 * smaller of width / 50 and height / 38, so the plan keeps its proportions.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Art;

/// <summary>What one zone of the court says: a figure, and its warmth from 0, far below the league, to 4, far above.</summary>
public readonly record struct ZoneValue(string Text, int Warmth);

/// <summary>The nine zones of a half court, coloured from cold to hot.</summary>
public sealed class ZoneChart : Control
{
    public static readonly StyledProperty<IReadOnlyList<ZoneValue>> ValuesProperty = AvaloniaProperty.Register<ZoneChart, IReadOnlyList<ZoneValue>>(nameof(Values), []);

    /// <summary>From cold to hot.</summary>
    internal static readonly IBrush[] Warmths =
        [.. new[] { "#2F66A8", "#44719A", "#667080", "#B25C2A", "#C9423A" }.Select(color => new ImmutableSolidColorBrush(Color.Parse(color)))];

    private const double Gap = 0.45;
    private const double TextSize = 2.5;

    private static readonly Geometry[] Shapes = [.. CourtPlan.Zones.Select(Geometry.Parse)];

    static ZoneChart()
    {
        AffectsRender<ZoneChart>(ValuesProperty);
        // Lets the pointer reach what lies beneath the chart.
        IsHitTestVisibleProperty.OverrideDefaultValue<ZoneChart>(false);
    }

    /// <summary>
    /// Render looks up the brush of the gaps in the current theme, so a change of theme needs a new
    /// drawing.
    /// </summary>
    public ZoneChart() => ActualThemeVariantChanged += (_, _) => InvalidateVisual();

    /// <summary>For the zones 1 to 9, in this order.</summary>
    public IReadOnlyList<ZoneValue> Values
    {
        get => GetValue(ValuesProperty);
        set => SetValue(ValuesProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        double scale = Math.Min(Bounds.Width / CourtPlan.Width, Bounds.Height / CourtPlan.ZonesLength);
        if (scale <= 0)
        {
            return;
        }

        Pen gap = new(Look.FindBrush(this, "s1"), Gap);
        // Shapes and gaps are in feet and scaled by the canvas; the texts below are placed in the
        // control's units after this transform has ended.
        using (context.PushTransform(Matrix.CreateScale(scale, scale)))
        {
            for (int i = 0; i < Math.Min(Values.Count, Shapes.Length); i++)
            {
                // A warmth outside the range takes the nearest colour: -1 counts as 0 and 7 as 4.
                context.DrawGeometry(Warmths[Math.Clamp(Values[i].Warmth, 0, Warmths.Length - 1)], gap, Shapes[i]);
            }
        }

        Typeface bold = new(FontFamily.Default, FontStyle.Normal, FontWeight.Bold);
        for (int i = 0; i < Math.Min(Values.Count, Shapes.Length); i++)
        {
            FormattedText text = new(Values[i].Text, CultureInfo.CurrentCulture, FlowDirection.LeftToRight, bold, TextSize * scale, Brushes.White);
            // At a scale of 10 the text of zone 1 is centred on (250, 56).
            context.DrawText(text, CourtPlan.GetMiddle(i + 1) * scale - new Point(text.Width / 2, text.Height / 2));
        }
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        double scale = Math.Min(availableSize.Width / CourtPlan.Width, availableSize.Height / CourtPlan.ZonesLength);
        // One endless side leaves the choice to the other: 500 wide gives a scale of 10 and a size
        // of 500 × 380. If both are endless there is nothing to go by, and the chart asks for no
        // room.
        return double.IsInfinity(scale) ? default : new Size(CourtPlan.Width, CourtPlan.ZonesLength) * scale;
    }
}
