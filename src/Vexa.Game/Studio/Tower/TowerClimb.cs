namespace Vexa.Game.Studio;

/// <summary>How far a player has come in the tower.</summary>
[SavedRecord]
internal sealed class TowerClimb
{
    public const int GamesADay = 5;

    /// <summary>The tower in which he climbs; a new one begins on the ground.</summary>
    public int Tower = -1;

    /// <summary>The floors that he has won in each tower that he has tried.</summary>
    public Dictionary<int, int> Floors = [];

    public int Titles;
    public DailyGames Energy = new();

    /// <summary>The tower in which a game was begun that isn't reported yet; it counts there, also when others have moved in. Below 0 for none.</summary>
    public int Begun = -1;

    /// <summary>The floors that he has won in this tower.</summary>
    public int Level => Floors.GetValueOrDefault(Tower);
}
