namespace Vexa.Game.League;

/// <summary>The clubs that the coach will meet: their cities, names and looks.</summary>
public static partial class BasketballGenerator
{
    /// <summary>
    /// Draws the cities of the other clubs: half of the league in each conference, the coach's club counted. A conference that
    /// lacks cities takes alternate ones. A city that the career's scenario is about is always among them.
    /// </summary>
    public static List<City> GetShuffledListCities(TeamData teamData, List<City> listCities, BasketballTeam playerTeam, int teamsCount, Scenario? scenario = null)
    {
        List<City> cities = [];
        foreach (int conference in (int[])[SportsTeam.CONFERENCE_WEST, SportsTeam.CONFERENCE_EAST])
        {
            int quota = (teamsCount + 1) / 2 - (playerTeam.conference == conference ? 1 : 0);
            List<City> candidates = GetShuffledConference(listCities, conference, playerTeam.city);
            if (candidates.Count < quota)
            {
                Logger.Log("Loading alternate cities");
                candidates.AddRange(GetShuffledConference(teamData.ListAlternateCities, conference, playerTeam.city));
            }

            cities.AddRange(candidates.OrderByDescending(city => scenario?.IsAbout(city.name) == true).Take(quota));
        }

        return cities;
    }

    public static void UpdateTeamWithCollegeData(BasketballTeam team, TeamData teamData)
    {
        if (teamData.GetUniversityOverrideByCity(team.city) is { } university)
        {
            team.city = string.IsNullOrEmpty(university.OverrideCity) ? team.city : university.OverrideCity;
            team.name = university.OverrideName;
        }
        else
        {
            team.name = teamData.ListUniversityNames.Sample() ?? team.name;
        }
    }

    public static void ApplyCustomModLogoToTeam(BasketballTeam team, BasketCustomRosterDataTeam modTeam)
    {
        if (modTeam.TeamMetadata?.OverrideLogo is { Length: > 1 } logo)
        {
            team.logo = logo;
        }

        if (modTeam.TeamMetadata?.CustomLogoUrl is { Length: > 1 } url && RegexUtilities.ValidateImageUrl(url))
        {
            team.CustomLogoUrl = url;
        }
    }

    private static void AddRivalTeams(BasketballSeason season, BasketballTeam playerTeam, Rosters rosters, IProgress<double>? progress)
    {
        TeamData teamData = DataContainer.Instance.GetTeamData();
        int count = rosters.Config.Is16TeamsLeague ? RivalTeamsInSmallLeague : RivalTeams;
        Scenario? scenario = DataContainer.Instance.ScenarioMetadatas.GetScenarioById(rosters.Config.ScenarioId);
        List<City> cities = GetShuffledListCities(teamData, teamData.listCities, playerTeam, count, scenario);
        List<string> names = GetClubNames(teamData, cities, playerTeam);
        if (cities.Count < count || names.Count < count)
        {
            throw new InvalidDataException($"A league of {count + 1} teams needs more cities or team names than \"Data/teams.json\" has.");
        }

        if (GetModTeam(rosters, playerTeam.city) is { } coachModTeam)
        {
            ApplyCustomModLogoToTeam(playerTeam, coachModTeam);
        }

        for (int i = 0; i < count; i++)
        {
            season.AddNewTeam(CreateRivalTeam(cities[i], names[i], rosters, teamData, season));
            progress?.Report((i + 1.0) / (count + 1));
        }
    }

    /// <summary>Each city has the club that the coach saw there when he chose his own; where he has taken its name or emblem, another one.</summary>
    private static List<string> GetClubNames(TeamData teamData, List<City> cities, BasketballTeam playerTeam)
    {
        List<string> free = teamData.GetListTeamNames();
        free.RemoveAll(name => name == playerTeam.name || teamData.GetLogoFromTeamName(name) == playerTeam.logo);
        free.Shuffle();
        List<string?> names = cities.ConvertAll(city => CareerIdeas.GetTeamName(city, GameMode.REGULAR) is var name && free.Remove(name) ? name : null);
        Queue<string> others = new(free);
        return [.. names.Select(name => name ?? (others.TryDequeue(out string? other) ? other : null)).OfType<string>()];
    }

    private static BasketballTeam CreateRivalTeam(City city, string name, Rosters rosters, TeamData teamData, BasketballSeason season)
    {
        List<string> lastNames = Surnames.ListFree(
            DataContainer.Instance.GetListLastNames(), season.GetAllListPlayers().Concat(rosters.ExistingPlayers.Values.SelectMany(players => players)));
        BasketballTeam team = new(city.name, name, city.color) { logo = teamData.GetLogoFromTeamName(name), conference = city.conference };
        team.GenerateTeam(false, lastNames, rosters.ExistingPlayers, rosters.IsCustom, rosters.Config);
        team.coachName = lastNames.Sample() ?? team.coachName;
        if (GetModTeam(rosters, city.name) is { TeamMetadata: { } metadata } modTeam)
        {
            team.name = metadata.Name ?? team.name;
            team.city = string.IsNullOrEmpty(metadata.OverrideCityName) ? team.city : metadata.OverrideCityName;
            team.color = GetColorCode(metadata.OverrideColor) ?? team.color;
            ApplyCustomModLogoToTeam(team, modTeam);
        }

        if (season.Mode.IsCollege)
        {
            UpdateTeamWithCollegeData(team, teamData);
        }

        return team;
    }

    private static BasketCustomRosterDataTeam? GetModTeam(Rosters rosters, string city) =>
        rosters.Config.ScenarioId is null ? null : rosters.ModData?.GetValueOrDefault(city);

    private static List<City> GetShuffledConference(List<City> cities, int conference, string coachCity)
    {
        List<City> chosen = cities.FindAll(city => city.conference == conference && !city.name.Equals(coachCity, StringComparison.OrdinalIgnoreCase));
        chosen.Shuffle();
        return chosen;
    }

    /// <summary>"RRGGBB", with or without "#"; anything else is no colour.</summary>
    private static string? GetColorCode(string? color) => color switch
    {
        { Length: 6 } when !color.StartsWith('#') => "#" + color,
        { Length: 7 } when color.StartsWith('#') => color,
        _ => null,
    };
}
