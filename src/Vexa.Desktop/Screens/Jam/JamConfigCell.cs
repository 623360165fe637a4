/*
 * Shows one setting either as a working switch or, while it is not available, as a padlock with
 * progress, title and hint. SetCellData replaces the whole content at each call, so it can be
 * called again when the setting is earned, and the cell keeps no state of its own. The callback
 * reaches only the switch: a locked cell has nothing to toggle.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Jam;

/// <summary>A switch of the fuse box. Until the team has earned it, a lock hangs there, and how much is missing.</summary>
public sealed class JamConfigCell : UserControl
{
    /// <param name="progress">Stands under the lock: how far the team is on its way.</param>
    public void SetCellData(string title, string hint, bool isEnabled, bool isAvailable, string progress, Action<bool> toggleCallback) => Content = new Border
    {
        Classes = { "fuse" },
        Child = isAvailable
            ? new ExplainedSwitch(title, hint, isEnabled, toggleCallback) { VerticalAlignment = VerticalAlignment.Center }
            : CreateLocked(title, hint, progress),
    };

    private static Grid CreateLocked(string title, string hint, string progress)
    {
        // A fixed width, so that the words start at the same place however long the progress is.
        StackPanel padlock = new()
        {
            Spacing = 2,
            Width = 44,
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new Icon { Kind = MaterialIconKind.LockOutline, HorizontalAlignment = HorizontalAlignment.Center },
                new TextBlock { Text = progress, Classes = { "caption" }, HorizontalAlignment = HorizontalAlignment.Center },
            },
        };
        StackPanel words = new()
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new TextBlock { Text = title, Classes = { "second" }, FontWeight = FontWeight.SemiBold, TextWrapping = TextWrapping.Wrap },
                new TextBlock { Text = hint.WithoutWidow(), Classes = { "caption" }, TextWrapping = TextWrapping.Wrap },
            },
        };
        // The padlock stays in column 0 by default; without this the words would lie on top of it.
        Grid.SetColumn(words, 1);
        // The star column limits the words to the room that is left, which lets them wrap.
        return new Grid { ColumnDefinitions = new ColumnDefinitions("Auto,*"), ColumnSpacing = 12, Children = { padlock, words } };
    }
}
