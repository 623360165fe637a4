namespace Vexa.Game.Baseball;

/// <summary>A year of baseball: thirty clubs in three conferences, which meet in series of two games.</summary>
[SavedRecord]
public partial class BaseballSeason : LeagueSeason<BaseballTeam, BaseballGameDay, BaseballGameScore>
{
    private const int LeadersOfConference = 2;
    private const int Wildcards = 4;

    /// <summary>Four clubs play one game each for the two last places among the eight.</summary>
    public List<string> listPlayoffsWildcardTeamIds { get; private set; } = [];

    public List<string> listPlayoffsSecondRoundTeamIds { get; private set; } = [];

    public IEnumerable<BaseballBatter> GetAllBatters() => ListTeams.SelectMany(team => team.listBatters);

    public IEnumerable<BaseballPitcher> GetAllPitchers() => ListTeams.SelectMany(team => team.listPitchers);

    public BaseballTeam? GetPlayerTeamById(string? playerId) => ListTeams.Find(team => team.GetPlayerById(playerId) is not null);

    /// <summary>Everybody plays the same opponent twice in a row.</summary>
    public override void GenerateDaysForSeason(int days)
    {
        FairSchedule schedule = new(GetListTeamIds());
        while (listGamedaysIds.Count < days)
        {
            List<(string, string)> games = schedule.DrawRound();
            AddGameDay(games);
            AddGameDay(games);
        }
    }

    public override void RestartSeason()
    {
        base.RestartSeason();
        listPlayoffsWildcardTeamIds.Clear();
        listPlayoffsSecondRoundTeamIds.Clear();
        hasPickedInternationalProspect = false;
    }

    /// <summary>The two best of each conference wait for the wildcards.</summary>
    public override void SeedPlayoffs()
    {
        List<BaseballTeam> qualified =
            [.. GetStandings().listTeams.GroupBy(team => team.conference).SelectMany(conference => conference.Take(LeadersOfConference))];
        listPlayoffsTeamIds.AddRange(qualified.Select(team => team.id));
        listPlayoffsTeamIds.Shuffle();
        listPlayoffsWildcardTeamIds.AddRange(ListTeams.Except(qualified)
            .OrderByDescending(team => GetTeamStatsById(team.id)?.wins)
            .Take(Wildcards)
            .Select(team => team.id));
        listPlayoffsWildcardTeamIds.Shuffle();
    }

    protected override IReadOnlyList<PlayoffRound> GetPlayoffRounds() =>
    [
        new(listPlayoffsWildcardTeamIds, 1),
        new(listPlayoffsTeamIds, 3),
        new(listPlayoffsSecondRoundTeamIds, 4),
        new(listPlayoffsFinaleTeamIds, 4),
    ];
}
