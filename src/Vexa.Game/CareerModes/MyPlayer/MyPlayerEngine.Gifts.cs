namespace Vexa.Game.CareerModes;

/// <summary>What the franchise player gets without paying for it in points.</summary>
public sealed partial class MyPlayerEngine
{
    /// <summary>The best pair that he doesn't own. Limited ones can't be had like that.</summary>
    public MyPlayerItem? WishedItem => MyPlayerMetadata.MyPlayerItems.ListItems
        .Where(item => item.Rarity != MyPlayerItem.ItemRarity.Dravenic && !IsOwningItem(item))
        .MaxBy(item => item.Rarity);

    /// <summary>Brings every rating up to the level at least.</summary>
    public void LevelUpToAllStat(BasketballSeason season, int level) => TrainAll(season, rating => level - rating);

    /// <summary>As many levels more in every rating.</summary>
    public void TrainAll(BasketballSeason season, int levels) => TrainAll(season, _ => levels);

    public void ReceiveShoeCurrency(int coins)
    {
        GetPlayer()?.AddShoeCurrency(coins);
        SaveFranchisePlayer();
    }

    public void ReceiveItem(BasketballSeason season, MyPlayerItem item)
    {
        if (GetPlayer() is { } player && GetPlayerFromSeason(season) is { } seasonPlayer)
        {
            player.AddItemToCollection(item.Id);
            OnNewItem(player, seasonPlayer, item);
        }
    }

    public void ReceiveCar(BasketballSeason season, MyPlayerCar car)
    {
        if (GetPlayer() is { } player && GetPlayerFromSeason(season) is { } seasonPlayer)
        {
            player.AcquireCar(car, seasonPlayer);
            SaveFranchisePlayer();
        }
    }

    private void TrainAll(BasketballSeason season, Func<int, int> getLevels)
    {
        if (GetPlayer() is { } player && GetPlayerFromSeason(season) is { } seasonPlayer)
        {
            for (int index = 0; index < MyFranchisePlayer.RatingsCount; index++)
            {
                TrainPlayer(index, getLevels(player.GetRatingByIndex(index)), seasonPlayer, isFree: true);
            }
        }
    }
}
