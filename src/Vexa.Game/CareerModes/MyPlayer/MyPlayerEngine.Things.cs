namespace Vexa.Game.CareerModes;

/// <summary>The franchise player's shoes and cars.</summary>
public sealed partial class MyPlayerEngine
{
    /// <summary>The rarest first, then those of his own design.</summary>
    public List<MyPlayerItem> GetListOwnedItems() =>
    [
        .. (GetPlayer()?.ListOwnedItems ?? []).Select(id => MyPlayerMetadata.MyPlayerItems.GetItemById(id)).OfType<MyPlayerItem>().OrderByDescending(item => item.Rarity),
        .. GetCustomShoes(),
    ];

    public bool IsOwningItem(MyPlayerItem item) => GetPlayer()?.ListOwnedItems.Contains(item.Id) == true;

    public bool BuyItem(BasketballSeason season, MyPlayerItem item, bool hasDeal, bool withShoeCurrency)
    {
        if (GetPlayer() is not { } player || GetPlayerFromSeason(season) is not { } seasonPlayer || !player.BuyItem(item, hasDeal, withShoeCurrency))
        {
            return false;
        }

        CheckForItemBadges(player, item);
        CheckForBadges(player, seasonPlayer, null);
        seasonPlayer.UpdateFromFranchisePlayer(player);
        SaveFranchisePlayer();
        return true;
    }

    public void EquipItem(BasketballSeason season, MyPlayerItem item)
    {
        if (GetPlayer() is { } player && player.CurrentItemId != item.Id)
        {
            player.EquipItem(item);
            GetPlayerFromSeason(season)?.UpdateFromFranchisePlayer(player);
            SaveFranchisePlayer();
        }
    }

    /// <summary>Uses up one of the designs that he may still make.</summary>
    public bool CreateNewShoe(MyPlayerItem newShoe)
    {
        if (GetPlayer() is not { CustomShoeTokens: > 0 } player || GetCustomShoes().Exists(shoe => shoe.Id == newShoe.Id))
        {
            return false;
        }

        GetCustomShoes().Add(newShoe);
        DataSaver.Save(PREFS_MY_FRANCHISE_CUSTOM_SHOES, JsonConverter.ToJson(GetCustomShoes()), true);
        player.CustomShoeTokens--;
        SaveFranchisePlayer();
        return true;
    }

    /// <summary>Pays with his own points, or with the skill points of his team.</summary>
    public bool BuyCar(BasketballSeason season, BasketballTeam team, MyPlayerCar car, bool withSkillPoints)
    {
        int price = withSkillPoints ? car.SkillsPointsPrice : car.FranchisePointsPrice;
        if (GetPlayer() is not { } player || GetPlayerFromSeason(season) is not { } seasonPlayer || player.HasCar(car) || price <= 0 || (withSkillPoints ? team.SkillPoints : player.FranchisePoints) < price)
        {
            return false;
        }

        if (withSkillPoints)
        {
            team.AddSkillPoints(-price, true);
        }
        else
        {
            player.AddTrainingPoints(-price, "car");
        }

        player.AcquireCar(car, seasonPlayer);
        SaveFranchisePlayer();
        return true;
    }

    public void DriveCar(MyPlayerCar car)
    {
        if (GetPlayer() is { } player && player.HasCar(car))
        {
            player.ChangeCurrentCar(car);
            SaveFranchisePlayer();
        }
    }
}
