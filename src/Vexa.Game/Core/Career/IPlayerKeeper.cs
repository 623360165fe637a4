namespace Vexa.Game.Core;

/// <summary>
/// Keeps what the player owns and has taken across all careers. Its files are stored in one go with the career that gave it to him, and none of
/// it is stored when that failed: who has it in memory, too, is the world's <see cref="GameWorld.PlayerSingle{T}"/>, and reads it anew then.
/// </summary>
public interface IPlayerKeeper
{
    /// <summary>The keys of its files, all in the global folder.</summary>
    static abstract string[] Keys { get; }
}
