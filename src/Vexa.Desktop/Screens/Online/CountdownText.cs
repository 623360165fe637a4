using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Counts down to the end of something, and then says that it is over. Whoever shows it asks the studio what follows.</summary>
public sealed class CountdownText : TextBlock
{
    private static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    private readonly DispatcherTimer clock;
    private string form = "{0}";
    private double end;

    public CountdownText() => clock = new DispatcherTimer(Second, DispatcherPriority.Background, (_, _) => Tick()) { IsEnabled = false };

    /// <summary>Raised once, when the time has come while it is shown.</summary>
    public event Action? Ended;

    protected override Type StyleKeyOverride => typeof(TextBlock);

    /// <param name="text">With a place for the time that is left.</param>
    /// <param name="until">In milliseconds since 1970.</param>
    public void Show(string text, double until)
    {
        (form, end) = (text, until);
        clock.IsEnabled = Refresh() && VisualRoot is not null;
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        clock.IsEnabled = end > 0 && Refresh();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        clock.Stop();
    }

    private bool Refresh()
    {
        TimeSpan left = TimeSpan.FromMilliseconds(end - TimeUtils.GetCurrentTimestamp());
        bool isRunning = left > TimeSpan.Zero;
        string time = string.Format(CultureInfo.InvariantCulture, AbstractMpScreen.DayFormatter, left);
        Text = isRunning
            ? string.Format(CultureInfo.CurrentCulture, form, left.Days > 0 ? TranslationService.Instance.GetString("mp_days_left", left.Days, time) : time)
            : TranslationService.Instance.GetString("mp_over");
        return isRunning;
    }

    private void Tick()
    {
        if (!Refresh())
        {
            clock.Stop();
            Ended?.Invoke();
        }
    }
}
