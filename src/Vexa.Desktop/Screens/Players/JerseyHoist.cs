/*
 * Hangs a jersey on a rope beside a column of numbered marks, at a height that stands for level
 * and progress together. Show rebuilds the marks and sets the private HeightShare property;
 * ArrangeOverride turns that share into positions. Because the property affects arranging, an
 * animated change moves jersey and rope through one layout pass after another. Show can be called
 * again for a new level, and the jersey then climbs from where it hangs.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Players;

/// <summary>The jersey of the coach's favourite on its way to the roof: it climbs with his goal, past a mark for each level.</summary>
public sealed class JerseyHoist : FillingPanel
{
    /// <summary>How high it hangs, from 0 at the floor to 1 under the roof.</summary>
    private static readonly StyledProperty<double> HeightShareProperty = AvaloniaProperty.Register<JerseyHoist, double>("HeightShare");

    private const double JerseyShare = 0.27;
    private const double MarkSize = 32;

    private static readonly TimeSpan Climb = TimeSpan.FromSeconds(1);

    private readonly JerseyView jersey = new();
    private readonly Border rope = new() { Background = new SolidColorBrush(Color.Parse("#C9D1DB")), Width = 3 };
    private readonly List<Border> marks = [];

    /// <summary>
    /// Without this the share would change while the jersey stayed where it was last arranged.
    /// </summary>
    static JerseyHoist() => AffectsArrange<JerseyHoist>(HeightShareProperty);

    /// <summary>
    /// The rope goes in first, so that the jersey is drawn over its end.
    /// </summary>
    public JerseyHoist() => Children.AddRange([rope, jersey]);

    public void Show(BasketballPlayer player, BasketballTeam team, int level, double progress, int maxLevel)
    {
        jersey.DisplayTeamJersey(team, player);
        // The old marks must leave the panel before the list is emptied, as the list is what says
        // which children to remove.
        Children.RemoveAll(marks);
        marks.Clear();
        // One mark more than maxLevel, because levels start at 0: a maximum of 4 gives the marks 1
        // to 5.
        for (int i = 0; i <= maxLevel; i++)
        {
            marks.Add(CreateMark(i + 1, isReached: i <= level));
        }

        Children.AddRange(marks);
        // Progress fills the gap to the next mark: level 2 of 4 with half the goal done is 2.5 / 4
        // = 0.625. At the highest level progress is ignored, and a maximum of 0 hangs the jersey
        // at the top without dividing.
        double height = maxLevel == 0 ? 1 : Math.Min(1, (level + (level < maxLevel ? progress : 0)) / maxLevel);
        Transitions = Motion.Instance.IsFull ? [new DoubleTransition { Property = HeightShareProperty, Duration = Climb, Easing = new CubicEaseInOut() }] : null;
        // The transition is in place before the value changes, and the change waits for the first
        // layout, so the climb can be seen. With reduced motion there is no transition and the
        // jersey jumps.
        Dispatcher.UIThread.Post(() => SetValue(HeightShareProperty, height), DispatcherPriority.Loaded);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double size = finalSize.Height * JerseyShare;
        double way = finalSize.Height - size;
        // Share 1 gives top 0 and share 0 puts the jersey on the floor. At a height of 400 the
        // jersey is 108, the way 292, and a share of 0.625 gives 109.5.
        double top = way * (1 - GetValue(HeightShareProperty));
        double middle = finalSize.Width / 2 + MarkSize / 2;
        jersey.Arrange(new Rect(middle - size / 2, top, size, size));
        // Starts a whole height above the panel, so no upper end shows, and ends 8% inside the
        // jersey.
        rope.Arrange(new Rect(middle - 1.5, -finalSize.Height, 3, finalSize.Height + top + size * 0.08));
        for (int i = 0; i < marks.Count; i++)
        {
            // Matches the jersey's centre at the share of level i, so a jersey without progress
            // hangs level with its mark. The 1.0 avoids dividing by zero for a single mark and
            // keeps the division from being a whole one.
            double y = way * (1 - i / Math.Max(1.0, marks.Count - 1)) + size / 2;
            marks[i].Arrange(new Rect(middle - size / 2 - MarkSize - 18, y - MarkSize / 2, MarkSize, MarkSize));
        }

        return finalSize;
    }

    private static Border CreateMark(int level, bool isReached) => new()
    {
        Classes = { isReached ? "reached" : "ahead" },
        CornerRadius = new CornerRadius(MarkSize / 2),
        Child = new TextBlock { Text = $"{level}", FontWeight = FontWeight.Bold, HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center },
    };
}
