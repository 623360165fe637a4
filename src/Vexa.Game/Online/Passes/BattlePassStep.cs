namespace Vexa.Game.Online;

/// <summary>One reward of a pass. Only the amount that suits its type counts.</summary>
[SavedRecord]
public sealed class BattlePassStep
{
    public enum RewardType
    {
        TrainingPoints = 0,
        SagaItem = 1,

        /// <summary>The title of a season.</summary>
        Elite = 2,
        DungeonEnergy = 3,
        CardReward = 4,
        StadiumMoney = 5,
        AllStar = 6,
        FpPoints = 7,
        SkillPoints = 8,
        FpShoeCurrency = 9,
    }

    /// <summary>Its place on the track, from 0.</summary>
    public int Id;

    public int XpNeeded;
    public RewardType Type;
    public bool IsFeatured;

    /// <summary>What stands on rewards that the studio's server pays.</summary>
    public string CustomLabel = "";

    public int TrainingPoints;
    public int DungeonEnergy;
    public int StadiumMoney;
    public int FranchisePoints;
    public int SkillPoints;
    public int ShoeCurrency;
    public string SagaItemId = "";
    public int SagaItemQuantity = 1;
}
