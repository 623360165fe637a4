namespace Vexa.Game.CareerModes;

/// <summary>The oldest leave school, a few of them for a university, and later for the draft.</summary>
public partial class HighSchoolSeason
{
    private const int OldestStudent = 23;
    private const int NewPlayersAge = 16;

    public void RestartCompetition(SportsTeam professionalTeam)
    {
        SportsTeamStats? record = GetTeamStatsById(CoachTeamId);
        (int wins, int losses) = (record?.wins ?? 0, record?.loses ?? 0);
        SettleCoachYear(wins);
        ClearCup();

        ListPlayersGoingToUniversity.ForEach(student => student.age++);
        ListPlayersGoingToUniversity.RemoveAll(student => student.age > OldestStudent);
        List<(BasketballPlayer Player, bool IsCoachs)> leaving = [.. ListTeams.SelectMany(LetLeave)];
        List<(BasketballPlayer Player, bool IsCoachs)> chosen =
        [
            .. leaving.OrderByDescending(leaver => leaver.Player.GetPlayerRating() + RandomExtension.NextInt(-5, 5)).Take(Metadatas.CountPlayersGoingToUniversity),
        ];
        if (!chosen.Exists(leaver => leaver.IsCoachs) && RandomExtension.RollD100() <= Metadatas.ProbabilityForceAddCoachPlayerToUniversity)
        {
            chosen.AddRange(leaving.Where(leaver => leaver.IsCoachs).ToList().Sample() is { Player: not null } lucky ? [lucky] : []);
        }

        foreach ((BasketballPlayer student, _) in chosen)
        {
            student.playerLevel = SportsPlayer.PLAYER_LEVEL_ROOKIE;
            student.currentContract = null;
            ListPlayersGoingToUniversity.Add(student);
        }

        StartCup<BasketballGameDay, BasketballGameScore>();
        Career.Inbox.SendHighSchoolSeasonEndMessage(professionalTeam, wins, losses, chosen.Count(leaver => leaver.IsCoachs));
    }

    /// <summary>Who has only just left can't bring the school its goal any more.</summary>
    private void SettleCoachYear(int wins)
    {
        if (CoachHighSchoolTeam is not { } school || CoachTeam is not { } team)
        {
            return;
        }

        bool hasWonCup = ChampionTeamId == CoachTeamId;
        int best = team.ListPlayers.Select(player => school.GetPlayerByPlayerId(player.id)?.GetAverageRating() ?? 0).DefaultIfEmpty().Max();
        school.RestartSeason(
            ListFirstRoundPlayoffs.Contains(team.id),
            hasWonCup,
            team.GetAwardsCount(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION),
            Metadatas.GetSeasonGoalById(school.SeasonGoalId)?.IsReached(wins, hasWonCup, best) == true);
    }

    private void ClearCup()
    {
        listGameDays.Clear();
        ListTeamStats.Clear();
        ListFirstRoundPlayoffs.Clear();
        ListFinalePlayoffs.Clear();
        ChampionTeamId = null;
    }

    private List<(BasketballPlayer Player, bool IsCoachs)> LetLeave(BasketballTeam team)
    {
        bool isCoachs = team.id == CoachTeamId;
        team.ListPlayers.ForEach(player => player.UpdatePlayerAfterSeason(false));
        List<BasketballPlayer> leaving = team.ListPlayers.FindAll(player => player.age >= Metadatas.EndHighSchoolAge);
        leaving.ForEach(team.ReleasePlayer);
        if (!isCoachs)
        {
            for (int i = 0; i < Metadatas.FreeAgentsCountPerYearForAi; i++)
            {
                BasketballPlayer player = CreatePlayer(new HighSchoolPlayer(isScrub: false), RandomExtension.NextInt(0, PositionsCount - 1));
                player.age = NewPlayersAge;
                team.AddNewPlayer(player, false);
            }

            FillWithScrubs(team);
            team.OrganizePositions();
        }

        return leaving.ConvertAll(player => (player, isCoachs));
    }
}
