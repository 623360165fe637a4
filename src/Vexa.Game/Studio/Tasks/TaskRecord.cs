namespace Vexa.Game.Studio;

/// <summary>What a player has done of a week's tasks.</summary>
[SavedRecord]
internal sealed class TaskRecord
{
    public const int GamesADay = 3;

    /// <summary>Another week begins with empty drums.</summary>
    public int Week = -1;

    public int[] Scores = new int[7];
    public DailyGames Energy = new();
}
