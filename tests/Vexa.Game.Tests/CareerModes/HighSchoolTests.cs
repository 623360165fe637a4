namespace Vexa.Game.Tests.CareerModes;

public sealed class HighSchoolTests
{
    private const int FirstDay = 20;
    private const int HalfYear = 10;

    private static HighSchoolEngine Engine => HighSchoolEngine.GetInstance();

    private static HighSchoolSeason School => Engine.GetSeason()!;

    [Fact]
    public async Task Better_coaches_see_more_in_a_game()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = await SampleCareer.Found();
        Engine.CreateSeason(season, season.ListTeams[0]);
        Engine.SetBudget(new HighSchoolBudget(3, 0, 0, 0));
        int points = School.CoachHighSchoolTeam!.TrainingPoints;

        School.PlayDay(season);

        HighSchoolMetadatas data = Engine.HighSchoolMetadatas;
        int won = School.GetTeamStatsById(School.CoachTeamId)!.Wins * data.TrainingPointsPerWinBonus;
        Assert.Equal(data.TrainingPointsPerGame + 75 + won, School.CoachHighSchoolTeam.TrainingPoints - points);
    }

    [Fact]
    public async Task A_school_year_runs_beside_the_league_day_by_day_and_ends_in_the_draft()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = await SampleCareer.Found();
        await SampleCareer.Play(FirstDay - season.CurrentDay - 1);
        Engine.CreateSeason(season, season.ListTeams[0]);
        Assert.False(Engine.SetBudget(new HighSchoolBudget(1, 2, 2, 1)), "It has five points.");
        Assert.True(Engine.SetBudget(new HighSchoolBudget(1, 1, 2, 1)));
        BasketballPlayer talent = School.ListFreeAgents[0];
        Assert.True(Engine.HireFreeAgent(talent));
        Assert.False(Engine.HireFreeAgent(talent), "He is here already.");
        int rating = School.CoachHighSchoolTeam!.GetPlayerByPlayerId(talent.Id)!.GetRating(3);
        Assert.True(Engine.TrainPlayer(talent, 3, 1));

        await SampleCareer.Play(1);
        Assert.Equal(0, School.CurrentChampionshipDay);
        await SampleCareer.Play(HalfYear);
        Assert.Equal(HalfYear, School.CurrentChampionshipDay);

        DataContainer.Instance.RestartGame();
        season = BasketballDataContainer.Instance.GetSeason()!;
        Assert.Equal(rating + 1, School.CoachHighSchoolTeam!.GetPlayerByPlayerId(talent.Id)!.GetRating(3));
        SportsTeamStats record = School.GetTeamStatsById(School.CoachTeamId)!;
        Assert.Equal(HalfYear, record.Wins + record.Loses);

        // Played ahead by hand, the school waits until the league has caught up.
        Assert.True((await Engine.PlayNextGame(season)).IsDone);
        await SampleCareer.Play(1);
        Assert.Equal(HalfYear + 1, School.CurrentChampionshipDay);
        await SampleCareer.Play(HalfYear + 1);
        Assert.Equal(WorldCupStep.FINISHED, School.CurrentStep);
        Assert.DoesNotMatch("[A-Z]{4,}", School.SeasonEndResultTitle + School.SeasonEndResultText + School.SeasonEndMiscNewsTitle + School.SeasonEndMiscNewsText);

        School.CoachTeam!.GetBasketballPlayerById(talent.Id)!.Age = 18;
        School.CoachHighSchoolTeam!.GetPlayerByPlayerId(talent.Id)!.ListRatings = [.. Enumerable.Repeat(99, HighSchoolPlayer.RatingsCount)];
        School.CoachHighSchoolTeam.GetPlayerByPlayerId(talent.Id)!.UpdateSportsPlayerFromRatings(School.CoachTeam.GetBasketballPlayerById(talent.Id)!);
        Engine.RestartSeason(season.ListTeams[0]);
        Assert.Equal((WorldCupStep.CHAMPIONSHIP, 20, false), (School.CurrentStep, School.ListGameDays.Count, School.CoachHighSchoolTeam.HasDecidedTheBudget));
        Assert.Equal((null, 0), (School.CoachHighSchoolTeam.SeasonGoalId, School.CountFreeSpots()));
        Assert.All(School.ListTeams, team => Assert.DoesNotContain(team.ListPlayers, player => player.Age > 18));
        Assert.Contains(School.ListPlayersGoingToUniversity, player => player.Id == talent.Id);

        School.ListPlayersGoingToUniversity.RemoveAll(player => player.Id != talent.Id);
        BasketballDraftClass draft = new();
        draft.GeneratePlayers();
        BasketballPlayer prospect = draft.GetPlayerById<BasketballPlayer>(talent.Id)!;
        Assert.True(Engine.HasTrained(prospect));
        Assert.False(Engine.HasTrained(draft.ListPlayers[0]));
        Assert.True(prospect.GetPlayerRating() >= draft.ListPlayers.Max(player => player.GetPlayerRating()), "Nobody could have been trained better.");
    }

    [Fact]
    public void Once_a_year_the_press_remembers_whom_the_coach_has_trained()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.AddNewSave();
        BasketballSeason season = SmallLeague.Found();
        (BasketballTeam own, BasketballTeam other) = (season.ListTeams[0], season.ListTeams[1]);
        Engine.CreateSeason(season, own);
        BasketballPlayer student = other.ListPlayers.MaxBy(player => player.GetPlayerRating())!;
        School.CoachHighSchoolTeam!.ListPlayers.Add(new HighSchoolPlayer(isScrub: false) { PlayerId = student.Id });

        for (int meeting = 0; meeting < 5; meeting++)
        {
            season.GenerateScoreForGameScore(new BasketballGameScore { HomeTeamId = own.Id, VisitorTeamId = other.Id }, new PlayerProfile(), own.Id);
        }

        PostmanMessage news = Assert.Single(Career.Inbox.GetListAllMessages(), message => message.Body.Contains($"player/{student.Id}", StringComparison.Ordinal) && Career.Articles.GetArticleById(message.TagId) is not null);
        Assert.DoesNotMatch("[A-Z]{4,}", news.Body);
    }

    [Fact]
    public async Task Without_his_team_the_playoffs_go_on_to_the_end()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.AddNewSave();
        BasketballSeason season = SmallLeague.Found();
        Engine.CreateSeason(season, season.ListTeams[0]);
        for (int day = 0; day < School.ListGameDays.Count && School.CurrentStep == WorldCupStep.CHAMPIONSHIP; day++)
        {
            School.GetTeamStatsById(School.CoachTeamId)!.Wins = 0;
            await Engine.PlayNextGame(season);
        }

        Assert.Equal(WorldCupStep.FINISHED, School.CurrentStep);
    }

    [Fact]
    public void A_school_whose_league_is_over_sooner_plays_on_to_its_champion()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.AddNewSave();
        BasketballSeason season = SmallLeague.Found();
        Engine.CreateSeason(season, season.ListTeams[0]);

        Engine.RestartSeason(season.ListTeams[0]);

        Assert.Single(School.ListTeams, team => team.HasAward(SportsTeam.AwardLeagueChampion));
        Assert.Equal((WorldCupStep.CHAMPIONSHIP, 0), (School.CurrentStep, School.CurrentChampionshipDay));
    }

    [Fact]
    public void Where_nobody_is_drafted_the_universities_recruit_whoever_has_left_school()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.AddNewSave();
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College });
        Engine.CreateSeason(season, season.ListTeams[0]);
        Engine.RestartSeason(season.ListTeams[0]);
        List<BasketballPlayer> graduates = [.. School.ListPlayersGoingToUniversity];

        season.OnFreeAgencyOpening();

        Assert.NotEmpty(graduates);
        Assert.All(graduates, graduate => Assert.Contains(graduate, season.GetFreeAgentsTeam().ListPlayers));
        Assert.Empty(School.ListPlayersGoingToUniversity);
    }

    [Theory]
    [InlineData(40, 1, false, false)]
    [InlineData(68, 1, true, false)]
    [InlineData(64, 1, false, false)]
    [InlineData(64, 4, true, false)]
    [InlineData(79, 1, true, true)]
    public void A_school_hopes_for_nobody_better_than_it_can_train(int rating, int coaching, bool canHopeForSeventy, bool canHopeForEighty)
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.AddNewSave();
        Engine.CreateSeason(SmallLeague.Found(), new BasketballTeam());
        CoachHighSchoolTeam team = School.CoachHighSchoolTeam!;
        team.ListPlayers.ForEach(player => player.ListRatings = [.. Enumerable.Repeat(rating, HighSchoolPlayer.RatingsCount)]);
        HashSet<HighSchoolGoal.GoalType> goals = [];
        for (int year = 0; year < 100; year++)
        {
            (team.HasDecidedTheBudget, team.TrainingPoints) = (false, 0);
            Assert.True(Engine.SetBudget(new HighSchoolBudget(coaching, 0, 0, 0)));
            goals.Add(Engine.HighSchoolMetadatas.GetSeasonGoalById(team.SeasonGoalId)!.Type);
        }

        Assert.Equal((canHopeForSeventy, canHopeForEighty), (goals.Contains(HighSchoolGoal.GoalType.PlayerSeventy), goals.Contains(HighSchoolGoal.GoalType.PlayerEighty)));
        Assert.Contains(HighSchoolGoal.GoalType.Champion, goals);
    }

    [Fact]
    public void A_levels_price_is_the_one_that_is_taken()
    {
        using TestWorld world = new(seed: 1);
        HighSchoolPlayer player = new(isScrub: false) { ListRatings = [.. Enumerable.Repeat(97, 10)] };
        HighSchoolMetadatas prices = new() { BaseUpgradePrice = 10, UpgradePriceCoefficient = 1.01 };

        Assert.Equal(player.GetUpgradePrice(0, 2, prices), player.GetUpgradePrice(0, 5, prices));
        player.Improve(0, 5);
        Assert.Equal((99, 0), (player.GetRating(0), player.GetUpgradePrice(0, 1, prices)));
    }
}
