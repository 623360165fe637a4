/*
 * Runs a timer that calls OnSecondPassed once a second while the screen is shown. OnNavigateTo
 * starts it and then calls Refresh for the first full display; leaving the screen stops it.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>A screen of the prodigy that counts down to what comes next.</summary>
public abstract class ProdigyClockScreen : ProdigyAbstractScreen
{
    private static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    private readonly DispatcherTimer clock;

    /// <summary>
    /// The constructor that takes a handler also starts the timer, so it is switched off here until
    /// OnNavigateTo.
    /// </summary>
    protected ProdigyClockScreen() => clock = new DispatcherTimer(Second, DispatcherPriority.Background, (_, _) => OnSecondPassed()) { IsEnabled = false };

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (Character is null)
        {
            // Without a character the screen closes before the clock starts and before Refresh is
            // called.
            Finish(true);
            return;
        }

        clock.Start();
        Refresh();
    }

    public override void OnNavigateFrom()
    {
        base.OnNavigateFrom();
        clock.Stop();
    }

    /// <summary>Shows everything anew.</summary>
    protected abstract void Refresh();

    protected abstract void OnSecondPassed();

    /// <summary>What is due already takes no time.</summary>
    protected static string Describe(TimeSpan left) => (left > TimeSpan.Zero ? left : TimeSpan.Zero).ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture);

    /// <summary>
    /// Covers a screen that is taken down without OnNavigateFrom, as a running timer would keep
    /// ticking and hold on to it. Stopping twice does no harm.
    /// </summary>
    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        clock.Stop();
    }
}
