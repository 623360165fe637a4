using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Something that people come to the arena for.</summary>
/// <param name="Level">How much of it they find, in percent; more than 100 when there is more than they want.</param>
public sealed record VisitorWish(string Label, MaterialIconKind Icon, int Level)
{
    public bool IsMissed => Level < StadiumPopulationMetadata.Enough;

    public static IReadOnlyList<VisitorWish> List(Stadium stadium, StadiumPopulationMetadata tourists) =>
    [
        new("stadium_wish_food", MaterialIconKind.SilverwareForkKnife, tourists.GetFoodNeedLevel(stadium)),
        new("stadium_wish_shops", MaterialIconKind.ShoppingOutline, tourists.GetShopNeedLevel(stadium)),
        new("stadium_wish_sights", MaterialIconKind.Pillar, tourists.GetMonumentsNeedLevel(stadium)),
        new("stadium_wish_events", MaterialIconKind.Music, stadium.Tourists.EventNeed),
    ];
}
