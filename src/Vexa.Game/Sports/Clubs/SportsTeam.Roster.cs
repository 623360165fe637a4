namespace Vexa.Game.Sports;

/// <summary>A club that keeps all its players in one list.</summary>
public abstract class SportsTeam<TPlayer> : SportsTeam where TPlayer : SportsPlayer
{
    public List<TPlayer> ListPlayers { get; protected set; } = [];

    /// <summary>Nobody joins twice.</summary>
    public override void AddNewPlayer(SportsPlayer newPlayer, bool reorganizePitchingStaff)
    {
        if (newPlayer is TPlayer player && !HasPlayer(player))
        {
            ListPlayers.Add(player);
        }
    }

    public override void RemoveGivenPlayers<T>(List<T> listFreeAgentPlayers) =>
        ListPlayers.RemoveAll(player => listFreeAgentPlayers.Exists(given => given.Equals(player)));

    public override void SortPlayers(Func<SportsPlayer, double> key) => ListPlayers = [.. ListPlayers.OrderBy(player => key(player))];

    protected override IReadOnlyList<SportsPlayer> GetRoster() => ListPlayers;
}
