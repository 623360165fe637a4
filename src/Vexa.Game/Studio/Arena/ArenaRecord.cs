namespace Vexa.Game.Studio;

/// <summary>A player's games on the courts under balloons.</summary>
[SavedRecord]
internal sealed class ArenaRecord
{
    public const int GamesADay = 5;

    /// <summary>0 until his first game there.</summary>
    public int Elo;

    public int Money;
    public DailyGames Energy = new();

    /// <summary>The day to which points, chests and opponents belong; another one begins anew.</summary>
    public int Day = -1;

    public int Points;

    /// <summary>That he has opened.</summary>
    public int Chests;

    /// <summary>By their gamer tags: they have come down for today.</summary>
    public List<string> Met = [];

    /// <summary>The event players who have signed with him.</summary>
    public List<string> Signed = [];
}
