/*
 * Puts up a board for each sponsor that the player may see and signs him with the one that is
 * picked. OnNavigateTo works out whether a sponsor is current or unlocked, and uses the answer for
 * both the look of the board and its click. OnSponsorClick then goes through the refusals, the
 * popup and the signing, after which the screen closes.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>Billboards above the city: the brands that would sign the franchise player, and those that first want to hear of him.</summary>
public sealed partial class MyPlayerSponsorsScreen : AbstractMyFranchisePlayerScreen
{
    public MyPlayerSponsorsScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        BackButton.IsVisible = ScreenManager.CanGoBack();
        if (FranchisePlayer is not { } player || SelectedPlayer is not { } seasonPlayer)
        {
            Logger.Log("No franchise player or not in team, create one or change team!");
            Finish(true);
            return;
        }

        Boards.Children.Clear();
        foreach (MyPlayerSponsor sponsor in GetMetadata().ListSponsors)
        {
            // Who has signed him doesn't forget him over the summer.
            bool isCurrent = player.SponsorId == sponsor.Id;
            bool isUnlocked = isCurrent || MyPlayerEngine.CheckIfConditionIsUnlocked(player, seasonPlayer, sponsor.UnlockCondition, sponsor.UnlockConditionValue, null);
            // A secret sponsor appears only once it is unlocked; any other locked one gets a dark
            // board that names its condition.
            if (isUnlocked || !sponsor.IsSecret)
            {
                MyPlayerSponsorCell board = new();
                board.SetSponsor(sponsor, isUnlocked, isCurrent);
                // The click keeps isUnlocked from when the boards were built, while the player
                // himself is read again.
                board.Click += (_, _) => OnSponsorClick(sponsor, isUnlocked);
                Boards.Children.Add(board);
            }
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_PLAYER_SPONSORS";

    private async void OnSponsorClick(MyPlayerSponsor sponsor, bool isUnlocked)
    {
        // A click on the current sponsor ends here without a message.
        if (FranchisePlayer is not { } player || SelectedPlayer is not { } seasonPlayer || player.SponsorId == sponsor.Id)
        {
            return;
        }

        // A locked sponsor gets the locked message even if the player is also bound elsewhere.
        if (!isUnlocked || !player.CanSignWithNewSponsor())
        {
            ToastWithTranslation(isUnlocked ? "my_player_sponsors_engaged" : "my_player_sponsors_locked");
            return;
        }

        if (!await new SponsorPopup(sponsor).Show())
        {
            return;
        }

        MyPlayerEngine.GetInstance().SignWithSponsor(sponsor);
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        SendEvent("EVENT_MY_PLAYER_PICK_SPONSOR");
        Toast(GetString("my_player_sponsors_signed", sponsor.Name, seasonPlayer.Name));
        Finish(true);
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
