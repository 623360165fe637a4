/*
 * Gives dungeon items their picture and their rarity's name and colour. Nothing is stored for the
 * looks: the item's id, together with the name of a part, picks the shoe model and each hue, while
 * other things get a scene by their bonus type.
 */
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>How the things of a dungeon look. Their colours follow from their ids.</summary>
internal static class DungeonThings
{
    /// <summary>
    /// Twelve steps of 30 degrees go once round the colour circle; a pick of 3 gives a hue of 90.
    /// </summary>
    private const int Hues = 12;
    private const int DegreesPerHue = 30;

    public static Picture GetPicture(DungeonItem item)
    {
        Color first = GetColor(item.Id, "first"), second = GetColor(item.Id, "second");
        return DungeonShop.IsShoe(item)
            ? new ShoePicture(
                ShoePicture.Models[KeyedChoice.Pick(item.Id, "model", ShoePicture.Models.Count)],
                new ShoeColors(Tones.Paper, first, second, GetColor(item.Id, "toe"), Tones.Paper, second))
            : new ScenePicture(GetScene(item.Type), first, second);
    }

    /// <summary>
    /// The rarity's number is the index, so the translated names must keep the order of the enum.
    /// </summary>
    public static string GetRarityName(DungeonItem item) => TranslationService.Instance.GetStringArray("my_player_item_rarities")[(int)item.Rarity];

    public static string GetRarityColor(DungeonItem item) => $"rarity-{(int)item.Rarity}";

    private static string GetScene(DungeonItem.BonusType type) => type switch
    {
        DungeonItem.BonusType.Shooting3 => "loot.spyglass",
        DungeonItem.BonusType.Rebounds => "loot.glue",
        DungeonItem.BonusType.Passing => "loot.plane",
        DungeonItem.BonusType.Defense => "loot.umbrella",
        DungeonItem.BonusType.GameModifier => "loot.whistle",
        _ => "loot.sock",
    };

    /// <summary>
    /// Saturation and lightness are fixed and only the hue varies, so that colours match in
    /// strength.
    /// </summary>
    private static Color GetColor(string id, string part) => new HslColor(1, KeyedChoice.Pick(id, part, Hues) * DegreesPerHue, 0.62, 0.52).ToRgb();
}
