/*
 * Carries out the choice made in a random event: it pays out the rewards, records that the event
 * was answered and names the event that follows. Apply is the way in and splits the rewards of the
 * choice in two, those that only point to another event and those that change something. The
 * latter go one by one through ApplyReward, and then Remember writes the answer to the profile and
 * saves. That order matters, because the saves in Remember and SaveNpcOwner are to include what
 * the rewards have changed. The class keeps no state; everything changes in the objects passed in
 * or in the shared engines and containers.
 */
namespace Vexa.Game.LifeSim;

/// <summary>What the coach's answer to a random event changes.</summary>
public static class EventAnswer
{
    private const int MaxSkillPointsReward = 1000;

    /// <summary>Applies the answer the coach chose in a random event; the result is the id of the event that follows, if any.</summary>
    public static async Task<string?> Apply(BasketballSeason season, BasketballTeam coachTeam, RandomEvent randomEvent, int choiceIndex)
    {
        // An index outside the list of choices throws here, before anything has changed.
        ILookup<bool, RandomEventReward> rewards = randomEvent.ListChoices[choiceIndex].ListRewards
            .ToLookup(reward => reward.RewardValueType == RandomEventReward.RewardType.OTHER_EVENT);
        // A lookup gives an empty sequence for a missing key, so without such a reward this is
        // null. If there are several, the last one wins.
        string? next = rewards[true].LastOrDefault()?.RandomEventId;
        List<Task> stored = [];

        // What the answer brings and that it was given are stored together. A reward changes everything at once, and waits for the disk only.
        CareerStep.Do(() =>
        {
            // AddRange runs through the lazy Select at once, so each reward is handed to its
            // guard, in list order, before Remember is called. The tasks are only collected here,
            // since this step isn't asynchronous, and are awaited after it.
            stored.AddRange(rewards[false].Select(reward => Guard.RunAsync("an event's reward", () => ApplyReward(season, coachTeam, randomEvent, reward.InThisCareer))));
            Remember(season, randomEvent, choiceIndex, next);
        });
        await Task.WhenAll(stored);
        return next;
    }

    /// <summary>
    /// Runs after the rewards and in the same step. Without a profile only the entries in it are
    /// left out; the saves and achievements still follow.
    /// </summary>
    private static void Remember(BasketballSeason season, RandomEvent randomEvent, int choiceIndex, string? next)
    {
        RandomEventSavedData? savedData = randomEvent.OnChoicePicked(choiceIndex);
        if (DataContainer.Instance.GetPlayer() is { } profile)
        {
            // Null is written too, so an answer that leads nowhere clears the open event.
            profile.OpenEventId = next;
            if (savedData is not null)
            {
                profile.ListSavedEventsData.Add(savedData);
            }

            if (randomEvent.IsUnique)
            {
                profile.ListUniqueEvents.Add(randomEvent.Id);
            }
        }

        Career.Save(withGameDays: false);
        SaveNpcOwner(randomEvent.SelectedNpc);
        RandomEventAchievements.Unlock(season, randomEvent);
    }

