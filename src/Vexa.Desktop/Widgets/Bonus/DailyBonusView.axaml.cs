/*
 * Claims a due daily bonus and then opens as a popup with the cycle's days and a running
 * countdown. Control enters through Show with a season and team: a refusal ends it with a toast,
 * otherwise the claim, the day cells and the parameterless Show follow in that order. The latter
 * starts a one-second timer, which runs until the view leaves the visual tree.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Vexa.Desktop.Widgets;

/// <summary>Hands out the daily bonus when one is due, and shows the days of its cycle and the time until the next.</summary>
public sealed partial class DailyBonusView : GamePopup
{
    /// <summary>
    /// Created disabled, so it ticks only from Show until the view is detached.
    /// </summary>
    private readonly DispatcherTimer countdown;

    public DailyBonusView()
    {
        InitializeComponent();
        countdown = new DispatcherTimer(TimeSpan.FromSeconds(1), DispatcherPriority.Background, (_, _) => ShowTimeLeft()) { IsEnabled = false };
    }

    public void Show(BasketballSeason season, BasketballTeam coachTeam)
    {
        GlobalPlayerProfile profile = DataContainer.Instance.GetGlobalPlayerProfile();
        // The refusal matters only while a bonus is waiting. With none due, the popup still opens
        // to show the cycle.
        if (profile.HasNewDailyBonus() && DailyBonus.GetRefusal() is { } refusal)
        {
            ToastWithTranslation(refusal);
            return;
        }

        SeasonConfig config = season.GetSeasonConfig();
        if (DailyBonus.Claim(season, coachTeam) is { } reward)
        {
            string points = Figures.Grouped(reward.Points);
            BonusLayout.IsVisible = true;
            BonusRewardLabel.Text = reward.Legend is { } legend
                ? GetString("daily_bonus_player_joins_team", legend.Name, points)
                : GetString(season.Mode.FollowsOnePlayer ? "challenge_reward_formatter_franchise_points" : "challenge_reward_formatter_training", points);
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        }

        // The current day is read after the claim, so a change that the claim makes to the profile
        // is already shown.
        ShowDays(profile.CurrentDailyBonusDay, config);
        Show();
    }

    public override void Show()
    {
        base.Show();
        // The first tick comes a second after the start, so the text is filled once by hand.
        ShowTimeLeft();
        countdown.Start();
    }

    /// <summary>It may also go with the screen that opened it.</summary>
    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        // A running timer stays referenced by the dispatcher and would keep this view alive and
        // updating.
        countdown.Stop();
    }

    private void ShowDays(int currentDay, SeasonConfig config)
    {
        bool hasLegend = DailyBonus.HasLegend(config);
        DayCells.Children.Clear();
        DayCells.Children.AddRange(Enumerable.Range(0, DailyBonus.CycleDays).Select(day =>
            new DailyBonusCell(day, currentDay, DailyBonus.GetPoints(day, config), hasLegend && day == DailyBonus.CycleDays - 1)));
        // On the last day of the cycle this is 1, which selects the text for the next day instead
        // of the one with a number of days.
        int daysLeft = DailyBonus.CycleDays - currentDay;
        LegendaryPlayerLabel.Text = hasLegend ? GetString(daysLeft == 1 ? "daily_bonus_player_next" : "daily_bonus_player_time", daysLeft) : "";
    }

    private void ShowTimeLeft()
    {
        // Both times are in milliseconds. A moment already past counts as zero, so the label never
        // shows a negative time.
        TimeSpan left = TimeSpan.FromMilliseconds(Math.Max(0, DailyBonus.NextClaim - TimeUtils.GetCurrentTimestamp()));
        // Total hours are used because the hours part alone would drop whole days: 90,061,000 ms
        // reads 25:01:01.
        NextBonusLabel.Text = GetString("daily_bonus_next_label", string.Create(CultureInfo.InvariantCulture, $"{(int)left.TotalHours:00}:{left:mm\\:ss}"));
    }

    private void OnCloseClick(object? sender, RoutedEventArgs e) => Hide();
}
