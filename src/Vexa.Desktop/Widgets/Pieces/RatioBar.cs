/*
 * Draws a rounded bar filled to a ratio. Ratio is the target, and a private shown ratio is what
 * gets drawn. Fill copies the one to the other, through a transition if the bar is animated and
 * motion is full, and at once otherwise. It runs when Ratio or IsAnimated changes, and again after
 * an animated bar has come into the visual tree.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Threading;

namespace Vexa.Desktop.Widgets;

/// <summary>A bar that is filled to a share of its length, from the left or from the right.</summary>
public sealed class RatioBar : Control
{
    public static readonly StyledProperty<double> RatioProperty = AvaloniaProperty.Register<RatioBar, double>(nameof(Ratio));
    public static readonly StyledProperty<IBrush?> ForegroundProperty = AvaloniaProperty.Register<RatioBar, IBrush?>(nameof(Foreground));
    public static readonly StyledProperty<IBrush?> BackgroundProperty = AvaloniaProperty.Register<RatioBar, IBrush?>(nameof(Background));
    public static readonly StyledProperty<bool> IsFromRightProperty = AvaloniaProperty.Register<RatioBar, bool>(nameof(IsFromRight));

    /// <summary>Whether the bar fills before the player's eyes when it appears and when it changes.</summary>
    public static readonly StyledProperty<bool> IsAnimatedProperty = AvaloniaProperty.Register<RatioBar, bool>(nameof(IsAnimated));

    /// <summary>
    /// Kept apart from Ratio so that a transition can run on it while Ratio already has its final
    /// value.
    /// </summary>
    private static readonly StyledProperty<double> ShownRatioProperty = AvaloniaProperty.Register<RatioBar, double>("ShownRatio");

    private static readonly TimeSpan FillTime = TimeSpan.FromSeconds(0.5);

    static RatioBar()
    {
        // Ratio is not among these, since it reaches the drawing only through the shown ratio.
        AffectsRender<RatioBar>(ShownRatioProperty, ForegroundProperty, BackgroundProperty, IsFromRightProperty);
        // The pointer goes through the bar to what lies behind it, such as a row or a button.
        IsHitTestVisibleProperty.OverrideDefaultValue<RatioBar>(false);
    }

    /// <summary>How much of the bar is filled, from 0 to 1.</summary>
    public double Ratio
    {
        get => GetValue(RatioProperty);
        set => SetValue(RatioProperty, value);
    }

    public IBrush? Foreground
    {
        get => GetValue(ForegroundProperty);
        set => SetValue(ForegroundProperty, value);
    }

    public IBrush? Background
    {
        get => GetValue(BackgroundProperty);
        set => SetValue(BackgroundProperty, value);
    }

    public bool IsFromRight
    {
        get => GetValue(IsFromRightProperty);
        set => SetValue(IsFromRightProperty, value);
    }

    public bool IsAnimated
    {
        get => GetValue(IsAnimatedProperty);
        set => SetValue(IsAnimatedProperty, value);
    }

    /// <summary>Where a value lies between its bounds, from 0 to 1; a value of 0 leaves the bar empty whatever the bounds.</summary>
    public static double GetRatio(double currentValue, double minValue, double maxValue) =>
        currentValue == 0 || maxValue <= minValue ? 0 : Math.Clamp((currentValue - minValue) / (maxValue - minValue), 0, 1);

    /// <summary>
    /// A value of 30 between 20 and 60 fills a quarter of the bar.
    /// </summary>
    public void UpdateBar(double currentValue, double minValue, double maxValue, bool animate)
    {
        // Has to come before Ratio: the transition is then in place, or gone, when the new ratio
        // arrives.
        IsAnimated = animate;
        Ratio = GetRatio(currentValue, minValue, maxValue);
    }

    public override void Render(DrawingContext context)
    {
        Size size = Bounds.Size;
        double radius = size.Height / 2;
        context.DrawRectangle(Background, null, new Rect(size), radius, radius);
        // Ratio can be set to any number, so what lies outside 0 to 1 is cut off here.
        double length = size.Width * Math.Clamp(GetValue(ShownRatioProperty), 0, 1);
        if (length > 0)
        {
            // A small share is drawn at least as long as the bar is high, so that its ends stay
            // round, yet never longer than the bar. At 100 by 8, a ratio of 0.02 is drawn 8 long,
            // not 2.
            double visible = Math.Min(size.Width, Math.Max(length, size.Height));
            context.DrawRectangle(Foreground, null, new Rect(IsFromRight ? size.Width - visible : 0, 0, visible, size.Height), radius, radius);
        }
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        if (IsAnimated && Motion.Instance.IsFull)
        {
            // Without this the step back to 0 would itself be animated.
            Transitions = null;
            SetValue(ShownRatioProperty, 0);
            // Filling waits for the dispatcher, so that the bar can first be laid out empty.
            // Called directly, Fill would replace the 0 before anything was drawn.
            Dispatcher.UIThread.Post(Fill, DispatcherPriority.Loaded);
        }
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == RatioProperty || change.Property == IsAnimatedProperty)
        {
            Fill();
        }
    }

    private void Fill()
    {
        bool moves = IsAnimated && Motion.Instance.IsFull;
        // Must be set before the value, as a transition works only on changes made while it is
        // there.
        Transitions = moves ? [new DoubleTransition { Property = ShownRatioProperty, Duration = FillTime, Easing = new CubicEaseOut() }] : null;
        SetValue(ShownRatioProperty, Ratio);
    }
}
