/*
 * Builds a white note with a small triangle on its top edge, pointing up. It is finished in the
 * constructor, and its text doesn't change afterwards.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A few words on white, below the windows at which they point.</summary>
public sealed class WindowNote : StackPanel
{
    /// <summary>
    /// Takes no part in hit testing, so a click on the note goes to what lies beneath it.
    /// </summary>
    public WindowNote(string text)
    {
        (IsHitTestVisible, HorizontalAlignment) = (false, HorizontalAlignment.Center);
        // The stack runs from top to bottom, so the triangle has to come first.
        Children.AddRange(
        [
            new Polygon { Points = [new Point(0, 10), new Point(8, 0), new Point(16, 10)], Fill = Brushes.White, HorizontalAlignment = HorizontalAlignment.Center },
            new Border
            {
                Background = Brushes.White,
                CornerRadius = new CornerRadius(6),
                Padding = new Thickness(10, 6),
                Child = new TextBlock { Text = text, FontSize = 14, FontWeight = FontWeight.Bold, Foreground = new ImmutableSolidColorBrush(Tones.Print) },
            },
        ]);
    }
}
