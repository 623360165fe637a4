namespace Vexa.Desktop.Framework;

/// <summary>The user-made content that was switched on.</summary>
public sealed record ModSelectionArgs(int ModId, string ModName) : INavigationArgs;
