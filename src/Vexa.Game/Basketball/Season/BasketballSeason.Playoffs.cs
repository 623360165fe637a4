namespace Vexa.Game.Basketball;

/// <summary>The season's side of the playoffs; the playoffs engine draws the series up and moves the winners on.</summary>
public partial class BasketballSeason
{
    public void StartPlayoffs()
    {
        SetDraftOrder();
        Logger.Log("Starting the Playoffs");
        arePlayoffsFinished = false;
        playoffsChampionTeamId = null;
        seasonType = SEASON_TYPE_PLAYOFFS;
        playoffsDay = 1;
        currentPlayoffsStep = 1;
        CurrentPlayoffsStep = PlayoffsStep.Wildcard;
        BasketballPlayoffsEngine.StartPlayoffs(this);
    }

    /// <summary>The fewest wins pick first.</summary>
    public void SetDraftOrder()
    {
        int order = 0;
        foreach (SportsTeamStats stats in ListTeamsStats.OrderBy(stats => stats.wins))
        {
            if (GetTeamById(stats.teamId) is { } team)
            {
                team.draftOrder = order++;
            }
        }
    }

    public void StartNextPlayoffsStep()
    {
        currentPlayoffsStep++;
        CurrentPlayoffsStep++;
    }

    /// <summary>Crowns the finalist with more wins.</summary>
    public void FinishPlayoffs(PlayerProfile player, BasketballTeam coachTeam)
    {
        Logger.Log("Finishing playoffs");
        string first = listPlayoffsFinaleTeamIds[0];
        string second = listPlayoffsFinaleTeamIds[1];
        playoffsChampionTeamId = GetPlayoffsWins(first) > GetPlayoffsWins(second) ? first : second;
        arePlayoffsFinished = true;

        bool isChampion = playoffsChampionTeamId == coachTeam.id;
        player.UpdateCareerModeReputation(
            isChampion, listPlayoffsTeamIds.Contains(coachTeam.id), GetTeamStatsById(coachTeam.id)?.Percentage ?? 0);
        if (Mode.IsCollege)
        {
            Guard.Run("the university's season", () => FinishCollegeSeason(coachTeam));
        }

        Guard.Run("the relationships", () => ArdanEngine.GetInstance().OnSeasonEnded(coachTeam, isChampion));
        if (Mode.HasTiers)
        {
            ChangeDdaLevel(isChampion ? 1 : -1);
        }
    }

    public void FinishCollegeSeason(BasketballTeam coachTeam)
    {
        UniversityEngine.GetInstance().OnCollegeSeasonFinished(
            GetStandings().listTeams.IndexOf(coachTeam),
            listPlayoffsTeamIds.Contains(coachTeam.id),
            playoffsChampionTeamId == coachTeam.id);
    }

    private int GetPlayoffsWins(string teamId) => GetTeamStatsById(teamId)?.playoffsWins ?? 0;
}
