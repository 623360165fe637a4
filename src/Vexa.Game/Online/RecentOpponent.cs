namespace Vexa.Game.Online;

/// <summary>A recent online opponent.</summary>
[SavedRecord]
[SavedName("MpZarnUserHistory")]
public class RecentOpponent
{
    public string GamerTag = "";
    public string TeamCity = "";
    public string TeamName = "";
    public string TeamLogo = "";
    public string TeamColor = "";
    public string CoachName = "";

    /// <summary>By which his face is known.</summary>
    public string UserId = "";

    /// <summary>Local time.</summary>
    public DateTime LastGame;

    /// <summary>His club without its players, with him as its coach.</summary>
    public BasketballTeam CreateFakeTeam() => new(TeamCity, TeamName, TeamColor) { Logo = TeamLogo, Id = UserId, CoachName = CoachName };

    /// <summary>He has just been played against, or looked up.</summary>
    public void UpdateFromUser(StudioUser user)
    {
        TeamCity = user.TeamCity ?? "";
        TeamName = user.TeamName ?? "";
        TeamLogo = user.TeamLogo ?? "";
        TeamColor = user.TeamColor ?? "";
        CoachName = user.Name ?? "";
        UserId = user.Id ?? "";
        LastGame = GameWorld.Current.Clock.GetLocalNow().DateTime;
    }
}
