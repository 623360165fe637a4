namespace Vexa.Game.Online;

/// <param name="Id">Its key in the wallet.</param>
/// <param name="Name">The key of its name.</param>
public sealed record Currency(string Id, string Name);
