namespace Vexa.Desktop.Framework;

/// <summary>One souvenir of the stadium.</summary>
public sealed record SouvenirDetailsArgs(string SouvenirId) : INavigationArgs;
