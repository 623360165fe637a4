/*
 * Enters a seeded game world, invents legends and one team for each city, and writes them to the
 * file. LeaveGaps has to run before PastValues.Book, because the past values come from seasons
 * played with the final rosters. Wrong arguments end with code 1 before anything is drawn or
 * written.
 */
namespace Vexa.Sim.Players;

/// <summary>"players FILE [SEED]": invents the shipped players anew and writes them to the file.</summary>
internal static class PlayerPoolCommand
{
    private const ulong UsualSeed = 3;

    public static int Run(string[] arguments)
    {
        if (arguments.Length is 0 or > 2 || !ulong.TryParse(arguments.ElementAtOrDefault(1) ?? UsualSeed.ToString(), out ulong seed))
        {
            Console.Error.WriteLine("Usage: players FILE [SEED]");
            return 1;
        }

        using IDisposable world = new GameWorld(Path.GetTempPath(), seed).Enter();
        CareerSources sources = JsonConverter.FromJson<CareerSources>(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "careers.json")))
            ?? throw new InvalidDataException("\"careers.json\" is empty.");
        PlayerPool pool = new(sources);
        // The legends are drawn first, while no team has used up surnames of the first region, and
        // their place at index 0 is relied on below.
        List<(string Team, List<BasketballPlayer> Players)> teams = [(SportsTeam.FreeAgentsName, pool.CreateLegends())];
        teams.AddRange(JsonConverter.FromResFile<TeamData>("Data/teams").ListCities.Select(city => (city.Name, pool.CreateTeam())));
        List<List<BasketballPlayer>> clubs = [.. teams.Skip(1).Select(team => team.Players)];
        PlayerPool.LeaveGaps(clubs);
        PastValues.Book(clubs, teams[0].Players);
        File.WriteAllText(arguments[0], PlayerPoolWriter.Write(teams));
        Console.WriteLine($"{teams.Sum(team => team.Players.Count)} players written to {arguments[0]}");
        return 0;
    }
}
