/*
 * Advances a season by closing its days one after another through DayClosing, and offers a few
 * shortcuts such as extra training points or another club. The advance methods work out a number
 * of days and leave the limits to AdvanceXDays, while SkipPlayoffs goes on until the season is
 * complete. Both loops stop at the first day that fails and return its result.
 */
namespace Vexa.Game.Core;

/// <summary>Moves a career forward quickly: for developers, and for the jam mode's time travel.</summary>
public static class DevMenu
{
    private const int TrainingPointsGift = 500;
    private const int DaysAtOnce = 10;

    public static Task<CareerStepResult> OnAdvanceToPlayoffsClick(BasketballSeason season) => AdvanceXDays(season, season.DaysInSeason);

    /// <summary>
    /// Once the draft day is reached or past, the number is zero or negative, so no day is closed
    /// and the result is Done.
    /// </summary>
    public static Task<CareerStepResult> OnAdvanceToDraftClick(BasketballSeason season) => AdvanceXDays(season, season.DraftDay - season.CurrentDay);

    public static Task<CareerStepResult> OnAdvanceTenDaysClick(BasketballSeason season) => AdvanceXDays(season, DaysAtOnce);

    public static void OnAddTrainingPoints(BasketballSeason season) =>
        season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())?.AddTrainingPoints(TrainingPointsGift);

    public static void ResetChallenges() => ChallengesEngine.GetInstance().ResetChallenges();

    public static Task TakeOwnershipOfBestTeam(BasketballSeason season)
    {
        // On equal wins the first team in the list is taken; without a coach or statistics only
        // the save happens.
        if (DataContainer.Instance.GetPlayer() is { } player && season.ListTeamsStats.MaxBy(stats => stats.Wins) is { } best)
        {
            player.TeamId = best.TeamId;
        }

        return Career.SaveAsync(withGameDays: true);
    }

    /// <summary>Finishes the given number of days, stopping one day before the season's part ends, and at the first day that fails.</summary>
    public static async Task<CareerStepResult> AdvanceXDays(BasketballSeason season, int days)
    {
        int limit = season.IsPreseason ? BasketGameConsts.PreseasonLength : season.DaysInSeason;
        // With a limit of 100, day 95 and 10 days asked, 105 passes the limit, so 100 - 95 - 1 = 4
        // days are closed. From day 50 it is the full 10.
        int count = season.CurrentDay + days >= limit ? limit - season.CurrentDay - 1 : days;
        CareerStepResult result = CareerStepResult.Done;
        for (int i = 0; i < count && result.IsDone; i++)
        {
            result = await DayClosing.Close(season);
        }

        return result;
    }

    public static async Task<CareerStepResult> SkipPlayoffs(BasketballSeason season)
    {
        if (!season.IsInPlayoffs)
        {
            Logger.Log("No playoffs to skip");
            return CareerStepResult.Done;
        }

        CareerStepResult result = CareerStepResult.Done;
        // No count bounds this loop: it needs each closed day to bring the season nearer to
        // completion.
        while (!season.IsSeasonComplete() && result.IsDone)
        {
            result = await DayClosing.Close(season);
        }

        Logger.Log("Playoffs should be over now");
        return result;
    }
}
