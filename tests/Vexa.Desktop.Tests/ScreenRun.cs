using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Headless;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests;

/// <summary>The game's window with a sample career, for tests that open screens in it.</summary>
public sealed class ScreenRun : IDisposable
{
    private static readonly Key[] Ways = [Key.Tab, Key.Down, Key.Right, Key.Up, Key.Left];

    /// <summary>Looking through the whole screen takes longer than a few steps on it.</summary>
    private const int StepsBetweenLooks = 10;
    private const int MostWalks = 3;

    /// <summary>So many pixels beside the last one, a click is a click of its own.</summary>
    private const double OutsideDoubleClick = 3;

    private readonly DesktopWorld world;
    private bool isBesideCenter;

    private ScreenRun(CultureInfo? language = null)
    {
        world = new DesktopWorld(language: language);
        Window = new MainWindow();
    }

    public MainWindow Window { get; }

    public NoonClock Clock => world.Clock;

    /// <summary>An open dialog has the keyboard.</summary>
    public bool IsKeyboardReady => DialogLayer.Instance.Top is not { } dialog || (Window.FocusManager?.GetFocusedElement() is Visual focused && dialog.IsVisualAncestorOf(focused));

    /// <summary>As a new player starts the game.</summary>
    public static ScreenRun BeginWithoutCareer()
    {
        ScreenRun run = new();
        run.Window.Show();
        return run;
    }

    public static async Task<ScreenRun> Begin(SeasonConfig? config = null, CultureInfo? language = null)
    {
        ScreenRun run = new(language);
        await SampleCareer.Found(config);
        run.Window.Show();
        return run;
    }

    /// <summary>Those that can be seen there.</summary>
    public static List<Button> FindButtons(Control place) => [.. place.GetVisualDescendants().OfType<Button>().Where(button => button.IsEffectivelyVisible)];

    /// <summary>With what <see cref="SampleArgs"/> prepares for it.</summary>
    public TScreen Open<TScreen>() where TScreen : AbstractScreen => (TScreen)Open(typeof(TScreen));

    public AbstractScreen Open(Type screen)
    {
        ScreenManager.Instance.SwitchTo<SampleScreen>();
        return Load(screen, SampleArgs.For(screen));
    }

    /// <summary>In the career as the test has it.</summary>
    public TScreen Open<TScreen>(INavigationArgs? args) where TScreen : AbstractScreen
    {
        ScreenManager.Instance.SwitchTo<SampleScreen>();
        return (TScreen)Load(typeof(TScreen), args);
    }

    private AbstractScreen Load(Type screen, INavigationArgs? args)
    {
        ScreenManager.Instance.LoadScreen(screen, true, args);
        Settle();
        return ScreenManager.Instance.CurrentScreen!;
    }

    public void Settle()
    {
        Dispatcher.UIThread.RunJobs();
        Window.UpdateLayout();
        Dispatcher.UIThread.RunJobs();
    }

    /// <summary>Presses the button of that name on the top screen, as soon as it is there.</summary>
    public async Task Press(string name)
    {
        Settle();
        Button? button = null;
        await WaitUntil(() => (button = ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<Button>().SingleOrDefault(found => found.Name == name && found.IsEffectivelyVisible)) is not null);
        await Click(button!);
    }

    /// <summary>Presses Enter as soon as the window takes it, and an open dialog has the keyboard.</summary>
    public async Task PressEnter()
    {
        await Rest();
        await WaitUntil(() => IsKeyboardReady);
        PressKey(Key.Enter);
    }

    public Task Click(Control control)
    {
        ClickAtOnce(control);
        return Rest();
    }

    /// <summary>A click after which no time passes. It is never taken for the second half of a double click: a player would have looked first.</summary>
    public void ClickAtOnce(Control control)
    {
        Look();
        isBesideCenter = !isBesideCenter;
        Point place = FindCenter(control) + new Vector(isBesideCenter ? OutsideDoubleClick : 0, 0);
        Window.MouseMove(place);
        Window.MouseDown(place, MouseButton.Left);
        Window.MouseUp(place, MouseButton.Left);
    }

    /// <summary>The second click of a double click, or the next. The window would take it for a click of its own when the machine was busy since the first.</summary>
    public void ClickAgain(Point place, int count = 2)
    {
        Settle();
        Click((Interactive)Window.InputHitTest(place)!, place, count);
    }

    /// <summary>A click on what the pointer still hits, although something may have covered it since the last picture was drawn.</summary>
    /// <param name="target">What is hit.</param>
    /// <param name="count">Of quick clicks at this place.</param>
    /// <param name="time">In milliseconds; without it the click follows at once.</param>
    public void ClickOn(Control target, int count = 1, ulong time = 0) => Click(target, FindCenter(target), count, time);

    private void Click(Interactive target, Point place, int count, ulong time = 0)
    {
        using Pointer mouse = new(Pointer.GetNextFreeId(), PointerType.Mouse, isPrimary: true);
        PointerPointProperties pressed = new(RawInputModifiers.LeftMouseButton, PointerUpdateKind.LeftButtonPressed);
        target.RaiseEvent(new PointerPressedEventArgs(target, mouse, Window, place, time, pressed, KeyModifiers.None, count));
        PointerPointProperties released = new(RawInputModifiers.None, PointerUpdateKind.LeftButtonReleased);
        target.RaiseEvent(new PointerReleasedEventArgs(target, mouse, Window, place, time, released, KeyModifiers.None, MouseButton.Left));
        Settle();
    }

