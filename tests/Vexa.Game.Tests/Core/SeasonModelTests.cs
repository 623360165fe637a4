/*
 * Covers the rules a season keeps over its course: the order of the standings, the length of a
 * streak, the hall of fame and the calendar. Standings and streaks are worked out from hand-made
 * teams and stats. The hall of fame test needs a whole small league, since it first writes a
 * history of past seasons and then retires the player against it. The calendar test sets nothing
 * but the current day and asks what is open.
 */
namespace Vexa.Game.Tests.Core;

public sealed class SeasonModelTests
{
    [Fact]
    public void Standings_go_by_conference_then_record_then_points()
    {
        using TestWorld world = new(seed: 1);
        (int Conference, int Wins, int Losses, int Margin)[] league = [(1, 2, 2, 0), (0, 1, 3, 0), (1, 10, 5, 9), (0, 3, 1, 0), (1, 20, 10, 40), (1, 10, 5, 9)];
        List<BasketballTeam> teams = [];
        List<SportsTeamStats> stats = [];
        foreach ((int conference, int wins, int losses, int margin) in league)
        {
            BasketballTeam team = new("City " + teams.Count, "Team", "#102030") { Conference = conference };
            team.AddPointsScored(margin);
            teams.Add(team);
            stats.Add(new SportsTeamStats(team.Id) { Wins = wins, Loses = losses });
        }

        // Conference 1 comes before 0. Teams 4, 2 and 5 have all won two thirds of their games; 4
        // leads with a margin of 40 against 9, while 2 and 5 are equal and keep their list order.
        Assert.Equal([4, 2, 5, 0, 3, 1], new StandingsCalculator<BasketballTeam>(teams, stats).ListTeams.Select(team => teams.IndexOf(team)));
        Assert.Equal([4, 5, 2], new StandingsCalculator<BasketballTeam>(teams, stats, [teams[4].Id, teams[5].Id]).ListTeams.Take(3).Select(team => teams.IndexOf(team)));
        // Named ids lift 5 above its equal 2, and here even above 4. Yet 2, named before 4, stays
        // behind it, so the ids are not simply the final order.
        Assert.Equal([5, 4, 2], new StandingsCalculator<BasketballTeam>(teams, stats, [teams[5].Id, teams[2].Id, teams[4].Id, teams[0].Id]).ListTeams.Take(3).Select(team => teams.IndexOf(team)));
        Assert.Equal([2, 1], new[] { 2, 3 }.Select(team => new StandingsCalculator<BasketballTeam>(teams, stats).GetConferenceRank(teams[team].Id)));
        // Conference and margin play no part here: 3 leads with three wins in four, and 2, 4 and 5
        // stay in list order.
        Assert.Equal([3, 2, 4, 5, 0, 1], StandingsCalculator<BasketballTeam>.SortTeamsByWinPoints(teams, stats).Select(team => teams.IndexOf(team)));
    }

    /// <summary>
    /// A run cannot exceed the games of its kind this season: W9 is cut to 3 + 1 = 4 wins, playoffs
    /// included, and L9 to 5 losses, given as -5.
    /// </summary>
    [Theory]
    [InlineData("-", 0)]
    [InlineData("W2", 2)]
    [InlineData("W9", 4)]
    [InlineData("L9", -5)]
    public void The_table_counts_a_run_from_this_season_on(string streak, int games) =>
        Assert.Equal(games, new SportsTeamStats("team") { Wins = 3, PlayoffsWins = 1, Loses = 5, Streak = streak }.GetSeasonStreak());

    /// <summary>Where the player spent his last seasons, the latest first; he retires from team B.</summary>
    [Theory]
    [InlineData("BBAAA", "A")]
    [InlineData("BBAA", "B")]
    [InlineData("BCAA", "A")]
    [InlineData("CBD", "B")]
    [InlineData("", "B")]
    public void A_great_player_is_honoured_where_he_was_at_home(string seasons, string hall)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballPlayer player = season.ListTeams[1].ListPlayers[0];
        player.SeasonsCount = 12;
        PlayerProfile coach = DataContainer.Instance.GetPlayer()!;
        // One step for each letter leaves room for the history: with five seasons the loop below
        // writes five different numbers, counting down from the latest.
        seasons.ToList().ForEach(_ => coach.IncreaseSeasonsCount());
        season.ListTeams[1].ListPlayers.Remove(player);
        // The player joins one team only while that season is saved, so the history places him
        // once a year. The team with most seasons wins, and a tie goes to B, where he retires:
        // BBAA gives B, BBAAA gives A.
        for (int i = 0; i < seasons.Length; i++)
        {
            BasketballTeam team = season.ListTeams[seasons[i] - 'A'];
            team.ListPlayers.Add(player);
            BasketballDataContainer.Instance.SaveSeasonStatsHistory(season, coach.SeasonsCount - 1 - i, null);
            team.ListPlayers.Remove(player);
        }

        season.AddPlayerToHallOfFame(season.ListTeams[1], season.ListTeams[0], player, sendMessage: false);

        Assert.Equal(season.ListTeams[hall[0] - 'A'].Id, Assert.Single(season.MapHallOfFame).Key);
        // The souvenir comes only when the honour falls to team A, which was passed as the second
        // team.
        Assert.Equal(hall == "A", SouvenirEngine.GetInstance().GetListSouvenirs().Count == 1);
    }

    /// <summary>
    /// Days 44 and 45 enclose the end of trading, 63 and 64 the end of the draft.
    /// </summary>
    [Theory]
    [InlineData(0, true, false, false)]
    [InlineData(10, true, false, true)]
    [InlineData(44, true, false, true)]
    [InlineData(45, false, false, true)]
    [InlineData(60, false, true, true)]
    [InlineData(63, false, true, true)]
    [InlineData(64, false, false, true)]
    [InlineData(70, false, false, false)]
    public void The_calendar_opens_trades_draft_and_interviews(int day, bool areTradesOpen, bool isDraftOpen, bool canHaveInterview)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = JsonConverter.FromJson<BasketballSeason>($$"""{"currentDay": {{day}}}""")!;

        Assert.Equal((areTradesOpen, isDraftOpen, canHaveInterview), (season.AreTradesOpen(), season.IsDraftOpen, season.CanHaveInterview()));
        // Once the players are drafted the draft is closed whatever the day, even on 60 and 63.
        season.SetHasDraftedPlayers(true);
        Assert.False(season.IsDraftOpen);
    }
}
