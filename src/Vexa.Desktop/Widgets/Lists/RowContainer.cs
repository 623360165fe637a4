using Avalonia.Automation.Peers;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>A row of a <see cref="RowList"/>. A screen reader says what is written in it.</summary>
internal sealed class RowContainer : ListBoxItem
{
    protected override Type StyleKeyOverride => typeof(ListBoxItem);

    protected override AutomationPeer OnCreateAutomationPeer() => new RowPeer(this);

    private sealed class RowPeer(RowContainer row) : ListItemAutomationPeer(row)
    {
        protected override string GetNameCore() => WrittenWords.ReadRow(Owner);
    }
}
