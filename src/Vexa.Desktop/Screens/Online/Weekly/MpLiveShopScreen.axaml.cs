/*
 * Sells the event players of the current week for live money. OnNavigateTo checks that an event is
 * running and calls UpdateUi, which builds a carriage for each collection on offer and a cell for
 * each player. A click on a cell runs Buy, which signs the player, remembers him as the newcomer
 * and draws everything again.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Who signs this week for live money. The guest of the train costs less.</summary>
public sealed partial class MpLiveShopScreen : AbstractMpScreen
{
    private MpWeeklyLiveEvent? liveEvent;
    /// <summary>Has just signed. His blind goes up when the coach is back from the welcome.</summary>
    private MpEventPlayer? newcomer;

    public MpLiveShopScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_LIVE_SHOP";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Kept once found, so later visits to the same screen go on with the same event; the check
        // below still closes the screen when that one has ended.
        liveEvent ??= Studio.GetWeeklyLiveEvent();
        if (liveEvent is not { } ride || ride.IsFinished() || ride.IsFinishedWithTime() || CoachTeam is null || CurrentMpProfile is null)
        {
            Finish(true);
            return;
        }

        UpdateUi(ride, CurrentMpProfile);
        // Cleared after the cells are built, because CreateCell compares with it. This way the
        // blind goes up on one return and not on later ones.
        newcomer = null;
    }

    private void UpdateUi(MpWeeklyLiveEvent ride, StudioUser user)
    {
        CurrencyLabel.Text = GetString("mp_live_shop_money", Figures.Grouped(user.LiveCurrency));
        Train.Children.Clear();
        MpEventPlayersCollections collections = GameAssets.Get<MpEventPlayersCollections>();
        // Ids without a collection come back as null, and OfType drops them.
        foreach (MpEventPlayers collection in ride.ShopAvailableCollections.Select(collections.GetCollectionById).OfType<MpEventPlayers>())
        {
            // A finished list, since it is gone through twice: once to count the owned, once to
            // make the cells.
            List<EventPlayerOffer> offers = collection.ListPlayers.ConvertAll(player => Offer(ride, player, collection));
            PlayersCarriage carriage = new();
            carriage.Show(collection, offers.Count(offer => offer.IsOwned), offers.Select(CreateCell));
            Train.Children.Add(carriage);
        }
    }

    private EventPlayerOffer Offer(MpWeeklyLiveEvent ride, MpEventPlayer player, MpEventPlayers collection)
    {
        // The featured guest gets the promo price, everybody else the normal one. Buy uses this
        // same offer, so the price charged is the one on the cell.
        bool isPromo = player.EventId == ride.FeaturedPlayerId;
        return new EventPlayerOffer(player, collection, isPromo ? ride.EventPlayerPricePromo : ride.EventPlayerPrice, isPromo, GlobalPlayerProfile.HasUnlockedEventPlayer(player.EventId));
    }

    private MpLiveShopCell CreateCell(EventPlayerOffer offer)
    {
        MpLiveShopCell cell = new() { IsEnabled = EventPlayers.CanJoin(CoachTeam, offer.Player.EventId) };
        cell.SetPlayer(offer);
        cell.Clicked += () => Buy(offer).Watch();
        // With no newcomer this is null and fits no offer.
        if (offer.Player == newcomer)
        {
            // Waits for Loaded, as the cell isn't on the screen yet while it is being built.
            cell.Loaded += (_, _) => cell.RaiseBlind().Watch();
        }

        return cell;
    }

    private async Task Buy(EventPlayerOffer offer)
    {
        if (!await Sign(offer.Player, offer.ShownName, offer.Price, CurrentMpProfile!.LiveCurrency, new LivePlayerRequest { EventPlayerId = offer.Player.EventId }))
        {
            return;
        }

        SendEvent("EVENT_LIVE_SHOP_BUY");
        if (offer.IsPromo)
        {
            SendEvent("EVENT_LIVE_SHOP_BUY_PROMO");
        }

        newcomer = offer.Player;
        // Builds all the cells anew, so that money, counts and ownership match the purchase.
        UpdateUi(liveEvent!, CurrentMpProfile);
    }

    private void OnAlbumClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MpEventPlayersCollectionScreen>();

    private void OnHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_weekly_live_players");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
