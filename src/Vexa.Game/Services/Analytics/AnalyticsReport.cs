namespace Vexa.Game.Services;

/// <summary>One thing that one service is told of what a player does.</summary>
/// <param name="Service">Who is told.</param>
/// <param name="Kind">What the service takes it for: "event", "resource", "progression" and the like.</param>
/// <param name="Name">The event's name, or the currency's, or the property's.</param>
/// <param name="Values">In the order in which they are reported.</param>
public sealed record AnalyticsReport(AnalyticsService Service, string Kind, string Name, IReadOnlyList<KeyValuePair<string, string>> Values);
