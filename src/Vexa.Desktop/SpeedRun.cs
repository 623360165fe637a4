using System.Diagnostics;
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Vexa.Desktop;

/// <summary>
/// Measures in the real window what players would feel if it were slow, and prints it. It walks through the career played last, so it wants
/// a copy of one.
/// </summary>
public static class SpeedRun
{
    private const double ScrollStep = 25;
    private const int Repeats = 9;
    private const int MegaByte = 1 << 20;

    private static readonly TimeSpan ScrollTime = TimeSpan.FromSeconds(3);

    private static readonly LineupArgs FreeAgents = new() { IsFreeAgents = true };

    public static async Task Measure()
    {
        await Open("NextGameScreen");
        await Open("SeasonScreen");
        await Open("ScheduleScreen");
        await Open("LineupScreen");
        if (CoachTeam.Find() is { ListPlayers: [{ } player, ..] } team)
        {
            await Open("PlayerDetailsScreen", new PlayerDetailsArgs(team.id, player.id));
        }

        await Open("MoreScreen");
        await Open("LineupScreen", FreeAgents);
        await Scroll();
        using Process process = Process.GetCurrentProcess();
        Print($"memory: {process.WorkingSet64 / MegaByte} MB, of which the game's own objects are {GC.GetTotalMemory(true) / MegaByte} MB");
    }

    /// <summary>The first opening also pays for the compiler.</summary>
    private static async Task Open(string name, INavigationArgs? args = null)
    {
        double first = await TimeOpening(name, args);
        List<double> others = [];
        while (others.Count < Repeats)
        {
            others.Add(await TimeOpening(name, args));
        }

        Print($"{name}{(args == FreeAgents ? " of free agents" : "")}: {first:0} ms, later {others.Order().ElementAt(Repeats / 2):0} ms");
    }

    private static async Task<double> TimeOpening(string name, INavigationArgs? args)
    {
        ScreenManager.Instance.CloseAll();
        Stopwatch watch = Stopwatch.StartNew();
        ScreenManager.Instance.LoadScreen(name, true, args);
        await Dispatcher.UIThread.InvokeAsync(() => { }, DispatcherPriority.Background);
        double milliseconds = watch.Elapsed.TotalMilliseconds;
        await Task.Delay(300);
        return milliseconds;
    }

    private static async Task Scroll()
    {
        if (ScreenManager.Instance.CurrentScreen is not { } screen
            || TopLevel.GetTopLevel(screen) is not { } window
            || screen.GetVisualDescendants().OfType<ItemsControl>().MaxBy(list => list.ItemCount) is not { } list
            || (list.FindAncestorOfType<ScrollViewer>() ?? list.FindDescendantOfType<ScrollViewer>()) is not { } page)
        {
            return;
        }

        List<double> frames = [];
        TaskCompletionSource done = new();
        Stopwatch watch = Stopwatch.StartNew();
        window.RequestAnimationFrame(Step);
        await done.Task;
        Print($"scrolling {list.ItemCount} players: {frames.Count / watch.Elapsed.TotalSeconds:0} frames a second, the longest took {frames.Zip(frames.Skip(1), (one, next) => next - one).Max():0} ms");

        void Step(TimeSpan time)
        {
            frames.Add(watch.Elapsed.TotalMilliseconds);
            double end = page.Extent.Height - page.Viewport.Height;
            page.Offset = new Vector(0, frames.Count * ScrollStep % Math.Max(1, end));
            if (watch.Elapsed < ScrollTime)
            {
                window.RequestAnimationFrame(Step);
            }
            else
            {
                done.SetResult();
            }
        }
    }

    private static void Print(FormattableString line) => Console.WriteLine(line.ToString(CultureInfo.InvariantCulture));
}
