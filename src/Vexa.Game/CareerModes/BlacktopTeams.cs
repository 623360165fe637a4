namespace Vexa.Game.CareerModes;

/// <summary>The opponents of street games.</summary>
[NotBuiltYet]
public static class BlacktopTeams
{
    /// <summary>A team of five for one street game; nothing when nobody is there.</summary>
    public static BasketballTeam? CreateBlacktopTeam(BasketballSeason season, BasketballTeam coachTeam, int teamId) => null;
}
