/*
 * Builds the card's menu and carries out what the coach picks there or on the buttons. Most
 * actions run the same way: read the selection, ask for a refusal or a confirmation, let an engine
 * or RosterMoves make the change, then redraw with UpdateUi or move to another screen. The
 * selected team and player are looked up anew at each access from the season, place and args, so a
 * method that changes where the player belongs must also set place before it redraws. Refusals are
 * translation keys, and null means that the move is allowed.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Material.Icons;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>What the coach does with the player, and the pages behind the card.</summary>
public sealed partial class PlayerDetailsScreen
{

    private static List<string> WatchList => DataContainer.Instance.GetWatchList();

    /// <summary>
    /// UpdateUi calls this on each redraw, so the menu is emptied and built afresh. An option not
    /// offered is left out, not greyed, and the order of the Add calls is the order in the menu.
    /// </summary>
    private void SetGameMenuOptions(PlayerOptions options, BasketballPlayer player)
    {
        Menu.Children.Clear();
        // The label depends on the list as it is now, which is why AddOrRemoveToWatchList ends
        // with a redraw.
        Add(options.CanWatch, WatchList.Contains(player.Id) ? "remove_watch_list" : "add_watch_list", MaterialIconKind.EyeOutline, AddOrRemoveToWatchList);
        Add(options.CanBeFavorite, "favorite_player_menu", MaterialIconKind.HeartOutline, OpenFavorite);
        Add(options.CanRename, "player_rename", MaterialIconKind.PencilOutline, () => new PlayerRenameDialog(player, options.IsPlayerTeam, UpdateUi).Show());
        Add(options.CanPickStrategy, "player_individual_strategy", MaterialIconKind.Strategy, PickStrategy);
        Add(options.CanChangePosition, "player_change_position", MaterialIconKind.AccountSwitchOutline, ChangePosition);
        Add(options.CanTradeAround, "player_trade_around", MaterialIconKind.SwapHorizontal, TradeAround);
        Add(options.CanSendToMinorTeam, "player_send_minor_team", MaterialIconKind.ArrowDownCircleOutline, SendToMinorTeam);
        Add(options.CanRecall, "player_recall", MaterialIconKind.ArrowUpCircleOutline, Recall);
        Add(true, "player_history", MaterialIconKind.History, () => NavigateToScreen<PlayerHistoryScreen>(args));
        Add(true, "player_charts", MaterialIconKind.ChartLine, () => NavigateToScreen<PlayerAdvancedStatsScreen>(args));
        Add(options.IsPlayerTeam, "player_edit_jersey", MaterialIconKind.TshirtCrewOutline, () => NavigateToScreen<JerseyEditorScreen>());
        Add(options.CanRelease, "player_release", MaterialIconKind.AccountRemoveOutline, Release);

        void Add(bool isOffered, string key, MaterialIconKind icon, Action act)
        {
            if (isOffered)
            {
                Button entry = new() { Content = GetString(key), Classes = { "menu-item" } };
                Look.SetIcon(entry, icon);
                entry.Click += (_, _) => act();
                Menu.Children.Add(entry);
            }
        }
    }

    /// <summary>
    /// Both selections must exist, since the ids are read without a check. The last flag tells the
    /// next screen that the player is to be looked for in the minor team.
    /// </summary>
    private PlayerDetailsArgs MakeArgs() => new(SelectedTeam!.Id, SelectedPlayer!.Id, false, place == PlayerPlace.MinorTeam);

    private void OnContractOfferClick(object? sender, RoutedEventArgs e)
    {
        if (Season is not { } current || CoachTeam is not { } coach || SelectedTeam is not { } team || SelectedPlayer is not { } player)
        {
            return;
        }

        // ContractTalks holds the rules. Its refusal is a key whose text is formatted with the
        // player's name and the wins still needed; without a refusal the offer screen opens, told
        // whether he is a free agent.
        ContractTalks talks = new(current, coach, team, player);
        if (talks.GetRefusal() is { } refusal)
        {
            Toast(GetString(refusal, player.Name, talks.WinsUntilTalks));
            return;
        }

        NavigateToScreen<ContractOfferScreen>(new ContractOfferArgs(team.Id, player.Id, place == PlayerPlace.FreeAgents));
    }

    private void OnTradeClick(object? sender, RoutedEventArgs e)
    {
        // The ids are taken before Finish closes the card, because the selection is not stored but
        // looked up at each access.
        LineupResultArgs wanted = new(SelectedTeam!.Id, SelectedPlayer!.Id);
        Finish(false);
        NavigateToScreen<TradesScreen>(wanted);
    }

    private async void TradeAround()
    {
        if (Season is not { } current || CoachTeam is not { } team || SelectedPlayer is not { } player)
        {
            return;
        }

        // The qualifier tells the type from this method of the same name. Null means that no offer
        // was chosen, and the card stays as it is.
        if (await Trades.TradeAround.Choose(current, team, player) is { } offer)
        {
            NavigateToScreen<TradesScreen>(new TradeOfferArgs(offer));
        }
    }

    private void OnTrainingClick(object? sender, RoutedEventArgs e)
    {
        // In the tutorial the card closes before training opens; otherwise it stays beneath. The
        // arguments are made first so that both ways use the same ones.
        PlayerDetailsArgs trained = MakeArgs();
        if (DataContainer.Instance.GetGlobalPlayerProfile().IsTutorialInProgress())
        {
            Finish(false);
        }

        NavigateToScreen<PlayerTrainingScreen>(trained);
    }

    private void OnSkillsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<PlayerSkillsTreeScreen>(MakeArgs());

    private async void OnDefenseTrainingClick(object? sender, RoutedEventArgs e)
    {
        if (SelectedTeam is not { } team || SelectedPlayer is not { } player)
        {
            return;
        }

        // The order of the two conditions matters: the move is tried after the dialog was
        // confirmed, and the redraw, sound and event follow if it succeeded.
        if (await new PlayerDefenseTrainingDialog(player, team).Show() && RosterMoves.TrainDefense(team, player))
        {
            UpdateUi();
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.TRAINING, true);
            SendEvent("EVENT_TRAINING_DEFENSE_PLAYER");
        }
    }

    private async void ChangePosition()
    {
        if (SelectedTeam is not { } team || SelectedPlayer is not { } player)
        {
            return;
        }

        // Works like the defense training: confirm, then move, then show. A cancelled dialog
        // leaves the player untouched by RosterMoves.
        if (await new ChangePositionDialog(player, team).Show() && RosterMoves.ChangePosition(team, player))
        {
            UpdateUi();
            Toast(GetString("training_change_position_success", player.Name));
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.TRAINING, true);
            SendEvent("EVENT_TRAINING_CHANGE_POSITION");
        }
    }

    private async void PickStrategy()
    {
        // The season is saved when the picker reports a choice; backing out returns false and
        // saves nothing.
        if (SelectedPlayer is { } player && await new IndividualStrategyPicker().Choose(player))
        {
            SaveSeason(false);
        }
    }

    private async void Release()
    {
        if (Season is not { } current || SelectedTeam is not { } team || SelectedPlayer is not { } player)
        {
            return;
        }

        // Asked before the popup, so that the coach isn't made to confirm a release that can't
        // happen.
        if (RosterMoves.GetReleaseRefusal(team) is { } refusal)
        {
            ToastWithTranslation(refusal);
            return;
        }

        // When there is no depth warning, the join would leave two line breaks at the end of the
        // message; TrimEnd takes them off.
        string text = string.Join("\n\n", GetString("release_player_message", player.Name), DepthWarning.Describe(team, [player], [])).TrimEnd();
        // Release returns null on success, so the toast and the closing of the card follow just
        // then.
        if (await new ConfirmPopup(GetString("player_release_title", player.Name), text, GetString("player_keep"), GetString("player_release"), isDestructive: true, person: Avatar.Of(player)).Show()
            && RosterMoves.Release(current, team, player) is null)
        {
            Toast(GetString("release_player_success", player.Name, team.City));
            Finish(true);
        }
    }

    private async void SendToMinorTeam()
    {
        // The depth warning is shown when the team could spare a player at all. If
        // GetReleaseRefusal objects, the warning is skipped and SendToMinorTeam below has the last
        // word, with its own refusal.
        if (SelectedTeam is not { } team || SelectedPlayer is not { } player
            || (RosterMoves.GetReleaseRefusal(team) is null && !await DepthWarning.IsAccepted(team, [player], [])))
        {
            return;
        }

        // Read before the move, because the toast must tell whether offers were open when he was
        // sent down.
        bool losesOffers = player.ListOfferedContract.Count > 0;
        if (RosterMoves.SendToMinorTeam(team, player) is { } refusal)
        {
            ToastWithTranslation(refusal);
            return;
        }

        // Must precede UpdateUi: the lookup of the player and the options both go by place, and
        // the old one would search where he no longer is.
        place = PlayerPlace.MinorTeam;
        UpdateUi();
        Toast(GetString(losesOffers ? "minor_team_error_contract" : "minor_team_add_success", player.Name));
        SendEvent("EVENT_PLAYER_SEND_MINOR_TEAM");
    }

    private void Recall()
    {
        if (SelectedTeam is { } team && SelectedPlayer is { } player)
        {
            RosterMoves.Recall(team, player);
            // As when sending him down, place changes before the redraw so that he is found in his
            // new spot.
            place = PlayerPlace.Team;
            UpdateUi();
            Toast(GetString("minor_team_remove_success", player.Name));
            SendEvent("EVENT_PLAYER_RELEASE_MINOR_TEAM");
        }
    }

    private async void OpenFavorite()
    {
        PlayerGoalsEngine engine = PlayerGoalsEngine.GetInstance();
        if (SelectedPlayer is not { } player || SelectedTeam is not { } team || PlayerProfile is not { } profile)
        {
            return;
        }

        // The present favorite goes straight to his screen. Anyone else has to pass the refusal
        // and then the confirmation before he is designated, and stopping at either leaves the old
        // favorite in place.
        if (engine.GetFavoritePlayerId() != player.Id)
        {
            if (engine.GetDesignationRefusal(profile, team) is { } refusal)
            {
                Toast(GetString(refusal, engine.FindFavoritePlayer(team)?.Name));
                return;
            }

            if (!await new ConfirmPopup(
                    GetString("favorite_player_confirm_title", player.Name),
                    GetString("favorite_player_confirm_hint"),
                    GetString("favorite_player_confirm_keep"),
                    GetString("favorite_player_confirm"),
                    person: Avatar.Of(player)).Show())
            {
                return;
            }

            engine.DesignateAsFavoritePlayer(player);
        }

        NavigateToScreen<FavoritePlayerScreen>();
    }

    private void AddOrRemoveToWatchList()
    {
        BasketballPlayer player = SelectedPlayer!;
        // Remove answers whether the id was there, so one call both tests and removes. An id not
        // in the list gives false and is added instead; a second click takes it out again.
        bool isRemoved = WatchList.Remove(player.Id);
        if (!isRemoved)
        {
            WatchList.Add(player.Id);
        }

        // Saved before the toast and the redraw, which report the new state.
        DataContainer.Instance.SaveWatchList();
        SendEvent(isRemoved ? "EVENT_WATCH_LIST_REMOVE" : "EVENT_WATCH_LIST_ADD");
        Toast(GetString(isRemoved ? "watch_list_remove_success" : "watch_list_add_success", player.Name));
        UpdateUi();
    }

    private void ShowAdvancedStats() =>
        new PlayerAdvancedStatsDialog(Season!, SelectedPlayer!, IsRetired).Show();

    private void OnTraitsClick(object? sender, RoutedEventArgs e)
    {
        new TraitsDialog(SelectedPlayer!.Name, PlayerLife.ListTraits(SelectedPlayer)).Show();
        SendEvent("EVENT_TRAITS_SHOW");
    }

    private void OnTalkClick(object? sender, RoutedEventArgs e)
    {
        if (FeelingsEngine.GetInstance().HasJustTalked(SelectedPlayer!))
        {
            Toast(GetString("player_talk_talked_to_already", SelectedPlayer!.Name));
            return;
        }

        NavigateToScreen<PlayerTalkScreen>(MakeArgs());
    }

    private void OnTeamClick(object? sender, RoutedEventArgs e) => NavigateToScreen<LineupScreen>(new LineupArgs { TeamId = SelectedTeam!.Id });

    private void OnAvatarClick(object? sender, RoutedEventArgs e)
    {
        BasketballPlayer player = SelectedPlayer!;
        AvatarView portrait = new() { Width = 360, Height = 360 };
        // A free agent is drawn without a team, although SelectedTeam does hold the group he is
        // listed in.
        portrait.SetPlayer(player, place == PlayerPlace.FreeAgents ? null : SelectedTeam);
        GamePopup popup = new() { Title = player.Name, Content = portrait };
        popup.AddButton(GetString("close"));
        popup.AddButton(
            GetString("player_edit_portrait"),
            () =>
            {
                // The popup is hidden first, so that it doesn't stay open over the editor.
                popup.Hide();
                NavigateToScreen<AvatarCreatorScreen>(new AvatarEditorArgs(player.Id, player.IsFemale()));
            },
            isMain: true);
        popup.Show();
    }

    private void OnFreeAgentPreviousClick(object? sender, RoutedEventArgs e) => NavigateToFreeAgentAtIndex(-1);

    private void OnFreeAgentNextClick(object? sender, RoutedEventArgs e) => NavigateToFreeAgentAtIndex(1);

    /// <summary>The list goes round.</summary>
    private void NavigateToFreeAgentAtIndex(int modifier)
    {
        List<BasketballPlayer> players = [.. SelectedTeam!.ListPlayers.OrderByPrice()];
        // Adding the count keeps the sum from going below zero: of 10 players, index 0 with -1
        // gives 9 % 10 = 9, the last, and index 9 with 1 gives 20 % 10 = 0, the first. With a
        // single player both buttons lead back to him.
        BasketballPlayer next = players[(players.IndexOf(SelectedPlayer!) + modifier + players.Count) % players.Count];
        // Worked out while this card is still open; it then closes before the next one opens, so
        // paging doesn't pile up cards.
        PlayerDetailsArgs details = new(SelectedTeam.Id, next.Id, true);
        Finish(false);
        NavigateToScreen<PlayerDetailsScreen>(details);
    }
}
