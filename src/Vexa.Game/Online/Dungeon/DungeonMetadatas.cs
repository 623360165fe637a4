using ItemRarity = Vexa.Game.CareerModes.MyPlayerItem.ItemRarity;
using RewardType = Vexa.Game.Online.DungeonReward.RewardType;

namespace Vexa.Game.Online;

/// <summary>The dungeons of a week, what they pay, and what is sold beside them.</summary>
[SavedRecord]
public sealed partial class DungeonMetadatas
{
    private const int MaxRating = 120;

    /// <summary>The roll that brings something for the bag, and the one that brings training points.</summary>
    private const int RollForItem = 50;
    private const int RollForTraining = 15;

    private const int Choices = 3;
    private const int DrawsForAnother = 8;
    private const double BossFactor = 1.2;

    public string Id = RandomExtension.GenerateShortId();
    public string Name = "";

    /// <summary>The studio's way to say that what is known here still holds.</summary>
    public bool Success;

    public List<DungeonMetadata> ListMetadatas = [];

    /// <summary>The key of what stands below the offers.</summary>
    public string IapFameOfferText = "";

    public List<DungeonFameOffer> ListFameOffers = [];
    public List<string> ListShopShoes = [];

    /// <summary>By rarity.</summary>
    public List<int> ListShopShoePrices = [];

    public List<string> ListShopItems = [];

    /// <inheritdoc cref="ListShopShoePrices"/>
    public List<int> ListShopItemPrices = [];

    public float BaseUpgradePrice = 150;
    public float UpgradePriceCoefficient = 1.009f;
    public int VictorySoftCurrencyReward = 1000;
    public int VictoryTrainingPointsReward = 5000;
    public float RewardFactorTrainingPoints = 3;
    public float RewardFactorSoftCurrency = 2;
    public int PriceResetStats = 350;

    public DungeonMetadata? GetDungeonMetadataById(string id) => ListMetadatas.Find(dungeon => dungeon.Id == id);

    /// <summary>No training leads higher.</summary>
    public static int GetMaxRating() => MaxRating;

    /// <param name="forcedRoll">From 1 to 100; anything below lets chance decide.</param>
    public DungeonReward GenerateReward(int forcedRoll)
    {
        int luck = RandomExtension.RollGaussianD100();
        int roll = forcedRoll > 0 ? forcedRoll : RandomExtension.RollD100();
        DungeonItemsMetadatas? things = DungeonEngine.GetInstance().DungeonItemsMetadatas;
        return roll switch
        {
            < 10 => new DungeonReward { Type = RewardType.SoftCurrency, RewardIntValue = (RewardFactorSoftCurrency * (luck + 1)).TruncateToInt() },
            < 20 => new DungeonReward { Type = RewardType.TrainingPoints, RewardIntValue = (RewardFactorTrainingPoints * (2 * luck + 1)).TruncateToInt() },
            < 90 => new DungeonReward { Type = RewardType.Item, RewardItemId = GetItemDropWithRarity(things?.ListItems ?? [])?.Id },
            <= 94 => new DungeonReward { Type = RewardType.Shoes, RewardItemId = GetItemDropWithRarity(things?.ListShoes ?? [])?.Id },
            _ => new DungeonReward { Type = RewardType.Life, RewardIntValue = luck / 4 },
        };
    }

    /// <summary>Something for the bag is one of three.</summary>
    public List<DungeonReward> GenerateFinds(int forcedRoll)
    {
        DungeonReward first = GenerateReward(forcedRoll);
        if (first.Type == RewardType.TrainingPoints)
        {
            first.RewardIntValue *= RandomExtension.NextInt(2, 4);
        }

        List<DungeonReward> finds = [first];
        while (first.Type == RewardType.Item && finds.Count < Choices)
        {
            finds.Add(GenerateAnother(finds));
        }

        return finds;
    }

    public void GenerateRewardStep(DungeonStep step, int forcedRoll)
    {
        step.Type = DungeonStep.StepType.Reward;
        step.ListRewards = GenerateFinds(forcedRoll);
        step.IsFixedReward = forcedRoll > 0;
    }

    /// <summary>What a team leaves behind that was beaten.</summary>
    public DungeonReward GenerateLevelReward(DungeonStep step)
    {
        DungeonReward reward = GenerateReward(RollForTraining);
        if (step.Level is { IsBoss: true })
        {
            reward.RewardIntValue = (reward.RewardIntValue * BossFactor).TruncateToInt();
        }

        step.ListRewards = [reward];
        return reward;
    }

    /// <summary>Nothing when there is nothing so rare.</summary>
    public static DungeonItem? GetItemDropWithRarity(List<DungeonItem> listDungeonItems)
    {
        int roll = RandomExtension.RollD100();
        ItemRarity rarity = roll switch
        {
            <= 50 => ItemRarity.Common,
            <= 79 => ItemRarity.Uncommon,
            <= 89 => ItemRarity.Rare,
            <= 97 => ItemRarity.Epic,
            _ => ItemRarity.Dravenic,
        };
        return listDungeonItems.FindAll(item => item.Rarity == rarity).Sample();
    }

    /// <summary>Who may choose wants to see different things.</summary>
    private DungeonReward GenerateAnother(List<DungeonReward> finds)
    {
        DungeonReward another = GenerateReward(RollForItem);
        for (int i = 0; i < DrawsForAnother && finds.Exists(known => known.RewardItemId == another.RewardItemId); i++)
        {
            another = GenerateReward(RollForItem);
        }

        return another;
    }
}
