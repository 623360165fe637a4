/*
 * Turns the shoes, cars, badges and sponsors of the game's metadata into pictures and lays them
 * out in rows, with the shoes in two sizes.
 */
namespace Vexa.Desktop.Tests.Gallery;

/// <summary>What a franchise player may own or earn: shoes, cars, badges and sponsors.</summary>
public sealed class PossessionsSheet() : ArtSheet(Row(Shoes, 130), Row(Shoes, 40), Row(Cars, 160), Row(Badges, 80), Row(Sponsors, 130))
{
    /// <summary>
    /// Must stay above the other fields: static fields are initialised in the order of the text,
    /// and those below read it.
    /// </summary>
    private static readonly MyPlayerMetadata Data = GameAssets.Get<MyPlayerMetadata>();
    private static readonly Picture[] Shoes = [.. Data.MyPlayerItems.ListItems.Select(ShoePicture.Of)];
    private static readonly Picture[] Cars = [.. Data.ListCars.Select(car => Picture.Find(car.Sprite))];
    private static readonly Picture[] Badges = [.. Data.BadgesCategories.ListCategories.SelectMany(category => category.ListBadges).Select(badge => SkillBadge.Of(badge, isLocked: false, null))];
    private static readonly Picture[] Sponsors = [.. Data.ListSponsors.Select(sponsor => Picture.Find(sponsor.HeaderImage))];
}
