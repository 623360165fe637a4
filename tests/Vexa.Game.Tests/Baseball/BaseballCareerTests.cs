/*
 * Founds baseball careers in a test world, plays or alters them, and checks what the season, the
 * awards, the goals and the scouting make of it. Each test opens its own TestWorld first, since
 * the containers and engines are reached through shared instances, and then takes the season from
 * SampleBaseballCareer.Found. Days are closed through SampleBaseballCareer.Play, while single
 * games are driven pitch by pitch. Several tests set ratings, levels or stats by hand, so that
 * only one outcome is possible.
 */
namespace Vexa.Game.Tests.Baseball;

public sealed class BaseballCareerTests
{
    /// <summary>
    /// Stops a game in its fourth inning, saves, restarts and compares the JSON before and after,
    /// then finishes game and season days to show that the loaded objects still work.
    /// </summary>
    [Fact]
    public async Task A_stored_career_is_read_again_and_played_on()
    {
        using TestWorld world = new();
        BaseballSeason season = await SampleBaseballCareer.Found();
        await SampleBaseballCareer.Play(2);
        BaseballGame game = new(season.ListTeams[0], season.ListTeams[1]);
        while (game.CurrentInning < 4)
        {
            game.PlayNextPitch();
        }

        BaseballDataContainer.Instance.SaveCurrentGame(game);
        Career.Save(withGameDays: true);
        // Both texts are taken before the restart, because afterwards season and game are fetched
        // anew and the old objects no longer stand for the career.
        string stored = JsonConverter.ToJson(season);
        string storedGame = JsonConverter.ToJson(game);
        // The save has to be written out before the restart, or there would be nothing complete to
        // read.
        Assert.True(SaveManager.WriteWaiting());

        DataContainer.Instance.RestartGame();
        season = BaseballDataContainer.Instance.GetSeason()!;
        // Found sets this on the season object it returns, and this is a newly fetched one. It is
        // set before the comparison, which therefore does not show whether the flag itself was
        // stored.
        season.IsCoachReplaced = true;
        Assert.Equal(stored, JsonConverter.ToJson(season));
        game = BaseballDataContainer.Instance.GetCurrentGame()!;
        Assert.Equal(storedGame, JsonConverter.ToJson(game));
        while (!game.IsFinished)
        {
            game.PlayNextPitch();
        }

        await SampleBaseballCareer.Play(2);
        // Two days before the save and two after it make four, so the day counter went on instead
        // of starting again.
        Assert.Equal(4, season.CurrentDay);
        Assert.Null(BaseballDataContainer.Instance.GetCurrentGame());
        // Letters and news fail alone, and only the log tells.
        Assert.DoesNotContain("[Error]", TestContext.Current.TestOutputHelper!.Output, StringComparison.Ordinal);
    }

    [Fact]
    public async Task Of_two_equal_records_the_better_run_difference_leads_through_trades_and_playoffs()
    {
        using TestWorld world = new();
        BaseballSeason season = await SampleBaseballCareer.Found();
        await SampleBaseballCareer.Play(2);
        List<BaseballGameScore> games = [.. season.ListGamedaysIds.Take(2).SelectMany(day => DataContainer.Instance.GetGameDay<BaseballGameDay>(day)!.ListGameScores)];
        BaseballTeam team = season.ListTeams[0];
        // The margin is summed from the team's own side, at home and away. A 5-3 win at home and a
        // 2-6 loss away give 2 - 4 = -2.
        double expected = games.Where(game => game.HomeTeamId == team.Id).Sum(game => game.HomeTeamScore - game.VisitorTeamScore)
            + games.Where(game => game.VisitorTeamId == team.Id).Sum(game => game.VisitorTeamScore - game.HomeTeamScore);
        // The batter with the most runs leaves, so a difference added up from the present roster
        // would now be wrong.
        team.ReleasePlayer(team.ListBatters.MaxBy(batter => batter.SeasonRuns)!);
        Assert.Equal(expected, team.GetPointDifferential());

        // New stats for every club leave no record to tell them apart, so the table's order has to
        // come from something else, and starting the playoffs must not change it.
        season.ListTeamsStats.Clear();
        season.ListTeamsStats.AddRange(season.ListTeams.Select(club => new SportsTeamStats(club.Id)));
        List<string> table = season.GetStandings().ListTeams.ConvertAll(club => club.Id);
        Playoffs.Start(season);
        Assert.Equal(table, season.GetStandings().ListTeams.ConvertAll(club => club.Id));
    }

