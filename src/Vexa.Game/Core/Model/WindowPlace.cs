namespace Vexa.Game.Core;

/// <summary>Where the player left the game's window.</summary>
[SavedRecord]
public sealed class WindowPlace
{
    public const string PrefsWindow = "PREFS_WINDOW";

    public int X;
    public int Y;
    public double Width;
    public double Height;

    /// <summary>The other figures tell its size and place when it isn't.</summary>
    public bool IsMaximized;
}
