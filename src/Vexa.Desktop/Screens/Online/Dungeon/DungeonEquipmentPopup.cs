/*
 * Lets a player choose one item from two shelves, shoes first and then things for a single run.
 * Add builds each shelf and ties every cell to Answer, so a click completes the task from Show
 * with that item.
 */
using Avalonia.Controls;
using Avalonia.Input;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Shoes, and things for one run, of which a player takes one along.</summary>
public sealed class DungeonEquipmentPopup : QuestionPopup<DungeonItem?>
{
    private const double MostHeight = 460;

    private readonly StackPanel shelves = new() { Spacing = 16 };

    /// <param name="player">For whom it is.</param>
    /// <param name="shoes">Those that nobody else wears.</param>
    /// <param name="things">As often as they are left.</param>
    public DungeonEquipmentPopup(CompactPlayer player, IReadOnlyList<DungeonItem> shoes, IReadOnlyList<DungeonItem> things)
        : base(null)
    {
        Title = GetString("mp_dungeon_wear_title", player.Name);
        // Fixed at the width of four cells, 4 * 186 + 60 = 804, however few there are.
        DialogWidth = 4 * (DungeonItemBonusCell.CellWidth + 10) + 60;
        // Lets the arrow keys move the focus between cells, across both shelves.
        XYFocus.SetNavigationModes(shelves, XYFocusNavigationModes.Keyboard);
        Add("mp_dungeon_shop_shoes", shoes);
        Add("mp_dungeon_wear_once", things);
        // Asked after both calls of Add: an empty list leaves no shelf, so the empty state appears
        // only when both lists are empty.
        Content = shelves.Children.Count > 0
            ? new ScrollViewer { Content = shelves, MaxHeight = MostHeight }
            : new EmptyState { Icon = Material.Icons.MaterialIconKind.ShoeSneaker, Text = GetString("mp_dungeon_wear_none") };
        AddButton(GetString("cancel"));
    }

    public new Task<DungeonItem?> Show() => Ask();

    private void Add(string title, IReadOnlyList<DungeonItem> items)
    {
        if (items.Count == 0)
        {
            return;
        }

        WrapPanel shelf = new() { ItemSpacing = 10, LineSpacing = 10 };
        foreach (DungeonItem item in items)
        {
            DungeonItemBonusCell cell = new(item);
            // Each pass of the loop has its own item, so every cell answers with the one it shows.
            cell.Click += (_, _) => Answer(item);
            shelf.Children.Add(cell);
        }

        shelves.Children.Add(new StackPanel { Spacing = 8, Children = { new TextBlock { Classes = { "panel-title" }, Text = GetString(title) }, shelf } });
    }
}
