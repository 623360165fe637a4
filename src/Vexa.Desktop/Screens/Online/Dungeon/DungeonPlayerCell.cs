/*
 * Builds one tile of a team overview: a picture of the player in his room with rating, position
 * and name, and a button for his item below it. Everything is put together once in the constructor
 * from the player and item passed in, so a change of either needs a new cell. The two buttons do
 * nothing themselves but raise Opened and Equipped, which the owner handles. GetRating also serves
 * other pages, which keeps a player's rating the same wherever it is shown.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Material.Icons;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A player of the club below the arena, in his room: it leads to his training, the button below it to what he takes along.</summary>
public sealed class DungeonPlayerCell : Grid
{
    /// <summary>Leads past all rooms.</summary>
    private static readonly IBrush Way = new ImmutableSolidColorBrush((uint)DungeonPicture.Brick);

    /// <summary>
    /// Shared by the caption and the item button, so that their edges line up.
    /// </summary>
    private static readonly Thickness Beside = new(20, 0);

    /// <param name="player">One of the ten.</param>
    /// <param name="item">What he takes along; nothing yet.</param>
    public DungeonPlayerCell(CompactPlayer player, DungeonItem? item)
    {
        TranslationService words = TranslationService.Instance;
        (RowDefinitions, RowSpacing) = (new RowDefinitions("*,Auto"), 6);
        AvatarView face = new() { HasGround = false };
        face.SetPlayer(player);
        // The parts are placed by coordinates within this plan; the face, for one, ends at 23 + 95
        // = 118 of the 120 in height.
        PlanPanel room = new() { Plan = new Size(DungeonPicture.RoomWidth, 120) };
        // Added first, so that room and face are painted over it. It runs from -500 to 611, well
        // past the face on both sides, and so reads as a path going on beyond this cell.
        room.Add(new Border { Background = Way }, new Rect(-500, DungeonPicture.WayTop, 1111, DungeonPicture.WayHeight));
        room.Add(new SceneView { Scene = "cave.room" }, new Rect(0, 0, DungeonPicture.RoomWidth, DungeonPicture.RoomHeight));
        room.Add(face, new Rect(8, 23, 95, 95));
        string rating = Figures.Whole(GetRating(player)), position = words.GetStringArray("player_positions_acronyms")[player.Position];
        Button open = new()
        {
            Name = "Player" + player.Id,
            Classes = { "drawn" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            Content = new DockPanel
            {
                VerticalSpacing = 4,
                Children =
                {
                    new DockPanel
                    {
                        // Docked to the bottom and listed before the room, since the last child of
                        // a DockPanel fills what is left. Within this row the name comes last for
                        // the same reason and gets the width between position and rating.
                        [DockPanel.DockProperty] = Dock.Bottom,
                        Margin = Beside,
                        HorizontalSpacing = 6,
                        Children =
                        {
                            new TextBlock { Classes = { "body", "strong" }, Text = rating, [DockPanel.DockProperty] = Dock.Right },
                            new TextBlock { Classes = { "caption" }, Text = position, VerticalAlignment = VerticalAlignment.Center, [DockPanel.DockProperty] = Dock.Left },
                            new NameText { Text = player.Name, FontWeight = FontWeight.SemiBold },
                        },
                    },
                    room,
                },
            },
        };
        // The content is a panel rather than a text, so a screen reader needs the name spelled
        // out.
        AutomationProperties.SetName(open, $"{player.Name}, {position}, {rating}");
        open.Click += (_, _) => Opened?.Invoke();
        Button wear = CreateWearButton(player, item, words);
        wear.Click += (_, _) => Equipped?.Invoke();
        // Only the item button needs a row; the other one stays in row 0 by default.
        SetRow(wear, 1);
        Children.AddRange([open, wear]);
    }

    /// <summary>The coach wants to train him.</summary>
    public event Action? Opened;

    /// <summary>The coach wants to give him something, or to take it back.</summary>
    public event Action? Equipped;

    /// <summary>
    /// Math.Round takes halves to the even neighbour: 72.5 becomes 72, and 73.5 becomes 74.
    /// </summary>
    public static int GetRating(CompactPlayer player) => (int)Math.Round(DungeonSchool.GetAverage(player));

    /// <summary>
    /// Shows a plus and an invitation while there is no item; otherwise the item's picture and
    /// name, with its effects in the tooltip.
    /// </summary>
    private static Button CreateWearButton(CompactPlayer player, DungeonItem? item, TranslationService words)
    {
        Button wear = new() { Name = "Equip" + player.Id, Classes = { "small", "over-map" }, HorizontalAlignment = HorizontalAlignment.Stretch, Margin = Beside, Padding = new Thickness(8, 0) };
        NameText name = new() { Text = item?.Name ?? words.GetString("mp_dungeon_wear"), FontSize = 12, VerticalAlignment = VerticalAlignment.Center };
        DockPanel line = new() { HorizontalSpacing = 6 };
        if (item is null)
        {
            line.Children.Add(new Icon { Kind = MaterialIconKind.Plus, Size = 16 });
        }
        else
        {
            // Bound to the resource rather than set to a fixed brush, so the colour follows when
            // the theme's resource changes.
            name[!TextBlock.ForegroundProperty] = new DynamicResourceExtension(DungeonThings.GetRarityColor(item));
            line.Children.Add(new PictureView { Source = DungeonThings.GetPicture(item), Height = 18, Width = 26 });
            ToolTip.SetTip(wear, $"{item.Name}\n{item.GetEffectsLabel(words)}");
        }

        // Added after the icon or picture, so that as the last child it fills the rest of the
        // line.
        line.Children.Add(name);
        wear.Content = line;
        AutomationProperties.SetName(wear, $"{player.Name}, {name.Text}");
        return wear;
    }
}
