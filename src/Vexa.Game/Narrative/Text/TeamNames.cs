namespace Vexa.Game.Narrative;

/// <summary>A team's whole name as sentences use it. A team may have only a city, or only a name.</summary>
public static class TeamNames
{
    /// <summary>"The Seattle Breakers".</summary>
    public static string NameAtStart(this SportsTeam team) => team.name.Length == 0 ? team.city : team.teamCompleteName;

    /// <summary>"the Seattle Breakers".</summary>
    public static string NameInSentence(this SportsTeam team) =>
        team.name.Length == 0 || team.city.Length == 0 ? team.NameAtStart() : team.getTeamCompleteName(true);
}
