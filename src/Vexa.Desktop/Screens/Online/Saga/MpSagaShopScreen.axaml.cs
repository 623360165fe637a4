/*
 * Sells the road trip's tagged items for its tokens. Each visit first draws a map as the backdrop
 * and then runs UpdateUi, which shows the energy in the purse and has the cells rebuilt. A cell
 * only reports a click through Bought; the purchase is made here, and UpdateUi then runs again,
 * because cells don't refresh themselves.
 */
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What helps on the road, for tokens.</summary>
public sealed partial class MpSagaShopScreen : AbstractMpScreen
{
    private const string ShopTag = "Saga";

    public MpSagaShopScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_SAGA_SHOP";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Without a current map the first one in the list gives the picture and its colours, so
        // that list must not be empty.
        MpSagaMap map = SagaTrip.FindCurrentMap() ?? SagaTrip.Maps.ListMaps[0];
        Land.Source = new RoadMapPicture(ScenePicture.Of("trip.folds", CoachTeam), map.Id, Color.Parse(map.MainColor), Color.Parse(map.BackgroundColor), -1);
        UpdateUi();
    }

    private void UpdateUi()
    {
        Purse.Show(GetSagaEnergy());
        KeyboardPlace.Keep(Goods, ShowGoods);
    }

    private void ShowGoods()
    {
        Goods.Children.Clear();
        foreach (InventoryItemDefinition item in EconomicsEngine.GetShopItemsForTag(ShopTag))
        {
            MpSagaStoreCell cell = new(item, CurrencySagaTokens);
            cell.Bought += () => OnBuyItemClick(item);
            Goods.Children.Add(cell);
        }
    }

    private void OnBuyItemClick(InventoryItemDefinition item)
    {
        // A refused purchase ends here: no toast, no analytics, and the cells stay as they were.
        if (!EconomicsEngine.GetInstance().PurchaseItem(item.Id, CurrencySagaTokens))
        {
            return;
        }

        ToastWithTranslation("saga_store_success");
        SendEvent("EVENT_SAGA_ITEM_BOUGHT");
        Career.Analytics.OnSagaPointsSpent((int)item.GetPriceByCurrency(CurrencySagaTokens), item.Id);
        UpdateUi();
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
