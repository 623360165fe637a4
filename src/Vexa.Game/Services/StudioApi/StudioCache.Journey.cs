/*
 * Stores the league under one key and each team's players under a key of their own, and loads them
 * through the DataSaver at every call.
 */
namespace Vexa.Game.Services;

/// <summary>The regatta as it was seen last.</summary>
public sealed partial class StudioCache
{
    public const string PrefsJourney = "PREFS_JOURNEY";
    /// <summary>
    /// Only a prefix: the players of team "7" are stored under "PREFS_JOURNEY_TEAM_7".
    /// </summary>
    public const string PrefsJourneyTeam = "PREFS_JOURNEY_TEAM_";

    public JourneyLeagueInfo? GetJourneyLeagueInfo() => DataSaver.Load<JourneyLeagueInfo>(PrefsJourney, false);

    public void SaveJourneyLeagueInfo(JourneyLeagueInfo league) => DataSaver.Save(PrefsJourney, league, false);

    public List<JourneyPlayer>? GetTeamJourneyPlayers(string teamId) => DataSaver.Load<List<JourneyPlayer>>(PrefsJourneyTeam + teamId, false);

    public void SaveJourneyPlayers(string teamId, List<JourneyPlayer> players) => DataSaver.Save(PrefsJourneyTeam + teamId, players, false);
}
