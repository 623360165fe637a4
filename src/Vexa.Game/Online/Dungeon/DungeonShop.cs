/*
 * Turns the week's ids and prices into goods and sells them for the club's soft currency. Buy asks
 * FindObstacle first, then pays, hands over and saves within one career step; shoes go to the
 * club, other things to the engine.
 */
namespace Vexa.Game.Online;

/// <summary>Sells shoes, which stay, and things for one run.</summary>
public static class DungeonShop
{
    private static DungeonEngine Engine => DungeonEngine.GetInstance();

    private static DungeonMetadatas Week => Engine.CurrentDungeonMetadatas ?? new DungeonMetadatas();

    /// <summary>
    /// OfType drops nulls, so an id without a known shoe is left out.
    /// </summary>
    public static List<DungeonItem> ListShoes() => [.. Week.ListShopShoes.Select(Engine.GetShoeById).OfType<DungeonItem>()];

    public static List<DungeonItem> ListItems() => [.. Week.ListShopItems.Select(Engine.GetItemById).OfType<DungeonItem>()];

    /// <summary>
    /// Rarity is the index into the price list; a trifle costs a quarter, rounded down, so 10
    /// becomes 2.
    /// </summary>
    public static int GetPrice(DungeonItem item) =>
        (IsShoe(item) ? Week.ListShopShoePrices : Week.ListShopItemPrices)[(int)item.Rarity] / (item.IsTrifle ? DungeonSchool.ShareOfTrifle : 1);

    public static bool IsShoe(DungeonItem item) => Engine.GetShoeById(item.Id) is not null;

    /// <summary>Why it can't be bought, as the key of a text; nothing when it can.</summary>
    public static string? FindObstacle(DungeonTeam club, DungeonItem item) =>
        IsShoe(item) && club.GetListOwnedShoes().Contains(item.Id) ? "mp_dungeon_shop_shoe_owned"
        : club.SoftCurrency < GetPrice(item) ? "mp_dungeon_shop_buy_error_price"
        : null;

    /// <summary>False when it can't be bought.</summary>
    public static bool Buy(DungeonTeam club, DungeonItem item)
    {
        // Spending stops at 0 instead of failing, so without this check a poor club would still
        // get the item.
        if (FindObstacle(club, item) is not null)
        {
            return false;
        }

        CareerStep.Do(() =>
        {
            club.SpendSoftCurrency(GetPrice(item));
            if (IsShoe(item))
            {
                club.AddNewShoe(item.Id);
            }
            else
            {
                Engine.AddOwnedBonusItem(item);
            }

            Engine.SaveDungeonTeam();
        });
        return true;
    }
}
