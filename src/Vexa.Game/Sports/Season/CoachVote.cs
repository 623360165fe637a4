namespace Vexa.Game.Sports;

/// <summary>The coach of the year: who wins very much needs no other argument, among the others it is the one whose club won more than its score promised.</summary>
public static class CoachVote
{
    /// <param name="season">At its end.</param>
    /// <param name="coachTeam">The coach's own club.</param>
    /// <param name="winsThatSpeak">More wins than these speak for themselves.</param>
    /// <param name="getProjection">The share of its games that a club should have won.</param>
    public static void Hold(Season season, SportsTeam coachTeam, int winsThatSpeak, Func<SportsTeam, double> getProjection)
    {
        double GetScore(SportsTeam team) => season.GetTeamStatsById<SportsTeamStats>(team.Id) switch
        {
            { } stats when stats.Wins > winsThatSpeak => stats.Wins,
            { } stats when stats.Wins > season.DaysInSeason / 2 => stats.Percentage - getProjection(team),
            _ => 0,
        };
        if (season.Teams.MaxByOrDefault(GetScore) is not { } winner)
        {
            return;
        }

        season.SetCoachOfTheYearIdForHistory(winner);
        if (winner == coachTeam)
        {
            coachTeam.AddAwardTitle(SportsTeam.AwardCoachYear);
            ChallengesEngine.GetInstance().SetProgressToChallengesOfType(ChallengeModel.ChallengeType.COTY_TITLE, 1, true);
        }

        Career.Inbox.SendCoachOfTheYearAwardMessage(winner);
    }
}
