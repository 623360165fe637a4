/*
 * Handles what the franchise player acquires and uses: store items, shoes of his own design, cars
 * and legends. The purchases check the player, the price and the balance first and answer false or
 * null before anything is paid. Then they take the payment, hand over the goods and save. Three
 * purses are involved: his franchise points, his shoe currency and the skill points of his team.
 * The last lie with the season, so purchases that may touch them end in SaveWithSeason.
 */
namespace Vexa.Game.CareerModes;

/// <summary>What the franchise player can buy: shoes, cars, company.</summary>
public sealed partial class MyPlayerEngine
{
    /// <summary>The rarest first, then those of his own design.</summary>
    public List<MyPlayerItem> GetListOwnedItems() =>
    [
        .. (GetPlayer()?.ListOwnedItems ?? []).Select(id => MyPlayerMetadata.MyPlayerItems.GetItemById(id)).OfType<MyPlayerItem>().OrderByDescending(item => item.Rarity),
        .. GetCustomShoes(),
    ];

    /// <summary>
    /// Knows only the ids on the player himself; his own designs are kept in a separate list and
    /// aren't looked up here. Without a franchise player the answer is false.
    /// </summary>
    public bool IsOwningItem(MyPlayerItem item) => GetPlayer()?.ListOwnedItems.Contains(item.Id) == true;

    /// <summary>
    /// The purchase itself stands last in the condition, so it isn't tried when he is missing from
    /// the season.
    /// </summary>
    public bool BuyItem(BasketballSeason season, MyPlayerItem item, bool hasDeal, bool withShoeCurrency)
    {
        if (GetPlayer() is not { } player || GetPlayerFromSeason(season) is not { } seasonPlayer || !player.BuyItem(item, hasDeal, withShoeCurrency))
        {
            return false;
        }

        OnNewItem(player, seasonPlayer, item);
        return true;
    }

    /// <summary>
    /// The league player carries his own ratings, so they are renewed from the franchise player
    /// after the change. Choosing the pair that he already wears does nothing.
    /// </summary>
    public void EquipItem(BasketballSeason season, MyPlayerItem item)
    {
        if (GetPlayer() is { } player && player.CurrentItemId != item.Id)
        {
            player.EquipItem(item);
            GetPlayerFromSeason(season)?.UpdateFromFranchisePlayer(player);
            SaveFranchisePlayer();
        }
    }

    /// <summary>Has a pair of his own design made. It takes one of the designs that he may still make, and his team pays with its skill points.</summary>
    public bool CreateNewShoe(BasketballTeam team, MyPlayerItem newShoe)
    {
        // The sum over the five ratings. If the table were 0, 100, 250, a pair with bonuses 1, 2,
        // 0, 0, 0 would cost 350.
        int price = MyPlayerMetadata.MyPlayerItems.GetDesignPrice(newShoe);
        // A design without a price is refused, and so is an id that is taken, because designs are
        // found by their id.
        if (GetPlayer() is not { CustomShoeTokens: > 0 } player || price <= 0 || team.SkillPoints < price || GetCustomShoes().Exists(shoe => shoe.Id == newShoe.Id))
        {
            return false;
        }

        CareerStep.Do(() =>
        {
            // GetCustomShoes returns the cached list itself, so the pair added here is in the JSON
            // that is saved below.
            GetCustomShoes().Add(newShoe);
            player.CustomShoeTokens--;
            team.AddSkillPoints(-price);
            if (GetPlayerFromTeam(team) is { } seasonPlayer)
            {
                CheckForBadges(player, seasonPlayer, null);
            }

            DataSaver.Save(PrefsMyFranchiseCustomShoes, JsonConverter.ToJson(GetCustomShoes()), true);
            SaveWithSeason();
        });
        return true;
    }

    /// <summary>Pays with his own points, or with the skill points of his team.</summary>
    public bool BuyCar(BasketballSeason season, BasketballTeam team, MyPlayerCar car, bool withSkillPoints)
    {
        // A price of zero or less means that the car can't be had for this currency, even if the
        // other one would do.
        int price = withSkillPoints ? car.SkillsPointsPrice : car.FranchisePointsPrice;
        if (GetPlayer() is not { } player || GetPlayerFromSeason(season) is not { } seasonPlayer || player.HasCar(car) || price <= 0 || (withSkillPoints ? team.SkillPoints : player.FranchisePoints) < price)
        {
            return false;
        }

        CareerStep.Do(() =>
        {
            if (withSkillPoints)
            {
                team.AddSkillPoints(-price);
            }
            else
            {
                player.AddTrainingPoints(-price, "car");
            }

            player.AcquireCar(car, seasonPlayer);
            SaveWithSeason();
        });
        return true;
    }

    /// <summary>A legend comes to play beside him. Nothing is paid when nobody is left to come.</summary>
    public SportsPlayer? BuyLegend(BasketballSeason season, BasketballTeam team) => CareerStep.Do(() =>
    {
        int price = MyPlayerMetadata.LegendaryPlayerPrice;
        // Signing comes last, so no legend joins unless the points suffice, and the points go only
        // after somebody has signed.
        if (GetPlayer() is not { } player || player.FranchisePoints < price || Legends.Sign(season, team, isFromShop: true) is not { } legend)
        {
            return null;
        }

        player.AddTrainingPoints(-price, "legendary_p");
        SaveFranchisePlayer();
        Career.Save(withGameDays: false);
        return legend;
    });

    /// <summary>
    /// A car that he doesn't own leaves the current one in place.
    /// </summary>
    public void DriveCar(MyPlayerCar car)
    {
        if (GetPlayer() is { } player && player.HasCar(car))
        {
            player.ChangeCurrentCar(car);
            SaveFranchisePlayer();
        }
    }

    private void OnNewItem(MyFranchisePlayer player, BasketballPlayer seasonPlayer, MyPlayerItem item)
    {
        CheckForItemBadges(player, item);
        CheckForBadges(player, seasonPlayer, null);
        // His league ratings change only when the new pair is the one he wears.
        if (player.CurrentItemId == item.Id)
        {
            seasonPlayer.UpdateFromFranchisePlayer(player);
        }

        SaveFranchisePlayer();
    }

    /// <summary>The team's points lie with the season.</summary>
    private void SaveWithSeason()
    {
        SaveFranchisePlayer();
        BasketballDataContainer.Instance.SaveSeason(false);
    }
}
