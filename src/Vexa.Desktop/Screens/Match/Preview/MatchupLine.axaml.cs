namespace Vexa.Desktop.Screens.Match;

/// <summary>What two teams do in a season, side by side, over bars that take the whole width.</summary>
public sealed partial class MatchupLine : GameControl
{
    public MatchupLine() => InitializeComponent();
}
