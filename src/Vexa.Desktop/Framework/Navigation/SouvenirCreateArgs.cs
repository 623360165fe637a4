namespace Vexa.Desktop.Framework;

/// <summary>A new souvenir for one part of the stadium.</summary>
public sealed record SouvenirCreateArgs(StadiumSouvenir.SouvenirSection Section) : INavigationArgs;
