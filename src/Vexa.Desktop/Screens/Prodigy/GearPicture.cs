/*
 * Picks the drawing by the type of the item and hands it the item's two colours; any type but
 * sleeve and headband is drawn as a shoe.
 */
using EquipmentType = Vexa.Game.LifeSim.ProdigyEquipment.EquipmentType;

namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>What a piece of gear looks like.</summary>
internal static class GearPicture
{
    public static Picture Of(ProdigyEquipment item) => new ScenePicture(
        item.Type switch
        {
            EquipmentType.SLEEVE => "gear.sleeve",
            EquipmentType.HEADBAND => "gear.headband",
            _ => "gear.shoe",
        },
        TeamUiUtils.ToColor(item.ItemColor),
        TeamUiUtils.ToColor(item.DecorationColor));
}
