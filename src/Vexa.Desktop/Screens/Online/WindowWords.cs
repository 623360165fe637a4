/*
 * Draws a speech bubble from a sheet of paper and a tail whose side depends on IsBelow and
 * IsAtRight. Text and FontSize pass straight through to one text block, while the shapes are made
 * once, in OnInitialized.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What somebody calls across the street: paper with a tail that points at his window.</summary>
public sealed class WindowWords : Panel
{
    private static readonly ImmutableSolidColorBrush Paper = new(Tones.Paper);

    private readonly TextBlock words = new() { FontWeight = FontWeight.Bold, TextWrapping = TextWrapping.Wrap, Foreground = new ImmutableSolidColorBrush(Tones.Print) };

    /// <summary>The window lies above the words; otherwise it lies at their right, a little lower.</summary>
    public bool IsBelow { get; set; }

    /// <summary>The window lies at their left instead.</summary>
    public bool IsAtRight { get; set; }

    public string? Text
    {
        get => words.Text;
        set => words.Text = value;
    }

    public double FontSize
    {
        get => words.FontSize;
        // The line height follows the size, rounded to whole units: 20 gives 27, and 16 gives 21.6
        // and so 22.
        set => (words.FontSize, words.LineHeight) = (value, Math.Round(value * 1.35));
    }

    /// <summary>
    /// Waits for initialization so that the two flags can be set first. A later change of them
    /// doesn't move the tail.
    /// </summary>
    protected override void OnInitialized()
    {
        base.OnInitialized();
        Border paper = new() { Background = Paper, CornerRadius = new CornerRadius(16), Padding = new Thickness(IsBelow ? 16 : 22, IsBelow ? 12 : 18), Child = words };
        // IsBelow is asked first and wins over IsAtRight. The negative margins push the tail out
        // of the panel but for 2 units: 24 high with -22, or 46 wide with -44. That overlap leaves
        // no gap to the paper.
        Polygon tail = IsBelow
            ? new Polygon { Points = [new Point(0, 24), new Point(14, 0), new Point(28, 24)], HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Top, Margin = new Thickness(0, -22, 0, 0) }
            : IsAtRight
            ? new Polygon { Points = [new Point(46, 0), new Point(0, 66), new Point(46, 28)], HorizontalAlignment = HorizontalAlignment.Left, VerticalAlignment = VerticalAlignment.Bottom, Margin = new Thickness(-44, 0, 0, -20) }
            : new Polygon { Points = [new Point(0, 0), new Point(46, 66), new Point(0, 28)], HorizontalAlignment = HorizontalAlignment.Right, VerticalAlignment = VerticalAlignment.Bottom, Margin = new Thickness(0, 0, -44, -20) };
        tail.Fill = Paper;
        // The tail goes in first, so the paper is drawn over its root.
        Children.AddRange([tail, paper]);
    }
}
