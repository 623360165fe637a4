namespace Vexa.Game.Sports;

/// <summary>What a finished game of the coach's club changes around him: his own record, the storyline, the minor team, his rival, his staff.</summary>
public static class CoachsResult
{
    private const int WinsPerMilestone = 100;

    /// <summary>The club's own record doesn't hold the game yet.</summary>
    public static void Book(Season season, PlayerProfile player, SportsTeam team, SportsTeam opponent, bool hasWon)
    {
        if (season.Mode.LeadsTeam)
        {
            BookForCoach(season, player, team, hasWon);
        }

        if (season.IsPreseason)
        {
            return;
        }

        if (!season.IsInPlayoffs && season.Mode.HasMinorTeam)
        {
            Guard.Run("the minor team's game", () => PlayMinorTeamGame(season, team, hasWon));
        }

        team.HasPlayedAgainstRival(team.RivalTeamId == opponent.Id, hasWon);
        Guard.Run("the coaching staff", () => FrontOfficeEngine.GetInstance().OnGameEnd(hasWon));
    }

    private static void BookForCoach(Season season, PlayerProfile player, SportsTeam team, bool hasWon)
    {
        if (player.IsNextGameRedezazavaChallenge)
        {
            Guard.Run("the storyline's challenge", () => Career.Storyline.OnRedezazavaGameEnded(player, team, hasWon));
        }

        if (season.IsPreseason)
        {
            return;
        }

        player.OnGameEnded(team, hasWon);

        // The playoffs don't count in a coach's record, in the trophy room either.
        int wins = team.OverallWins - team.OverallPlayoffsWins + 1;
        if (hasWon && !season.IsInPlayoffs && wins % WinsPerMilestone == 0 && !season.Mode.IsCoachForHire)
        {
            Guard.Run("the coach's milestone", () => Career.Feed.OnCareerWinsMilestoneReached(team, wins));
        }
    }

    private static void PlayMinorTeamGame(Season season, SportsTeam team, bool hasWon)
    {
        DataContainer container = DataContainer.Instance;
        if (container.GetMinorTeam<MinorTeam>() is not { } minorTeam)
        {
            return;
        }

        if (minorTeam.HandleMinorTeam(team, hasWon, season.GetSeasonConfig()))
        {
            int points = minorTeam.GeneratePoints(container.GetIdleGeneratorsData());
            if (points > 0)
            {
                team.EarnTrainingPoints(points, "minor");
            }
        }

        container.SaveMinorTeam();
    }
}
