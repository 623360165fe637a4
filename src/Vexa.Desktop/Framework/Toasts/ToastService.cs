using Avalonia.Controls;
using Avalonia.Threading;

namespace Vexa.Desktop.Framework;

/// <summary>Short messages over every screen, one at a time, in the order in which they came.</summary>
public sealed class ToastService
{
    private static readonly TimeSpan PostTime = TimeSpan.FromSeconds(5);

    private readonly Queue<string> listQueuedMessages = new();
    private string? shownMessage;
    private bool isDisplayingSomething;

    public static ToastService Instance => GameWorld.Current.Single<ToastService>();

    public double ToastDurationInS { get; set; } = 3;

    /// <summary>Where toasts appear: the window's own place for them.</summary>
    internal Panel? Place { get; set; }

    /// <summary>Where posts appear.</summary>
    internal Panel? PostPlace { get; set; }

    public static void Toaster(string text, bool shouldTranslate) =>
        Instance.Toast(shouldTranslate ? TranslationService.Instance.GetString(text) : text);

    /// <summary>May be called from any thread.</summary>
    public void Toast(string text)
    {
        if (!Dispatcher.UIThread.CheckAccess())
        {
            Dispatcher.UIThread.Post(() => Toast(text));
            return;
        }

        // Whoever clicks three times reads it once.
        if (text == shownMessage || listQueuedMessages.Contains(text))
        {
            return;
        }

        listQueuedMessages.Enqueue(text);
        if (!isDisplayingSomething)
        {
            _ = ShowQueued();
        }
    }

    /// <summary>Shows somebody's post beside the toasts, without waiting for them. A click sends it away early.</summary>
    public void ToastPost(Control post)
    {
        if (PostPlace is { } place)
        {
            Button card = new() { Content = post, Classes = { "post" }, Focusable = false };
            card.Click += (_, _) => place.Children.Remove(card);
            place.Children.Add(card);
            _ = ShowPost(place, card);
        }
    }

    private static async Task ShowPost(Panel place, Button card)
    {
        _ = AnimationUtils.FadeIn(card);
        await Task.Delay(PostTime);
        await AnimationUtils.FadeOut(card);
        place.Children.Remove(card);
    }

    private async Task ShowQueued()
    {
        isDisplayingSomething = true;
        while (Place is { } place && listQueuedMessages.TryDequeue(out string? text))
        {
            Toast toast = new() { ToastDurationInS = ToastDurationInS };
            place.Children.Add(toast);
            shownMessage = text;
            await toast.SetText(text);
            place.Children.Remove(toast);
        }

        shownMessage = null;
        isDisplayingSomething = false;
    }
}
