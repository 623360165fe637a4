/*
 * Shows the challenges of one tab at a time and pays out the achieved ones. OnNavigateTo brings
 * the engine's lists up to date, picks the tabs and calls UpdateUi, which rebuilds net, rack, tab
 * labels and clock from the engine. A click on a ball or a take button ends in Finish, which
 * claims the reward, and then in Celebrate, which drops the ball and calls UpdateUi again. A clock
 * ticks each second while the screen is attached, and draws new challenges when the time is up.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;
using Avalonia.Styling;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Challenges;

/// <summary>
/// The coach's challenges as balls on a rack, which fill up as he gets on. An achieved one lies in the net until he takes its reward.
/// </summary>
public sealed partial class ChallengesScreen : AbstractPlayerScreen
{
    private const double FallTime = 0.45;

    /// <summary>Achieved ones that find none come up as soon as others are taken.</summary>
    private const int PlacesOnRack = 6;

    /// <summary>
    /// Made stopped; it runs between attaching to the visual tree and detaching, so a screen that
    /// is gone isn't kept ticking.
    /// </summary>
    private readonly DispatcherTimer clock;
    /// <summary>
    /// Empty until the first OnNavigateTo. Its order is that of the items in Tabs, as SelectedTab
    /// and ShowTabs match the two by index.
    /// </summary>
    private Tab[] tabs = [];

    public ChallengesScreen()
    {
        InitializeComponent();
        clock = new DispatcherTimer(TimeSpan.FromSeconds(1), DispatcherPriority.Background, (_, _) => Tick()) { IsEnabled = false };
    }

    /// <summary>
    /// The numbers are part of translation keys, such as challenges_tab_1 for Week, so a new order
    /// needs new texts.
    /// </summary>
    private enum Tab
    {
        Day,
        Week,
        FirstSteps,
    }

    private static ChallengesEngine Engine => ChallengesEngine.GetInstance();

    /// <summary>
    /// Without a selection the index is -1 and counts as 0; with no tabs yet, the default is Day.
    /// </summary>
    private Tab SelectedTab => tabs.ElementAtOrDefault(Math.Max(0, Tabs.SelectedIndex));

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        Refresh();
        // On the way back the tabs and the coach's choice among them stay as they were.
        if (!fromBack)
        {
            tabs = Career.Mode.LeadsClub ? [Tab.Day, Tab.Week, Tab.FirstSteps] : [Tab.Day, Tab.Week];
            // The labels start empty; ShowTabs writes their texts on each UpdateUi.
            Tabs.ItemsSource = tabs.Select(_ => new TextBlock()).ToList();
            Tabs.SelectedIndex = Math.Max(0, Array.IndexOf(tabs, FindFirstTab((args as ChallengeArgs)?.ChallengeId)));
        }

        UpdateUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_CHALLENGES";

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        clock.Start();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        clock.Stop();
    }

    private static List<Challenge> ListChallenges(Tab tab) => tab switch
    {
        Tab.Week => Engine.GetWeeklyChallenges(),
        Tab.FirstSteps => Engine.GetStarterChallenges(),
        _ => Engine.GetDailyChallenges(),
    };

    /// <summary>The screen on which the challenge is done, if there is one place for it.</summary>
    private static Type? GetPlace(ChallengeModel.ChallengeType type) => type switch
    {
        ChallengeModel.ChallengeType.TRAIN_COACHES => typeof(FrontOfficeScreen),
        ChallengeModel.ChallengeType.STADIUM_EVENT => typeof(StadiumMainScreen),
        _ => null,
    };

    /// <summary>The list is shown even when no new challenges can be drawn.</summary>
    private void Refresh()
    {
        try
        {
            Engine.UpdateChallenges();
        }
        catch (Exception exception)
        {
            // Callers go on after a failure and show the lists the engine still has.
            Logger.LogException(exception);
            ToastWithTranslation("error_unexpected");
        }
    }

    /// <summary>Where the wanted one is, or a reward waits; otherwise a new coach sees his first steps, and everybody else the day.</summary>
    private Tab FindFirstTab(string? wanted)
    {
        bool isNew = PlayerProfile is { SeasonsCount: <= 1 } && tabs.Contains(Tab.FirstSteps) && ListChallenges(Tab.FirstSteps).Count > 0;
        return Find(challenge => challenge.Id == wanted) ?? Find(challenge => challenge.IsWaiting) ?? (isNew ? Tab.FirstSteps : Tab.Day);

        // The cast to Tab? makes "nothing found" null. Without it the result would be Day, and the
        // later choices in the chain would never be tried.
        Tab? Find(Predicate<Challenge> isMeant) => tabs.Cast<Tab?>().FirstOrDefault(tab => ListChallenges(tab!.Value).Exists(isMeant));
    }

    /// <param name="chosen">The achieved challenge that lies in the net; the first one when the coach hasn't chosen.</param>
    private void UpdateUi(Challenge? chosen = null)
    {
        List<Challenge> challenges = ListChallenges(SelectedTab);
        List<Challenge> achieved = challenges.FindAll(challenge => challenge.IsWaiting);
        Challenge? inNet = chosen ?? achieved.FirstOrDefault();
        // Unfinished challenges come first and are never cut. With 8 challenges, 3 of them
        // achieved, 5 are unfinished and 1 place is free: one achieved ball lies in the net, one
        // goes on the rack and the last is left out.
        int freePlaces = Math.Max(0, PlacesOnRack - (challenges.Count - achieved.Count));
        IEnumerable<Challenge> withoutPlace = achieved.Where(challenge => challenge != inNet).Skip(freePlaces);
        ShowInNet(inNet);
        FillRack(challenges.Where(challenge => challenge != inNet).Except(withoutPlace));
        EmptyRack.IsVisible = challenges.Count == 0;
        EmptyTitle.Text = GetString($"challenges_empty_{(int)SelectedTab}");
        EmptyText.Text = GetString($"challenges_empty_text_{(int)SelectedTab}");
        Clock.IsVisible = SelectedTab != Tab.FirstSteps;
        ShowTabs();
        ShowTime();
    }

    private void ShowInNet(Challenge? achieved)
    {
        AchievedPanel.IsVisible = BallInNet.IsVisible = achieved is not null;
        if (achieved is not null)
        {
            BallInNet.Show(achieved, CoachTeam);
            AchievedTitle.Text = achieved.Title;
            AchievedText.Text = achieved.Description;
            TakeButton.Content = GetString("challenges_take", achieved.RewardValue);
            // OnTakeClick reads the challenge from here, so the button takes the one that is
            // shown.
            TakeButton.Tag = achieved;
        }

        // Counted over the engine's whole waiting list, not this tab. With a single reward the
        // ordinary button is enough.
        List<Challenge> waiting = Engine.GetWaitingChallenges();
        TakeAllButton.IsVisible = waiting.Count > 1;
        TakeAllButton.Content = GetString("challenges_take_all", waiting.Count, waiting.Sum(challenge => challenge.RewardValue));
    }

    private void FillRack(IEnumerable<Challenge> challenges)
    {
        Rack.Children.Clear();
        foreach (Challenge challenge in challenges)
        {
            ChallengeCell cell = new(challenge, CoachTeam);
            cell.Click += OnBallClick;
            Rack.Children.Add(cell);
        }
    }

    /// <summary>With a dot where a reward waits.</summary>
    private void ShowTabs()
    {
        // Labels and tabs are paired by position.
        foreach ((Tab tab, TextBlock label) in tabs.Zip(Tabs.Items.Cast<TextBlock>()))
        {
            bool hasReward = ListChallenges(tab).Exists(challenge => challenge.IsWaiting);
            string name = GetString($"challenges_tab_{(int)tab}");
            label.Text = hasReward ? $"{name} •" : name;
        }
    }

    private void Tick()
    {
        if (!IsOnTop)
        {
            return;
        }

        // Strictly below zero: without a profile GetTimeLeft gives exactly zero, and the engine
        // isn't asked again each second.
        if (GetTimeLeft() < TimeSpan.Zero)
        {
            Refresh();
            UpdateUi();
        }

        ShowTime();
    }

    private void ShowTime()
    {
        TimeSpan left = GetTimeLeft() is var time && time > TimeSpan.Zero ? time : TimeSpan.Zero;
        // A week needs the days as well, such as 6:03:00:00; with hh alone they would be dropped.
        ClockText.Text = left.ToString(SelectedTab == Tab.Week ? @"d\:hh\:mm\:ss" : @"hh\:mm\:ss", null);
    }

    /// <summary>Until the next challenges of this tab.</summary>
    private TimeSpan GetTimeLeft()
    {
        if (PlayerProfile is not { } profile)
        {
            return TimeSpan.Zero;
        }

        // The stored times and the lengths added to them are in milliseconds, as FromMilliseconds
        // expects. First steps fall under the daily time, though their clock is hidden.
        double next = SelectedTab == Tab.Week ? profile.LastWeeklyChallengesGen + TimeUtils.WeekMilliseconds : profile.LastDailyChallengesGen + TimeUtils.DayMilliseconds;
        return TimeSpan.FromMilliseconds(next - TimeUtils.GetCurrentTimestamp());
    }

    private void OnTabSelected(object? sender, SelectionChangedEventArgs e)
    {
        // A selection made before the first OnNavigateTo has nothing to show yet.
        if (tabs.Length > 0)
        {
            TakenPanel.IsVisible = false;
            UpdateUi();
        }
    }

    /// <summary>An achieved challenge is taken. Some of the others know the way to where they are done, the rest have a word of advice.</summary>
    private async void OnBallClick(object? sender, RoutedEventArgs e)
    {
        if ((sender as ChallengeCell)?.Challenge is not { } challenge)
        {
            return;
        }

        if (challenge.IsWaiting)
        {
            await Take(challenge);
        }
        else if (challenge.Type is ChallengeModel.ChallengeType.PLAY_MP_GAMES or ChallengeModel.ChallengeType.JOURNEY)
        {
            GoToMpMode(ScreenManager, null, null);
        }
        else if (GetPlace(challenge.Type) is { } place)
        {
            // Another overload than Finish(Challenge): no reward is taken here.
            Finish(false);
            NavigateToScreen(place);
        }
        else if (!string.IsNullOrEmpty(challenge.Hint))
        {
            Toast(challenge.Hint);
        }
    }

    private async void OnTakeClick(object? sender, RoutedEventArgs e)
    {
        // Checked again on the click, because the button may still hold a challenge whose reward
        // was taken meanwhile.
        if (TakeButton.Tag is Challenge { IsWaiting: true } challenge)
        {
            await Take(challenge);
        }
    }

    /// <summary>Also those of the other tabs. The last one that is taken may complete another.</summary>
    private async void OnTakeAllClick(object? sender, RoutedEventArgs e)
    {
        if (IsRefusedByGame("challenge_reward_error"))
        {
            return;
        }

        AchievedPanel.IsVisible = false;
        List<Challenge> taken = [];
        // The waiting list is read anew each round, so one completed by the last reward is taken
        // too. The first failure ends the loop, and those taken before it are still celebrated. It
        // relies on a finished challenge leaving the list.
        while (Engine.GetWaitingChallenges() is [Challenge next, ..] && await Finish(next))
        {
            taken.Add(next);
        }

        if (taken.Count > 0)
        {
            await Celebrate(GetString("challenges_taken_all", taken.Count), taken.Sum(challenge => challenge.RewardValue));
        }
    }

    private async Task Take(Challenge challenge)
    {
        if (IsRefusedByGame("challenge_reward_error"))
        {
            return;
        }

        // Puts the chosen ball in the net first, so that it is the one that falls.
        UpdateUi(challenge);
        if (await Finish(challenge))
        {
            await Celebrate(challenge.Title, challenge.RewardValue);
        }
    }

    /// <summary>
    /// On failure it tells the player and redraws, so callers just stop. On success the redraw is
    /// left to Celebrate, after the ball has fallen.
    /// </summary>
    private async Task<bool> Finish(Challenge challenge)
    {
        CareerStepResult result = await ChallengesEngine.FinishChallenge(challenge.Id);
        if (!result.IsDone)
        {
            ToastWithTranslation("error_unexpected");
            UpdateUi();
            return false;
        }

        Report(challenge);
        return true;
    }

    private async Task Celebrate(string title, int points)
    {
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, false);
        TakenPanel.IsVisible = true;
        TakenTitle.Text = title;
        TakenReward.Text = GetString(
            Career.Mode.FollowsOnePlayer ? "challenge_reward_formatter_franchise_points" : "challenge_reward_formatter_training", points);
        await DropBall();
        // The player may have left during the fall; then nothing is redrawn, and OnNavigateTo does
        // it on his return.
        if (IsOnTop)
        {
            UpdateUi();
        }
    }

    private void Report(Challenge challenge)
    {
        SendEvent("EVENT_CHALLENGE_REWARDED");
        // Starter is asked first, then daily; whatever is neither counts as weekly.
        SendEvent(challenge.IsStarter ? "EVENT_CHALLENGE_STARTER" : challenge.IsDaily ? "EVENT_CHALLENGE_DAILY" : "EVENT_CHALLENGE_WEEKLY");
        if (challenge.IsStarter)
        {
            SendEvent($"EVENT_CHALLENGE_STARTER_{challenge.StarterId}");
        }
    }

    /// <summary>The ball falls through the net.</summary>
    private async Task DropBall()
    {
        // Hidden even when motion is reduced, so that the reward can't be taken twice from the
        // panel during the fall.
        AchievedPanel.IsVisible = false;
        if (!Motion.Instance.IsFull)
        {
            return;
        }

        // The ball falls two of its own heights and stays opaque up to cue 0.6, so it fades only
        // once it is well below its place.
        Animation fall = new()
        {
            Duration = TimeSpan.FromSeconds(FallTime),
            Easing = new QuadraticEaseIn(),
            Children =
            {
                new KeyFrame { Cue = new Cue(0), Setters = { new Setter(TranslateTransform.YProperty, 0.0), new Setter(OpacityProperty, 1.0) } },
                new KeyFrame { Cue = new Cue(0.6), Setters = { new Setter(OpacityProperty, 1.0) } },
                new KeyFrame { Cue = new Cue(1), Setters = { new Setter(TranslateTransform.YProperty, 2 * BallInNet.Bounds.Height), new Setter(OpacityProperty, 0.0) } },
            },
        };
        // No fill mode is set, so the ball returns to its place and opacity afterwards; UpdateUi
        // then shows the next one or hides it.
        await fall.RunAsync(BallInNet);
    }
}