    [Fact]
    public async Task A_favorite_player_works_toward_a_goal_of_his_own()
    {
        using TestWorld world = new();
        BaseballSeason season = await SampleBaseballCareer.Found();
        PlayerGoalsEngine engine = PlayerGoalsEngine.GetInstance();
        BaseballBatter batter = ((BaseballTeam)Career.Team).ListBatters.MaxBy(player => player.CareerLine.Ops)!;
        engine.DesignateAsFavoritePlayer(batter);
        // The goal drawn for the batter only has to be one for batters. It is then replaced by a
        // known one, 50 hits, so that the progress can be compared with a single stat.
        BaseballPlayerGoalMetadata goal = Assert.IsType<BaseballPlayerGoalMetadata>(engine.GetPlayerGoalMetadata(engine.GetPlayerGoal(batter)));
        Assert.True(goal.IsForBatters);
        (engine.GetPlayerGoal(batter)!.MetadataId, engine.GetPlayerGoal(batter)!.Target) = ("goal_hits", 50);

        await SampleBaseballCareer.Play(6);

        // Without a hit, the comparison below would hold as 0 = 0 and show nothing.
        Assert.NotEqual(0, batter.SeasonHits);
        Assert.Equal(batter.SeasonHits, engine.GetPlayerGoal(batter)!.CurrentProgress);
    }

    [Fact]
    public async Task When_one_club_trains_a_player_the_others_train_their_best_batter()
    {
        using TestWorld world = new();
        BaseballSeason season = await SampleBaseballCareer.Found();
        BaseballPitcher pitcher = season.ListTeams[0].ListPitchers[0];

        season.TrainPlayer(pitcher, season.ListTeams[0]);

        // Exactly one player in each club has a bonus, and it is 1. In the first club that is the
        // pitcher.
        Assert.All(season.ListTeams, team => Assert.Equal(1, Assert.Single(team.Players, player => player.TrainingBonus > 0).TrainingBonus));
        // A batter's bonus goes wholly into hits. Untrained batters have 0 on both sides.
        Assert.All(season.GetAllBatters(), batter => Assert.Equal(batter.TrainingBonus, batter.BonusHits));
        // Ratings are compared instead of players, so any of several equally good batters may have
        // been chosen. The first club is skipped because it has no trained batter, and Single
        // would throw.
        Assert.All(season.ListTeams.Skip(1), team => Assert.Equal(
            team.ListBatters.Where(batter => batter.CanBeTrained()).Max(batter => batter.GetPlayerRating()), team.ListBatters.Single(batter => batter.TrainingBonus > 0).GetPlayerRating()));
    }

    [Fact]
    public async Task The_best_newcomer_has_his_title_in_a_year_without_new_pitchers()
    {
        using TestWorld world = new();
        BaseballSeason season = await SampleBaseballCareer.Found();
        // No pitcher is left at rookie level, so the vote has to cope with an empty field of
        // pitchers and still give a batter his title.
        season.GetAllPitchers().ToList().ForEach(pitcher => pitcher.PlayerLevel = SportsPlayer.PlayerLevelNormal);
        season.ListTeams[3].ListBatters[0].PlayerLevel = SportsPlayer.PlayerLevelRookie;

        BaseballAwarder.VoteForRookieOfYear(season);

        Assert.Single(season.GetAllBatters(), batter => batter.ListTitles.Contains(BaseballPlayer.TitleRookieYear));
        Assert.All(season.ListTeams, team => Assert.Equal(0, team.RookieYearCount));
    }

