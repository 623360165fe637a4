namespace Vexa.Game.Services;

/// <summary>An event as the week's calendar shows it.</summary>
[SavedRecord]
public sealed class MpCalendarItem
{
    public MpCalendarItem()
    {
    }

    public MpCalendarItem(string title, EventType type, int startDay, int duration) => (Title, Type, StartDay, Duration) = (title, type, startDay, duration);

    public enum EventType
    {
        LiveEvent = 0,
        WeeklyLiveEvent = 1,
        Contest = 2,
        Roadtrip = 3,
        Tower = 4,
        Misc = 5,
    }

    /// <summary>The key of its name.</summary>
    public string Title { get; init; } = "";

    public EventType Type { get; init; }

    /// <summary>0 on Monday.</summary>
    public int StartDay { get; init; }

    /// <summary>In days.</summary>
    public int Duration { get; init; }

    public float TextScale { get; init; } = 1;
    public int Icon { get; init; }
    public string Color { get; init; } = "";
    public bool IsEnabled { get; init; } = true;
}
