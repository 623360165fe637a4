/*
 * Keeps the summed box-score figures of a season and derives averages, percentages and an
 * efficiency from them on request. A line is filled in one of two ways: the constructor copies a
 * player's running season totals, or AddGame sums the lines of a club's players game by game. For
 * then gives a copy that carries a club's id, which is what the yearly history stores. The getters
 * keep no results, so they follow the counters at once, and the averages and percentages all end
 * in Ratio, which answers 0 when there is nothing to divide by.
 */
namespace Vexa.Game.Basketball;

/// <summary>A season in figures: what a player did, or what all players of a club did for it.</summary>
[SavedRecord]
public class BasketPlayerHistory
{
    public string? PlayerId;
    /// <summary>
    /// Neither the constructors nor AddGame set this; For does, on the copy it returns.
    /// </summary>
    public string? TeamId;
    /// <summary>
    /// Divisor of the per-game figures. AddGame raises it by one for a whole club's game, not for
    /// each player in it.
    /// </summary>
    public int SeasonGames { get; private set; }
    /// <summary>
    /// Two-point shots only. Threes are counted apart, so a figure for all shots has to add both
    /// pairs.
    /// </summary>
    public int SeasonFieldGoalsAttempts;
    public int SeasonFieldGoalsMade;
    public int Season3FieldGoalsAttempts;
    public int Season3FieldGoalsMade;
    public int SeasonOffensiveRebounds;
    public int SeasonDefensiveRebounds;
    public int SeasonSteals;
    public int SeasonTurnovers;
    public int SeasonFreeThrowsAttempts;
    public int SeasonFreeThrowsMade;
    public int SeasonAssists;
    public int SeasonBlocks;
    public int SeasonTripleDoubles;

    /// <summary>For reading a stored line.</summary>
    public BasketPlayerHistory()
    {
    }

    public BasketPlayerHistory(BasketballPlayer player)
    {
        PlayerId = player.Id;
        SeasonGames = player.SeasonGames;
        SeasonFieldGoalsAttempts = player.SeasonFieldGoalsAttempts;
        SeasonFieldGoalsMade = player.SeasonFieldGoalsMade;
        Season3FieldGoalsAttempts = player.Season3FieldGoalsAttempts;
        Season3FieldGoalsMade = player.Season3FieldGoalsMade;
        SeasonOffensiveRebounds = player.SeasonOffensiveRebounds;
        SeasonDefensiveRebounds = player.SeasonDefensiveRebounds;
        SeasonSteals = player.SeasonSteals;
        SeasonTurnovers = player.SeasonTurnovers;
        SeasonFreeThrowsAttempts = player.SeasonFreeThrowsAttempts;
        SeasonFreeThrowsMade = player.SeasonFreeThrowsMade;
        SeasonAssists = player.SeasonAssists;
        SeasonBlocks = player.SeasonBlocks;
        SeasonTripleDoubles = player.SeasonTripleDoubles;
    }

    /// <summary>Adds a game of the club.</summary>
    public void AddGame(IEnumerable<BasketGameStats> lines)
    {
        // Raised outside the loop, so a game counts once however many lines it has, even none.
        // Passing the same game twice would count it twice.
        SeasonGames++;
        foreach (BasketGameStats line in lines)
        {
            SeasonFieldGoalsAttempts += line.TwoPointsFGAttempts;
            SeasonFieldGoalsMade += line.TwoPointsFGMade;
            Season3FieldGoalsAttempts += line.ThreePointsFGAttempts;
            Season3FieldGoalsMade += line.ThreePointsFGMade;
            SeasonOffensiveRebounds += line.OffensiveRebounds;
            SeasonDefensiveRebounds += line.DefensiveRebounds;
            SeasonSteals += line.Steals;
            SeasonTurnovers += line.Turnovers;
            SeasonFreeThrowsAttempts += line.FreeThrowsAttempts;
            SeasonFreeThrowsMade += line.FreeThrowsMade;
            SeasonAssists += line.Assists;
            SeasonBlocks += line.Blocks;
            SeasonTripleDoubles += line.IsTripleDouble(3) ? 1 : 0;
        }
    }

    /// <summary>The same line, under the club that it belongs to.</summary>
    public BasketPlayerHistory For(string teamId)
    {
        // A shallow copy is enough, as the fields are numbers and strings: counting on in one line
        // leaves the other unchanged.
        BasketPlayerHistory line = (BasketPlayerHistory)MemberwiseClone();
        line.TeamId = teamId;
        return line;
    }

    /// <summary>
    /// For example, 2 threes, 4 twos and 3 free throws give 6 + 8 + 3 = 17.
    /// </summary>
    public int GetPoints() => 3 * Season3FieldGoalsMade + 2 * SeasonFieldGoalsMade + SeasonFreeThrowsMade;

    public double GetPtsPerGame() => PerGame(GetPoints());

    public double GetReboundsPerGame() => PerGame(SeasonOffensiveRebounds + SeasonDefensiveRebounds);

    public double GetOffensiveReboundsPerGame() => PerGame(SeasonOffensiveRebounds);

    public double GetDefensiveReboundsPerGame() => PerGame(SeasonDefensiveRebounds);

    public double GetAssistsPerGame() => PerGame(SeasonAssists);

    public double GetStealsPerGame() => PerGame(SeasonSteals);

    public double GetBlocksPerGame() => PerGame(SeasonBlocks);

    public double GetFreeThrowPercentage() => Ratio(SeasonFreeThrowsMade, SeasonFreeThrowsAttempts);

    /// <summary>
    /// Free throws are left out, so they don't weigh on the percentages that divide by this.
    /// </summary>
    public int GetShots() => SeasonFieldGoalsAttempts + Season3FieldGoalsAttempts;

    /// <summary>Of all shots, as in a box score.</summary>
    public double GetFieldGoalPercentage() => Ratio(SeasonFieldGoalsMade + Season3FieldGoalsMade, GetShots());

    public double GetTwoPointPercentage() => Ratio(SeasonFieldGoalsMade, SeasonFieldGoalsAttempts);

    public double Get3FieldGoalPercentage() => Ratio(Season3FieldGoalsMade, Season3FieldGoalsAttempts);

    /// <summary>A three counts half as much again.</summary>
    public double GetEffectiveFieldGoalPercentage() => Ratio(SeasonFieldGoalsMade + 1.5 * Season3FieldGoalsMade, GetShots());

    /// <summary>All that he gained in a game, less what he wasted.</summary>
    public double GetEfficiency(double shareOfReboundsAndAssists)
    {
        // Missed shots and missed free throws together: 12 shots with 4 twos and 2 threes made,
        // and 3 of 4 free throws, give 6 + 1 = 7.
        int misses = GetShots() - SeasonFieldGoalsMade - Season3FieldGoalsMade + SeasonFreeThrowsAttempts - SeasonFreeThrowsMade;
        int reboundsAndAssists = SeasonOffensiveRebounds + SeasonDefensiveRebounds + SeasonAssists;
        // The share weighs rebounds and assists alone; at 0.5, ten of them add 5. The result falls
        // below 0 when misses and turnovers outweigh the rest.
        return PerGame(GetPoints() + shareOfReboundsAndAssists * reboundsAndAssists + SeasonSteals + SeasonBlocks - misses - SeasonTurnovers);
    }

    private double PerGame(double total) => Ratio(total, SeasonGames);

    /// <summary>
    /// The value is a double, so the fraction survives: 3 of 4 gives 0.75, a share of 1 and not a
    /// percentage of 100.
    /// </summary>
    private static double Ratio(double value, int divisor) => divisor == 0 ? 0 : value / divisor;
}
