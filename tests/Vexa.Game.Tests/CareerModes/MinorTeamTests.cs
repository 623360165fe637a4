namespace Vexa.Game.Tests.CareerModes;

public class MinorTeamTests
{
    [Theory]
    [InlineData("/", true, "W1")]
    [InlineData("/", false, "L1")]
    [InlineData("W3", true, "W4")]
    [InlineData("W3", false, "L1")]
    [InlineData("L9", false, "L10")]
    public void A_streak_grows_or_starts_anew(string streak, bool win, string next) => Assert.Equal(next, MinorTeam.CalculateStreak(streak, win));

    [Fact]
    public async Task The_club_pays_its_minor_team()
    {
        using TestWorld world = new(seed: 1);
        BasketballTeam club = (await SampleCareer.Found()).GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        double payroll = club.CurrentPayroll;
        BasketballPlayer rookie = SamplePlayers.Create();
        rookie.CurrentContract = new SportsContract(1, 7, false, false);

        DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!.ListPlayers.Add(rookie);

        Assert.Equal(payroll + 7, club.CurrentPayroll, 6);
    }

    [Fact]
    public void A_new_minor_team_has_a_division_of_nine_that_plays_in_pairs()
    {
        using TestWorld world = new(seed: 1);
        BasketballMinorTeam minorTeam = Create();

        minorTeam.GenerateAiGames([.. minorTeam.ListAiTeams]);

        Assert.Equal(9, minorTeam.ListAiTeams.Select(team => team.City).Distinct().Count());
        Assert.DoesNotContain(minorTeam.Name, minorTeam.ListAiTeams.Select(team => team.Name));
        Assert.Equal((0, "/"), (minorTeam.ListAiTeams[0].Wins + minorTeam.ListAiTeams[0].Loses, minorTeam.ListAiTeams[0].Streak));
        Assert.Equal((4, 4), (minorTeam.ListAiTeams.Sum(team => team.Wins), minorTeam.ListAiTeams.Sum(team => team.Loses)));
    }

    [Fact]
    public void A_rookie_reaches_his_next_level_with_the_last_win_that_it_takes_and_who_left_forgets()
    {
        using TestWorld world = new(seed: 1);
        BasketballMinorTeam minorTeam = Create();
        BasketballPlayer rookie = BasketballPlayer.GeneratePlayer("Varga", 0, SportsPlayer.PlayerLevelRookie, 0);
        minorTeam.MapPlayerIdAndTraining["gone"] = 3;

        for (int win = 1; win < MinorTeam.GetNeededXp(rookie); win++)
        {
            minorTeam.GivePotentialTrainingToPlayers([rookie]);
        }

        Assert.Equal(0, rookie.TrainingBonus);
        Assert.Equal([rookie.Id], minorTeam.MapPlayerIdAndTraining.Keys);

        minorTeam.GivePotentialTrainingToPlayers([rookie]);

        Assert.Equal(1, rookie.TrainingBonus);
        Assert.Empty(minorTeam.MapPlayerIdAndTraining);
    }

    [Fact]
    public void The_best_of_the_division_wins_the_title_with_its_coach_who_then_retires()
    {
        using TestWorld world = new(seed: 1);
        BasketballMinorTeam minorTeam = Create();
        MinorCoach coach = new() { Age = 59, RetirementAge = 60 };
        minorTeam.RecruitCoach(coach);
        minorTeam.Wins = 40;
        minorTeam.Losses = 2;
        minorTeam.Streak = minorTeam.ListAiTeams[0].Streak = "W3";

        minorTeam.UpgradeTeamAfterSeason(false);

        Assert.Equal([MinorTeam.TitleChampion], minorTeam.ListTitles);
        Assert.Equal([MinorTeam.TitleChampion], coach.ListTitles);
        Assert.NotSame(coach, minorTeam.GetCurrentCoach());
        Assert.Equal((0, 0, "/", "/"), (minorTeam.Wins, minorTeam.Losses, minorTeam.Streak, minorTeam.ListAiTeams[0].Streak));
    }

    [Fact]
    public void Generators_produce_once_for_each_one_owned()
    {
        using TestWorld world = new(seed: 1);
        BasketballMinorTeam minorTeam = Create();
        minorTeam.ListFansGenerators = [0, 0, 0];
        minorTeam.ListTrainingPointsGenerators = [0, 0];
        IdleGeneratorsData data = new()
        {
            ListGenerators =
            [
                new IdleGenerator { RevenueType = MinorTeam.RevenueTypeTraining, InitialRevenue = 1.4 },
                new IdleGenerator { RevenueType = MinorTeam.RevenueTypeMoney, InitialRevenue = 9 },
                new IdleGenerator { RevenueType = MinorTeam.RevenueTypeFans, InitialRevenue = 1.5 },
            ],
        };

        Assert.Equal(2, minorTeam.GeneratePoints(data));
        Assert.Equal((8.5, 0), (minorTeam.Fans, minorTeam.Money));
    }

