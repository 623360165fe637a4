namespace Vexa.Game.Studio;

/// <summary>What has happened between the player and another coach.</summary>
[SavedRecord]
internal sealed class Meeting
{
    /// <summary>The last match's day.</summary>
    public int Day;

    /// <summary>The rating that the other one has won from the player; below 0 when he lost.</summary>
    public int EloWon;
}
