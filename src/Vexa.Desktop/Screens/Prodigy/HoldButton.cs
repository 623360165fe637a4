using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>A button that goes on while it is held.</summary>
public sealed class HoldButton : RepeatButton
{
    public HoldButton() => (Delay, Interval) = (450, 110);

    protected override Type StyleKeyOverride => typeof(Button);
}
