namespace Vexa.Game.CareerModes;

/// <summary>The generators that turn wins into fans, money and training points.</summary>
public abstract partial class MinorTeam
{
    public const int REVENUE_TYPE_TRAINING = 0;
    public const int REVENUE_TYPE_MONEY = 1;
    public const int REVENUE_TYPE_FANS = 2;

    /// <summary>Every generator produces once. Answers the training points, which go to the big team.</summary>
    public int GeneratePoints(IdleGeneratorsData generatorsData)
    {
        Fans += GetRevenue(REVENUE_TYPE_FANS, ListFansGenerators);
        Money += GetRevenue(REVENUE_TYPE_MONEY, ListMoneyGenerators);
        return GetRevenue(REVENUE_TYPE_TRAINING, ListTrainingPointsGenerators).TruncateToInt();

        double GetRevenue(int revenueType, List<int> owned) => generatorsData.GetGeneratorByRevenueType(revenueType).GetRevenuePerClick(owned.Count);
    }
}
