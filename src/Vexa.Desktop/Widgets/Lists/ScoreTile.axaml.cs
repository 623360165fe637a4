namespace Vexa.Desktop.Widgets;

/// <summary>A team's points, in its colour.</summary>
public sealed partial class ScoreTile : GameControl
{
    public ScoreTile() => InitializeComponent();
}
