/*
 * Builds a framed portrait once, in the constructor, from nested borders: gold outside, brown
 * within, and inside them the face above its name plate. A legend of null gives the default avatar
 * and no plate.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Shop;

/// <summary>The portrait of a legend in a golden frame, with the name on its plate. Whose name nobody knows yet is a silhouette.</summary>
public sealed class LegendFrame : Border
{
    public LegendFrame(BasketballPlayer? legend, SportsTeam team)
    {
        BorderThickness = new Thickness(8);
        // Two stops share the place 0.56, so the gold doesn't fade but changes at a sharp edge a
        // little right of the middle.
        BorderBrush = new LinearGradientBrush
        {
            StartPoint = new RelativePoint(0, 0, RelativeUnit.Relative),
            EndPoint = new RelativePoint(1, 0, RelativeUnit.Relative),
            GradientStops = { new(Color.Parse("#E8B944"), 0), new(Color.Parse("#E8B944"), 0.56), new(Color.Parse("#B98F2C"), 0.56), new(Color.Parse("#B98F2C"), 1) },
        };
        AvatarView face = new() { CornerRadius = default, Covers = true };
        if (legend is null)
        {
            face.SetDefaultAvatar();
        }
        else
        {
            face.SetPlayer(legend, team);
        }

        // A hidden plate takes no room, so the silhouette fills the whole frame.
        Border plate = new()
        {
            Background = new SolidColorBrush(Tones.Paper),
            Padding = new Thickness(4, 3),
            IsVisible = legend is not null,
            Child = new NameText { Text = legend?.Name, Foreground = Brushes.Black, FontSize = 12, FontWeight = FontWeight.Bold, TextAlignment = TextAlignment.Center },
        };
        DockPanel.SetDock(plate, Dock.Bottom);
        // The order of the children counts: the plate takes the bottom edge first, and the face,
        // being last, fills what is left.
        Child = new Border { BorderBrush = new SolidColorBrush(Color.Parse("#5B3A1E")), BorderThickness = new Thickness(4), Child = new DockPanel { Children = { plate, face } } };
    }
}
