/*
 * Runs the draft room in two modes: scouting before the draft, picking on draft day. On first
 * entry OnNavigateTo opens a BasketballDraftRoom behind the busy overlay, and EnterRoom lays out
 * the panels by its IsDraftDay. Board and report rows carry a player's id, which FindProspect
 * turns back into the player of the room's class. The stage, the filter and the details dialog
 * answer through events wired in the constructor. While isPicking is set, neither CanLeave nor
 * OnBackPressed lets the coach out.
 */
using Avalonia.Collections;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Draft;

/// <summary>
/// The draft room. Until the draft the coach sends his scouts to the prospects here; on draft day the teams pick, he among them.
/// </summary>
public sealed partial class DraftScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Bound to the list once, in the constructor. It is refilled in place or has one row exchanged
    /// by index, and the control follows its changes.
    /// </summary>
    private readonly AvaloniaList<DraftPlayerRow> board = [];
    private readonly DraftDetailsDialog details = new();
    /// <summary>
    /// Null until OnNavigateTo has opened it. Handlers can fire before that, so each use checks it
    /// first.
    /// </summary>
    private BasketballDraftRoom? room;

    public DraftScreen()
    {
        InitializeComponent();
        PlayersList.ItemsSource = board;
        PicksList.ItemsSource = picks;
        PlayersList.KeyDown += ShowOfferedProspect;
        // Board rows go through OnProspectClick, which may only mark a favourite. Reports and
        // picks open the dialog at once.
        PlayersList.RowOpened += (_, e) => OnProspectClick(FindProspect(((DraftPlayerRow)e.Item).PlayerId));
        ReportsList.RowOpened += (_, e) => DisplayDraftDialog(FindProspect(((ScoutReportRow)e.Item).PlayerId));
        PicksList.RowOpened += (_, e) => DisplayDraftDialog(((DraftPickRow)e.Item).Player);
        Filter.Changed += DisplayPlayersList;
        Stage.Started += OnStartDraftDayClick;
        Stage.FavoriteOpened += DisplayDraftDialog;
        Stage.ScoutsAsked += OnAutoPickClick;
        Stage.Left += OnBackPressed;
        details.Drafted += OnDraftPlayerClick;
        details.Revealed += OnRevealPlayerClick;
        details.UniversityOpened += OnUniversityClick;
    }

    /// <summary>On draft day it's too late to mark anybody.</summary>
    public override bool HasAdvice => Season?.IsDraftOpen != true;

    public override string GetScreenNameForAnalytics() => "SCREEN_DRAFT";

    /// <summary>
    /// Gives no reason for a refusal; OnBackPressed tests the same flag itself so that it can tell
    /// the coach why.
    /// </summary>
    public override bool CanLeave() => !isPicking;

    public override void OnBackPressed()
    {
        if (isPicking)
        {
            ToastWithTranslation("draft_cannot_leave");
            return;
        }

        base.OnBackPressed();
    }

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        if (!fromBack)
        {
            // ToList fixes the matches before anything is removed; a lazy query would read Actions
            // while it is being changed. Once on entry is enough, as the removed buttons don't
            // come back.
            Actions.RemoveAll(Actions.Where(action => !IsOffered(action)).ToList());
        }

        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            // Coming back with ModSelectionArgs means a mod was picked. The dialog gets it
            // together with a callback that closes this screen, and the scouting panel isn't
            // refreshed in that case.
            if (args is ModSelectionArgs mod && Season is { } importing)
            {
                await new DraftClassImportDialog(importing, () => Finish(true)).OnOnlineModPicked(mod.ModId);
            }
            else if (room is { IsDraftDay: false } open)
            {
                // He may have hired scouts meanwhile.
                ShowScouting(open);
            }

            return;
        }

        // The negated pattern also matches a missing season. No season, a draft already held and
        // no club all end here, and after it current is surely set.
        if (Season is not { HasDraftedPlayers: false } current || CoachTeam is null)
        {
            ToastWithTranslation("draft_finished_message");
            Finish(true);
            return;
        }

        // Nobody can await an async void method, so an exception from opening the room has to be
        // caught here. The screen then closes rather than stay without a room.
        try
        {
            room = await BusyOverlay.Instance.Read(GetString("busy_working"), () => BasketballDraftRoom.Open(current));
            EnterRoom(room);
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            ToastWithTranslation("error_unexpected");
            Finish(true);
        }
    }

    /// <summary>
    /// Import differs from the others: it asks for a season and for IsAllowed, but not that the
    /// coach leads a team. Without a season the others still pass the first test, since null !=
    /// true holds.
    /// </summary>
    private bool IsOffered(Control action) => action.Name switch
    {
        nameof(ScoutsButton) => Season?.IsDraftOpen != true && Career.Mode.LeadsTeam,
        nameof(InviteButton) => Season?.IsDraftOpen != true && Career.Mode.LeadsTeam,
        nameof(AutoScoutButton) => Season?.IsDraftOpen != true && Career.Mode.LeadsTeam,
        nameof(ImportButton) => Season is { IsDraftOpen: false } current && DraftClassImport.IsAllowed(current),
        // On draft day the order stands beside the board.
        _ => Season?.IsDraftOpen != true && Career.Mode.LeadsTeam,
    };

    private void EnterRoom(BasketballDraftRoom opened)
    {
        Stage.IsVisible = PicksPanel.IsVisible = opened.IsDraftDay;
        HasBand = !opened.IsDraftDay;
        ScoutingPanel.IsVisible = !opened.IsDraftDay && Career.Mode.LeadsTeam;
        // The board shares its row with whichever side panel is visible and otherwise takes both
        // columns, as before draft day for a coach who doesn't lead the team. It reads both
        // visibilities, so they must be set first.
        Grid.SetColumnSpan(Board, PicksPanel.IsVisible || ScoutingPanel.IsVisible ? 1 : 2);
        ActionColumn.IsVisible = ScoutingHead.IsVisible = Career.Mode.LeadsTeam;
        DisplayPlayersList();
        if (opened.IsDraftDay)
        {
            WelcomeToDraft(opened);
        }
        else
        {
            ShowScouting(opened);
        }
    }

    /// <summary>
    /// Runs on entry and again on every change of the filter. The order is that of ListProspects;
    /// the filter only leaves players out.
    /// </summary>
    private void DisplayPlayersList()
    {
        if (room is { } current)
        {
            board.Clear();
            board.AddRange(current.ListProspects().Where(player => Filter.Shows(player.Position)).Select(player => CreateRow(current, player)));
            UpdateBoardTitle();
        }
    }

    private void UpdateBoardTitle()
    {
        BoardTitle.Text = GetString("draft_prospects", board.Count);
        // Counts the rows the filter let through, so a filter that hides everybody shows the empty
        // board too.
        EmptyBoard.IsVisible = board.Count == 0;
    }

    private void RefreshRow(BasketballDraftRoom current, BasketballPlayer player)
    {
        // A prospect hidden by the filter has no row. Nothing needs redrawing then, as
        // DisplayPlayersList creates his row afresh once he is shown again.
        int index = IndexOf(player);
        if (index < 0)
        {
            return;
        }

        // The row's cell changes with it: whoever came by keyboard goes on from the same place.
        bool hadKeyboard = PlayersList.ContainerFromIndex(index) is { IsKeyboardFocusWithin: true };
        board[index] = CreateRow(current, player);
        if (hadKeyboard)
        {
            // The exchanged row gets its container in the layout pass, so there may be nothing to
            // focus before it. Focusing by Tab keeps the keyboard's focus mark visible.
            PlayersList.UpdateLayout();
            PlayersList.ContainerFromIndex(index)?.Focus(NavigationMethod.Tab);
        }
    }

    private int IndexOf(SportsPlayer player)
    {
        for (int i = 0; i < board.Count; i++)
        {
            if (board[i].PlayerId == player.Id)
            {
                return i;
            }
        }

        return -1;
    }

    private DraftPlayerRow CreateRow(BasketballDraftRoom current, BasketballPlayer player) =>
        DraftPlayerRow.Of(current.GetFile(player), current.IsDraftDay, Career.Mode.LeadsTeam);

    private BasketballPlayer? FindProspect(string playerId) => room?.DraftClass.GetPlayerById<BasketballPlayer>(playerId);

    /// <summary>
    /// The order of the tests matters. Who follows one player gets only the message, even on draft
    /// day. Otherwise draft day or a revealed prospect opens the dialog, and before the draft a
    /// click on an unrevealed one toggles the favourite.
    /// </summary>
    private void OnProspectClick(BasketballPlayer? player)
    {
        if (room is not { } current || player is null)
        {
            return;
        }

        if (Career.Mode.FollowsOnePlayer)
        {
            ToastWithTranslation("my_player_draft_pick");
        }
        else if (current.IsDraftDay || current.DraftClass.IsRevealed(player))
        {
            DisplayDraftDialog(player);
        }
        else
        {
            ToggleFavorite(current, player);
        }
    }

    /// <summary>
    /// Accepts null so that callers can pass on what FindProspect returns without a check of their
    /// own.
    /// </summary>
    private void DisplayDraftDialog(BasketballPlayer? player)
    {
        if (player is not null && UpdateDetails(player))
        {
            details.Show();
        }
    }

    /// <summary>
    /// Returns false without a room or a club, which keeps DisplayDraftDialog from showing a dialog
    /// that was never filled for this player.
    /// </summary>
    private bool UpdateDetails(BasketballPlayer player)
    {
        if (room is not { } current || CoachTeam is not { } team)
        {
            return false;
        }

        details.SetPlayer(team, current, player, IsCoachAsked, !isPicking);
        return true;
    }

    private void OnUniversityClick(BasketballPlayer player)
    {
        details.Hide(false);
        NavigateToScreen<UniversityScreen>(new UniversityArgs(player.UniversityId));
    }

    private void OnClearFilterClick(object? sender, RoutedEventArgs e) => Filter.Clear();

    private void OnListPicksClick(object? sender, RoutedEventArgs e)
    {
        if (Season is { } current && CoachTeam is { } team)
        {
            new DraftListPicksPopup(this).Show(current, team);
        }
    }
}
