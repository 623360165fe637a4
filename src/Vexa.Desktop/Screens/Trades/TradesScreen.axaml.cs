/*
 * Lets the coach build a trade with one partner club, shows what that club thinks of it, and
 * carries it out after a short time for an undo. TradeTalks holds both sides; handlers change it
 * and then call UpdateUi, which redraws the screen from it and asks it for a fresh answer. The
 * undo field is also the state of the screen: while it is set, buttons are off and most handlers
 * return early. An agreed trade goes through OnValidateClick and its delay to Execute, a forced
 * one goes straight there. OnNavigateTo has to create the talks before the two sides raise their
 * events.
 */
using Avalonia.Animation;
using Avalonia.Interactivity;
using Avalonia.Styling;
using Step = Vexa.Game.League.TradeAnswer.Step;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>The coach and another club put a trade together. He sees at once what they think of it, and nothing is done before he says so.</summary>
public sealed partial class TradesScreen : AbstractPlayerScreen, ITeamPickerListener
{
    /// <summary>Everybody has once pressed too early.</summary>
    private static readonly TimeSpan UndoTime = TimeSpan.FromSeconds(3.5);

    private readonly PartnerVoice voice = new();
    private readonly BestFiveView bestFive = new();
    private readonly TradeBlockView tradeBlock = new();
    /// <summary>
    /// Null until OnNavigateTo has a season, a club and no refusal. The same talks stay on the
    /// table until the season or the coach's club is another one.
    /// </summary>
    private TradeTalks? talks;

    /// <summary>Ends the running time for an undo; each has its own.</summary>
    private CancellationTokenSource? undo;

    public TradesScreen()
    {
        InitializeComponent();
        // Both handlers sit on the screen itself, so one registration serves the rows of both
        // sides; OnRemovePlayer finds out which side a row belongs to.
        AddHandler(RowList.RowOpenedEvent, (_, e) => OnPlayerOpened((LineupRow)e.Item));
        AddHandler(LineupCell.ButtonPressedEvent, (_, e) => OnRemovePlayer((LineupRow)e.Item));
        // It stands where the trade was made: the second click of a hasty hand isn't meant for it.
        UndoButton.AddHandler(PointerPressedEvent, (_, e) => e.Handled = e.ClickCount > 1, RoutingStrategies.Tunnel);
        (OwnSide.Extra, PartnerSide.Extra) = (bestFive, tradeBlock);
        // The lambdas read the talks when the event comes, not when they are attached, so they
        // still reach the right side after OnNavigateTo has replaced the talks.
        OwnSide.PlayerWanted += () => PickPlayer(talks!.Own);
        PartnerSide.PlayerWanted += () => PickPlayer(talks!.Partner);
        OwnSide.PickWanted += () => OnAddingDraftPickClick(talks!.Own);
        PartnerSide.PickWanted += () => OnAddingDraftPickClick(talks!.Partner);
        OwnSide.PickCleared += round => OnRemovePick(talks!.Own, round);
        PartnerSide.PickCleared += round => OnRemovePick(talks!.Partner, round);
        // Wrapped like an answer from the lineup screen, so that both ways of picking a player
        // pass the same checks in OnPlayerPicked.
        tradeBlock.PlayerChosen += player => OnPlayerPicked(new LineupResultArgs(talks!.Partner.Team.Id, player.Id));
    }

    /// <summary>
    /// True from the accepted depth warning until the delay has run out or the coach takes the
    /// trade back.
    /// </summary>
    private bool IsMakingDeal => undo is not null;

    public override string GetScreenNameForAnalytics() => "SCREEN_TRADE";

    /// <summary>While the trade waits for an undo, nobody walks out on it.</summary>
    public override bool CanLeave() => !IsMakingDeal;

