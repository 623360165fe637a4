/*
 * Shows one line of text with a picture, fades it in, and lets a timer fade it out again 2.5
 * seconds later. Show restarts that timer, and its tick runs FadeAway, which stops it so that it
 * fires once per line. The flag isShowing stays set until the fade out has ended, so an unforced
 * line is refused during the fade too.
 */
using Avalonia;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Match;

/// <summary>One line of the commentator, over the court for a moment.</summary>
public sealed partial class OnCourtPersonaCard : GameControl
{
    private const double FadeDuration = 0.3;
    private static readonly TimeSpan ShowDuration = TimeSpan.FromSeconds(2.5);

    private readonly DispatcherTimer end;
    private bool isShowing;

    public OnCourtPersonaCard()
    {
        InitializeComponent();
        end = new DispatcherTimer(ShowDuration, DispatcherPriority.Normal, (_, _) => _ = FadeAway()) { IsEnabled = false };
    }

    /// <summary>Answers false when another line is still to be read, unless this one is forced.</summary>
    public bool Show(string text, Picture logo, bool force)
    {
        if (isShowing && !force)
        {
            return false;
        }

        isShowing = true;
        Comment.Markup = text;
        Logo.Source = logo;
        IsVisible = true;
        end.Stop();
        end.Start();
        _ = AnimationUtils.FadeIn(this, FadeDuration);
        return true;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        end.Stop();
    }

    private async Task FadeAway()
    {
        end.Stop();
        await AnimationUtils.FadeOut(this, FadeDuration);
        // A forced Show during the fade has started the timer again; the card then stays visible
        // and busy for that newer line.
        if (!end.IsEnabled)
        {
            isShowing = IsVisible = false;
        }
    }
}
