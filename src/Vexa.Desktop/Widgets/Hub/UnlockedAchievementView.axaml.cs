/*
 * Shows an achievement's name and medal for a while, then fades out and removes itself from its
 * panel. Show fills the banner, starts the countdown without waiting for it and returns a task the
 * caller can await. Entering the visual tree starts the medal's growth, and leaving it completes
 * the task, even before the countdown is over.
 */
using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>A banner for one achievement. It leaves by itself, and its task ends when it is gone, whatever took it away.</summary>
public sealed partial class UnlockedAchievementView : GameControl
{
    private const double SmallMedal = 0.2;
    private static readonly TimeSpan ShownTime = TimeSpan.FromSeconds(3.5);
    private static readonly TimeSpan GrowTime = TimeSpan.FromSeconds(0.5);

    /// <summary>
    /// Completed from two places, hence TrySetResult, which ignores a second call where SetResult
    /// would throw. It completes only once, so each banner needs a new view.
    /// </summary>
    private readonly TaskCompletionSource<bool> selectionTask = new();

    public UnlockedAchievementView() => InitializeComponent();

    public Task<bool> Show(Achievement achievement)
    {
        AchievementName.Text = achievement.Name;
        Medal.Source = AchievementBadge.Of(achievement);
        _ = ScheduleHide();
        return selectionTask.Task;
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Growth.Start(Medal, SmallMedal, GrowTime);
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        selectionTask.TrySetResult(true);
    }

    private async Task ScheduleHide()
    {
        await Task.Delay(ShownTime);
        await AnimationUtils.FadeOut(this);
        (Parent as Panel)?.Children.Remove(this);
        selectionTask.TrySetResult(true);
    }
}
