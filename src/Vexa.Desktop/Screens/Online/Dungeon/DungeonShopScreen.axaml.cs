/*
 * Sells shoes and items to the club for its coins. Entering without a dungeon team closes the
 * screen; otherwise CreateItemsListUi fills the purse and both shelves. A click on a cell goes
 * through OnItemClick, which looks for an obstacle, asks for a yes, buys, and then has the shelves
 * built again. The club is fetched from the engine each time and not kept in a field.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A shop in a vault: shoes that stay, and things for one run.</summary>
public sealed partial class DungeonShopScreen : AbstractMpScreen
{
    public DungeonShopScreen() => InitializeComponent();

    private static DungeonEngine Engine => DungeonEngine.GetInstance();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_DUNGEON_SHOP";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (Engine.FindDungeonTeam() is null)
        {
            // Leaving here is what allows the methods below to take the team as present, which
            // they do with "!".
            Finish(true);
            return;
        }

        CreateItemsListUi();
    }

    private void CreateItemsListUi()
    {
        DungeonTeam club = Engine.FindDungeonTeam()!;
        Purse.Show(club);
        // Shoes already owned show a label where the price would be; things have a price in any
        // case, as several of one kind can be held.
        Fill(Shoes, DungeonShop.ListShoes(), shoe => club.GetListOwnedShoes().Contains(shoe.Id) ? GetString("mp_dungeon_shop_owned") : Figures.Grouped(DungeonShop.GetPrice(shoe)));
        Fill(Things, DungeonShop.ListItems(), thing => Figures.Grouped(DungeonShop.GetPrice(thing)));
    }

    private void Fill(Panel shelf, List<DungeonItem> items, Func<DungeonItem, string> describe)
    {
        // The shelf is filled anew after a purchase, so the old cells must go first or each thing
        // would stand there twice.
        shelf.Children.Clear();
        foreach (DungeonItem item in items)
        {
            // For a width, NaN means automatic, so the shelf's layout decides it.
            DungeonItemBonusCell cell = new(item, describe(item)) { Width = double.NaN, Padding = default, PictureHeight = double.NaN };
            cell.Click += (_, _) => OnItemClick(item).Watch();
            shelf.Children.Add(cell);
        }
    }

    private async Task OnItemClick(DungeonItem item)
    {
        DungeonTeam club = Engine.FindDungeonTeam()!;
        if (DungeonShop.FindObstacle(club, item) is { } obstacle)
        {
            ToastWithTranslation(obstacle);
            return;
        }

        string question = GetString("mp_dungeon_shop_buy_confirm", item.GetEffectsLabel(this), Figures.Grouped(DungeonShop.GetPrice(item)), Figures.Grouped(club.SoftCurrency));
        // The list holds one entry for each piece, so equal ids are counted. With none owned the
        // extra line is left out.
        int owned = Engine.GetListOwnedBonusItems().Count(id => id == item.Id);
        string more = owned > 0 ? "\n" + GetString("mp_dungeon_shop_count", owned) : "";
        // The order matters: Buy stands behind "&&" and runs only once the player has said yes.
        if (await new ConfirmPopup(item.Name, $"{item.Description}\n{question}{more}", GetString("cancel"), GetString("mp_dungeon_shop_buy")).Show() && DungeonShop.Buy(club, item))
        {
            SendEvent(DungeonShop.IsShoe(item) ? "EVENT_MP_DUNGEON_SHOP_SHOE" : "EVENT_MP_DUNGEON_SHOP_ITEM");
            ToastWithTranslation("mp_dungeon_shop_shoe_success");
            CreateItemsListUi();
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
