namespace Vexa.Game.CareerModes;

/// <summary>Takes a pair of shoes from the stock that all players share, and sells it to the franchise player.</summary>
[SavedRecord]
public sealed class LimitedPairRequest : ServerRequest
{
    public string ShoeId = "";
    public bool HasDeal;
    public bool IsPaidInCoins;

    public override string Subject => ShoeId;

    public override Task<bool?> Ask() => BackendAccount.Instance.TakeDailyDeal(Id);

    public override void Give()
    {
        MyPlayerEngine engine = MyPlayerEngine.GetInstance();
        if (engine.MyPlayerMetadata.MyPlayerItems.GetItemById(ShoeId) is { } shoe && BasketballDataContainer.Instance.GetSeason() is { } season)
        {
            engine.BuyItem(season, shoe, HasDeal, IsPaidInCoins);
        }
    }
}
