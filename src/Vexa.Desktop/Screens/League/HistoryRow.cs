namespace Vexa.Desktop.Screens.League;

/// <summary>The banners that hang side by side from one beam.</summary>
public sealed record HistoryRow(IReadOnlyList<HistoryYear> Years) : ListRow<HistoryCell>
{
    public const int Hooks = 4;
}
