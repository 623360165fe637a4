namespace Vexa.Game.Football;

/// <summary>A year of football: thirty clubs in two conferences, sixteen game days, and playoffs in which every game is the last for somebody.</summary>
[SavedRecord]
public partial class FootballSeason : LeagueSeason<FootballTeam, FootballGameDay, FootballGameScore>
{
    public List<string> ListPlayoffsSecondRoundTeamIds { get; private set; } = [];

    public override void RestartSeason()
    {
        base.RestartSeason();
        ListPlayoffsSecondRoundTeamIds.Clear();
    }

    /// <summary>The best of each conference meets its fourth, and the second the third.</summary>
    public override void SeedPlayoffs()
    {
        foreach (IGrouping<int, FootballTeam> conference in GetStandings().ListTeams.GroupBy(team => team.Conference))
        {
            List<string> best = [.. conference.Take(4).Select(team => team.Id)];
            ListPlayoffsTeamIds.AddRange([best[0], best[3], best[1], best[2]]);
        }
    }

    protected override IReadOnlyList<PlayoffRound> GetPlayoffRounds() =>
        [new(ListPlayoffsTeamIds, 1), new(ListPlayoffsSecondRoundTeamIds, 1), new(ListPlayoffsFinaleTeamIds, 1)];
}
