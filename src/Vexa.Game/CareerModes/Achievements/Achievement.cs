namespace Vexa.Game.CareerModes;

public sealed class Achievement
{
    public enum AchievementCategory
    {
        SOLO = 0,
        STORYTELLER = 1,
        MP = 2,
        MY_PLAYER = 3,
    }

    public enum AchievementDifficulty
    {
        Common = 0,
        Uncommon = 1,
        Rare = 2,
        Epic = 3,
        Dravenic = 4,
    }

    /// <summary>Under which it is stored.</summary>
    public string Id { get; init; } = RandomExtension.GenerateShortId();

    public Milestone Milestone { get; init; }
    public string Name { get; init; } = "";
    public string Description { get; init; } = "";
    public AchievementCategory Category { get; init; }
    public AchievementDifficulty Difficulty { get; init; }

    /// <summary>What its badge shows, by the name of the shape.</summary>
    public string Motif { get; init; } = "";

    public float Xp { get; init; }

    /// <summary>Whether the game can award it yet.</summary>
    public bool IsImplemented { get; init; }
}
