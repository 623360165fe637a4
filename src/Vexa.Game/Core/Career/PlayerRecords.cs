namespace Vexa.Game.Core;

/// <summary>What the container remembers of the player, whichever career he plays.</summary>
internal sealed class PlayerRecords
{
    public GlobalPlayerProfile? Profile;
}
