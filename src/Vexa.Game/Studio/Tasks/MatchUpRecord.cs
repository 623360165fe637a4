namespace Vexa.Game.Studio;

/// <summary>A player's part in a tug of war.</summary>
[SavedRecord]
internal sealed class MatchUpRecord
{
    public const int GamesADay = 5;

    /// <summary>The event in which he pulls; another one begins anew.</summary>
    public int Event = -1;

    /// <summary>-1 before he has chosen.</summary>
    public int Side = -1;

    public int Points;

    /// <summary>Whether his last game was one of a career as one player, who has no use for a club's reward.</summary>
    public bool IsOnePlayer;

    public DailyGames Energy = new();

    /// <summary>A game was begun and not reported yet.</summary>
    public bool HasBegun;
}
