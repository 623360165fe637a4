namespace Vexa.Desktop.Screens.Online;

/// <summary>Shows a <see cref="LeagueGameRow"/>.</summary>
public sealed partial class LeagueGameCell : CalvornComponent
{
    public LeagueGameCell() => InitializeComponent();
}
