namespace Vexa.Game.Basketball;

/// <summary>Every strategy that a team can choose.</summary>
public sealed class BasketballGameStrategies
{
    public List<BasketballGameStrategy> ListStrategies = [];

    // A match looks strategies up thousands of times: by id, with the side's fallback in the last place.
    private BasketballGameStrategy?[]? offense;
    private BasketballGameStrategy?[]? defense;

    /// <summary>An unknown id gives the side's first strategy; a side without any gives nothing.</summary>
    public BasketballGameStrategy? GetStrategyById(int id, bool isOffense)
    {
        BasketballGameStrategy?[] side = isOffense ? offense ??= Index(true) : defense ??= Index(false);
        return side[Math.Min((uint)id, (uint)side.Length - 1)];
    }

    /// <summary>The plans of attack against which a defence works best.</summary>
    public List<BasketballGameStrategy> ListStopped(BasketballGameStrategy defense) => ListStrategies.FindAll(defense.IsMadeFor);

    private BasketballGameStrategy?[] Index(bool isOffense)
    {
        List<BasketballGameStrategy> side = ListStrategies.FindAll(strategy => strategy.IsOffense == isOffense);
        int lastId = side.Count == 0 ? -1 : side.Max(strategy => strategy.Id);
        return [.. Enumerable.Range(0, lastId + 2).Select(id => side.Find(strategy => strategy.Id == id) ?? side.FirstOrDefault())];
    }
}
