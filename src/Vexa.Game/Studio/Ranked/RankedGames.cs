namespace Vexa.Game.Studio;

/// <summary>A player's ranked games.</summary>
[SavedRecord]
internal sealed class RankedGames
{
    public const int GamesADay = 10;

    /// <summary>0 until he has sent his first lineup.</summary>
    public int Elo;

    /// <summary>Where he stands. Everybody begins at the same place.</summary>
    public int Standing => Elo == 0 ? OnlineElo.First : Elo;

    public int Wins;
    public int Loses;
    public DailyGames Energy = new();

    /// <summary>Whose game was begun and not reported yet: he is met again, and only then it counts.</summary>
    public string? Opponent;

    /// <summary>The rating after the last game of each season.</summary>
    public Dictionary<int, int> Seasons = [];

    /// <summary>The last opponents, who let others go first.</summary>
    public List<string> Last = [];
}
