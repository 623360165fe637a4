/*
 * Shows the items handed to it as cells to look at, or an empty state when there are none.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What was found during a run. It helps without being asked.</summary>
public sealed class DungeonBagPopup : GamePopup
{
    private const double MostHeight = 460;

    public DungeonBagPopup(IReadOnlyList<DungeonItem> items)
    {
        Title = GetString("mp_dungeon_items_title");
        if (items.Count == 0)
        {
            Content = new EmptyState { Icon = Material.Icons.MaterialIconKind.BagPersonalOutline, Text = GetString("mp_dungeon_items_none") };
        }
        else
        {
            // Wide enough for up to four cells side by side, with 10 for each gap and 60 for the
            // edges: two items give 432, four or more give 804, and further ones wrap.
            DialogWidth = Math.Min(items.Count, 4) * (DungeonItemBonusCell.CellWidth + 10) + 60;
            WrapPanel bag = new() { ItemSpacing = 10, LineSpacing = 10 };
            // The cells are buttons, but here they have nothing to do, so neither pointer nor
            // keyboard may reach them.
            bag.Children.AddRange(items.Select(item => new DungeonItemBonusCell(item) { IsHitTestVisible = false, Focusable = false }));
            Content = new ScrollViewer { Content = bag, MaxHeight = MostHeight };
        }

        AddButton(GetString("close"), isMain: true);
    }
}
