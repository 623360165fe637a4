namespace Vexa.Game.Services;

/// <summary>The player's leagues as they were loaded last.</summary>
public sealed partial class StudioCache
{
    private IReadOnlyList<MpCustomLeague>? listCustomLeagues;

    public void StoreCustomLeagues(IReadOnlyList<MpCustomLeague> leagues) => listCustomLeagues = leagues;

    public MpCustomLeague? GetCustomLeagueById(string id) => listCustomLeagues?.FirstOrDefault(league => league.LeagueId == id);
}
