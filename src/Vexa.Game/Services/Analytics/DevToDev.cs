namespace Vexa.Game.Services;

/// <summary>The analytics service that follows how far players come.</summary>
public static class DevToDev
{
    public static void SetUserId(string? gamerTag) => AnalyticsOutput.Instance.Send(AnalyticsService.DevToDev, "user", "id", ("id", gamerTag ?? ""));

    public static void LevelUp(int level) => AnalyticsOutput.Instance.Send(AnalyticsService.DevToDev, "level", "level_up", ("level", level));
}
