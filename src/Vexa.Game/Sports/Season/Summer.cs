namespace Vexa.Game.Sports;

/// <summary>Between two seasons: retirements, 32 offseason days with free agency from the third one, then the preseason.</summary>
public static class Summer
{
    /// <summary>A large club loses more people every summer than anybody wants to read about. The dearest stand first in the pool.</summary>
    private const int MostFarewells = 6;

    /// <summary>Who found no club all season retires before new free agents arrive.</summary>
    public static void Start(Season season, string? coachTeamId)
    {
        season.OpenOffseason();
        SportsTeam? coachTeam = season.GetTeamById<SportsTeam>(coachTeamId);
        SportsTeam freeAgents = season.FreeAgents;
        int farewells = 0;
        foreach (SportsPlayer player in freeAgents.Players.ToList())
        {
            if (season.GetTeamById<SportsTeam>(player.LastTeamId) is { } lastTeam)
            {
                bool isMissed = lastTeam == coachTeam && player.Age >= Retirement.LeastAgeOfAFarewell && farewells++ < MostFarewells;
                Retirement.Honour(season, player, lastTeam, coachTeam, isMissed);
            }
        }

        freeAgents.RemoveGivenPlayers([.. freeAgents.Players]);
        foreach (SportsTeam team in season.Teams)
        {
            if (season.IsLedByComputer(team))
            {
                team.OffersExtensionToBestPlayers();
            }

            Retirement.EndOldCareers(season, team, coachTeam);
        }

        Retirement.EndOldMinorCareers(season, coachTeam);
    }

    public static void PassDay(Season season, string? coachTeamId)
    {
        Logger.Log("Advancing offseason");
        FreeAgency.SendOffers(season);
        ContractMarket.AnswerOffers(season, coachTeamId);
        season.PassOffseasonDay();
        if (season.OffseasonDay == GameConsts.OffseasonFreeAgencyDay)
        {
            FreeAgency.Open(season, coachTeamId);
        }
    }

    /// <summary>Plays what is left of the offseason and opens the preseason.</summary>
    public static void End(Season season, string? coachTeamId)
    {
        while (season.OffseasonDay < GameConsts.OffseasonMinDays)
        {
            PassDay(season, coachTeamId);
        }

        ContractMarket.CloseTalks(season, coachTeamId);
        FreeAgency.PlaceTheDearest(season, coachTeamId);
        FreeAgency.PlaceTheMissed(season, coachTeamId);
        FreeAgency.FillRosters(season);
        season.OnOffseasonEnded();
        season.CloseOffseason();
        Preseason.Start(season);
    }
}
