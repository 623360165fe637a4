namespace Vexa.Game.Services;

/// <summary>Reminders that the system shows while the game is closed.</summary>
[NotBuiltYet]
public static class NotificationHelper
{
    /// <summary>For when the next bonus is due, in a day.</summary>
    public static void ScheduleDailyBonusNotification()
    {
    }
}
