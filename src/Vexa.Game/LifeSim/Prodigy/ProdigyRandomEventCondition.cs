/*
 * Tests one requirement against the character. Events and summers hold lists of these, and all in
 * a list must hold before it can be drawn.
 */
namespace Vexa.Game.LifeSim;

/// <summary>What must hold before something can happen to a prodigy.</summary>
public sealed class ProdigyRandomEventCondition
{
    public ConditionType Type { get; init; }
    /// <summary>
    /// The limit itself counts: with 2, MAX_LEVEL holds at levels 0 to 2 and MIN_LEVEL from 2 on.
    /// PREVIOUS_EVENT, TRAIT and NO_LOVE ignore it.
    /// </summary>
    public float Value { get; init; }
    public string PreviousEventId { get; init; } = "";
    public string RequiredTrait { get; init; } = "";

    public enum ConditionType
    {
        MAX_LEVEL = 0,
        MIN_LEVEL = 1,
        POPULARITY = 2,
        LEVEL_SKILL = 3,
        LEVEL_MORALE = 4,
        LEVEL_CONFIDENCE = 5,
        PREVIOUS_EVENT = 6,
        TRAIT = 7,
        LOVE_MIN_LEVEL = 8,
        /// <summary>
        /// Handled by the last arm of Holds, where a new type without its own arm would also end
        /// up.
        /// </summary>
        NO_LOVE = 9,
    }

    public bool Holds(ProdigyCharacter character) => Type switch
    {
        ConditionType.MAX_LEVEL => character.Level <= Value,
        ConditionType.MIN_LEVEL => character.Level >= Value,
        ConditionType.POPULARITY => character.Popularity >= Value,
        ConditionType.LEVEL_SKILL => character.LevelSkills >= Value,
        ConditionType.LEVEL_MORALE => character.LevelMorale >= Value,
        ConditionType.LEVEL_CONFIDENCE => character.LevelConfidence >= Value,
        ConditionType.PREVIOUS_EVENT => character.ListPreviousEventsId.Contains(PreviousEventId),
        ConditionType.TRAIT => character.ListPersonalityTraits.Contains(RequiredTrait),
        ConditionType.LOVE_MIN_LEVEL => character.LoveLevel >= Value,
        _ => character.LoveLevel == 0,
    };
}
