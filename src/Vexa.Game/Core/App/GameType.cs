namespace Vexa.Game.Core;

/// <summary>The sport of a build. This one always plays basketball.</summary>
[SavedRecord]
public enum GameType
{
    Baseball = 0,
    Basketball = 1,
    Football = 2,
    Hockey = 3,
}
