/*
 * Checks one year of a league at fixed moments and gathers a sentence in Broken for whatever
 * doesn't hold, instead of stopping at the first fault. The public methods are called as the year
 * goes on, and nearly all they find passes through Expect, which adds the year.
 * CheckFinishedSeason also notes the players' careers and the length of the history; CheckNewYear
 * compares against these notes, so it must come later and on the same instance. What differs
 * between sports is asked of the SimulatedSport, and what differs between calendars is read from
 * the LeagueForm.
 */
using System.Text.RegularExpressions;

namespace Vexa.Sim;

/// <summary>What holds in every league, every season. Each broken rule is one sentence.</summary>
/// <param name="year">The career's.</param>
/// <param name="sport">Knows what only its leagues have.</param>
/// <param name="form">Of this league's year.</param>
public sealed partial class LeagueRules(int year, SimulatedSport sport, LeagueForm form)
{
    private const int Teams = 30;
    /// <summary>
    /// Thirty teams in pairs, so that everybody plays once a day.
    /// </summary>
    private const int GamesPerDay = 15;
    /// <summary>
    /// An average of 1,200 for each of the 30 teams. The sum stays the same as long as one team
    /// gains what the other loses.
    /// </summary>
    private const int SumOfElo = 36_000;

    /// <summary>Letters with these tags lead to an article.</summary>
    private static readonly string[] ArticleTags =
    [
        BasePostmanEngine.PowerRankingsTag, BasePostmanEngine.LegendsContestTag, BasePostmanEngine.PositionPlayersYearTag,
        BasePostmanEngine.DefensivePlayersYearTag, BasePostmanEngine.DraftRankingsTag, BasePostmanEngine.MagazineTag,
    ];

    /// <summary>
    /// 82 days make 1,230 games, 32 days make 480.
    /// </summary>
    private readonly int regularGames = form.Days * GamesPerDay;
    /// <summary>
    /// Empty until CheckFinishedSeason has run; before that CheckNewYear would find nobody to
    /// compare.
    /// </summary>
    private Dictionary<string, Tally> careersBefore = [];
    private int historyBefore;

    public List<string> Broken { get; } = [];

    public void CheckOpeningDay(Season season)
    {
        Expect(season.Teams.Count == Teams, $"the league has {season.Teams.Count} teams");
        // With two conferences each must have 15 teams.
        Expect(season.Teams.CountBy(team => team.Conference).All(conference => conference.Value == Teams / Career.Sport.Conferences), "the conferences are not equal");
        Expect(season.ListGamedaysIds.Count == form.Days, $"the season has {season.ListGamedaysIds.Count} days");
        foreach (SportsTeam team in season.Teams)
        {
            Expect(team.Players.Count >= form.FewestPlayers, $"{team} open the season with {team.Players.Count} players");
            // Players with the same number fall together in DistinctBy, so the count drops below
            // the size of the team.
            Expect(team.Players.DistinctBy(player => player.JerseyNumber).Count() == team.Players.Count, $"two players of {team} wear the same number");
            foreach (SportsPlayer player in team.Players)
            {
                Expect(player.GetPlayerRating() is >= 0 and <= 99, $"{player.Name} is rated {player.GetPlayerRating()}");
            }
        }
    }

    public void CheckDraftDay(Season season) => Expect(season.CurrentDay == Career.Sport.DraftDay, $"the draft was held on day {season.CurrentDay}");

    public void CheckGame(GameScore game) => Report(sport.FindFaults(game));

    public void CheckFinishedSeason(Season season, SeasonReport report)
    {
        CheckGames(report);
        CheckPlayoffs(report);
        Report(sport.FindFaults(season, report));
        // The titles that a first season may lack are asked for from year 2 on.
        CheckAwards(report, year > 1 ? form.Awards.Concat(form.LaterAwards) : form.Awards);
        Expect(report.Draft.Count == form.DraftPicks, $"the draft had {report.Draft.Count} picks");
        // Age and figures are noted as numbers, because the player himself will be a year older
        // when they are compared. An id that occurs twice in the league makes ToDictionary throw.
        careersBefore = season.Teams.SelectMany(team => team.Players).ToDictionary(player => player.Id, TakeTally);
        historyBefore = DataContainer.Instance.ListPastSeasons().Count;
    }

