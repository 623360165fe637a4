/*
 * Shows a DungeonLoot with three items that the engine finds by id, once GoDown has prepared the
 * sample dungeon.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>Three chests of which one may be emptied.</summary>
public sealed class DungeonLootPage : UserControl
{
    public DungeonLootPage()
    {
        SampleDungeon.GoDown();
        DungeonLoot loot = new() { Height = 900 };
        Content = loot;
        loot.Show([.. new[] { "thing_29", "thing_18", "thing_34" }.Select(DungeonEngine.GetInstance().GetItemById)], "Room 26 of 50");
    }
}
