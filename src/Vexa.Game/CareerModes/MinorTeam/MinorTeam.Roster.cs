/*
 * Implements the roster operations of the base class on the single list ListPlayers, and moves
 * players between it and the big team. A player sent down leaves one list and enters the other in
 * the same call.
 */
namespace Vexa.Game.CareerModes;

/// <summary>A minor team that keeps all its players in one list.</summary>
public abstract class MinorTeam<TPlayer> : MinorTeam where TPlayer : SportsPlayer
{
    public List<TPlayer> ListPlayers { get; private set; } = [];

    protected MinorTeam()
    {
    }

    protected MinorTeam(string name, string color) : base(name, color)
    {
    }

    /// <summary>
    /// Builds a new list, so callers can remove players while looping over it without disturbing
    /// the roster.
    /// </summary>
    public override List<T> GetListPlayers<T>() => [.. ListPlayers.OfType<T>()];

    /// <summary>
    /// Null when the id is unknown or the player found is not a T.
    /// </summary>
    public override T? GetPlayerById<T>(string? playerId) where T : class => ListPlayers.Find(player => player.Id == playerId) as T;

    public override double GetCurrentPayroll() => ListPlayers.Sum(player => player.CurrentContract?.Money ?? 0);

    /// <summary>
    /// Matches by Id, so a different instance of the same player is removed too.
    /// </summary>
    public override void RemoveGivenPlayers<T>(List<T> listFreeAgentPlayers) =>
        ListPlayers.RemoveAll(player => listFreeAgentPlayers.Exists(removed => removed.Id == player.Id));

    public override void UpgradeTeamAfterSeason(bool isPreseason)
    {
        // Must come first: at a year's end it marks the contracts of kept players before each
        // player is updated.
        base.UpgradeTeamAfterSeason(isPreseason);
        ListPlayers.ForEach(player => player.UpdatePlayerAfterSeason(isPreseason));
    }

    public override void ChangeTeamInCareerMode(SportsTeam newTeam)
    {
        base.ChangeTeamInCareerMode(newTeam);
        ListPlayers.Clear();
    }

    /// <summary>Sends him down.</summary>
    public void AddPlayerToMinorTeam(SportsTeam selectedTeam, TPlayer selectedPlayer)
    {
        if (selectedTeam.HasPlayer(selectedPlayer))
        {
            selectedPlayer.ListOfferedContract.Clear();
            selectedTeam.RemoveGivenPlayers([selectedPlayer]);
            ListPlayers.Add(selectedPlayer);
        }
    }

    public void RecallPlayerFromMinorTeam(SportsTeam selectedTeam, TPlayer selectedPlayer)
    {
        // Remove answers false for someone not on this roster, and then the big team is left
        // untouched.
        if (ListPlayers.Remove(selectedPlayer))
        {
            selectedTeam.Welcome(selectedPlayer);
        }
    }
}
