namespace Vexa.Game.League;

/// <summary>Where a player is found.</summary>
public enum PlayerPlace
{
    Team,
    FreeAgents,

    /// <summary>The coach's own.</summary>
    MinorTeam,

    HallOfFame,
    Cup,
    HighSchoolCup,
}
