namespace Vexa.Game.Basketball;

/// <summary>Eight days of practice games, whose results are forgotten on opening day.</summary>
public partial class BasketballSeason
{
    public void StartSpringTraining()
    {
        Logger.Log("isPreseason = true");
        isPreseason = true;
        DeleteAllGameDays();
        GenerateDaysForSeason(BasketGameConsts.PRESEASON_LENGTH);
        OrganizeComputerTeams();
        MendLineupsAfterSummer();
        Guard.Run("the offseason's last posts", Career.Feed.AddEndOffseasonMessages);
        Guard.Run("the summer league", () => (Career.Inbox as BasketballPostmanEngine)?.SendSummerLeagueMessage(this));
        Guard.Run("the spring's welcome", Career.Inbox.SendSpringTrainingBeginningMessage);
    }

    /// <summary>Opening day: a new schedule, clean records, full rosters.</summary>
    public void EndSpringTraining(string? playerTeamId)
    {
        Logger.Log("This is the end of spring training");
        isPreseason = false;
        Guard.Run("the new season's posts", Career.Feed.CreateNewSeasonMessage);
        DeleteAllGameDays();
        currentDay = 0;
        GenerateDaysForSeason(daysInSeason);

        UpgradeTeamsAfterSeason(playerTeamId, true);
        BasketballMinorTeam? minorTeam = DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>();
        minorTeam?.UpgradeTeamAfterSeason(true);
        Guard.Run("the spring's farewell", Career.Inbox.SendSpringTrainingEndMessage);
        FillRosters();
        OrganizeComputerTeams();
        if (Mode.LeadsTeam && GetTeamById(playerTeamId) is { } coachTeam)
        {
            Guard.Run("the relationships", () => ArdanEngine.GetInstance().OnNewSeasonStarted(coachTeam, minorTeam));
        }
    }

    private void OrganizeComputerTeams()
    {
        foreach (BasketballTeam team in ListTeams)
        {
            if (IsLedByComputer(team))
            {
                team.OrganizePositions();
            }
        }
    }
    /// <summary>
    /// A coach's own order moves up when players leave in summer, and newcomers close it: somebody may then start at a position that isn't his.
    /// </summary>
    private void MendLineupsAfterSummer()
    {
        foreach (BasketballTeam team in ListTeams)
        {
            if (!IsLedByComputer(team) && !team.HasTeamStartersAtCorrectPosition())
            {
                team.OrganizePositions();
            }
        }
    }
}
