using Avalonia;
using Avalonia.Media;

namespace Vexa.Desktop.Art;

/// <summary>One shot on the court.</summary>
/// <param name="Place">In feet, as on the plan of a half.</param>
/// <param name="IsMade">Made shots are filled, missed ones hollow.</param>
/// <param name="Color">The team's.</param>
/// <param name="IsAtRight">On a whole court: at the right basket.</param>
public readonly record struct CourtShot(Point Place, bool IsMade, Color Color, bool IsAtRight = false);

/// <summary>Shows a court and the shots taken on it.</summary>
public sealed class Court : PictureView
{
    public static readonly StyledProperty<IReadOnlyList<CourtShot>> ShotsProperty = AvaloniaProperty.Register<Court, IReadOnlyList<CourtShot>>(nameof(Shots), []);

    private const double ShotRadius = 6;

    static Court() => AffectsRender<Court>(ShotsProperty);

    public IReadOnlyList<CourtShot> Shots
    {
        get => GetValue(ShotsProperty);
        set => SetValue(ShotsProperty, value);
    }

    /// <summary>Where a place on the plan lies in this control.</summary>
    public Point Find(Point place, bool isAtRight = false)
    {
        if (Source is not CourtPicture court)
        {
            return default;
        }

        Size size = Fit(court, Bounds.Size);
        Point feet = court.IsHalf ? place
            : isAtRight ? new Point(2 * CourtPlan.HalfLength - place.Y, place.X)
            : new Point(place.Y, CourtPlan.Width - place.X);
        return new Rect(Bounds.Size).CenterRect(new Rect(size)).Position + (feet + new Point(CourtPlan.Apron, CourtPlan.Apron)) * (size.Width / court.Frame.Width);
    }

    public override void Render(DrawingContext context)
    {
        base.Render(context);
        foreach (CourtShot shot in Shots)
        {
            IBrush brush = new Avalonia.Media.Immutable.ImmutableSolidColorBrush(shot.Color);
            Point place = Find(shot.Place, shot.IsAtRight);
            if (shot.IsMade)
            {
                context.DrawEllipse(brush, new Pen(Brushes.Black, 1.5), place, ShotRadius, ShotRadius);
            }
            else
            {
                context.DrawEllipse(null, new Pen(brush, 2), place, ShotRadius - 1, ShotRadius - 1);
            }
        }
    }
}
