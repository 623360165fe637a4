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
        SPRING_TRAINING = 2,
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
        MIN_NUMER_SEASONS = 20,
        REDEZAZAVA_MIN_WINS = 21,
        REDEZAZAVA_MIN_LOSES = 22,
        LAST_GAME_WIN = 23,
        LAST_GAME_LOSS = 24,
    }
}
