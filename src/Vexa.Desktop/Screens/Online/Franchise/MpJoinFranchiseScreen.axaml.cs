/*
 * Lets a coach without a franchise look through them one at a time and join the one in the middle.
 * The doors report steps, which move currentFranchiseIndex through a shuffled list, and
 * UpdateSelectedFranchise redraws doors and figures from it. Joining passes the checks of a
 * private door, asks the server, reloads the profile and goes on to the tournament.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A newcomer walks from door to door until he finds people he wants to play for.</summary>
public sealed partial class MpJoinFranchiseScreen : AbstractMpScreen
{
    private const string Event = "EVENT_TOURNAMENT_JOIN_FRANCHISE";

    /// <summary>In another order each time, so that nobody lives at the end of the corridor forever.</summary>
    private readonly List<MpFranchise> listRandomizedFranchises = [.. GameAssets.Get<MpFranchises>().ListFranchises];

    private int currentFranchiseIndex;

    public MpJoinFranchiseScreen()
    {
        InitializeComponent();
        // Only this screen's own copy is shuffled; the list in the game assets keeps its order.
        listRandomizedFranchises.Shuffle();
        Doors.Stepped += step =>
        {
            // Adding the count keeps the sum from going negative. With 8 franchises, a step of -1
            // from 0 gives 7, and a step of 1 from 7 gives 0.
            currentFranchiseIndex = (currentFranchiseIndex + step + listRandomizedFranchises.Count) % listRandomizedFranchises.Count;
            UpdateSelectedFranchise();
        };
    }

    private MpFranchise Selected => listRandomizedFranchises[currentFranchiseIndex];

    public override string GetScreenNameForAnalytics() => Event;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (CurrentMpProfile is null || CurrentMpFranchise is not null)
        {
            Finish(true);
            return;
        }

        Hint.Text = GetString("mp_franchise_leave_hint", MpFranchise.MaxPointsToLeaveFranchise + 1);
        UpdateSelectedFranchise();
    }

    private void UpdateSelectedFranchise()
    {
        Doors.Show(listRandomizedFranchises, currentFranchiseIndex, canStep: true);
        Standing.Show(Selected, Studio.GetTournamentInfo());
    }

    /// <summary>Behind a private door only good coaches are welcome, and only those who know the code.</summary>
    private async void OnValidateFranchiseClick(object? sender, RoutedEventArgs e)
    {
        // Held for the whole method, because the selection could change during the waits that
        // follow.
        MpFranchise chosen = Selected;
        int least = BackendAccount.Instance.GetTitleDataValueAsInt(BackendAccount.TitleDataMpFranchiseElo);
        // A minimum of zero keeps private doors shut for everybody, whatever their rating.
        if (chosen.IsPrivate && (least == 0 || CurrentMpProfile!.Elo < least))
        {
            Toast(GetString("mp_tournament_join_private_hint", Figures.Grouped(least)));
            return;
        }

        if (chosen.IsPrivate && !await new DoorCodePopup(chosen).Show())
        {
            return;
        }

        if (await Ask(GetString("tournament_join_loading"), () => StudioApi.JoinFranchise(GetSessionId(), chosen.Id), "tournament_load_error") is null)
        {
            return;
        }

        SendEvent(Event);
        ToastWithTranslation("mp_tournament_join_franchise_success");
        await Reload();
        if (IsOnTop)
        {
            // He came for the contest.
            Finish(false);
            NavigateToScreen<MpTournamentScreen>();
        }
    }

    private async Task Reload()
    {
        // By now the franchise has been joined, so a failed reload is only logged and the player
        // still goes on.
        try
        {
            await LoadUserInfo();
        }
        catch (StudioApiException exception)
        {
            Logger.LogException(exception);
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
