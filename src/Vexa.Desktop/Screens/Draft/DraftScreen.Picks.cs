/*
 * Runs the draft as one asynchronous loop over the slots. `WelcomeToDraft` has to fill `slots` and
 * `picks` first, since the loop finds both by position. For each slot, `PlayDraft` marks the row,
 * gets a pick from the computer or from the coach, and shows it; for the coach it waits on
 * `coachsPick`, which a click on a prospect or the automatic pick completes. When the room says
 * that the draft is over, `FinishDraft` hands the result to the career and leaves the screen.
 */
using Avalonia.Collections;
using Avalonia.Controls;
using Avalonia.Input;

namespace Vexa.Desktop.Screens.Draft;

/// <summary>The draft day: one pick after the other, until all prospects have joined their teams.</summary>
public sealed partial class DraftScreen
{
    private const string SkipFlag = "firebase_qhr_fp_draft_skip";

    private static readonly TimeSpan PickTime = TimeSpan.FromSeconds(0.35);
    private static readonly TimeSpan SkipTime = TimeSpan.FromSeconds(0.048);

    /// <summary>The first pick, those of his own club, and the loss of a favourite are left to sink in.</summary>
    private static readonly TimeSpan BigMomentTime = TimeSpan.FromSeconds(1.6);

    /// <summary>
    /// Runs parallel to `slots`: the row of a slot lies at its number minus one. Rows are
    /// immutable, so a change replaces the whole row.
    /// </summary>
    private readonly AvaloniaList<DraftPickRow> picks = [];
    private List<DraftSlot> slots = [];
    /// <summary>
    /// One source per turn of the coach. It stays here completed after his pick until the next turn
    /// replaces it, so its state, not its presence, tells whether the draft waits.
    /// </summary>
    private TaskCompletionSource<DraftPick>? coachsPick;
    /// <summary>
    /// Keeps a second click from starting another loop over the same room. Each way out of the
    /// draft clears it before `Finish`.
    /// </summary>
    private bool isPicking;

    /// <summary>The draft waits for the coach's pick.</summary>
    public bool IsCoachAsked => coachsPick is { Task.IsCompleted: false };

    /// <summary>Who follows one player may let the draft fly by.</summary>
    private static bool IsInSkipMode() => Career.Mode.FollowsOnePlayer && Analytics.GetRemoteConfigBool(SkipFlag, false);

    private void WelcomeToDraft(BasketballDraftRoom current)
    {
        slots = DraftSlot.ListAll(Season!);
        // Some picks may have been made before the program was closed.
        picks.AddRange(slots.Select((slot, index) =>
        {
            // With three picks made, the first three slots show their players and the fourth
            // onwards are still to come.
            DraftPickRow row = index < current.Picks.Count ? DraftPickRow.Of(slot, CoachTeam, current.Picks[index]) : DraftPickRow.Of(slot, CoachTeam, false);
            return row with { IsCut = IsEndOfRound(slot) };
        }));
        DraftTitle.Text = GetString("draft_order");
        // The stage gets the coach's next slot that is still to come, or null if he has none left.
        // After five picks the search begins at number 6.
        Stage.Welcome(CoachTeam!, slots.Find(slot => slot.Owner == CoachTeam && slot.Number > current.Picks.Count)?.Number, Season!, current.ListProspects());
    }

    /// <summary>
    /// Nobody can await an `async void` handler, so an exception from the draft has to be caught
    /// here.
    /// </summary>
    private async void OnStartDraftDayClick()
    {
        if (isPicking || details.IsOpen || room is not { } current)
        {
            return;
        }

        isPicking = true;
        try
        {
            await PlayDraft(current);
            await FinishDraft(current);
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            ToastWithTranslation("error_unexpected");
            isPicking = false;
            Finish(true);
        }
    }