    [Fact]
    public async Task The_best_newcomer_is_rookie_of_the_year_even_when_nobody_is_more_valuable()
    {
        using TestWorld world = new();
        BaseballSeason season = await SampleBaseballCareer.Found();
        // 150 hits in 300 at bats with 50 home runs put this rookie ahead of everybody, as no game
        // is played in this test. He should win both titles, and neither may shut out the other.
        BaseballBatter rookie = season.ListTeams[3].ListBatters[0];
        (rookie.PlayerLevel, rookie.SeasonAtBat, rookie.SeasonHits, rookie.SeasonHomeruns) = (SportsPlayer.PlayerLevelRookie, 300, 150, 50);

        // Awards are handled before the day is counted, once for each day of the season, so the
        // day on which the votes fall is reached whichever it is.
        for (int day = 0; day < season.DaysInSeason; day++)
        {
            season.ManageAwardsForPlayers();
            season.CountDay();
        }

        Assert.Contains(BaseballPlayer.TitleRookieYear, rookie.ListTitles);
        Assert.Contains(BaseballPlayer.TitleMvp, rookie.ListTitles);
    }

    [Fact]
    public async Task Everybody_is_at_home_about_as_often_as_away()
    {
        using TestWorld world = new();
        BaseballSeason season = await SampleBaseballCareer.Found();

        List<BaseballGameScore> games = [.. Enumerable.Range(0, season.DaysInSeason).SelectMany(day => season.GetGameDay(day)!.ListGameScores)];

        // The allowed range is 41 home games, give or take five, counted over the whole schedule
        // without playing it.
        Assert.All(season.ListTeams, team => Assert.InRange(games.Count(game => game.HomeTeamId == team.Id), 36, 46));
    }

    [Fact]
    public async Task No_stranger_comes_twice()
    {
        using TestWorld world = new();
        BaseballSeason season = await SampleBaseballCareer.Found();
        BaseballTeam team = (BaseballTeam)Career.Team;
        // The number of available strangers is read before the first reward, so the loop uses up
        // exactly all of them.
        int strangers = BaseballDataContainer.Instance.GetExistingPlayers(SportsTeam.SpecialTeamName).Count;
        HashSet<string> seen = [];
        for (int i = 0; i < strangers; i++)
        {
            season.OnStorylineReward();
            BaseballPlayer stranger = Assert.IsAssignableFrom<BaseballPlayer>(Assert.Single(team.Players, player => player.IsLegendary()));
            // Add returns false for an id already seen, which is how a stranger coming twice would
            // show.
            Assert.True(seen.Add(stranger.UniqueId!));
            // He has to leave before the next reward, or Single would find two legendary players.
            // Releasing him must not make him available again.
            team.ReleasePlayer(stranger);
        }

        // With everybody used up, one more reward brings nobody and does not throw.
        season.OnStorylineReward();

        Assert.DoesNotContain(team.Players, player => player.IsLegendary());
    }

    [Fact]
    public async Task Only_the_scout_who_has_found_the_coachs_man_abroad_is_credited()
    {
        using TestWorld world = new();
        BaseballSeason season = await SampleBaseballCareer.Found();
        ScoutingEngine scouting = ScoutingEngine.GetInstance();
        scouting.GenerateListScouts();
        List<Scout> scouts = scouting.GetListScouts()!;
        BaseballPlayer prospect = scouting.GenerateNewProspect(GameAssets.Get<ScoutingMetadata>().ListContinents[1]);
        // Only the second scout reports on the prospect, so only he may be credited below.
        scouting.GenerateScoutingReport(scouts[1], prospect);

        season.OnInternationalPickDone((BaseballTeam)Career.Team, prospect);
        // A pick that brings nobody has to pass without an exception and without crediting a
        // scout: the counts stay 0, 1, 0.
        season.OnInternationalPickDone((BaseballTeam)Career.Team, null);

        Assert.Equal([0, 1, 0], scouts.Take(3).Select(scout => scout.DraftedPlayers));
        Assert.Contains(prospect, Career.Team.Players);
    }
}
