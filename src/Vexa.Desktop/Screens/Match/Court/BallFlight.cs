/*
 * Draws a shooter's numbered disc and a ball that leaves a dotted arc on its way to the basket.
 * Show stores the shot in fields and runs the Progress property from 0 to 1; each change of
 * Progress calls for a new Render, which works out the ball and its trail from that one number.
 * The control starts invisible, and Show makes it visible.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Animation;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.Match;

/// <summary>The latest shot: the shooter with his number, and the ball on its way to the basket.</summary>
public sealed class BallFlight : Control
{
    public static readonly StyledProperty<IBrush?> ForegroundProperty = AvaloniaProperty.Register<BallFlight, IBrush?>(nameof(Foreground));
    public static readonly StyledProperty<IBrush?> TextBrushProperty = AvaloniaProperty.Register<BallFlight, IBrush?>(nameof(TextBrush));

    /// <summary>
    /// Rests at 1, the end of the flight, so without an animation the whole trail is drawn at once.
    /// </summary>
    private static readonly StyledProperty<double> ProgressProperty = AvaloniaProperty.Register<BallFlight, double>("Progress", 1);

    private const double ShooterRadius = 17;
    private const double BallRadius = 6;

    /// <summary>How high the ball seems to fly, as a share of its way.</summary>
    private const double Rise = 0.45;

    private const int Dots = 22;

    private static readonly ImmutableSolidColorBrush Ball = new(Color.FromUInt32(0xFFFF8A4C));
    private static readonly ImmutablePen Outline = new(Brushes.White, 3);
    private static readonly Typeface NumberFace = new("avares://Vexa.Desktop/Theme/Fonts#Inter", FontStyle.Normal, FontWeight.Bold);

    private Point from;
    private Point basket;
    private string number = "";
    private bool isMade;

    static BallFlight()
    {
        AffectsRender<BallFlight>(ForegroundProperty, TextBrushProperty, ProgressProperty);
        IsHitTestVisibleProperty.OverrideDefaultValue<BallFlight>(false);
        IsVisibleProperty.OverrideDefaultValue<BallFlight>(false);
    }

    public IBrush? Foreground
    {
        get => GetValue(ForegroundProperty);
        set => SetValue(ForegroundProperty, value);
    }

    public IBrush? TextBrush
    {
        get => GetValue(TextBrushProperty);
        set => SetValue(TextBrushProperty, value);
    }

    public void Show(Point place, bool isHomeTeam, int jerseyNumber, bool goesIn, TimeSpan duration)
    {
        // Already a point on the full court, unlike the basket below, which must first be turned
        // to the side that shoots.
        from = place;
        basket = FullCourt.Place(HalfCourt.Basket, isHomeTeam);
        number = Figures.Whole(jerseyNumber);
        isMade = goesIn;
        IsVisible = true;
        // The transition of the shot before has to go first, or the jump back to 0 would itself be
        // animated.
        Transitions = null;
        if (Motion.Instance.IsFull)
        {
            SetValue(ProgressProperty, 0);
            Transitions = [new DoubleTransition { Property = ProgressProperty, Duration = duration }];
        }

        SetValue(ProgressProperty, 1);
        // With reduced motion Progress may stay at 1 from shot to shot. No property change would
        // then ask for a redraw, though the fields are new.
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        double progress = GetValue(ProgressProperty);
        // The trail ends behind the ball: at progress 0.5, last is 11 and dots 2 to 10 are drawn.
        int last = (progress * Dots).TruncateToInt();
        for (int dot = 2; dot < last; dot++)
        {
            context.DrawEllipse(Brushes.White, null, GetPlace((double)dot / Dots), 1.8, 1.8);
        }

        // A missed ball vanishes on arrival, while a made one stays at the basket.
        if (progress < 1 || isMade)
        {
            context.DrawEllipse(Ball, null, GetPlace(progress), BallRadius, BallRadius);
        }

        context.DrawEllipse(Foreground, Outline, from, ShooterRadius, ShooterRadius);
        FormattedText text = new(number, CultureInfo.CurrentCulture, FlowDirection.LeftToRight, NumberFace, 16, TextBrush);
        context.DrawText(text, from - new Point(text.Width / 2, text.Height / 2));
    }

    /// <summary>On the ball's way, from 0 at the shooter to 1 at the basket.</summary>
    private Point GetPlace(double share)
    {
        // A parabola that is 0 at both ends and highest halfway: for a way of 200 units, share 0.5
        // gives 4 * 0.45 * 0.25 * 200 = 90. It is subtracted because y grows downwards.
        double height = 4 * Rise * share * (1 - share) * Point.Distance(from, basket);
        return from + (basket - from) * share - new Point(0, height);
    }
}
