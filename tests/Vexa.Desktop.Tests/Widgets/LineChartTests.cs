/*
 * Checks the numbers behind the charts: the running score of a side and the step between grid
 * lines.
 */
using Avalonia;
using Avalonia.Headless.XUnit;
using Avalonia.Media;

namespace Vexa.Desktop.Tests.Widgets;

public sealed class LineChartTests
{
    [AvaloniaFact]
    public void The_score_of_a_side_stands_still_while_the_other_one_scores()
    {
        GameProgressLineChart chart = new();
        chart.SetGame([new(true, 2), new(false, 3), new(true, 2), new(false, 2)], Colors.Red, Colors.Blue, false, []);
        // The second line belongs to the side marked false: it has 3 after the second score, still
        // 3 after the other side's third, and 5 after the fourth.
        Assert.Equal([new Point(0, 0), new Point(1, 3), new Point(2, 3), new Point(3, 5)], chart.Data!.Lines[1].Points);
    }

    /// <summary>
    /// Whole numbers never get a step below 1, since labels would repeat; a range of 0 still gets a
    /// step above 0.
    /// </summary>
    [Theory]
    [InlineData(0, false, 1)]
    [InlineData(3, false, 1)]
    [InlineData(38, false, 10)]
    [InlineData(3, true, 1)]
    [InlineData(0.8, true, 0.2)]
    [InlineData(0, true, 0.01)]
    public void No_two_lines_of_the_grid_have_the_same_label(double range, bool isFloatData, double expected) =>
        Assert.Equal(expected, LineChart.GetStep(range, isFloatData), 9);
}
