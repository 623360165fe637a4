namespace Vexa.Game.Sports;

/// <summary>They follow whoever wins, and rivals most of all.</summary>
public static class FanBase
{
    /// <summary>Whoever is asked to stay knows the club, and doesn't count its fans.</summary>
    public const int AppealOfHome = 25;

    private const double RivalryFactor = 1.2;

    /// <summary>One in so many of the beaten club's fans.</summary>
    private const double WonOver = 20;

    /// <summary>A club, on average.</summary>
    private const double Balanced = 100;

    /// <summary>The fans who make one free agent more in a hundred sign with their club.</summary>
    private const int FansOfASignature = 4;

    private const int MostAppeal = 50;

    /// <summary>By how many of a hundred it makes a player likelier to come to their club.</summary>
    public static int GetAppeal(int fans) => Math.Clamp(fans / FansOfASignature, 0, MostAppeal);

    public static void OnGameEnded(SportsTeam team, SportsTeam opponent, bool hasWon)
    {
        double fans = hasWon ? opponent.Popularity / WonOver : team.Popularity / (double)Career.Sport.FansToLoseOne;
        if (team.RivalTeamId == opponent.Id)
        {
            fans *= RivalryFactor;
        }

        int change = Math.Max(1, fans.TruncateToInt());
        team.AddPopularity(hasWon ? change : -change);
    }

    /// <summary>Keeps the league's fans from growing without end: what exceeds a hundred a team leaves, the same number everywhere.</summary>
    public static void OnYearEnded(Season season)
    {
        double excess = season.Teams.Sum(team => team.Popularity) - Balanced * season.Teams.Count;
        if (excess <= 0)
        {
            return;
        }

        int leaving = (RandomExtension.NextDouble(0.9, 1.1) * excess / season.Teams.Count).TruncateToInt();
        foreach (SportsTeam team in season.Teams)
        {
            team.AddPopularity(-leaving);
        }
    }
}
