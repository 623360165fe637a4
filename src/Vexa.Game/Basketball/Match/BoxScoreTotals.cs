/*
 * Adds up the box-score lines of one side, keyed by player id, and picks out its leading players.
 * The totals are worked out anew from the lines at each call and nothing is kept, so they can be
 * asked for during a match as well as after it. The shooting shares divide summed makes by summed
 * attempts in GetPercentage, and the four searches for a best player differ only in the number
 * that they hand to GetBest. Without lines, totals and shares are 0.
 */
namespace Vexa.Game.Basketball;

/// <summary>What the lines of one side of a box score add up to, and who stands out among them.</summary>
public static class BoxScoreTotals
{
    /// <summary>
    /// Turns a share into whole points: 1 of 8 is 12.5, which is rounded away from zero to 13.
    /// </summary>
    private const int Percent = 100;

    /// <summary>
    /// Sums before it divides, so a player weighs as much as he shoots: 1 of 1 and 4 of 9 give 5 of
    /// 10, 50, not the 72 that the mean of both shares would be.
    /// </summary>
    public static int GetFgValue(Dictionary<string, BasketGameStats> lines) =>
        GetPercentage(lines.Values.Sum(line => line.GetFieldGoals()), lines.Values.Sum(line => line.GetFieldGoalsAttempts()));

    public static int GetFieldGoal3Percentage(Dictionary<string, BasketGameStats> lines) =>
        GetPercentage(GetFieldGoals3(lines), GetFieldGoal3Attempts(lines));

    public static int GetFieldGoal3Attempts(Dictionary<string, BasketGameStats> lines) => lines.Values.Sum(line => line.ThreePointsFGAttempts);

    public static int GetFieldGoals3(Dictionary<string, BasketGameStats> lines) => lines.Values.Sum(line => line.ThreePointsFGMade);

    public static int GetRebounds(Dictionary<string, BasketGameStats> lines) => lines.Values.Sum(line => line.ReboundsMade);

    public static int GetOffensiveRebounds(Dictionary<string, BasketGameStats> lines) => lines.Values.Sum(line => line.OffensiveRebounds);

    public static int GetDefensiveRebounds(Dictionary<string, BasketGameStats> lines) => lines.Values.Sum(line => line.DefensiveRebounds);

    public static int GetAssists(Dictionary<string, BasketGameStats> lines) => lines.Values.Sum(line => line.Assists);

    public static int GetSteals(Dictionary<string, BasketGameStats> lines) => lines.Values.Sum(line => line.Steals);

    public static int GetBlocks(Dictionary<string, BasketGameStats> lines) => lines.Values.Sum(line => line.Blocks);

    public static int GetBenchPoints(Dictionary<string, BasketGameStats> lines) => lines.Values.Where(line => !line.IsStarter).Sum(line => line.PointsMade);

    public static (SportsPlayer Player, int Value)? GetBestGamescore(SportsTeam team, Dictionary<string, BasketGameStats> lines) => GetBest(team, lines, line => line.GetGamescore());

    public static (SportsPlayer Player, int Value)? GetBestScorer(SportsTeam team, Dictionary<string, BasketGameStats> lines) => GetBest(team, lines, line => line.PointsMade);

    public static (SportsPlayer Player, int Value)? GetBestRebounder(SportsTeam team, Dictionary<string, BasketGameStats> lines) => GetBest(team, lines, line => line.ReboundsMade);

    public static (SportsPlayer Player, int Value)? GetBestPasser(SportsTeam team, Dictionary<string, BasketGameStats> lines) => GetBest(team, lines, line => line.Assists);

    /// <summary>Of shots, those that went in.</summary>
    public static int GetPercentage(int made, int attempts) => attempts == 0 ? 0 : (int)Math.Round((double)made / attempts * Percent, MidpointRounding.AwayFromZero);

    /// <summary>The first with the most; nobody when all stand at 0.</summary>
    private static (SportsPlayer Player, int Value)? GetBest(SportsTeam team, Dictionary<string, BasketGameStats> lines, Func<BasketGameStats, int> getValue)
    {
        // Stays null until a value above 0 turns up, so a gamescore of 0 or less can't win.
        string? bestId = null;
        int best = 0;
        foreach ((string playerId, BasketGameStats line) in lines)
        {
            int value = getValue(line);
            // Strictly more, so in a tie the line that comes first in the dictionary keeps its
            // place.
            if (value > best)
            {
                (bestId, best) = (playerId, value);
            }
        }

        // The id is looked up in the given team, so team and lines must be of the same side. When
        // that finds nobody the result is null; the runner-up isn't tried.
        return team.GetPlayerById(bestId) is { } player ? (player, best) : null;
    }
}
