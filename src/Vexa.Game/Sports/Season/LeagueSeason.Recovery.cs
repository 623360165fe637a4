namespace Vexa.Game.Sports;

/// <summary>
/// The season and its game days are stored in files of their own. When one of them was damaged and an earlier version took its place,
/// the two tell of different days.
/// </summary>
public abstract partial class LeagueSeason<TTeam, TDay, TScore>
{
    /// <summary>
    /// Opens the games again whose results the season has never counted, so that they are played once more. A match that it has counted,
    /// but whose result is lost, leaves the schedule: it must not count twice.
    /// </summary>
    public override void CompareWithGameDays(string? coachTeamId)
    {
        TDay? today = GetCurrentGameDay();
        TScore? coachsMatch = HasToFinishDay ? today?.GetGameScoreByTeamId(coachTeamId) : null;
        if (today is not null && coachsMatch is not null && !coachsMatch.HasBeenPlayed())
        {
            today.ListGameScores.Remove(coachsMatch);
            OnGameDayChanged(today);
        }

        for (int day = CurrentDay; GetGameDay(day) is { } gameDay; day++)
        {
            List<TScore> uncounted = gameDay.ListGameScores.FindAll(score => score.HasBeenPlayed() && score != coachsMatch);
            if (uncounted.Count > 0)
            {
                uncounted.ForEach(score => score.ForgetResult());
                OnGameDayChanged(gameDay);
            }
            else if (gameDay.ListGameScores.Count > 0)
            {
                // Nobody has played any further.
                break;
            }
        }

        SaveGamedays();
    }
}
