namespace Vexa.Game.Tests.Baseball;

/// <summary>A baseball career in a save slot of its own. The computer leads the coach's club.</summary>
internal static class SampleBaseballCareer
{
    public static async Task<BaseballSeason> Found()
    {
        DataContainer container = DataContainer.Instance;
        container.Open(GameType.Baseball);
        container.AddNewSave();
        Check(await BaseballGenerator.FoundCareer(container.GetTeamData().ListCities.First(city => city.Name == "Seattle"), "Dana Whitlock"));
        BaseballSeason season = BaseballDataContainer.Instance.GetSeason()!;
        season.IsCoachReplaced = true;
        return season;
    }

    public static async Task Play(int days)
    {
        for (int day = 0; day < days; day++)
        {
            Check(await DayClosing.Close(Career.Season!));
        }
    }

    /// <summary>With a lineup and a staff, as new clubs have them.</summary>
    public static BaseballTeam CreateTeam(string city)
    {
        BaseballTeam team = new(city, "Team", "#102030") { Conference = 0, TeamMoney = 200 };
        team.GenerateTeam([.. Enumerable.Range(0, 60).Select(number => $"{city}{number}")], useRandomRoster: true);
        team.OrganizePositions();
        return team;
    }

    private static void Check(CareerStepResult result) => Assert.Null(result.Failure);
}
