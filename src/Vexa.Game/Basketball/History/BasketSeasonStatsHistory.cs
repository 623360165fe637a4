namespace Vexa.Game.Basketball;

/// <summary>One season of every player and every club.</summary>
[SavedRecord]
public class BasketSeasonStatsHistory
{
    /// <summary>The coach's season number.</summary>
    public int Year { get; private set; }

    public Dictionary<string, BasketPlayerHistory> MapPlayerIdAndHistory { get; private set; } = [];

    /// <summary>Empty in years that were written down before clubs counted.</summary>
    public Dictionary<string, BasketPlayerHistory> MapTeamIdAndHistory { get; private set; } = [];

    /// <summary>Years that were written down before have the playoffs in their lines, too.</summary>
    public bool IsRegularSeason { get; private set; }

    /// <summary>For reading a stored year.</summary>
    public BasketSeasonStatsHistory()
    {
    }

    /// <summary>The minor team's players are listed under the coach's team.</summary>
    public BasketSeasonStatsHistory(BasketballSeason season, int year, string? coachTeamId)
    {
        Year = year;
        IsRegularSeason = true;
        foreach (BasketballTeam team in season.ListTeams)
        {
            Add(team.ListPlayers, team.Id);
            if (team.RegularSeason is { } together)
            {
                MapTeamIdAndHistory[team.Id] = together.For(team.Id);
            }

            if (team.Id == coachTeamId)
            {
                Add(DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()?.ListPlayers ?? [], team.Id);
            }
        }
    }

    private void Add(List<BasketballPlayer> players, string teamId) =>
        players.ForEach(player => MapPlayerIdAndHistory.TryAdd(player.Id, player.GetRegularSeason().For(teamId)));
}
