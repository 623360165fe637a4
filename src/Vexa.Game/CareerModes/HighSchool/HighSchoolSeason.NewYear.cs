/*
 * Closes a finished school year and opens the next. RestartCompetition settles the coach's year
 * first, while the results and the champion are still there, then has ClearCup wipe them and
 * starts a new cup. After that LetLeave takes the oldest off each roster, and Graduate chooses
 * among the leavers of all schools together. Those chosen wait in ListPlayersGoingToUniversity,
 * which ages by a year at each restart.
 */
namespace Vexa.Game.CareerModes;

/// <summary>The oldest leave school, a few of them for a university, and later for the draft.</summary>
public partial class HighSchoolSeason
{
    internal const int OldestStudent = 23;

    public void RestartCompetition(SportsTeam professionalTeam)
    {
        // Read before ClearCup empties ListTeamStats; a team without a record counts as 0-0.
        SportsTeamStats? record = GetTeamStatsById(CoachTeamId);
        (int wins, int losses) = (record?.Wins ?? 0, record?.Loses ?? 0);
        SettleCoachYear(wins);
        ClearCup();
        StartCup<BasketballGameDay, BasketballGameScore>();

        // Comes before this year's graduates join the list, so that the extra year is not added to
        // them here.
        ListPlayersGoingToUniversity.ForEach(student => student.Age++);
        // A student who turns 23 stays; at 24 he is dropped from the list.
        ListPlayersGoingToUniversity.RemoveAll(student => student.Age > OldestStudent);
        List<(BasketballPlayer Player, bool IsCoachs)> graduates = Graduate([.. ListTeams.SelectMany(LetLeave)]);
        ListPlayersGoingToUniversity.AddRange(graduates.Select(graduate => graduate.Player));
        Career.Inbox.SendHighSchoolSeasonEndMessage(professionalTeam, wins, losses, graduates.Count(graduate => graduate.IsCoachs));
    }

    /// <summary>Of those who leave, the universities take the best, and sometimes one of the coach's whom they had overlooked.</summary>
    private static List<(BasketballPlayer Player, bool IsCoachs)> Graduate(List<(BasketballPlayer Player, bool IsCoachs)> leaving)
    {
        // Luck can turn a close order: a leaver of 70 who draws -4 counts as 66 and falls behind
        // one of 68 who draws 0.
        List<(BasketballPlayer Player, bool IsCoachs)> graduates =
        [
            .. leaving.OrderByDescending(leaver => leaver.Player.GetPlayerRating() + RandomExtension.NextInt(-5, 5)).Take(Metadatas.CountPlayersGoingToUniversity),
        ];
        // The lucky one comes on top of CountPlayersGoingToUniversity, so the year can have one
        // graduate more than that.
        if (!graduates.Exists(graduate => graduate.IsCoachs) && RandomExtension.RollD100() < Metadatas.ProbabilityForceAddCoachPlayerToUniversity)
        {
            graduates.AddRange(leaving.Where(leaver => leaver.IsCoachs).ToList().Sample() is { Player: not null } lucky ? [lucky] : []);
        }

        foreach ((BasketballPlayer graduate, _) in graduates)
        {
            graduate.PlayerLevel = SportsPlayer.PlayerLevelRookie;
            graduate.CurrentContract = null;
            graduate.GeneratePotential();
        }

        return graduates;
    }

    /// <summary>Only who still plays here can bring the school its goal.</summary>
    private void SettleCoachYear(int wins)
    {
        if (CoachHighSchoolTeam is not { } school || CoachTeam is not { } team)
        {
            return;
        }

        bool hasWonCup = ChampionTeamId == CoachTeamId;
        // Must run before LetLeave, while the oldest are still on the roster. A player without a
        // school record counts as 0, and so does an empty roster, on which Max alone would throw.
        int best = team.ListPlayers.Select(player => school.GetPlayerByPlayerId(player.Id)?.GetAverageRating() ?? 0).DefaultIfEmpty().Max();
        school.RestartSeason(
            ListFirstRoundPlayoffs.Contains(team.Id),
            hasWonCup,
            team.GetAwardsCount(SportsTeam.AwardLeagueChampion),
            Metadatas.GetSeasonGoalById(school.SeasonGoalId)?.IsReached(wins, hasWonCup, best) == true);
    }

    private void ClearCup()
    {
        // ListTeams is left alone: the same schools go on, with whoever stays on their rosters.
        ListGameDays.Clear();
        ListTeamStats.Clear();
        ListFirstRoundPlayoffs.Clear();
        ListFinalePlayoffs.Clear();
        ChampionTeamId = null;
    }

    /// <summary>The other schools take in newcomers at once; the coach looks for his own.</summary>
    private IEnumerable<(BasketballPlayer Player, bool IsCoachs)> LetLeave(BasketballTeam team)
    {
        bool isCoachs = team.Id == CoachTeamId;
        team.ListPlayers.ForEach(player => player.UpdatePlayerAfterSeason(false));
        // FindAll makes a list of its own, so players can be released from the team while this one
        // is walked through.
        List<BasketballPlayer> leaving = team.ListPlayers.FindAll(player => player.Age >= Metadatas.EndHighSchoolAge);
        leaving.ForEach(team.ReleasePlayer);
        if (!isCoachs)
        {
            // These newcomers are all 16. The coach's school gets none here; if it is still short
            // of ten later, FillTeams tops it up.
            AddStudents(team, Metadatas.FreeAgentsCountPerYearForAi, areScrubs: false, FirstYearAge);
        }

        return leaving.Select(player => (player, isCoachs));
    }
}
