namespace Vexa.Desktop.Widgets;

/// <summary>A stretch of the hall's wall: where nobody hangs yet, the lamp is off.</summary>
public sealed record HofRow(IReadOnlyList<HofPlayer> Players) : ListRow<HofRowCell>
{
    /// <summary>So many are side by side. The cell draws each of them.</summary>
    public const int Niches = 5;

    /// <summary>A young hall is as large as an old one.</summary>
    private const int FewestRows = 2;

    public static List<HofRow> Hang(IReadOnlyCollection<HofPlayer> members) =>
        [.. Enumerable.Range(0, Math.Max(FewestRows, (members.Count + Niches - 1) / Niches)).Select(row => new HofRow([.. members.Skip(row * Niches).Take(Niches)]))];
}
