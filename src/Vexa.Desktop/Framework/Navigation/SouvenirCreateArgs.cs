namespace Vexa.Desktop.Framework;

/// <summary>A new souvenir for one part of the stadium.</summary>
/// <param name="Title">A league title that is to hang there as a banner.</param>
public sealed record SouvenirCreateArgs(StadiumSouvenir.SouvenirSection Section, Souvenir? Title = null) : INavigationArgs;
