namespace Vexa.Game.Core;

/// <summary>One day of games, stored under its own key.</summary>
[SavedRecord]
public abstract class GameDay
{
    public string id = RandomExtension.GenerateId();

    /// <summary>Drops what the stored day does not need.</summary>
    public abstract void PrepareForSave();
}
