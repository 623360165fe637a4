/*
 * Builds the whole content of an answer button in its constructor: the words with the number key
 * at the right and, if there are any, a note and chips below. With neither note nor chips, the
 * head alone becomes the content.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>One thing that the coach may say now; its figure key presses it, too.</summary>
public class AnswerButton : WrittenButton
{
    /// <param name="title">What he says.</param>
    /// <param name="number">Counted from 1.</param>
    /// <param name="note">A word about it.</param>
    /// <param name="consequences">What it brings and costs.</param>
    public AnswerButton(string title, int number, string? note = null, params IEnumerable<StatsChip> consequences)
    {
        Classes.Add("answer");
        // Counts on from the key for 0, so only 1 to 9 lead to a figure key.
        KeyShortcutButton.SetKey(this, Key.D0 + number);
        ToolTip.SetTip(this, null);
        Border key = new()
        {
            Child = new TextBlock { Text = $"{number}", FontSize = 13, FontWeight = FontWeight.Bold, HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center },
            Width = 24,
            Height = 24,
            CornerRadius = new CornerRadius(4),
            VerticalAlignment = VerticalAlignment.Center,
            Margin = new Thickness(12, 0, 0, 0),
        };
        key.Bind(Border.BackgroundProperty, key.GetResourceObservable("s3"));
        // The key has to be docked and come before the words, because a DockPanel gives the room
        // that is left to its last child.
        DockPanel.SetDock(key, Dock.Right);
        TextBlock words = new() { Text = title, FontSize = 19, LineHeight = 25, FontWeight = FontWeight.Bold, TextWrapping = TextWrapping.Wrap, VerticalAlignment = VerticalAlignment.Center, LetterSpacing = -0.3 };
        DockPanel head = new() { Children = { key, words } };
        WrapPanel chips = new() { ItemSpacing = 6, LineSpacing = 6, VerticalAlignment = VerticalAlignment.Bottom };
        chips.Children.AddRange(consequences);
        // Counts the chips already added, so the sequence is run through only once.
        if (note is null && chips.Children.Count == 0)
        {
            Content = head;
            return;
        }

        DockPanel.SetDock(head, Dock.Top);
        DockPanel.SetDock(chips, Dock.Bottom);
        // The note comes last to fill the middle between head and chips; without a note its text
        // is simply empty.
        Content = new DockPanel { Children = { head, chips, new TextBlock { Text = note, Classes = { "body", "second" }, FontWeight = FontWeight.Normal, Margin = new Thickness(0, 4, 0, 0) } } };
    }
}