    private async Task PlayDraft(BasketballDraftRoom current)
    {
        TimeSpan pickTime = IsInSkipMode() ? SkipTime : PickTime;
        while (!current.IsOver)
        {
            // The count of picks made is the index of the next slot, so a draft that was
            // interrupted after four picks goes on with the fifth.
            DraftSlot slot = slots[current.Picks.Count];
            ShowOnTheClock(slot);
            bool isCoachsTurn = current.IsCoachsTurn;
            DraftPick pick;
            // With no prospects left there is nothing to ask the coach, so even his turn goes to
            // the computer.
            if (isCoachsTurn && current.DraftClass.ListPlayers.Count > 0)
            {
                pick = await AskCoach(current, slot);
            }
            else
            {
                Stage.ShowClock(slot);
                await Wait(pickTime);
                pick = current.PickByComputer();
            }

            ShowPick(current, slot, pick);
            // This pause comes on top of the pick time, after the pick is on the screen. Skip mode
            // drops it.
            if (!IsInSkipMode() && (pick.Team == CoachTeam || pick.Number == 1 || IsLostFavorite(current, pick)))
            {
                await Wait(BigMomentTime);
            }
        }
    }

    private async Task<DraftPick> AskCoach(BasketballDraftRoom current, DraftSlot slot)
    {
        // A completed source cannot be used again, so each turn needs a new one. It has to exist
        // before the refresh below, because `IsCoachAsked` reads it.
        coachsPick = new TaskCompletionSource<DraftPick>();
        // `PlayDraft` asks only while prospects are left, so an empty board points to the filter.
        // Clearing it gives the coach somebody to choose.
        if (board.Count == 0)
        {
            Filter.Clear();
        }

        // Revealed favourites come first, best rating ahead; the -1 sends the others to the end.
        // The scouts may pick only in a slot that did not come from another team.
        Stage.CallCoach(slot, current.ListProspects().Select(current.GetFile).Where(file => file.IsFavorite).OrderByDescending(file => file.IsRevealed ? file.Rating : -1), mayScoutsPick: slot.From is null, current.CanScoutsPick);
        RefreshOpenDetails();
        OfferFirstProspect();
        return await coachsPick.Task;
    }

    /// <summary>A coach who keeps to the keyboard finds his choice under it.</summary>
    private void OfferFirstProspect()
    {
        // An open dialog keeps the keyboard; taking the focus to the list would pull it out of
        // there.
        if (DialogLayer.Instance.Top is null && board.Count > 0)
        {
            PlayersList.ScrollIntoView(0);
            // The list creates row controls only during layout, so the first one may not exist
            // until this has run.
            PlayersList.UpdateLayout();
            PlayersList.ContainerFromIndex(0)?.Focus();
        }
    }

    /// <summary>Nobody has seen yet that the keyboard is there: the Tab key shows it before it leads on.</summary>
    private static void ShowOfferedProspect(object? sender, KeyEventArgs e)
    {
        // The key is swallowed only if the mark was set; otherwise Tab moves on as usual.
        if (e is { Key: Key.Tab, Source: ListBoxItem prospect } && !prospect.Classes.Contains(":focus-visible"))
        {
            e.Handled = KeyboardPlace.Mark(prospect);
        }
    }

    private void OnDraftPlayerClick(BasketballPlayer player)
    {
        // The second check stops a double click: after the first, the task is completed, and
        // another `SetResult` would throw.
        if (room is { IsCoachsTurn: true } current && coachsPick is { Task.IsCompleted: false } turn)
        {
            details.Hide(true);
            turn.SetResult(current.DraftPlayer(player));
        }
    }

    private void OnAutoPickClick()
    {
        if (room is not { IsCoachsTurn: true } current || coachsPick is not { Task.IsCompleted: false } turn)
        {
            return;
        }

        DraftPick pick = current.PickByComputer();
        Toast(GetString("draft_auto_pick_success", ScoutingEngine.GetInstance().GetDraftScouts().LeaderScout?.Name, pick.Player?.Name));
        // Set last, since the waiting loop may run on inside this call and move the draft to the
        // next slot.
        turn.SetResult(pick);
    }

