namespace Vexa.Game.Basketball;

/// <summary>Lets the year turn: the finished season goes into the history, and its offseason begins.</summary>
public static class NextSeason
{
    /// <summary>
    /// Closes the finished season and opens its offseason: the season goes into the history, everyone ages, every engine ends its year.
    /// When it fails, the finished season is as it was.
    /// </summary>
    public static Task<CareerStepResult> Open(BasketballSeason season, BasketballTeam coachTeam) => CareerStep.Run(() =>
    {
        DataContainer container = DataContainer.Instance;
        PlayerProfile player = container.GetPlayer() ?? throw new InvalidOperationException("The career has no coach.");

        WriteHistory(season, coachTeam, player);
        if (season.Mode.HasTiers)
        {
            // Its goals count the season's wins, which are cleared next.
            EpicEngine.GetInstance().OnSeasonEnd(season, coachTeam, season.DdaLevel);
        }

        ClubYears.End(season, coachTeam.id, false);
        container.GetMinorTeam<BasketballMinorTeam>()?.UpgradeTeamAfterSeason(false);
        player.IncreaseSeasonsCount();
        StoreCredits.PaySeasons(player);
        if (season.Mode.FollowsOnePlayer)
        {
            // His rival has something to say about the champion, who is forgotten next.
            MyPlayerEngine.GetInstance().OnSeasonEnd(season, coachTeam);
        }

        season.DeleteAllGameDays();
        container.DataSaver.DeleteAllGameDays();
        season.RestartSeason();
        Summer.Start(season, coachTeam.id);
        EndYearAroundLeague(season, player, coachTeam);
        container.ResetTradeHistory();
        container.DeleteLegendsContestGame();
        container.SaveMinorTeam();
        Career.Save(withGameDays: true);
        Career.ReplaceEarlierVersions();
        return Task.CompletedTask;
    });

    /// <summary>Each of them fails alone: a scout's papers keep no coach from his next season.</summary>
    private static void EndYearAroundLeague(BasketballSeason season, PlayerProfile player, BasketballTeam coachTeam)
    {
        DataContainer container = DataContainer.Instance;
        Guard.Run("the stadiums' year", () => LeagueArenas.EndYear(season, player));
        Guard.Run("the offseason's first post", Career.Feed.CreateOffseasonMessage);
        Guard.Run("the coaching staff's year", () => FrontOfficeEngine.GetInstance().OnSeasonEnds(GameAssets.Get<ProceduralTextMetadata>()));
        if (season.AreSkillsEnabled())
        {
            Guard.Run("the skills of the retired", () => EpicEngine.GetInstance().ForgetRetired(season));
        }

        Guard.Run("the chronicles", ChroniclerEngine.GetInstance().ClearChronicles);
        Guard.Run("the high school's year", () => HighSchoolEngine.GetInstance().RestartSeason(coachTeam));
        Guard.Run("the scouts' year", () => ScoutingEngine.GetInstance().OnSeasonEnds(
            container.GetListLastNames(),
            [.. container.GetTeamData().listCities.Select(city => city.name)],
            UniversityEngine.GetInstance().UniversityMetadatas.ListMetadatas.LastOrDefault()?.Id ?? 0));
    }

    private static void WriteHistory(BasketballSeason season, BasketballTeam coachTeam, PlayerProfile player)
    {
        DataContainer container = DataContainer.Instance;
        SportsTeamStats? coachStats = season.GetTeamStatsById(coachTeam.id);
        BasketHistory year = new(
            player.SeasonsCount,
            season.playoffsChampionTeamId,
            player.TeamId is not null && season.listPlayoffsTeamIds.Contains(player.TeamId),
            coachStats?.wins ?? 0,
            coachStats?.loses ?? 0);
        year.SetSeasonStats(season);
        container.SaveSeasonHistory<BasketHistory>([.. container.GetSeasonHistory<BasketHistory>(), year]);
        BasketballDataContainer.Instance.SaveSeasonStatsHistory(season, player.SeasonsCount, player.TeamId);
    }
}
