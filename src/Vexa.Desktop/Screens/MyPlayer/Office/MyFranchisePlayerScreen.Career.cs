/*
 * Carries out the steps that change a career. On arrival MeetWhatWaits settles an open contract
 * before a pending trade request; a click on a ring starts training, and the menu leads to a
 * trade, the famous fans, a legend or retirement. Changes go through the engine, or are set on the
 * franchise player and then saved. Training and signing redraw the page with UpdateUi, while a
 * trade, a legend or retirement leads to another screen.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>What changes his career: training, his contract, another club, the end.</summary>
public sealed partial class MyFranchisePlayerScreen
{
    private const int RatingsInTens = 10;

    private static MyPlayerEngine Engine => MyPlayerEngine.GetInstance();

    /// <summary>What waits for him when he comes home.</summary>
    private async Task MeetWhatWaits(bool fromBack)
    {
        // Contract and achievements are looked at only on the way in; a wish for a trade is looked
        // at on a return as well.
        if (!fromBack)
        {
            await ShowContractNegotiationPopup();
            if (Season is { } current)
            {
                Engine.UnlockAchievements(current);
            }
        }

        if (FranchisePlayer is { IsAskingForATrade: true })
        {
            await AskForTrade();
        }
    }

    private async Task OnUpgradeStatClick(int index)
    {
        // A rating that has reached its maximum opens no dialog.
        if (IsRefusedByGame() || FranchisePlayer is not { } own || SelectedPlayer is not { } player || own.GetRatingByIndex(index) >= own.GetMaxRating())
        {
            return;
        }

        // Has to be read before the training, which changes the rating on this same object.
        int before = own.GetRatingByIndex(index);
        int quantity = await new UpgradeDialog(own, index, RatingLine.ListTitles().ElementAt(index)).Show();
        // A quantity of 0 means nothing was chosen, and the engine isn't called. If the engine
        // declines, nothing is redrawn or reported.
        if (quantity > 0 && Engine.TrainPlayer(index, quantity, player, isFree: false))
        {
            UpdateUi();
            SendEvent("EVENT_MY_PLAYER_TRAIN");
            int tens = own.GetRatingByIndex(index) / RatingsInTens;
            // Whole division finds the step of ten: from 69 to 71 goes from 6 to 7 and sends the
            // event for 7, from 71 to 74 sends none. A jump over two steps reports only the last.
            if (tens != before / RatingsInTens)
            {
                SendEvent($"EVENT_MY_PLAYER_TRAIN_DIX_{tens}");
            }

            FxManager.Instance.PlaySound(FxManager.AvailableSounds.TRAINING, true);
            // Once he can't train well any more, nothing speaks for putting off the contract. The
            // call returns at once if none is due.
            if (!CanTrainWell(own))
            {
                await ShowContractNegotiationPopup();
            }
        }
    }

    private static bool CanTrainWell(MyFranchisePlayer own) => own.CanTrainWell(GetMetadata());

    /// <summary>A raise that he has already got once renews itself. The better he is, the more they pay: who can still train does so before he signs.</summary>
    private async Task ShowContractNegotiationPopup()
    {
        if (FranchisePlayer is not { HasToNegotiateContract: true } own || SelectedPlayer is not { } player)
        {
            return;
        }

        bool canTrain = CanTrainWell(own);
        // Signs without asking only when training can't improve the offer any more; otherwise he
        // still gets to see the popup.
        if (!canTrain && Engine.HasBestContract())
        {
            Engine.NegotiateContract(isRaise: true);
            UpdateUi();
            return;
        }

        bool? wantsRaise = await new ContractPopup(player.Name, own.LastNegotiatedContractPrice, canTrain).Show();
        // The flag is checked again because the contract may have been settled while the popup was
        // open. Without an answer it stays set, so he is asked again on his next arrival.
        if (!own.HasToNegotiateContract || wantsRaise is not { } isRaise)
        {
            return;
        }

        // The engine's answer is true when the raise was refused, not when it succeeded. The price
        // for the message is read afterwards, so it is the newly agreed one.
        bool isRefused = Engine.NegotiateContract(isRaise);
        Toast(GetString(isRefused ? "my_player_negotiate_raise_failure" : "my_player_negotiate_accept_success", own.LastNegotiatedContractPrice));
        UpdateUi();
    }

    /// <summary>One request a season, whatever comes of it.</summary>
    private async Task AskForTrade()
    {
        if (Season is not { } current || CoachTeam is not { } team || FranchisePlayer is not { } own || SelectedPlayer is not { } player)
        {
            return;
        }

        // Cleared and saved before any check, so that a refused or withdrawn wish doesn't come up
        // again on the next visit.
        own.IsAskingForATrade = false;
        Engine.SaveFranchisePlayer();
        // Only the first reason that applies is told: closed trades come before his rookie status,
        // an earlier request and a game in progress.
        string? refusal = !current.AreTradesOpen() || current.IsOffseason ? "my_player_ask_trade_closed"
            : player.PlayerLevel == SportsPlayer.PlayerLevelRookie ? "my_player_ask_trade_rookie"
            : own.HasAskedForTrade ? "my_player_ask_trade_already"
            : HasGameInProgress() ? "game_in_progress_error"
            : null;
        if (refusal is not null)
        {
            ToastWithTranslation(refusal);
            return;
        }

        if (!await new ConfirmPopup(GetString("my_player_ask_trade_title"), TradeWish.GetCoachsWords(current, team, player), GetString("my_player_ask_trade_stay"), GetString("my_player_ask_trade_go"), person: Person.CoachOf(team)).Show())
        {
            return;
        }

        // The search and the move happen in one step behind the busy overlay. Null means that no
        // club was found, and he stays on this screen.
        BasketballTeam? partner = await BusyOverlay.Instance.Read(GetString("my_player_ask_trade_busy"), () => TradeWish.Leave(current, team, player));
        if (partner is null)
        {
            ToastWithTranslation("my_player_ask_trade_none");
            return;
        }

        Toast(GetString("my_player_ask_trade_success", partner.CityOrName()));
        ScreenManager.SwitchTo<NextGameScreen>();
    }

    private async Task Retire()
    {
        if (Season is not { } current || FranchisePlayer is not { } own || SelectedPlayer is not { } player)
        {
            return;
        }

        // In a completed season the refusal names the age, before that the timing.
        if (!own.CanForceRetirement(current, player))
        {
            Toast(GetString(current.IsSeasonComplete() ? "my_player_retire_condition_age" : "my_player_retire_condition_timing", MyFranchisePlayer.LeastRetirementAge));
        }
        else if (await new ConfirmPopup(GetString("my_player_retire"), GetString("my_player_retire_text"), GetString("cancel"), GetString("my_player_retire"), isDestructive: true, person: Avatar.Of(player)).Show())
        {
            // Saved before the screen changes, so that the decision is stored when the end screen
            // opens.
            own.HasForcedRetirement = true;
            Engine.SaveFranchisePlayer();
            ScreenManager.GoBack(false);
            NavigateToScreen<MyPlayerEndScreen>();
        }
    }

    private async Task ShowFamousFans()
    {
        // Ordinal order doesn't depend on the language of the system. Without a franchise player
        // the list is empty and ends in the message below.
        List<string> names =
        [
            .. GetMetadata().ListFamousFans.Where(fan => FranchisePlayer?.ListFamousFans.Contains(fan.Id) == true)
                .Select(fan => fan.GetCompleteName())
                .Order(StringComparer.Ordinal),
        ];
        if (names.Count == 0)
        {
            ToastWithTranslation("my_player_famous_fans_empty");
            return;
        }

        // The picker serves only as a list here; what is picked has no effect.
        await new GenericStringPickerPopup().Show(GetString("my_player_famous_fans"), names);
    }

    /// <summary>A legend beside him, paid from his own pocket.</summary>
    private async Task BuyLegend()
    {
        int price = GetMetadata().LegendaryPlayerPrice;
        if (IsRefusedByGame() || Season is not { } current || CoachTeam is not { } team || FranchisePlayer is not { } own)
        {
            return;
        }

        // Exactly the price is enough.
        if (own.FranchisePoints < price)
        {
            Toast(GetString("my_player_iap_legendary_buy_tp_error", price));
            return;
        }

        if (!await new ConfirmPopup(GetString("my_player_legend"), GetString("my_player_legend_text", price), GetString("cancel"), GetString("my_player_legend_buy")).Show())
        {
            return;
        }

        // Declared outside, because the step reports only whether it was done; the legend himself
        // comes out through this variable.
        SportsPlayer? legend = null;
        CareerStepResult result = await CareerStep.Run(() =>
        {
            legend = Engine.BuyLegend(current, team);
            return Task.CompletedTask;
        });
        // Two failures with two messages: the step was done but found no legend, or it wasn't done
        // at all.
        if (!result.IsDone || legend is null)
        {
            ToastWithTranslation(result.IsDone ? "my_player_legend_none" : "error_unexpected");
            return;
        }

        SendEvent("EVENT_MY_PLAYER_LEGEND_TP");
        NavigateToScreen<PlayerArrivalScreen>(new PlayerArrivalArgs([legend.Id]));
    }

    /// <summary>Rarely needed, but his.</summary>
    private async void OnMoreClick(object? sender, RoutedEventArgs e)
    {
        (string Key, Func<Task> Act)[] choices =
        [
            ("my_player_ask_trade_title", AskForTrade),
            ("my_player_famous_fans", ShowFamousFans),
            ("my_player_legend", BuyLegend),
            ("my_player_retire", Retire),
        ];
        // The names are listed in the order of the choices, so the returned position picks the
        // action directly. A negative one means that nothing was chosen.
        int choice = await new GenericStringPickerPopup().Show(GetString("my_player_more"), [.. choices.Select(choice => GetString(choice.Key))]);
        if (choice >= 0)
        {
            await choices[choice].Act();
        }
    }

    /// <summary>A ring leads to the gym.</summary>
    private Button MakeTrainable(RatingRing ring, int index)
    {
        string name = GetString("my_player_upgrade", RatingLine.ListTitles().ElementAt(index));
        Button gym = new() { Classes = { "bare" }, Content = ring, Padding = default, MinHeight = 0 };
        Avalonia.Automation.AutomationProperties.SetName(gym, name);
        ToolTip.SetTip(gym, name);
        // The index is fixed for each button when it is made, so a click trains the rating its
        // ring shows. Click handlers can't be awaited, so the task is handed to Watch.
        gym.Click += (_, _) => OnUpgradeStatClick(index).Watch();
        return gym;
    }
}
