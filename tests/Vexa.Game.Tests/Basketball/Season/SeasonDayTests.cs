/*
 * Checks what finishing a day does to games, standings, injuries, rivalry and the calendar. Tests
 * change the day that lies ahead, for instance by entering a result or removing the coach's game,
 * then call SmallLeague.FinishDay and compare the season. The longest one runs from spring
 * training through 82 days into the playoffs, which PlayThePlayoffs brings to an end.
 * FailingStoryline takes the place of the world's storyline to show that its exception doesn't
 * stop the rest of the day.
 */
namespace Vexa.Game.Tests.Basketball;

public class SeasonDayTests
{
    [Fact]
    public void A_day_books_every_game_once_and_keeps_the_coachs_own_result()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        string coachTeamId = season.ListTeams[0].Id;
        // The coach's game gets its result before the day is finished, and the 91 points must
        // still be there afterwards instead of a simulated score.
        BasketballGameScore own = season.GetTodayTeamGameScore(coachTeamId)!;
        (own.FinalHomeTeamScore, own.FinalVisitorTeamScore, own.Summary) = (91, 90, "Completed");

        SmallLeague.FinishDay(season);

        Assert.Equal(1, season.CurrentDay);
        Assert.False(season.HasToFinishDay);
        Assert.Equal(91, season.GetGameDay(0)!.GetGameScoreByTeamId(coachTeamId)!.FinalHomeTeamScore);
        // Sixteen teams play eight games a day. The coach's was complete beforehand and isn't
        // added to the standings here, which leaves seven wins and seven losses.
        Assert.Equal(7, season.ListTeamsStats.Sum(stats => stats.Wins));
        Assert.Equal(7, season.ListTeamsStats.Sum(stats => stats.Loses));
        // What one team gains in Elo another loses, so the sum stays at sixteen times 1200.
        Assert.Equal(16 * 1200, season.ListTeams.Sum(team => team.Elo));
    }

    [Fact]
    public void A_failing_storyline_costs_nothing_else_of_the_day()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        FailingStoryline storyline = new();
        world.Storyline = storyline;
        for (int day = 0; day < 5; day++)
        {
            SmallLeague.FinishDay(season);
        }

        // The storyline was called on each of the five days and threw each time, and still the
        // calendar moved on five days.
        Assert.Equal(5, storyline.Failures);
        Assert.Equal(5, season.CurrentDay);
        // The weekly vote, which comes last, has run: it starts every player's best game anew.
        Assert.All(season.GetAllListPlayers(), player => Assert.Equal(0, player.LastGameScore));
    }

    [Fact]
    public void What_rules_the_league_rules_the_matches_that_nobody_watches()
    {
        using TestWorld world = new();
        Assert.True(CountSteals(true) > 1.5 * CountSteals(false));

        static int CountSteals(bool areSuper)
        {
            // Each call founds a league of its own, so the steals of one setting don't mix with
            // those of the other.
            BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsSuperStealEnabled = areSuper });
            for (int day = 0; day < 3; day++)
            {
                SmallLeague.FinishDay(season);
            }

            return season.GetAllListPlayers().Sum(player => player.SeasonSteals);
        }
    }

    /// <summary>Whom the rival has thrown out of the playoffs isn't beaten again on every day that follows.</summary>
    [Fact]
    public void A_day_off_is_no_game_against_the_rival()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        // Leaves a recent result against the rival. With the coach's game taken off the day below,
        // finishing the day must clear it and not repeat it.
        team.HasPlayedAgainstRival(true, false);
        season.GetCurrentGameDay()!.ListGameScores.Remove(season.GetTodayTeamGameScore(team.Id)!);

        SmallLeague.FinishDay(season);

        Assert.Null(team.HasRecentlyWonAgainstRival);
    }

    [Fact]
    public void The_calendar_runs_from_spring_to_the_playoffs()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        Preseason.Start(season);
        // Careers are noted before spring training and compared after it, because its games must
        // leave no trace in them.
        List<(double Games, int Points, int Best)> careers = ListCareers();
        for (int day = 0; day < 8; day++)
        {
            Assert.True(season.IsPreseason);
            SmallLeague.FinishDay(season);
        }

        Assert.False(season.IsPreseason);
        // The calendar starts again at day 0 with 82 new days, after the eight of spring.
        Assert.Equal(0, season.CurrentDay);
        Assert.Equal(82, season.ListGamedaysIds.Count);
        Assert.All(season.ListTeamsStats, stats => Assert.Equal(0, stats.Wins + stats.Loses));
        Assert.All(season.GetAllListPlayers(), player => Assert.Equal(0, player.SeasonGames));
        Assert.All(season.ListTeams, team => Assert.Equal(0, team.OverallWins + team.OverallLosses));
        Assert.Equal(careers, ListCareers());

        for (int day = 0; day < 82; day++)
        {
            Assert.False(season.IsInPlayoffs);
            SmallLeague.FinishDay(season);
        }

        Assert.True(season.IsInPlayoffs);
        Assert.Equal(82 * 8, season.ListTeamsStats.Sum(stats => stats.Wins));
        // The draft order must give each place from 0 to 15 once.
        Assert.Equal(Enumerable.Range(0, 16), season.ListTeams.Select(team => team.DraftOrder).Order());
        // First place goes to a team with the fewest wins. Wins are compared instead of teams
        // because several may share the lowest number.
        Assert.Equal(season.ListTeamsStats.Min(stats => stats.Wins), season.GetTeamStatsById(season.ListTeams.Single(team => team.DraftOrder == 0).Id)!.Wins);
        PlayThePlayoffs(season);

        // Sorted by id, so that players who change places between the two calls don't make the
        // lists differ.
        List<(double Games, int Points, int Best)> ListCareers() =>
            season.GetAllListPlayers().OrderBy(player => player.Id, StringComparer.Ordinal).Select(player => (player.PlayedGames, player.GetCareerPointsMade(), player.MaxPoints)).ToList();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_injury_lasts_days_whether_there_is_a_game_or_not(bool isDayOff)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        BasketballPlayer substitute = team.ListPlayers[^1], rookie = SamplePlayers.Create(), freeAgent = SamplePlayers.Create();
        DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!.ListPlayers.Add(rookie);
        season.GetFreeAgentsTeam().AddNewPlayer(freeAgent);
        // The substitute is included only on the day without a game; the rookie and the free agent
        // have no game with the team in either case.
        BasketballPlayer[] injured = isDayOff ? [substitute, rookie, freeAgent] : [rookie, freeAgent];
        Array.ForEach(injured, player => player.InjuryDays = 9);
        if (isDayOff)
        {
            season.GetCurrentGameDay()!.ListGameScores.Remove(season.GetTodayTeamGameScore(team.Id)!);
        }

        SmallLeague.FinishDay(season);

        Assert.All(injured, player => Assert.Equal(8, player.InjuryDays));
    }

    [Fact]
    public void Where_one_game_decides_the_title_it_names_the_best_player()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College });
        // Runs through the season and the playoffs alike, until there is a champion whose roster
        // can be searched for the best player.
        while (!season.IsSeasonComplete())
        {
            SmallLeague.FinishDay(season);
        }

        Assert.Equal(season.PlayoffsChampionTeamId, season.GetPlayerTeamById(season.CupMvpPlayerId)?.Id);
    }

    /// <summary>
    /// Plays from the first day of the playoffs to the champion and checks that the length is
    /// possible. Eight opening pairs need three wins each and the seven later ones four, so there
    /// are 24 + 28 = 52 to 40 + 49 = 89 games. They take 3 + 4 + 4 + 4 = 15 to 5 + 7 + 7 + 7 = 26
    /// days.
    /// </summary>
    private static void PlayThePlayoffs(BasketballSeason season)
    {
        int games = 0;
        int days = 0;
        while (!season.IsSeasonComplete())
        {
            // Counted before the day is finished, because afterwards the current day is the next
            // one.
            games += season.GetCurrentGameDay()!.ListGameScores.Count;
            days++;
            SmallLeague.FinishDay(season);
        }

        Assert.InRange(games, 52, 89);
        Assert.InRange(days, 15, 26);
        Assert.Contains(season.PlayoffsChampionTeamId, season.ListPlayoffsFinaleTeamIds);
        Assert.Equal(4, season.GetTeamStatsById(season.PlayoffsChampionTeamId)!.PlayoffsWins);
        Assert.Contains(BasketballPlayer.TitleCupMvp, season.GetPlayerById(season.CupMvpPlayerId)!.ListTitles);
        // Wins in the playoffs are kept apart, so the regular season still shows 82 days of eight
        // games.
        Assert.Equal(82 * 8, season.ListTeamsStats.Sum(stats => stats.Wins));
    }

    /// <summary>
    /// Replaces one method of the engine and inherits the rest. The method is implemented for the
    /// interface explicitly, so it runs only when called through IStorylineEngine.
    /// </summary>
    private sealed class FailingStoryline : BasketballStorylineEngine, IStorylineEngine
    {
        public int Failures { get; private set; }

        bool IStorylineEngine.OnSeasonDayPassed(
            PlayerProfile player, SportsTeam team, SportsTeam? rivalTeam, int day, bool isPlayoffs, SeasonConfig seasonConfig)
        {
            // Counted before throwing, or the call would leave no trace.
            Failures++;
            throw new InvalidOperationException("No plot today.");
        }
    }
}
