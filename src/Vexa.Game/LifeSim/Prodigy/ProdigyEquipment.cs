/*
 * Describes one item of the prodigy's equipment: its kind, rarity, colours and what it adds to
 * each of four skills.
 */
namespace Vexa.Game.LifeSim;

/// <summary>Something for a prodigy to wear.</summary>
public sealed class ProdigyEquipment
{
    /// <summary>
    /// The character's lists of owned and worn items hold this id, and GetEquipmentById looks it up
    /// by exact match.
    /// </summary>
    public string Id { get; init; } = "";
    public string Name { get; init; } = "";

    /// <summary>Only one of a type is worn at a time.</summary>
    public EquipmentType Type { get; init; }

    public EquipmentRarity Rarity { get; init; }
    /// <summary>
    /// GetBonus counts from 0, so index 1 gives Skill2Bonus, while 0 and anything outside 1 to 3
    /// give this one.
    /// </summary>
    public int Skill1Bonus { get; init; }
    public int Skill2Bonus { get; init; }
    public int Skill3Bonus { get; init; }
    public int Skill4Bonus { get; init; }
    public GameColor ItemColor { get; init; }
    public GameColor DecorationColor { get; init; }

    public enum EquipmentType
    {
        SLEEVE = 0,
        SHOES = 1,
        HEADBAND = 2,
    }

    public enum EquipmentRarity
    {
        COMMON = 0,
        UNCOMMON = 1,
        RARE = 2,
        EPIC = 3,
        LEGENDARY = 4,
    }

    /// <param name="skillIndex">0 to 3.</param>
    public int GetBonus(int skillIndex) => skillIndex switch
    {
        1 => Skill2Bonus,
        2 => Skill3Bonus,
        3 => Skill4Bonus,
        _ => Skill1Bonus,
    };
}
