/*
 * Checks the way from a CareerPlan to a running career: FindError judges the form, CreateConfig
 * turns its rules into a SeasonConfig, and Found builds and saves the league. The tests start from
 * the sound plan of Plan and change one thing at a time, so a difference in the result comes from
 * that change. Plan reads the cities from the shared DataContainer, so a TestWorld must exist
 * before it is called.
 */
namespace Vexa.Game.Tests.League;

public sealed class CareerFounderTests
{
    private static DataContainer Container => DataContainer.Instance;

    /// <summary>
    /// Each row pairs the expected error with a change to a sound plan. Names are compared by case:
    /// "Free Agents" is refused, "free agents" passes. A custom city needs both a name and a logo,
    /// and the row that lacks one gets the error for that one. God mode is refused with SPEEDRUN
    /// but allowed with CHALLENGE.
    /// </summary>
    public static TheoryData<string, Func<CareerPlan, CareerPlan>> Mistakes => new()
    {
        { "create_team_error_name", plan => plan with { TeamName = " " } },
        { "create_team_error_name", plan => plan with { TeamName = "Free Agents" } },
        { "create_team_error_name", plan => plan with { TeamName = "Special" } },
        { "create_team_error_coach", plan => plan with { CoachName = "" } },
        { "create_team_error_city", plan => plan with { City = Custom(), CustomLogo = "ic_team_embers" } },
        { "create_team_error_logo", plan => plan with { City = Custom(), CustomCityName = "Tacoma" } },
        { "create_team_error_my_player_god", plan => plan with { Rules = new CareerRules { IsGodMode = true, Mode = GameMode.SPEEDRUN } } },
        { "", plan => plan with { TeamName = "free agents" } },
        { "", plan => plan with { City = Custom(), CustomCityName = "Tacoma", CustomLogo = "ic_team_embers" } },
        { "", plan => plan with { Rules = new CareerRules { IsGodMode = true, Mode = GameMode.CHALLENGE } } },
    };

    /// <summary>
    /// The rows hold delegates, which xUnit can't serialize, so they are enumerated when the test
    /// runs and not at discovery.
    /// </summary>
    [Theory]
    [MemberData(nameof(Mistakes), DisableDiscoveryEnumeration = true)]
    public void A_form_with_a_mistake_says_what_is_missing(string error, Func<CareerPlan, CareerPlan> change)
    {
        using TestWorld world = new(seed: 1);

        Assert.Equal(error, change(Plan()).FindError() ?? "");
    }

    [Fact]
    public void Every_rule_that_the_player_switches_on_holds_in_his_league()
    {
        using TestWorld world = new(seed: 1);
        string usual = JsonConverter.ToJson(CareerFounder.CreateConfig(Plan()));

        // Reflection picks up each bool property of CareerRules, so a new rule that CreateConfig
        // ignores fails here without a new test. A rule that is already true by default would fail
        // too, because setting it changes nothing.
        Assert.All(typeof(CareerRules).GetProperties().Where(rule => rule.PropertyType == typeof(bool)), rule =>
        {
            CareerRules rules = new();
            rule.SetValue(rules, true);
            Assert.NotEqual(usual, JsonConverter.ToJson(CareerFounder.CreateConfig(Plan(rules))));
        });
    }

    [Fact]
    public void A_mode_overrules_the_options_that_don_t_fit_it()
    {
        using TestWorld world = new(seed: 1);

        // Asks for a short season on purpose: the college mode must switch it off again.
        SeasonConfig college = CareerFounder.CreateConfig(Plan(new CareerRules { Mode = GameMode.COLLEGE, IsShortSeason = true }));
        SeasonConfig jam = CareerFounder.CreateConfig(Plan(new CareerRules { Mode = GameMode.JAM }));
        SeasonConfig dynamic = CareerFounder.CreateConfig(Plan(new CareerRules { Difficulty = ConfigurationDifficulty.DYNAMIC }));

        Assert.True(college is { IsShortSeason: false, IsUsingRandomRosters: true, IsRivalryEnabled: false, SpecialSelectedGameMode: SeasonConfig.SpecialGameMode.College });
        Assert.True(jam is { AreInjuriesEnabled: true, AreHardInjuriesEnabled: true });
        Assert.True(dynamic is { IsDynamicDifficultyOn: true, IsHardMode: false, IsExtremeMode: false, IsRivalryEnabled: true });
    }

