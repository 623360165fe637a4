/*
 * Builds a row with a name at the left and, in a column 108 wide, a bar whose fill is the value
 * rounded up to whole segments.
 */
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>How the prodigy feels, in five steps.</summary>
public sealed class GaugeLine : Grid
{
    private const int Steps = 5;
    private const int Full = 10;

    /// <param name="name">Of the gauge.</param>
    /// <param name="value">From 0 to 10.</param>
    public GaugeLine(string name, int value)
    {
        ColumnDefinitions = new ColumnDefinitions("*,108");
        Height = 32;
        // Rounds up to a whole segment: 7 gives 7 * 5 / 10 = 3.5, then 4 of 5, a ratio of 0.8. The
        // cast keeps integer division from dropping the half.
        SlantedBar bar = new() { Segments = Steps, Ratio = Math.Ceiling(value * (double)Steps / Full) / Steps, Height = 8, VerticalAlignment = VerticalAlignment.Center };
        // From 9 up, where all five segments are filled, the bar takes the other colour.
        bar[!SlantedBar.ForegroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension(value >= Full - 1 ? "good" : "mark");
        bar[!SlantedBar.BackgroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("s3");
        SetColumn(bar, 1);
        Children.AddRange([new TextBlock { Text = name, Classes = { "second" }, VerticalAlignment = VerticalAlignment.Center }, bar]);
        ToolTip.SetTip(this, Figures.OutOf(value, Full));
    }
}
