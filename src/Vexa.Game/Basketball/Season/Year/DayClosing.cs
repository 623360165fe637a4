namespace Vexa.Game.Basketball;

/// <summary>Ends a day for the whole league.</summary>
public static class DayClosing
{
    /// <summary>
    /// The stadiums, the league's other games and everything that follows from them, the high school.
    /// When it fails, nothing of the day has happened. Inside another step the caller may leave the saving to itself.
    /// </summary>
    public static Task<CareerStepResult> Close(BasketballSeason season, bool shouldSave = true) => CareerStep.Run(() =>
    {
        BasketballDataContainer.Instance.ExpectCurrent(season);
        DataContainer container = DataContainer.Instance;
        Guard.Run("the stadium day", () => LeagueArenas.EndDay(season));
        season.FinishCurrentGameDay(container.GetPlayerTeamId());
        Guard.Run("the high school's day", () => HighSchoolEngine.GetInstance().AutoAdvanceSeasonIfNeeded(season, container.GetPlayer()));
        BasketballDataContainer.Instance.SaveCurrentGame(null);
        container.SaveMinorTeam();
        if (shouldSave)
        {
            Career.Save(withGameDays: true);
        }

        return Task.CompletedTask;
    });
}
