/*
 * Lets eight leagues live for ten years side by side and prints how their averages change. Run
 * gathers the season reports of each league, then applies Figures to the first and the last year,
 * and Fates to pairs of seasons that lie some years apart. The leagues share two lists, which are
 * filled under one lock and read after all have finished. Broken rules go to the error stream and
 * make the result 1 instead of 0.
 */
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
    private const int BestPlayers = 10;
    private const int PointsOfARegular = 10;
    private const int LastAgeToPlayOn = 31;
    private const int ShotsOfAShooter = 500;
    private const double ShareOfASpecialist = 0.9;

    /// <summary>
    /// Each entry turns one season into one number, which Run averages over the leagues. Where no
    /// point guard scores enough, DefaultIfEmpty makes the average of his rebounds 0 instead of an
    /// exception. The spread is the standard deviation of the wins.
    /// </summary>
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
        ("twos made by centers, in %", season => ShareOfTwos(season, BasketballPlayer.PositionCenter, BasketballPlayer.PositionCenter)),
        ("twos made by guards, in %", season => ShareOfTwos(season, BasketballPlayer.PositionPointGuard, BasketballPlayer.PositionShootingGuard)),
        ("players who hardly shoot twos", season => season.Players.Count(player => player.ThreeTried > ShotsOfAShooter && player.ThreeTried > ShareOfASpecialist * (player.TwoTried + player.ThreeTried))),
        ("wins of the best club", season => season.Teams.Max(team => team.Wins)),
        ("wins of the worst club", season => season.Teams.Min(team => team.Wins)),
        ("spread of wins", season => Math.Sqrt(season.Teams.Average(team => Math.Pow(team.Wins - season.Teams.Average(other => other.Wins), 2)))),
    ];

    /// <summary>What has become of a season's players some seasons later.</summary>
    private static readonly (string Name, int Years, Func<SeasonReport, SeasonReport, int> Count)[] Fates =
    [
        ($"of a year's first {FirstPicks} picks play for their club {YearsOfAPick} seasons later", YearsOfAPick, CountLoyal),
        ($"of a year's {BestPlayers} best players play for another club a season later", 1, CountRestless),
        ("of a year's all-stars sit on a bench a season later", 1, CountBenched),
        ($"of a year's players up to {LastAgeToPlayOn} who scored {PointsOfARegular} points a game have vanished a season later (at most 2 should)", 1, CountVanished),
    ];

    public static async Task<int> Run()
    {
        List<string> broken = [];
        List<SeasonReport[]> leagues = [];
        await SideBySide.Live(Leagues, async seed =>
        {
            SimulatedCareer career = await SimulatedCareer.Found(seed, null);
            SeasonReport[] seasons = new SeasonReport[Years];
            for (int year = 0; year < Years; year++)
            {
                // A year builds on the one before in the same career, so they are awaited one by
                // one.
                seasons[year] = await career.PlayYear();
            }

            // This one lock guards both lists, as leagues may finish at the same time. They are
            // added in the order in which they finish, which the averages don't depend on.
            lock (leagues)
            {
                leagues.Add(seasons);
                broken.AddRange(career.BrokenRules.Select(rule => $"League {seed}, {rule}"));
            }
        });

        foreach ((string name, Func<SeasonReport, double> measure) in Figures)
        {
            Console.WriteLine($"{name,-40} {Tell(1)} in year 1, {Tell(Years)} in year {Years}");
            // Years count from 1 here, the array from 0.
            string Tell(int year) => leagues.Average(seasons => measure(seasons[year - 1])).ToString("0.0", CultureInfo.InvariantCulture).PadLeft(6);
        }

        foreach ((string name, int years, Func<SeasonReport, SeasonReport, int> count) in Fates)
        {
            // Zip pairs a season with the one that came the given years later and stops when the
            // later ones run out: of ten seasons, a distance of 2 leaves 8 pairs, from years 1 and
            // 3 to years 8 and 10. The pairs are averaged within a league first, then over the
            // leagues.
            double average = leagues.Average(seasons => seasons.Zip(seasons.Skip(years), count).Average());
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{average:0.0} {name}"));
        }

        broken.ForEach(Console.Error.WriteLine);
        return broken.Count == 0 ? 0 : 1;
    }

    /// <summary>
    /// The pick must still be with the team that drafted him; one who was traded or has left the
    /// league doesn't count.
    /// </summary>
    private static int CountLoyal(SeasonReport before, SeasonReport season) =>
        before.Draft.Take(FirstPicks).Count(pick => season.Players.Exists(player => player.Id == pick.Player && player.Team == pick.Team));

    /// <summary>
    /// One of the best who no longer appears in the later season is not counted as restless, since
    /// he has no other club.
    /// </summary>
    private static int CountRestless(SeasonReport before, SeasonReport season) => before.Players.OrderByDescending(player => player.Rating).Take(BestPlayers)
        .Count(best => season.Players.Exists(player => player.Id == best.Id && player.Team != best.Team));

    private static int CountBenched(SeasonReport before, SeasonReport season)
    {
        // A set, so that a player counts once however many such awards he has.
        HashSet<string> allStars = [.. before.Awards.Where(award => award.Code == BasketballPlayer.TitleAllStar).Select(award => award.Player)];
        // Fewer than half of his games from the start: 30 of 70 counts, 35 of 70 doesn't. Without
        // any games the comparison is false, so he is left out.
        return season.Players.Count(player => allStars.Contains(player.Id) && 2 * player.Starts < player.Games);
    }

    /// <summary>
    /// Multiplying avoids a division that would cut off decimals: 799 points in 80 games stay below
    /// the 800 needed. Without the test for games, somebody who never played would pass with 0
    /// points.
    /// </summary>
    private static int CountVanished(SeasonReport before, SeasonReport season) => before.Players.Count(player =>
        player.Age <= LastAgeToPlayOn && player.Games > 0 && player.Points >= PointsOfARegular * player.Games && !season.Players.Exists(later => later.Id == player.Id));

    /// <summary>What a club does in a game.</summary>
    private static double Average(SeasonReport season, Func<PlayerReport, int> figure) => season.Players.Sum(figure) / 2.0 / season.Games.Count(IsCounted);

    /// <summary>
    /// Playoff games count as well as regular ones.
    /// </summary>
    private static bool IsCounted(GameReport game) => game.Phase != "preseason";

    /// <summary>
    /// Totals are divided, not players' percentages averaged: 1 of 1 and 4 of 9 give 5 of 10, so
    /// those who shoot little weigh little.
    /// </summary>
    private static double Share(SeasonReport season, Func<PlayerReport, int> made, Func<PlayerReport, int> tried) =>
        (double)season.Players.Sum(made) / season.Players.Sum(tried);

    private static double ShareOfTwos(SeasonReport season, int firstPosition, int lastPosition)
    {
        // Both ends belong to the range, so one position is asked for by giving it twice, and the
        // first must not be greater than the last.
        List<PlayerReport> players = season.Players.FindAll(player => player.Position >= firstPosition && player.Position <= lastPosition);
        return 100.0 * players.Sum(player => player.TwoMade) / players.Sum(player => player.TwoTried);
    }

    /// <summary>
    /// At least 15 points a game, again by multiplication: 20 games need 300 points. The test for
    /// games also keeps the callers from dividing by zero.
    /// </summary>
    private static IEnumerable<PlayerReport> ListScoringGuards(SeasonReport season) => season.Players.Where(player =>
        player.Position == BasketballPlayer.PositionPointGuard && player.Games > 0 && player.Points >= PointsOfAScorer * player.Games);
}
