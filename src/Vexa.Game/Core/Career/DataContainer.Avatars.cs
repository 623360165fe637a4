namespace Vexa.Game.Core;

/// <summary>The portraits that ship with the game, for players who have no picture of their own.</summary>
public sealed partial class DataContainer
{
    private const int FemalePortraits = 19;
    private const int MalePortraits = 21;

    public void SetDefaultAvatarToPlayer(SportsPlayer player, bool isFemale, bool shouldSave, bool shouldClearCache)
    {
        player.AvatarUrl = null;
        int number = RandomExtension.NextInt(1, isFemale ? FemalePortraits : MalePortraits);
        AddNewAvatar(player.id, $"default/npc_portrait_{(isFemale ? "female" : "male")}_{number}", shouldSave, shouldClearCache);
    }
}
