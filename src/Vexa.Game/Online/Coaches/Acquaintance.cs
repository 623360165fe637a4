namespace Vexa.Game.Online;

/// <summary>What the player remembers of another coach.</summary>
[SavedRecord]
public sealed class Acquaintance
{
    private const int RememberedGames = 5;
    private const int ClearMargin = 10;

    /// <summary>In the street one plays to 21; nobody wins a whole match with that.</summary>
    private const int MostInStreet = 30;

    private const int ClearMarginInStreet = 6;
    private const int LongTime = 30;
    private const int Streak = 3;

    public int Wins;
    public int Losses;

    /// <summary>When they met last, as a day number.</summary>
    public int LastDay;

    /// <summary>The last games, the newest at the end.</summary>
    public List<PastScore> ListGames = [];

    public void Book(int own, int other, int today)
    {
        (Wins, Losses) = own > other ? (Wins + 1, Losses) : (Wins, Losses + 1);
        LastDay = today;
        ListGames.Add(new PastScore { Own = own, Other = other });
        ListGames.RemoveRange(0, Math.Max(0, ListGames.Count - RememberedGames));
    }

    /// <summary>What he greets the player with.</summary>
    public Occasion GetGreeting(int today) => ListGames.Count == 0 ? Occasion.Stranger
        : today == LastDay ? Occasion.SameDay
        : today - LastDay > LongTime ? Occasion.LongAgo
        : Judge(ListGames[^1]);

    /// <summary>What is left to say after the last game.</summary>
    public Occasion GetFarewell()
    {
        PastScore last = ListGames[^1];
        return ListGames.Count < Streak || ListGames.TakeLast(Streak).Any(game => game.IsWon != last.IsWon) ? Judge(last)
            : last.IsWon ? Occasion.HeLostAgain
            : Occasion.HeWonAgain;
    }

    private static Occasion Judge(PastScore game)
    {
        bool isClear = Math.Abs(game.Own - game.Other) >= (Math.Max(game.Own, game.Other) <= MostInStreet ? ClearMarginInStreet : ClearMargin);
        return (game.IsWon, isClear) switch
        {
            (true, true) => Occasion.HeLostClearly,
            (true, false) => Occasion.HeLostClosely,
            (false, false) => Occasion.HeWonClosely,
            (false, true) => Occasion.HeWonClearly,
        };
    }
}