    /// <summary>What the league's journalists publish every year.</summary>
    public void CheckNews(IEnumerable<TextReport> texts)
    {
        // A tag without any letters gives an empty list rather than an error, so missing news is
        // reported when days were expected, and passes when the form names none.
        ILookup<string?, int> days = texts.Where(text => text.When.Year == year && text.Kind == "news").ToLookup(text => text.Tag, text => text.When.Day);
        ExpectDays("Power rankings", form.RankingDays, days[BasePostmanEngine.PowerRankingsTag]);
        ExpectDays("Magazines", form.MagazineDays, days[BasePostmanEngine.MagazineTag]);
    }

    public void CheckNewYear(Season season, SeasonReport report)
    {
        CheckAwards(report, form.SpringAwards);
        // The report must by now include the preseason that leads into the new year.
        int preseasonGames = report.Games.Count(game => game.Phase == "preseason");
        Expect(preseasonGames == Career.Sport.PreseasonDays * GamesPerDay, $"the preseason had {preseasonGames} games");
        Expect(season is { CurrentDay: 0, IsOffseason: false, IsPreseason: false }, "the new season is not at its first day");
        int records = DataContainer.Instance.ListPastSeasons().Count - historyBefore;
        Expect(records == 1, $"the year added {records} records to the history");
        foreach (SportsPlayer player in season.Teams.SelectMany(team => team.Players))
        {
            // Players who are new to the teams have no note and are passed over; those who have
            // left don't come up here at all.
            if (careersBefore.TryGetValue(player.Id, out Tally? before))
            {
                Expect(player.Age == before.Age + 1, $"{player.Name} went from {before.Age} to {player.Age} years");
                // The figures are paired by their place, so GetCareerFigures has to keep its
                // order. From 820 and 82 to 900 and 81 is a fault, since the second went down.
                Expect(before.Figures.Zip(sport.GetCareerFigures(player)).All(figure => figure.Second >= figure.First), $"{player.Name} lost a part of his career");
            }
        }
    }

    /// <param name="posts">How many posts the feed holds.</param>
    /// <param name="newPosts">How many of them came since it was last looked at.</param>
    public void CheckFeed(int posts, int newPosts)
    {
        Expect(posts <= BasePersonaEngine.MaxPersonaMessages, $"the feed holds {posts} posts");
        // If as many posts are new as the feed can hold, older new ones may already have dropped
        // out, so this limit is strict while the one above is not.
        Expect(newPosts < BasePersonaEngine.MaxPersonaMessages, "the feed was flooded: posts were gone before anybody could read them");
    }

    /// <summary>
    /// Letters with other tags pass without a look at their article.
    /// </summary>
    public void CheckLetter(PostmanMessage letter) =>
        Expect(!ArticleTags.Contains(letter.Tag) || Career.Articles.GetArticleById(letter.TagId) is not null,
            $"the letter \"{letter.Subject}\" leads to no article");

    /// <summary>Nothing of a template may reach the player. Only cities and the name of the magazine are ever written in capitals.</summary>
    public void CheckText(Season season, string text)
    {
        // A part in capitals is forgiven when it lies within a team's city: "YORK" passes if a
        // team plays in New York. The first part that isn't forgiven is reported.
        string? leftover = LeftoverOfTemplate().Matches(text).Select(match => match.Value)
            .FirstOrDefault(part => !season.Teams.Any(team => team.City.ToUpperInvariant().Contains(part, StringComparison.Ordinal)));
        Expect(leftover is null, $"\"{leftover}\" was left in the text \"{text}\"");
    }

    /// <summary>
    /// Finds braces, the beginnings of template commands, and words of two or more characters made
    /// of capitals, digits and underscores. "PLAYER_NAME" is caught; a single "A" is not, nor is
    /// "MVPs", because the small letter prevents the end of the word.
    /// </summary>
    [GeneratedRegex(@"[{}]|\[syn|\[producer|\(if:|\b(?!QHR\b)[A-Z][A-Z0-9_]+\b")]
    private static partial Regex LeftoverOfTemplate();

