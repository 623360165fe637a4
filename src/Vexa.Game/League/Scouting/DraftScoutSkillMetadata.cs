/*
 * Sorts lessons by type: UpgradeSkill raises a base skill for the first three, but only the
 * lesson's level for the speeds.
 */
namespace Vexa.Game.League;

/// <summary>Something that a draft scout can learn.</summary>
public sealed class DraftScoutSkillMetadata : StaffSkillMetadata
{
    public DraftScoutSkillType Type { get; init; }

    public enum DraftScoutSkillType
    {
        Leadership = 0,
        GuardsAccuracy = 1,
        ForwardsAccuracy = 2,
        GuardsSpeed = 3,
        ForwardsSpeed = 4,
    }
}
