namespace Vexa.Game.Core;

/// <summary>What the container remembers of the player, whichever career he plays.</summary>
internal sealed class PlayerRecords : IPlayerKeeper
{
    public static string[] Keys => [DataContainer.PrefsPlayerGlobal];

    public GlobalPlayerProfile? Profile;
}
