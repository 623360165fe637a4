namespace Vexa.Game.Studio;

/// <summary>The ranked duels of a player's franchise player.</summary>
[SavedRecord]
internal sealed class DuelRecord
{
    public const int DuelsADay = 5;

    /// <summary>So many of the last opponents let others go first.</summary>
    public const int Resting = 4;

    /// <summary>The name of the one who was sent last.</summary>
    public string Player = "";

    /// <summary>0 until somebody was sent.</summary>
    public int Elo;

    /// <summary>The ratings of those who were sent before, by their names: they may come back.</summary>
    public Dictionary<string, int> Players = [];
    public DailyGames Energy = new();

    /// <summary>Against whom a duel was begun and not reported yet: he waits.</summary>
    public string? Opponent;

    public List<string> Last = [];
}
