/*
 * Handles scouting in the draft room: marking favourites, revealing prospects, inviting one to a
 * workout, and importing another class. The handlers change the room first and then redraw the
 * affected row and, where favourites change, the counts and reports. Steps that replace the class
 * or change much of it leave through `Finish` instead of refreshing piece by piece.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Draft;

/// <summary>What the coach finds out about the prospects.</summary>
public sealed partial class DraftScreen
{
    private void ShowScouting(BasketballDraftRoom current)
    {
        // The text about having no pick is only for a coach who leads a team and owns no slot;
        // other modes get the draft day either way.
        Subtitle = !Career.Mode.LeadsTeam || DraftSlot.HasAny(Season!, CoachTeam!)
            ? GetString("draft_room_subtitle", Season!.DraftDay)
            : GetString("draft_room_subtitle_no_pick");
        AutoScoutButton.IsVisible = !current.DraftClass.HasUsedAutoScouting;
        // Needs every scout. Without them the button stays visible, and the tooltip says why it is
        // disabled.
        AutoScoutButton.IsEnabled = BasketballDraftRoom.HasAllScouts;
        ToolTip.SetTip(AutoScoutButton, BasketballDraftRoom.HasAllScouts ? null : GetString("draft_auto_fav_error"));
        DraftHint.Text = GetString("draft_scouting_hint").FromHtml().WithoutWidow();
        UpdateScouting(current);
    }

    private void UpdateScouting(BasketballDraftRoom current)
    {
        FavoritesCount.Text = Figures.Whole(current.DraftClass.GetFavoritesCount());
        ReportsCount.Text = Figures.Whole(current.DraftClass.GetRevealedPlayersCount());
        NoReports.IsVisible = current.DraftClass.GetRevealedPlayersCount() == 0;
        if (CoachTeam is { } team)
        {
            // Built anew from the prospects still in the class, so the list is complete after each
            // change, best rating first.
            ReportsList.ItemsSource = current.DraftClass.ListPlayers.Select(current.GetFile)
                .Where(file => file.IsRevealed)
                .OrderByDescending(file => file.Rating)
                .Select(file => ScoutReportRow.Of(file, team))
                .ToList();
        }
    }

    private void ToggleFavorite(BasketballDraftRoom current, BasketballPlayer player)
    {
        current.ToggleFavorite(player);
        // Read after the toggle, so the hint appears when the count goes from none to one. Going
        // from two to one also leaves one, but then this player is no longer a favourite.
        if (current.DraftClass.IsFavorite(player) && current.DraftClass.GetFavoritesCount() == 1)
        {
            Toast(GetString("draft_set_favorite_player", player.Name));
        }

        RefreshRow(current, player);
        UpdateScouting(current);
    }

    private void OnRevealPlayerClick(BasketballPlayer player)
    {
        // Asks the room again at the click, because the button may show an older state.
        if (room is { } current && current.CanReveal(player))
        {
            current.Reveal(player);
            UpdateDetails(player);
            RefreshRow(current, player);
            SendEvent("EVENT_DRAFT_REVEAL");
        }
    }

    /// <summary>The coach may also have a look himself, at a favourite whom the scouts have not reached yet.</summary>
    private async void OnInviteClick(object? sender, RoutedEventArgs e)
    {
        if (room is not { } current || CoachTeam is not { } team)
        {
            return;
        }

        // Only prospects whom the scouts have yet to report on are worth a workout, so revealed
        // favourites are left out.
        List<BasketballPlayer> candidates = current.ListProspects().FindAll(prospect => current.GetFile(prospect) is { IsFavorite: true, IsRevealed: false });
        if (candidates.Count == 0)
        {
            ToastWithTranslation("draft_invite_nobody");
            return;
        }

        // The names keep the order of the candidates, so the chosen index fits both lists. A
        // negative one means that nobody was chosen.
        int choice = await new GenericStringPickerPopup().Show(GetString("draft_invite"), candidates.ConvertAll(prospect => $"{prospect.Name}, {DraftTexts.GetOrigin(prospect).LcFirst()}"));
        if (choice >= 0)
        {
            Invite(candidates[choice], team);
        }
    }

    private void Invite(BasketballPlayer player, BasketballTeam team)
    {
        // Having exactly the price is enough. Nothing is deducted here; this only decides whether
        // the workout opens.
        if (team.TrainingPoints < DraftClass.DraftInvitationPrice)
        {
            Toast(GetString("draft_invite_error_tp", DraftClass.DraftInvitationPrice, player.Name));
            return;
        }

        // The workout takes the room's place: it changes the class that the room shows.
        Finish(false);
        NavigateToScreen<DraftInvitationScreen>(new PlayerDetailsArgs("", player.Id));
    }

    private void OnAutoScoutClick(object? sender, RoutedEventArgs e)
    {
        // Not offered on draft day. `AutoScout` also reports whether it did anything, and only
        // then does the screen show the message and finish.
        if (room is { IsDraftDay: false } current && current.AutoScout())
        {
            Toast(GetString("draft_auto_fav_hint", ScoutingEngine.GetInstance().GetDraftScouts().LeaderScout?.Name));
            Finish(true);
        }
    }

    private void OnImportDraftClassClick(object? sender, RoutedEventArgs e)
    {
        if (Season is { } current)
        {
            // The callback closes this screen once a class is imported, because its rows still
            // show the former one.
            new DraftClassImportDialog(current, () => Finish(true)).Show();
        }
    }

    private void OnScoutsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<DraftScoutsScreen>();
}
