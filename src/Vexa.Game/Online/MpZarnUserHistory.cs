/*
 * Keeps an opponent's club and coach as they were at the last update, which leaves GamerTag alone,
 * so that must be set separately.
 */
namespace Vexa.Game.Online;

/// <summary>A recent online opponent.</summary>
[SavedRecord]
public class MpZarnUserHistory
{
    public string GamerTag = "";
    public string TeamCity = "";
    public string TeamName = "";
    public string TeamLogo = "";
    public string TeamColor = "";
    public string CoachName = "";

    /// <summary>Local time.</summary>
    public DateTime LastGame;

    /// <summary>He has just been played against.</summary>
    public void UpdateFromZarnUser(ZarnUser user)
    {
        // Missing values become empty text, so nothing from an earlier meeting stays behind.
        TeamCity = user.TeamCity ?? "";
        TeamName = user.TeamName ?? "";
        TeamLogo = user.TeamLogo ?? "";
        TeamColor = user.TeamColor ?? "";
        CoachName = user.Name ?? "";
        // DateTime drops the clock's offset, so compare this only with local times.
        LastGame = GameWorld.Current.Clock.GetLocalNow().DateTime;
    }
}