    /// <summary>
    /// Sends each mode through a config and back. Assert.Same demands the very same CareerMode
    /// object, so Of must hand out one shared instance per mode.
    /// </summary>
    [Fact]
    public void A_career_remembers_its_mode()
    {
        using TestWorld world = new(seed: 1);

        // Whether it is a challenge stands in the season itself.
        Assert.All(Enum.GetValues<GameMode>().Except([GameMode.CHALLENGE]), mode =>
            Assert.Same(CareerMode.Of(mode), CareerMode.Of(CareerFounder.CreateConfig(Plan(new CareerRules { Mode = mode })))));
    }

    [Fact]
    public void A_scenario_lends_its_rules_and_never_gives_them_away()
    {
        using TestWorld world = new(seed: 1);
        Scenario scenario = new() { Id = "s", SeasonConfig = new SeasonConfig { MaxSeasons = 3, IsChallengeMode = true } };
        CareerPlan plan = Plan(new CareerRules { AreInjuriesEnabled = true }) with { Scenario = scenario };

        // The scenario's config replaces the rules of the plan, so the injuries switched on above
        // are off again. It must be a copy: ScenarioId is written into the result, and the
        // scenario itself has to stay unmarked for its next use.
        SeasonConfig config = CareerFounder.CreateConfig(plan);

        Assert.True(config is { ScenarioId: "s", MaxSeasons: 3, AreInjuriesEnabled: false });
        Assert.Equal(GameMode.CHALLENGE, plan.Mode);
        Assert.NotSame(scenario.SeasonConfig, config);
        Assert.Null(scenario.SeasonConfig.ScenarioId);
    }

    [Fact]
    public async Task A_career_is_founded_whole_or_not_at_all()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        string slot = Container.AddNewSave();

        // Found must catch the failure, report it through IsDone and leave neither player, season
        // nor save entry behind.
        Assert.False((await CareerFounder.Found(Plan(), new Mishap())).IsDone);
        Assert.Null(Container.GetPlayer());
        Assert.Null(BasketballDataContainer.Instance.GetSeason());
        Assert.Null(Container.GetListGameSaves());

        Assert.True((await CareerFounder.Found(Plan())).IsDone);
        Container.RestartGame();
        BasketballTeam? team = BasketballDataContainer.Instance.GetSeason()?.GetTeamById(Container.GetPlayerTeamId());
        Assert.Equal("The Boston Beacons", team?.TeamCompleteName);
        Assert.Equal(500, team?.TrainingPoints);
        Assert.True(Container.GetPlayer()?.HasShoppingProfile());
        GameSaveMetadata entry = Assert.Single(Container.GetListGameSaves()!);
        // The second attempt uses the slot reserved before the first, and SavesCreated below
        // counts one save for the two attempts.
        Assert.Equal((slot, "Boston Beacons", 1), (entry.GameId, entry.TeamName, entry.SeasonsCount));
        Assert.Equal(1, Container.GetGlobalPlayerProfile().SavesCreated);
        string? assistant = FrontOfficeEngine.GetInstance().GetCoaches().LeaderCoach?.GetCompleteName();
        Assert.Contains(Career.Inbox.GetListAllMessages(), letter => letter.Sender == assistant);
    }

    private static CareerPlan Plan(CareerRules? rules = null) => new()
    {
        City = Container.GetTeamData().ListCities.First(city => city.Name == "Boston"),
        TeamName = "Beacons",
        CoachName = "Dana Whitlock",
        Rules = rules ?? new CareerRules(),
    };

    private static City Custom() => new("Custom", "ten", "#002244", SportsTeam.ConferenceWest);

    /// <summary>Lets the founding fail when half of the league stands.</summary>
    private sealed class Mishap : IProgress<double>
    {
        /// <summary>
        /// Implements IProgress directly because Progress&lt;T&gt; posts its callbacks elsewhere.
        /// Here the exception is thrown inside Found, at the first report above 0.5.
        /// </summary>
        public void Report(double value)
        {
            if (value > 0.5)
            {
                throw new IOException("The moving van is lost.");
            }
        }
    }
}
