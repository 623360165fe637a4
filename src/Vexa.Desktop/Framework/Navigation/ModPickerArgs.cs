/*
 * Carries one ModType, set in the constructor and read-only afterwards, to the screen that opens.
 */
namespace Vexa.Desktop.Framework;

/// <summary>User-made content of one kind.</summary>
public sealed class ModPickerArgs : INavigationArgs
{
    public ModPickerArgs(ModType type) => Type = type;

    public enum ModType
    {
        Name,
        FullRoster,
        Draft,
    }

    public ModType Type { get; }
}
