/*
 * Shows one hat for each entry of ChefShow.ChefsLeft, with the number of chefs below it. Show
 * rebuilds the whole row, and the stage decides which hat is large, which are faded as past and
 * which are fainter still as yet to come.
 */
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>How many chefs are left, from the first evening to the last spoon.</summary>
public sealed class ContestHats : StackPanel
{
    private const double Small = 40;
    private const double Large = 56;
    private const double Gone = 0.5;
    private const double Ahead = 0.35;

    public ContestHats()
    {
        Orientation = Orientation.Horizontal;
        Spacing = 10;
        VerticalAlignment = VerticalAlignment.Center;
    }

    /// <param name="stage">Evenings that are over.</param>
    public void Show(int stage)
    {
        int[] chefsLeft = ChefShow.ChefsLeft;
        // A stage past the end stays on the last hat: with four entries, 4 becomes 3. Without the
        // cap, no hat would be large once the contest is won.
        stage = Math.Min(stage, chefsLeft.Length - 1);
        Children.Clear();
        Children.AddRange(chefsLeft.Select((chefs, i) => new StackPanel
        {
            Spacing = 4,
            VerticalAlignment = VerticalAlignment.Bottom,
            Children =
            {
                new SceneView { Scene = "show.hat", Width = i == stage ? Large : Small, Opacity = i < stage ? Gone : i > stage ? Ahead : 1, HorizontalAlignment = HorizontalAlignment.Center },
                new TextBlock { Text = Figures.Whole(chefs), Classes = { i == stage ? "panel-title" : "small" }, HorizontalAlignment = HorizontalAlignment.Center },
            },
        }));
    }
}
