/*
 * Fades a control by animating its opacity between 0 and 1. FadeIn and FadeOut only choose the
 * direction and the ease; Fade does the work for both, and its task ends with the animation, so a
 * caller can await it before removing the control.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Controls;
using Avalonia.Styling;

namespace Vexa.Desktop.Framework;

/// <summary>Fades and eases that dialogs, screens and toasts share.</summary>
public static class AnimationUtils
{
    public const double MediumAnimationTime = 0.25;

    public static Easing GetShowEase() => new SineEaseIn();

    public static Easing GetHideEase() => new SineEaseOut();

    public static Task FadeIn(Control control, double seconds = MediumAnimationTime) => Fade(control, 0, 1, seconds, GetShowEase());

    /// <summary>Ends when the control can't be seen any more.</summary>
    public static Task FadeOut(Control control, double seconds = MediumAnimationTime) => Fade(control, 1, 0, seconds, GetHideEase());

    private static async Task Fade(Control control, double from, double to, double seconds, Easing ease)
    {
        if (Motion.Instance.IsOff)
        {
            // With motion off the end value is set at once and the task is already complete, so
            // awaiting callers go on without a delay.
            control.Opacity = to;
            return;
        }

        Animation fade = new()
        {
            Duration = TimeSpan.FromSeconds(seconds),
            Easing = ease,
            Children =
            {
                new KeyFrame { Cue = new Cue(0), Setters = { new Setter(Visual.OpacityProperty, from) } },
                new KeyFrame { Cue = new Cue(1), Setters = { new Setter(Visual.OpacityProperty, to) } },
            },
        };
        // The running animation overrides this value. Once it ends its hold is gone, and without
        // this line a control faded out from 1 would show again.
        control.Opacity = to;
        await fade.RunAsync(control);
    }
}
