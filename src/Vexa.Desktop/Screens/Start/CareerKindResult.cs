namespace Vexa.Desktop.Screens.Start;

/// <summary>The kind of career that the player has chosen.</summary>
public sealed record CareerKindResult(GameMode Mode) : INavigationArgs;
