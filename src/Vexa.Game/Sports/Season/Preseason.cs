namespace Vexa.Game.Sports;

/// <summary>A few days of practice games, whose results are forgotten on opening day.</summary>
public static class Preseason
{
    public static void Start(Season season)
    {
        Logger.Log("isPreseason = true");
        season.OpenPreseason();
        season.DeleteAllGameDays();
        season.GenerateDaysForSeason(Career.Sport.PreseasonDays);
        OrganizeComputerTeams(season);
        MendLineupsAfterSummer(season);
        Guard.Run("the offseason's last posts", Career.Feed.AddEndOffseasonMessages);
        season.OnPreseasonBegun();
        Guard.Run("the preseason's welcome", Career.Inbox.SendPreseasonBeginningMessage);
    }

    /// <summary>Opening day: a new schedule, clean records, full rosters.</summary>
    public static void End(Season season, string? coachTeamId)
    {
        Logger.Log("This is the end of the preseason");
        season.ClosePreseason();
        Guard.Run("the new season's posts", () => GreetNewSeason(season));
        season.DeleteAllGameDays();
        season.ReturnToFirstDay();
        season.GenerateDaysForSeason(season.DaysInSeason);

        ClubYears.End(season, coachTeamId, true);
        MinorTeam? minorTeam = DataContainer.Instance.GetMinorTeam<MinorTeam>();
        minorTeam?.UpgradeTeamAfterSeason(true);
        Guard.Run("the preseason's farewell", Career.Inbox.SendPreseasonEndMessage);
        FreeAgency.FillRosters(season);
        OrganizeComputerTeams(season);
        if (season.Mode.LeadsTeam && season.GetTeamById<SportsTeam>(coachTeamId) is { } coachTeam)
        {
            Guard.Run("the relationships", () => FeelingsEngine.GetInstance().OnNewSeasonStarted(coachTeam, minorTeam));
        }
    }

    /// <summary>The last word belongs to last year's champion.</summary>
    private static void GreetNewSeason(Season season)
    {
        Career.Feed.CreateNewSeasonMessage();
        if (season.GetTeamById<SportsTeam>(DataContainer.Instance.ListPastSeasons().LastOrDefault()?.ChampionId) is { } champion)
        {
            Career.Feed.AddReigningChampionMessage(champion);
        }
    }

    private static void OrganizeComputerTeams(Season season)
    {
        foreach (SportsTeam team in season.Teams.Where(season.IsLedByComputer))
        {
            team.OrganizePositions();
        }
    }

    /// <summary>
    /// A coach's own order moves up when players leave in summer, and newcomers close it: somebody may then start at a position that isn't his.
    /// </summary>
    private static void MendLineupsAfterSummer(Season season)
    {
        foreach (SportsTeam team in season.Teams.Where(team => !season.IsLedByComputer(team) && !team.IsLineupInOrder()))
        {
            team.OrganizePositions();
        }
    }
}
