/*
 * Fills a bottom sheet with two figures of the player's profile, the coach's and the owner's
 * reputation, each with a hint below it.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Clubhouse;

/// <summary>What the league thinks of the coach, and what his owner does.</summary>
public sealed class CareerModeInfoDialog : GameBottomSheet
{
    /// <summary>
    /// Title and content are built anew on each call, before the inherited Show() opens the sheet,
    /// so the figures are those of that moment and don't follow later changes.
    /// </summary>
    public void Show(PlayerProfile player)
    {
        Title = GetString("office_reputation");
        Content = new StackPanel
        {
            Spacing = 4,
            Children =
            {
                new TextBlock { Text = GetString("career_mode_coach_reputation_title", player.CoachReputation), Classes = { "panel-title" } },
                new TextBlock { Text = GetString("career_mode_coach_reputation_hint"), Classes = { "body", "second" } },
                new TextBlock { Text = GetString("career_mode_owner_reputation_title", player.OwnerReputation), Classes = { "panel-title" }, Margin = new Avalonia.Thickness(0, 16, 0, 0) },
                new TextBlock { Text = GetString("career_mode_owner_reputation_hint"), Classes = { "body", "second" } },
            },
        };
        Show();
    }
}
