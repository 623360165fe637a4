using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Framework;

/// <summary>One short message that fades in, stays and fades away. It moves up where it would lie on the button that leads on.</summary>
public sealed class Toast : TemplatedControl
{
    public static readonly StyledProperty<string> LabelProperty = AvaloniaProperty.Register<Toast, string>(nameof(Label), "");

    /// <summary>Longer texts stay as much longer.</summary>
    private const double LettersReadInTime = 60;

    private const double Gap = 12;

    public Toast() => Opacity = 0;

    public string Label
    {
        get => GetValue(LabelProperty);
        set => SetValue(LabelProperty, value);
    }

    public double ToastDurationInS { get; set; } = 3;

    /// <summary>Ends when the message has gone.</summary>
    public async Task SetText(string text)
    {
        Label = text;
        _ = AnimationUtils.FadeIn(this);
        await Task.Delay(TimeSpan.FromSeconds(ToastDurationInS * Math.Max(1, text.Length / LettersReadInTime)));
        await AnimationUtils.FadeOut(this);
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        ScreenManager.Instance.ScreenChanged += MakeWaySoon;
        MakeWaySoon();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        ScreenManager.Instance.ScreenChanged -= MakeWaySoon;
    }

    /// <summary>Many a toast is the last word of a screen that closes, and is read on the next one.</summary>
    private void MakeWaySoon() => Dispatcher.UIThread.Post(MakeWay, DispatcherPriority.Loaded);

    private void MakeWay()
    {
        double rise = 0;
        Rect lowest = new Rect(Bounds.Size).Translate(new Vector(0, Margin.Bottom));
        foreach (Rect button in ListMainButtons().OrderByDescending(button => button.Top))
        {
            if (button.Intersects(lowest.Translate(new Vector(0, -rise))))
            {
                rise = lowest.Bottom - button.Top + Gap;
            }
        }

        Margin = new Thickness(0, 0, 0, rise);
    }

    /// <summary>Where they are, seen from here.</summary>
    private List<Rect> ListMainButtons()
    {
        Visual? asked = DialogLayer.Instance.Top ?? (Visual?)ScreenManager.Instance.CurrentScreen;
        return [.. (asked?.GetVisualDescendants() ?? []).OfType<Button>()
            .Where(button => (button.IsDefault || button.Classes.Contains("primary")) && button.IsEffectivelyVisible)
            .Select(button => button.TransformToVisual(this) is { } place ? new Rect(button.Bounds.Size).TransformToAABB(place) : default)];
    }
}
