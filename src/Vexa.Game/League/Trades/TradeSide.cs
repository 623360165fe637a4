namespace Vexa.Game.League;

/// <summary>What one club gives in a trade.</summary>
public sealed class TradeSide(BasketballTeam team)
{
    public BasketballTeam Team { get; } = team;

    public List<BasketballPlayer> Players { get; } = [];

    /// <summary>Draft picks by their round, counted from 0.</summary>
    public List<int> Picks { get; } = [];

    public bool IsEmpty => Players.Count == 0 && Picks.Count == 0;

    public bool HasRoom => Players.Count < TradeTalks.MaxPlayersInTrade;

    /// <summary>The same and more, on another table.</summary>
    public TradeSide With(IEnumerable<BasketballPlayer> players, IEnumerable<int> picks)
    {
        TradeSide side = new(Team);
        side.Players.AddRange([.. Players, .. players]);
        side.Picks.AddRange([.. Picks, .. picks]);
        return side;
    }

    public void Clear()
    {
        Players.Clear();
        Picks.Clear();
    }
}
