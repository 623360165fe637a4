using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.LogicalTree;

namespace Vexa.Desktop.Framework;

/// <summary>Where the keyboard was. Who came there by key sees the place marked again when he returns.</summary>
public sealed record KeyboardPlace(IInputElement Element, bool IsMarked)
{
    public static KeyboardPlace? Find(Visual inWindow)
    {
        if (TopLevel.GetTopLevel(inWindow)?.FocusManager?.GetFocusedElement() is not { } element)
        {
            return null;
        }

        // A menu is gone when the player returns, and the button that has opened it stands there.
        Control? opener = ((element as ILogical)?.FindLogicalAncestorOfType<FlyoutPresenter>()?.Parent as Popup)?.PlacementTarget;
        return new KeyboardPlace(opener ?? element, element is StyledElement control && control.Classes.Contains(":focus-visible"));
    }

    /// <summary>
    /// Fills a part of a page anew. Who stood on one of its buttons stands on the one of the same name afterwards, or else at the same place, and
    /// can press it again.
    /// </summary>
    public static void Keep(Control part, Action fill)
    {
        KeyboardPlace? before = Find(part);
        int place = ListButtons(part).FindIndex(button => button == before?.Element);
        string? name = (before?.Element as Button)?.Name;
        fill();
        List<Button> buttons = place < 0 ? [] : ListButtons(part);
        if ((buttons.Find(button => name is not null && button.Name == name) ?? buttons.ElementAtOrDefault(place)) is { } button)
        {
            // A list scrolls to whoever gets the keyboard: to its beginning, as long as he has no place yet.
            part.UpdateLayout();
            (before! with { Element = button }).Return();
        }
    }

    public void Return() => Element.Focus(IsMarked ? NavigationMethod.Directional : NavigationMethod.Unspecified);

    private static List<Button> ListButtons(Control part) => [.. part.GetLogicalDescendants().OfType<Button>()];
}
