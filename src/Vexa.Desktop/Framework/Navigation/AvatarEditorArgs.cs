namespace Vexa.Desktop.Framework;

/// <summary>Changes a player's portrait.</summary>
public sealed record AvatarEditorArgs(string PlayerId, bool IsFemale) : INavigationArgs;