    /// <summary>
    /// Leaves at once when there is nobody to trade for or trades are refused. Otherwise it keeps
    /// or creates the talks, applies the arguments and redraws.
    /// </summary>
    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (Season is not { } current || CoachTeam is not { } team)
        {
            Finish(true);
            return;
        }

        if (CareerGates.GetTradesRefusal(current) is { } reason)
        {
            ToastWithTranslation(reason);
            Finish(true);
            return;
        }

        // With no talks yet the first comparison is already true, so the second one never touches
        // null.
        if (talks?.Season != current || talks.Own.Team != team)
        {
            talks = new TradeTalks(current, team);
        }

        // Comes before the arguments, so that a new offer, partner or player meets talks that have
        // been brought up to date. Execute does the same after a failed trade.
        talks.DropMissing();
        // An offer wins over a team id when the arguments carry both. These two count only on the
        // way in: applied again on the way back, they would replace what the coach has put
        // together since. A picked player has no such condition, and OnPlayerPicked redraws by
        // itself. The coach's own team id fits no case and leaves the trade as it is.
        switch (args)
        {
            case TradeOfferArgs { TradeOffer: { } offer } when !fromBack:
                talks.Open(offer);
                break;
            case TradeOfferArgs { TeamId: { } teamId } when !fromBack && teamId != team.Id && current.GetTeamById(teamId) is { } partner:
                talks.ChangePartner(partner);
                break;
            case LineupResultArgs picked:
                OnPlayerPicked(picked);
                return;
        }

