namespace Vexa.Game.Online;

/// <summary>Something that a room brings. Only what suits its type counts.</summary>
[SavedRecord]
public sealed class DungeonReward
{
    public RewardType Type;
    public int RewardIntValue;
    public string? RewardItemId;
    public string? RewardAllyId;

    public enum RewardType
    {
        Life = 0,
        SoftCurrency = 1,
        Item = 2,
        Shoes = 3,
        Ally = 4,
        Resurrection = 5,
        TrainingPoints = 6,
    }
}
