namespace Vexa.Game.CareerModes;

/// <summary>The year of the coach's high school, played as a cup.</summary>
[SavedRecord]
public class HighSchoolSeason : BasketWorldCup
{
    public string? CoachTeamId;
    public CoachHighSchoolTeam? CoachHighSchoolTeam;
    public List<BasketballPlayer> ListFreeAgents = [];
    public List<HighSchoolPlayer> ListFreeAgentsHighSchoolData = [];

    /// <summary>Graduates who wait for a draft class.</summary>
    public List<BasketballPlayer> ListPlayersGoingToUniversity = [];

    /// <summary>The newspaper of the last finished year.</summary>
    public string? SeasonEndResultTitle;

    public string? SeasonEndResultText;
    public string? SeasonEndMiscNewsTitle;
    public string? SeasonEndMiscNewsText;

    public override bool IsWorldCup() => false;
}
