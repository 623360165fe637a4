using Avalonia.Automation.Peers;
using Avalonia.Controls;

namespace Vexa.Desktop.Framework;

/// <summary>A button with more than a word on it, such as a whole row. A screen reader says all of it.</summary>
public class WrittenButton : Button
{
    protected override Type StyleKeyOverride => typeof(Button);

    protected override AutomationPeer OnCreateAutomationPeer() => new WrittenPeer(this);

    private sealed class WrittenPeer(Button button) : ButtonAutomationPeer(button)
    {
        protected override string GetNameCore() => WrittenWords.ReadRow(Owner);
    }
}
