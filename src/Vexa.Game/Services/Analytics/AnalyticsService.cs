namespace Vexa.Game.Services;

/// <summary>The services that are told what players do, each in its own way.</summary>
public enum AnalyticsService
{
    GameAnalytics,
    Firebase,
    DevToDev,

    /// <summary>Knows the same few events of every game.</summary>
    Standard,
}
