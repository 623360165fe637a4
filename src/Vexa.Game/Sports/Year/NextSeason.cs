namespace Vexa.Game.Sports;

/// <summary>Lets the year turn: the finished season goes into the history, and its offseason begins.</summary>
public static class NextSeason
{
    /// <summary>
    /// Closes the finished season and opens its offseason: the season goes into the history, everyone ages, every engine ends its year.
    /// When it fails, the finished season is as it was.
    /// </summary>
    public static Task<CareerStepResult> Open(Season season, SeasonChoices? choices = null) => CareerStep.Run(() =>
    {
        DataContainer container = DataContainer.Instance;
        season.OnYearEnding(choices ?? new SeasonChoices());
        ClubYears.End(season, Career.Team.Id, false);
        container.GetMinorTeam<MinorTeam>()?.UpgradeTeamAfterSeason(false);
        Career.Coach.IncreaseSeasonsCount();
        StoreCredits.PaySeasons(Career.Coach);
        season.OnYearEnded();

        season.DeleteAllGameDays();
        container.DataSaver.DeleteAllGameDays();
        season.RestartSeason();
        Summer.Start(season, Career.Team.Id);
        EndYearAroundLeague(season);
        container.DeleteLegendsContestGame();
        container.SaveMinorTeam();
        Career.Save(withGameDays: true);
        Career.ReplaceEarlierVersions();
        return Task.CompletedTask;
    });

    /// <summary>Each of them fails alone: a scout's papers keep no coach from his next season.</summary>
    private static void EndYearAroundLeague(Season season)
    {
        DataContainer container = DataContainer.Instance;
        Guard.Run("the stadiums' year", () => LeagueArenas.EndYear(Career.Coach));
        Guard.Run("the offseason's first post", Career.Feed.CreateOffseasonMessage);
        Guard.Run("the coaching staff's year", () => FrontOfficeEngine.GetInstance().OnSeasonEnds(GameAssets.Get<ProceduralTextMetadata>()));
        Guard.Run("the chronicles", ChroniclerEngine.GetInstance().ClearChronicles);
        Guard.Run("the universities' year", UniversityEngine.GetInstance().OnYearEnded);
        season.OnOffseasonBegun();
        Guard.Run("the scouts' year", () => ScoutingEngine.GetInstance().OnSeasonEnds(
            container.GetListLastNames(),
            [.. container.GetTeamData().ListCities.Select(city => city.Name)],
            UniversityEngine.GetInstance().UniversityMetadatas.ListMetadatas.LastOrDefault()?.Id ?? 0));
    }
}
