namespace Vexa.Game.Core;

/// <summary>Writes and deletions of one career, and of the player's marks and belongings, that reach the disk together on <see cref="Commit"/>, or not at all.</summary>
public interface ISaveTransaction : IDisposable
{
    void Commit();
}
