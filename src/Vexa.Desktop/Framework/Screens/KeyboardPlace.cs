using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;

namespace Vexa.Desktop.Framework;

/// <summary>Where the keyboard was. Who came there by key sees the place marked again when he returns.</summary>
public sealed record KeyboardPlace(IInputElement Element, bool IsMarked)
{
    public static KeyboardPlace? Find(Visual inWindow) =>
        TopLevel.GetTopLevel(inWindow)?.FocusManager?.GetFocusedElement() is { } element
            ? new KeyboardPlace(element, element is StyledElement control && control.Classes.Contains(":focus-visible"))
            : null;

    public void Return() => Element.Focus(IsMarked ? NavigationMethod.Directional : NavigationMethod.Unspecified);
}
