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
    private static readonly Color Orange = Color.Parse("#FF8A4C");

    private readonly PictureView empty = new();
    private readonly PictureView full = new();

    static ChallengeBall() => AffectsArrange<ChallengeBall>(RatioProperty);

    public ChallengeBall() => Children.AddRange([empty, full]);

    /// <summary>How much of it is filled, from 0 to 1.</summary>
    public double Ratio
    {
        get => GetValue(RatioProperty);
        set => SetValue(RatioProperty, value);
    }

    /// <summary>
    /// A ball, or a part of the basket, in the club's second colour. It stays orange where that can hardly be told from an empty ball, and for yellow,
    /// white and black clubs.
    /// </summary>
    public static ScenePicture Paint(string scene, SportsTeam? team)
    {
        ScenePicture thing = ScenePicture.Of(scene, team);
        bool isOrange = !Tones.IsForWalls(thing.First) || thing.Second.ToHsl() is { L: < 0.35 } or { S: < 0.15, L: < 0.6 };
        return isOrange ? thing with { Second = Orange } : thing;
    }

    public void Show(Challenge challenge, SportsTeam? team)
    {
        ScenePicture ball = Paint(Scene, team);
        bool isCrown = challenge.Type == ChallengeModel.ChallengeType.CHALLENGE_ACCOMPLISHED;
        full.Source = ball with { Second = isCrown ? Gold : ball.Second };
        empty.Source = ball with { Second = isCrown ? Tones.Mix(Gold, Empty, 0.7) : Empty };
        double ratio = RatioBar.GetRatio(challenge.Progress, 0, challenge.ValueToAchieve);
        if (Motion.Instance.IsFull && ratio < 1)
        {
            Transitions = [new DoubleTransition { Property = RatioProperty, Duration = FillTime, Easing = new CubicEaseOut() }];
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
        double level = (finalSize.Height + side) / 2 - side * Ratio;
        full.Clip = new RectangleGeometry(new Rect(0, level, finalSize.Width, Math.Max(0, finalSize.Height - level)));
        return base.ArrangeOverride(finalSize);
    }
}
