using Avalonia.Automation.Peers;
using Avalonia.Controls;

namespace Vexa.Desktop.Framework;

/// <summary>Tells a screen reader which page or dialog has opened.</summary>
internal sealed class PlacePeer(Control place, Func<string?> getName) : ControlAutomationPeer(place)
{
    protected override string? GetNameCore() => getName();

    protected override AutomationControlType GetAutomationControlTypeCore() => AutomationControlType.Group;
}
