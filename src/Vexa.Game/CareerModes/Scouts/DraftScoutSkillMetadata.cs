/*
 * Describes one learnable skill as plain data, which DraftScout looks up by Type and then matches
 * by Id to the scout's own levels.
 */
namespace Vexa.Game.CareerModes;

/// <summary>Something that a draft scout can learn.</summary>
public sealed class DraftScoutSkillMetadata
{
    /// <summary>
    /// Changing it makes scouts who learnt the skill count as level 0.
    /// </summary>
    public string Id { get; init; } = "";
    public string Name { get; init; } = "";
    public DraftScoutSkillType Type { get; init; }

    /// <summary>"X" stands for the effect.</summary>
    public string Description { get; init; } = "";

    public string Icon { get; init; } = "";
    public int MinCoachLevel { get; init; }

    /// <summary>In training points.</summary>
    public int PricePerLevel { get; init; }

    public int MaxLevel { get; init; } = 5;
    public int EffectPerLevel { get; init; } = 1;

    public enum DraftScoutSkillType
    {
        Leadership = 0,
        GuardsAccuracy = 1,
        ForwardsAccuracy = 2,
        /// <summary>
        /// Level 3 adds 3 to GetGuardsSkillForDraft.
        /// </summary>
        GuardsSpeed = 3,
        ForwardsSpeed = 4,
    }
}
