namespace Vexa.Desktop.Screens.Online;

/// <summary>Shows a <see cref="LeagueGameRow"/>.</summary>
public sealed partial class LeagueGameCell : GameControl
{
    public LeagueGameCell() => InitializeComponent();
}
