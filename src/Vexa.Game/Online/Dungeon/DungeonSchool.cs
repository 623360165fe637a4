namespace Vexa.Game.Online;

/// <summary>Makes the club below the arena better between two runs, for what it has found there. A run that has begun doesn't notice.</summary>
public static class DungeonSchool
{
    public const int RatingsCount = 5;

    /// <summary>What decides hardly any match costs one part in so many.</summary>
    public const int ShareOfTrifle = 4;

    /// <summary>By rating, in points a match, as "Vexa.Sim dungeons worth" measures them.</summary>
    private static readonly double[] Worths = [3.5, 3, 5, 0.5, 5.5];

    private static DungeonEngine Engine => DungeonEngine.GetInstance();

    private static DungeonMetadatas Week => Engine.CurrentDungeonMetadatas ?? new DungeonMetadatas();

    private static DungeonTeam Club => Engine.FindDungeonTeam() ?? throw new InvalidOperationException("Nobody has a club down there.");

    /// <summary>How good a player is, all in all.</summary>
    public static double GetAverage(CompactPlayer player) => Enumerable.Range(0, RatingsCount).Average(player.GetRatingByIndex);

    /// <summary>What ten more points of a rating bring in points a match, when all ten have them.</summary>
    public static double GetWorth(int index) => Worths[index];

    public static bool IsTrifle(int index) => Worths[index] < 1;

    /// <summary>What so many more points of a rating cost. Each costs a little more than the one before.</summary>
    public static int GetTrainingPrice(int index, int rating, int quantity)
    {
        int price = 0;
        for (int i = 1; i <= quantity; i++)
        {
            price += (Week.BaseUpgradePrice * Math.Pow(Week.UpgradePriceCoefficient, rating + i)).TruncateToInt();
        }

        return IsTrifle(index) ? price / ShareOfTrifle : price;
    }

    /// <summary>All that these players can learn.</summary>
    public static List<(CompactPlayer Player, int Index)> ListRatings(IEnumerable<CompactPlayer> players) =>
        [.. players.SelectMany(player => Enumerable.Range(0, RatingsCount).Select(index => (player, index)))];

    /// <summary>What makes the whole club better.</summary>
    public static List<(CompactPlayer Player, int Index)> ListTeamRatings() => ListRatings(Club.ListPlayers).FindAll(rating => !IsTrifle(rating.Index));

    /// <summary>What it costs when each of these ratings grows by so many points, or by fewer that fit below the ceiling.</summary>
    /// <returns>With the most that one of them grows by: 0 when none can.</returns>
    public static (int Points, int Price) Plan(IReadOnlyList<(CompactPlayer Player, int Index)> ratings, int quantity) => (
        ratings.Max(rating => Limit(rating.Player, rating.Index, quantity)),
        ratings.Sum(rating => GetTrainingPrice(rating.Index, rating.Player.GetRatingByIndex(rating.Index), Limit(rating.Player, rating.Index, quantity))));

    /// <summary>False when the club has too few training points, or nothing can get better.</summary>
    public static bool Train(IReadOnlyList<(CompactPlayer Player, int Index)> ratings, int quantity)
    {
        (int points, int price) = Plan(ratings, quantity);
        if (points == 0 || Club.TrainingPoints < price)
        {
            return false;
        }

        Club.SpendTrainingPoints(price);
        foreach ((CompactPlayer player, int index) in ratings)
        {
            player.SetRatingByIndex(index, player.GetRatingByIndex(index) + Limit(player, index, quantity));
        }

        Engine.SaveDungeonTeam();
        return true;
    }

    public static int ResetPrice => Week.PriceResetStats;

    /// <summary>The training points that come back when a player forgets everything.</summary>
    public static int GetResetBonus(CompactPlayer player) =>
        Math.Max(0, Enumerable.Range(0, RatingsCount).Sum(index => GetTrainingPrice(index, 1, player.GetRatingByIndex(index))) - (RatingsCount * Week.BaseUpgradePrice).TruncateToInt());

    /// <summary>False when the club can't pay for it.</summary>
    public static bool Reset(CompactPlayer player)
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

    private static int Limit(CompactPlayer player, int index, int quantity) =>
        Math.Clamp(DungeonMetadatas.GetMaxRating() - player.GetRatingByIndex(index), 0, quantity);
}
