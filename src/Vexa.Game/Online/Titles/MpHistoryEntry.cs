namespace Vexa.Game.Online;

/// <summary>A title of the online modes and who holds it.</summary>
public sealed class MpHistoryEntry
{
    public const int TypeWorldBest = 0;
    public const int TypeContest = 1;
    public const int TypeTower = 2;
    public const int TypeWeeklyEvent = 3;
    public const int TypePass = 4;
    public const int TypeStreetTower = 5;

    public StudioUser? User;
    public int Type;

    /// <summary>In place of the type's own name.</summary>
    public string? Label;

    /// <summary>Of the online pass whose last step was taken; 0 for other titles.</summary>
    public int Week;

    /// <summary>In milliseconds since 1970.</summary>
    public long Date;
}
