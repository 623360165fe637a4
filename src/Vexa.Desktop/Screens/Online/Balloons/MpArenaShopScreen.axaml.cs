/*
 * Sells the players of the arena collection. UpdateUi throws the gondolas away and builds them
 * anew from CurrentMpProfile, on arrival and after a signing. A click on a cell leads through
 * OnPlayerClick to the base's Sign, which checks the money, asks the coach and sends the request.
 * The field newcomer carries the signed player over to the next builds, so that his cell can raise
 * its blind.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Who signs for arena money, and for nothing else.</summary>
public sealed partial class MpArenaShopScreen : AbstractMpScreen
{
    private const int WindowsOfGondola = 6;

    /// <summary>Has just signed. His blind goes up when the coach is back from the welcome.</summary>
    private MpEventPlayer? newcomer;

    public MpArenaShopScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_ARENA_SHOP";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (CoachTeam is null || CurrentMpProfile is null)
        {
            Finish(true);
            return;
        }

        UpdateUi();
        // Only after UpdateUi, since CreateCell looks at it to choose the cell whose blind goes
        // up.
        newcomer = null;
    }

    private void UpdateUi()
    {
        StudioUser user = CurrentMpProfile!;
        MpEventPlayers collection = GameAssets.Get<MpArenaPlayers>().Collection;
        CollectionName.Text = collection.Name;
        CurrencyLabel.Text = GetString("mp_arena_money", Figures.Grouped(user.ArenaCurrency));
        Balloons.Source = new StretchedPicture(ScenePicture.Of("aboard.balloons", CoachTeam));
        Gondolas.Children.Clear();
        foreach (MpEventPlayer[] crew in collection.ListPlayers.Chunk(WindowsOfGondola))
        {
            PlayersGondola gondola = new();
            // Counted before this gondola is added, so only the first one gets false. 13 players
            // give gondolas of 6, 6 and 1.
            gondola.Show(collection, isBelowAnother: Gondolas.Children.Count > 0, crew.Select(player => CreateCell(player, collection, user.ArenaPlayerPrice)));
            Gondolas.Children.Add(gondola);
        }
    }

    private MpLiveShopCell CreateCell(MpEventPlayer player, MpEventPlayers collection, int price)
    {
        EventPlayerOffer offer = new(player, collection, price, IsPromo: false, GlobalPlayerProfile.HasUnlockedEventPlayer(player.EventId));
        // Nobody signs twice.
        MpLiveShopCell cell = new() { IsEnabled = !offer.IsOwned };
        cell.SetPlayer(offer);
        cell.Clicked += () => OnPlayerClick(offer).Watch();
        if (player == newcomer)
        {
            cell.Loaded += (_, _) => cell.RaiseBlind().Watch();
        }

        return cell;
    }

    private async Task OnPlayerClick(EventPlayerOffer offer)
    {
        StudioUser user = CurrentMpProfile!;
        // A successful Sign has asked for the account again, so UpdateUi reads the money from
        // CurrentMpProfile; user may still hold the old amount.
        if (!await Sign(offer.Player, offer.ShownName, offer.Price, user.ArenaCurrency, new ArenaPlayerRequest { EventPlayerId = offer.Player.EventId }))
        {
            return;
        }

        SendEvent("EVENT_ARENA_SHOP_BUY");
        newcomer = offer.Player;
        UpdateUi();
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
