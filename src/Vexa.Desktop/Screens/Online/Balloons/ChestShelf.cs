/*
 * Shows the day's progress as a row of chests, a bar and a row of the points each chest needs.
 * Show throws away the old chests and numbers and builds them anew from the user, while the bar
 * stays and only gets a new ratio.
 */
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The day's chests over the bar that opens them: open, waiting, or still locked.</summary>
public sealed class ChestShelf : StackPanel
{
    private const double ChestHeight = 42;
    private const double OpenedOpacity = 0.6;
    private const double LockedOpacity = 0.45;

    private readonly UniformGrid chests = new() { Rows = 1, Height = ChestHeight };
    private readonly UniformGrid steps = new() { Rows = 1 };
    private readonly RatioBar bar = new() { Height = 8, IsAnimated = true };

    public ChestShelf()
    {
        Spacing = 6;
        Children.AddRange([chests, bar, steps]);
    }

    public void Show(StudioUser user)
    {
        chests.Children.Clear();
        steps.Children.Clear();
        bar.Ratio = RatioBar.GetRatio(user.ArenaDailyPoints, 0, ArenaChests.MostPoints);
        for (int place = 0; place < ArenaChests.ChestsADay; place++)
        {
            int points = ArenaChests.GetPoints(user.ArenaTiersThreshold, place);
            // Chests count as opened from the first on. With two reached and one opened, the first
            // is open at opacity 0.6, the second stands at the full 42 and the third is 35.7 high
            // at opacity 0.45.
            bool isReached = user.ArenaDailyPoints >= points, isOpened = place < user.ArenaDailyTiers;
            chests.Children.Add(new SceneView
            {
                Scene = isOpened ? "loot.box.open" : "loot.box",
                Height = isReached && !isOpened ? ChestHeight : ChestHeight * 0.85,
                Opacity = isOpened ? OpenedOpacity : isReached ? 1 : LockedOpacity,
                VerticalAlignment = VerticalAlignment.Bottom,
                HorizontalAlignment = HorizontalAlignment.Right,
            });
            // Aligned right like its chest, so both stand at the end of their equal column.
            steps.Children.Add(new TextBlock
            {
                Text = Figures.Whole(points),
                FontSize = 12,
                FontWeight = isReached ? FontWeight.Bold : FontWeight.Medium,
                HorizontalAlignment = HorizontalAlignment.Right,
                [!TextBlock.ForegroundProperty] = new DynamicResourceExtension(isReached ? "t1" : "t3"),
            });
        }
    }
}
