namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="InboxRow"/>.</summary>
public sealed partial class InboxCell : CalvornComponent
{
    public InboxCell() => InitializeComponent();
}
