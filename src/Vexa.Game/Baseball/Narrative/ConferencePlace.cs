namespace Vexa.Game.Baseball;

/// <summary>Where a club stands in its conference.</summary>
/// <param name="Rank">Counted from 1.</param>
/// <param name="GamesBehind">The leader; for the leader, how far the second is behind him.</param>
internal sealed record ConferencePlace(int Rank, double GamesBehind, BaseballTeam Leader)
{
    public static ConferencePlace Of(BaseballSeason season, BaseballTeam team)
    {
        List<BaseballTeam> conference = season.GetStandings().ListTeams.FindAll(rival => rival.Conference == team.Conference);
        int index = conference.IndexOf(team);
        double GetLead(BaseballTeam ahead, BaseballTeam behind) => season.GetTeamStatsById(ahead.Id) is { } first && season.GetTeamStatsById(behind.Id) is { } second
            ? (first.Wins - second.Wins + second.Loses - first.Loses) / 2.0
            : 0;
        return new ConferencePlace(index + 1, index == 0 ? GetLead(team, conference[1]) : GetLead(conference[0], team), conference[0]);
    }
}
