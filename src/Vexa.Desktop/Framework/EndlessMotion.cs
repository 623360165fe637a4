using System.Diagnostics;
using Avalonia.Controls;
using Avalonia.Threading;

namespace Vexa.Desktop.Framework;

/// <summary>
/// The clock of something that moves without an end. While nobody sees it, or the player works in another window, it stands still and asks
/// the window for nothing; then it goes on where it was.
/// </summary>
public sealed class EndlessMotion
{
    private readonly Control mover;
    private readonly Action move;
    private readonly DispatcherTimer pause;
    private readonly Motion motion = Motion.Instance;
    private readonly Stopwatch watch = new();
    private bool isAsking;

    /// <param name="mover">What moves, or holds all that does.</param>
    /// <param name="move">Shows it as it is after so many <see cref="Seconds"/>.</param>
    /// <param name="pause">Between two pictures; without it there are as many as the screen can show.</param>
    public EndlessMotion(Control mover, Action move, TimeSpan pause = default)
    {
        this.mover = mover;
        this.move = move;
        this.pause = new DispatcherTimer(pause, DispatcherPriority.Render, (_, _) => AskForPicture()) { IsEnabled = false };
        mover.AttachedToVisualTree += (_, _) => motion.WatchedChanged += LookAround;
        mover.DetachedFromVisualTree += (_, _) =>
        {
            motion.WatchedChanged -= LookAround;
            Rest();
        };
        // Whatever shows or hides a control has the page laid out anew.
        mover.LayoutUpdated += (_, _) => LookAround();
    }

    /// <summary>So long it has moved.</summary>
    public double Seconds => watch.Elapsed.TotalSeconds;

    private void LookAround()
    {
        if (!motion.IsFull || !motion.IsWatched || !mover.IsEffectivelyVisible)
        {
            Rest();
        }
        else if (!watch.IsRunning)
        {
            watch.Start();
            GoOn();
        }
    }

    private void Rest()
    {
        watch.Stop();
        pause.Stop();
    }

    private void GoOn()
    {
        if (pause.Interval > TimeSpan.Zero)
        {
            pause.Start();
        }
        else
        {
            AskForPicture();
        }
    }

    private void AskForPicture()
    {
        pause.Stop();
        if (!isAsking && TopLevel.GetTopLevel(mover) is { } window)
        {
            isAsking = true;
            window.RequestAnimationFrame(_ => Move());
        }
    }

    private void Move()
    {
        isAsking = false;
        if (watch.IsRunning)
        {
            move();
            GoOn();
        }
    }
}
