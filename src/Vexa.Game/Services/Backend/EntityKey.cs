namespace Vexa.Game.Services;

/// <summary>An owner of files at the backend.</summary>
public sealed record EntityKey(string Id, string Type);
