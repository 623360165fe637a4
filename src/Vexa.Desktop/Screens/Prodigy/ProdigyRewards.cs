/*
 * Turns the rewards of a choice into small coloured labels, for the answer before it is chosen and
 * for its outcome afterwards.
 */
using RewardType = Vexa.Game.LifeSim.ProdigyEventReward.RewardType;

namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>What an answer changes in the prodigy's life, in a few words.</summary>
internal static class ProdigyRewards
{
    /// <summary>
    /// The query is lazy and makes new chips each time it is enumerated. Only a value below zero is
    /// bad, so zero counts as good.
    /// </summary>
    public static IEnumerable<StatsChip> List(ProdigyRandomEventChoice choice) => choice.ListRewards.Select(reward => new StatsChip
    {
        Text = GetLabel(reward),
        Tone = reward.Value < 0 ? Tone.Bad : Tone.Good,
    });

    private static string GetLabel(ProdigyEventReward reward)
    {
        // The last arm takes LevelConfidence's place without naming it: a type not listed here
        // gets the confidence label.
        string key = reward.Type switch
        {
            RewardType.ProdigyPoints => "prodigy_event_reward_prodigy_points",
            RewardType.SkillPoints => "prodigy_event_reward_skill_points",
            RewardType.Trait => "prodigy_event_reward_trait",
            RewardType.Popularity => "prodigy_event_reward_popularity",
            RewardType.LevelSkill => "prodigy_event_reward_skills",
            RewardType.LevelMorale => "prodigy_event_reward_morale",
            RewardType.LoveLevel => "prodigy_event_reward_love",
            _ => "prodigy_event_reward_confidence",
        };
        // A trait is shown by its own text, while the other types show their value as a signed
        // whole number.
        return TranslationService.Instance.GetString(key, reward.Type == RewardType.Trait ? reward.NewTrait : Figures.Signed(reward.Value.TruncateToInt()));
    }
}
