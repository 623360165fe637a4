namespace Vexa.Game.Sports;

/// <summary>Founds a career in a sport that only the computer plays: a coach's club, and those that it will meet.</summary>
public static class LeagueFounder
{
    private const int RivalTeams = 29;

    /// <summary>Founds and stores a whole career in the current slot. When it fails the slot stays as it was.</summary>
    /// <param name="city">Of the coach's club.</param>
    /// <param name="coachName">His own.</param>
    /// <param name="config">Of the season.</param>
    /// <param name="fillRoster">Finds a new club its players. Nobody in the season has the same surname yet.</param>
    public static Task<CareerStepResult> Found<TSeason, TTeam>(City city, string coachName, SeasonConfig config, Action<TSeason, TTeam> fillRoster)
        where TSeason : Season, new()
        where TTeam : SportsTeam, new() => CareerStep.Run(async () =>
    {
        DataContainer container = DataContainer.Instance;
        TTeam coachTeam = CreateTeam<TTeam>(city, CareerIdeas.GetTeamName(city, GameMode.REGULAR), coachName);
        container.SavePlayer(new PlayerProfile { TeamId = coachTeam.Id });
        TSeason season = LeagueSetup.CreateSeason<TSeason>(config);
        Join(coachTeam);
        foreach ((City rivalCity, string name) in RivalClubs.Draw(coachTeam, RivalTeams))
        {
            Join(CreateTeam<TTeam>(rivalCity, name, container.GetListLastNames().Sample() ?? ""));
        }

        _ = season.FreeAgents;
        LeagueSetup.SetGender(season);
        await LeagueSetup.OpenCareer(season, coachTeam);
        Career.Save(withGameDays: true);

        void Join(TTeam team)
        {
            fillRoster(season, team);
            season.AddNewTeam(team);
        }
    });

    private static TTeam CreateTeam<TTeam>(City city, string name, string coachName) where TTeam : SportsTeam, new() => new()
    {
        City = city.Name,
        Name = name,
        Color = city.Color,
        Logo = DataContainer.Instance.GetTeamData().GetLogoFromTeamName(name),
        Conference = Career.Sport.GetConference(city),
        CoachName = coachName,
    };
}
