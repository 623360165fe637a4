namespace Vexa.Desktop.Widgets;

/// <summary>The bars of a <see cref="GameSummaryRow"/>, which meet in the middle.</summary>
public sealed partial class DuelBar : GameControl
{
    public DuelBar() => InitializeComponent();
}
