/*
 * Shows one waiting legend as a small card, with the face at the left and name, position and
 * rating beside it. It is built once and not updated; ShopScreen makes new cards on each refresh.
 */
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Shop;

/// <summary>A legend in the line; the next one stands in the light.</summary>
public sealed class QueueCell : Border
{
    public QueueCell(BasketballPlayer legend, SportsTeam team, bool isNext)
    {
        Classes.Add("legend");
        // Only a style class tells the next legend from the others, so the look of it belongs to
        // the styles.
        Classes.Set("next", isNext);
        AvatarView face = new() { Width = 52, Height = 52 };
        face.SetPlayer(legend, team);
        StackPanel words = new()
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new NameText { Text = legend.Name, FontWeight = Avalonia.Media.FontWeight.Bold, Classes = { "small" } },
                new StackPanel
                {
                    Orientation = Orientation.Horizontal,
                    Spacing = 6,
                    Opacity = 0.8,
                    Children = { new PositionName { Position = legend.Position, FontSize = 12 }, new TextBlock { Text = legend.GetFormattedRating(), FontSize = 12 } },
                },
            },
        };
        Grid.SetColumn(words, 1);
        // The face takes the width it needs in the first column, the words get the rest.
        Child = new Grid { ColumnDefinitions = new ColumnDefinitions("Auto,*"), ColumnSpacing = 8, Children = { face, words } };
    }

    /// <summary>
    /// Lets the styles written for Border apply to this type too.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Border);
}
