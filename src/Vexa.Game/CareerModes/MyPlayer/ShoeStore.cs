namespace Vexa.Game.CareerModes;

/// <summary>What the shoe store has today, and how it is bought.</summary>
public static class ShoeStore
{
    private const int PairsPerDay = 8;

    private static MyPlayerEngine Engine => MyPlayerEngine.GetInstance();

    private static BackendAccount Account => BackendAccount.Instance;

    /// <summary>A pair of which few are made. Nothing while the backend hasn't named one.</summary>
    public static MyPlayerItem? LimitedPair => Engine.MyPlayerMetadata.MyPlayerItems.GetItemById(Account.GetTitleDataValue(BackendAccount.TitleDataDailyDeal));

    /// <summary>How many of the limited pair are left.</summary>
    public static int LimitedStock => Account.GetTitleDataValueAsInt(BackendAccount.TitleDataDailyQuantity);

    /// <summary>The deal of the day, then the others from the rarest to the most common.</summary>
    public static List<MyPlayerItem> ListToday()
    {
        List<MyPlayerItem> shoes = Engine.MyPlayerMetadata.MyPlayerItems.ListItems.FindAll(shoe => shoe.Rarity != MyPlayerItem.ItemRarity.Dravenic);
        DateTime today = GameWorld.Current.Clock.GetLocalNow().DateTime;
        int first = (int)today.DayOfWeek + today.DayOfYear;
        List<MyPlayerItem> picks = [.. Enumerable.Range(0, PairsPerDay).Select(i => shoes[(first + (2 * i)) % shoes.Count])];
        return [picks[0], .. picks.Skip(1).OrderByDescending(shoe => shoe.Rarity)];
    }

    /// <summary>A limited pair is only sold when the backend can take it from its stock.</summary>
    public static async Task<Outcome> Buy(BasketballSeason season, MyPlayerItem shoe, bool hasDeal, bool withShoeCurrency)
    {
        if (Engine.GetPlayer() is not { } player || Engine.IsOwningItem(shoe))
        {
            return Outcome.Owned;
        }

        if (!player.CanAfford(shoe, hasDeal, withShoeCurrency))
        {
            return withShoeCurrency ? Outcome.TooFewCoins : Outcome.TooFewPoints;
        }

        if (shoe.Rarity == MyPlayerItem.ItemRarity.Dravenic)
        {
            return await TakeFromStock(shoe, hasDeal, withShoeCurrency);
        }

        return Engine.BuyItem(season, shoe, hasDeal, withShoeCurrency) ? Outcome.Bought : Outcome.Owned;
    }

    private static async Task<Outcome> TakeFromStock(MyPlayerItem shoe, bool hasDeal, bool withShoeCurrency)
    {
        if (LimitedStock <= 0)
        {
            return Outcome.SoldOut;
        }

        bool? isBought = await ServerRequests.Send(new LimitedPairRequest { ShoeId = shoe.Id, HasDeal = hasDeal, IsPaidInCoins = withShoeCurrency });
        await Account.LoadTitleData();
        return isBought switch
        {
            true => Outcome.Bought,
            false => Outcome.SoldOut,
            null => Outcome.NoConnection,
        };
    }

    public enum Outcome
    {
        Bought,
        Owned,
        TooFewPoints,
        TooFewCoins,
        SoldOut,
        NoConnection,
    }
}
