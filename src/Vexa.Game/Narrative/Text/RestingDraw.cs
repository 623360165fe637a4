namespace Vexa.Game.Narrative;

/// <summary>Draws people so that the same one doesn't turn up again at once.</summary>
internal sealed class RestingDraw
{
    private readonly Dictionary<object, int> lastDraws = [];
    private int drawsCount;

    /// <summary>A random entry, but none of the half that was drawn last.</summary>
    public T Draw<T>(IReadOnlyList<T> entries) where T : class
    {
        IEnumerable<T> worn = entries.Where(lastDraws.ContainsKey).OrderByDescending(entry => lastDraws[entry]).Take(entries.Count / 2);
        T drawn = entries.Except(worn).ToList().Sample() ?? throw new InvalidOperationException("There is nothing to draw from.");
        lastDraws[drawn] = ++drawsCount;
        return drawn;
    }
}
