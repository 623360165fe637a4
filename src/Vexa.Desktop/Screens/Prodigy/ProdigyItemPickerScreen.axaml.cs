/*
 * Shows what the prodigy owns as gear cells, through which he puts things on and takes them off.
 * OnNavigateTo leaves again when there is no character; otherwise Refresh builds the cells. A
 * cell's button goes through Change, which runs the engine call and then Refresh, so that order,
 * labels and actions follow what he wears now.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>All that the prodigy has to wear hangs in the hall; what he wears hangs first.</summary>
public sealed partial class ProdigyItemPickerScreen : ProdigyAbstractScreen
{
    private const string Hook = "home.hook";

    public ProdigyItemPickerScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_PRODIGY_ITEM_PICKER";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (Character is null)
        {
            Finish(true);
            return;
        }

        Refresh();
    }

    private void Refresh()
    {
        if (Character is not { } prodigy)
        {
            return;
        }

        Hooks.Children.Clear();
        // True sorts above false, so worn items come first, and the stable sort keeps the owned
        // order within both groups. OfType drops an id for which the lookup gives null.
        Hooks.Children.AddRange(prodigy.ListOwnedItemsId
            .OrderByDescending(prodigy.ListEquippedItems.Contains)
            .Select(Metadata.GetEquipmentById)
            .OfType<ProdigyEquipment>()
            .Select(item => CreateCell(prodigy, item)));
    }

    private GearCell CreateCell(ProdigyCharacter prodigy, ProdigyEquipment item)
    {
        if (prodigy.ListEquippedItems.Contains(item.Id))
        {
            return new GearCell(item, Hook, GetString("prodigy_item_unequip"), () => Change(() => Engine.TakeOff(prodigy, item)), GetString("prodigy_item_worn"));
        }

        // Worn items have returned above, so this asks about items he could still put on. When the
        // engine says no, the cell gets null for its action and a note with the reason.
        return Engine.CanEquip(prodigy, item)
            ? new GearCell(item, Hook, GetString("prodigy_item_equip"), () => Change(() => Engine.EquipItem(prodigy, item)))
            : new GearCell(item, Hook, GetString("prodigy_item_equip"), null, GetString("prodigy_item_too_many"));
    }

    private void Change(Action change)
    {
        change();
        Refresh();
    }

    private void OnShopClick(object? sender, RoutedEventArgs e) => NavigateToScreen<ProdigyShopScreen>();
}
