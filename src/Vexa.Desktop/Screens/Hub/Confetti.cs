using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>Paper rain in three colours. With reduced motion it hangs in the air.</summary>
public sealed class Confetti : Control
{
    public static readonly StyledProperty<IBrush?> FirstProperty = AvaloniaProperty.Register<Confetti, IBrush?>(nameof(First));
    public static readonly StyledProperty<IBrush?> SecondProperty = AvaloniaProperty.Register<Confetti, IBrush?>(nameof(Second));
    public static readonly StyledProperty<IBrush?> ThirdProperty = AvaloniaProperty.Register<Confetti, IBrush?>(nameof(Third));

    /// <summary>So much air is around each piece.</summary>
    private const double RoomForPiece = 7500;

    private const int MostPieces = 260;
    private const double PieceLength = 12;
    private const double PieceWidth = 6;

    /// <summary>Multiples of it, modulo 1, are spread evenly without a pattern that the eye could see.</summary>
    private const double GoldenRatio = 0.618033988749895;

    /// <summary>So near to words a piece begins to fade.</summary>
    private const double FadeLength = 28;

    private readonly EndlessMotion motion;

    static Confetti()
    {
        AffectsRender<Confetti>(FirstProperty, SecondProperty, ThirdProperty);
        IsHitTestVisibleProperty.OverrideDefaultValue<Confetti>(false);
        ClipToBoundsProperty.OverrideDefaultValue<Confetti>(true);
    }

    public Confetti() => motion = new EndlessMotion(this, InvalidateVisual);

    /// <summary>In the colours of a club that has won: they stand out from its hall, which is dark in both modes.</summary>
    public static Confetti Of(SportsTeam team) => new()
    {
        First = new ImmutableSolidColorBrush(AccentColors.Of(TeamUiUtils.GetTeamColor(team), isDark: true).Mark),
        Second = new ImmutableSolidColorBrush(Tones.Gold),
        Third = new ImmutableSolidColorBrush(TeamUiUtils.GetDesign(team).Second),
    };

    public IBrush? First
    {
        get => GetValue(FirstProperty);
        set => SetValue(FirstProperty, value);
    }

    public IBrush? Second
    {
        get => GetValue(SecondProperty);
        set => SetValue(SecondProperty, value);
    }

    public IBrush? Third
    {
        get => GetValue(ThirdProperty);
        set => SetValue(ThirdProperty, value);
    }

    /// <summary>Names and buttons over the rain: no paper shows between their letters.</summary>
    public Control? Words { get; set; }

    public override void Render(DrawingContext context)
    {
        Rect? words = Words?.TransformToVisual(this) is { } where ? new Rect(Words.Bounds.Size).TransformToAABB(where) : null;
        (double width, double height) = Bounds.Size;
        double seconds = motion.Seconds;
        int pieces = Math.Min(MostPieces, (width * height / RoomForPiece).TruncateToInt());
        Rect paper = new(-PieceWidth / 2, -PieceLength / 2, PieceWidth, PieceLength);
        for (int i = 0; i < pieces; i++)
        {
            double place = i * GoldenRatio % 1;
            double speed = 0.06 + 0.08 * (i * GoldenRatio * GoldenRatio % 1);
            double fallen = ((double)i / pieces + speed * seconds) % 1;
            double sway = 14 * Math.Sin(seconds * (1 + place) + i);
            Point middle = new(place * width + sway, fallen * (height + 2 * PieceLength) - PieceLength);
            double strength = words is { } free ? Math.Min(1, GetDistance(free, middle) / FadeLength) : 1;
            if (strength == 0)
            {
                continue;
            }

            Matrix turn = Matrix.CreateScale(Math.Cos(seconds * (2 + place) + i), 1)
                * Matrix.CreateRotation(i + seconds * (place - 0.5))
                * Matrix.CreateTranslation(middle.X, middle.Y);
            using (context.PushOpacity(strength))
            using (context.PushTransform(turn))
            {
                context.FillRectangle((i % 3) switch { 0 => First, 1 => Second, _ => Third } ?? Brushes.White, paper);
            }
        }
    }

    /// <summary>0 inside.</summary>
    private static double GetDistance(Rect area, Point point) =>
        Math.Max(0, Math.Max(Math.Max(area.Left - point.X, point.X - area.Right), Math.Max(area.Top - point.Y, point.Y - area.Bottom)));
}
