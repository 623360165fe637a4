using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>The neighbours sell what their children have grown out of: it hangs on their clothesline, and changes twice a day.</summary>
public sealed partial class ProdigyShopScreen : ProdigyAbstractScreen
{
    private const string Peg = "home.peg";

    private static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    private readonly DispatcherTimer clock;

    public ProdigyShopScreen()
    {
        InitializeComponent();
        clock = new DispatcherTimer(Second, DispatcherPriority.Background, (_, _) => ShowTime()) { IsEnabled = false };
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_PRODIGY_SHOP";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (character is null)
        {
            Finish(true);
            return;
        }

        clock.Start();
        Refresh();
    }

    public override void OnNavigateFrom()
    {
        base.OnNavigateFrom();
        clock.Stop();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        clock.Stop();
    }

    private void Refresh()
    {
        if (character is not { } prodigy)
        {
            return;
        }

        Engine.GenerateShopItemsIfNeeded(prodigy);
        ProdigyPoints.Text = GetString("prodigy_points", Figures.Grouped(prodigy.ProdigyPoints));
        bool isWeekend = ProdigyEngine.HasXurDrop();
        RefreshButton.Content = GetString("prodigy_refresh_shop", metadata.PriceToRefreshShop);
        RefreshButton.IsEnabled = !isWeekend && prodigy.ProdigyPoints >= metadata.PriceToRefreshShop;
        ToolTip.SetTip(RefreshButton, GetString(isWeekend ? "prodigy_shop_xur_refresh_error" : "prodigy_refresh_shop_hint"));
        Line.Children.Clear();
        Line.Children.AddRange(Engine.GetItemsAvailableInShop(prodigy).Select(item => CreateCell(prodigy, item)));
        ShowTime();
    }

    private GearCell CreateCell(ProdigyCharacter prodigy, ProdigyEquipment item)
    {
        int price = Engine.GetItemPrice(prodigy, item);
        if (prodigy.ListOwnedItemsId.Contains(item.Id))
        {
            return new GearCell(item, Peg, GetString("prodigy_shop_owned"), null);
        }

        string? note = Engine.IsItemDiscounted(prodigy, item) ? GetString("prodigy_shop_weekend") : null;
        return new GearCell(item, Peg, GetString("prodigy_shop_buy", price), prodigy.ProdigyPoints >= price ? () => Buy(prodigy, item) : null, note);
    }

    private void Buy(ProdigyCharacter prodigy, ProdigyEquipment item)
    {
        if (Engine.BuyItem(prodigy, item))
        {
            Toast(GetString("prodigy_shop_success", item.Name));
            SendEvent("EVENT_PRODIGY_SHOP_BUY");
            Refresh();
        }
    }

    private void ShowTime()
    {
        if (character is not { } prodigy)
        {
            return;
        }

        TimeSpan left = ProdigyEngine.GetTimeToNextOffer(prodigy);
        NextRefresh.Text = GetString("prodigy_shop_next_refresh", (left > TimeSpan.Zero ? left : TimeSpan.Zero).ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture));
        if (left < TimeSpan.Zero)
        {
            Refresh();
        }
    }

    private void OnRefreshClick(object? sender, RoutedEventArgs e)
    {
        if (character is { } prodigy && Engine.RefreshShop(prodigy))
        {
            SendEvent("EVENT_PRODIGY_SHOP_REFRESH");
            Refresh();
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
