/*
 * Holds the list of achievements that AchievementsEngine searches by milestone and filters down to
 * those on offer.
 */
namespace Vexa.Game.CareerModes;

public sealed class Achievements
{
    /// <summary>Names of pictures, by category.</summary>
    public string[] CategoryIcons { get; init; } = [];

    public List<Achievement> ListAchievements { get; init; } = [];

    public Achievement? GetAchievementById(string id) => ListAchievements.Find(achievement => achievement.Id == id);
}
