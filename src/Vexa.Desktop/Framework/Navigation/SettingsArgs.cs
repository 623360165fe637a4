namespace Vexa.Desktop.Framework;

/// <summary>The settings as the main menu opens them, where no career is being played.</summary>
public sealed class SettingsArgs : INavigationArgs;
