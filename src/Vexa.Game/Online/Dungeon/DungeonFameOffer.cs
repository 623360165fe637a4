namespace Vexa.Game.Online;

/// <summary>More life during a run.</summary>
[SavedRecord]
public sealed class DungeonFameOffer
{
    /// <summary>The key of what it is called.</summary>
    public string Description = "";

    public int Price;
    public int FameBonus;
}
