/*
 * Gives each kind of wish its icon, for the list of wishes and for the place; whatever isn't named
 * gets the music icon.
 */
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

internal static class WishIcons
{
    public static MaterialIconKind GetIcon(this VisitorWish wish) => wish.Kind switch
    {
        VisitorWish.Need.Food => MaterialIconKind.SilverwareForkKnife,
        VisitorWish.Need.Memorabilia => MaterialIconKind.ShoppingOutline,
        VisitorWish.Need.Decorations => MaterialIconKind.Pillar,
        _ => MaterialIconKind.Music,
    };
}
