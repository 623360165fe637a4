namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="RungRow"/>.</summary>
public sealed partial class RungCell : GameControl
{
    public RungCell() => InitializeComponent();
}
