namespace Vexa.Game.Sports;

/// <summary>They follow whoever wins, and rivals most of all.</summary>
public static class FanBase
{
    private const double RivalryFactor = 1.2;

    /// <summary>What a win takes of the beaten club's fans, and a defeat of one's own: one in so many.</summary>
    private const double WonOver = 20;

    private const double Lost = 22;

    public static void OnGameEnded(SportsTeam team, SportsTeam opponent, bool hasWon)
    {
        double fans = hasWon ? opponent.Popularity / WonOver : team.Popularity / Lost;
        if (team.rivalTeamId == opponent.id)
        {
            fans *= RivalryFactor;
        }

        int change = Math.Max(1, fans.TruncateToInt());
        team.AddPopularity(hasWon ? change : -change);
    }
}
