/*
 * Lays out a badge, a name and a level bar in a row, all filled in by the constructor. The values
 * are read once, so a changed level needs a new line.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;

namespace Vexa.Desktop.Screens.Skills;

/// <summary>An ability in one line: its badge, its name, and how many of its levels the player has learnt.</summary>
public sealed class AbilityLine : DockPanel
{
    private const double BadgeSize = 34;
    private const double BarWidth = 88;
    private const double BarHeight = 8;

    public AbilityLine(BasketballTeam team, BasketballPlayer player, EpicAbility ability)
    {
        // Below zero when the ability is not learnt; the badge is then drawn locked, at level 0.
        int level = EpicEngine.GetInstance().GetAbilityLevel(player, ability);
        Margin = new(0, 4);
        PictureView badge = new()
        {
            Width = BadgeSize,
            Height = BadgeSize,
            Margin = new(0, 0, 10, 0),
            Source = SkillBadge.Of(ability, Math.Max(level, 0), isLocked: level < 0, team),
        };
        // Levels start at zero, so there is one segment more than MaxLevel. With a MaxLevel of 3,
        // level 0 fills a quarter; the 1.0 keeps the division from dropping the fraction.
        SlantedBar bar = new()
        {
            Segments = ability.MaxLevel + 1,
            Ratio = (level + 1.0) / (ability.MaxLevel + 1),
            Width = BarWidth,
            Height = BarHeight,
            Margin = new(8, 0, 0, 0),
            VerticalAlignment = VerticalAlignment.Center,
            [!SlantedBar.ForegroundProperty] = new DynamicResourceExtension("mark"),
            [!SlantedBar.BackgroundProperty] = new DynamicResourceExtension("s3"),
        };
        // The name has to be added last, because a DockPanel gives its last child the room that
        // the docked ones leave.
        SetDock(badge, Dock.Left);
        SetDock(bar, Dock.Right);
        Children.AddRange([badge, bar, new NameText { Text = ability.Name, Classes = { "small" }, FontWeight = Avalonia.Media.FontWeight.SemiBold, VerticalAlignment = VerticalAlignment.Center }]);
    }
}
