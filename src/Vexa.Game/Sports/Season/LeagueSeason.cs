using System.Text.Json.Serialization;

namespace Vexa.Game.Sports;

/// <summary>
/// Keeps a league's teams, records, free agents and game days as the sport's own types. It only stores them: the rules are small classes
/// over <see cref="Season"/>. Every rule that goes through the league takes the teams in the order of <see cref="ListTeams"/>.
/// </summary>
public abstract partial class LeagueSeason<TTeam, TDay, TScore> : Season
    where TTeam : SportsTeam
    where TDay : GameDay<TScore>, new()
    where TScore : GameScore, new()
{
    public List<TTeam> ListTeams { get; set; } = [];
    public List<SportsTeamStats> ListTeamsStats { get; set; } = [];

    [NotStored]
    private List<string>? listTeamIds;

    public TTeam? FreeAgentsTeam { get; set; }

    [JsonIgnore]
    public override IReadOnlyList<SportsTeam> Teams => ListTeams;

    [JsonIgnore]
    public override SportsTeam FreeAgents => GetFreeAgentsTeam();

    public TTeam GetFreeAgentsTeam() => FreeAgentsTeam ?? GenerateNewFreeAgentsTeam();

    public TTeam GenerateNewFreeAgentsTeam()
    {
        Logger.Log("Generating the free agent team!");
        TTeam team = CreateFreeAgents();
        foreach (SportsPlayer player in team.Players)
        {
            player.CurrentContract = null;
        }

        return FreeAgentsTeam = team;
    }

    /// <summary>A full pool of players, who may still have contracts.</summary>
    protected abstract TTeam CreateFreeAgents();

    public override void AddNewTeam(SportsTeam newTeam)
    {
        ListTeams.Add((TTeam)newTeam);
        ListTeamsStats.Add(new SportsTeamStats(newTeam.Id));
        listTeamIds = null;
    }

    public List<string> GetListTeamIds() => listTeamIds ??= ListTeams.ConvertAll(team => team.Id);

    public TTeam? GetTeamById(string? teamId)
    {
        foreach (TTeam team in ListTeams)
        {
            if (team.Id == teamId)
            {
                return team;
            }
        }

        return null;
    }

    public override T? GetTeamById<T>(string? teamId) where T : class => GetTeamById(teamId) as T;

    public SportsTeamStats? GetTeamStatsById(string? teamId)
    {
        foreach (SportsTeamStats stats in ListTeamsStats)
        {
            if (stats.TeamId == teamId)
            {
                return stats;
            }
        }

        return null;
    }

    public override T? GetTeamStatsById<T>(string? teamId) where T : class => GetTeamStatsById(teamId) as T;

    /// <summary>Who reached the playoffs, in the order of their pairs, where that tells their places in the table.</summary>
    protected virtual List<string>? SeededTeamIds => ListPlayoffsTeamIds;

    /// <summary>The league's table as it stands now.</summary>
    public StandingsCalculator<TTeam> GetStandings() => new(ListTeams, ListTeamsStats, SeededTeamIds);

    public override IReadOnlyList<SportsTeam> ListConferenceLeaders() =>
        [.. GetStandings().ListTeams.DistinctBy(team => team.Conference).OrderBy(team => team.Conference)];

    public override void RestartSeason()
    {
        base.RestartSeason();
        if (ListTeams.Sample() is { } host)
        {
            LegendsContestCity = host.City;
        }

        FanBase.OnYearEnded(this);
    }

    public List<SportsTeamStats> GetSortedListTeamStats() => [.. ListTeamsStats.OrderByDescending(stats => stats.Percentage)];
}
