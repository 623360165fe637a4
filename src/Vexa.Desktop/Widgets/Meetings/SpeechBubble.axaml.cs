/*
 * Shows a bubble with either words or waiting dots; Say and Think switch between the two, and an
 * empty text hides it.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>What somebody says, over his head.</summary>
public sealed partial class SpeechBubble : UserControl
{
    public SpeechBubble() => InitializeComponent();

    public void Say(string? text)
    {
        IsVisible = !string.IsNullOrEmpty(text);
        Words.IsVisible = true;
        Dots.IsVisible = false;
        Words.Text = text;
        if (IsVisible)
        {
            AnimationUtils.FadeIn(this).Watch();
        }
    }

    /// <summary>He is looking for words.</summary>
    public void Think()
    {
        // A space isn't empty, so Say shows and fades in the bubble before the dots replace the
        // words.
        Say(" ");
        Words.IsVisible = false;
        Dots.IsVisible = true;
    }
}
