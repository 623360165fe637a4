/*
 * Paints one instant of a recorded play: the players as marked discs and the ball above them. Show
 * stores the play, the index of a moment and the share of the way to the next one, then asks for a
 * redraw. Render places everything between these two moments. The control keeps no time of its
 * own, so smooth movement depends on the caller showing a growing share again and again.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.More;

/// <summary>Ball and players of the quiz on a whole court. Between two moments of a play everybody glides on.</summary>
public sealed class OracleCourt : Control
{
    public static readonly StyledProperty<IBrush?> HomeFillProperty = AvaloniaProperty.Register<OracleCourt, IBrush?>(nameof(HomeFill));
    public static readonly StyledProperty<IBrush?> HomeTextProperty = AvaloniaProperty.Register<OracleCourt, IBrush?>(nameof(HomeText));

    /// <summary>In the units of a play.</summary>
    public const double CourtLength = 100;

    /// <summary>A foot of the court in units of the control, which is as large as the whole floor with its frame.</summary>
    private const double Foot = 10;

    private const double PlayerRadius = 17;
    private const double BallRadius = 8;

    private static readonly ImmutableSolidColorBrush Ball = new(Color.FromUInt32(0xFFFF8A4C));
    private static readonly ImmutablePen BallLine = new(Brushes.Black, 1.5);
    private static readonly ImmutablePen Outline = new(Brushes.White, 2.5);
    private static readonly ImmutableSolidColorBrush VisitorFill = new(Color.FromUInt32(0xFF15191F));
    private static readonly Typeface MarkFace = new("avares://Vexa.Desktop/Theme/Fonts#Inter", FontStyle.Normal, FontWeight.Bold);

    /// <summary>
    /// These three belong together and are set only by Show. The index must lie within the play's
    /// moments, as Render uses it unchecked.
    /// </summary>
    private OracleEvent? play;
    private int moment;
    private double share;

    static OracleCourt()
    {
        // A change of either team brush has to repaint the court, which a styled property does not
        // do by itself.
        AffectsRender<OracleCourt>(HomeFillProperty, HomeTextProperty);
        // The court is only looked at, so clicks pass through to what lies beneath.
        IsHitTestVisibleProperty.OverrideDefaultValue<OracleCourt>(false);
    }

    /// <summary>
    /// The apron is counted on both sides in each direction, so that the drawing lines up with a
    /// floor that includes its frame.
    /// </summary>
    public OracleCourt() => (Width, Height) = (2 * (CourtPlan.HalfLength + CourtPlan.Apron) * Foot, (CourtPlan.Width + 2 * CourtPlan.Apron) * Foot);

    public IBrush? HomeFill
    {
        get => GetValue(HomeFillProperty);
        set => SetValue(HomeFillProperty, value);
    }

    public IBrush? HomeText
    {
        get => GetValue(HomeTextProperty);
        set => SetValue(HomeTextProperty, value);
    }

    /// <param name="shareOfNext">How much of the way to the next moment has passed, from 0 to 1.</param>
    public void Show(OracleEvent shownPlay, int index, double shareOfNext)
    {
        (play, moment, share) = (shownPlay, index, shareOfNext);
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        // The control may be drawn before the first call of Show.
        if (play is null)
        {
            return;
        }

        OracleMoment now = play.ListMoments[moment];
        // The last moment is its own successor, so everybody stands still there. With 50 moments,
        // index 49 gives Math.Min(50, 49) = 49.
        OracleMoment next = play.ListMoments[Math.Min(moment + 1, play.ListMoments.Count - 1)];
        for (int i = 0; i < now.ListPlayers.Count; i++)
        {
            // Players are paired by their index, not by id. Both moments must list them in the
            // same order, and the next one must hold at least as many.
            OraclePlayerPosition place = now.ListPlayers[i];
            DrawPlayer(context, place.PlayerId, Place(place.X, place.Y, next.ListPlayers[i].X, next.ListPlayers[i].Y));
        }

        // Drawn last, so that the ball is never hidden by a player.
        context.DrawEllipse(Ball, BallLine, Place(now.Ball.X, now.Ball.Y, next.Ball.X, next.Ball.Y), BallRadius, BallRadius);
    }

    private void DrawPlayer(DrawingContext context, string playerId, Point place)
    {
        // The team that knows the id decides the colours, with the home team asked first. An id
        // that neither team knows is left out.
        OraclePlayer? home = play!.HomeTeam.GetPlayerById(playerId);
        if ((home ?? play.VisitorTeam.GetPlayerById(playerId)) is { } player)
        {
            context.DrawEllipse(home is null ? VisitorFill : HomeFill, Outline, place, PlayerRadius, PlayerRadius);
            FormattedText mark = new(player.GetMark(), CultureInfo.InvariantCulture, FlowDirection.LeftToRight, MarkFace, 14, home is null ? Brushes.White : HomeText);
            // Text is drawn from its upper left corner, so half its size is taken off to centre it
            // on the disc.
            context.DrawText(mark, place - new Point(mark.Width / 2, mark.Height / 2));
        }
    }

    /// <summary>
    /// Finds the point in units of the control for someone on the way between two moments.
    /// Lengthwise the play counts from 0 to 100 and has to be stretched to the court, while the
    /// crosswise value is only shifted by the apron and scaled.
    /// </summary>
    private Point Place(float x, float y, float nextX, float nextY)
    {
        // From x 20 to 30 with a share of 0.5 gives 25, a quarter of 100, and so half of
        // HalfLength from the left end.
        double along = (x + (nextX - x) * share) / CourtLength * 2 * CourtPlan.HalfLength;
        return new Point(along + CourtPlan.Apron, y + (nextY - y) * share + CourtPlan.Apron) * Foot;
    }
}
