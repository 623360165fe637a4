using Avalonia;
using Avalonia.Automation.Peers;
using Avalonia.Controls;
using Avalonia.Input;

namespace Vexa.Desktop.Framework;

/// <summary>Lets a click on a drawing press the button that stands beside it. The keyboard reaches the button.</summary>
internal static class DrawnButton
{
    public static void Presses(this Control drawing, Button button)
    {
        drawing.Cursor = new Cursor(StandardCursorType.Hand);
        drawing.Bind(InputElement.IsHitTestVisibleProperty, button.GetObservable(Visual.IsVisibleProperty));
        drawing.Tapped += (_, _) =>
        {
            if (button.IsEffectivelyEnabled)
            {
                new ButtonAutomationPeer(button).Invoke();
            }
        };
    }
}
