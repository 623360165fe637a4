using Avalonia.Controls;
using Avalonia.Threading;

namespace Vexa.Desktop.Framework;

/// <summary>Short messages over every screen, one at a time, in the order in which they came.</summary>
public sealed class ToastService
{
    private readonly Queue<string> listQueuedMessages = new();
    private string? shownMessage;
    private bool isDisplayingSomething;

    public static ToastService Instance => GameWorld.Current.Single<ToastService>();

    public double ToastDurationInS { get; set; } = 3;

    /// <summary>Where toasts appear: the window's own place for them.</summary>
    internal Panel? Place { get; set; }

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
