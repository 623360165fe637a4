namespace Vexa.Game.Sports;

/// <summary>What a finished game changes for a club, whatever was played: its fans, its run of results and its place in the table.</summary>
public static class LeagueTable
{
    public static void Book(Season season, SportsTeam team, SportsTeam opponent, bool hasWon)
    {
        if (season.GetTeamStatsById<SportsTeamStats>(team.id) is not { } stats)
        {
            return;
        }

        FanBase.OnGameEnded(team, opponent, hasWon);
        team.UpdateStreak(hasWon);
        if (!season.isPreseason)
        {
            team.BookAllTimeResult(hasWon, season.isInPlayoffs);
        }

        stats.AddResult(hasWon, season.isInPlayoffs);
        stats.streak = team.streak;
    }
}
