/*
 * Sells packs of coins and training for gems. Each visit first draws the stored club and then
 * renews it from the studio in the background, drawing again when that succeeds. A purchase runs
 * through the studio and ends in the same renewal, which brings the new balances; no amount is
 * added or taken off here.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Coins and training for gems.</summary>
public sealed partial class MpCityShopScreen : AbstractMpScreen
{
    private const string GemsPack = "city_gems_small";

    private MpCityTeam cityTeam = null!;

    public MpCityShopScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_CITY_SHOP";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (Studio.GetCityTeam() is not { } club)
        {
            Finish(true);
            return;
        }

        cityTeam = club;
        Sky.Background = BlockPicture.GetZenith(CityBlock.GetSeason(club));
        Block.Show(club);
        UpdateUi();
        LoadCityUserInfo().Watch();
    }

    private void UpdateUi()
    {
        SoftCurrencyView.UpdateUi(cityTeam);
        TrainingCurrencyView.UpdateUi(cityTeam);
        HardCurrencyView.UpdateUi(cityTeam);
        // The cells are built anew each time, as both the offers and the packs the club has use
        // for can change.
        Goods.Children.Clear();
        foreach (MpCityShopItem item in GameAssets.Get<MpCityShopCatalog>().ListItems.Where(cityTeam.HasUseFor))
        {
            // Before the metadata has arrived this is null and the cell shows the catalog's pack.
            MpCityStoreItem? now = cityTeam.CityMetadatas?.GetCityStoreItemById(item.Id);
            MpCityShopCell cell = new(item, now);
            // The click uses the same item and offer as the cell, so the price checked is the
            // price shown.
            cell.Bought += () => OnProductClick(item.Sell(now)).Watch();
            Goods.Children.Add(cell);
        }

        MoreButton.IsVisible = Goods.Children.Count > 0;
        SoldOut.IsVisible = !MoreButton.IsVisible;
    }

    private async Task LoadCityUserInfo()
    {
        // On failure the club stays as it was stored and the goods remain on screen.
        if (await CityBooks.Renew(GetSessionId(), cityTeam).OrNothing() is not { Success: true })
        {
            DisplayNetworkError();
            return;
        }

        Studio.SaveCityTeam();
        // The player may have moved on during the wait; the club is saved all the same, but only a
        // visible screen is redrawn.
        if (IsOnTop)
        {
            UpdateUi();
        }
    }

    private async Task OnProductClick(MpCityShopItem item)
    {
        if (cityTeam.HardCurrency < item.PriceHardCurrency)
        {
            ToastWithTranslation("mp_city_shop_hard_error");
            return;
        }

        // Null means that the purchase didn't go through, so there is neither a toast nor a
        // renewal.
        if (await Ask(GetString("city_shop_loading"), () => StudioApi.CityBuyStorePack(GetSessionId(), item.Id)) is not null)
        {
            Toast(GetString("city_shop_bought", GetString(item.Name)));
            await LoadCityUserInfo();
        }
    }

    private void OnMoreGemsClick(object? sender, RoutedEventArgs e) => OpenShopWithProductId(GemsPack, "city");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