    private void ShowOnTheClock(DraftSlot slot)
    {
        int index = slot.Number - 1;
        DraftTitle.Text = GetString("draft_round", slot.Round);
        DraftProgress.Text = GetString("draft_progress", slot.Number, slots.Count);
        picks[index] = DraftPickRow.Of(slot, CoachTeam, true) with { IsCut = IsEndOfRound(slot) };
        // Scrolls three rows ahead so that the coming turns are in view: for slot 1 the row at
        // index 3, near the end the last row.
        PicksList.ScrollIntoView(Math.Min(index + 3, picks.Count - 1));
    }

    private void ShowPick(BasketballDraftRoom current, DraftSlot slot, DraftPick pick)
    {
        picks[slot.Number - 1] = DraftPickRow.Of(slot, CoachTeam, pick) with { IsCut = IsEndOfRound(slot) };
        Stage.Announce(pick, DescribePick(current, pick));
        // A pass has no player, and a prospect hidden by the filter has no row; neither removes
        // anything.
        if (pick.Player is { } player && IndexOf(player) is >= 0 and int index)
        {
            board.RemoveAt(index);
        }

        UpdateBoardTitle();
        RefreshOpenDetails();
    }

    /// <summary>
    /// A revealed player gets his report. Otherwise a coach who leads a team reads that the pick
    /// was not scouted, and other modes show no text.
    /// </summary>
    private string DescribePick(BasketballDraftRoom current, DraftPick pick) =>
        pick.Player is BasketballPlayer player && CoachTeam is { } team && current.GetFile(player) is { IsRevealed: true } file
            ? DraftTexts.GetReport(team, file)
            : Career.Mode.LeadsTeam ? GetString("draft_not_scouted_pick")
            : "";

    private bool IsLostFavorite(BasketballDraftRoom current, DraftPick pick) =>
        pick.Player is { } player && pick.Team != CoachTeam && current.DraftClass.IsFavorite(player);

    /// <summary>
    /// The one-based number is also the index of the following slot: number 30 looks at
    /// `slots[30]`, the 31st. The last slot has no successor and gets no cut.
    /// </summary>
    private bool IsEndOfRound(DraftSlot slot) => slot.Number < slots.Count && slots[slot.Number].Round != slot.Round;

    /// <summary>The open sheet follows the draft: its prospect may be gone, or the coach's turn may have come.</summary>
    private void RefreshOpenDetails()
    {
        if (details is { IsOpen: true, SelectedPlayer: { } player })
        {
            UpdateDetails(player);
        }
    }

    private async Task FinishDraft(BasketballDraftRoom current)
    {
        details.Hide(true);
        // Repeats the handover until it succeeds or the coach chooses to leave; leaving skips the
        // end event and the closing message.
        while (!await HandOver(current))
        {
            if (!await new ConfirmPopup(GetString("draft_failed_title"), GetString("draft_failed_text"), GetString("draft_failed_leave"), GetString("draft_failed_retry")).Show())
            {
                isPicking = false;
                Finish(true);
                return;
            }
        }

        SendEvent("EVENT_DRAFT_END");
        if (Career.Mode.LeadsTeam)
        {
            Toast(GetString("draft_finish", CoachTeam?.Name));
        }
        else if (string.Join(", ", current.Picks.Where(pick => pick.Team == CoachTeam).Select(pick => pick.Player?.Name).OfType<string>()) is { Length: > 0 } rookies)
        {
            Toast(GetString("draft_finish_my_player", rookies));
        }

        isPicking = false;
        Finish(true);
    }

    private async Task<bool> HandOver(BasketballDraftRoom current)
    {
        CareerStepResult result = CareerStepResult.Done;
        // The overlay runs the work but does not return its outcome, so the lambda stores it in
        // the captured variable.
        await BusyOverlay.Instance.Run(GetString("draft_finishing"), async _ => result = await current.Finish());
        return result.IsDone;
    }

    /// <summary>
    /// With motion turned off, the draft runs without pauses.
    /// </summary>
    private static Task Wait(TimeSpan time) => Task.Delay(Motion.Instance.IsOff ? TimeSpan.Zero : time);
}
