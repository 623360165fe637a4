namespace Vexa.Game.Sports;

/// <summary>What every new career begins with, whatever is played in it. Clubs and players are the sport's own business.</summary>
public static class LeagueSetup
{
    private const int CreationMetaId = 15;

    /// <summary>An empty season on its first day.</summary>
    public static T CreateSeason<T>(SeasonConfig config) where T : Season, new()
    {
        T season = new() { IsWomenLeague = config.IsWomenLeague, IsUsingRandomRoster = config.IsUsingRandomRosters, CreationMetaId = CreationMetaId };
        season.SetConfig(config);
        season.StartSeason();
        return season;
    }

    /// <summary>Only a women's league keeps what its players were given at birth.</summary>
    public static void SetGender(Season season)
    {
        if (!season.IsWomenLeague)
        {
            foreach (SportsPlayer player in season.Teams.SelectMany(team => team.Players))
            {
                player.Gender = SportsPlayer.GenderMale;
            }
        }
    }

    /// <summary>Draws the schedule and sets up everything around the league.</summary>
    public static async Task OpenCareer(Season season, SportsTeam coachTeam)
    {
        season.GenerateDaysForSeason(season.DaysInSeason);

        // From here on letters are written, and they ask for the career's mode.
        DataContainer container = DataContainer.Instance;
        container.Season = season;
        List<string> lastNames = container.GetListLastNames();
        if (CreateMinorTeam(season, container.GetTeamData(), lastNames) is { } minorTeam)
        {
            container.SetMinorTeam(minorTeam);
        }

        UniversityEngine universities = UniversityEngine.GetInstance();
        universities.GenerateUniversitiesForTeams(lastNames);
        universities.SaveListUniversitiesSync();
        await StadiumEngine.GetInstance().GenerateStadiumsForTeams(season.Teams, lastNames, Career.Sport.StadiumNames);
        ChallengesEngine.GetInstance().InitFirstStarterChallenge();
        FrontOfficeEngine frontOffice = FrontOfficeEngine.GetInstance();
        if (Career.Analytics.GetRemoteConfigBool("firebase_qhr_starting_assistant", true))
        {
            frontOffice.GiveStartingAssistantCoach();
        }

        frontOffice.GreetCoach(coachTeam);
        if (season.Mode.IsCollege)
        {
            universities.JoinMyUniversityInCollegeMode(coachTeam);
        }

        if (season.Mode.LeadsTeam)
        {
            Career.Feed.OnTeamCreated(coachTeam);
        }
    }

    /// <summary>
    /// The minor division shares no name with the league, or the news would sound as if a rival had moved in, and none of those that only the player
    /// can earn.
    /// </summary>
    private static MinorTeam? CreateMinorTeam(Season season, TeamData teams, List<string> lastNames)
    {
        List<TeamName> names = teams.ListTeamNames.FindAll(name => name.IsSelectableByAi && season.Teams.All(team => team.Name != name.Name));
        MinorTeam? minorTeam = Career.Sport.CreateMinorTeam(names, teams.ListCities, lastNames);
        minorTeam?.GenerateListTitlesIfNeeded();
        return minorTeam;
    }
}
