namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="RankingRow"/>.</summary>
public sealed partial class RankingCell : GameControl
{
    public RankingCell() => InitializeComponent();
}
