using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Framework;

/// <summary>
/// The place of dialogs and sheets, over every screen. A dialog belongs to the screen that opened it: it hides with it, comes back with
/// it and goes with it. The last one opened has the keyboard until it closes.
/// </summary>
public sealed class DialogLayer : Panel
{
    /// <summary>Nobody has noticed sooner that a dialog has gone.</summary>
    private static readonly TimeSpan NoticeTime = TimeSpan.FromSeconds(0.6);

    private readonly Dictionary<Control, Opening> openings = [];
    private long? goneAt;

    /// <summary>The dialog that the last click began in.</summary>
    private Control? clicked;

    public DialogLayer()
    {
        IsVisible = false;
        ScreenManager.Instance.ScreenChanged += FollowScreens;
        AddHandler(PointerPressedEvent, OnPressed, RoutingStrategies.Tunnel);
    }

    /// <summary>Told when a dialog has opened or been answered.</summary>
    public event Action? TopChanged;

    public static DialogLayer Instance => GameWorld.Current.Single<DialogLayer>();

    /// <summary>Enter is still meant for a dialog that has just closed by itself.</summary>
    public bool IsIgnoringEnter => goneAt is { } since && GameWorld.Current.Clock.GetElapsedTime(since) < NoticeTime;

    public GameDialog? Top => Children.OfType<GameDialog>().LastOrDefault(dialog => dialog is { IsVisible: true, IsOpen: true });

    /// <summary>For a dialog that closes by itself: what the player would answer now mustn't reach the page beneath.</summary>
    public void IgnoreEnter() => goneAt = GameWorld.Current.Clock.GetTimestamp();

    internal void Open(Control dialog)
    {
        openings[dialog] = new Opening(ScreenManager.Instance.CurrentScreen, KeyboardPlace.Find(this));
        clicked = null;
        if (!Children.Contains(dialog))
        {
            Children.Add(dialog);
        }

        FollowScreens();
        TopChanged?.Invoke();
        Dispatcher.UIThread.Post(() => TakeFocus(dialog), DispatcherPriority.Loaded);
    }

    /// <summary>The dialog has answered: the keyboard goes back to where it was, while the dialog may still fade.</summary>
    internal void GiveBackFocus(Control dialog)
    {
        if (openings.GetValueOrDefault(dialog)?.FocusBefore?.Return() != true && Top is null)
        {
            // What had it has gone meanwhile, or nothing had it.
            ScreenManager.Instance.CurrentScreen?.TakeKeyboard();
        }

        TopChanged?.Invoke();
    }

    internal void Remove(Control dialog)
    {
        openings.Remove(dialog);
        Children.Remove(dialog);
        FollowScreens();
    }

    /// <summary>Whoever clicks twice on a button hasn't read yet what it has opened: the second click answers nothing.</summary>
    private void OnPressed(object? sender, PointerPressedEventArgs e)
    {
        e.Handled = e.ClickCount == 2 && clicked != Top;
        clicked = Top;
    }

    private void FollowScreens()
    {
        ScreenManager screens = ScreenManager.Instance;
        foreach ((Control dialog, Opening opening) in openings.ToArray())
        {
            dialog.IsVisible = opening.Owner == screens.CurrentScreen;
            if (opening.Owner is { } owner && !screens.Children.Contains(owner))
            {
                openings.Remove(dialog);
                Children.Remove(dialog);
            }
        }

        IsVisible = Children.Any(dialog => dialog.IsVisible);
    }

    /// <summary>The keyboard begins where the player will go on: in a field, else on the button that Enter presses.</summary>
    private void TakeFocus(Control dialog)
    {
        List<Control> controls = [.. dialog.GetVisualDescendants().OfType<Control>()
            .Where(control => control.Focusable && control.IsEffectivelyEnabled && control.IsEffectivelyVisible)];
        Control? first = controls.Find(control => control is TextBox)
            ?? controls.Find(control => control is Button { IsDefault: true })
            ?? controls.FirstOrDefault();
        if (first is not null)
        {
            bool isChosen = dialog is not GameDialog { IsUnasked: true } && (first is not Button answer || !KeyShortcutButton.IsNumbered(answer));
            new KeyboardPlace(first, isChosen && openings.GetValueOrDefault(dialog)?.FocusBefore?.IsMarked == true).Return();
        }
        else
        {
            // Its buttons come later. Until then Enter mustn't press what has opened it.
            TopLevel.GetTopLevel(this)?.FocusManager?.Focus(null);
        }

        // Typing replaces what the field holds.
        (first as TextBox)?.SelectAll();
    }

    private sealed record Opening(AbstractScreen? Owner, KeyboardPlace? FocusBefore);
}
