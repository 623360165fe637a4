namespace Vexa.Desktop.Widgets;

/// <summary>A stretch of the hall's wall. Clubs with few members share it.</summary>
public sealed record HofTeamRow(IReadOnlyList<HofTeam> Teams) : ListRow<HofTeamCell>
{
    /// <summary>So many portraits hang side by side in the smallest window.</summary>
    private const int Room = 5;

    public static List<HofTeamRow> Hang(IEnumerable<HofTeam> teams)
    {
        List<List<HofTeam>> walls = [];
        foreach (HofTeam team in teams)
        {
            if (walls.Count == 0 || walls[^1].Sum(other => other.Players.Count) + team.Players.Count > Room)
            {
                walls.Add([]);
            }

            walls[^1].Add(team);
        }

        return [.. walls.Select(wall => new HofTeamRow(wall))];
    }
}
