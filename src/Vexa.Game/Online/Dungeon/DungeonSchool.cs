namespace Vexa.Game.Online;

/// <summary>Makes the club below the arena better between two runs, for what it has found there. A run that has begun doesn't notice.</summary>
public static class DungeonSchool
{
    public const int RatingsCount = 5;

    private static DungeonEngine Engine => DungeonEngine.GetInstance();

    private static DungeonMetadatas Week => Engine.CurrentDungeonMetadatas ?? new DungeonMetadatas();

    private static DungeonTeam Club => Engine.FindDungeonTeam() ?? throw new InvalidOperationException("Nobody has a club down there.");

    /// <summary>How good a player is, all in all.</summary>
    public static double GetAverage(MpVezoredPlayer player) => Enumerable.Range(0, RatingsCount).Average(player.GetRatingByIndex);

    /// <summary>What so many more points of a rating cost. Each costs a little more than the one before.</summary>
    public static int GetTrainingPrice(int rating, int quantity)
    {
        int price = 0;
        for (int i = 1; i <= quantity; i++)
        {
            price += (Week.BaseUpgradePrice * Math.Pow(Week.UpgradePriceCoefficient, rating + i)).TruncateToInt();
        }

        return price;
    }

    /// <summary>How many points fit below the ceiling.</summary>
    public static int Limit(MpVezoredPlayer player, int index, int quantity) =>
        Math.Clamp(DungeonMetadatas.GetMaxRating() - player.GetRatingByIndex(index), 0, quantity);

    /// <summary>False when the club has too few training points, or the player can't get better.</summary>
    public static bool Train(MpVezoredPlayer player, int index, int quantity)
    {
        int points = Limit(player, index, quantity), price = GetTrainingPrice(player.GetRatingByIndex(index), points);
        if (points == 0 || Club.TrainingPoints < price)
        {
            return false;
        }

        Club.SpendTrainingPoints(price);
        player.SetRatingByIndex(index, player.GetRatingByIndex(index) + points);
        Engine.SaveDungeonTeam();
        return true;
    }

    public static int ResetPrice => Week.PriceResetStats;

    /// <summary>The training points that come back when a player forgets everything.</summary>
    public static int GetResetBonus(MpVezoredPlayer player) =>
        Math.Max(0, Enumerable.Range(0, RatingsCount).Sum(index => GetTrainingPrice(1, player.GetRatingByIndex(index))) - (RatingsCount * Week.BaseUpgradePrice).TruncateToInt());

    /// <summary>False when the club can't pay for it.</summary>
    public static bool Reset(MpVezoredPlayer player)
    {
        if (Club.SoftCurrency < ResetPrice)
        {
            return false;
        }

        int bonus = GetResetBonus(player);
        Club.SpendSoftCurrency(ResetPrice);
        Club.AddTrainingPoints(bonus);
        player.ResetStats();
        Engine.SaveDungeonTeam();
        return true;
    }
}
