using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Who signs this week for live money. The guest of the train costs less.</summary>
public sealed partial class MpLiveShopScreen : AbstractMpScreen
{
    private MpWeeklyLiveEvent? liveEvent;

    public MpLiveShopScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_LIVE_SHOP";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        liveEvent ??= Studio.GetWeeklyLiveEvent();
        if (liveEvent is not { } ride || ride.IsFinished() || ride.IsFinishedWithTime() || coachTeam is null || currentMpProfile is null)
        {
            Finish(true);
            return;
        }

        Ride.Source = RidePicture.Of(ride.HeaderImage, TeamUiUtils.ParseColor(ride.Color), TeamUiUtils.ParseColor(ride.TrimColor), null);
        UpdateUi(ride, currentMpProfile, coachTeam);
    }

    private void UpdateUi(MpWeeklyLiveEvent ride, StudioUser user, BasketballTeam team)
    {
        CurrencyLabel.Text = GetString("mp_live_shop_money", Figures.Grouped(user.LiveCurrency));
        Shelf.Children.Clear();
        MpEventPlayersCollections collections = GameAssets.Get<MpEventPlayersCollections>();
        foreach (MpEventPlayer player in ride.ShopAvailableCollections.Select(collections.GetCollectionById).OfType<MpEventPlayers>().SelectMany(collection => collection.ListPlayers))
        {
            bool isPromo = player.EventId == ride.FeaturedPlayerId;
            bool isOwned = globalPlayerProfile.HasUnlockedEventPlayer(player.EventId);
            int price = isPromo ? ride.EventPlayerPricePromo : ride.EventPlayerPrice;
            MpLiveShopCell cell = new();
            cell.SetPlayer(player, team, price, isPromo, isOwned);
            cell.Clicked += () => Buy(player, price, isPromo, isOwned).Watch();
            Shelf.Children.Add(cell);
        }
    }

    private async Task Buy(MpEventPlayer player, int price, bool isPromo, bool isOwned)
    {
        if (!await Sign(player, MpLiveShopCell.GetShownName(player, isPromo, isOwned), price, currentMpProfile!.LiveCurrency, new LivePlayerRequest { EventPlayerId = player.EventId }))
        {
            return;
        }

        SendEvent("EVENT_LIVE_SHOP_BUY");
        if (isPromo)
        {
            SendEvent("EVENT_LIVE_SHOP_BUY_PROMO");
        }

        UpdateUi(liveEvent!, currentMpProfile, coachTeam!);
    }

    private void OnAlbumClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MpEventPlayersCollectionScreen>();

    private void OnHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_weekly_live_players");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
