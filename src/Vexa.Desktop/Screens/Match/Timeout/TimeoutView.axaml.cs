namespace Vexa.Desktop.Screens.Match;

/// <summary>What a <see cref="TimeoutSheet"/> shows.</summary>
public sealed partial class TimeoutView : CalvornComponent
{
    public TimeoutView() => InitializeComponent();
}
