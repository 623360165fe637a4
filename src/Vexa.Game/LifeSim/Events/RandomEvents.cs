namespace Vexa.Game.LifeSim;

/// <summary>A catalogue of events, one of which may happen on a day.</summary>
public sealed class RandomEvents
{
    /// <summary>Leaves the chance of an event to the catalogue.</summary>
    public const int OwnProbability = -1;

    private const int FirstDay = 4;

    /// <summary>A new coach has his first event on this day.</summary>
    private const int CertainDay = 5;

    /// <summary>What may happen to a coach.</summary>
    public static RandomEvents OfCoach => GameAssets.Get<RandomEvents>();

    /// <summary>In percent.</summary>
    public int RandomEventProbability { get; init; }

    public List<RandomEvent> ListEvents { get; init; } = [];

    /// <summary>
    /// What happens today, ready to be shown, or nothing. What comes of a remembered answer goes first: a coach who waits for years has forgotten
    /// it himself. No event comes back before all the others that fit have come.
    /// </summary>
    public RandomEvent? GetRandomEvent(PlayerProfile playerProfile, BasketballSeason season, SportsTeam coachTeam, int eventProbability)
    {
        if (season.IsInPlayoffs || season.CurrentDay < FirstDay || !IsEventDay(playerProfile, season, eventProbability))
        {
            return null;
        }

        List<RandomEvent> fitting = ListEvents.FindAll(randomEvent =>
            !randomEvent.IsFollowUp
            && !(randomEvent.IsUnique && playerProfile.ListUniqueEvents.Contains(randomEvent.Id))
            && randomEvent.ListConditions.TrueForAll(condition => condition.Holds(playerProfile, season, coachTeam))
            && EventCast.CanBeFound(randomEvent, playerProfile, coachTeam)
            && SportWords.GetInstance().Fits(randomEvent.Text)
            && (!randomEvent.IsRareEvent || RandomExtension.RollD100() <= randomEvent.RareEventProbability));
        List<RandomEvent> due = fitting.FindAll(randomEvent => randomEvent.ListNpcConditionTags.Count > 0 || randomEvent.FindPreviousAnswer(playerProfile) is not null);
        return fitting.Count == 0
            ? null
            : Prepare(ToldTexts.GetInstance().Draw(due.Count > 0 ? due : fitting, randomEvent => randomEvent.Id), playerProfile, season, coachTeam);
    }

    /// <summary>Whether another story comes back to an answer.</summary>
    public bool IsRemembered(RandomEventChoice choice) => choice.ShouldSaveForLater || choice.ListRewards.Exists(reward =>
        reward.RewardValueType == RandomEventReward.RewardType.NPC_TAG && ListEvents.Exists(story => story.ListNpcConditionTags.Contains(reward.NpcTagToAdd)));

    /// <summary>The event to which an answer has led, ready to be shown, or nothing when there is nobody whom it could be about.</summary>
    public RandomEvent? PrepareFollowUp(string id, PlayerProfile profile, BasketballSeason season, SportsTeam coachTeam) =>
        ListEvents.Find(randomEvent => randomEvent.Id == id) is { } next && EventCast.CanBeFound(next, profile, coachTeam)
            ? Prepare(next, profile, season, coachTeam)
            : null;

    private static RandomEvent Prepare(RandomEvent template, PlayerProfile profile, BasketballSeason season, SportsTeam coachTeam)
    {
        RandomEvent occurrence = template.BeginOccurrence();
        EventCast.Find(occurrence, profile, coachTeam);
        occurrence.GenerateTokens(profile, season, coachTeam);
        return occurrence;
    }

    private bool IsEventDay(PlayerProfile profile, BasketballSeason season, int eventProbability)
    {
        int probability = eventProbability >= 1 ? eventProbability
            : season.Mode.FollowsOnePlayer ? RandomEventProbability
            : Career.Analytics.GetRemoteConfigInt("firebase_qhr_events_probability", RandomEventProbability);
        return RandomExtension.RollD100() <= probability || (profile.SeasonsCount == 1 && season.CurrentDay == CertainDay);
    }
}