    /// <summary>
    /// Expects rewards without OTHER_EVENT, which Apply has sorted out; one of those would end in
    /// the default branch and change morale.
    /// </summary>
    private static async Task ApplyReward(BasketballSeason season, BasketballTeam coachTeam, RandomEvent randomEvent, RandomEventReward reward)
    {
        // Null for a reward to the team, but also when the event has selected nobody. Energy and
        // morale then go to the whole team, while popularity and traits are dropped.
        SportsPlayer? player = reward.IsForTeam ? null : randomEvent.SelectedPlayer;
        int value = reward.RewardValue;
        switch (reward.RewardValueType)
        {
            case RandomEventReward.RewardType.TRAINING_POINTS:
                coachTeam.EarnTrainingPoints(value, "random_event");
                break;
            case RandomEventReward.RewardType.STADIUM_MONEY:
                IStadiumContainer stadiums = StadiumEngine.GetInstance().StadiumContainer;
                stadiums.GetNullableStadiumByTeamId(coachTeam.Id)?.AddMoney(value, false);
                stadiums.SaveListStadiumsSync();
                break;
            // Must stand before the plain ENERGY case, which takes what this condition lets
            // through.
            case RandomEventReward.RewardType.ENERGY when player is not null:
                player.AddOrRemoveEnergy(value);
                break;
            case RandomEventReward.RewardType.ENERGY:
                coachTeam.ApplyEnergyBonus(value);
                break;
            case RandomEventReward.RewardType.POPULARITY:
                player?.AddPopularity(value);
                break;
            case RandomEventReward.RewardType.FANS:
                coachTeam.AddPopularity(value);
                break;
            case RandomEventReward.RewardType.NICKNAME:
                GiveNickname(season, player, reward.RewardStringValue);
                break;
            case RandomEventReward.RewardType.TRAIT when player is not null && reward.Trait is not null:
                await WillEngine.GetInstance().AddTraitToPlayer(player, coachTeam, reward.Trait);
                break;
            case RandomEventReward.RewardType.TRAIT_REMOVE when player is not null && reward.Trait is not null:
                await WillEngine.GetInstance().RemoveTraitFromPlayer(player, reward.Trait);
                break;
            // Catches trait rewards that lack a player or a trait. Without this case they would
            // reach the default branch and change morale by their value.
            case RandomEventReward.RewardType.TRAIT or RandomEventReward.RewardType.TRAIT_REMOVE:
                break;
            case RandomEventReward.RewardType.MY_PLAYER_TP:
                MyPlayerEngine.GetInstance().AddTrainingPoints(value, "random_event");
                break;
            case RandomEventReward.RewardType.MY_PLAYER_FRIEND:
                MyPlayerEngine.GetInstance().AddFriend(reward.RewardFriendValue, reward.RewardFriendInitialMessage);
                break;
            case RandomEventReward.RewardType.NPC_TAG:
                randomEvent.SelectedNpc?.AddTag(reward.NpcTagToAdd);
                break;
            case RandomEventReward.RewardType.NPC_TAG_REMOVE:
                randomEvent.SelectedNpc?.RemoveTag(reward.NpcTagToRemove);
                break;
            case RandomEventReward.RewardType.REDEZAZAVA_CHALLENGE:
                DataContainer.Instance.GetPlayer()?.PrepareRedezazavaChallenge();
                break;
            case RandomEventReward.RewardType.SKILL_POINTS:
                // The limit holds for each reward, not for the whole answer: one of 1500 gives
                // 1000, but two of 800 give 1600. There is no lower limit, so a negative value
                // passes unchanged.
                coachTeam.AddSkillPoints(Math.Min(value, MaxSkillPointsReward));
                break;
            case RandomEventReward.RewardType.FP_CUSTOM_SHOE_TOKEN:
                if (season.Mode.FollowsOnePlayer && MyPlayerEngine.GetInstance().GetPlayer() is { } franchisePlayer)
                {
                    franchisePlayer.AddCustomShoeToken();
                    MyPlayerEngine.GetInstance().SaveFranchisePlayer();
                }

                break;
            // Morale has no case of its own, so any type not named above counts as morale. A new
            // type needs its own case, even if it should do nothing.
            default:
                if (player is not null)
                {
                    player.AddOrRemoveMorale(value);
                }
                else
                {
                    coachTeam.ApplyMoraleBonus(value);
                }

                break;
        }
    }

    /// <summary>A franchise player takes every nickname he is given; anyone else keeps his first.</summary>
    private static void GiveNickname(BasketballSeason season, SportsPlayer? selectedPlayer, string? nickname)
    {
        if (string.IsNullOrEmpty(nickname))
        {
            return;
        }

        // In this mode the selected player is ignored: the name goes to the franchise player,
        // whoever the event was about.
        if (season.Mode.FollowsOnePlayer)
        {
            if (MyPlayerEngine.GetInstance().GetPlayerFromSeason(season) is { } franchisePlayer)
            {
                franchisePlayer.Nickname = nickname;
            }
        }
        else if (selectedPlayer is { Nickname.Length: 0 })
        {
            selectedPlayer.Nickname = Career.Texts.ReplaceAllProceduralText(nickname, '|');
        }
    }

    /// <summary>
    /// Tags given to an NPC last only if whatever holds him is saved, and that depends on his kind.
    /// With no NPC, or one of another kind, nothing is saved here.
    /// </summary>
    private static void SaveNpcOwner(INpc? npc)
    {
        switch (npc)
        {
            case StadiumChef:
                StadiumEngine.GetInstance().StadiumContainer.SaveListStadiumsSync();
                break;
            case DraftScout:
                ScoutingEngine.GetInstance().SaveDraftScouts();
                break;
            case MinorCoach:
                DataContainer.Instance.SaveMinorTeam();
                FrontOfficeEngine.GetInstance().SaveCoaches();
                break;
        }
    }
}
