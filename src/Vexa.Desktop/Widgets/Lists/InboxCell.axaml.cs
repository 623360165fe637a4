namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="InboxRow"/>.</summary>
public sealed partial class InboxCell : GameControl
{
    public InboxCell() => InitializeComponent();
}
