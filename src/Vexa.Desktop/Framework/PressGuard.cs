using Avalonia;
using Avalonia.Automation.Peers;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Framework;

/// <summary>
/// Decides which clicks and keys count: those for what the player can see and has had time to read. Answers the keys that nothing on the page wants.
/// </summary>
internal sealed class PressGuard
{
    /// <summary>In milliseconds. Whoever presses again later has meant it: he clears his inbox, or lets the weeks pass.</summary>
    private const ulong DoubleClickTime = 300;

    /// <summary>Nobody reacts sooner to what he sees: a key that comes before was meant for what stood there until now.</summary>
    public static readonly TimeSpan ReactionTime = TimeSpan.FromMilliseconds(DoubleClickTime);

    private readonly ScreenManager screens = ScreenManager.Instance;
    private readonly Control frame;
    private readonly Visual game;
    private readonly Action goBack;
    private readonly HashSet<Key> keysDown = [];
    private (AbstractScreen? Screen, GameDialog? Dialog) pressed;
    private ulong pressedAt;

    /// <summary>The last press did nothing, and neither does its end: rows and links open when the button is let go.</summary>
    private bool isKeptAway;

    /// <summary>The career has changed since the last press.</summary>
    private bool hasWorked;

    /// <summary>When another page or dialog last came to the top.</summary>
    private long turnedAt;
    private long busySince;

    /// <summary>What had the keyboard before nothing had it.</summary>
    private Control? lastPlace;

    /// <param name="frame">Hears every press in the window.</param>
    /// <param name="game">The part of it that a dialog covers.</param>
    /// <param name="goBack">What Escape does.</param>
    public PressGuard(Control frame, Visual game, Action goBack)
    {
        (this.frame, this.game, this.goBack) = (frame, game, goBack);
        frame.AddHandler(InputElement.PointerPressedEvent, OnPressComing, RoutingStrategies.Tunnel);
        frame.AddHandler(InputElement.LostFocusEvent, (_, e) => lastPlace = e.Source as Control);
        frame.AddHandler(InputElement.GotFocusEvent, (_, _) => lastPlace = null);
        frame.AddHandler(InputElement.PointerReleasedEvent, (_, e) => e.Handled |= isKeptAway && e.InitialPressMouseButton == MouseButton.Left, RoutingStrategies.Tunnel);
        BusyOverlay.Instance.PropertyChanged += OnBusyChanged;
        DialogLayer.Instance.TopChanged += OnPageTurned;
        screens.ScreenChanged += OnPageTurned;
    }

    private bool IsUnseen => GameWorld.Current.Clock.GetElapsedTime(turnedAt) < ReactionTime;

    /// <summary>Keys are caught at the window, where they arrive even when nothing has the keyboard.</summary>
    public void HearWindow(TopLevel window)
    {
        HearKeys(window);
        window.KeyDown += OnWindowKeyDown;
        (window as Window)?.Deactivated += (_, _) => keysDown.Clear();
    }

    /// <summary>What opens in a window of its own, as a menu does, has keys of which this one hears nothing.</summary>
    public void HearKeys(Interactive place)
    {
        place.AddHandler(InputElement.KeyDownEvent, OnWindowKeyComing, RoutingStrategies.Tunnel);
        place.AddHandler(InputElement.KeyUpEvent, (_, key) => keysDown.Remove(key.Key), RoutingStrategies.Tunnel);
    }

    /// <summary>
    /// A press counts only for what the player can see and has had time to read. Until the next picture is drawn, the pointer still hits what
    /// a dialog or the busy overlay covers; and the second half of a double click isn't meant for what the first has brought.
    /// </summary>
    private void OnPressComing(object? sender, PointerPressedEventArgs e)
    {
        (AbstractScreen? Screen, GameDialog? Dialog) target = (screens.CurrentScreen, DialogLayer.Instance.Top);
        bool isSecondHalf = e.ClickCount == 2 && e.Timestamp < pressedAt + DoubleClickTime;
        isKeptAway = BusyOverlay.Instance.IsVisible
            || IsCovered(e.Source)
            || (e.ClickCount > 1 && target != pressed)
            || ((isSecondHalf || IsUnseen) && ActsOnce(e.Source))
            || (isSecondHalf && hasWorked);
        e.Handled |= isKeptAway;
        (pressed, pressedAt, hasWorked) = (target, e.Timestamp, false);
    }

    /// <summary>What comes unasked lets a press through that was meant for the page.</summary>
    private bool IsCovered(object? source) => DialogLayer.Instance.Top is { IsUnasked: false } && source is Visual control && game.IsVisualAncestorOf(control);

    /// <summary>After an answer, a refusal or a deletion the next one stands in its place, and nobody has read it yet.</summary>
    private static bool ActsOnce(object? source) =>
        (source as Visual)?.FindAncestorOfType<Button>(true) is { } button && (button.Classes.Contains("answer") || button.Classes.Contains("once"));

