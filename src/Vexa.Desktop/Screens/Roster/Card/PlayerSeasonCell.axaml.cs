namespace Vexa.Desktop.Screens.Roster;

/// <summary>Shows a <see cref="PlayerSeasonRow"/>.</summary>
public sealed partial class PlayerSeasonCell : GameControl
{
    public PlayerSeasonCell() => InitializeComponent();
}
