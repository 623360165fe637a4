using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Framework;

/// <summary>One short message that fades in, stays and fades away. It moves up where it would lie on the button that leads on, or on the names of drawn ones.</summary>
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
        foreach (Rect place in ListKeptFree().OrderByDescending(place => place.Top))
        {
            if (place.Intersects(lowest.Translate(new Vector(0, -rise))))
            {
                rise = lowest.Bottom - place.Top + Gap;
            }
        }

        Margin = new Thickness(0, 0, 0, rise);
    }

    /// <summary>Where they are, seen from here.</summary>
    private List<Rect> ListKeptFree()
    {
        Visual? asked = DialogLayer.Instance.Top ?? (Visual?)ScreenManager.Instance.CurrentScreen;
        return [.. (asked?.GetVisualDescendants() ?? [])
            .Where(part => part.IsEffectivelyVisible && (part is Button button ? button.IsDefault || button.Classes.Contains("primary") : IsName(part)))
            .Select(part => part.TransformToVisual(this) is { } place ? new Rect(part.Bounds.Size).TransformToAABB(place) : default)];
    }

    /// <summary>Whoever sees a place for the first time reads there what its doors are.</summary>
    private static bool IsName(Visual part) => part is TextBlock && part.FindAncestorOfType<Button>()?.Classes.Contains("drawn") == true;
}
