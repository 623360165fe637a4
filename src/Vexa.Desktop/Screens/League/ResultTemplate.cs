using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Templates;
using Avalonia.Data;

namespace Vexa.Desktop.Screens.League;

/// <summary>Shows results in rows that are kept when a search finds fewer: to make them again would take longer than the search.</summary>
public sealed class ResultTemplate : IRecyclingDataTemplate
{
    private readonly List<LineupCell> cells = [];

    public bool Match(object? data) => data is SearchResult;

    public Control? Build(object? param) => Build(param, null);

    public Control? Build(object? data, Control? existing) => existing ?? cells.Find(cell => cell.Parent is null) ?? Create();

    private LineupCell Create()
    {
        LineupCell cell = new();
        cell.Bind(StyledElement.DataContextProperty, CompiledBinding.Create((SearchResult result) => result.Row));
        cells.Add(cell);
        return cell;
    }
}
