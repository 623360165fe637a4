/*
 * Exercises what a basketball league remembers: records per year, halls of fame, finished seasons
 * with their trades, press messages about signings, the legends' album and the field goal ranking.
 * Apart from the records test, which works on hand-made years, the tests open a TestWorld before
 * founding a league, because DataContainer.Instance and GameWorld.Current are shared state that
 * the code under test reads and writes. The tests then force the decisive numbers by hand, so that
 * the outcome doesn't hang on simulated games.
 */
using HistoryType = Vexa.Game.Sports.SportsSeasonHistory.HistoryType;

namespace Vexa.Game.Tests.League;

public sealed class LeagueHistoryTests
{
    [Fact]
    public void A_record_belongs_to_the_first_who_reached_it()
    {
        // Years 2 and 3 tie in both values, so the expected year 2 shows that equalling a record
        // doesn't take it over.
        List<BasketHistory> years = [CreateYear(1, 28, 0), CreateYear(2, 31, 52), CreateYear(3, 31, 52)];

        List<LeagueRecords.Record> records = LeagueRecords.List(years);

        Assert.Equal([("records_most_ppg", 31.0, 2), ("records_game_points", 52.0, 2)], records.Select(record => (record.Key, record.Value, record.Year)));

        // In the first season a player brings along what he has done before.
        Assert.Equal([false, true], new[] { 1, 2 }.Select(year => LeagueRecords.List([CreateYear(year, 0, 52)]).Single().IsOfItsSeason));
    }

    [Fact]
    public void The_hall_begins_with_the_own_club_and_enters_its_players_once_among_the_retired()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam own = season.ListTeams[7];
        // The halls are filled in the order 2, 1, own, while the list is expected as own, 1, 2;
        // the order of insertion must not shine through.
        foreach (BasketballTeam team in new[] { season.ListTeams[2], season.ListTeams[1], own })
        {
            season.MapHallOfFame[team.Id] = [SamplePlayers.Create()];
        }

        // No team has this key, so the hall must be passed over when the entries are matched with
        // teams.
        season.MapHallOfFame["a club that left"] = [SamplePlayers.Create()];
        HallOfFame.CompleteRetiredPlayers(season, own);
        // The second call must add nobody: one retired player is expected below, although four
        // halls hold one each and the own hall is completed twice.
        HallOfFame.CompleteRetiredPlayers(season, own);

        Assert.Equal([own, season.ListTeams[1], season.ListTeams[2]], HallOfFame.List(season, own).Select(entry => entry.Team));
        Assert.True(Assert.Single(DataContainer.Instance.GetListRetiredPlayers()).IsHallOfFame);
    }

    [Fact]
    public async Task A_finished_season_is_remembered_at_once_and_its_trades_until_the_next_one()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam own = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        DataContainer.Instance.AddTradeToHistory(new TransactionHistory(own, own.ListPlayers[0], TransactionHistory.TransactionType.FreeAgency));
        Playoffs.Start(season);
        // The finalists and the four wins are set by hand, so that Finish finds team 0 as champion
        // without a game being played.
        season.ListPlayoffsFinaleTeamIds.AddRange([season.ListTeams[0].Id, season.ListTeams[1].Id]);
        season.ListTeamsStats[0].PlayoffsWins = 4;
        Playoffs.Finish(season);
        Assert.Equal(season.ListTeams[0].Id, Assert.Single(season.ListFinishedYears()).ChampionId);

        Assert.True((await NextSeason.Open(season)).IsDone);
        // Finish has already entered the year; opening the next season must neither add it again
        // nor drop the trade.
        Assert.Single(season.ListFinishedYears());
        Assert.Single(DataContainer.Instance.GetTradeHistory());

        Assert.True((await Offseason.StartPreseason(season)).IsDone);
        // Looks for the id of the given player instead of an empty history, so other entries made
        // while the preseason starts don't disturb the check.
        Assert.DoesNotContain(DataContainer.Instance.GetTradeHistory(), trade => trade.ListFirstTeamGivenPlayers![0].EventId == own.ListPlayers[0].Id);
    }

    [Fact]
    public void The_press_has_something_else_to_say_of_each_signing()
    {
        using TestWorld world = new();
        BasketballTeam own = SmallLeague.Found().ListTeams[0];
        // Player, club and type are the same each time, so the twelve entries must differ by the
        // message chosen for them.
        for (int i = 0; i < 12; i++)
        {
            DataContainer.Instance.AddTradeToHistory(new TransactionHistory(own, own.ListPlayers[0], TransactionHistory.TransactionType.FreeAgency));
        }

        Assert.Distinct(DataContainer.Instance.GetTradeHistory().Select(entry => entry.MessageIndex));
    }

    [Fact]
    public void A_legend_on_the_roster_enters_the_album_for_good()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballPlayer legend = Legends.GetAll()[0];
        season.ListTeams[0].AddNewPlayer(legend);

        LegendsCollection.AddFromRoster(DataContainer.Instance.GetPlayer()!, season.ListTeams[0]);
        GameWorld.Current.ForgetCareer();

        // The player is fetched anew after the career was forgotten, so the legend has to be kept
        // outside of what ForgetCareer drops.
        Assert.Equal([legend.UniqueId!], DataContainer.Instance.GetPlayer()!.ListLegendaryPlayersCollected);
    }

    [Fact]
    public void A_legend_who_has_left_before_anybody_opened_the_album_is_in_it()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballPlayer legend = Legends.GetAll()[0];
        season.ListTeams[0].AddNewPlayer(legend);
        // The test doesn't call LegendsCollection itself; the legend must be noted by the ordinary
        // course of the game before he is removed.
        SmallLeague.FinishDay(season);
        season.ListTeams[0].RemovePlayerById(legend.Id);

        Assert.Equal([legend.UniqueId!], DataContainer.Instance.GetPlayer()!.ListLegendaryPlayersCollected);
    }

    [Fact]
    public void Who_hardly_shoots_is_no_marksman()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        while (season.CurrentDay < 12)
        {
            SmallLeague.FinishDay(season);
        }

        // Both players hit everything and differ in one attempt. After twelve days 11 attempts are
        // too few and 12 are enough, so the minimum grows with the days or lies right at this
        // border.
        List<BasketballPlayer> players = season.GetAllListPlayers();
        (players[3].SeasonFieldGoalsAttempts, players[3].SeasonFieldGoalsMade) = (11, 11);
        (players[5].SeasonFieldGoalsAttempts, players[5].SeasonFieldGoalsMade) = (12, 12);
        // Clears the threes left from the simulated days, which would otherwise contradict the
        // field goals set above.
        players[3].Season3FieldGoalsAttempts = players[3].Season3FieldGoalsMade = players[5].Season3FieldGoalsAttempts = players[5].Season3FieldGoalsMade = 0;

        List<BasketballPlayer> ranking = PlayerRanking.List(season, PlayerRanking.Statistic.FieldGoals);
        Assert.Equal((players[5], 25), (ranking[0], ranking.Count));
        Assert.DoesNotContain(players[3], ranking);
    }

    /// <summary>
    /// The average is kept in the year itself, the best game as an entry of its records list. An
    /// average of 0 yields no record, which is why a year made with (0, 52) has a single one.
    /// </summary>
    private static BasketHistory CreateYear(int year, double pointsPerGame, double mostPoints)
    {
        BasketHistory history = new(year, null, false, 0, 0) { MostPpg = pointsPerGame };
        history.ListHistoryRecords.Add(new HistoryRecord(null, null, mostPoints, HistoryType.GameMostPoints));
        return history;
    }
}
