/*
 * Fills the league with rival clubs around the coach's team and gives clubs their names, cities,
 * colours and logos. AddRivalTeams draws the cities and names, then CreateRivalTeam builds one
 * club at a time: roster first, then the mod's changes, then the college names. Each finished club
 * joins the season before the next is built, because the search for free surnames reads the
 * players who are already there.
 */
namespace Vexa.Game.League;

/// <summary>The clubs that the coach will meet, with their players and looks.</summary>
public static partial class BasketballGenerator
{
    public static void UpdateTeamWithCollegeData(BasketballTeam team, TeamData teamData)
    {
        // CreateRivalTeam calls this after the mod's changes, so the lookup sees a city under the
        // name that the mod gave it.
        if (teamData.GetUniversityOverrideByCity(team.City) is { } university)
        {
            team.City = string.IsNullOrEmpty(university.OverrideCity) ? team.City : university.OverrideCity;
            team.Name = university.OverrideName;
        }
        else
        {
            team.Name = teamData.ListUniversityNames.Sample() ?? team.Name;
        }
    }

    public static void ApplyCustomModLogoToTeam(BasketballTeam team, BasketCustomRosterDataTeam modTeam)
    {
        // A text of one character or none counts as no logo, and the team keeps what it has. The
        // address below is checked separately, so a mod may set both, one or neither.
        if (modTeam.TeamMetadata?.OverrideLogo is { Length: > 1 } logo)
        {
            team.Logo = logo;
        }

        if (modTeam.TeamMetadata?.CustomLogoUrl is { Length: > 1 } url && RegexUtilities.ValidateImageUrl(url))
        {
            team.CustomLogoUrl = url;
        }
    }

    private static void AddRivalTeams(BasketballSeason season, BasketballTeam playerTeam, Rosters rosters, IProgress<double>? progress)
    {
        int count = rosters.Config.Is16TeamsLeague ? RivalTeamsInSmallLeague : RivalTeams;
        Scenario? scenario = DataContainer.Instance.ScenarioMetadatas.GetScenarioById(rosters.Config.ScenarioId);
        List<(City City, string Name)> clubs = RivalClubs.Draw(playerTeam, count, scenario);
        if (GetModTeam(rosters, playerTeam.City) is { } coachModTeam)
        {
            ApplyCustomModLogoToTeam(playerTeam, coachModTeam);
        }

        for (int i = 0; i < count; i++)
        {
            BasketballTeam rival = CreateRivalTeam(clubs[i].City, clubs[i].Name, rosters, season);
            // Compares the drawn city, as a mod may have renamed the rival's own. This has to
            // follow CreateRivalTeam, which picks a coach's name itself.
            if (scenario?.BrothersCity == clubs[i].City.Name)
            {
                rival.CoachName = CoachNames.GetFamilyName(playerTeam.CoachName);
            }

            season.AddNewTeam(rival);
            // The divisor leaves a step for the work after the rivals: 15 of them report 1/16 up
            // to 15/16, never 1.
            progress?.Report((i + 1.0) / (count + 1));
        }
    }

    private static BasketballTeam CreateRivalTeam(City city, string name, Rosters rosters, BasketballSeason season)
    {
        TeamData teamData = DataContainer.Instance.GetTeamData();
        List<string> lastNames = Surnames.ListFree(
            DataContainer.Instance.GetListLastNames(), season.GetAllListPlayers().Concat(rosters.ExistingPlayers.Values.SelectMany(players => players)));
        BasketballTeam team = new(city.Name, name, city.Color) { Logo = teamData.GetLogoFromTeamName(name), Conference = Career.Sport.GetConference(city) };
        team.GenerateTeam(false, lastNames, rosters.ExistingPlayers, rosters.IsCustom, rosters.Config);
        team.CoachName = lastNames.Sample() ?? team.CoachName;
        // Looked up by the drawn city, before the override below can change the team's. What the
        // mod leaves out stays as generated.
        if (GetModTeam(rosters, city.Name) is { TeamMetadata: { } metadata } modTeam)
        {
            team.Name = metadata.Name ?? team.Name;
            team.City = string.IsNullOrEmpty(metadata.OverrideCityName) ? team.City : metadata.OverrideCityName;
            team.Color = GetColorCode(metadata.OverrideColor) ?? team.Color;
            ApplyCustomModLogoToTeam(team, modTeam);
        }

        // Comes last, so that in a college league a university's name replaces the mod's.
        if (season.Mode.IsCollege)
        {
            UpdateTeamWithCollegeData(team, teamData);
        }

        return team;
    }

    /// <summary>
    /// Without a scenario no club gets mod looks, even if mod data was passed in.
    /// </summary>
    private static BasketCustomRosterDataTeam? GetModTeam(Rosters rosters, string city) =>
        rosters.Config.ScenarioId is null ? null : rosters.ModData?.GetValueOrDefault(city);

    /// <summary>"RRGGBB", with or without "#"; anything else is no colour.</summary>
    private static string? GetColorCode(string? color) => color switch
    {
        { Length: 6 } when !color.StartsWith('#') => "#" + color,
        { Length: 7 } when color.StartsWith('#') => color,
        _ => null,
    };
}
