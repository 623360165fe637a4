namespace Vexa.Game.Online;

/// <summary>A title of the online modes and who holds it.</summary>
public sealed class MpHistoryEntry
{
    public const int TYPE_WORLD_BEST = 0;
    public const int TYPE_CONTEST = 1;
    public const int TYPE_TOWER = 2;
    public const int TYPE_WEEKLY_EVENT = 3;
    public const int TYPE_PASS = 4;
    public const int TYPE_STREET_TOWER = 5;

    public StudioUser? User;
    public int Type;

    /// <summary>In place of the type's own name.</summary>
    public string? Label;

    /// <summary>Of the online pass whose last step was taken; 0 for other titles.</summary>
    public int Week;

    /// <summary>In milliseconds since 1970.</summary>
    public long Date;
}
