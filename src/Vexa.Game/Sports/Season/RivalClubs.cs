namespace Vexa.Game.Sports;

/// <summary>Where the clubs of a new league play that the coach will meet, and what they are called.</summary>
public static class RivalClubs
{
    /// <param name="coachTeam">Its city, name and emblem stay its own.</param>
    /// <param name="count">Without the coach's club.</param>
    /// <param name="scenario">The cities that it is about are always among them.</param>
    public static List<(City City, string Name)> Draw(SportsTeam coachTeam, int count, Scenario? scenario = null)
    {
        TeamData teamData = DataContainer.Instance.GetTeamData();
        List<City> cities = DrawCities(teamData, teamData.ListCities, coachTeam, count, scenario);
        List<string> names = GetClubNames(teamData, cities, coachTeam);
        return cities.Count < count || names.Count < count
            ? throw new InvalidDataException($"A league of {count + 1} teams needs more cities or team names than \"Data/teams.json\" has.")
            : [.. cities.Zip(names)];
    }

    /// <summary>Each conference gets as many clubs, the coach's counted; one that lacks cities takes alternate ones.</summary>
    public static List<City> DrawCities(
        TeamData teamData, List<City> listCities, SportsTeam coachTeam, int count, Scenario? scenario = null)
    {
        int conferences = Career.Sport.Conferences;
        List<City> cities = [];
        for (int conference = 0; conference < conferences; conference++)
        {
            int quota = (count + 1) / conferences - (coachTeam.Conference == conference ? 1 : 0);
            List<City> candidates = ShuffleConference(listCities, conference, coachTeam.City);
            if (candidates.Count < quota)
            {
                Logger.Log("Loading alternate cities");
                candidates.AddRange(ShuffleConference(teamData.ListAlternateCities, conference, coachTeam.City));
            }

            cities.AddRange(candidates.OrderByDescending(city => scenario?.IsAbout(city.Name) == true).Take(quota));
        }

        return cities;
    }

    /// <summary>Each city has the club that the coach saw there when he chose his own; where he has taken its name or emblem, another one.</summary>
    private static List<string> GetClubNames(TeamData teamData, List<City> cities, SportsTeam coachTeam)
    {
        List<string> free = teamData.GetListTeamNames();
        free.RemoveAll(name => name == coachTeam.Name || teamData.GetLogoFromTeamName(name) == coachTeam.Logo);
        free.Shuffle();
        List<string?> names = cities.ConvertAll(city => CareerIdeas.GetTeamName(city, GameMode.REGULAR) is var name && free.Remove(name) ? name : null);
        Queue<string> others = new(free);
        return [.. names.Select(name => name ?? (others.TryDequeue(out string? other) ? other : null)).OfType<string>()];
    }

    private static List<City> ShuffleConference(List<City> cities, int conference, string coachCity)
    {
        List<City> chosen = cities.FindAll(city => Career.Sport.GetConference(city) == conference && !city.Name.Equals(coachCity, StringComparison.OrdinalIgnoreCase));
        chosen.Shuffle();
        return chosen;
    }
}
