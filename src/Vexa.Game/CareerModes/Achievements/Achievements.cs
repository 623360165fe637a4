namespace Vexa.Game.CareerModes;

/// <summary>Every achievement, at the index by which the game awards it.</summary>
public sealed class Achievements
{
    /// <summary>Names of pictures, by category.</summary>
    public string[] CategoryIcons { get; init; } = [];

    public List<Achievement> ListAchievements { get; init; } = [];

    public Achievement? GetAchievementById(string id) => ListAchievements.Find(achievement => achievement.Id == id);
}
