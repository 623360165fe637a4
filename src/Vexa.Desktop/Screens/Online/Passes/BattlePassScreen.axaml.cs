/*
 * Shows a season pass as a bus whose windows hold rewards, and lets the player claim them.
 * Navigation draws the stored pass at once, then Renew asks the studio, closes the page if the
 * pass has expired, and draws again. The field type selects the pass, and earlier, when set, puts
 * a finished season in its place for Show, PassXp and claims. OnClaimReward claims from the studio
 * first, books the reward locally, redraws, and then leads to the player, the card or a short
 * message.
 */
using Avalonia;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Threading;
using Material.Icons;
using PassType = Vexa.Game.Online.BattlePass.BattlePassType;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What a pass brings. Its bus stands here until the season is over, and longer while something is left in it.</summary>
public sealed partial class BattlePassScreen : AbstractMpScreen
{
    private PassType type = PassType.MP;

    /// <summary>A season that is over, while the page shows what is left of it.</summary>
    private BattlePassMetadatas? earlier;

    public BattlePassScreen()
    {
        InitializeComponent();
        // When the countdown runs out with the page open, the same renewal runs as on arrival.
        End.Ended += () => Renew().Watch();
        Bus.RewardWanted += OnClaimReward;
    }

    /// <summary>
    /// Read from the studio at each use, so after LoadPass the new pass is seen without being
    /// assigned here.
    /// </summary>
    private BattlePassMetadatas? Pass => Studio.GetPass(type);

    /// <summary>
    /// A finished season brings its own experience, since the current count belongs to the running
    /// one.
    /// </summary>
    private int PassXp => earlier?.Xp ?? PassOffice.GetXp(type);

