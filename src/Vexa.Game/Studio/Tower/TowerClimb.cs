namespace Vexa.Game.Studio;

/// <summary>How far a player has come in the tower.</summary>
[SavedRecord]
internal sealed class TowerClimb
{
    public const int GamesADay = 5;

    /// <summary>The tower in which he climbs; a new one begins on the ground.</summary>
    public int Tower = -1;

    /// <summary>The floors that he has won.</summary>
    public int Level;

    /// <summary>The same for all towers that he has tried.</summary>
    public Dictionary<int, int> Floors = [];

    public int Titles;
    public DailyGames Energy = new();

    /// <summary>The game of his floor was begun and not reported yet.</summary>
    public bool HasBegun;
}
