/*
 * Draws a row of dots from a string of results, in the order of the string. Measuring and drawing
 * both go through GetResults, so the width asked for fits the dots drawn.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>A team's latest results, the newest at the right: a full dot for a win, a ring for a loss.</summary>
public sealed class FormDots : Control
{
    public static readonly StyledProperty<string?> ResultsProperty = AvaloniaProperty.Register<FormDots, string?>(nameof(Results));
    public static readonly StyledProperty<IBrush?> WinProperty = AvaloniaProperty.Register<FormDots, IBrush?>(nameof(Win));
    public static readonly StyledProperty<IBrush?> LossProperty = AvaloniaProperty.Register<FormDots, IBrush?>(nameof(Loss));

    private const double Diameter = 8;
    private const double Step = 11;
    private const double Line = 1.5;

    static FormDots()
    {
        AffectsRender<FormDots>(ResultsProperty, WinProperty, LossProperty);
        // Only the results change the width; a new brush needs no more than another drawing.
        AffectsMeasure<FormDots>(ResultsProperty);
    }

    /// <summary>The results as a team keeps them: "W#L#W#", the oldest first.</summary>
    public string? Results
    {
        get => GetValue(ResultsProperty);
        set => SetValue(ResultsProperty, value);
    }

    public IBrush? Win
    {
        get => GetValue(WinProperty);
        set => SetValue(WinProperty, value);
    }

    public IBrush? Loss
    {
        get => GetValue(LossProperty);
        set => SetValue(LossProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        double x = 0;
        foreach (char result in GetResults())
        {
            Rect dot = new(x, (Bounds.Height - Diameter) / 2, Diameter, Diameter);
            if (result == 'W')
            {
                context.DrawEllipse(Win, null, dot);
            }
            else
            {
                // A pen draws half its width to each side of the outline. Taking 0.75 off every
                // side leaves an outline of 6.5, and with the line of 1.5 the ring is 8 wide, as
                // large as a full dot.
                context.DrawEllipse(null, new Pen(Loss, Line), dot.Deflate(Line / 2));
            }

            x += Step;
        }
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        int count = GetResults().Count();
        // The gap after the last dot is left out: three results take 3 * 11 - 3 = 30.
        return new Size(count == 0 ? 0 : count * Step - (Step - Diameter), Diameter);
    }

    /// <summary>
    /// Skips separators and whatever else is neither letter, so "W#L#W#" gives W, L, W. Null gives
    /// no dots and a width of 0.
    /// </summary>
    private IEnumerable<char> GetResults() => (Results ?? "").Where(letter => letter is 'W' or 'L');
}
