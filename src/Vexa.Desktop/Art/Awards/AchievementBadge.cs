namespace Vexa.Desktop.Art;

/// <summary>The badge of an achievement: in the colours of its category, and in a frame that tells how rare it is.</summary>
public static class AchievementBadge
{
    public static Picture Of(Achievement achievement) => new EmblemPicture(
        EmblemDesign.Of(GameAssets.Get<Achievements>().CategoryIcons[(int)achievement.Category]) with
        {
            Motif = achievement.Motif,
            Frame = SkillBadge.GetFrame((int)achievement.Difficulty),
            Field = achievement.Difficulty >= Achievement.AchievementDifficulty.Epic ? "burst" : "plain",
        });
}
