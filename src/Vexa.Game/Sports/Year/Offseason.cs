namespace Vexa.Game.Sports;

/// <summary>
/// The coach's summer: he lives it day by day, or goes straight to the preseason. Of two requests made on the same day the second does nothing.
/// </summary>
public static class Offseason
{
    public static Task<CareerStepResult> AdvanceDay(Season season) => Run(season, Summer.PassDay);

    /// <summary>Plays the days that are left; last year's articles go.</summary>
    public static Task<CareerStepResult> StartPreseason(Season season) => Run(season, (_, teamId) =>
    {
        Summer.End(season, teamId);
        DataContainer.Instance.DataSaver.DeleteAllArticles();
        DataContainer.Instance.ForgetLastSeasonsTrades();
    });

    private static Task<CareerStepResult> Run(Season season, Action<Season, string?> step)
    {
        (bool, int) asked = (season.IsOffseason, season.OffseasonDay);
        return CareerStep.Run(() =>
        {
            DataContainer container = DataContainer.Instance;
            container.ExpectCurrent(season);
            if ((season.IsOffseason, season.OffseasonDay) != asked)
            {
                return Task.CompletedTask;
            }

            if (!season.IsOffseason)
            {
                throw new InvalidOperationException("The season is not in its offseason.");
            }

            step(season, container.GetPlayerTeamId());
            container.SaveMinorTeam();
            Career.Save(withGameDays: true);
            return Task.CompletedTask;
        });
    }
}
