/*
 * Turns each burst of layout updates on the screens into one delayed call of lookAround, by way of
 * a timer that runs once per start.
 */
using Avalonia.Controls;
using Avalonia.Threading;

namespace Vexa.Desktop.Framework;

/// <summary>Tells a bubble that the page under it may have changed. One that changes all the time doesn't chase it around.</summary>
internal sealed class PageWatch
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(0.4);

    private readonly Control bubble;
    private readonly DispatcherTimer timer;

    public PageWatch(Control bubble, Action lookAround)
    {
        this.bubble = bubble;
        timer = new DispatcherTimer(Patience, DispatcherPriority.Background, (_, _) => OnPatienceOver(lookAround)) { IsEnabled = false };
        // Create the watch before the bubble is attached, or it hears nothing until the next
        // attachment.
        bubble.AttachedToVisualTree += (_, _) => ScreenManager.Instance.LayoutUpdated += OnLayoutUpdated;
        bubble.DetachedFromVisualTree += (_, _) =>
        {
            ScreenManager.Instance.LayoutUpdated -= OnLayoutUpdated;
            timer.Stop();
        };
    }

    private void OnLayoutUpdated(object? sender, EventArgs e)
    {
        if (bubble.IsVisible)
        {
            // Starting a running timer doesn't restart it, so constant layouts can't put off the
            // call: updates at 0 and 0.3 s lead to one at about 0.4 s.
            timer.Start();
        }
    }

    private void OnPatienceOver(Action lookAround)
    {
        timer.Stop();
        if (bubble.IsVisible)
        {
            lookAround();
        }
    }
}
