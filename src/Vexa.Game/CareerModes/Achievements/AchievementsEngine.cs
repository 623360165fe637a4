namespace Vexa.Game.CareerModes;

/// <summary>Unlocks achievements, which outlive the careers they were won in.</summary>
[NotBuiltYet]
public sealed class AchievementsEngine
{
    public static AchievementsEngine GetInstance() => GameWorld.Current.Single<AchievementsEngine>();

    public Achievements Achievements => GameAssets.Get<Achievements>();

    /// <summary>Answers whether this call unlocked it.</summary>
    public bool UnlockAchievement(Season season, int achievementIndex, bool save) => false;

    public void SaveAchievements()
    {
    }
}
