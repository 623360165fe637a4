namespace Vexa.Game.Basketball;

/// <summary>The coach's summer: he lives it day by day, or goes straight to spring training.</summary>
public static class Offseason
{
    public static Task<CareerStepResult> AdvanceDay(BasketballSeason season) => Run(season, (container, teamId) =>
        Summer.PassDay(season, teamId));

    /// <summary>Plays the days that are left; last year's articles go.</summary>
    public static Task<CareerStepResult> StartSpringTraining(BasketballSeason season) => Run(season, (container, teamId) =>
    {
        Summer.End(season, teamId);
        container.DataSaver.DeleteAllDodurArticles();
    });

    private static Task<CareerStepResult> Run(BasketballSeason season, Action<DataContainer, string?> step) => CareerStep.Run(() =>
    {
        BasketballDataContainer.Instance.ExpectCurrent(season);
        if (!season.isOffseason)
        {
            throw new InvalidOperationException("The season is not in its offseason.");
        }

        DataContainer container = DataContainer.Instance;
        step(container, container.GetPlayerTeamId());
        container.SaveMinorTeam();
        Career.Save(withGameDays: true);
        return Task.CompletedTask;
    });
}
