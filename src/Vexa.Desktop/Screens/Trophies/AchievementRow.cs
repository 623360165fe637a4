using Category = Vexa.Game.CareerModes.Achievement.AchievementCategory;

namespace Vexa.Desktop.Screens.Trophies;

/// <summary>An achievement, won or still to be won.</summary>
/// <param name="Rarity">From 0, common, to 4.</param>
public sealed record AchievementRow(string Id, string Name, string Description, Picture Badge, int Rarity, Category Category, bool IsUnlocked) : ListRow<AchievementCell>
{
    private const float LockedLight = 0.6f;

    public override bool CanBeOpened => IsUnlocked;

    /// <summary>What it takes has to be read long before it is won; only the badge is faint until then.</summary>
    public double BadgeOpacity => IsUnlocked ? 1 : 0.62;

    /// <summary>By category, the easiest first.</summary>
    public static List<AchievementRow> List()
    {
        AchievementsEngine engine = AchievementsEngine.GetInstance();
        return
        [
            .. engine.ListOffered()
                .OrderBy(achievement => achievement.Category)
                .ThenBy(achievement => achievement.Difficulty)
                .Select(achievement => Of(achievement, engine)),
        ];
    }

    /// <summary>Those that were won, the latest first.</summary>
    public static List<AchievementRow> ListLatest(List<AchievementRow> rows) =>
        [.. AchievementsEngine.GetInstance().GetListUnlockedAchievements().AsEnumerable().Reverse().Select(id => rows.Find(row => row.Id == id)).OfType<AchievementRow>()];

    private static AchievementRow Of(Achievement achievement, AchievementsEngine engine)
    {
        bool isUnlocked = engine.HasUnlockedAchievement(achievement.Id);
        Picture badge = AchievementBadge.Of(achievement);
        return new AchievementRow(
            achievement.Id,
            achievement.Name,
            achievement.Description,
            isUnlocked ? badge : new UnlitPicture(badge, LockedLight),
            (int)achievement.Difficulty,
            achievement.Category,
            isUnlocked);
    }
}
