namespace Vexa.Game.Baseball;

/// <summary>A year of baseball: thirty clubs in three conferences, which meet in series of two games.</summary>
[SavedRecord]
public partial class BaseballSeason : LeagueSeason<BaseballTeam, BaseballGameDay, BaseballGameScore>
{
    private const int LeadersOfConference = 2;
    private const int Wildcards = 4;

    /// <summary>Four clubs play one game each for the two last places among the eight.</summary>
    public List<string> ListPlayoffsWildcardTeamIds { get; private set; } = [];

    public List<string> ListPlayoffsSecondRoundTeamIds { get; private set; } = [];

    /// <summary>Nobody: the pairs are drawn by lot, and the playoffs' runs don't count in the table.</summary>
    protected override List<string>? SeededTeamIds => null;

    public IEnumerable<BaseballBatter> GetAllBatters() => ListTeams.SelectMany(team => team.ListBatters);

    public IEnumerable<BaseballPitcher> GetAllPitchers() => ListTeams.SelectMany(team => team.ListPitchers);

    public BaseballTeam? GetPlayerTeamById(string? playerId) => ListTeams.Find(team => team.GetPlayerById(playerId) is not null);

    /// <summary>Everybody plays the same opponent twice in a row.</summary>
    public override void GenerateDaysForSeason(int days)
    {
        FairSchedule schedule = new(GetListTeamIds());
        while (ListGamedaysIds.Count < days)
        {
            List<(string, string)> games = schedule.DrawRound();
            AddGameDay(games);
            AddGameDay(games);
        }
    }

    public override void RestartSeason()
    {
        base.RestartSeason();
        ListPlayoffsWildcardTeamIds.Clear();
        ListPlayoffsSecondRoundTeamIds.Clear();
        HasPickedInternationalProspect = false;
    }

    /// <summary>The two best of each conference wait for the wildcards.</summary>
    public override void SeedPlayoffs()
    {
        List<BaseballTeam> qualified =
            [.. GetStandings().ListTeams.GroupBy(team => team.Conference).SelectMany(conference => conference.Take(LeadersOfConference))];
        ListPlayoffsTeamIds.AddRange(qualified.Select(team => team.Id));
        ListPlayoffsTeamIds.Shuffle();
        ListPlayoffsWildcardTeamIds.AddRange(ListTeams.Except(qualified)
            .OrderByDescending(team => GetTeamStatsById(team.Id)?.Wins)
            .Take(Wildcards)
            .Select(team => team.Id));
        ListPlayoffsWildcardTeamIds.Shuffle();
    }

    protected override IReadOnlyList<PlayoffRound> GetPlayoffRounds() =>
    [
        new(ListPlayoffsWildcardTeamIds, 1),
        new(ListPlayoffsTeamIds, 3),
        new(ListPlayoffsSecondRoundTeamIds, 4),
        new(ListPlayoffsFinaleTeamIds, 4),
    ];
}
