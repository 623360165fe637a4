namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="HofRow"/>. A player who is chosen raises <see cref="RowList.RowOpenedEvent"/> with his record.</summary>
public sealed partial class HofRowCell : GameControl
{
    public HofRowCell() => InitializeComponent();
}
