/*
 * Turns the rewards of an event's choice into translated labels and toned chips. ListPromises
 * serves the time before the answer and hides the nickname; ListRewards shows every reward that
 * has a label. Both pass through MakeChip, which takes its words from GetRewardLabel, where an
 * empty label means that there is nothing to show. Both lists are lazy and read the rewards when
 * they are enumerated.
 */
using System.Globalization;

namespace Vexa.Desktop.Widgets;

/// <summary>What a choice brings, in words. What the player shall find out later has none.</summary>
internal static class EventRewards
{
    public static string GetRewardLabel(RandomEventReward reward)
    {
        // Used by most kinds that carry a number; money puts its own plus before zero and gains.
        // Kinds without an entry below end in an empty label, so a new kind stays hidden until it
        // gets one.
        string signed = FormatReward(reward.RewardValue);
        return reward.RewardValueType switch
        {
            RandomEventReward.RewardType.TRAINING_POINTS => Say("event_reward_training", signed),
            RandomEventReward.RewardType.STADIUM_MONEY => Say("event_reward_stadium", (reward.RewardValue < 0 ? "" : "+") + Figures.Till(reward.RewardValue)),
            RandomEventReward.RewardType.MORALE => Say("event_reward_morale", signed),
            RandomEventReward.RewardType.ENERGY => Say("event_reward_energy", signed),
            RandomEventReward.RewardType.POPULARITY => Say("event_reward_popularity", signed),
            RandomEventReward.RewardType.FANS => Say("fans_number", signed),
            RandomEventReward.RewardType.NICKNAME => Say("event_reward_nickname", reward.RewardStringValue),
            RandomEventReward.RewardType.TRAIT => Say("event_reward_trait", reward.Trait?.RewardLabel),
            RandomEventReward.RewardType.TRAIT_REMOVE => Say("event_reward_trait_removed", reward.Trait?.RewardLabel),
            RandomEventReward.RewardType.MY_PLAYER_TP => Say("event_reward_my_player_tp", signed),
            RandomEventReward.RewardType.MY_PLAYER_FRIEND => Say("event_reward_my_player_friend_empty", null),
            RandomEventReward.RewardType.SKILL_POINTS => Say("event_reward_my_player_skills", signed),
            RandomEventReward.RewardType.FP_CUSTOM_SHOE_TOKEN => Say("event_reward_my_player_custom_shoe_token", null),
            _ => "",
        };
    }

    /// <summary>What the coach sees before he chooses. A nickname is drawn only then.</summary>
    /// <param name="choice">One of his answers.</param>
    /// <param name="player">Whose name stands beside what he alone gets; nothing where that goes without saying.</param>
    public static IEnumerable<StatsChip> ListPromises(RandomEventChoice choice, SportsPlayer? player)
    {
        foreach (RandomEventReward reward in choice.ListRewards)
        {
            // Caught before MakeChip, which would show the name's text itself.
            if (reward.RewardValueType == RandomEventReward.RewardType.NICKNAME)
            {
                yield return new StatsChip { Text = Say("event_nickname_promised", null) };
            }
            else if (MakeChip(reward, player) is { } chip)
            {
                yield return chip;
            }
        }

        // Added once per choice, after the chips of its rewards.
        if (RandomEvents.OfCoach.IsRemembered(choice))
        {
            yield return new StatsChip { Text = Say("event_remembered", null) };
        }
    }

    /// <summary>
    /// Rewards without a label come back as null and are dropped by OfType.
    /// </summary>
    public static IEnumerable<StatsChip> ListRewards(IEnumerable<RandomEventReward> rewards, SportsPlayer? player) =>
        rewards.Select(reward => MakeChip(reward, player)).OfType<StatsChip>();

    private static StatsChip? MakeChip(RandomEventReward promised, SportsPlayer? player)
    {
        // Label, owner and tone are all taken from this version of the reward, not from the
        // promised one.
        RandomEventReward reward = promised.InThisCareer;
        if (GetRewardLabel(reward) is not { Length: > 0 } label)
        {
            return null;
        }

        // The kinds form one pattern, so the team check applies to all three. With a player given,
        // such a chip puts his name before the label.
        bool isHisAlone = !reward.IsForTeam
            && reward.RewardValueType is RandomEventReward.RewardType.MORALE or RandomEventReward.RewardType.ENERGY or RandomEventReward.RewardType.POPULARITY;
        return new StatsChip
        {
            Text = isHisAlone && player is not null ? TranslationService.Instance.GetString("label_and_text", player.Name, label) : label,
            Tone = IsLoss(reward) ? Tone.Bad : Tone.Good,
        };
    }

    /// <summary>
    /// Losing a trait counts as a loss whatever its number says; a value of 0 is otherwise no loss.
    /// </summary>
    private static bool IsLoss(RandomEventReward reward) => reward.RewardValue < 0 || reward.RewardValueType == RandomEventReward.RewardType.TRAIT_REMOVE;

    /// <summary>
    /// The sign is always written: 5 gives "+5", -3 gives "-3" and 0 gives "+0", in the same way
    /// for every language.
    /// </summary>
    private static string FormatReward(int value) => value.ToString("+0;-0;+0", CultureInfo.InvariantCulture);

    private static string Say(string key, string? value) => TranslationService.Instance.GetString(key, value);
}