        UpdateUi();
    }

    /// <summary>
    /// The answer of the picker that OnOtherClubClick opens. The cast relies on the season's teams
    /// being basketball teams.
    /// </summary>
    public void OnTeamClick(SportsTeam team)
    {
        if (talks is not null && !IsMakingDeal)
        {
            talks.ChangePartner((BasketballTeam)team);
            UpdateUi();
        }
    }

    /// <summary>
    /// Has to follow each change of the talks and of the undo field, because what is enabled
    /// depends on both. Without talks it does nothing.
    /// </summary>
    private void UpdateUi()
    {
        if (talks is null)
        {
            return;
        }

        (BasketballTeam own, BasketballTeam partner) = (talks.Own.Team, talks.Partner.Team);
        (OwnEmblem.Team, PartnerEmblem.Team) = (own, partner);
        (OwnName.Text, PartnerName.Text) = (own.NameOrCity(), partner.NameOrCity());
        (OwnGives.Text, PartnerGives.Text) = (GetString("trade_gives", Nations.GetName(own, partner)), GetString("trade_gives", Nations.GetName(partner, own)));
        Look.SetTeamColor(PartnerGround, TeamUiUtils.GetTeamColor(partner));
        Look.SetTeamColor(InterestPanel, TeamUiUtils.GetTeamColor(partner));
        OtherClubButton.IsEnabled = !IsMakingDeal;
        TransactionsButton.IsEnabled = BackButton.IsEnabled = !IsMakingDeal;
        OwnSide.Show(talks, talks.Own, !IsMakingDeal);
        PartnerSide.Show(talks, talks.Partner, !IsMakingDeal);
        bestFive.Show(talks);
        tradeBlock.Show(talks, !IsMakingDeal);
        UpdateTradeNegotiation(talks, talks.Ask());
    }

    private void UpdateTradeNegotiation(TradeTalks current, TradeAnswer answer)
    {
        BasketballTeam partner = current.Partner.Team;
        // An impossible trade shows the error in place of the coach's words. The second test leans
        // on the order of the values in Step: moving them would change when interest and objection
        // appear.
        bool isImpossible = answer.Mood == Step.Impossible;
        bool isDiscussed = answer.Mood > Step.Impossible;
        // An unfinished trade has its gap replaced by Weigh: Trader.Refused when only the partner
        // gives something, its negative when only the own club does, and 0 when neither does.
        Scale.Show(current.Own, current.Partner, answer.Mood == Step.Unfinished ? Weigh(current) : answer.Gap);
        ErrorBar.IsVisible = ErrorTitle.IsVisible = isImpossible;
        Speaker.IsVisible = !isImpossible;
        // An impossible answer must bring a reason, since it is read here without a check for
        // null.
        FeedbackLabel.Text = isImpossible ? Explain(answer.Reason!) : GetString("trade_quote", voice.Answer(current, answer));
        CoachFace.Team = partner;
        CoachFace.Person = Person.CoachOf(partner);
        CoachName.Text = partner.CoachName;
        CoachOffice.Text = GetString("trade_coach", partner.CityOrName());

        FeedbackTitle.Text = GetString("trade_feedback_title_formatter", partner.CityOrName());
        // The ratio runs on a scale of one: an interest of 65 becomes 0.65. Dividing by 100 as a
        // whole number could lose the fraction.
        Interest.Ratio = answer.Interest / 100.0;
        InterestLabel.Text = isDiscussed ? GetString("trade_team_interest_formatter", answer.Interest) : null;
        // The reason for an impossible trade already stands in the feedback label, so it isn't
        // repeated here.
        Objection.IsVisible = isDiscussed && answer.Reason is not null;
        Objection.Text = Objection.IsVisible ? Explain(answer.Reason!) : null;

        // While the undo runs, only its button and bar are shown. Otherwise the answer decides
        // between validating an agreed trade and asking the staff to make it work.
        UndoButton.IsVisible = UndoTimeBar.IsVisible = IsMakingDeal;
        ValidateButton.IsVisible = answer.IsAgreed && !IsMakingDeal;
        MakeItWorkButton.IsVisible = !answer.IsAgreed && !IsMakingDeal;
        MakeItWorkButton.IsEnabled = current.Partner.Players.Count > 0;
        Avalonia.Controls.ToolTip.SetTip(MakeItWorkButton, MakeItWorkButton.IsEnabled ? null : GetString("trade_make_it_work_nobody"));
        // The search goes around one player, so exactly one must be given; OnAroundClick demands
        // the same.
        AroundButton.IsEnabled = !IsMakingDeal && current.Own.Players.Count == 1;
        Avalonia.Controls.ToolTip.SetTip(AroundButton, AroundButton.IsEnabled ? null : GetString("trade_around_one"));
        CompareButton.IsEnabled = !IsMakingDeal;
        StartOverButton.IsEnabled = !IsMakingDeal && !(current.Own.IsEmpty && current.Partner.IsEmpty);
        ForceButton.IsVisible = !IsMakingDeal && current.CanForce;
    }

    /// <summary>Before both give something, the scales lean to whoever does.</summary>
    private static int Weigh(TradeTalks talks) => (talks.Own.IsEmpty, talks.Partner.IsEmpty) switch
    {
        (true, false) => Trader.Refused,
        (false, true) => -Trader.Refused,
        _ => 0,
    };

    private string Explain(TradeAnswer.Explanation reason) => GetString(reason.Key, reason.First, reason.Second);

    /// <summary>
    /// The choice comes back to OnNavigateTo as LineupResultArgs.
    /// </summary>
    private void PickPlayer(TradeSide side) => NavigateToScreen<LineupScreen>(new LineupArgs { IsPlayerPicker = true, TeamId = side.Team.Id });

    private void OnPlayerPicked(LineupResultArgs result)
    {
        if (talks is null || IsMakingDeal)
        {
            return;
        }

        // Null means that the player was taken. A refusal is only told, and the screen is redrawn
        // either way.
        if (talks.Pick(result.TeamId, result.PlayerId) is { } refusal)
        {
            Toast(Explain(refusal));
        }

        UpdateUi();
    }

    private void OnPlayerOpened(LineupRow row)
    {
        if (!IsMakingDeal)
        {
            SeePlayerDetails(row.PlayerId);
        }
    }

    private void OnRemovePlayer(LineupRow row)
    {
        if (Season?.GetPlayerById(row.PlayerId) is { } player && !IsMakingDeal)
        {
            // The side has to be found before the removal: afterwards the partner's list no longer
            // contains the player and the focus would go to the own side.
            TradeSideView side = talks?.Partner.Players.Contains(player) == true ? PartnerSide : OwnSide;
            talks?.Remove(player);
            UpdateUi();
            side.TakeFocus();
        }
    }

    private async void OnAddingDraftPickClick(TradeSide side)
    {
        if (talks is not { } current || IsMakingDeal)
        {
            return;
        }

        // The number is the place in the list of rounds, so 0 is the first entry and a negative
        // one means that nothing was chosen.
        int round = await new GenericStringPickerPopup().Show(GetString("trade_add_draft_pick"), GetStringArray("trade_picks_rounds"));
        if (round < 0)
        {
            return;
        }

        // The talks from before the popup are used, as the side belongs to them. This refusal is a
        // text key, unlike the explanation that Pick returns.
        if (current.AddPick(side, round) is { } refusal)
        {
            ToastWithTranslation(refusal);
        }

        UpdateUi();
    }

    private void OnRemovePick(TradeSide side, int round)
    {
        side.Picks.Remove(round);
        UpdateUi();
        (side == talks?.Partner ? PartnerSide : OwnSide).TakeFocus();
    }

    private async void OnMakeItWorkClick(object? sender, RoutedEventArgs e)
    {
        if (talks is not { } current)
        {
            return;
        }

        string searching = GetString("trade_make_it_work_searching");
        // Two failures end here: no completion was found, or the talks would not take the one that
        // was. Complete is only asked when there is an offer.
        if (await BusyOverlay.Instance.Read(searching, current.FindCompletion) is not { } offer || !current.Complete(offer))
        {
            // The reason speaks of what the staff would add: the trade on the table may fit every budget.
            string refusal = GetString("trade_make_it_work_error");
            // The obstacle is searched for only after a failure. Without one the general refusal
            // stands alone.
            Toast(await BusyOverlay.Instance.Read(searching, current.FindObstacle) is { } reason ? $"{refusal} {Explain(reason)}" : refusal);
        }

        UpdateUi();
    }

    private async void OnAroundClick(object? sender, RoutedEventArgs e)
    {
        if (talks is { Own: { Players: [var player], Team: var own } } current && await TradeAround.Choose(current.Season, own, player) is { } offer)
        {
            current.Open(offer);
            UpdateUi();
        }
    }

    /// <summary>
    /// The depth warning comes first, so that the time for the undo doesn't run while the coach is
    /// still reading. After that the trade is made unless the window is cancelled.
    /// </summary>
    private async void OnValidateClick(object? sender, RoutedEventArgs e)
    {
        if (talks is not { } current || IsMakingDeal
            || !await DepthWarning.IsAccepted(current.Own.Team, current.Own.Players, current.Partner.Players))
        {
            return;
        }

        using CancellationTokenSource window = new();
        // Set before the redraw, which reads it to show the undo button; only then can that button
        // take the focus.
        undo = window;
        UpdateUi();
        UndoButton.Focus();
        ShowTimeLeft(window.Token);
        try
        {
            // Running out leads on to Execute, while a cancelled delay returns without touching
            // the trade.
            await Task.Delay(UndoTime, window.Token);
        }
        catch (OperationCanceledException)
        {
            return;
        }
        finally
        {
            // OnUndoClick may have cleared the field already and another window may have begun, so
            // each window clears only itself.
            if (undo == window)
            {
                undo = null;
            }
        }

        // The field is null again by now, so the screen may be left after a success and its
        // buttons work again after a failure.
        Execute(current.Make);
    }

    /// <summary>
    /// Cancelling ends both the delay and the animation. The field is cleared before the redraw, so
    /// that the validate button can be visible again when it gets the focus.
    /// </summary>
    private void OnUndoClick(object? sender, RoutedEventArgs e)
    {
        undo?.Cancel();
        undo = null;
        UpdateUi();
        ValidateButton.Focus();
    }

    /// <summary>
    /// The bar only pictures the time; the delay in OnValidateClick measures it. With motion off
    /// the bar stays full and the coach has just as long.
    /// </summary>
    private void ShowTimeLeft(CancellationToken end)
    {
        UndoTimeBar.Value = 1;
        if (Motion.Instance.IsOff)
        {
            return;
        }

        Animation run = new()
        {
            Duration = UndoTime,
            FillMode = FillMode.Forward,
            Children =
            {
                new KeyFrame { Cue = new Cue(0), Setters = { new Setter(Avalonia.Controls.Primitives.RangeBase.ValueProperty, 1.0) } },
                new KeyFrame { Cue = new Cue(1), Setters = { new Setter(Avalonia.Controls.Primitives.RangeBase.ValueProperty, 0.0) } },
            },
        };
        run.RunAsync(UndoTimeBar, end).Watch();
    }

    /// <summary>
    /// A forced trade gets neither a depth warning nor time for an undo. CanForce is tested again
    /// here, not only when the button is shown.
    /// </summary>
    private void OnForceTradeClick(object? sender, RoutedEventArgs e)
    {
        if (talks is { CanForce: true } current && !IsMakingDeal)
        {
            SendEvent("EVENT_TRADE_FORCE_GOD_MODE");
            Execute(current.Force);
        }
    }

    /// <summary>
    /// The common end of agreed and forced trades. The function makes the trade and returns false
    /// when it could not; then the coach stays here with talks that have been brought up to date.
    /// </summary>
    private void Execute(Func<bool> trade)
    {
        if (!trade())
        {
            talks!.DropMissing();
            ToastWithTranslation("trade_failed");
            UpdateUi();
            return;
        }

        SendEvent("EVENT_TRADE_SUCCESS");
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        ToastWithTranslation("trade_success");
        // Another screen may be in front by now, and finishing is only right while this one is.
        if (ScreenManager.CurrentScreen == this)
        {
            Finish(true);
        }
    }

    private async void OnPlayerCompareClick(object? sender, RoutedEventArgs e)
    {
        if (talks is not { } current)
        {
            return;
        }

        if (current.Own.Players.Count == 0 || current.Partner.Players.Count == 0)
        {
            ToastWithTranslation("trade_compare_no_player");
            return;
        }

        // The partner's player is asked for first, and giving up there spares the second question.
        // The arguments name the own club first all the same.
        if (await Choose(current.Partner, "trade_compare_other") is { } theirs && await Choose(current.Own, "trade_compare_own") is { } own)
        {
            NavigateToScreen<PlayerCompareScreen>(new PlayerCompareArgs(current.Own.Team.Id, own.Id, current.Partner.Team.Id, theirs.Id));
        }
    }

    /// <summary>
    /// A lone player is taken without asking. The callers have made sure that the side isn't empty;
    /// null means that nobody was chosen.
    /// </summary>
    private async Task<BasketballPlayer?> Choose(TradeSide side, string question) =>
        side.Players.Count == 1 ? side.Players[0]
        : await new PlayerPickerPopup().Show(GetString(question), side.Team, side.Players, LineupRow.DescribeContract);

    private void OnOtherClubClick(object? sender, RoutedEventArgs e)
    {
        if (talks is { } current)
        {
            TeamPickerPopup picker = new();
            // The own club is left out, as nobody trades with himself.
            picker.SetTeams(this, current.Season.ListTeams.FindAll(team => team != current.Own.Team), canSort: true);
            picker.Show();
        }
    }

    private void OnStartOverClick(object? sender, RoutedEventArgs e)
    {
        talks?.StartOver();
        UpdateUi();
    }

    private void OnTransactionsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<TransactionsScreen>();

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
