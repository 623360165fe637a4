using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Framework;

/// <summary>The place of dialogs and sheets, over every screen. The last one opened gets the keyboard until it closes.</summary>
public sealed class DialogLayer : Panel
{
    private readonly Dictionary<Control, IInputElement?> focusBefore = [];

    public DialogLayer() => IsVisible = false;

    /// <summary>Told when the first dialog opens and when the last one closes.</summary>
    public event Action? Changed;

    public static DialogLayer Instance => GameWorld.Current.Single<DialogLayer>();

    public IDialog? Top => Children.OfType<IDialog>().LastOrDefault(dialog => dialog.IsOpen);

    internal void Open(Control dialog)
    {
        if (!Children.Contains(dialog))
        {
            focusBefore[dialog] = TopLevel.GetTopLevel(this)?.FocusManager?.GetFocusedElement();
            Children.Add(dialog);
        }

        IsVisible = true;
        Changed?.Invoke();
        Dispatcher.UIThread.Post(() => TakeFocus(dialog), DispatcherPriority.Loaded);
    }

    /// <summary>The dialog has answered: the keyboard goes back to where it was, while the dialog may still fade.</summary>
    internal void GiveBackFocus(Control dialog)
    {
        Changed?.Invoke();
        if (focusBefore.Remove(dialog, out IInputElement? before))
        {
            before?.Focus();
        }
    }

    internal void Remove(Control dialog)
    {
        Children.Remove(dialog);
        IsVisible = Children.Count > 0;
    }

    /// <summary>The keyboard begins where the player will go on: in a field, else on the button that Enter presses.</summary>
    private static void TakeFocus(Control dialog)
    {
        List<Control> controls = [.. dialog.GetVisualDescendants().OfType<Control>()
            .Where(control => control.Focusable && control.IsEffectivelyEnabled && control.IsEffectivelyVisible)];
        Control? first = controls.Find(control => control is TextBox)
            ?? controls.Find(control => control is Button { IsDefault: true })
            ?? controls.FirstOrDefault();
        first?.Focus();
    }
}
