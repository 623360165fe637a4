/*
 * Builds a season of two generated football clubs, plays three games between them and makes it the
 * shared season. Only the home club is told of each result, and it is the one whose id goes to the
 * dashboard.
 */
namespace Vexa.Desktop.Tests;

/// <summary>Two football clubs that have met a few times, for the one screen that only their coaches open.</summary>
internal static class SampleFootball
{
    private const int Games = 3;

    public static INavigationArgs Learn()
    {
        FootballSeason season = new();
        List<string> names = DataContainer.Instance.GetListLastNames();
        foreach (string city in new[] { "Seattle", "Denver" })
        {
            FootballTeam team = new() { City = city, Name = "Breakers", Color = "#0A8F8F" };
            team.GenerateTeam(names, useRandomRosters: true);
            season.AddNewTeam(team);
        }

        (FootballTeam home, FootballTeam visitor) = (season.ListTeams[0], season.ListTeams[1]);
        for (int i = 0; i < Games; i++)
        {
            FootballGame game = new(home, visitor);
            game.PlayToEnd(FootballDataContainer.Instance.GameStrategies);
            home.FinishGame(game.Home, game.Visitor);
        }

        // Set before the arguments are returned, since they carry only an id that has to be looked
        // up.
        DataContainer.Instance.Season = season;
        return new StrategiesDashboardArgs(home.Id);
    }
}
