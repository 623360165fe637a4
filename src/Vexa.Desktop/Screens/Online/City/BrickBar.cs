/*
 * Draws a rating from 0 to 100 as twenty bricks, the last one lit in part, with chalk lines
 * between grades. Show sets or clears the transition and then the rating; each value on the way
 * asks for a new Render, which computes everything from Bounds, Rating and Foreground.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A rating as a row of bricks, five points each. Chalk marks where the letter changes.</summary>
public sealed class BrickBar : Control
{
    public static readonly StyledProperty<double> RatingProperty = AvaloniaProperty.Register<BrickBar, double>(nameof(Rating));
    public static readonly StyledProperty<IBrush?> ForegroundProperty = AvaloniaProperty.Register<BrickBar, IBrush?>(nameof(Foreground));

    private const int Best = 100;
    private const int PointsABrick = 5;
    private const double Gap = 4;
    private const double LitEdge = 4;
    private const double ChalkWidth = 2.5;

    /// <summary>Chalk lines begin that far above the bricks and end that far below.</summary>
    private const double ChalkOver = 5;

    private static readonly TimeSpan BuildTime = TimeSpan.FromSeconds(0.5);
    private static readonly IBrush Hole = new SolidColorBrush(Color.Parse("#3D2F5C")).ToImmutable();
    private static readonly IBrush Light = new SolidColorBrush(Colors.White, 0.35).ToImmutable();
    private static readonly IBrush Chalk = new SolidColorBrush(Tones.Paper, 0.85).ToImmutable();

    static BrickBar()
    {
        // Without this a changed rating or brush would not be drawn, and the bricks would not grow
        // during the transition.
        AffectsRender<BrickBar>(RatingProperty, ForegroundProperty);
        // The bar takes no pointer input, so presses reach what lies behind it.
        IsHitTestVisibleProperty.OverrideDefaultValue<BrickBar>(false);
    }

    /// <summary>From 0 to 100.</summary>
    public double Rating
    {
        get => GetValue(RatingProperty);
        set => SetValue(RatingProperty, value);
    }

    public IBrush? Foreground
    {
        get => GetValue(ForegroundProperty);
        set => SetValue(ForegroundProperty, value);
    }

    /// <summary>Lays what has been learned before the player's eyes; another player's bricks are there at once.</summary>
    public void Show(int rating, bool isLearned)
    {
        // Has to be set before Rating, since a transition only catches changes that come after it.
        Transitions = isLearned && Motion.Instance.IsFull
            ? [new DoubleTransition { Property = RatingProperty, Duration = BuildTime, Easing = new CubicEaseOut() }]
            : null;
        Rating = rating;
    }

    public override void Render(DrawingContext context)
    {
        // One gap is added because twenty bricks have only nineteen between them. At a width of
        // 476 the step is 480 * 5 / 100 = 24, and the last brick ends at 19 * 24 + 20 = 476.
        double step = (Bounds.Width + Gap) * PointsABrick / Best;
        Rect wall = new(0, ChalkOver, Bounds.Width, Bounds.Height - 2 * ChalkOver);
        for (int brick = 0; brick < Best / PointsABrick; brick++)
        {
            Rect place = new(brick * step, wall.Y, step - Gap, wall.Height);
            context.FillRectangle(Hole, place);
            // At a rating of 67 there are 13.4 bricks: those up to index 12 are full, index 13
            // gets 0.4 of its width, and the rest stay holes.
            double laid = Math.Clamp(Rating / PointsABrick - brick, 0, 1) * place.Width;
            if (laid > 0 && Foreground is { } color)
            {
                context.FillRectangle(color, place.WithWidth(laid));
                context.FillRectangle(Light, new Rect(place.X, place.Y, laid, LitEdge));
            }
        }

        for (int grade = 2; grade * CityMatch.RatingsAGrade < Best; grade++)
        {
            // The subtraction centres the line in the gap before the brick with which the grade
            // begins.
            double x = grade * CityMatch.RatingsAGrade * step / PointsABrick - (Gap + ChalkWidth) / 2;
            context.FillRectangle(Chalk, new Rect(x, 0, ChalkWidth, Bounds.Height));
        }
    }
}
