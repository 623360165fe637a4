using System.Diagnostics;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Scouting;

/// <summary>A basket in the middle of the scene, and the ball that falls or doesn't.</summary>
public sealed class HoopView : Panel
{
    private const double BoardWidth = 408;
    private const double BoardHeight = 294;
    private const double RimY = 262;
    private const double RimWidth = 220;
    private const double NetDepth = 170;
    private const double BallSide = 112;

    /// <summary>How much of the scene's height board and net take.</summary>
    private const double Share = 0.56;

    private const double FlightShare = 0.62;

    private static readonly TimeSpan Frame = TimeSpan.FromMilliseconds(15);

    private readonly SceneView board = new() { Scene = "hoop.board" };
    private readonly SceneView back = new() { Scene = "hoop.back" };
    private readonly SceneView ball = new() { Scene = "ball.big", Opacity = 0 };
    private readonly SceneView net = new() { Scene = "hoop.net" };
    private readonly TranslateTransform flight = new();

    public HoopView()
    {
        IsHitTestVisible = false;
        ball.RenderTransform = flight;
        Children.AddRange([board, back, ball, net]);
    }

    private double Scale => Bounds.Height * Share / (RimY + NetDepth);

    private Point Rim => new(Bounds.Width / 2, RimY * Scale);

    /// <summary>One shot.</summary>
    /// <param name="from">Where the shooter stands, from 0 at the left to 1 at the right.</param>
    public async Task Shoot(bool isMade, double from, TimeSpan time)
    {
        if (!Motion.Instance.IsFull)
        {
            await Task.Delay(Motion.Instance.IsOff ? TimeSpan.Zero : time);
            return;
        }

        Point start = new(Bounds.Width * from, Bounds.Height * 0.5);
        double side = from < 0.5 ? -1 : 1;
        ball.Opacity = 1;
        Stopwatch watch = Stopwatch.StartNew();
        while (watch.Elapsed < time && IsEffectivelyVisible)
        {
            Point place = Find(watch.Elapsed / time, start, isMade, side);
            (flight.X, flight.Y) = (place.X - Rim.X, place.Y - Rim.Y);
            await Task.Delay(Frame);
        }

        ball.Opacity = 0;
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        foreach (Control part in Children)
        {
            part.Measure(availableSize);
        }

        return default;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double scale = finalSize.Height * Share / (RimY + NetDepth);
        double middle = finalSize.Width / 2;
        Put(board, BoardWidth, BoardHeight, 0);
        Put(back, RimWidth, 36, RimY - 18);
        Put(ball, BallSide, BallSide, RimY - BallSide / 2);
        Put(net, RimWidth + 8, 192, RimY - 10);
        return finalSize;

        void Put(Control part, double width, double height, double top) =>
            part.Arrange(new Rect(middle - width / 2 * scale, top * scale, width * scale, height * scale));
    }

    /// <summary>Up from the hands and down to the rim; then through the net, or back where it came from.</summary>
    private Point Find(double share, Point start, bool isMade, double side)
    {
        if (share < FlightShare)
        {
            double t = share / FlightShare;
            Point top = new((start.X + Rim.X) / 2, -Bounds.Height * 0.25);
            return start * (1 - t) * (1 - t) + top * 2 * t * (1 - t) + Rim * t * t;
        }

        double fall = (share - FlightShare) / (1 - FlightShare);
        return isMade
            ? Rim + new Vector(0, fall * NetDepth * Scale)
            : Rim + new Vector(side * fall * 240 * Scale, (fall * fall * 300 - fall * 130) * Scale);
    }
}
