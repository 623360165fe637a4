using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Who signs for arena money, and for nothing else.</summary>
public sealed partial class MpArenaShopScreen : AbstractMpScreen
{
    public MpArenaShopScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_ARENA_SHOP";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (coachTeam is null || currentMpProfile is null)
        {
            Finish(true);
            return;
        }

        UpdateUi();
    }

    private void UpdateUi()
    {
        StudioUser user = currentMpProfile!;
        MpEventPlayers collection = GameAssets.Get<MpArenaPlayers>().Collection;
        CollectionName.Text = collection.Name;
        CurrencyLabel.Text = GetString("mp_arena_money", Figures.Grouped(user.ArenaCurrency));
        Shelf.Children.Clear();
        foreach (MpEventPlayer player in collection.ListPlayers)
        {
            bool isOwned = globalPlayerProfile.HasUnlockedEventPlayer(player.EventId);
            // Nobody signs twice.
            MpLiveShopCell cell = new() { IsEnabled = !isOwned };
            cell.SetPlayer(player, coachTeam!, user.ArenaPlayerPrice, false, isOwned);
            cell.Clicked += () => OnPlayerClick(player).Watch();
            Shelf.Children.Add(cell);
        }
    }

    private async Task OnPlayerClick(MpEventPlayer player)
    {
        StudioUser user = currentMpProfile!;
        if (!await Sign(player, MpLiveShopCell.GetShownName(player, false, false), user.ArenaPlayerPrice, user.ArenaCurrency, new ArenaPlayerRequest { EventPlayerId = player.EventId }))
        {
            return;
        }

        SendEvent("EVENT_ARENA_SHOP_BUY");
        UpdateUi();
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
