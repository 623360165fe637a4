/*
 * Draws one line per team rating, with its title, a bar, the value after the trade and the signed
 * change. The trade talks supply the ratings before and after as two arrays, and Show replaces all
 * lines with new ones at each call. Gain or loss is visible in the bar because two bars are laid
 * over each other.
 */
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>How good the coach's best five would be after the trade, and what changes.</summary>
public sealed partial class BestFiveView : GameControl
{
    /// <summary>
    /// The rating that fills a bar. It is cast to double in the division, since whole numbers would
    /// give 0 for anything below 100.
    /// </summary>
    private const int Best = 100;
    private const double LineHeight = 26;
    private const double CompactLineHeight = 21;

    public BestFiveView() => InitializeComponent();

    public void Show(TradeTalks talks)
    {
        (int[] now, int[] then) = talks.CompareBestFive();
        Lines.Children.Clear();
        // Pairs by position and stops at the shortest, so titles and ratings must share one order.
        foreach ((string title, int before, int after) in RatingLine.ListTitles().Zip(now, then))
        {
            Lines.Children.Add(CreateLine(title, before, after));
        }
    }

    private Grid CreateLine(string title, int before, int after)
    {
        int change = after - before;
        TextBlock difference = new() { Text = change == 0 ? "" : Figures.Signed(change), Classes = { "number", "small" } };
        difference.Classes.Set(change > 0 ? "good" : "bad", true);

        // The longer of both bars lies beneath and shows as what is won or lost.
        RatioBar farther = new() { Ratio = Math.Max(before, after) / (double)Best, Classes = { change < 0 ? "bad" : "good" } };
        // Added after the farther bar and so drawn over it. From 70 to 76 it covers 0.70 of the
        // width, and the stretch up to 0.76 stays visible as the gain.
        RatioBar nearer = new() { Ratio = Math.Min(before, after) / (double)Best, Background = null };
        Grid line = new()
        {
            ColumnDefinitions = new ColumnDefinitions("96,*,32,32"),
            Height = Look.GetIsCompact(this) ? CompactLineHeight : LineHeight,
            Children =
            {
                new NameText { Text = title, Classes = { "second", "small" } },
                new Panel { Children = { farther, nearer } },
                new TextBlock { Text = Figures.Whole(after), Classes = { "number" }, FontWeight = Avalonia.Media.FontWeight.Bold },
                difference,
            },
        };
        // The order of the children decides their columns.
        for (int i = 0; i < line.Children.Count; i++)
        {
            Grid.SetColumn(line.Children[i], i);
            line.Children[i].VerticalAlignment = VerticalAlignment.Center;
        }

        return line;
    }
}
