namespace Vexa.Game.CareerModes;

/// <summary>What challenges are made from: the texts, the range of the target and what each unit of it pays.</summary>
public sealed class ChallengeModel
{
    [SavedRecord]
    public enum ChallengeType
    {
        SCORE_POINTS = 0,
        HR = 1,
        STRIKEOUTS = 2,
        COMPLETE_GAME = 3,
        STADIUM_EVENT = 4,
        TRAIN_PLAYER = 5,
        PLAY_X_GAMES = 6,
        PLAY_MP_GAMES = 7,
        PLAYER_WEEK_TITLE = 8,
        MVP_TITLE = 9,
        COTY_TITLE = 10,
        STARTER = 11,
        PLAY_SAGA_MODE = 12,
        PLAY_CONTEST_GAMES = 13,
        PLAY_ROAD_GAMES = 14,
        PASSING_YARDS = 15,
        RUSHING_YARDS = 16,
        THREE_POINTS = 17,
        REBOUNDS = 18,
        ASSISTS = 19,
        STEALS = 20,
        JOURNEY = 21,
        CHALLENGE_ACCOMPLISHED = 22,
        BLOCKS = 23,
        TRAIN_COACHES = 24,
        PLAY_ARENA_GAME = 25,
        PLAY_CITY_GAME = 26,
        WIN_GAME = 27,
        DOUBLE_DOUBLE = 28,
        TRIPLE_DOUBLE = 29,
        MY_PLAYER_POINTS = 30,
        MY_PLAYER_REBOUNDS = 31,
        MY_PLAYER_ASSISTS = 32,
        MY_PLAYER_WINS = 33,
        MY_PLAYER_THREES = 34,
    }

    private const int StarterReward = 50;

    public string Id { get; init; } = RandomExtension.GenerateShortId();
    public string Title { get; init; } = "";

    /// <summary>The target takes the place of " X ".</summary>
    public string Description { get; init; } = "";

    public string Hint { get; init; } = "";
    public ChallengeType Type { get; init; }

    /// <summary>The reward for each unit of the target.</summary>
    public float XFactor { get; init; }

    public float XMinValue { get; init; }
    public float XMaxValue { get; init; }
    public bool IsDaily { get; init; } = true;
    public bool IsWeekly { get; init; } = true;

    /// <summary>For the careers of a single player, and only for them.</summary>
    public bool IsEligibleForMyPlayer { get; init; }

    /// <summary>An assistant coach proposes it for one player, with <see cref="PlayerProceduralMessage"/>.</summary>
    public bool IsEligibleForPlayerProcedural { get; init; }

    public StarterChallenge? StarterId { get; init; }

    /// <summary>The starter challenges that follow.</summary>
    public StarterChallenge[] UnlockedChallengeId { get; init; } = [];

    /// <summary>With the tokens PLAYER, ASSISTANT, FASSISTANT (his first name) and COACH.</summary>
    public string PlayerProceduralMessage { get; init; } = "";

    public bool IsTiedToMp() => Type is
        ChallengeType.PLAY_MP_GAMES
        or ChallengeType.PLAY_SAGA_MODE
        or ChallengeType.PLAY_CONTEST_GAMES
        or ChallengeType.PLAY_ROAD_GAMES
        or ChallengeType.JOURNEY
        or ChallengeType.PLAY_ARENA_GAME
        or ChallengeType.PLAY_CITY_GAME;

    public int GetReward(int x) => Type == ChallengeType.STARTER ? StarterReward : (XFactor * x).TruncateToInt();
}
