/*
 * Closes basketball seasons into their history and checks what is kept, once for a season without
 * a game and once after two days of play. The history has to be filled by SetSeasonStats while the
 * season still holds its stats, and must not change when these are reset.
 */
namespace Vexa.Game.Tests.Basketball;

public class LeagueHistoryTests
{
    [Fact]
    public void A_season_without_leaders_closes_with_its_titles_empty()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketHistory history = new(1, null, false, 0, 0);

        history.SetSeasonStats(season);
        // The history is stored and read back after a restart, so the empty titles have to survive
        // saving too.
        DataContainer.Instance.SaveSeasonHistory<BasketHistory>([history]);
        DataContainer.Instance.RestartGame();

        BasketHistory stored = DataContainer.Instance.GetSeasonHistory<BasketHistory>().Single();
        Assert.Null(stored.ScoringChampionAndTeamId);
        Assert.Null(stored.MvpName);
        Assert.Equal(0, stored.MostPpg);
        Assert.Equal(16, stored.ListTeamStats.Count);
        Assert.Null(stored.GetRecordByType(SportsSeasonHistory.HistoryType.GameMostPoints));
        // A club without games still has its line, with an average of 0 and no failed division. A
        // missing line would give null and fail.
        Assert.Equal(0, stored.GetTeamAdvancedStatsById(season.ListTeams[3].Id)?.GetPointsPerGame());
    }

    [Fact]
    public void A_season_is_told_as_it_ended()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        SmallLeague.FinishDay(season);
        SmallLeague.FinishDay(season);
        BasketballTeam coachTeam = season.ListTeams[0];
        BasketballPlayer prospect = coachTeam.ListPlayers[^1];
        // The prospect leaves for the minor team, yet his line must still carry the coach's club.
        DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!.AddPlayerToMinorTeam(coachTeam, prospect);
        BasketballPlayer mvp = season.ListTeams[5].ListPlayers[0];
        season.MvpPlayerId = mvp.Id;

        BasketHistory history = new(1, coachTeam.Id, true, 2, 0);
        BasketballPlayer champion = season.ListTeams[5].ListPlayers[^1];
        // Read before the extra game, which comes after the regular season is closed and must not
        // count in the stored line.
        int games = champion.SeasonGames;
        champion.CloseRegularSeason();
        champion.FinishGame(true, true, 0, true, null);
        history.SetSeasonStats(season);
        BasketballDataContainer.Instance.SaveSeasonStatsHistory(season, 1, coachTeam.Id);
        // The sum is taken before the reset, so the history passes only if it keeps values of its
        // own.
        int wins = season.ListTeamsStats.Sum(stats => stats.Wins);
        season.ListTeamsStats.ForEach(stats => stats.ReinitStats());

        Assert.Equal((mvp.Id, season.ListTeams[5].Id, mvp.Name), (history.MvpAndTeamId?.Item1, history.MvpAndTeamId?.Item2, history.MvpName));
        Assert.Equal(wins, history.ListTeamStats.Sum(stats => stats.Wins));
        Assert.All(history.ListBasketAdvancedTeamStats, stats => Assert.InRange(stats.GetPointsPerGame(), 60, 150));
        BasketballPlayer scorer = season.GetPlayerById(history.ScoringChampionAndTeamId?.Item1)!;
        // Averages are compared instead of ids, so either of two equal scorers will do.
        Assert.Equal(season.GetAllListPlayers().Max(player => player.GetSeasonPtsPerGame()), scorer.GetSeasonPtsPerGame());
        Assert.Equal(scorer.GetSeasonPtsPerGame(), history.MostPpg);

        Dictionary<string, BasketPlayerHistory> lines = BasketballDataContainer.Instance.GetSeasonStatsHistory(1)!.MapPlayerIdAndHistory;
        // 16 clubs of 11 players give 176 lines, the prospect among them.
        Assert.Equal(16 * 11, lines.Count);
        Assert.Equal(coachTeam.Id, lines[prospect.Id].TeamId);
        Assert.Equal((season.ListTeams[5].Id, games), (lines[champion.Id].TeamId, lines[champion.Id].SeasonGames));
        Assert.Equal(scorer.GetSeasonPtsPerGame(), lines[scorer.Id].GetPtsPerGame(), 9);
    }
}
