namespace Vexa.Game.Services;

/// <summary>The regatta as it was seen last.</summary>
public sealed partial class StudioCache
{
    public const string PREFS_JOURNEY = nameof(PREFS_JOURNEY);
    public const string PREFS_JOURNEY_TEAM_ = nameof(PREFS_JOURNEY_TEAM_);

    public JourneyLeagueInfo? GetJourneyLeagueInfo() => DataSaver.Load<JourneyLeagueInfo>(PREFS_JOURNEY, false);

    public void SaveJourneyLeagueInfo(JourneyLeagueInfo league) => DataSaver.Save(PREFS_JOURNEY, league, false);

    public List<JourneyPlayer>? GetTeamJourneyPlayers(string teamId) => DataSaver.Load<List<JourneyPlayer>>(PREFS_JOURNEY_TEAM_ + teamId, false);

    public void SaveJourneyPlayers(string teamId, List<JourneyPlayer> players) => DataSaver.Save(PREFS_JOURNEY_TEAM_ + teamId, players, false);
}
