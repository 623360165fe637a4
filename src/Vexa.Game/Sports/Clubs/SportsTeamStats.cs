namespace Vexa.Game.Sports;

/// <summary>One team's standings record of the current season.</summary>
[SavedRecord]
public class SportsTeamStats(string teamId)
{
    private const string NoStreak = "-";

    public string TeamId { get; private set; } = teamId;
    public int Wins;
    public int Loses;

    /// <summary>Wins of the current playoff round only.</summary>
    public int PlayoffsWins;

    public int PlayoffsLoses;
    public string Streak = NoStreak;

    /// <summary>Playoff games of the rounds already finished this season.</summary>
    public int TotalPlayoffsGamesPlayed;

    /// <summary>For reading from JSON, where older exports write "teamId".</summary>
    private SportsTeamStats()
        : this("")
    {
    }

    public double Percentage => Fraction(Wins, Loses);

    /// <summary>Whether this share of a season's games can still be won.</summary>
    public bool CanReach(double percentage, int gamesInSeason) => Loses <= (1 - percentage) * gamesInSeason;

    public int GetTotalSeasonWins() => Wins + PlayoffsWins;

    public double GetTotalSeasonWinPercentage() => Fraction(Wins + PlayoffsWins, Loses + PlayoffsLoses);

    /// <summary>The games won in a row this season, below 0 those lost. The run in <see cref="Streak"/> is the club's and goes on from last year.</summary>
    public int GetSeasonStreak()
    {
        int run = Streaks.Count(Streak);
        return run > 0
            ? Math.Min(run, TotalPlayoffsGamesPlayed + Wins + PlayoffsWins)
            : -Math.Min(-run, TotalPlayoffsGamesPlayed + Loses + PlayoffsLoses);
    }

    public void AddResult(bool hasWon, bool isPlayoffs)
    {
        switch (isPlayoffs, hasWon)
        {
            case (false, true):
                Wins++;
                break;
            case (false, false):
                Loses++;
                break;
            case (true, true):
                PlayoffsWins++;
                break;
            case (true, false):
                PlayoffsLoses++;
                break;
        }
    }

    public void ReinitPlayoffsStats()
    {
        TotalPlayoffsGamesPlayed += PlayoffsWins + PlayoffsLoses;
        PlayoffsWins = 0;
        PlayoffsLoses = 0;
    }

    public int GetRegularGamesPlayed() => Wins + Loses;

    /// <summary>With the playoffs.</summary>
    public int GetTotalGamesPlayed() => GetRegularGamesPlayed() + TotalPlayoffsGamesPlayed + PlayoffsWins + PlayoffsLoses;

    public void ReinitStats()
    {
        Wins = 0;
        Loses = 0;
        PlayoffsWins = 0;
        PlayoffsLoses = 0;
        TotalPlayoffsGamesPlayed = 0;
        Streak = NoStreak;
    }

    private static double Fraction(int won, int lost) => won + lost == 0 ? 0 : (double)won / (won + lost);
}
