using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Media;
using Avalonia.Threading;
using Material.Icons;
using PassType = Vexa.Game.Online.BattlePass.BattlePassType;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A pass as a double-decker: a window for each reward, the premium ones above. The belt between them fills with experience.</summary>
public sealed partial class BattlePassScreen : AbstractMpScreen
{
    // Units of the drawing.
    private const double Top = 128;
    private const double Rear = 24;
    private const double FirstSection = 154;
    private const double SectionWidth = 150;
    private const double BusHeight = 482;
    private const double BeltTop = 222;
    private const double UpperPane = 34;
    private const double LowerPane = 266;
    private const double WheelStep = 740;

    private PassType type = PassType.MP;

    /// <summary>A season that is over, while the page shows what is left of it.</summary>
    private BattlePassMetadatas? earlier;

    public BattlePassScreen()
    {
        InitializeComponent();
        End.Ended += () => Renew().Watch();
    }

    private BattlePassMetadatas? Pass => Studio.GetPass(type);

    private int PassXp => earlier?.Xp ?? PassOffice.GetXp(type);

    private string AnalyticsSuffix => type == PassType.MP ? "" : type.ToString();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_BATTLE_PASS" + AnalyticsSuffix;

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack && args is MpBattlePassArgs chosen)
        {
            type = chosen.Type;
        }

        if (Pass?.GetFreeBattlePass() is not null)
        {
            Show(isFirst: !fromBack);
        }

        if (!fromBack)
        {
            await Renew();
        }
    }

    /// <summary>Seasons end while the page is closed, so the studio is asked each time before anything can be taken.</summary>
    private async Task Renew()
    {
        earlier = null;
        await Studio.LoadPass(type, GetSessionId());
        if (type == PassType.MP)
        {
            await RenewWeek();
        }

        if (!IsOnTop)
        {
            return;
        }

        if (Pass?.GetFreeBattlePass() is null || (type == PassType.MP && Studio.GetTournamentInfo() is not { isEnabled: true }))
        {
            ToastWithTranslation("battle_pass_expired");
            Finish(true);
            return;
        }

        PassOffice.OpenSeason(type, type == PassType.MP ? Studio.GetTournamentInfo()!.week : Pass.SeasonIndex);
        Show(isFirst: true);
        UnlockAchievements();
    }

    /// <summary>The online pass lasts as long as the contest, and another week begins without experience.</summary>
    private async Task RenewWeek()
    {
        if (await ZarnApi.GetTournamentInfo(GetSessionId()).OrNothing() is { } contest)
        {
            Studio.SaveTournamentInfo(contest);
        }

        if (await ZarnApi.GetUserAccount(GetSessionId()).OrNothing() is { } user)
        {
            Studio.SaveUserAccount(user);
        }
    }

    private void Show(bool isFirst)
    {
        if ((earlier ?? Pass) is not { } pass || pass.GetFreeBattlePass() is not { } free || pass.GetPremiumBattlePass() is not { } premium)
        {
            return;
        }

        int xp = PassXp;
        PassTitle.Text = GetString(pass.BattlePassTitle);
        Season.Text = type == PassType.MP ? GetString("battle_pass_title", pass.SeasonIndex) : GetString("pass_season", pass.SeasonIndex + 1);
        BattlePassMessage.Text = GetString(earlier is not null ? "pass_earlier_message" : type == PassType.MP && Studio.GetTournamentInfo() is { } contest ? contest.BattlePassMessage : pass.BattlePassMessage);
        End.IsVisible = NextWindow.IsVisible = earlier is null;
        End.Show(GetString("solo_battle_pass_end_formatter"), pass.EndTime);
        int left = pass.Earlier is { } before ? PassOffice.CountLeft(before) : 0;
        EarlierButton.IsVisible = earlier is not null || left > 0;
        EarlierButton.Content = earlier is not null ? GetString("pass_to_current") : GetString("pass_to_earlier", left);
        Look.SetIcon(EarlierButton, earlier is not null ? MaterialIconKind.BusSide : MaterialIconKind.GiftOutline);
        Xp.Text = Figures.Grouped(xp);
        NextWindow.Text = free.ListSteps.Find(step => step.XpNeeded > xp) is { } next ? GetString("pass_next_window", next.XpNeeded - xp) : GetString("pass_all_reached");
        WindowsCount.Text = Figures.Whole(free.ListSteps.Count);
        ForTitle.IsVisible = type == PassType.SOLO;
        PlayButton.Content = GetString(type == PassType.MP ? "mp_find_opponent" : "pass_next_game");
        BattlePassProgression.ClaimedSteps taken = PassOffice.GetProgression(type).GetClaimed(pass.SeasonIndex);
        KeyboardPlace.Keep(Bus, () => Build(free, premium, xp, taken));
        if (isFirst)
        {
            Dispatcher.UIThread.Post(() => ShowWaiting(free, xp, taken.Free), DispatcherPriority.Loaded);
        }
    }

    private void Build(BattlePass free, BattlePass premium, int xp, BattlePassProgression.ClaimedSteps taken)
    {
        Bus.Children.Clear();
        int count = free.ListSteps.Count;
        Bus.Width = FirstSection + (count + 1) * SectionWidth + Rear;
        Put(new SceneView { Scene = "pass.rear", Width = 130, Height = BusHeight }, Rear, Top);
        PutPassenger();
        for (int i = 0; i < count; i++)
        {
            Put(new SceneView { Scene = "pass.section", Width = SectionWidth + 1, Height = BusHeight }, GetLeft(i), Top);
        }

        Put(new SceneView { Scene = "pass.front", Width = SectionWidth, Height = BusHeight }, GetLeft(count), Top);
        for (double x = 240; x < GetLeft(count); x += WheelStep)
        {
            Put(new SceneView { Scene = "pass.wheel", Width = 120, Height = 104 }, x, Top + 434);
        }

        PutBelt(free.ListSteps, xp);
        for (int i = 0; i < count; i++)
        {
            double middle = GetLeft(i) + SectionWidth / 2;
            PutReward(premium.ListSteps[i], isPremium: true, taken.Premium, xp, middle, UpperPane);
            PutReward(free.ListSteps[i], isPremium: false, taken.Free, xp, middle, LowerPane);
            Put(CreateNumber(i + 1, xp >= free.ListSteps[i].XpNeeded), middle - 19, Top + BeltTop - 8);
        }
    }

    private void PutReward(BattlePassStep step, bool isPremium, int lastTaken, int xp, double middle, double pane)
    {
        bool isReached = xp >= step.XpNeeded;
        string? whyNot = PassOffice.CanTake(step) ? null : GetString("pass_other_career");
        PassWindow window = new(step, isReached, step.Id <= lastTaken, isReached && step.Id == lastTaken + 1, whyNot, () => OnClaimReward(step, isPremium));
        Put(window, middle - PassWindow.PaneWidth / 2, Top + pane);
    }

    /// <summary>The coach stands on the platform, where one gets on.</summary>
    private void PutPassenger()
    {
        if (coachTeam is not { } team)
        {
            return;
        }

        Portrait coach = new() { Width = 150, Height = 150, Person = Person.CoachOf(team) };
        Border platform = new() { Width = 106, Height = 164, ClipToBounds = true, Child = new Canvas { Children = { coach } } };
        Canvas.SetLeft(coach, -22);
        Canvas.SetTop(coach, 16);
        Put(platform, Rear + 2, Top + LowerPane);
    }

    private void PutBelt(List<BattlePassStep> steps, int xp)
    {
        double end = Rear;
        int before = 0;
        for (int i = 0; i < steps.Count; i++)
        {
            double middle = GetLeft(i) + SectionWidth / 2, previous = i == 0 ? Rear : middle - SectionWidth;
            if (xp < steps[i].XpNeeded)
            {
                end = previous + (middle - previous) * (xp - before) / (steps[i].XpNeeded - before);
                break;
            }

            (before, end) = (steps[i].XpNeeded, middle);
        }

        if (xp >= steps[^1].XpNeeded)
        {
            end = GetLeft(steps.Count);
        }

        Put(new Border { Width = Math.Max(0, end - Rear), Height = 22, Background = Brush.Parse("#F2A93B"), BorderBrush = Brush.Parse("#FFD98A"), BorderThickness = new Thickness(0, 5, 0, 0) }, Rear, Top + BeltTop);
    }

    private static Border CreateNumber(int number, bool isReached) => new()
    {
        Width = 38,
        Height = 38,
        CornerRadius = new CornerRadius(19),
        Background = Brush.Parse(isReached ? "#12161C" : "#8C8078"),
        Child = new TextBlock
        {
            Text = Figures.Whole(number),
            FontSize = 17,
            FontWeight = Weights.Heavy,
            Foreground = Brushes.White,
            HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Center,
            VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
        },
    };

    private static double GetLeft(int section) => FirstSection + section * SectionWidth;

    private void Put(Control thing, double x, double y)
    {
        Canvas.SetLeft(thing, x);
        Canvas.SetTop(thing, y);
        Bus.Children.Add(thing);
    }

    /// <summary>The page opens where something waits, or where the experience stands.</summary>
    private void ShowWaiting(BattlePass free, int xp, int lastTaken)
    {
        int reached = free.ListSteps.Count(step => step.XpNeeded <= xp);
        int waiting = Math.Min(reached, lastTaken + 1);
        double scale = Road.Bounds.Height / Bus.Height;
        Road.Offset = new Vector(Math.Max(0, (GetLeft(waiting) - 2.5 * SectionWidth) * scale), 0);
    }

    /// <summary>Nothing that was earned is lost when a season ends: its bus stands here until it is empty.</summary>
    private void OnEarlierClick(object? sender, RoutedEventArgs e)
    {
        earlier = earlier is null ? Pass?.Earlier : null;
        Show(isFirst: true);
    }

    private async void OnClaimReward(BattlePassStep step, bool isPremium)
    {
        int? season = earlier?.SeasonIndex;
        if (await Ask(GetString("pass_taking"), () => ZarnApi.ClaimBattlePassReward(isPremium, step.Id, type, GetSessionId(), season)) is not { } answer)
        {
            return;
        }

        string? newPlayerId = PassOffice.Take(type, step, isPremium, season);
        ReportClaim(step, isPremium);
        if (earlier is not null && PassOffice.CountLeft(earlier) == 0)
        {
            await Renew();
        }

        Show(isFirst: false);
        UnlockAchievements();
        if (newPlayerId is not null)
        {
            SendAnalyticsEvent("EVENT_BATTLE_PASS_CLAIM_AS", new() { ["player"] = "AS - " + coachTeam?.GetPlayerById(newPlayerId)?.name });
            NavigateToScreen("PlayerArrival", new PlayerArrivalArgs(newPlayerId));
            return;
        }

        if (step.Type == BattlePassStep.RewardType.CardReward && answer.message is { } metadataId)
        {
            await ShowCard(metadataId);
            return;
        }

        Toast(GetString("pass_taken", PassReward.GetLabel(step), PassReward.Describe(step)));
    }

    /// <summary>The whole box is asked for: whoever has never opened it has more than this one.</summary>
    private async Task ShowCard(string metadataId)
    {
        if (await ZarnApi.GetCardsUserProfile(GetSessionId(), true).OrNothing() is { } cards)
        {
            Studio.SetCardsUserProfile(cards);
        }

        AgeOfPlayerCard card = Studio.GetCardsUserProfile().ListCards.FindLast(owned => owned.MetadataId == metadataId) ?? Studio.ReceiveCard(metadataId);
        if (IsOnTop)
        {
            NavigateToScreen(MpCardDetailsScreen.Link, new PlayerDetailsArgs("", card.Id, isMinorTeam: true));
        }
    }

    private void ReportClaim(BattlePassStep step, bool isPremium)
    {
        if (isPremium)
        {
            SendEvent("EVENT_BATTLE_PASS_CLAIM_PREMIUM" + AnalyticsSuffix);
        }

        int xp = PassXp;
        foreach (string name in new[] { "EVENT_BATTLE_PASS_CLAIM" + AnalyticsSuffix, $"EVENT_BATTLE_PASS_CLAIM_{step.Id}{AnalyticsSuffix}" })
        {
            SendAnalyticsEvent(name, new() { ["xp"] = xp });
        }
    }

    /// <summary>One at a time, so that each has its moment.</summary>
    private void UnlockAchievements()
    {
        int level = PassOffice.GetProgression(type).LastClaimedFreeRewardLevel;
        (int Level, int Index)[] milestones = [(2, 47), (4, 48), (9, 49)];
        if (type == PassType.SOLO && milestones.Any(milestone => level >= milestone.Level && UnlockAchievement(milestone.Index, false)))
        {
            AchievementsEngine.GetInstance().SaveAchievements();
        }
    }

    /// <summary>The wheel moves along the bus.</summary>
    private void OnWheelTurned(object? sender, PointerWheelEventArgs e)
    {
        Road.Offset = new Vector(Math.Clamp(Road.Offset.X - e.Delta.Y * SectionWidth, 0, Math.Max(0, Road.Extent.Width - Road.Viewport.Width)), 0);
        e.Handled = true;
    }

    private void OnPlayClick(object? sender, RoutedEventArgs e)
    {
        if (type == PassType.MP)
        {
            Finish(true);
        }
        else
        {
            ScreenManager.LoadScreen("NextGame", true, null);
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
