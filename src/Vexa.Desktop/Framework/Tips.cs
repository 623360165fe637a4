using Avalonia.Controls;
using Avalonia.Input;

namespace Vexa.Desktop.Framework;

/// <summary>
/// Tooltips stand beside their control and never take the pointer. As windows of their own they would catch the click that is meant for the
/// control wherever the screen has no room beside it.
/// </summary>
public static class Tips
{
    public static void KeepOutOfTheWay()
    {
        InputElement.IsHitTestVisibleProperty.OverrideDefaultValue<ToolTip>(false);
        ToolTip.ToolTipOpeningEvent.AddClassHandler<Control>((control, _) =>
        {
            ToolTip.SetShouldUseOverlayLayer(control, true);
            if (!control.IsSet(ToolTip.PlacementProperty))
            {
                ToolTip.SetPlacement(control, PlacementMode.Top);
                ToolTip.SetVerticalOffset(control, 0);
            }
        });
    }

    /// <summary>Whoever comes by key has no pointer to ask what an icon means, or which key presses a button from anywhere.</summary>
    public static void NameIconsForTheKeyboard()
    {
        InputElement.GotFocusEvent.AddClassHandler<Button>((button, e) => Show(button, e.NavigationMethod is NavigationMethod.Tab or NavigationMethod.Directional));
        InputElement.LostFocusEvent.AddClassHandler<Button>((button, _) => Show(button, false));

        static void Show(Button button, bool isOpen)
        {
            if ((button is SideBarItem or { Content: null } || KeyShortcutButton.GetKey(button) is >= Key.A and <= Key.Z) && ToolTip.GetTip(button) is not null)
            {
                ToolTip.SetIsOpen(button, isOpen);
            }
        }
    }
}
