namespace Vexa.Game.CareerModes;

/// <summary>
/// The player's achievements, which outlive the careers they were won in. Whoever sees a milestone asks to unlock it; of several milestones
/// in a row he asks for the next one only, so that each gets its own moment.
/// </summary>
public sealed class AchievementsEngine : IPlayerKeeper
{
    private const string PrefsUnlockedAchievements = "PREFS_UNLOCKED_ACHIEVEMENTS";
    private const string PrefsXp = "PREFS_XP";

    private List<string>? listUnlockedAchievements;

    public static string[] Keys => [PrefsUnlockedAchievements, PrefsXp];

    /// <summary>Unlocked since the game was started, and not shown yet.</summary>
    public List<string> ListAchievementsToUnlock { get; } = [];

    public Achievements Achievements => GameAssets.Get<Achievements>();

    private static IDataSaver Saver => DataContainer.Instance.DataSaver;

    public static AchievementsEngine GetInstance() => GameWorld.Current.PlayerSingle<AchievementsEngine>();

    /// <summary>The ids, in the order in which they were unlocked.</summary>
    public List<string> GetListUnlockedAchievements() => listUnlockedAchievements ??= Saver.Load<List<string>>(PrefsUnlockedAchievements, false) ?? [];

    /// <summary>What can be won in this game, and what was won.</summary>
    public List<Achievement> ListOffered() => Achievements.ListAchievements.FindAll(achievement => achievement.IsImplemented || HasUnlockedAchievement(achievement.Id));

    /// <summary>Only careers under equal terms count. A franchise player has achievements of his own.</summary>
    public static bool CanUnlockAchievementsInSave(Season season, Achievement? achievement = null)
    {
        SeasonConfig config = season.GetSeasonConfig();
        return string.IsNullOrEmpty(config.ScenarioId)
            && config is { IsModdedConfig: false, CanPlayMpMode: true, IsGodMode: false }
            && (season.Mode.FollowsOnePlayer ? achievement?.Category == Achievement.AchievementCategory.MY_PLAYER : !season.Mode.IsSpecial);
    }

    /// <summary>Answers whether this call unlocked it.</summary>
    public bool UnlockAchievement(Season season, Milestone milestone, bool save)
    {
        if (Achievements.ListAchievements.Find(achievement => achievement.Milestone == milestone) is not { } achievement
            || !CanUnlockAchievementsInSave(season, achievement)
            || HasUnlockedAchievement(achievement.Id))
        {
            return false;
        }

        GetListUnlockedAchievements().Add(achievement.Id);
        ListAchievementsToUnlock.Add(achievement.Id);
        if (save)
        {
            SaveAchievements();
        }

        return true;
    }

    public void SaveAchievements() => Saver.Save(PrefsUnlockedAchievements, GetListUnlockedAchievements(), false);

    public bool HasUnlockedAchievement(string achievementId) => GetListUnlockedAchievements().Contains(achievementId);

    public int GetPlayerXp() => Math.Max(1, Saver.Load<int>(PrefsXp, false));

    public void AddPlayerXp(int xp) => Saver.Save(PrefsXp, GetPlayerXp() + xp, false);
}
