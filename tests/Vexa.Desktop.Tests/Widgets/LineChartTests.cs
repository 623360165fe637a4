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
        chart.SetGame([new(true, 2), new(false, 3), new(true, 2), new(false, 2)], Colors.Red, Colors.Blue, false);
        Assert.Equal([new Point(0, 0), new Point(1, 3), new Point(2, 3), new Point(3, 5)], chart.Data!.Lines[1].Points);
    }
}
