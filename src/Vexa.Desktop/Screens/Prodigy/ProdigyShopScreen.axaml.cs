/*
 * Sells gear for prodigy points, with an offer that changes when its time is up or when the player
 * pays for a new one. Refresh has the engine renew the offer if needed, then redraws points,
 * button and cells; OnSecondPassed keeps the countdown and calls Refresh when it has run out.
 * Purchases and paid renewals also end in Refresh.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>The neighbours sell what their children have grown out of: it hangs on their clothesline, and changes twice a day.</summary>
public sealed partial class ProdigyShopScreen : ProdigyClockScreen
{
    private const string Peg = "home.peg";

    public ProdigyShopScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_PRODIGY_SHOP";

    protected override void Refresh()
    {
        if (Character is not { } prodigy)
        {
            return;
        }

        // Must come before the cells are made, or they would show the offer that has run out.
        Engine.GenerateShopItemsIfNeeded(prodigy);
        ProdigyPoints.Text = GetString("prodigy_points", Figures.Grouped(prodigy.ProdigyPoints));
        bool isWeekend = ProdigyEngine.HasWeekendOffer();
        RefreshButton.Content = GetString("prodigy_refresh_shop", Metadata.PriceToRefreshShop);
        // During a weekend offer the button is disabled however many points he has, and the tip
        // below tells why.
        RefreshButton.IsEnabled = !isWeekend && prodigy.ProdigyPoints >= Metadata.PriceToRefreshShop;
        ToolTip.SetTip(RefreshButton, GetString(isWeekend ? "prodigy_shop_xur_refresh_error" : "prodigy_refresh_shop_hint"));
        Line.Children.Clear();
        Line.Children.AddRange(Engine.GetItemsAvailableInShop(prodigy).Select(item => CreateCell(prodigy, item)));
        // Writes the countdown at once instead of at the next tick. The two methods call each
        // other, so this relies on the offer having been renewed above: the time left must no
        // longer be below zero.
        OnSecondPassed();
    }

    private GearCell CreateCell(ProdigyCharacter prodigy, ProdigyEquipment item)
    {
        int price = Engine.GetItemPrice(prodigy, item);
        // Ownership is tested before price, so an owned item has no action even if he could pay
        // for it.
        if (prodigy.ListOwnedItemsId.Contains(item.Id))
        {
            return new GearCell(item, Peg, GetString("prodigy_shop_owned"), null);
        }

        string? note = Engine.IsItemDiscounted(prodigy, item) ? GetString("prodigy_shop_weekend") : null;
        // An item he can't afford still shows its price, but gets null for its action.
        return new GearCell(item, Peg, GetString("prodigy_shop_buy", price), prodigy.ProdigyPoints >= price ? () => Buy(prodigy, item) : null, note);
    }

    private void Buy(ProdigyCharacter prodigy, ProdigyEquipment item)
    {
        // When the purchase goes through, the redraw lowers the points and rechecks what he can
        // still afford.
        if (Engine.BuyItem(prodigy, item))
        {
            Toast(GetString("prodigy_shop_success", item.Name));
            SendEvent("EVENT_PRODIGY_SHOP_BUY");
            Refresh();
        }
    }

    protected override void OnSecondPassed()
    {
        if (Character is not { } prodigy)
        {
            return;
        }

        TimeSpan left = ProdigyEngine.GetTimeToNextOffer(prodigy);
        NextRefresh.Text = GetString("prodigy_shop_next_refresh", Describe(left));
        // Strictly below zero, so exactly zero is still shown as time left and a later tick brings
        // the new offer.
        if (left < TimeSpan.Zero)
        {
            Refresh();
        }
    }

    private void OnRefreshClick(object? sender, RoutedEventArgs e)
    {
        if (Character is { } prodigy && Engine.RefreshShop(prodigy))
        {
            SendEvent("EVENT_PRODIGY_SHOP_REFRESH");
            Refresh();
        }
    }
}
