/*
 * Draws one ball twice, an empty one below and a full one above that is clipped from its top down.
 * Show picks the colours and works out the ratio. A change of Ratio asks for a new arrange, and
 * ArrangeOverride turns it into the clip, so the fill needs no drawing of its own.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Challenges;

/// <summary>A basketball that fills up with colour from below, as far as its challenge is.</summary>
public sealed class ChallengeBall : Panel
{
    private const string Scene = "ball.big";

    public static readonly StyledProperty<double> RatioProperty = AvaloniaProperty.Register<ChallengeBall, double>(nameof(Ratio));

    private static readonly TimeSpan FillTime = TimeSpan.FromSeconds(0.5);
    private static readonly Color Empty = Color.Parse("#3A414D");
    private static readonly Color Gold = Color.Parse("#E8B944");

    private readonly PictureView empty = new();
    private readonly PictureView full = new();

    /// <summary>
    /// Without this a new Ratio would leave the old clip in place, since only ArrangeOverride reads
    /// it.
    /// </summary>
    static ChallengeBall() => AffectsArrange<ChallengeBall>(RatioProperty);

    public ChallengeBall() => Children.AddRange([empty, full]);

    /// <summary>How much of it is filled, from 0 to 1.</summary>
    public double Ratio
    {
        get => GetValue(RatioProperty);
        set => SetValue(RatioProperty, value);
    }

    public void Show(Challenge challenge, SportsTeam? team)
    {
        ScenePicture ball = ScenePicture.Of(Scene, team);
        bool isCrown = challenge.Type == ChallengeModel.ChallengeType.CHALLENGE_ACCOMPLISHED;
        full.Source = isCrown ? ball with { Ball = Gold } : ball;
        empty.Source = ball with { Ball = isCrown ? Tones.Mix(Gold, Empty, 0.7) : Empty };
        double ratio = RatioBar.GetRatio(challenge.Progress, 0, challenge.ValueToAchieve);
        if (Motion.Instance.IsFull && ratio < 1)
        {
            Transitions = [new DoubleTransition { Property = RatioProperty, Duration = FillTime, Easing = new CubicEaseOut() }];
            // Posted so that the transition set just before is in force and the ball is seen to
            // fill up; a finished one appears full at once.
            Dispatcher.UIThread.Post(() => Ratio = ratio, DispatcherPriority.Loaded);
        }
        else
        {
            Ratio = ratio;
        }
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double side = Math.Min(finalSize.Width, finalSize.Height);
        // The ball is a centred square: at 100 by 140, level runs from 120 (ratio 0) to 20 (ratio
        // 1).
        double level = (finalSize.Height + side) / 2 - side * Ratio;
        full.Clip = new RectangleGeometry(new Rect(0, level, finalSize.Width, Math.Max(0, finalSize.Height - level)));
        return base.ArrangeOverride(finalSize);
    }
}
