/*
 * Shows a score and plays a short flash and shake when it changes. Update compares the score with
 * the one last shown, writes it, and starts Celebrate without waiting for its end, unless motion
 * is off.
 */
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Match;

/// <summary>A team's points. New ones light up in the team's colour and shake once.</summary>
public sealed class ScoreLabel : TextBlock
{
    private static readonly TimeSpan ScoreFeedbackColorTransitionDuration = TimeSpan.FromSeconds(0.25);

    private int? shown;

    protected override Type StyleKeyOverride => typeof(TextBlock);

    /// <summary>Answers whether the score has changed since it was last shown.</summary>
    public bool Update(int score)
    {
        if (shown == score)
        {
            return false;
        }

        // The first score only fills the label: it isn't animated, and Update answers false for
        // it.
        bool isNew = shown is not null;
        shown = score;
        Text = Figures.Whole(score);
        if (isNew && !Motion.Instance.IsOff)
        {
            _ = Celebrate();
        }

        return isNew;
    }

    private Task Celebrate()
    {
        Animation animation = new() { Duration = ScoreFeedbackColorTransitionDuration, Easing = new SineEaseOut() };
        IBrush? team = Look.FindBrush(this, "text");
        for (int step = 0; step <= 4; step++)
        {
            KeyFrame frame = new() { Cue = new Cue(step / 4.0) };
            // Only the outer frames set a colour, so the text runs from the team's colour to
            // white. Without a solid brush the colour is left alone.
            if (step is 0 or 4 && team is ISolidColorBrush brush)
            {
                frame.Setters.Add(new Setter(ForegroundProperty, new SolidColorBrush(step == 0 ? brush.Color : Colors.White)));
            }

            if (!Motion.Instance.IsReduced)
            {
                // Steps 0 to 4 give 0, 4, -4, 4, 0, so the text ends where it began.
                double shake = step is 0 or 4 ? 0 : step % 2 == 0 ? -4 : 4;
                frame.Setters.Add(new Setter(TranslateTransform.XProperty, shake));
            }

            animation.Children.Add(frame);
        }

        return animation.RunAsync(this);
    }
}
