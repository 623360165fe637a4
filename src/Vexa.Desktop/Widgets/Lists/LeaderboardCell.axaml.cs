namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="LeaderboardRow"/>.</summary>
public sealed partial class LeaderboardCell : GameControl
{
    public LeaderboardCell() => InitializeComponent();
}
