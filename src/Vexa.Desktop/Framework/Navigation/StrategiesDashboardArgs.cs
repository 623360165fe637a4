namespace Vexa.Desktop.Framework;

/// <summary>The strategies of one team.</summary>
public sealed record StrategiesDashboardArgs(string TeamId) : INavigationArgs;