    private void CheckGames(SeasonReport report)
    {
        List<GameReport> regular = report.Games.FindAll(game => game.Phase == "regular");
        Expect(regular.Count == regularGames, $"{regular.Count} regular games were played");
        // With 15 games a day, a team that plays twice leaves at most 29 different ones. The count
        // of all games above catches days with extra games.
        Expect(regular.GroupBy(game => game.Day).All(day => day.SelectMany(game => new[] { game.Home, game.Visitor }).Distinct().Count() == Teams),
            "a team missed a day or played twice");
        Expect(report.Games.TrueForAll(game => game.HomeScore != game.VisitorScore), "a game ended level");
        // In a period the home team's points come first, the visitor's second.
        Expect(report.Games.TrueForAll(game => game.Periods.Sum(period => period[0]) == game.HomeScore && game.Periods.Sum(period => period[1]) == game.VisitorScore),
            "the periods of a game don't add up to its score");
        // A game gives one win and one loss, so both sums must equal the number of games.
        Expect(report.Teams.Sum(team => team.Wins) == regularGames && report.Teams.Sum(team => team.Losses) == regularGames, "wins and losses don't add up");
        Expect(report.Teams.Sum(team => team.Elo) == SumOfElo, $"the Elo ratings add up to {report.Teams.Sum(team => team.Elo)}");
    }

    private void CheckAwards(SeasonReport report, IEnumerable<(int Title, int Count)> awards)
    {
        foreach ((int title, int count) in awards)
        {
            int given = report.Awards.Count(award => award.Code == title);
            Expect(given == count, $"title {title} was given {given} times, not {count}");
        }
    }

    /// <summary>
    /// Order and repetition count, too: the same day twice is a fault.
    /// </summary>
    private void ExpectDays(string what, IEnumerable<int> expected, IEnumerable<int> days) =>
        Expect(expected.SequenceEqual(days), $"{what} came on the days {string.Join(", ", days)}");

    private void CheckPlayoffs(SeasonReport report)
    {
        List<GameReport> games = report.Games.FindAll(game => game.Phase == "playoffs");
        int fewestDays = form.WinsOfSeries.Sum();
        // A series to 4 wins lasts at most 7 games. For [3, 4, 4, 4] that makes 15 to 26 days, for
        // four single games exactly 4.
        int mostDays = form.WinsOfSeries.Sum(wins => 2 * wins - 1);
        int days = games.Select(game => game.Day).Distinct().Count();
        Expect(days >= fewestDays && days <= mostDays, $"the playoffs had {days} days");
        // The counts come in the order in which the rounds first appear, so the report has to list
        // the rounds from the first to the last.
        Expect(report.Playoffs.CountBy(series => series.Round).Select(round => round.Value).SequenceEqual(form.SeriesOfRounds), "the playoffs lack a series");
        foreach (SeriesReport series in report.Playoffs)
        {
            // Rounds count from 1, the array from 0.
            int needed = form.WinsOfSeries[series.Round - 1];
            // Where 4 wins are needed, 4-3 passes, while 4-4 and 3-2 are faults.
            Expect(Math.Max(series.FirstWins, series.SecondWins) == needed && Math.Min(series.FirstWins, series.SecondWins) < needed,
                $"a series of round {series.Round} ended {series.FirstWins}-{series.SecondWins}");
        }
    }

    private Tally TakeTally(SportsPlayer player) => new(player.Age, sport.GetCareerFigures(player));

    private void Report(IEnumerable<string> faults)
    {
        foreach (string fault in faults)
        {
            Expect(false, fault);
        }
    }

    /// <summary>
    /// The text comes without year and full stop, which are added here.
    /// </summary>
    private void Expect(bool holds, string otherwise)
    {
        if (!holds)
        {
            Broken.Add($"Year {year}: {otherwise}.");
        }
    }

    /// <summary>What only grows while somebody plays on.</summary>
    private sealed record Tally(int Age, double[] Figures);
}
