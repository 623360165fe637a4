/*
 * Applies one effect of an answer or a summer to the character. Type chooses what changes, and
 * Value or NewTrait says by what; saving is left to the caller, ApplyEventRewards.
 */
namespace Vexa.Game.LifeSim;

/// <summary>What an answer changes in a prodigy's life.</summary>
public sealed class ProdigyEventReward
{
    public RewardType Type { get; init; }
    public float Value { get; init; }
    /// <summary>
    /// Read for Trait alone. A condition finds it by exact text, so it must be spelled like its
    /// RequiredTrait.
    /// </summary>
    public string NewTrait { get; init; } = "";

    public enum RewardType
    {
        ProdigyPoints = 0,
        SkillPoints = 1,
        Trait = 2,
        Popularity = 3,
        LevelSkill = 4,
        LevelMorale = 5,
        LevelConfidence = 6,
        LoveLevel = 7,
    }

    public void Apply(ProdigyCharacter character)
    {
        // The character's methods take whole numbers, so a fraction in Value is lost.
        int value = Value.TruncateToInt();
        switch (Type)
        {
            case RewardType.ProdigyPoints:
                character.AddProdigyPoints(value);
                break;
            case RewardType.SkillPoints:
                character.AddSkillPoints(value);
                break;
            case RewardType.Trait:
                character.ListPersonalityTraits.Add(NewTrait);
                break;
            case RewardType.Popularity:
                character.AddPopularity(value);
                break;
            case RewardType.LevelSkill:
                character.ChangeSkillsLevel(value);
                break;
            case RewardType.LevelMorale:
                character.ChangeMoraleLevel(value);
                break;
            case RewardType.LoveLevel:
                character.AddLoveLevel(value);
                break;
            // LevelConfidence has no case of its own and ends here, as would a new type without
            // one.
            default:
                character.ChangeConfidenceLevel(value);
                break;
        }
    }
}
