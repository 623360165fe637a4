using System.Text.Json.Serialization;

namespace Vexa.Game.LifeSim;

/// <summary>What an answer to a random event brings or costs.</summary>
public class RandomEventReward
{
    /// <summary>In one player's career, where morale decides about nothing. As many as a point of the margin brings in a win.</summary>
    public const int SkillPointsPerMorale = 10;

    public RewardType RewardValueType;
    public int RewardValue;
    public string RewardStringValue = "";

    /// <summary>Morale or energy for the whole team, though the event is about one of its players.</summary>
    public bool IsForTeam;

    /// <summary>A friend for the franchise player, and that friend's first message.</summary>
    public string RewardFriendValue = "";

    public string RewardFriendInitialMessage = "";

    /// <summary>The trait given, or taken away.</summary>
    public string TraitId = "";

    [JsonIgnore]
    public WillTraitMetadata? Trait => WillEngine.GetInstance().WillData.ListWillTraitMetadatas.Find(trait => trait.Id == TraitId);

    /// <summary>The event that follows at once.</summary>
    public string? RandomEventId;

    public Npc.NpcTag NpcTagToAdd;
    public Npc.NpcTag NpcTagToRemove;

    /// <summary>What it is worth in this career. Morale decides about a coach's contracts; a franchise player takes his to practice, and learns from it.</summary>
    [JsonIgnore]
    public RandomEventReward InThisCareer => RewardValueType == RewardType.MORALE && Career.Mode.FollowsOnePlayer
        ? new RandomEventReward { RewardValueType = RewardType.SKILL_POINTS, RewardValue = RewardValue * SkillPointsPerMorale }
        : this;

    public enum RewardType
    {
        TRAINING_POINTS = 0,
        STADIUM_MONEY = 1,
        MORALE = 2,
        ENERGY = 3,
        POPULARITY = 4,
        FANS = 5,
        NICKNAME = 6,
        TRAIT = 7,
        TRAIT_REMOVE = 8,
        MY_PLAYER_TP = 9,
        MY_PLAYER_FRIEND = 10,
        OTHER_EVENT = 11,
        NPC_TAG = 12,
        NPC_TAG_REMOVE = 13,
        REDEZAZAVA_CHALLENGE = 14,
        SKILL_POINTS = 15,
        FOLLOWERS = 16,
        FP_CUSTOM_SHOE_TOKEN = 17,
    }
}
