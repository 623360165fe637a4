/*
 * Shows one franchise, picked by the id in the arguments, and offers the way out when it is the
 * player's own. Leaving is checked against the contest points, confirmed, sent to the server and
 * only then written to the local profile.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>One franchise: what it has won, and for its members the way out.</summary>
public sealed partial class MpFranchiseScreen : AbstractMpScreen
{
    public MpFranchiseScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_FRANCHISE";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        List<MpFranchise> franchises = GameAssets.Get<MpFranchises>().ListFranchises;
        // Arguments of another kind and an unknown id both end in -1, which closes the screen
        // below.
        int place = args is MpFranchiseArgs { FranchiseId: var id } ? franchises.FindIndex(franchise => franchise.Id == id) : -1;
        if (place < 0 || CurrentMpProfile is null)
        {
            Finish(true);
            return;
        }

        bool isOwn = franchises[place] == CurrentMpFranchise;
        Doors.Show(franchises, place, canStep: false);
        Standing.Show(franchises[place], Studio.GetTournamentInfo());
        MenuButton.IsVisible = Hint.IsVisible = isOwn;
        // Leaving is refused above the maximum, so the hint names the first number that is too
        // many: 21 if the maximum were 20.
        Hint.Text = GetString("mp_franchise_leave_hint", MpFranchise.MaxPointsToLeaveFranchise + 1);
    }

    private async void OnLeaveFranchiseClick(object? sender, RoutedEventArgs e)
    {
        if (CurrentMpProfile!.ContestPoints > MpFranchise.MaxPointsToLeaveFranchise)
        {
            ToastWithTranslation("mp_franchise_leave_too_much_points");
            return;
        }

        if (!await new ConfirmPopup(GetString("mp_franchise_leave_title", CurrentMpFranchise?.Name), GetString("mp_franchise_leave_text"), GetString("mp_franchise_stay"), GetString("mp_franchise_leave"), isDestructive: true).Show()
            || await Ask(GetString("mp_franchise_leave_loading"), () => StudioApi.LeaveFranchise(GetSessionId()), "tournament_load_error") is null)
        {
            return;
        }

        (CurrentMpProfile.FranchiseId, CurrentMpProfile.IsRegisteredForTournament) = (-1, false);
        // Saved only after the server has agreed, so a refusal or a cancelled question leaves the
        // profile untouched.
        Studio.SaveUserAccount(CurrentMpProfile);
        // The player may have gone elsewhere during the wait; then there is nothing here to close.
        if (IsOnTop)
        {
            Finish(true);
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
