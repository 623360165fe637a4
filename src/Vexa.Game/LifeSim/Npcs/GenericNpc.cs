namespace Vexa.Game.LifeSim;

/// <summary>Somebody in a player's life: a friend, a partner, a teammate.</summary>
[SavedRecord]
public class GenericNpc : Npc
{
    /// <summary>For reading a stored person.</summary>
    public GenericNpc()
    {
    }

    public GenericNpc(string id)
        : base(id)
    {
    }
}
