/*
 * Carries the choice between shops and decorations, which the constructor demands, and a visiting
 * flag, false unless initialized.
 */
namespace Vexa.Desktop.Framework;

/// <summary>The stadium's shops or its decorations.</summary>
public sealed class StadiumShopsArgs : INavigationArgs
{
    public StadiumShopsArgs(bool isDecorationsMode) => IsDecorationsMode = isDecorationsMode;

    public bool IsDecorationsMode { get; }

    public bool IsVisitingMode { get; init; }
}
