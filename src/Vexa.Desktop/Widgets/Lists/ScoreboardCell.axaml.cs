namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="ScoreboardRow"/>.</summary>
public sealed partial class ScoreboardCell : GameControl
{
    public ScoreboardCell() => InitializeComponent();
}
