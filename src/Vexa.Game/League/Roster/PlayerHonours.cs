namespace Vexa.Game.League;

/// <summary>What the titles of his players, and the rings that he won with them, earn a coach across his careers.</summary>
public static class PlayerHonours
{
    private const int RingsForBothHands = 10;

    /// <summary>How often a player must have won a title for an achievement.</summary>
    private static readonly (int Title, int Count, Milestone Milestone)[] Achievements =
    [
        (BasketballPlayer.TitleMvp, 1, Milestone.Mvp1),
        (BasketballPlayer.TitleMvp, 2, Milestone.Mvp2),
        (BasketballPlayer.TitleMvp, 5, Milestone.Mvp5),
        (BasketballPlayer.TitleMvp, 10, Milestone.Mvp10),
        (BasketballPlayer.TitleDefenderYear, 1, Milestone.BestDefender),
        (BasketballPlayer.TitleDunkShow, 1, Milestone.DunkContest),
        (BasketballPlayer.TitleLongRangeShow, 1, Milestone.ThreePointContest),
        (BasketballPlayer.TitleSixthMan, 1, Milestone.SixthPlayer),
        (BasketballPlayer.TitleAllStar, 5, Milestone.AllStar5),
        (BasketballPlayer.TitleAllStar, 10, Milestone.AllStar10),
        (BasketballPlayer.TitleAllStar, 15, Milestone.AllStar15),
    ];

    /// <summary>One at a time: the next one waits until the coach comes by again.</summary>
    public static void Claim(BasketballSeason season, BasketballTeam coachTeam)
    {
        AchievementsEngine engine = AchievementsEngine.GetInstance();
        if (Achievements.Any(entry => coachTeam.ListPlayers.Exists(player => player.CountTitles(entry.Title) >= entry.Count)
                && engine.UnlockAchievement(season, entry.Milestone, false))
            || (coachTeam.ListCollectedRings.Count >= RingsForBothHands && engine.UnlockAchievement(season, Milestone.Rings10, false)))
        {
            engine.SaveAchievements();
        }
    }
}
