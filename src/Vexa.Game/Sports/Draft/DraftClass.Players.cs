namespace Vexa.Game.Sports;

/// <summary>A class that keeps all its prospects in one list.</summary>
public abstract class DraftClass<TPlayer> : DraftClass where TPlayer : SportsPlayer
{
    /// <summary>Those not drafted yet.</summary>
    public List<TPlayer> ListPlayers { get; set; } = [];

    public override T? GetPlayerById<T>(string playerId) where T : class => ListPlayers.Find(player => player.Id == playerId) as T;

    public override IReadOnlyList<SportsPlayer> GetProspects() => ListPlayers;

    public override void TakePlayers(List<SportsPlayer> players) => ListPlayers = [.. players.OfType<TPlayer>()];
}
