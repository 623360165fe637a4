using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Press;

/// <summary>An answer to the press, what comes of it, and whom it wins or loses.</summary>
public sealed class ReplyButton : AnswerButton
{
    public ReplyButton(PressInterviews.Answer answer, int number, CalvornComponent texts) : base($"\"{answer.Text}\"", number)
    {
        Control words = (Control)Content!;
        Content = null;
        DockPanel.SetDock(words, Dock.Top);
        StackPanel chips = new() { Orientation = Orientation.Horizontal, Spacing = 6, VerticalAlignment = VerticalAlignment.Bottom };
        AddChip("interviews_players", answer.Players);
        AddChip("interviews_press", answer.Press);
        DockPanel.SetDock(chips, Dock.Bottom);
        Content = new DockPanel
        {
            Children = { words, chips, new TextBlock { Text = answer.Note, Classes = { "body", "second" }, Margin = new Thickness(0, 4, 0, 0) } },
        };

        void AddChip(string key, int change)
        {
            if (change != 0)
            {
                chips.Children.Add(new StatsChip { Text = texts.GetString(key, Figures.Signed(change)), Tone = change > 0 ? Tone.Good : Tone.Bad });
            }
        }
    }
}
