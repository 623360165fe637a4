namespace Vexa.Game.Services;

/// <summary>The services that are told what players do, each in its own way.</summary>
public enum AnalyticsService
{
    GameAnalytics,
    Firebase,
    DevToDev,
}
