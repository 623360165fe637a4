namespace Vexa.Game.Online;

/// <summary>A letter of the online side.</summary>
public sealed class MpInboxMessage
{
    public const int ContestType = 1;
    public const int RoadTripType = 2;
    public const int LadderType = 3;
    public const int WeeklyEventType = 4;
    public const int DailyEventType = 5;
    public const int TowerType = 6;

    /// <summary>About one of the player's own leagues.</summary>
    public const int CustomLeagueType = 8;

    public string Id = "";
    public int Type;

    /// <summary>In milliseconds since 1970.</summary>
    public long Date;

    public string Title = "";

    /// <summary>Lines end with a "br" tag.</summary>
    public string Text = "";

    public bool IsRead;

    /// <summary>A web page, or nothing.</summary>
    public string? Link;

    public string? LinkText;

    /// <summary>What it is about: a league, or the gamer tag of the coach who wrote it.</summary>
    public string? TagId;

    public bool HasLink() => !string.IsNullOrEmpty(Link);
}
