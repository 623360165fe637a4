namespace Vexa.Game.Baseball;

/// <summary>Founds the league of a new baseball career around the coach's team, and invents players.</summary>
public static class BaseballGenerator
{
    private const int RivalTeams = 29;
    private const double ShareOfRelievers = 0.66;

    /// <summary>Founds and stores a whole career in the current slot. When it fails the slot stays as it was.</summary>
    public static Task<CareerStepResult> FoundCareer(City city, string coachName) => CareerStep.Run(async () =>
    {
        DataContainer container = DataContainer.Instance;
        string name = CareerIdeas.GetTeamName(city, GameMode.REGULAR);
        BaseballTeam team = new(city.name, name, city.color)
        {
            logo = container.GetTeamData().GetLogoFromTeamName(name),
            conference = Career.Sport.GetConference(city),
            coachName = coachName,
        };
        container.SavePlayer(new PlayerProfile { TeamId = team.id });
        container.Season = await CreateNewSeason(team, new SeasonConfig { AreInjuriesEnabled = true });
        Career.Save(withGameDays: true);
    });

    /// <summary>Builds the league with its players, calendar, arenas and universities. The caller stores it.</summary>
    public static async Task<BaseballSeason> CreateNewSeason(BaseballTeam playerTeam, SeasonConfig seasonConfig)
    {
        BaseballSeason season = LeagueSetup.CreateSeason<BaseballSeason>(seasonConfig);
        AddTeam(season, playerTeam);
        foreach ((City city, string name) in RivalClubs.Draw(playerTeam, RivalTeams))
        {
            AddTeam(season, new BaseballTeam(city.name, name, city.color)
            {
                logo = DataContainer.Instance.GetTeamData().GetLogoFromTeamName(name),
                conference = Career.Sport.GetConference(city),
                coachName = DataContainer.Instance.GetListLastNames().Sample() ?? "",
            });
        }

        season.GetFreeAgentsTeam();
        LeagueSetup.SetGender(season);
        await LeagueSetup.OpenCareer(season, playerTeam);
        return season;
    }

    public static List<BaseballBatter> GenerateListBatters(int battersCount, int level)
    {
        List<string> names = ListFreeNames();
        List<BaseballBatter> batters = [];
        while (batters.Count < battersCount)
        {
            batters.Add(BaseballBatter.GenerateBatter(Surnames.Draw(names, batters), BaseballBatter.POSITIONS.Sample()!, level, 0));
        }

        return batters;
    }

    /// <summary>Two relievers for each starter; the starters come last.</summary>
    public static List<BaseballPitcher> GenerateListPitchers(int pitchersCount, int level)
    {
        List<string> names = ListFreeNames();
        List<BaseballPitcher> pitchers = [];
        while (pitchers.Count < pitchersCount)
        {
            pitchers.Add(BaseballPitcher.GeneratePitcher(Surnames.Draw(names, pitchers), level, pitchers.Count > ShareOfRelievers * pitchersCount, 0));
        }

        return pitchers;
    }

    private static void AddTeam(BaseballSeason season, BaseballTeam team)
    {
        team.GenerateTeam(ListFreeNames(season), season.IsUsingRandomRoster);
        season.AddNewTeam(team);
    }

    private static List<string> ListFreeNames(BaseballSeason? season = null) => Surnames.ListFree(
        DataContainer.Instance.GetListLastNames(), (season ?? BaseballDataContainer.Instance.GetSeason())?.Teams.SelectMany(team => team.Players) ?? []);
}
