namespace Vexa.Desktop.Framework;

/// <summary>The online hub, which then opens one of its modes by itself.</summary>
public sealed record MpDashboardArgs(MpDashboardArgs.NavigationType Type) : INavigationArgs
{
    public enum NavigationType
    {
        DailyEvent = 0,
        WeeklyEvent = 1,
        Dungeon = 2,
    }
}
