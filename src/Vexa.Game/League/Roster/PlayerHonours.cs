namespace Vexa.Game.League;

/// <summary>What the titles of a coach's player earn the coach across his careers.</summary>
public static class PlayerHonours
{
    /// <summary>How often a player must have won a title for an achievement.</summary>
    private static readonly (int Title, int Count, Milestone Milestone)[] Achievements =
    [
        (BasketballPlayer.TITLE_MVP, 1, Milestone.Mvp1),
        (BasketballPlayer.TITLE_MVP, 2, Milestone.Mvp2),
        (BasketballPlayer.TITLE_MVP, 5, Milestone.Mvp5),
        (BasketballPlayer.TITLE_MVP, 10, Milestone.Mvp10),
        (BasketballPlayer.TITLE_DEFENDER_YEAR, 1, Milestone.BestDefender),
        (BasketballPlayer.TITLE_DUNK_SHOW, 1, Milestone.DunkContest),
        (BasketballPlayer.TITLE_LONG_RANGE_SHOW, 1, Milestone.ThreePointContest),
        (BasketballPlayer.TITLE_SIXTH_MAN, 1, Milestone.SixthPlayer),
        (BasketballPlayer.TITLE_ALL_STAR, 5, Milestone.AllStar5),
        (BasketballPlayer.TITLE_ALL_STAR, 10, Milestone.AllStar10),
        (BasketballPlayer.TITLE_ALL_STAR, 15, Milestone.AllStar15),
    ];

    /// <summary>One at a time: the next one waits until the player is looked at again.</summary>
    public static void Claim(BasketballSeason season, BasketballPlayer player)
    {
        AchievementsEngine engine = AchievementsEngine.GetInstance();
        if (Achievements.Any(entry => player.CountTitles(entry.Title) >= entry.Count
            && engine.UnlockAchievement(season, entry.Milestone, false)))
        {
            engine.SaveAchievements();
        }
    }
}
