namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="TeamMatchupRow"/>.</summary>
public sealed partial class TeamMatchupCell : GameControl
{
    public TeamMatchupCell() => InitializeComponent();
}
