namespace Vexa.Desktop.Framework;

/// <summary>The street teams, of which the screen below may want one for itself.</summary>
public sealed class BlacktopPickerArgs : INavigationArgs
{
    public bool IsInPickerMode { get; init; }
}
