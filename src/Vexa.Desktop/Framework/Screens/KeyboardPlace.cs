using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.LogicalTree;
using Avalonia.VisualTree;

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

    /// <summary>Shows that the keyboard is here. Whoever has it already isn't marked anew, and so gives it away first.</summary>
    public static bool Mark(Control element)
    {
        TopLevel.GetTopLevel(element)?.FocusManager?.Focus(null);
        return element.Focus(NavigationMethod.Directional);
    }

    /// <summary>A list gives its rows the keyboard without a mark when an arrow key leads to them.</summary>
    public static void MarkRows() => InputElement.KeyDownEvent.AddClassHandler<ListBox>(
        (list, e) =>
        {
            if (e.Key is Key.Up or Key.Down or Key.Left or Key.Right or Key.PageUp or Key.PageDown or Key.Home or Key.End
                && TopLevel.GetTopLevel(list)?.FocusManager is { } keyboard
                && keyboard.GetFocusedElement() is ListBoxItem row
                && row != e.Source
                && !row.Classes.Contains(":focus-visible"))
            {
                Mark(row);
            }
        },
        handledEventsToo: true);

    /// <summary>A box of choices takes the keyboard back without a mark when its list closes.</summary>
    public static void MarkBoxes() => ComboBox.IsDropDownOpenProperty.Changed.AddClassHandler<ComboBox>(
        (box, _) =>
        {
            if (!box.IsDropDownOpen || Find(box) is not { IsMarked: true })
            {
                return;
            }

            box.DropDownClosed += Return;

            void Return(object? sender, EventArgs e)
            {
                box.DropDownClosed -= Return;
                if (box.IsFocused)
                {
                    Mark(box);
                }
            }
        });

    /// <summary>What can have the keyboard and stands nearest to a point of the page.</summary>
    public static InputElement? FindNearest(Visual page, Point point) => page.GetVisualDescendants().OfType<InputElement>()
        .Where(element => element is { Focusable: true, IsEffectivelyVisible: true, IsEffectivelyEnabled: true })
        .MinBy(element => Point.Distance(FindCenter(element, page), point));

    public static Point FindCenter(Visual element, Visual page) => element.TranslatePoint(new Rect(element.Bounds.Size).Center, page) ?? default;

    /// <returns>False when nothing is there any more that could have the keyboard.</returns>
    public bool Return() => Element.Focus(IsMarked ? NavigationMethod.Directional : NavigationMethod.Unspecified) || Element.IsFocused;

    private static List<Button> ListButtons(Control part) => [.. part.GetLogicalDescendants().OfType<Button>()];
}
