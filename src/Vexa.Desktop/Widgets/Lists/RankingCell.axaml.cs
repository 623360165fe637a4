namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="RankingRow"/>.</summary>
public sealed partial class RankingCell : CalvornComponent
{
    public RankingCell() => InitializeComponent();
}