    public void ClickAgain(Control control) => ClickAgain(FindCenter(control));

    /// <summary>A key that is meant for what can be seen.</summary>
    public void PressKey(Key key)
    {
        Look();
        Window.KeyPress(key, RawInputModifiers.None, PhysicalKey.None, null);
        Window.KeyRelease(key, RawInputModifiers.None, PhysicalKey.None, null);
        Settle();
    }

    /// <summary>As long as a player takes to see a new page.</summary>
    public void Look()
    {
        Settle();
        Clock.Advance(PressGuard.ReactionTime);
    }

    /// <summary>Until the window takes clicks again.</summary>
    public async Task Rest()
    {
        await Task.Delay(1);
        Settle();
        await WaitUntil(() => !BusyOverlay.Instance.IsVisible);
    }

    public async Task<T> WaitFor<T>() where T : AbstractScreen
    {
        await WaitUntil(() => ScreenManager.Instance.CurrentScreen is T);
        return (T)ScreenManager.Instance.CurrentScreen!;
    }

    public Task WaitUntil(Func<bool> isReached) => Wait.Until(isReached, Settle);

    /// <summary>What can be used on the screen but never gets the keyboard, however one walks there.</summary>
    public List<string> FindUnreachable(AbstractScreen screen)
    {
        // What appears during the walk would be walked past.
        HearStudio();
        HashSet<Control> reached = [];
        Queue<Control> open = new();
        Visit(screen.GetVisualDescendants().OfType<Control>().FirstOrDefault(control => IsUsable(control)));
        if (Walk() is { } exit)
        {
            return [exit];
        }

        for (int again = 0; again < MostWalks && ListMissing().Count > 0; again++)
        {
            // Walking through a list may have shown and hidden other controls, and on a busy machine some come during the walk: once more, with the lists first.
            reached.Where(IsUsable).OrderBy(control => control is not ListBoxItem).ToList().ForEach(open.Enqueue);
            Walk();
        }

        return ListMissing();

        List<string> ListMissing() => [.. screen.GetVisualDescendants().OfType<Control>().Where(IsUsable).Except(reached).Select(Describe)];

        string? Walk()
        {
            for (int step = 0; open.TryDequeue(out Control? from); step++)
            {
                if (step % StepsBetweenLooks == 0 && ListMissing().Count == 0)
                {
                    break;
                }

                foreach (Key way in Ways)
                {
                    from.Focus(NavigationMethod.Directional);
                    Step(way);
                    if (ScreenManager.Instance.CurrentScreen != screen)
                    {
                        return $"{Describe(from)} leaves the screen at the key {way}";
                    }

                    Visit(Window.FocusManager?.GetFocusedElement() as Control);
                }
            }

            return null;
        }

        void Visit(Control? control)
        {
            if (control is not null && reached.Add(control))
            {
                open.Enqueue(control);
            }
        }
    }

    /// <summary>Where the Tab key leads, and with Shift never back.</summary>
    public List<string> FindOneWay(AbstractScreen screen)
    {
        return [.. Walk(KeyModifiers.None).Except(Walk(KeyModifiers.Shift)).Select(Describe)];

        List<Control> Walk(KeyModifiers modifiers)
        {
            List<Control> stops = [];
            screen.Focus();
            for (Step(Key.Tab, modifiers); Window.FocusManager?.GetFocusedElement() is Control stop && !stops.Contains(stop); Step(Key.Tab, modifiers))
            {
                stops.Add(stop);
            }

            return stops;
        }
    }

    public void Dispose()
    {
        // What the studio still answers would be stored in the next test's world, or in the player's own.
        HearStudio();
        Window.Close();
        world.Dispose();
    }

    /// <summary>Faster than the keyboard of the headless window, which draws a picture after each key.</summary>
    private void Step(Key key, KeyModifiers modifiers = KeyModifiers.None)
    {
        foreach (RoutedEvent<KeyEventArgs> what in (RoutedEvent<KeyEventArgs>[])[InputElement.KeyDownEvent, InputElement.KeyUpEvent])
        {
            (Window.FocusManager?.GetFocusedElement() ?? Window).RaiseEvent(new KeyEventArgs { RoutedEvent = what, Key = key, KeyModifiers = modifiers });
            Dispatcher.UIThread.RunJobs();
            if (StudioConnection.Instance.IsAsking)
            {
                // A letter that is walked over opens, and asks for its writer.
                HearStudio();
            }
        }
    }

    private Point FindCenter(Control control) => control.TranslatePoint(new Point(control.Bounds.Width / 2, control.Bounds.Height / 2), Window)!.Value;

    /// <summary>Until the studio has answered everything.</summary>
    internal static void HearStudio()
    {
        for (int rest = 0; rest < 3; rest = StudioConnection.Instance.IsAsking ? 0 : rest + 1)
        {
            Thread.Sleep(1);
            Dispatcher.UIThread.RunJobs();
        }
    }

    private static bool IsUsable(Control control) =>
        control is Button or TextBox or ComboBox or Slider or ListBoxItem or TabItem
        && control.IsEffectivelyVisible
        && control.IsEffectivelyEnabled
        && control.TemplatedParent is not (ScrollBar or Slider or TextBox);

    private static string Describe(Control control) =>
        $"{control.GetType().Name} {control.Name} {(control as ContentControl)?.Content}".TrimEnd();
}
