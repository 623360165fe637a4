namespace Vexa.Game.LifeSim;

/// <summary>What must hold before a random event can happen.</summary>
public class RandomEventCondition
{
    public ConditionType Type;
    public int Value;
    public string StringValue = "";

    public enum ConditionType
    {
        MIN_DAY = 0,
        MAX_DAY = 1,
        PRESEASON = 2,
        INJURY = 3,
        WINNING_STREAK = 4,
        PREVIOUS_EVENT = 5,
        PREVIOUS_CHOICE = 6,
        PERSONALITY = 7,
        TRAIT = 8,
        TRAIT_TRIGGER = 9,
        LEVEL = 10,
        LOSING_STREAK = 11,
        ZUZOVA_IS_HERE = 12,
        MIN_CUPS = 13,
        WINNING_RECORD = 14,
        LOSING_RECORD = 15,
        SEASONS_COUNT = 16,
        TRAINING_POINTS = 17,
        FRANCHISE_POINTS = 18,
        MY_PLAYER_STAT = 19,
        MIN_NUMBER_OF_SEASONS = 20,
        REDEZAZAVA_MIN_WINS = 21,
        REDEZAZAVA_MIN_LOSES = 22,
        LAST_GAME_WIN = 23,
        LAST_GAME_LOSS = 24,

        /// <summary>The franchise player is known from the court, not only from the bench.</summary>
        MY_PLAYER_PLAYS = 25,
    }

    /// <summary>What a condition asks of the event's player is seen to when he is chosen.</summary>
    public bool Holds(PlayerProfile profile, BasketballSeason season, SportsTeam coachTeam)
    {
        SportsTeamStats? record = season.GetTeamStatsById(coachTeam.Id);
        int streak = record?.GetSeasonStreak() ?? 0;
        int lead = (record?.Wins ?? 0) - (record?.Loses ?? 0);
        return Type switch
        {
            ConditionType.MIN_DAY => season.CurrentDay >= Value,
            ConditionType.MAX_DAY => season.CurrentDay <= Value,
            ConditionType.PRESEASON => season.IsPreseason,
            ConditionType.WINNING_STREAK => streak >= Value,
            ConditionType.LOSING_STREAK => -streak >= Value,
            ConditionType.PREVIOUS_EVENT => profile.ListUniqueEvents.Contains(StringValue),
            ConditionType.PREVIOUS_CHOICE => profile.ListSavedEventsData.Exists(saved => saved.ChoiceId == StringValue),
            ConditionType.ZUZOVA_IS_HERE => season.GetSeasonConfig().IsRivalryEnabled && Career.Storyline.HasStartedZuzovaChapter(profile),
            // The city speaks of his titles, not of those that it won before he came.
            ConditionType.MIN_CUPS => CoachsRecord.CountTitles(profile, coachTeam.Id) >= Value,
            ConditionType.WINNING_RECORD => lead > 0,
            ConditionType.LOSING_RECORD => lead < 0,
            ConditionType.SEASONS_COUNT or ConditionType.MIN_NUMBER_OF_SEASONS => profile.SeasonsCount >= Value,
            ConditionType.TRAINING_POINTS => coachTeam.TrainingPoints >= Value,
            ConditionType.REDEZAZAVA_MIN_WINS => profile.RedezazavaWins >= Value,
            ConditionType.REDEZAZAVA_MIN_LOSES => profile.RedezazavaLoses >= Value,
            _ => true,
        };
    }
}
