/*
 * Keeps the shots of one side as points on the full court and draws them as dots or rings. Add
 * chooses a place within the shot's zone, stores it and returns it, so that the caller can start
 * the ball's flight from the same point. Clear empties the list and the place finder together.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.Match;

/// <summary>One side's shots of the current period, each where it was taken: a full dot went in, a ring did not.</summary>
public sealed class ShotMarks : Control
{
    public static readonly StyledProperty<IBrush?> ForegroundProperty = AvaloniaProperty.Register<ShotMarks, IBrush?>(nameof(Foreground));

    private const double Radius = 8;
    private const double RingWidth = 3.5;

    private static readonly ImmutableSolidColorBrush Shadow = new(Color.FromUInt32(0xB0140C06));

    private readonly List<(Point Place, bool IsMade)> shots = [];
    private ShotPlaces places = new();

    static ShotMarks()
    {
        AffectsRender<ShotMarks>(ForegroundProperty);
        IsHitTestVisibleProperty.OverrideDefaultValue<ShotMarks>(false);
    }

    public IBrush? Foreground
    {
        get => GetValue(ForegroundProperty);
        set => SetValue(ForegroundProperty, value);
    }

    /// <summary>Answers where the shot was taken.</summary>
    public Point Add(MatchPlay shot)
    {
        // The number of shots so far and the last digit of the seconds (347 gives 7) go into the
        // search. If it finds no place, the shot is marked at the basket.
        Point place = FullCourt.Place(places.Find(shots.Count, shot.Zone, shots.Count, shot.SecondsLeft % 10) ?? HalfCourt.Basket, shot.IsHomeTeam);
        shots.Add((place, shot.Kind == MatchPlay.PlayKind.Basket));
        // The list is not a property, so the redraw must be asked for.
        InvalidateVisual();
        return place;
    }

    public void Clear()
    {
        shots.Clear();
        places = new ShotPlaces();
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        Pen ring = new(Foreground, RingWidth);
        foreach ((Point place, bool isMade) in shots)
        {
            context.DrawEllipse(Shadow, null, place, Radius + 1.5, Radius + 1.5);
            if (isMade)
            {
                context.DrawEllipse(Foreground, null, place, Radius, Radius);
            }
            else
            {
                // The pen straddles its path: radius 6.25 with a width of 3.5 reaches from 4.5 to
                // 8, the same outer edge as a full dot.
                context.DrawEllipse(null, ring, place, Radius - RingWidth / 2, Radius - RingWidth / 2);
            }
        }
    }
}
