namespace Vexa.Game.Sports;

/// <summary>What a finished game changes for a club, whatever was played: its fans, its run of results and its place in the table.</summary>
public static class LeagueTable
{
    public static void Book(Season season, SportsTeam team, SportsTeam opponent, bool hasWon)
    {
        if (season.GetTeamStatsById<SportsTeamStats>(team.Id) is not { } stats)
        {
            return;
        }

        FanBase.OnGameEnded(team, opponent, hasWon);
        team.UpdateStreak(hasWon);
        if (!season.IsPreseason)
        {
            team.BookAllTimeResult(hasWon, season.IsInPlayoffs);
        }

        stats.AddResult(hasWon, season.IsInPlayoffs);
        stats.Streak = team.Streak;
    }
}
