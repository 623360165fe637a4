namespace Vexa.Game.Core;

/// <summary>
/// Keeps in memory what the player owns and has taken across all careers. Its files are stored in one go with the career that gave it to him,
/// and read anew when that failed: it is the world's <see cref="GameWorld.PlayerSingle{T}"/>.
/// </summary>
public interface IPlayerKeeper
{
    /// <summary>The keys of its files, all in the global folder.</summary>
    static abstract string[] Keys { get; }
}
