namespace Vexa.Game.CareerModes;

/// <summary>The generators that turn wins into fans, money and training points.</summary>
public abstract partial class MinorTeam
{
    public const int RevenueTypeTraining = 0;
    public const int RevenueTypeMoney = 1;
    public const int RevenueTypeFans = 2;

    public OwnedGenerator GetGeneratorForRevenueType(IdleGeneratorsData generatorsData, int revenueType) =>
        new(generatorsData.GetGeneratorByRevenueType(revenueType), ListGenerators(revenueType).Count);

    /// <summary>Every generator produces once. Answers the training points, which go to the big team.</summary>
    public int GeneratePoints(IdleGeneratorsData generatorsData)
    {
        Fans += GetGeneratorForRevenueType(generatorsData, RevenueTypeFans).Revenue;
        Money += GetGeneratorForRevenueType(generatorsData, RevenueTypeMoney).Revenue;
        return GetGeneratorForRevenueType(generatorsData, RevenueTypeTraining).Revenue.TruncateToInt();
    }

    /// <summary>One more, paid with fans. False when they don't suffice, or when no more fit.</summary>
    public bool AddFanGenerator(IdleGeneratorsData generatorsData) => AddGenerator(generatorsData, RevenueTypeFans, ref Fans);

    /// <inheritdoc cref="AddFanGenerator" />
    public bool AddMoneyGenerator(IdleGeneratorsData generatorsData) => AddGenerator(generatorsData, RevenueTypeMoney, ref Fans);

    /// <summary>One more, paid with money. False when it doesn't suffice, or when no more fit.</summary>
    public bool AddTrainingGenerator(IdleGeneratorsData generatorsData) => AddGenerator(generatorsData, RevenueTypeTraining, ref Money);

    public bool HasAllGenerators(IdleGeneratorsData generatorsData) =>
        generatorsData.ListGenerators.TrueForAll(kind => ListGenerators(kind.RevenueType).Count >= kind.MaxLevel);

    /// <summary>As many of each as fit, without a price.</summary>
    public void CompleteGenerators(IdleGeneratorsData generatorsData)
    {
        foreach (IdleGenerator kind in generatorsData.ListGenerators)
        {
            List<int> owned = ListGenerators(kind.RevenueType);
            owned.AddRange(new int[Math.Max(0, kind.MaxLevel - owned.Count)]);
        }
    }

    private bool AddGenerator(IdleGeneratorsData generatorsData, int revenueType, ref double purse)
    {
        OwnedGenerator owned = GetGeneratorForRevenueType(generatorsData, revenueType);
        if (owned.IsComplete || purse < owned.NextPrice)
        {
            return false;
        }

        ListGenerators(revenueType).Add(0);
        purse -= owned.NextPrice;
        return true;
    }

    private List<int> ListGenerators(int revenueType) => revenueType switch
    {
        RevenueTypeFans => ListFansGenerators,
        RevenueTypeMoney => ListMoneyGenerators,
        _ => ListTrainingPointsGenerators,
    };
}
