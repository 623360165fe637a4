namespace Vexa.Desktop.Framework;

/// <summary>The scenario picked for a new team, with the user-made league that it is played in.</summary>
public sealed record ScenarioPickResult(string ScenarioId, ModSelectionArgs? Mod = null) : INavigationArgs;