    /// <summary>
    /// A held key leads back, presses and opens only once: what its first press has brought, nobody has read yet. It still writes, and walks
    /// through a list.
    /// </summary>
    private void OnWindowKeyComing(object? sender, KeyEventArgs e)
    {
        bool isHeld = !keysDown.Add(e.Key);
        bool isPress = e.Key is Key.Enter or Key.Space or (>= Key.D0 and <= Key.D9) && !IsWritten(e);
        e.Handled |= BusyOverlay.Instance.IsVisible
            || (isHeld && (isPress || e.Key == Key.Escape))
            || (isPress && IsUnseen)
            || (e.Key == Key.Enter && DialogLayer.Instance.IsIgnoringEnter)
            || IsUnchosen(e)
            || WalksOn(e);
        if (e is { Key: Key.Enter, Handled: false, Source: CheckBox or ToggleSwitch })
        {
            // Space ticks a box. Whoever has ticked it and then presses Enter wants to go on.
            OnWindowKeyDown(sender, e);
        }
    }

    /// <summary>
    /// Where the game has put the keyboard on one of several answers, or into a question that nobody has asked for, the player has chosen
    /// nothing yet: Enter and the space bar press only what the Tab key has walked to. Its first step marks where the keyboard is.
    /// </summary>
    private static bool IsUnchosen(KeyEventArgs e)
    {
        if (e.Handled
            || e.Source is not Button { IsDefault: false } answer
            || answer.Classes.Contains(":focus-visible")
            || !(KeyShortcutButton.IsNumbered(answer) || answer.FindAncestorOfType<GameDialog>() is { IsUnasked: true }))
        {
            return false;
        }

        if (e.Key == Key.Tab)
        {
            return KeyboardPlace.Mark(answer);
        }

        return e.Key is Key.Enter or Key.Space;
    }

    /// <summary>
    /// A button that has done all it can goes out, or away, and takes the keyboard with it. The next step goes on from there, or begins the page.
    /// </summary>
    private bool WalksOn(KeyEventArgs e)
    {
        if (e.Handled || e.Key != Key.Tab || TopLevel.GetTopLevel(frame)?.FocusManager is not { } keyboard || keyboard.GetFocusedElement() is not null)
        {
            return false;
        }

        GameDialog? dialog = DialogLayer.Instance.Top;
        if (lastPlace is { } left && TopLevel.GetTopLevel(left) is not null && dialog?.IsVisualAncestorOf(left) != false)
        {
            NavigationDirection way = e.KeyModifiers.HasFlag(KeyModifiers.Shift) ? NavigationDirection.Previous : NavigationDirection.Next;
            return keyboard.FindNextElement(way, new FindNextElementOptions { FocusedElement = left })?.Focus(NavigationMethod.Tab) == true;
        }

        if (dialog is not null)
        {
            // What it covers is out of reach, even if there is only something to read.
            FocusManager.FindFirstFocusableElement(dialog)?.Focus(NavigationMethod.Tab);
            return true;
        }

        screens.CurrentScreen?.Focus();
        return false;
    }

    /// <summary>In a field every key writes, Enter where a text may have several lines.</summary>
    private static bool IsWritten(KeyEventArgs e) => e.Source is TextBox field && (e.Key != Key.Enter || field.AcceptsReturn);

    private void OnWindowKeyDown(object? sender, KeyEventArgs e)
    {
        if (e.Key == Key.Escape && !e.Handled)
        {
            e.Handled = true;
            goBack();
        }
        else if (e.Key == Key.Enter && !e.Handled)
        {
            e.Handled = true;
            PressDefaultButton();
        }
        else if (e.Key is Key.PageUp or Key.PageDown && !e.Handled)
        {
            e.Handled = true;
            TurnPage(e.Key == Key.PageDown);
        }
    }

    /// <summary>Where there is nothing to walk to, as in a long text, the rest is still to be read.</summary>
    private static void TurnPage(bool isOn)
    {
        ScrollViewer? text = FindAsked()?.GetVisualDescendants().OfType<ScrollViewer>()
            .Where(part => part.IsEffectivelyVisible && part.Extent.Height > part.Viewport.Height + 1)
            .MaxBy(part => part.Bounds.Width * part.Bounds.Height);
        if (isOn)
        {
            text?.PageDown();
        }
        else
        {
            text?.PageUp();
        }
    }

    private static Control? FindAsked() => DialogLayer.Instance.IsVisible ? DialogLayer.Instance.Top : ScreenManager.Instance.CurrentScreen;

    /// <summary>
    /// Enter is meant for the dialog on top: left alone, the default buttons beneath it would hear it first. While an answered dialog fades,
    /// it is meant for nothing.
    /// </summary>
    private static void PressDefaultButton()
    {
        if (FindAsked()?.GetVisualDescendants().OfType<Button>().FirstOrDefault(button => button is { IsDefault: true, IsEffectivelyVisible: true, IsEffectivelyEnabled: true }) is { } button)
        {
            new ButtonAutomationPeer(button).Invoke();
        }
    }

    private void OnPageTurned() => turnedAt = GameWorld.Current.Clock.GetTimestamp();

    private void OnBusyChanged(object? sender, AvaloniaPropertyChangedEventArgs e)
    {
        if (e.Property != Visual.IsVisibleProperty)
        {
            return;
        }

        hasWorked = true;
        if (BusyOverlay.Instance.IsVisible)
        {
            busySince = GameWorld.Current.Clock.GetTimestamp();
        }
        else if (turnedAt >= busySince)
        {
            // What has opened beneath the overlay can only be used now.
            OnPageTurned();
        }
    }
}
