using Avalonia.Controls;
using Avalonia.Controls.Templates;

namespace Vexa.Desktop.Widgets;

/// <summary>Gives every <see cref="ListRow"/> its cell. A list that scrolls fills the cells it has instead of making new ones.</summary>
public sealed class ListRowTemplate : IRecyclingDataTemplate
{
    public bool Match(object? data) => data is ListRow;

    public Control? Build(object? param) => Build(param, null);

    public Control? Build(object? data, Control? existing) => (data as ListRow)?.GetCell(existing);
}
