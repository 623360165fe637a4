/*
 * Builds a button with a portrait and a speech bubble in front of it. The constructor lays
 * everything out from finished texts and keeps none of them, so a changed opinion needs a new
 * cell. A click only calls the action that was passed in.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>Somebody who says what his side thinks of the player. A click explains what that depends on.</summary>
internal sealed class VoiceCell : Button
{
    private const double FaceSize = 0.68;

    /// <summary>
    /// Immutable, so that all cells can share one brush.
    /// </summary>
    private static readonly IBrush Paper = new SolidColorBrush(Tones.Paper).ToImmutable();
    private static readonly IBrush Print = new SolidColorBrush(Tones.Print).ToImmutable();

    /// <param name="face">Without a ground.</param>
    /// <param name="side">Coach, teammates or fans.</param>
    /// <param name="score">How much they think of him, written out.</param>
    /// <param name="words">What they say.</param>
    /// <param name="explain">What a click does.</param>
    public VoiceCell(Picture? face, string side, string score, string words, Action explain)
    {
        Classes.Add("drawn");
        // Empty parts are left out, so that no stray commas are read aloud: "Coach", "" and "Well
        // done" become "Coach, Well done".
        AutomationProperties.SetName(this, string.Join(", ", new[] { side, score, words }.Where(text => text.Length > 0)));
        PictureView person = new() { Source = face };
        StagePanel.SetSize(person, FaceSize);
        TextBlock figure = new() { Text = score, FontSize = 13, FontWeight = FontWeight.Bold };
        // The figure is also the first child of its DockPanel, because the last child takes the
        // space that is left.
        DockPanel.SetDock(figure, Dock.Right);
        Border bubble = new()
        {
            Classes = { "bubble" },
            Background = Paper,
            CornerRadius = new CornerRadius(10),
            Child = new StackPanel
            {
                Spacing = 2,
                Children =
                {
                    new DockPanel { Children = { figure, new TextBlock { Text = side, FontSize = 13, FontWeight = FontWeight.Bold } } },
                    new TextBlock { Text = words, Classes = { "words" }, TextWrapping = TextWrapping.Wrap },
                },
            },
        };
        // A triangle 20 wide and 16 high with its tip near the left edge. The margin of -1 lets it
        // overlap the bubble, so no gap shows between them.
        Polygon tail = new() { Points = [new Point(0, 0), new Point(20, 0), new Point(5, 16)], Fill = Paper, HorizontalAlignment = HorizontalAlignment.Center, Margin = new Thickness(60, -1, 0, 0) };
        StackPanel speech = new() { VerticalAlignment = VerticalAlignment.Top, Children = { bubble, tail } };
        // The foreground is inherited, so setting it here colours both the side and the words to
        // suit the fixed paper colour.
        speech.SetValue(Avalonia.Controls.Documents.TextElement.ForegroundProperty, Print);
        // The speech comes second and is therefore drawn over the person.
        Content = new Panel { Children = { new StagePanel { Children = { person } }, speech } };
        Click += (_, _) => explain();
    }

    /// <summary>
    /// Without this Avalonia would look for a theme of the cell's own type instead of the one for
    /// buttons.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Button);
}
