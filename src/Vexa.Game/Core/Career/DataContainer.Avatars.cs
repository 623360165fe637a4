namespace Vexa.Game.Core;

/// <summary>The portraits that ship with the game, for players who have no picture of their own.</summary>
public sealed partial class DataContainer
{
    public const string FamilyPrefix = "family/";

    private const int FemalePortraits = 19;
    private const int MalePortraits = 21;

    /// <summary>What he looks like: his own choice, or what the career drew for him. Empty when nobody ever chose.</summary>
    public string GetAvatarText(SportsPlayer player) => player.AvatarUrl is { Length: > 0 } own ? own : GetPlayerAvatar(player.Id) ?? "";

    /// <summary>The child looks like its family: <see cref="FamilyPrefix"/>, the parent's id, a slash and the parent's own text.</summary>
    public void InheritAvatar(SportsPlayer child, SportsPlayer parent) =>
        AddNewAvatar(child.Id, $"{FamilyPrefix}{parent.Id}/{GetAvatarText(parent)}", save: true, clearCache: false);

    public void SetDefaultAvatarToPlayer(SportsPlayer player, bool isFemale, bool shouldSave, bool shouldClearCache)
    {
        player.AvatarUrl = null;
        int number = RandomExtension.NextInt(1, isFemale ? FemalePortraits : MalePortraits);
        AddNewAvatar(player.Id, $"default/npc_portrait_{(isFemale ? "female" : "male")}_{number}", shouldSave, shouldClearCache);
    }
}
