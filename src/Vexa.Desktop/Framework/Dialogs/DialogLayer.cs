using Avalonia.Controls;
using Avalonia.Input;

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
}
