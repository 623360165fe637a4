namespace Vexa.Game.Online;

/// <summary>One room of a dungeon. Only what suits its type is filled in.</summary>
[SavedRecord]
public sealed class DungeonStep
{
    public StepType Type;
    public DungeonLevel? Level;
    public MiniGame MiniGameType;

    /// <summary>The two of the run's team who may go, by their place in it.</summary>
    public int MiniGameFirstPlayerIndex;

    public int MiniGameSecondPlayerIndex;
    public CompactPlayer? MiniGameOpponent;
    public int MiniGameLossDamages;

    /// <summary>The key of what is said there.</summary>
    public string FlavorText = "";

    public DungeonAlly? FoundAlly;
    public List<DungeonReward> ListRewards = [];

    /// <summary>Its rewards are always these; others are drawn when the room is reached.</summary>
    public bool IsFixedReward;

    public enum StepType
    {
        Level = 0,
        MiniGame = 1,
        Reward = 2,
        Ally = 3,
    }

    public enum MiniGame
    {
        ShootingContest = 0,
        OneOnOne = 1,
    }
}
