/*
 * Draws one step per tier, rising from left to right, with a trophy over the last. Show rebuilds
 * the steps from the tier metadata and keeps the two levels, and ArrangeOverride later places
 * everything from those levels and the final size. Both share the list of steps, whose index is
 * the zero-based level, so current and best must lie within it.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Skills;

/// <summary>The tiers as stairs to the trophy. The club's emblem stands on the tier it plays on, a pennant on the highest it has reached.</summary>
public sealed class TierStairs : FillingPanel
{
    /// <summary>
    /// Shares of the panel's height measured from the top, so the smaller number is the higher
    /// step.
    /// </summary>
    private const double LowestTop = 0.80;
    private const double HighestTop = 0.27;

    /// <summary>Of a step's width.</summary>
    private const double EmblemSize = 1;

    private const double PennantSize = 1.1;
    private const double TrophySize = 1.7;
    private const double Ahead = 0.62;

    private readonly Emblem emblem = new();
    private readonly Pennant pennant = new();
    private readonly PictureView trophy = new() { Key = "trophy_league" };
    private readonly List<Border> steps = [];
    private int current;
    private int best;

    public void Show(BasketballTeam team, int current, int best)
    {
        (this.current, this.best) = (current, best);
        EpicTiersMetadata tiers = EpicEngine.GetInstance().EpicTiersMetadata;
        Children.Clear();
        steps.Clear();
        for (int level = 0; level <= tiers.MaxLevel; level++)
        {
            Color color = TeamUiUtils.ToColor(tiers.GetColorForLevel(level));
            // Every tier up to the better of the two levels keeps its own colour: with current 2
            // and best 4, levels 0 to 4 do, and those from 5 on are mixed with the print tone.
            steps.Add(CreateStep(level, level <= Math.Max(current, best) ? color : Tones.Mix(color, Tones.Print, Ahead)));
        }

        emblem.Team = team;
        Children.AddRange(steps);
        // Added after the steps, so that they are drawn over them, with the emblem in front.
        Children.AddRange([trophy, pennant, emblem]);
        // With best equal to current, the pennant would stand in the emblem's place.
        pennant.IsVisible = best > current;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        if (steps.Count == 0)
        {
            return finalSize;
        }

        double width = finalSize.Width / steps.Count;
        for (int level = 0; level < steps.Count; level++)
        {
            // Each step reaches half a unit into the next, so that rounding leaves no gap between
            // them.
            steps[level].Arrange(new Rect(level * width, GetTop(level), width + 0.5, finalSize.Height - GetTop(level)));
        }

        // When the team plays on the last tier, the trophy moves up by the emblem's height to
        // leave room for it.
        Stand(trophy, steps.Count - 1, TrophySize, current == steps.Count - 1 ? EmblemSize : 0);
        Stand(pennant, best, PennantSize, 0);
        Stand(emblem, current, EmblemSize, 0);
        return finalSize;

        // Spreads the tops evenly: with five steps in a height of 1000, level 0 is at 800, level 2
        // at 535 and level 4 at 270.
        double GetTop(int level) => finalSize.Height * (LowestTop + (HighestTop - LowestTop) * level / (steps.Count - 1));

        void Stand(Control control, int level, double size, double above)
        {
            double side = width * size;
            // Centres a square on the step, its lower edge 4 units above the top, or higher by the
            // given share of a step's width.
            control.Arrange(new Rect((level + 0.5) * width - side / 2, GetTop(level) - side - width * above - 4, side, side));
        }
    }

    private static Border CreateStep(int level, Color color) => new()
    {
        Background = new SolidColorBrush(color),
        BorderBrush = new SolidColorBrush(Tones.Mix(color, Colors.White, 0.35)),
        BorderThickness = new Thickness(0, 6, 0, 0),
        Child = new Panel
        {
            Children =
            {
                new Grid
                {
                    ColumnDefinitions = new ColumnDefinitions("2*,*"),
                    Children = { new Border { Background = Facet.UnderWhite, [Grid.ColumnProperty] = 1 } },
                },
                new TextBlock
                {
                    Text = Figures.Whole(level + 1),
                    Classes = { "figure" },
                    Foreground = Brushes.White,
                    HorizontalAlignment = HorizontalAlignment.Center,
                    VerticalAlignment = VerticalAlignment.Top,
                    Margin = new Thickness(0, 14, 0, 0),
                },
            },
        },
    };

    /// <summary>A flag in the club's colour.</summary>
    private sealed class Pennant : Control
    {
        public override void Render(DrawingContext context)
        {
            (double width, double height) = Bounds.Size;
            context.DrawLine(new Pen(Brushes.White, 4, lineCap: PenLineCap.Round), new Point(width * 0.3, 2), new Point(width * 0.3, height));
            PolylineGeometry cloth = new([new Point(width * 0.3, 2), new Point(width, height * 0.25), new Point(width * 0.3, height * 0.5)], true);
            context.DrawGeometry(Look.FindBrush(this, "fill"), null, cloth);
        }
    }
}
