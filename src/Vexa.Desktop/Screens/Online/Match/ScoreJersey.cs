using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Media;
using Avalonia.Media.Transformation;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A jersey on the line that counts its team's points. Whoever leads hangs larger.</summary>
public sealed class ScoreJersey : PlanPanel
{
    private const double PopScale = 1.3;
    private const double MostGrowth = 0.16;
    private const double LeadOfFullGrowth = 12;
    private const double UsualScale = 0.9;

    private static readonly TimeSpan PopTime = TimeSpan.FromMilliseconds(250);
    private static readonly TimeSpan GrowTime = TimeSpan.FromMilliseconds(350);

    private readonly PictureView cloth = new();
    private readonly PictureView number = new() { RenderTransform = new ScaleTransform() };
    private JerseyPicture? jersey;
    private int? points;

    public ScoreJersey()
    {
        RenderTransformOrigin = new RelativePoint(0.5, 0, RelativeUnit.Relative);
        Transitions = [new TransformOperationsTransition { Property = RenderTransformProperty, Duration = GrowTime, Easing = new CubicEaseOut() }];
    }

    /// <summary>In degrees, as the line lets it hang.</summary>
    public double Tilt { get; set; }

    /// <param name="team">Whose points are counted.</param>
    /// <param name="color">In which it plays today: two jerseys of the same cloth would be mixed up.</param>
    public void Show(BasketballTeam team, Color color)
    {
        jersey = MatchColors.Dress(team, color);
        HungJerseyPicture hung = new(jersey, 1);
        (Plan, cloth.Source) = (hung.Frame, hung);
        Children.Clear();
        Add(cloth, new Rect(hung.Frame));
        Add(number, JerseyNumberPicture.Place.Translate(new Vector(0, HungJerseyPicture.Above)));
        Count(0, 0, false);
    }

    /// <param name="score">The team's points.</param>
    /// <param name="lead">Below zero while it is behind.</param>
    /// <param name="isCelebrated">New points are seen coming.</param>
    public void Count(int score, int lead, bool isCelebrated)
    {
        if (points != score && jersey is not null)
        {
            points = score;
            number.Source = new JerseyNumberPicture(jersey with { Number = score });
            if (isCelebrated)
            {
                Pop().Watch();
            }
        }

        double scale = UsualScale + MostGrowth * Math.Clamp(lead / LeadOfFullGrowth, -1, 1);
        TransformOperations.Builder hanging = TransformOperations.CreateBuilder(2);
        hanging.AppendRotate(double.DegreesToRadians(Tilt));
        hanging.AppendScale(scale, scale);
        RenderTransform = hanging.Build();
    }

    private Task Pop() => new Animation
    {
        Duration = PopTime,
        Easing = new CubicEaseOut(),
        Children =
        {
            new KeyFrame { Cue = new Cue(0), Setters = { new Setter(ScaleTransform.ScaleXProperty, PopScale), new Setter(ScaleTransform.ScaleYProperty, PopScale) } },
            new KeyFrame { Cue = new Cue(1), Setters = { new Setter(ScaleTransform.ScaleXProperty, 1.0), new Setter(ScaleTransform.ScaleYProperty, 1.0) } },
        },
    }.RunAsync(number);
}
