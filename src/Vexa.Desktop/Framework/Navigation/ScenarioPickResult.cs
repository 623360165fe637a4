namespace Vexa.Desktop.Framework;

/// <summary>The scenario picked for a new team.</summary>
public sealed record ScenarioPickResult(string ScenarioId) : INavigationArgs;
