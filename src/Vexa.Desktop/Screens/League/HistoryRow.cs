namespace Vexa.Desktop.Screens.League;

/// <summary>The banners that hang side by side from one beam.</summary>
public sealed record HistoryRow(IReadOnlyList<HistoryYear> Years) : ListRow<HistoryCell>
{
    /// <summary>The cell draws each of them.</summary>
    public const int Hooks = 4;
}
