/*
 * Times the opening of screens, then the scrolling of a long list, then a walk along links between
 * clubs and players, and writes the results to the console. Measure runs these strictly in turn,
 * so that none disturbs the other. Each step waits in SeeFrame until its result is drawn, and in
 * Rest so that leftover work does not fall into the next measurement. The order counts: Scroll
 * uses the list on the free agents' screen that Measure has opened just before, and FollowLinks
 * leaves that screen.
 */
using System.Diagnostics;
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Rendering.Composition;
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
    /// <summary>
    /// The later openings, on top of the first one, which is reported separately. GetMedian relies
    /// on getting exactly this many values.
    /// </summary>
    private const int Repeats = 5;
    private const int LongList = 500;
    private const int Links = 40;
    private const int MegaByte = 1 << 20;
    private const string LoadFile = "/proc/loadavg";
    /// <summary>
    /// Its first number is time spent on the processor in nanoseconds, so GetWork divides by 1e6:
    /// 250,000,000 become 250 ms. Where the file is missing, the work is given as 0.
    /// </summary>
    private const string WorkFile = "/proc/self/schedstat";

    private static readonly TimeSpan ScrollTime = TimeSpan.FromSeconds(4);

    /// <summary>These open another screen by themselves, or tell of a fault.</summary>
    private static readonly Type[] Passages = [typeof(LoadingScreen), typeof(StartFailedScreen)];

    /// <param name="screens">Only these, by their names; every screen when there are none.</param>
    public static async Task Measure(string[] screens)
    {
        // Nobody clicks sooner, and until then the game reads ahead.
        await Task.Delay(1000);
        if (File.Exists(LoadFile))
        {
            // The first number in the file is the load average over the last minute.
            Print($"other programs keep {File.ReadAllText(LoadFile).Split(' ')[0]} of {Environment.ProcessorCount} processors busy");
        }

        ScreenRegistry all = ScreenManager.Instance.Registry;
        foreach (string unknown in screens.Where(name => all.Find(name) is null))
        {
            Print($"there is no {unknown}");
        }

        // Names that were not found give null, and OfType drops them. Passages are left out of the
        // full list only: whoever names one gets it opened.
        foreach (Type screen in screens.Length > 0 ? screens.Select(all.Find).OfType<Type>() : all.ListScreens.Except(Passages))
        {
            await Open(screen, FindArgs(screen));
        }

        // Open goes to AboutScreen before each round but not after the last, so this list stays on
        // the screen for Scroll.
        await Open(typeof(LineupScreen), new LineupArgs { IsFreeAgents = true });
        PrintMemory("memory");
        await Scroll();
        await FollowLinks();
    }

    private static INavigationArgs? FindArgs(Type screen)
    {
        BasketballSeason? season = BasketballDataContainer.Instance.GetSeason();
        // Without a season, or a coached team with a first player, every screen is opened without
        // arguments.
        if (season is null || CoachedTeam.Find() is not { ListPlayers: [{ } player, ..] } team)
        {
            return null;
        }

        BasketballTeam freeAgents = season.GetFreeAgentsTeam();
        BasketballGameDay? day = season.GetLastPlayedDay();
        // Screens that show one particular thing get the first one at hand. Before any day has
        // been played, GameScoreScreen falls through to null like the rest.
        return screen.Name switch
        {
            nameof(PlayerDetailsScreen) => new PlayerDetailsArgs(team.Id, player.Id),
            nameof(ContractOfferScreen) => new ContractOfferArgs(freeAgents.Id, freeAgents.ListPlayers[0].Id, isFreeAgent: true),
            nameof(UniversityScreen) => new UniversityArgs(UniversityEngine.GetInstance().GetListUniversities()[0].Id),
            nameof(DraftScoutDetailsScreen) or nameof(DraftScoutSkillsScreen) => new DraftAvailableScoutsArgs(DraftScouts.ScoutType.LEADER),
            nameof(GameScoreScreen) when day is not null => new GameScoreArgs(day.Id, day.GetListGameScores(team.Id)[0].Id),
            _ => null,
        };
    }

    /// <summary>The first opening also pays for the compiler.</summary>
    private static async Task Open(Type screen, INavigationArgs? args)
    {
        List<double> times = [];
        List<double> work = [];
        // Less than or equal: one first opening and five later ones make six rounds.
        while (times.Count <= Repeats)
        {
            // Each round starts from the same plain screen, so that the screen under test is
            // really opened anew.
            ScreenManager.Instance.SwitchTo<AboutScreen>();
            await Rest();
            // Read before the watch starts, and again after it has been read, so that access to
            // the file does not count as time.
            double before = GetWork();
            Stopwatch watch = Stopwatch.StartNew();
            try
            {
                ScreenManager.Instance.LoadScreen(screen, true, args);
            }
            catch (Exception exception)
            {
                // A screen that fails ends only its own rounds, and Measure goes on with the next.
                Print($"{screen.Name}: can't be opened here, {exception.Message}");
                return;
            }

            await SeeFrame();
            times.Add(watch.Elapsed.TotalMilliseconds);
            work.Add(GetWork() - before);
            await Rest();
        }

        string kind = args is LineupArgs { IsFreeAgents: true } ? " of free agents" : "";
        Print($"{screen.Name}{kind}: {times[0]:0} ms ({work[0]:0} of work), later {GetMedian(times.Skip(1)):0} ms ({GetMedian(work.Skip(1)):0} of work)");
    }

    /// <summary>
    /// Of five sorted values the one at index 2: 9, 10, 11, 12, 40 gives 11, so a single slow round
    /// does not distort the result.
    /// </summary>
    private static double GetMedian(IEnumerable<double> values) => values.Order().ElementAt(Repeats / 2);

    /// <summary>The milliseconds that the window's thread has worked: other programs lengthen them less than the time. Only Linux tells.</summary>
    private static double GetWork() => File.Exists(WorkFile)
        ? long.Parse(File.ReadAllText(WorkFile).Split(' ')[0], CultureInfo.InvariantCulture) / 1e6
        : 0;

    /// <summary>Until everything that has changed is drawn in the window.</summary>
    private static async Task SeeFrame()
    {
        // An empty job of low priority gets its turn only after the more urgent ones in the queue,
        // layout among them.
        await Dispatcher.UIThread.InvokeAsync(() => { }, DispatcherPriority.Background);
        if (ElementComposition.GetElementVisual(ScreenManager.Instance) is { } visual)
        {
            // The window's thread is done by now, but the compositor draws on its own. Rendered
            // completes when it has drawn this batch.
            await visual.Compositor.RequestCompositionBatchCommitAsync().Rendered;
        }
    }

    /// <summary>Nobody reads a screen in less.</summary>
    private static Task Rest() => Task.Delay(500);

    /// <summary>From a club to one of its players, from him to the next club.</summary>
    private static async Task FollowLinks()
    {
        ScreenManager screens = ScreenManager.Instance;
        screens.SwitchTo<AboutScreen>();
        List<BasketballTeam> teams = BasketballDataContainer.Instance.GetSeason()?.ListTeams ?? [];
        for (int link = 0; link < Links && teams.Count > 0; link++)
        {
            // Two links share a club: 0 and 1 take the first, 2 and 3 the second. After the last
            // club it starts again with the first.
            BasketballTeam team = teams[link / 2 % teams.Count];
            if (link % 2 == 0)
            {
                screens.LoadScreen<LineupScreen>(true, new LineupArgs { TeamId = team.Id });
            }
            else
            {
                screens.LoadScreen<PlayerDetailsScreen>(true, new PlayerDetailsArgs(team.Id, team.ListPlayers[0].Id));
            }

            await SeeFrame();
            await Rest();
        }

        PrintMemory($"{Links} links deep");
    }

    /// <summary>
    /// GetTotalMemory(true) collects garbage first, so that its number is close to what is still in
    /// use. The working set is read before that.
    /// </summary>
    private static void PrintMemory(string when) =>
        Print($"{when}: {Environment.WorkingSet / MegaByte} MB, of which the game's own objects are {GC.GetTotalMemory(true) / MegaByte} MB");

    /// <summary>Through every player of the league, and some once more, in the list that shows players everywhere.</summary>
    private static async Task Scroll()
    {
        // If any of these is missing there is nothing to scroll, and no result is printed.
        if (ScreenManager.Instance.CurrentScreen is not { } screen
            || BasketballDataContainer.Instance.GetSeason() is not { } season
            || TopLevel.GetTopLevel(screen) is not { } window
            || screen.GetVisualDescendants().OfType<CardList>().FirstOrDefault() is not { } list
            || list.FindDescendantOfType<ScrollViewer>() is not { } page)
        {
            return;
        }

        GlobalPlayerProfile profile = DataContainer.Instance.GetGlobalPlayerProfile();
        List<LineupRow> players = [.. season.ListTeams.Append(season.GetFreeAgentsTeam()).SelectMany(team => team.ListPlayers.Select(
            player => LineupRow.Of(player, team, StatsDisplay.Grades, profile, LineupRow.RowButton.None, isRosterMode: false)))];
        // Repeats rows from the start up to exactly 500: 200 become 400, then 100 more are added.
        // A longer list stays whole.
        while (players.Count < LongList)
        {
            players.AddRange(players[..Math.Min(players.Count, LongList - players.Count)]);
        }

        list.ItemsSource = players;
        // The new rows are drawn before the clock starts, so that only scrolling is measured.
        await SeeFrame();
        await Rest();

        List<double> frames = [];
        TaskCompletionSource done = new();
        using Process process = Process.GetCurrentProcess();
        // Unlike GetWork, this counts all threads of the process, drawing included.
        TimeSpan work = process.TotalProcessorTime;
        Stopwatch watch = Stopwatch.StartNew();
        window.RequestAnimationFrame(Step);
        await done.Task;
        // Process keeps the values it has read, so without this the difference would not show the
        // work since.
        process.Refresh();
        work = process.TotalProcessorTime - work;
        // Milliseconds from each frame to the next, shortest first. With 239 gaps, 239 * 99 / 100
        // is index 236, which leaves two longer ones.
        double[] gaps = [.. frames.Zip(frames.Skip(1), (one, next) => next - one).Order()];
        Print($"scrolling {players.Count} players: {frames.Count / watch.Elapsed.TotalSeconds:0} frames a second, one of a hundred took {gaps[gaps.Length * 99 / 100]:0} ms or more, work for each {work.TotalMilliseconds / frames.Count:0.0} ms");

        // A request holds for one frame only, so each step asks for the next until the time is up,
        // and then lets Scroll go on.
        void Step(TimeSpan time)
        {
            frames.Add(watch.Elapsed.TotalMilliseconds);
            double end = page.Extent.Height - page.Viewport.Height;
            // Moves by frames and not by time. With an end of 1000, frame 39 stands at 975 and
            // frame 40 is back at the top. Max avoids a remainder by zero when everything fits.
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

    /// <summary>
    /// Taking a FormattableString leaves the formatting to this method, so that numbers look the
    /// same in every language.
    /// </summary>
    private static void Print(FormattableString line) => Console.WriteLine(line.ToString(CultureInfo.InvariantCulture));
}