    /// <summary>
    /// Appended without a separator: SOLO turns EVENT_BATTLE_PASS_CLAIM_3 into
    /// EVENT_BATTLE_PASS_CLAIM_3SOLO, while MP leaves the name as it is.
    /// </summary>
    private string AnalyticsSuffix => type == PassType.MP ? "" : type.ToString();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_BATTLE_PASS" + AnalyticsSuffix;

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            // From somebody whom a window has brought: the bus is as he has left it, and the keyboard where it was.
            return;
        }

        if (args is MpBattlePassArgs chosen)
        {
            type = chosen.Type;
        }

        // A stored pass is shown right away, so the page isn't empty while Renew waits for the
        // studio.
        if (Pass?.GetFreeBattlePass() is not null)
        {
            Show(isFirst: true);
        }

        await Renew();
    }

    /// <summary>Seasons end while the page is closed, so the studio is asked each time before anything can be taken.</summary>
    private async Task Renew()
    {
        // Back to the running season, since the pass loaded next may have another earlier one.
        earlier = null;
        await Studio.LoadPass(type, GetSessionId());
        if (type == PassType.MP)
        {
            await RenewWeek();
        }

        // The requests take time, so what follows, which may close the page or show a message,
        // waits until the screen is seen and is given up otherwise.
        if (!await WaitUntilSeen())
        {
            return;
        }

        // The online pass also needs a running contest. The pattern is true for a missing contest
        // as well, so below this block the contest isn't null for that type.
        if (Pass?.GetFreeBattlePass() is null || (type == PassType.MP && Studio.GetTournamentInfo() is not { IsEnabled: true }))
        {
            ToastWithTranslation("battle_pass_expired");
            Finish(true);
            return;
        }

        // The online pass is counted by the contest's week, any other by its season index.
        PassOffice.OpenSeason(type, type == PassType.MP ? Studio.GetTournamentInfo()!.Week : Pass.SeasonIndex);
        Show(isFirst: true);
        UnlockAchievements();
    }

    /// <summary>The online pass lasts as long as the contest, and another week begins without experience.</summary>
    private async Task RenewWeek()
    {
        // A request that brings nothing leaves the stored contest in place, and the account below
        // is still asked for.
        if (await StudioApi.GetTournamentInfo(GetSessionId()).OrNothing() is { } contest)
        {
            Studio.SaveTournamentInfo(contest);
        }

        if (await StudioApi.GetUserAccount(GetSessionId()).OrNothing() is { } user)
        {
            Studio.SaveUserAccount(user);
        }
    }

    private void Show(bool isFirst)
    {
        // Both the free and the premium row are needed to draw the bus. If one is missing, the
        // page stays as it was.
        if ((earlier ?? Pass) is not { } pass || pass.GetFreeBattlePass() is not { } free || pass.GetPremiumBattlePass() is not { } premium)
        {
            return;
        }

        int xp = PassXp;
        PassTitle.Text = GetString(pass.BattlePassTitle);
        // The two types count differently: an index of 0 is shown as 1 for both, but an index of 3
        // is shown as 3 online and as 4 otherwise.
        SeasonLabel.Text = type == PassType.MP ? GetString("battle_pass_title", Math.Max(1, pass.SeasonIndex)) : GetString("pass_season", pass.SeasonIndex + 1);
        BattlePassMessage.Text = earlier is not null ? GetString("pass_earlier_message")
            : type == PassType.MP && Studio.GetTournamentInfo() is { } contest ? GetString("label_and_text", GetString("mp_door_contest"), $"{GetString(contest.Title)}. {GetString(contest.BattlePassMessage)}")
            : GetString(pass.BattlePassMessage);
        End.IsVisible = NextWindow.IsVisible = earlier is null;
        End.Show(GetString("solo_battle_pass_end_formatter"), pass.EndTime);
        int left = pass.Earlier is { } before ? PassOffice.CountLeft(before) : 0;
        // While a finished season is shown the button leads back, so it stays visible even with
        // nothing left to take.
        EarlierButton.IsVisible = earlier is not null || left > 0;
        EarlierButton.Content = earlier is not null ? GetString("pass_to_current") : GetString("pass_to_earlier", left);
        Look.SetIcon(EarlierButton, earlier is not null ? MaterialIconKind.BusSide : MaterialIconKind.GiftOutline);
        Xp.Text = Figures.Grouped(xp);
        // Find takes the first step above xp, so the steps have to ascend for this to be the next
        // one.
        NextWindow.Text = free.ListSteps.Find(step => step.XpNeeded > xp) is { } next ? GetString("pass_next_window", next.XpNeeded - xp) : GetString("pass_all_reached");
        WindowsCount.Text = Figures.Whole(free.ListSteps.Count);
        ForTitle.IsVisible = type == PassType.SOLO;
        PlayButton.Content = GetString(type == PassType.MP ? "mp_find_opponent" : "pass_next_game");
        BattlePassProgression.ClaimedSteps taken = PassOffice.GetProgression(type).GetClaimed(pass.SeasonIndex);
        KeyboardPlace.Keep(Bus, () => Bus.Show(free, premium, xp, taken));
        if (isFirst)
        {
            // ShowWaiting divides by heights that are known only after the layout, so it is put
            // off until then. A redraw after a claim skips it and leaves the road where the player
            // has scrolled it.
            Dispatcher.UIThread.Post(() => ShowWaiting(free, xp, taken.Free), DispatcherPriority.Loaded);
        }
    }

    /// <summary>The page opens where something waits, or where the experience stands.</summary>
    private void ShowWaiting(BattlePass free, int xp, int lastTaken)
    {
        int reached = free.ListSteps.Count(step => step.XpNeeded <= xp);
        // The step after the last one taken, but not beyond what is reached: with 5 reached, 2
        // taken gives 3, and 5 taken gives 5.
        int waiting = Math.Min(reached, lastTaken + 1);
        double scale = Road.Bounds.Height / Bus.Height;
        // Leaves two and a half sections visible before the chosen one. The scale turns the bus's
        // own measure into that of the road, and near the start the offset stops at 0.
        Road.Offset = new Vector(Math.Max(0, (PassBus.GetStart(waiting) - 2.5 * PassBus.SectionWidth) * scale), 0);
    }

    /// <summary>Nothing that was earned is lost when a season ends: its bus stands here until it is empty.</summary>
    private void OnEarlierClick(object? sender, RoutedEventArgs e)
    {
        // Switches between the two seasons. With no earlier pass the field stays null, and the
        // current one is drawn again.
        earlier = earlier is null ? Pass?.Earlier : null;
        Show(isFirst: true);
    }

    private async void OnClaimReward(BattlePassStep step, bool isPremium)
    {
        // Null stands for the running season. It is read before the first await, so the request
        // and the local booking name the same season.
        int? season = earlier?.SeasonIndex;
        // Without an answer nothing is booked, and the reward can still be claimed.
        if (await Ask(GetString("pass_taking"), () => StudioApi.ClaimBattlePassReward(isPremium, step.Id, type, GetSessionId(), season)) is not { } answer)
        {
            return;
        }

        string? newPlayerId = PassOffice.Take(type, step, isPremium, season);
        // Has to run before the renewal below, which resets earlier and with it the experience
        // that is reported.
        ReportClaim(step, isPremium);
        // The last reward of a finished season was taken, so the page goes over to the current
        // one.
        if (earlier is not null && PassOffice.CountLeft(earlier) == 0)
        {
            await BusyOverlay.Instance.Run(GetString("pass_taking"), _ => Renew());
        }

        Show(isFirst: false);
        if (KeyboardPlace.Find(this) is null)
        {
            // That was the last one for now: from the road the keys still move the page.
            Road.Focus();
        }

        UnlockAchievements();
        // A new player goes before a card, and a card before the message. The first two leave the
        // page for a screen of their own.
        if (newPlayerId is not null)
        {
            SendAnalyticsEvent("EVENT_BATTLE_PASS_CLAIM_AS", new() { ["player"] = "AS - " + CoachTeam?.GetPlayerById(newPlayerId)?.Name });
            NavigateToScreen<PlayerArrivalScreen>(new PlayerArrivalArgs(newPlayerId));
            return;
        }

        if (step.Type == BattlePassStep.RewardType.CardReward && answer.Message is { } metadataId)
        {
            await ShowCard(metadataId);
            return;
        }

        Toast(GetString("pass_taken", PassReward.GetLabel(step), PassReward.Describe(step)));
    }

    /// <summary>The whole box is asked for: whoever has never opened it has more than this one.</summary>
    private async Task ShowCard(string metadataId)
    {
        if (await StudioApi.GetCardsUserProfile(GetSessionId(), true).OrNothing() is { } cards)
        {
            Studio.SetCardsUserProfile(cards);
        }

        // Takes the last matching card in the box. If the box couldn't be loaded or doesn't hold
        // it, the card is added from its metadata id, so there is one to show.
        AgeOfPlayerCard card = Studio.GetCardsUserProfile().ListCards.FindLast(owned => owned.MetadataId == metadataId) ?? Studio.ReceiveCard(metadataId);
        // The player may have left during the request and shouldn't be pulled to the card from
        // elsewhere.
        if (IsOnTop)
        {
            NavigateToScreen<MpCardDetailsScreen>(new PlayerDetailsArgs("", card.Id, isMinorTeam: true));
        }
    }

    private void ReportClaim(BattlePassStep step, bool isPremium)
    {
        if (isPremium)
        {
            SendEvent("EVENT_BATTLE_PASS_CLAIM_PREMIUM" + AnalyticsSuffix);
        }

        int xp = PassXp;
        // Two events for one claim: one counts all claims together, the other names the step.
        foreach (string name in new[] { "EVENT_BATTLE_PASS_CLAIM" + AnalyticsSuffix, $"EVENT_BATTLE_PASS_CLAIM_{step.Id}{AnalyticsSuffix}" })
        {
            SendAnalyticsEvent(name, new() { ["xp"] = xp });
        }
    }

    /// <summary>One at a time, so that each has its moment.</summary>
    private void UnlockAchievements()
    {
        int level = PassOffice.GetProgression(type).LastClaimedFreeRewardLevel;
        (int Level, Milestone Milestone)[] steps = [(2, Milestone.SoloPass2), (4, Milestone.SoloPass4), (9, Milestone.SoloPass9)];
        // Any stops at the first milestone for which UnlockAchievement returns true, so one call
        // unlocks one at most. At level 5 the steps 2 and 4 are tried and 9 is passed over.
        // Nothing is saved when none was unlocked.
        if (type == PassType.SOLO && steps.Any(step => level >= step.Level && UnlockAchievement(step.Milestone, false)))
        {
            AchievementsEngine.GetInstance().SaveAchievements();
        }
    }

    /// <summary>The wheel moves along the bus.</summary>
    private void OnWheelTurned(object? sender, PointerWheelEventArgs e)
    {
        // One notch moves one section, and turning the wheel up goes back towards the start. The
        // inner Max keeps the upper limit from falling below 0 when the bus is narrower than the
        // view, for which Clamp would throw.
        Road.Offset = new Vector(Math.Clamp(Road.Offset.X - e.Delta.Y * PassBus.SectionWidth, 0, Math.Max(0, Road.Extent.Width - Road.Viewport.Width)), 0);
        e.Handled = true;
    }

    private void OnPlayClick(object? sender, RoutedEventArgs e)
    {
        // The online pass returns to the screen before, where an opponent can be looked for, while
        // the other one switches to the next game.
        if (type == PassType.MP)
        {
            Finish(true);
        }
        else
        {
            ScreenManager.SwitchTo<NextGameScreen>();
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