    [Fact]
    public void Fans_build_for_fans_and_money_and_money_for_training()
    {
        using TestWorld world = new(seed: 1);
        BasketballMinorTeam minorTeam = Create();
        IdleGeneratorsData data = new()
        {
            ListGenerators =
            [
                new IdleGenerator { RevenueType = MinorTeam.RevenueTypeTraining, InitialCost = 100, Coefficient = 1.5, MaxLevel = 3 },
                new IdleGenerator { RevenueType = MinorTeam.RevenueTypeMoney, InitialCost = 10, Coefficient = 2 },
                new IdleGenerator { RevenueType = MinorTeam.RevenueTypeFans, InitialCost = 4, Coefficient = 2.6 },
            ],
        };
        (minorTeam.Fans, minorTeam.Money) = (20, 475);

        Assert.True(minorTeam.AddFanGenerator(data));
        Assert.True(minorTeam.AddMoneyGenerator(data));
        Assert.False(minorTeam.AddMoneyGenerator(data));
        Assert.Equal((0, 475), (minorTeam.Fans, minorTeam.Money));

        Assert.True(minorTeam.AddTrainingGenerator(data) && minorTeam.AddTrainingGenerator(data) && minorTeam.AddTrainingGenerator(data));
        Assert.Equal(0, minorTeam.Money);
        minorTeam.Money = 10_000;
        Assert.False(minorTeam.AddTrainingGenerator(data));
        Assert.Equal((2, 1, 3), (minorTeam.ListFansGenerators.Count, minorTeam.ListMoneyGenerators.Count, minorTeam.ListTrainingPointsGenerators.Count));
    }

    [Fact]
    public void The_table_puts_the_minor_team_behind_those_who_won_as_much()
    {
        using TestWorld world = new(seed: 1);
        BasketballMinorTeam minorTeam = Create();
        BasketballTeam bigTeam = new("Seattle", "Breakers", "#0A8F8F");
        (minorTeam.Wins, minorTeam.Losses) = (3, 1);
        (minorTeam.ListAiTeams[4].Wins, minorTeam.ListAiTeams[4].Loses) = (6, 2);

        List<AiMinorTeam> standings = minorTeam.GetStandings(bigTeam);

        Assert.Equal((10, minorTeam.ListAiTeams[4], bigTeam.Id, "Seattle"), (standings.Count, standings[0], standings[1].Id, standings[1].City));
        Assert.Equal(1, minorTeam.GetDivisionRank());
    }

    [Theory]
    [InlineData(0, 100, true)]
    [InlineData(1, 99, false)]
    [InlineData(4, 599, false)]
    [InlineData(4, 600, true)]
    [InlineData(5, 5000, false)]
    public void A_coach_levels_up_by_his_wins(int level, int wins, bool expected)
    {
        using TestWorld world = new(seed: 1);
        Assert.Equal(expected, new MinorCoach { Level = level, Wins = wins }.CanLevelUp());
    }

    [Fact]
    public void Ten_coaches_with_a_past_want_the_job_and_rarely_a_legend()
    {
        using TestWorld world = new(seed: 1);

        List<MinorCoach>[] lists = [.. Enumerable.Range(0, 500).Select(_ => Create().GetListAvailableCoaches(false))];

        Assert.All(lists, list => Assert.Equal(10, list.Take(10).Select(coach => coach.Bio).Distinct().Count(bio => bio.Length > 0)));
        Assert.InRange(lists.Count(list => list.Count == 11 && list[10] is { IsLegendary: true, DefenseBonus: 100 }), 8, 35);
        Assert.Equal(10, Create().GetListAvailableCoaches(true).Count);

        // Somebody has hired them all.
        BasketballMinorTeam minorTeam = Create();
        minorTeam.GetListAvailableCoaches(true).Clear();
        Assert.NotEmpty(minorTeam.GetListAvailableCoaches(false));
    }

    [Fact]
    public void A_star_of_the_hall_who_wants_to_coach_is_still_a_woman()
    {
        using TestWorld world = new(seed: 1);
        BasketballMinorTeam minorTeam = Create();
        BasketballPlayer star = new() { Name = "Varga", Gender = SportsPlayer.GenderFemale };

        int hired = Enumerable.Range(0, 100).Count(_ => minorTeam.OnPlayerRetires(star));

        List<MinorCoach> stars = minorTeam.GetListAvailableCoaches(false).FindAll(coach => coach.Bio.StartsWith("Varga is a former player", StringComparison.Ordinal));
        Assert.InRange(hired, 3, 20);
        Assert.Equal(hired, stars.Count(coach => coach.IsFemale() && coach.Avatar.Contains("female", StringComparison.Ordinal)));
    }

    private static BasketballMinorTeam Create()
    {
        List<TeamName> names = [.. Enumerable.Range(0, 12).Select(number => new TeamName { Name = "Name" + number })];
        List<City> cities = [.. Enumerable.Range(0, 12).Select(number => new City("City" + number, "", "", 0))];
        return MinorTeam.CreateNewMinorTeam<BasketballMinorTeam>(names, cities, ["Varga", "Lund"]);
    }
}
