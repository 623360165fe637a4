namespace Vexa.Game.Services;

/// <summary>A piece of user-made content and the folder that holds its files.</summary>
public sealed record InstalledMod(int ModId, string InstallFolder);
