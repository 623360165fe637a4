/*
 * Lists the pending offers, one cell each, and leaves at once when there is no season, no team or
 * no offer. A cell's events come back here with its offer: opening goes to the trade builder,
 * while refusing or taking back updates the list and saves it. Player details are opened through
 * one handler for all cells, and the bell switches trade notifications for the season.
 */
using Avalonia.Interactivity;
using Material.Icons;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>What other clubs offer the coach. He looks at an offer in the trade builder, or refuses it here.</summary>
public sealed partial class TradesListScreen : AbstractPlayerScreen
{
    private List<TradeOffer> listOffers = [];

    public TradesListScreen()
    {
        InitializeComponent();
        // Player cells raise this event from deep within the trade cells, and it bubbles up to
        // here. Their data context arrives as the item and must be a LineupRow.
        AddHandler(RowList.RowOpenedEvent, (_, e) => SeePlayerDetails(((LineupRow)e.Item).PlayerId));
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_LIST_TRADES";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    private void UpdateUi()
    {
        Offers.Children.Clear();
        if (Season is not { } current || CoachTeam is not { } team)
        {
            Finish(true);
            return;
        }

        // Asked for anew on each rebuild, so returning from the trade builder shows the current
        // offers.
        listOffers = ClubTrades.ListPendingOffers(current);
        if (listOffers.Count == 0)
        {
            Finish(true);
            return;
        }

        Subtitle = GetString("trade_offers_count", listOffers.Count);
        Look.SetIcon(NotificationButton, current.IsAcceptingTradeNotifications ? MaterialIconKind.BellOutline : MaterialIconKind.BellOffOutline);
        foreach (TradeOffer offer in listOffers)
        {
            TradeCell cell = new();
            // The proposing club has to exist in this season; its team is used without a check.
            cell.SetOffer(offer, team, current.GetTeamById(offer.ProposingTeamId)!);
            cell.Opened += () => OnSeeTradeOfferClick(offer);
            cell.AnswerChanged += isRefused => OnOfferAnswered(offer, isRefused);
            Offers.Children.Add(cell);
        }
    }

    private void OnSeeTradeOfferClick(TradeOffer offer) => NavigateToScreen<TradesScreen>(new TradeOfferArgs(offer));

    /// <summary>A refused offer stays in sight until the coach leaves: he may have pressed beside the other button.</summary>
    private void OnOfferAnswered(TradeOffer offer, bool isRefused)
    {
        // Removed first in both cases, then added again if the refusal is undone. Of A, B, C,
        // refusing A saves B, C; undoing it saves B, C, A, while the cells keep their places.
        listOffers.Remove(offer);
        if (!isRefused)
        {
            listOffers.Add(offer);
        }

        DataContainer.Instance.SaveTradeOffers(listOffers);
        Subtitle = GetString("trade_offers_count", listOffers.Count);
    }

    private async void OnNotificationClick(object? sender, RoutedEventArgs e)
    {
        if (Season is not { } current)
        {
            return;
        }

        current.IsAcceptingTradeNotifications = !current.IsAcceptingTradeNotifications;
        bool isOn = current.IsAcceptingTradeNotifications;
        // Saved before the toast, so the message appears once the new setting is stored.
        await SaveSeasonAsync(false);
        ToastWithTranslation(isOn ? "trade_notifications_on" : "trade_notifications_off");
        // Needed for the bell's icon, which is chosen while the list is rebuilt.
        UpdateUi();
    }

    private void OnTransactionsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<TransactionsScreen>();

    /// <summary>
    /// Opens the builder without an offer to start from.
    /// </summary>
    private void OnProposeClick(object? sender, RoutedEventArgs e) => NavigateToScreen<TradesScreen>();
}
