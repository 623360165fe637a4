/*
 * Polls the points four times a second while the control is in the visual tree, and touches the
 * text only when the number has changed. Attaching refreshes once and starts the timer, detaching
 * stops it, and both the first look and the ticks go through Refresh.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Threading;
using Material.Icons;

namespace Vexa.Desktop.Widgets;

/// <summary>The training points of the coach's team, or those of a franchise player; it follows them. Without a team it isn't there.</summary>
public sealed class TrainingPointsIndicator : Border
{
    private static readonly TimeSpan Glance = TimeSpan.FromSeconds(0.25);

    private readonly Run figure = new() { FontWeight = FontWeight.Bold };
    private readonly DispatcherTimer follow;
    /// <summary>
    /// The number last written, or null when there was none.
    /// </summary>
    private int? shown;

    public TrainingPointsIndicator()
    {
        TextBlock words = new()
        {
            Inlines = [figure, new Run("  " + TranslationService.Instance.GetString(Career.Mode.FollowsOnePlayer ? "hub_franchise_points" : "training_points"))],
            Classes = { "second" },
            VerticalAlignment = VerticalAlignment.Center,
        };
        Child = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 10,
            VerticalAlignment = VerticalAlignment.Center,
            Children = { new Icon { Kind = MaterialIconKind.Dumbbell }, words },
        };
        // A timer built with a callback starts at once, so it is switched off until the control is
        // attached.
        follow = new DispatcherTimer(Glance, DispatcherPriority.Background, (_, _) => Refresh()) { IsEnabled = false };
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Refresh();
        follow.Start();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        follow.Stop();
    }

    private void Refresh()
    {
        // Nothing is read while the game world is busy; the last figure stays until a later tick.
        if (GameWorld.Current.IsBusy)
        {
            return;
        }

        int? points = Career.Mode.FollowsOnePlayer ? MyPlayerEngine.GetInstance().GetPlayer()?.FranchisePoints : CoachedTeam.Find()?.TrainingPoints;
        // Null has to pass even when it equals the last value: at the first refresh both are null,
        // and the control would otherwise stay visible.
        if (points != shown || points is null)
        {
            shown = points;
            figure.Text = points is { } value ? Figures.Grouped(value) : null;
            IsVisible = points is not null;
        }
    }
}
