namespace Vexa.Game.Basketball;

/// <summary>How a finished season is judged, and which clubs the coach or player can then go to.</summary>
public partial class BasketballSeason
{
    private const int CollegeTeamsChangingDivision = 2;
    private const int SeasonsOfGuests = 2;

    /// <summary>Conference 0 is the upper division: its two last go down, the two best of the other come up.</summary>
    public List<BasketballTeam> ListTeamsChangingDivision()
    {
        ILookup<int, BasketballTeam> divisions = GetStandings().ListTeams.ToLookup(team => team.Conference);
        return
        [
            .. divisions[SportsTeam.ConferenceWest].TakeLast(CollegeTeamsChangingDivision),
            .. divisions[SportsTeam.ConferenceEast].Take(CollegeTeamsChangingDivision),
        ];
    }

    public void CollegeChangeDivisions() => ListTeamsChangingDivision().ForEach(team =>
        team.Conference = team.Conference == SportsTeam.ConferenceWest ? SportsTeam.ConferenceEast : SportsTeam.ConferenceWest);

    public bool IsPlayerWorthyOfTheHall(BasketballPlayer player)
    {
        if (Mode.IsCollege || IsGuest(player))
        {
            return false;
        }

        int allStarTitles = player.CountTitles(BasketballPlayer.TitleAllStar);
        int mvpTitles = player.CountTitles(BasketballPlayer.TitleMvp);
        return allStarTitles > 4
            || mvpTitles > 1
            || player.IsLegendary()
            || (player.Age >= 30 && player.PlayedGames > 410 && player.GetPlayerRating() >= 91
                && player.PlayerLevel == SportsPlayer.PlayerLevelAllStar);
    }

    /// <summary>A legend who only came back for a season or two was honoured long ago.</summary>
    private bool IsGuest(BasketballPlayer player) => player.IsLegendary() && GetTeamIdInYear(player.Id, Career.Coach.SeasonsCount - 1 - SeasonsOfGuests) is null;

    public override bool IsPlayerWorthyOfTheHall<T>(T player) => player is BasketballPlayer basketballPlayer && IsPlayerWorthyOfTheHall(basketballPlayer);

    /// <summary>What the team has achieved in all its seasons, the current one's wins left out.</summary>
    public int GetCareerScore(string teamId)
    {
        if (GetTeamById(teamId) is not { } team)
        {
            return 0;
        }

        int score = GetSeasonScore(teamId) - 10 * (GetTeamStatsById(teamId)?.Wins ?? 0)
            + 10 * team.ListPlayers.Count(player => player.PlayerLevel == SportsPlayer.PlayerLevelAllStar)
            + 30 * (team.RookieYearCount + team.MipsCount)
            + team.OverallWins / 10
            + 100 * team.GetAwardsCount(SportsTeam.AwardLeagueChampion)
            + 75 * team.GetAwardsCount(SportsTeam.AwardConferenceChampion)
            + 60 * team.GetAwardsCount(SportsTeam.AwardCoachYear)
            + 50 * team.MvpCount;
        List<int> stadiumAwards = StadiumEngine.GetInstance().StadiumContainer.GetNullableStadiumByTeamId(teamId)?.ListAwards ?? [];
        return score + 20 * stadiumAwards.Count(award => award == 3) + 10 * stadiumAwards.Count(award => award is >= 0 and <= 2);
    }

    /// <summary>The better the coach's name, the better the clubs that want him.</summary>
    public List<BasketballTeam> GetListAvailableTeamsForCoachCareer(PlayerProfile player)
    {
        int reputation = player.CoachReputation;
        int offers = reputation switch
        {
            < 10 => 3,
            < 20 => 4,
            _ => 5,
        };
        return
        [
            .. GetTeamsWorstFirst()
                .Skip(Math.Min(reputation, ListTeams.Count - offers))
                .Take(offers)
                .Where(team => team.Id != player.TeamId),
        ];
    }

    public List<BasketballTeam> GetListAvailableTeamsForFranchisePlayer(PlayerProfile player, MyFranchisePlayer franchisePlayer) =>
    [
        .. GetTeamsWorstFirst()
            .Take(Math.Max(2, franchisePlayer.GetAverageRating() / 3))
            .Reverse()
            .Where(team => team.Id != player.TeamId),
    ];

    private IEnumerable<BasketballTeam> GetTeamsWorstFirst() =>
        Enumerable.Reverse(StandingsCalculator<BasketballTeam>.SortTeamsByWinPoints(ListTeams, ListTeamsStats));
}
