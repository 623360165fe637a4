/*
 * Tests an event's conditions against the coach's career, the season and his team. Allow first
 * turns away a unique event that is already in ListUniqueEvents, then asks Holds about the
 * conditions, and a single failure is enough to refuse. A condition type without a case in Holds
 * counts as met, so a new type has no effect here until it gets one.
 */
using static Vexa.Game.LifeSim.RandomEventCondition;

namespace Vexa.Game.LifeSim;

/// <summary>Knows which events could happen to a coach today.</summary>
internal sealed class EventConditions(PlayerProfile player, Season season, SportsTeam coachTeam)
{
    /// <summary>
    /// Looked up once, when the object is built, and may be null. WINNING_RECORD and LOSING_RECORD
    /// are then both false, because such a comparison with null is false; 10 wins and 10 losses
    /// also satisfy neither.
    /// </summary>
    private readonly SportsTeamStats? record = season.GetTeamStatsById<SportsTeamStats>(coachTeam.id);

    /// <summary>A unique event happens once in a career.</summary>
    public bool Allow(RandomEvent happening) =>
        !(happening.IsUnique && player.ListUniqueEvents.Contains(happening.Id)) && happening.ListConditions.TrueForAll(Holds);

    /// <summary>Conditions about whom the event is about are tested when he is chosen.</summary>
    private bool Holds(RandomEventCondition condition) => condition.Type switch
    {
        ConditionType.MIN_DAY => season.currentDay >= condition.Value,
        ConditionType.MAX_DAY => season.currentDay <= condition.Value,
        ConditionType.SPRING_TRAINING => season.isPreseason,
        ConditionType.WINNING_STREAK => Streak.Count(record?.streak) >= condition.Value,
        ConditionType.LOSING_STREAK => -Streak.Count(record?.streak) >= condition.Value,
        ConditionType.WINNING_RECORD => record?.wins > record?.loses,
        ConditionType.LOSING_RECORD => record?.loses > record?.wins,
        ConditionType.PREVIOUS_EVENT => player.ListUniqueEvents.Contains(condition.StringValue),
        ConditionType.PREVIOUS_CHOICE => player.ListSavedEventsData.Exists(choice => choice.ChoiceId == condition.StringValue),
        ConditionType.ZUZOVA_IS_HERE => season.GetSeasonConfig().IsRivalryEnabled && Career.Storyline.HasStartedZuzovaChapter(player),
        ConditionType.MIN_CUPS => coachTeam.GetAwardsCount(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION) >= condition.Value,
        ConditionType.SEASONS_COUNT or ConditionType.MIN_NUMER_SEASONS => player.SeasonsCount >= condition.Value,
        ConditionType.TRAINING_POINTS => coachTeam.TrainingPoints >= condition.Value,
        ConditionType.REDEZAZAVA_MIN_WINS => player.RedezazavaWins >= condition.Value,
        ConditionType.REDEZAZAVA_MIN_LOSES => player.RedezazavaLoses >= condition.Value,
        _ => true,
    };
}
