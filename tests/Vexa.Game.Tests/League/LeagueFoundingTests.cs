namespace Vexa.Game.Tests.League;

public sealed class LeagueFoundingTests
{
    private static readonly Dictionary<string, Mode> Modes = new()
    {
        ["regular"] = new(new SeasonConfig(), season => Assert.Contains(season.GetAllListPlayers(), player => player.FirstName.Length > 0)),
        ["sixteen teams"] = new(new SeasonConfig { Is16TeamsLeague = true }) { Teams = 16 },
        ["short season"] = new(new SeasonConfig { IsShortSeason = true }) { PlaysEveryDay = false },
        ["random players"] = new(new SeasonConfig { IsUsingRandomRosters = true }, season => Assert.All(season.GetAllListPlayers(), player => Assert.Empty(player.FirstName))),
        ["fantasy draft"] = new(new SeasonConfig { IsUsingFantasyDraft = true }, season => Assert.DoesNotContain(season.ListTeams, IsShippedRoster)),
        ["women"] = new(new SeasonConfig { IsWomenLeague = true }) { Gender = SportsPlayer.GENDER_FEMALE },
        ["college"] = new(new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College }, AssertIsCollege) { Days = 32, BudgetOverPayroll = null },
        ["intermediate"] = new(new SeasonConfig { Difficulty = SeasonConfig.SeasonDifficulty.Intermediate }) { BudgetOverPayroll = -5 },
        ["scenario"] = new(new SeasonConfig { ScenarioId = "coupons", HasLimitedPayroll = true, MaxPayroll = 110 }, season => Assert.Equal(110, season.ListTeams[0].TeamMoney))
        {
            BudgetOverPayroll = null,
        },
    };

    public static TheoryData<string> Names => [.. Modes.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public async Task Every_kind_of_league_starts_complete(string name)
    {
        using TestWorld world = new(seed: 1);
        Mode mode = Modes[name];
        BasketballSeason season = await SampleCareer.Found(mode.Config);

        Assert.Equal(mode.Teams, season.ListTeams.Count);
        Assert.Equal([mode.Teams / 2, mode.Teams / 2], season.ListTeams.CountBy(team => team.conference).Select(conference => conference.Value));
        Assert.Equal(mode.Teams, season.ListTeams.Select(team => team.city).Distinct().Count());
        Assert.All(season.ListTeams, team => Assert.Equal(12, team.ListPlayers.Count));
        Assert.All(season.ListTeams.Skip(1), team => Assert.Equal(team.currentPayroll + 5, team.TeamMoney, 6));
        if (mode.BudgetOverPayroll is { } extraMoney)
        {
            Assert.Equal(season.ListTeams[0].currentPayroll + extraMoney, season.ListTeams[0].TeamMoney, 6);
        }

        List<BasketballPlayer> players = [.. season.GetAllListPlayers(), .. season.GetFreeAgentsTeam().ListPlayers];
        Assert.Distinct(players.Select(player => player.id));
        Assert.All(players, player => Assert.Equal(mode.Gender, player.Gender));

        Assert.Equal(mode.Days, season.listGamedaysIds.Count);
        for (int day = 0; day < mode.Days; day++)
        {
            IEnumerable<string> playing = season.getGameDay(day)!.listGameScores.SelectMany(game => new[] { game.homeTeamId, game.visitorTeamId });
            Assert.Equal(mode.PlaysEveryDay || day % 2 == 0 ? season.ListTeams.Select(team => team.id).Order() : [], playing.Order());
        }

        mode.Check?.Invoke(season);
    }

    [Fact]
    public async Task A_custom_roster_brings_its_players_names_and_colours()
    {
        using TestWorld world = new(seed: 1);
        GameAssets.Replace(new ScenarioMetadatas { ListScenarios = [new Scenario { Id = "own_roster", SeasonConfig = new SeasonConfig { IsModdedConfig = true } }] });
        Dictionary<string, BasketCustomRosterDataTeam> roster = DataContainer.Instance.GetTeamData().listCities.ToDictionary(city => city.name, city => new BasketCustomRosterDataTeam
        {
            TeamMetadata = new() { Name = "Owls of " + city.name, OverrideColor = "12AB34", CustomLogoUrl = "http://unsafe.example/logo.png" },
            ListPlayers = [new() { Name = "Star of " + city.name, Position = 2, Age = 27, Shooting = 7 }],
        });

        BasketballSeason season = await SampleCareer.Found(new SeasonConfig { ScenarioId = "own_roster", IsModdedConfig = true }, roster);

        Assert.All(season.ListTeams, team => Assert.Single(team.ListPlayers, player => player.name == "Star of " + team.city));
        Assert.All(season.ListTeams.Skip(1), team => Assert.Equal(("Owls of " + team.city, "#12AB34", null), (team.name, team.color, team.CustomLogoUrl)));
        Assert.Equal("Breakers", season.ListTeams[0].name);
    }

    [Fact]
    public async Task What_a_new_career_was_given_is_still_there_after_a_restart()
    {
        using TestWorld world = new(seed: 1);
        await SampleCareer.Found(new SeasonConfig());
        string Describe() => string.Join('\n',
        [
            .. UniversityEngine.GetInstance().GetListUniversities().Select(university => university.CoachName),
            .. StadiumEngine.GetInstance().StadiumContainer.GetListStadiums()!.Select(stadium => stadium.Name + stadium.DirectorName),
            .. DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!.ListAiTeams.Select(team => team.Name),
            .. DataContainer.Instance.GetPostmanEngine().GetListAllMessages().Select(message => message.subject),
            FrontOfficeEngine.GetInstance().GetCoaches().LeaderCoach?.Name,
        ]);

        string founded = Describe();
        DataContainer.Instance.RestartGame();

        Assert.Equal(founded, Describe());
    }

    private static bool IsShippedRoster(BasketballTeam team) =>
        BasketballDataContainer.Instance.getExistingPlayers().GetValueOrDefault(team.city)?.Select(player => player.name).Order().SequenceEqual(team.ListPlayers.Select(player => player.name).Order()) == true;

    private static void AssertIsCollege(BasketballSeason season)
    {
        Assert.All(season.GetAllListPlayers(), player => Assert.True(player is { age: >= 18 and <= 21, playerLevel: SportsPlayer.PLAYER_LEVEL_ROOKIE, playedGames: 0 }));
        Assert.Equal(60, season.GetFreeAgentsTeam().ListPlayers.Count);
    }

    private sealed record Mode(SeasonConfig Config, Action<BasketballSeason>? Check = null)
    {
        public int Teams { get; init; } = 30;

        public int Days { get; init; } = 82;

        public bool PlaysEveryDay { get; init; } = true;

        public int Gender { get; init; } = SportsPlayer.GENDER_MALE;

        /// <summary>What the coach may spend above his first payroll; nothing when his mode sets the budget.</summary>
        public double? BudgetOverPayroll { get; init; } = 10;
    }
}
