using System.Globalization;

namespace Vexa.Sim;

/// <summary>Is the league of year ten still that of year one? Shows the figures of both, from a few leagues without a coach.</summary>
public static class LeagueYears
{
    private const int Leagues = 8;
    private const int Years = 10;
    private const int RatingOfAStar = 90;
    private const int RatingOfAGoodPlayer = 85;
    private const int PointsOfAScorer = 15;
    private const int FirstPicks = 10;
    private const int YearsOfAPick = 2;

    private static readonly (string Name, Func<SeasonReport, double> Measure)[] Figures =
    [
        ("points of a team", season => season.Games.Where(IsCounted).Average(game => game.HomeScore + game.VisitorScore) / 2),
        ("shots made, in %", season => 100 * Share(season, player => player.TwoMade + player.ThreeMade, player => player.TwoTried + player.ThreeTried)),
        ("rebounds of a team", season => Average(season, player => player.Rebounds)),
        ("assists of a team", season => Average(season, player => player.Assists)),
        ("steals of a team", season => Average(season, player => player.Steals)),
        ("blocks of a team", season => Average(season, player => player.Blocks)),
        ("players rated 90 or more", season => season.Players.Count(player => player.Rating >= RatingOfAStar)),
        ("players rated 85 or more", season => season.Players.Count(player => player.Rating >= RatingOfAGoodPlayer)),
        ("rebounds of a scoring point guard", season => ListScoringGuards(season).Select(player => (double)player.Rebounds / player.Games).DefaultIfEmpty().Average()),
        ("scoring point guards below one rebound", season => ListScoringGuards(season).Count(player => player.Rebounds < player.Games)),
        ("wins of the best club", season => season.Teams.Max(team => team.Wins)),
        ("wins of the worst club", season => season.Teams.Min(team => team.Wins)),
        ("spread of wins", season => Math.Sqrt(season.Teams.Average(team => Math.Pow(team.Wins - season.Teams.Average(other => other.Wins), 2)))),
    ];

    public static async Task<int> Run()
    {
        List<string> broken = [];
        List<(int Year, SeasonReport Season)> seasons = [];
        List<int> loyal = [];
        await SideBySide.Live(Leagues, async seed =>
        {
            SimulatedCareer career = await SimulatedCareer.Found(seed, null);
            List<SeasonReport> past = [];
            for (int year = 1; year <= Years; year++)
            {
                past.Add(await career.PlayYear());
            }

            lock (seasons)
            {
                seasons.AddRange(past.Select((season, index) => (index + 1, season)));
                loyal.AddRange(past.Skip(YearsOfAPick).Select((season, index) => CountLoyal(past[index].Draft.Take(FirstPicks), season)));
            }

            lock (broken)
            {
                broken.AddRange(career.BrokenRules.Select(rule => $"League {seed}, {rule}"));
            }
        });

        foreach ((string name, Func<SeasonReport, double> measure) in Figures)
        {
            Console.WriteLine($"{name,-40} {Tell(1)} in year 1, {Tell(Years)} in year {Years}");
            string Tell(int year) => seasons.Where(season => season.Year == year).Average(season => measure(season.Season)).ToString("0.0", CultureInfo.InvariantCulture).PadLeft(6);
        }

        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{loyal.Average():0.0} of a year's first {FirstPicks} picks play for their club {YearsOfAPick} seasons later"));
        broken.ForEach(Console.Error.WriteLine);
        return broken.Count == 0 ? 0 : 1;
    }

    private static int CountLoyal(IEnumerable<DraftReport> picks, SeasonReport season) =>
        picks.Count(pick => season.Players.Exists(player => player.Id == pick.Player && player.Team == pick.Team));

    /// <summary>What a club does in a game.</summary>
    private static double Average(SeasonReport season, Func<PlayerReport, int> figure) => season.Players.Sum(figure) / 2.0 / season.Games.Count(IsCounted);

    private static bool IsCounted(GameReport game) => game.Phase != "spring";

    private static double Share(SeasonReport season, Func<PlayerReport, int> made, Func<PlayerReport, int> tried) =>
        (double)season.Players.Sum(made) / season.Players.Sum(tried);

    private static IEnumerable<PlayerReport> ListScoringGuards(SeasonReport season) => season.Players.Where(player =>
        player.Position == BasketballPlayer.PositionPointGuard && player.Games > 0 && player.Points >= PointsOfAScorer * player.Games);
}
