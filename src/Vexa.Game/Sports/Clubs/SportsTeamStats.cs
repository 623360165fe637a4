namespace Vexa.Game.Sports;

/// <summary>One team's standings record of the current season.</summary>
[SavedRecord]
public class SportsTeamStats(string teamId)
{
    private const string NoStreak = "-";

    public string teamId { get; private set; } = teamId;
    public int wins;
    public int loses;

    /// <summary>Wins of the current playoff round only.</summary>
    public int playoffsWins;

    public int playoffsLoses;
    public string streak = NoStreak;

    /// <summary>Playoff games of the rounds already finished this season.</summary>
    public int totalPlayoffsGamesPlayed;

    public double Percentage => Fraction(wins, loses);

    public int GetTotalSeasonWins() => wins + playoffsWins;

    public double GetTotalSeasonWinPercentage() => Fraction(wins + playoffsWins, loses + playoffsLoses);

    /// <summary>The games won in a row this season, below 0 those lost. The run in <see cref="streak"/> is the club's and goes on from last year.</summary>
    public int GetSeasonStreak()
    {
        int run = Streaks.Count(streak);
        return run > 0
            ? Math.Min(run, totalPlayoffsGamesPlayed + wins + playoffsWins)
            : -Math.Min(-run, totalPlayoffsGamesPlayed + loses + playoffsLoses);
    }

    public void AddResult(bool hasWon, bool isPlayoffs)
    {
        switch (isPlayoffs, hasWon)
        {
            case (false, true):
                wins++;
                break;
            case (false, false):
                loses++;
                break;
            case (true, true):
                playoffsWins++;
                break;
            case (true, false):
                playoffsLoses++;
                break;
        }
    }

    public void ReinitPlayoffsStats()
    {
        totalPlayoffsGamesPlayed += playoffsWins + playoffsLoses;
        playoffsWins = 0;
        playoffsLoses = 0;
    }

    /// <summary>With the playoffs.</summary>
    public int GetTotalGamesPlayed() => wins + loses + totalPlayoffsGamesPlayed + playoffsWins + playoffsLoses;

    public void ReinitStats()
    {
        wins = 0;
        loses = 0;
        playoffsWins = 0;
        playoffsLoses = 0;
        totalPlayoffsGamesPlayed = 0;
        streak = NoStreak;
    }

    private static double Fraction(int won, int lost) => won + lost == 0 ? 0 : (double)won / (won + lost);
}
