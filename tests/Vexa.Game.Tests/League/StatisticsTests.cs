/*
 * Guards the rules by which players and clubs are ranked: who has played enough to lead, how
 * totals become averages, and what the playoffs may change. Some tests play days of a small league
 * through SmallLeague.FinishDay, others build contenders with fixed games and points so that the
 * figures can be worked out. Closing the regular season separates the figures for titles from
 * those of the playoffs, so tests that play on call CloseRegularSeason first.
 */
namespace Vexa.Game.Tests.League;

public class StatisticsTests
{
    [Fact]
    public void From_the_tenth_day_on_titles_need_half_of_the_games()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        int everyone = season.GetAllListPlayers().Count;
        while (season.CurrentDay < 9)
        {
            SmallLeague.FinishDay(season);
        }

        // The newcomer has not played a game. On day 9 he still counts, and one day later the
        // limit drops him from the list for titles.
        season.ListTeams[0].AddNewPlayer(new RatedPlayer(70));
        Assert.Equal(everyone + 1, BasketballStatsEngine.GetListEligiblePlayers(season, true).Count());

        SmallLeague.FinishDay(season);

        Assert.DoesNotContain(BasketballStatsEngine.GetListEligiblePlayers(season, true), player => player.SeasonGames < 5);
        // With false the limit on games does not apply, so the newcomer is back in the count.
        Assert.Equal(everyone + 1, BasketballStatsEngine.GetListEligiblePlayers(season, false).Count());
        Assert.Equal(
            season.GetAllListPlayers().Where(player => player.SeasonGames >= 5).Max(player => player.GetSeasonPtsPerGame()),
            BasketballStatsEngine.GetBestScorer(BasketballStatsEngine.GetListEligiblePlayers(season, true))?.GetSeasonPtsPerGame());
    }

    [Fact]
    public void A_short_season_has_leaders_and_clubs_are_measured_by_their_own_games()
    {
        using TestWorld world = new();
        // In this season a club has played 10 games after 20 days. Half of its own games is
        // therefore 5, where half of the days would be 10.
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsShortSeason = true });
        while (season.CurrentDay < 20)
        {
            SmallLeague.FinishDay(season);
        }

        BasketballTeam team = season.ListTeams[0];
        Assert.Equal(10, season.GetTeamStatsById(team.Id)!.GetTotalGamesPlayed());
        // Compares the sequences, so the order of the players has to be kept as well.
        Assert.Equal(season.GetAllListPlayers().FindAll(player => player.SeasonGames >= 5), BasketballStatsEngine.GetListEligiblePlayers(season, true));
        Assert.Equal((team.PointsScored - team.PointsAllowed) / 10.0, BasketballStatsEngine.GetAveragePointsDiff(season, team));
    }

    [Fact]
    public void Who_plays_longer_in_the_playoffs_is_no_better_for_it()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        SmallLeague.FinishDay(season);
        BasketballTeam last = BasketballStatsEngine.GetReboundsRank(season)[^1];
        int place = FindPlace();

        // The regular season is closed before the playoffs are added, as it would be in a real
        // year.
        last.ListPlayers.ForEach(player => player.CloseRegularSeason());
        // One regular game and two playoff games make three, and the rebounds are tripled to
        // match. The average per game is unchanged, so the club must stay last.
        season.GetTeamStatsById(last.Id)!.TotalPlayoffsGamesPlayed = 2;
        last.ListPlayers.ForEach(player => (player.SeasonOffensiveRebounds, player.SeasonDefensiveRebounds) = (3 * player.SeasonOffensiveRebounds, 3 * player.SeasonDefensiveRebounds));

        Assert.Equal(last, BasketballStatsEngine.GetReboundsRank(season)[^1]);
        Assert.Equal(place, FindPlace());

        int FindPlace() => ClubYear.Find(season, last)!.Places.Single(place => place.Statistic == ClubYear.Statistic.Rebounds).Rank;
    }

    [Fact]
    public void A_club_keeps_what_was_done_for_it_when_players_come_and_go()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();

        // As in a career whose season began before clubs counted.
        BasketballTeam former = season.ListTeams[2];
        // This club has points on its own account before the first day is played. Its rebounds are
        // therefore expected from its current players, as the last check shows.
        former.AddPointsScored(80);
        SmallLeague.FinishDay(season);
        (BasketballTeam club, BasketballTeam other) = (season.ListTeams[0], season.ListTeams[1]);
        double rebounds = BasketballStatsEngine.GetTeamTotalRebounds(club);
        Assert.Equal(club.ListPlayers.Sum(player => player.GetSeasonRebounds()), rebounds);

        // The other club's best rebounder makes the move visible: if the total were summed over
        // the current players, it would jump when he arrives.
        BasketballPlayer newcomer = other.ListPlayers.MaxBy(player => player.GetSeasonRebounds())!;
        other.RemoveGivenPlayers([newcomer]);
        club.AddNewPlayer(newcomer);

        Assert.Equal(rebounds, BasketballStatsEngine.GetTeamTotalRebounds(club));
        // The club's yearly review must show the same figure as the statistics engine.
        Assert.Equal(rebounds, ClubYear.Find(season, club)!.Places.Single(place => place.Statistic == ClubYear.Statistic.Rebounds).Value);
        Assert.Equal(former.ListPlayers.Sum(player => player.GetSeasonRebounds()), BasketballStatsEngine.GetTeamTotalRebounds(former));
    }

    [Fact]
    public void Wins_are_added_game_by_game_and_not_in_the_playoffs()
    {
        using TestWorld world = new();
        AwardLeague.Contender player = new("Star", BasketballPlayer.PositionPointGuard, games: 41, points: 30);
        double half = player.GetSeasonWar();
        Assert.InRange(half, 1, 10);

        // The same 41 games at the same 30 points again, so the value has to double. An average
        // would have stayed where it was.
        player.Play(games: 41, points: 30);
        Assert.Equal(2 * half, player.GetSeasonWar(), 6);

        // Without this call the next 20 games would count as regular ones and raise the saved
        // value.
        player.CloseRegularSeason();
        player.Play(games: 20, points: 50);
        player.SaveSeasonWar();
        Assert.Equal(2 * half, player.ListSeasonWars.Single(), 6);
    }

    [Fact]
    public void A_short_season_is_remembered_like_a_full_one()
    {
        using TestWorld world = new();
        // The season is founded for its effect on the world: the player is not part of it, but his
        // saved value depends on it being short.
        SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsShortSeason = true });
        AwardLeague.Contender player = new("Star", BasketballPlayer.PositionPointGuard, games: 41, points: 30);

        player.SaveSeasonWar();

        // The saved value is twice the running one, so half as many games are remembered like a
        // full year.
        Assert.Equal(2 * player.GetSeasonWar(), player.ListSeasonWars.Single(), 6);
    }

    [Fact]
    public void A_leader_has_something_and_the_first_of_equals_leads()
    {
        using TestWorld world = new();
        List<BasketballPlayer> players = [new RatedPlayer(70), new AwardLeague.Contender("First", 0, games: 2, points: 0), new AwardLeague.Contender("Second", 0, games: 2, points: 0)];
        // Nobody has an assist yet, and a best of zero is no leader but null.
        Assert.Null(BasketballStatsEngine.GetBestAssister(players));
        Assert.Same(players[0], BasketballStatsEngine.GetBestCareerScorer(players));

        // Four assists in two games each are a tie, which the earlier player in the list wins.
        players[1].SeasonAssists = players[2].SeasonAssists = 4;

        Assert.Same(players[1], BasketballStatsEngine.GetBestAssister(players));
    }

    [Fact]
    public void Neither_more_games_nor_the_playoffs_make_a_leader()
    {
        using TestWorld world = new();
        // Tireless has more points in all, 82 * 26 = 2132 against 70 * 28 = 1960, but the lower
        // average.
        AwardLeague.Contender tireless = new("Tireless", BasketballPlayer.PositionPointGuard, games: 82, points: 26);
        AwardLeague.Contender best = new("Best", BasketballPlayer.PositionPointGuard, games: 70, points: 28);
        List<BasketballPlayer> players = [tireless, best];
        // Taken before the playoffs, to show below that they leave the value as it was.
        double efficiency = tireless.GetMvpEfficiency();
        players.ForEach(player => player.CloseRegularSeason());

        // The average over the whole year becomes (2132 + 1000) / 102, about 30.7, and passes the
        // 28 of the other. The best scorer must still be chosen by the regular season.
        tireless.Play(games: 20, points: 50);

        Assert.True(tireless.GetSeasonPtsPerGame() > best.GetSeasonPtsPerGame());
        Assert.Same(best, BasketballStatsEngine.GetBestScorer(players));
        Assert.Equal((26, efficiency), (tireless.GetRegularSeason().GetPtsPerGame(), tireless.GetMvpEfficiency()));
    }

    [Fact]
    public void One_lucky_three_makes_no_leader()
    {
        using TestWorld world = new();
        // 29 of 29 beats 12 of 30 by percentage, but 29 attempts in 30 games are less than one a
        // game, against 1.5 for the shooter. Too few attempts keep a perfect percentage out.
        AwardLeague.Contender lucky = new("Lucky", BasketballPlayer.PositionPointGuard, games: 30, points: 0) { Season3FieldGoalsAttempts = 29, Season3FieldGoalsMade = 29 };
        AwardLeague.Contender shooter = new("Shooter", BasketballPlayer.PositionPointGuard, games: 20, points: 0) { Season3FieldGoalsAttempts = 30, Season3FieldGoalsMade = 12 };

        Assert.Same(shooter, BasketballStatsEngine.GetBest3Shooter([lucky, shooter]));
    }

    /// <summary>"We need guards" is said of the weakest third of the league. Who knows little may see the middle as he feels.</summary>
    [Theory]
    [InlineData(0, 100, false, 0)]
    [InlineData(4, 100, false, 1)]
    [InlineData(8, 100, true, 2)]
    [InlineData(5, 50, true, 2)]
    [InlineData(3, 50, false, 0)]
    [InlineData(0, 50, true, 0)]
    [InlineData(8, 0, true, 2)]
    public void An_assistant_compares_the_team_with_the_league(int place, int skill, bool isPositive, int level)
    {
        using TestWorld world = new();
        BasketballSeason season = new();
        for (int strength = 0; strength < 9; strength++)
        {
            // Popularity grows with the index, so place 0 is the lowest of nine and each third has
            // three clubs. Places 3 to 5 are the middle, where an assistant with skill 50 may say
            // 2 or 0 by mood. Places 0 and 8 keep their level even for little skill.
            season.AddNewTeam(new BasketballTeam("Akron", "Larks", "#102030") { Popularity = 10 + strength });
        }

        Assert.Equal(level, BasketballStatsEngine.GetTeamLevel(season, season.ListTeams[place], team => team.Popularity, skill, isPositive));
    }
}
