namespace Vexa.Game.LifeSim;

/// <summary>A catalogue of events, one of which may happen on a day.</summary>
public sealed class RandomEvents
{
    /// <summary>Leaves the chance of an event to the catalogue.</summary>
    public const int OwnProbability = -1;

    private const int FirstDay = 4;

    /// <summary>On this day of his first season something happens to every coach.</summary>
    private const int CertainDay = 5;

    /// <summary>What may happen to a coach. Nobody has written it down yet.</summary>
    [NotBuiltYet]
    public static RandomEvents OfCoach => new();

    /// <summary>In percent.</summary>
    public int RandomEventProbability { get; init; }

    public List<RandomEvent> ListEvents { get; init; } = [];

    /// <summary>What happens today, ready to be shown, or nothing.</summary>
    public RandomEvent? GetRandomEvent(PlayerProfile playerProfile, Season season, SportsTeam coachTeam, int eventProbability)
    {
        if (season.isInPlayoffs || season.currentDay < FirstDay || ListEvents.Count == 0)
        {
            return null;
        }

        int probability = eventProbability > 0 ? eventProbability
            : season.Mode.FollowsOnePlayer ? RandomEventProbability
            : Career.Analytics.GetRemoteConfigInt("firebase_qhr_events_probability", RandomEventProbability);
        bool isCertain = season.currentDay == CertainDay && playerProfile.SeasonsCount == 1;
        if (RandomExtension.RollD100() > probability && !isCertain)
        {
            return null;
        }

        EventConditions conditions = new(playerProfile, season, coachTeam);
        return ListEvents.FindAll(conditions.Allow).Sample() is { } picked ? EventCasting.Prepare(picked, playerProfile, season, coachTeam) : null;
    }

    /// <summary>The event to which an answer has led, ready to be shown, or nothing. It asks for no conditions.</summary>
    public RandomEvent? PrepareFollowUp(string id) =>
        ListEvents.Find(happening => happening.Id == id) is { } next
        && DataContainer.Instance.GetPlayer() is { } player
        && BasketballDataContainer.Instance.GetSeason() is { } season
        && season.GetTeamById(player.TeamId) is { } team
            ? EventCasting.Prepare(next, player, season, team)
            : null;
}
