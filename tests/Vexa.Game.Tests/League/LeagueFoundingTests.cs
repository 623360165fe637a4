/*
 * Checks the league that BasketballGenerator.CreateNewSeason makes for the coach's club under
 * various options: its clubs, players, budgets, stadiums and length. Most tests go through Found,
 * which saves the player's profile before it creates the season, while the test of the cities
 * calls RivalClubs directly. Fixed seeds keep the founded leagues the same from run to run. The
 * coach's club comes first in the league, and the tests skip it where rules hold only for the
 * rivals.
 */
namespace Vexa.Game.Tests.League;

public class LeagueFoundingTests
{
    /// <summary>
    /// The theory passes only a name to the test, which looks up the options here.
    /// </summary>
    private static readonly Dictionary<string, SeasonConfig> Modes = new()
    {
        ["regular"] = new SeasonConfig(),
        ["16 teams"] = new SeasonConfig { Is16TeamsLeague = true },
        ["short season"] = new SeasonConfig { IsShortSeason = true },
        ["college"] = new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College, IsUsingRandomRosters = true },
        ["fantasy draft"] = new SeasonConfig { IsUsingFantasyDraft = true },
        ["random players"] = new SeasonConfig { IsUsingRandomRosters = true },
        ["women"] = new SeasonConfig { IsWomenLeague = true },
    };

    /// <summary>
    /// Scenario ids join the names of the modes, so a new scenario is tested without a change here.
    /// </summary>
    public static TheoryData<string> ModeNames => [.. Modes.Keys, .. GameAssets.Get<ScenarioMetadatas>().ListScenarios.Select(scenario => scenario.Id)];

    [Theory]
    [MemberData(nameof(ModeNames))]
    public async Task Every_mode_founds_a_whole_league(string mode)
    {
        using TestWorld world = new(seed: 3);
        // A name is looked up among the modes first, then among the scenarios. A scenario whose id
        // equals a mode's name would thus be tested with the options of the mode.
        SeasonConfig config = Modes.GetValueOrDefault(mode) ?? GameAssets.Get<ScenarioMetadatas>().GetScenarioById(mode)!.SeasonConfig;
        BasketballTeam coachTeam = CreateCoachTeam();

        BasketballSeason season = await Found(coachTeam, config);

        int teams = config.Is16TeamsLeague ? 16 : 30;
        List<BasketballPlayer> players = season.GetAllListPlayers();
        Assert.Same(coachTeam, season.ListTeams[0]);
        // The clubs split evenly, 15 and 15 or 8 and 8 with 16 teams.
        Assert.Equal([teams / 2, teams / 2], season.ListTeams.CountBy(team => team.Conference).Select(conference => conference.Value));
        // The second DistinctBy works on what the first one left, so the full count is reached
        // only if neither a city nor a name occurs twice.
        Assert.Equal(teams, season.ListTeams.DistinctBy(team => team.City).DistinctBy(team => team.Name).Count());
        Assert.All(season.ListTeams, team => Assert.Equal(12, team.ListPlayers.Count));
        Assert.Equal(players.Count, players.DistinctBy(player => player.Id).Count());
        Assert.All(players.Concat(Legends.ListForAlbum(season)), player => Assert.Equal(config.IsWomenLeague, player.IsFemale()));
        // First names are found only in leagues without random rosters. There one player who has
        // one is enough, while with random rosters nobody may.
        Assert.Equal(!config.IsUsingRandomRosters, players.Exists(player => player.FirstName.Length > 0));
        Assert.All(players, player => Assert.NotNull(player.CurrentContract));
        Assert.All(season.ListTeams, team => Assert.Distinct(team.ListPlayers.Select(player => player.Name)));
        // Each rival has 5 left for free agents, compared to six decimals. The coach's club is
        // skipped because its budget depends on the options.
        Assert.All(season.ListTeams.Skip(1), team => Assert.Equal(5, team.GetMoneyForFreeAgents(), 6));
        Assert.All(season.ListTeams, team => Assert.NotNull(StadiumEngine.GetInstance().StadiumContainer.GetNullableStadiumByTeamId(team.Id)));
        Assert.Equal(season.Mode.IsCollege ? 32 : 82, season.ListGamedaysIds.Count);
        // This reads as a condition: only in a college league must everybody be 18 to 21 years old
        // and without a game.
        Assert.True(!season.Mode.IsCollege || players.TrueForAll(player => player is { Age: >= 18 and <= 21, PlayedGames: 0 }));
    }

    [Fact]
    public async Task A_brother_has_the_coachs_surname_and_keeps_his_job()
    {
        using TestWorld world = new(seed: 3);
        Scenario scenario = GameAssets.Get<ScenarioMetadatas>().GetScenarioById("two_brothers")!;
        BasketballTeam coachTeam = CreateCoachTeam();
        // Two words are needed here, so that the test can tell the surname from the whole name.
        coachTeam.CoachName = "Dana Whitlock";
        BasketballSeason season = await Found(coachTeam, scenario.SeasonConfig);

        // Nobody has won a game: whoever can be replaced is.
        ClubYears.End(season, coachTeam.Id, isPreseason: false);

        // Single also demands that exactly one club plays in Portland. Its coach has taken
        // Whitlock from Dana Whitlock and is still there after the year has ended.
        Assert.Equal("Whitlock", Assert.Single(season.ListTeams, team => team.City == "Portland").CoachName);
    }

    [Fact]
    public async Task The_clubs_are_those_that_the_list_of_cities_shows()
    {
        using TestWorld world = new(seed: 3);
        TeamData teams = DataContainer.Instance.GetTeamData();
        // The coach takes the name that belongs to the second city and the logo of the third, so a
        // rival from either place could clash with his club.
        BasketballTeam coachTeam = new("Reykjavik", CareerIdeas.GetTeamName(teams.ListCities[1], GameMode.REGULAR), "#0A8F8F") { CoachName = "Dana Whitlock", Logo = teams.ListCities[2].Logo };

        BasketballSeason season = await Found(coachTeam, new SeasonConfig());

        Assert.Equal(season.ListTeams.Count, season.ListTeams.DistinctBy(team => team.Logo).Count());
        // The first three cities are left out because the coach has used the name and logo of two
        // of them. Cities without a club in this league are passed over as well.
        Assert.All(teams.ListCities.Skip(3).Where(city => season.ListTeams.Exists(team => team.City == city.Name)), city =>
            Assert.Equal(CareerIdeas.GetTeamName(city, GameMode.REGULAR), season.ListTeams.Find(team => team.City == city.Name)!.Name));
    }

    /// <summary>
    /// God mode gives 1000, and the Intermediate difficulty takes 10 off, which makes 990. A
    /// payroll limit of 110 becomes the budget itself. A speedrun has 120, and a college 80 even at
    /// Intermediate.
    /// </summary>
    [Theory]
    [InlineData(SeasonConfig.SpecialGameMode.None, true, false, 0, 1000)]
    [InlineData(SeasonConfig.SpecialGameMode.None, true, true, 0, 990)]
    [InlineData(SeasonConfig.SpecialGameMode.None, false, false, 110, 110)]
    [InlineData(SeasonConfig.SpecialGameMode.Speedrun, false, false, 0, 120)]
    [InlineData(SeasonConfig.SpecialGameMode.EpicTiers, true, false, 0, 1000)]
    [InlineData(SeasonConfig.SpecialGameMode.College, false, true, 0, 80)]
    public async Task The_coachs_budget_follows_his_options(
        SeasonConfig.SpecialGameMode mode, bool isGodMode, bool isIntermediate, int limit, double money)
    {
        using TestWorld world = new(seed: 3);
        BasketballTeam coachTeam = CreateCoachTeam();

        await Found(coachTeam, new SeasonConfig
        {
            SpecialSelectedGameMode = mode,
            IsGodMode = isGodMode,
            Difficulty = isIntermediate ? SeasonConfig.SeasonDifficulty.Intermediate : SeasonConfig.SeasonDifficulty.Regular,
            HasLimitedPayroll = limit > 0,
            MaxPayroll = limit,
            Is16TeamsLeague = true,
        });

        Assert.Equal(money, coachTeam.TeamMoney);
        // Only a college is held to this: at least 20 of its money must be free to recruit with.
        Assert.True(mode != SeasonConfig.SpecialGameMode.College || coachTeam.GetMoneyForFreeAgents() >= 20);
    }

    /// <summary>
    /// The last number is the club's money less its payroll: 10 to spend at Regular, 5 too much in
    /// salaries at Intermediate. A fantasy draft changes the players but must end at the same
    /// difference.
    /// </summary>
    [Theory]
    [InlineData(SeasonConfig.SeasonDifficulty.Regular, false, 10)]
    [InlineData(SeasonConfig.SeasonDifficulty.Intermediate, false, -5)]
    [InlineData(SeasonConfig.SeasonDifficulty.Regular, true, 10)]
    [InlineData(SeasonConfig.SeasonDifficulty.Intermediate, true, -5)]
    public async Task The_coach_starts_with_money_to_spend_or_salaries_to_shed(SeasonConfig.SeasonDifficulty difficulty, bool isFantasyDraft, double money)
    {
        using TestWorld world = new(seed: 3);
        BasketballTeam coachTeam = CreateCoachTeam();

        await Found(coachTeam, new SeasonConfig { Difficulty = difficulty, IsUsingFantasyDraft = isFantasyDraft });

        Assert.Equal(money, coachTeam.TeamMoney - coachTeam.CurrentPayroll, 6);
    }

    [Fact]
    public async Task A_fantasy_draft_deals_everybody_once()
    {
        using TestWorld world = new(seed: 3);
        BasketballSeason season = await Found(CreateCoachTeam(), new SeasonConfig());
        // Each player's club is noted before the draft, because the draft moves the players
        // between the same team objects.
        Dictionary<string, string> formerTeams = season.ListTeams.SelectMany(team => team.ListPlayers, (team, player) => (player.Id, team.Id)).ToDictionary();

        BasketballGenerator.PlayFantasyDraftClass(season);

        // Comparing the sorted ids shows a player who was lost, added or dealt twice.
        Assert.Equal(formerTeams.Keys.Order(), season.GetAllListPlayers().Select(player => player.Id).Order());
        Assert.All(season.ListTeams, team => Assert.Equal(12, team.ListPlayers.Count));
        // Fewer than 5 of the 12 may be back at their former club, which shows that the players
        // were really dealt anew.
        Assert.All(season.ListTeams, team => Assert.True(team.ListPlayers.Count(player => formerTeams[player.Id] == team.Id) < 5));
    }

    [Fact]
    public async Task A_players_own_league_gives_clubs_their_names_colours_and_players()
    {
        using TestWorld world = new(seed: 3);
        Scenario scenario = new() { SeasonConfig = new SeasonConfig { IsModdedConfig = true } };
        // The scenario has to be among the assets before the league is founded, since the options
        // refer to it by its id.
        GameAssets.Replace(new ScenarioMetadatas { ListScenarios = [scenario] });
        // The cities fall into two groups. Western ones get a new city name and a proper colour.
        // The others get no new city name and a colour of five digits, which cannot be used. The
        // logo is a local file for all of them.
        Dictionary<string, BasketCustomRosterDataTeam> modData = DataContainer.Instance.GetTeamData().ListCities.ToDictionary(
            city => city.Name,
            city => new BasketCustomRosterDataTeam
            {
                TeamMetadata = new BasketCustomRosterDataTeamMetadata
                {
                    Name = "Club of " + city.Name,
                    OverrideCityName = city.Conference == SportsTeam.ConferenceWest ? "New " + city.Name : "",
                    OverrideColor = city.Conference == SportsTeam.ConferenceWest ? "AA0011" : "12345",
                    CustomLogoUrl = "file:///etc/passwd.png",
                },
                ListPlayers = [new BasketCustomRosterDataPlayer { Name = "Star of " + city.Name }],
            });

        BasketballSeason season = await Found(CreateCoachTeam(), new SeasonConfig { IsModdedConfig = true, ScenarioId = scenario.Id }, modData);

        Assert.All(season.ListTeams.Skip(1), team =>
        {
            bool isWestern = team.Conference == SportsTeam.ConferenceWest;
            // Cutting off the prefix gives back the key of the data: New Boise, for example, was
            // entered as Boise.
            string formerCity = isWestern ? team.City["New ".Length..] : team.City;
            Assert.Equal("Club of " + formerCity, team.Name);
            // The western colour is taken over with a # in front. The other clubs must not have
            // it, but the next check demands a readable colour of them too.
            Assert.Equal(isWestern, team.Color == "#AA0011");
            Assert.NotNull(GameColor.FromHex(team.Color));
            Assert.True(string.IsNullOrEmpty(team.CustomLogoUrl));
            Assert.NotNull(team.GetPlayerByName("Star of " + formerCity));
        });
    }

    [Fact]
    public void A_conference_short_of_cities_takes_its_alternate_ones()
    {
        using TestWorld world = new();
        TeamData teamData = DataContainer.Instance.GetTeamData();
        // Cities of conference 1 come first, so the cut falls on conference 0. With 22 cities for
        // 29 places, at least seven have to come from the alternates.
        List<City> fewWesternCities = [.. teamData.ListCities.OrderByDescending(city => city.Conference).Take(22)];

        List<City> cities = RivalClubs.DrawCities(teamData, fewWesternCities, CreateCoachTeam(), 29);

        // The coach's club is the thirtieth and fills the place missing in conference 0, which
        // makes 15 and 15.
        Assert.Equal((14, 15), (cities.Count(city => city.Conference == 0), cities.Count(city => city.Conference == 1)));
        Assert.Equal(29, cities.Select(city => city.Name).Distinct().Count());
    }

    private static BasketballTeam CreateCoachTeam() => new("Seattle", "Breakers", "#0A8F8F") { CoachName = "Whitlock" };

    private static async Task<BasketballSeason> Found(
        BasketballTeam coachTeam, SeasonConfig config, Dictionary<string, BasketCustomRosterDataTeam>? modData = null)
    {
        // The profile is saved before the season is created, so that the player's team id already
        // points to this club while the league is being made.
        DataContainer.Instance.SavePlayer(new PlayerProfile { TeamId = coachTeam.Id });
        return await BasketballGenerator.CreateNewSeason(coachTeam, config, modData);
    }
}
