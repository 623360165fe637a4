namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="GameSummaryRow"/>: both values and two bars that meet in the middle.</summary>
public sealed partial class GameSummaryCell : GameControl
{
    public GameSummaryCell() => InitializeComponent();
}
