namespace Vexa.Game.Basketball;

/// <summary>What a season earns the player beyond his career. Claimed once, when he first sees how it ended.</summary>
public static class SeasonHonours
{
    private static readonly (int Titles, Milestone Milestone)[] TitleSteps = [(1, Milestone.Titles1), (2, Milestone.Titles2), (3, Milestone.Titles3), (10, Milestone.Titles10), (100, Milestone.Titles100)];

    public static void Claim(BasketballSeason season, BasketballTeam coachTeam, SeasonSummary summary)
    {
        DataContainer container = DataContainer.Instance;
        if (container.GetPlayer() is not { } player || player.LastHonouredSeason == player.SeasonsCount)
        {
            return;
        }

        CareerStep.Do(() =>
        {
            player.LastHonouredSeason = player.SeasonsCount;
            container.SavePlayer(player);
            if (summary.IsChampion)
            {
                UnlockTitleAchievement(season, player, coachTeam);
            }
        });
        PostScore(season, summary.Score);
    }

    /// <summary>A title unlocks one achievement at most: the first that is still locked and that he has won enough for with this team.</summary>
    private static void UnlockTitleAchievement(BasketballSeason season, PlayerProfile player, BasketballTeam coachTeam)
    {
        AchievementsEngine achievements = AchievementsEngine.GetInstance();
        int titles = CoachsRecord.CountTitles(player, coachTeam.Id);
        _ = TitleSteps.Any(step => titles >= step.Titles && achievements.UnlockAchievement(season, step.Milestone, true));
    }

    private static void PostScore(BasketballSeason season, int score)
    {
        if (!CareerGates.CanPostOnLeaderboards(season) || !DataContainer.Instance.GetGameSettingsSync().HasEnabledLeaderboards)
        {
            return;
        }

        if (season.Mode.FollowsOnePlayer)
        {
            BackendAccount.Instance.PostMyPlayerScoreOnLeaderboard(MyPlayerEngine.GetInstance().GetCareerScore(season));
        }
        else
        {
            string suffix = season.Mode.IsCollege ? "_college" : season.IsExtremeMode() ? "_extreme" : season.IsHardMode() ? "_hard" : "";
            BackendAccount.Instance.PostSeasonScoreOnLeaderboard(score, suffix);
        }
    }
}
