/*
 * Holds the badge categories and finds a badge by its id across them, null when there is no match.
 */
namespace Vexa.Game.CareerModes;

/// <summary>All badges of the franchise player.</summary>
public sealed class MyPlayerBadgesCategories
{
    public List<MyPlayerBadgesCategory> ListCategories { get; init; } = [];

    public MyPlayerBadge? GetBadgeById(string? id) => ListCategories.SelectMany(category => category.ListBadges).FirstOrDefault(badge => badge.Id == id);
}
