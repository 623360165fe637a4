/*
 * Holds one learnt ability's id and level for a player.
 */
namespace Vexa.Game.CareerModes;

[SavedRecord]
public class EpicPlayerAbility
{
    public string AbilityId = "";

    /// <summary>From 0.</summary>
    public int Level;
}
