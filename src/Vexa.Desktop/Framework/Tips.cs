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
}
