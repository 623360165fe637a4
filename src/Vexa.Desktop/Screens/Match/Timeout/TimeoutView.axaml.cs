namespace Vexa.Desktop.Screens.Match;

/// <summary>What a <see cref="TimeoutSheet"/> shows.</summary>
public sealed partial class TimeoutView : GameControl
{
    public TimeoutView() => InitializeComponent();
}
