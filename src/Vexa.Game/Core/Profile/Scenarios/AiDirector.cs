namespace Vexa.Game.Core;

/// <summary>The dynamic difficulty: the league rises and falls with the coach's results.</summary>
public static class AiDirector
{
    private const int FirstDay = 6;
    private const double WinsForHard = 0.55;
    private const double WinsForChampion = 0.6;
    private const double WinsForExtreme = 0.9;
    private const double WinsForRegular = 0.45;

    /// <summary>
    /// The playoffs are left to the better team, as on regular: a league that brings everybody to as many wins as losses would let nobody win a
    /// title.
    /// </summary>
    public static bool IsResting(Season season) => season.GetSeasonConfig().IsDynamicDifficultyOn && season.IsInPlayoffs && !season.Mode.HasTiers;

    public static void OnSeasonDayEnded(Season season, string coachTeamId)
    {
        if (season is not BasketballSeason league)
        {
            return;
        }

        bool isFollowingStreak = season.GetSeasonConfig().IsUsingDdaV2;
        if (isFollowingStreak)
        {
            // The coach may have changed his mind: what his record had set would stay for ever.
            league.ChangeToRegularDifficulty();
        }

        if (season.IsPreseason || season.IsInPlayoffs || season.CurrentDay < FirstDay || season.GetTodaysGame(coachTeamId) is null)
        {
            return;
        }

        if (isFollowingStreak)
        {
            bool isWinning = season.GetTeamById<SportsTeam>(coachTeamId)?.Streak.Contains('W') == true;
            league.ChangeDdaLevel(isWinning ? 1 : -1);
        }
        else
        {
            ChangeDifficulty(league, GetWinFraction(season, coachTeamId));
        }
    }

    /// <summary>By chance, and less likely the more the coach's team has won.</summary>
    public static bool CanReceivePayrollBonus(Season season, string coachTeamId)
    {
        double chance = 100 - 100 * GetWinFraction(season, coachTeamId);
        if (season.PlayoffsChampionTeamId == coachTeamId)
        {
            chance /= 2;
        }

        return chance > RandomExtension.RollD100();
    }

    private static void ChangeDifficulty(BasketballSeason league, double wins)
    {
        if (wins < WinsForRegular)
        {
            league.ChangeToRegularDifficulty();
        }

        if (wins > WinsForHard)
        {
            league.ChangeToHardDifficulty();
        }

        if (wins > WinsForChampion)
        {
            league.ChangeToChampionDifficulty();
        }

        if (wins > WinsForExtreme)
        {
            league.ChangeToExtremeDifficulty();
        }
    }

    private static double GetWinFraction(Season season, string coachTeamId) =>
        season.GetTeamStatsById<SportsTeamStats>(coachTeamId)?.GetTotalSeasonWinPercentage() ?? 0;
}
