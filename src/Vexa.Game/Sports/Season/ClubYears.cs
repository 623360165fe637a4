namespace Vexa.Game.Sports;

/// <summary>A year ends for the clubs: everybody ages, records are cleared, and who has won too little starts anew with another coach.</summary>
public static class ClubYears
{
    private const int FiredCoachNewsChance = 14;

    /// <summary>Runs at the season's end and, to clear the preseason's figures, again before the next opening day.</summary>
    public static void End(Season season, string? coachTeamId, bool isPreseason)
    {
        string? coachRivalId = season.GetTeamById<SportsTeam>(coachTeamId)?.RivalTeamId;
        string? brothersCity = DataContainer.Instance.ScenarioMetadatas.GetScenarioById(season.GetSeasonConfig().ScenarioId)?.BrothersCity;
        int fewWins = season.ScaleToSeason(Career.Sport.FewWins);
        foreach (SportsTeam team in season.Teams)
        {
            SportsTeamStats stats = season.GetTeamStatsById<SportsTeamStats>(team.Id)
                ?? throw new InvalidOperationException($"{team.TeamCompleteName} has no standings record.");
            bool isCoachFired = !isPreseason && team.Id != coachTeamId && stats.Wins <= fewWins && !team.EconomyIsRebuilding;
            team.UpgradeTeamAfterSeason(true, isCoachFired, isPreseason);
            if (isCoachFired && Career.Sport.FiresCoaches)
            {
                ReplaceCoach(team, stays: team.Id == coachRivalId || team.City == brothersCity);
            }
            else if (!isPreseason && stats.Wins > season.GamesInSeason / 2)
            {
                team.StopRebuilding();
            }

            stats.ReinitStats();
        }
    }

    /// <summary>The coach's rival starts over with his club, but stays: he is the one who writes the letters. So does a scenario's brother.</summary>
    private static void ReplaceCoach(SportsTeam team, bool stays)
    {
        if (stays)
        {
            team.ChangeCoach(team.CoachName);
            return;
        }

        if (RandomExtension.RollD100() <= FiredCoachNewsChance)
        {
            Guard.Run("the fired coach's news", () => Career.Inbox.SendFiredAiCoachMessage(team));
        }

        team.ChangeCoach(DataContainer.Instance.GetListLastNames().Sample() ?? team.CoachName);
    }
}
