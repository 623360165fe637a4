/*
 * Shows an item's picture and description and returns what the player wants done with it. The
 * dialog carries nothing out itself: each button only answers with a Choice, on which ModsScreen
 * acts after awaiting Show.
 */
using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Workshops;

/// <summary>What can be done with an installed item of the collection.</summary>
public sealed class ModDetailsDialog : QuestionPopup<ModDetailsDialog.Choice>
{
    /// <param name="useKey">The text of the button that uses it; nothing where it has no use.</param>
    public ModDetailsDialog(UserContentItem item, string? useKey)
        : base(Choice.Leave)
    {
        Title = item.Name;
        StackPanel content = new() { Spacing = 14, Margin = new Thickness(0, 12, 0, 0) };
        content.Children.Add(new Border
        {
            Height = 200,
            CornerRadius = new CornerRadius(8),
            ClipToBounds = true,
            Child = new SceneView { Team = ModCell.GetColours(item), Scene = ModCell.GetScene(item), Covers = true },
        });
        content.Children.Add(new TextBlock { Text = item.Description.Length > 0 ? item.Description : GetString("settings_mods_own"), Classes = { "body" } });
        // A null key has two effects: this hint appears, and the button for using the item is left
        // out below.
        if (useKey is null)
        {
            content.Children.Add(new TextBlock { Text = GetString("settings_mods_league_hint").WithoutWidow(), Classes = { "body", "second" } });
        }

        Content = content;
        AddButton(GetString("settings_mods_delete"), () => Answer(Choice.Delete)).Name = "DeleteButton";
        // An item without a creator is the player's own, so there is nothing to fetch again.
        if (item.Creator.Length > 0)
        {
            AddButton(GetString("settings_mods_update"), () => Answer(Choice.Update)).Name = "UpdateButton";
        }

        if (useKey is not null)
        {
            AddButton(GetString(useKey), () => Answer(Choice.Use), isMain: true).Name = "UseButton";
        }
    }

    public enum Choice
    {
        /// <summary>
        /// No button gives this answer; the constructor hands it to the base class.
        /// </summary>
        Leave,
        Use,
        Update,
        Delete,
    }

    /// <summary>
    /// Hides the inherited Show, so that callers await a Choice.
    /// </summary>
    public new Task<Choice> Show() => Ask();
}
