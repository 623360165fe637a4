namespace Vexa.Game.Tests.Football;

/// <summary>A football career in a save slot of its own. The computer leads the coach's club.</summary>
internal static class SampleFootballCareer
{
    public static async Task<FootballSeason> Found()
    {
        DataContainer container = DataContainer.Instance;
        container.Open(GameType.Football);
        container.AddNewSave();
        Assert.Null((await FootballGenerator.FoundCareer(container.GetTeamData().ListCities.First(city => city.Name == "Seattle"), "Dana Whitlock")).Failure);
        FootballSeason season = FootballDataContainer.Instance.GetSeason()!;
        season.IsCoachReplaced = true;
        return season;
    }

    /// <summary>With a lineup, as new clubs have it.</summary>
    public static FootballTeam CreateTeam(string city)
    {
        FootballTeam team = new() { City = city, Name = "Team", CoachingStyle = 1 };
        team.GenerateTeam([.. Enumerable.Range(0, 80).Select(number => $"{city}{number}")], useRandomRosters: true);
        return team;
    }
}
