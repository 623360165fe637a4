namespace Vexa.Game.League;

/// <summary>What the titles of a coach's player earn the coach across his careers.</summary>
public static class PlayerHonours
{
    /// <summary>How often a player must have won a title for an achievement.</summary>
    private static readonly (int Title, int Count, int Achievement)[] Achievements =
    [
        (BasketballPlayer.TITLE_MVP, 1, 4),
        (BasketballPlayer.TITLE_MVP, 2, 5),
        (BasketballPlayer.TITLE_MVP, 5, 6),
        (BasketballPlayer.TITLE_MVP, 10, 7),
        (BasketballPlayer.TITLE_DEFENDER_YEAR, 1, 15),
        (BasketballPlayer.TITLE_DUNK_SHOW, 1, 16),
        (BasketballPlayer.TITLE_LONG_RANGE_SHOW, 1, 17),
        (BasketballPlayer.TITLE_SIXTH_MAN, 1, 18),
        (BasketballPlayer.TITLE_ALL_STAR, 5, 19),
        (BasketballPlayer.TITLE_ALL_STAR, 10, 20),
        (BasketballPlayer.TITLE_ALL_STAR, 15, 21),
    ];

    /// <summary>One at a time: the next one waits until the player is looked at again.</summary>
    public static void Claim(BasketballSeason season, BasketballPlayer player)
    {
        AchievementsEngine engine = AchievementsEngine.GetInstance();
        if (Achievements.Any(entry => player.CountTitles(entry.Title) >= entry.Count
            && engine.UnlockAchievement(season, entry.Achievement, false)))
        {
            engine.SaveAchievements();
        }
    }
}
