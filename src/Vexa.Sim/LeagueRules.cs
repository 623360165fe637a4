using System.Text.RegularExpressions;

namespace Vexa.Sim;

/// <summary>What holds in every league, every season. Each broken rule is one sentence.</summary>
public sealed partial class LeagueRules(int year, LeagueForm form)
{
    private const int Teams = 30;
    private const int TeamsOfConference = 15;
    private const int GamesPerDay = 15;
    private const int SumOfElo = 36_000;
    private const int FewestPlayers = 10;
    private const int SpringDays = 8;

    private readonly int regularGames = form.Days * GamesPerDay;
    /// <summary>Letters with these tags lead to an article.</summary>
    private static readonly string[] ArticleTags =
    [
        BasePostmanEngine.POWER_RANKINGS_TAG, BasePostmanEngine.LEGENDS_CONTEST_TAG, BasePostmanEngine.POSITION_PLAYERS_YEAR_TAG,
        BasePostmanEngine.DEFENSIVE_PLAYERS_YEAR_TAG, BasePostmanEngine.DRAFT_RANKINGS_TAG, BasePostmanEngine.LQMAG_TAG,
    ];

    private Dictionary<string, Tally> careersBefore = [];
    private int historyBefore;

    public List<string> Broken { get; } = [];

    public void CheckOpeningDay(BasketballSeason season)
    {
        Expect(season.ListTeams.Count == Teams, $"the league has {season.ListTeams.Count} teams");
        Expect(season.ListTeams.CountBy(team => team.conference).All(conference => conference.Value == TeamsOfConference), "the conferences are not equal");
        Expect(season.listGamedaysIds.Count == form.Days, $"the season has {season.listGamedaysIds.Count} days");
        foreach (BasketballTeam team in season.ListTeams)
        {
            Expect(team.ListPlayers.Count >= FewestPlayers, $"{team} open the season with {team.ListPlayers.Count} players");
            foreach (BasketballPlayer player in team.ListPlayers)
            {
                Expect(player.GetPlayerRating() is >= 0 and <= 99, $"{player.name} is rated {player.GetPlayerRating()}");
            }
        }
    }

    public void CheckDraftDay(BasketballSeason season) =>
        Expect(season.currentDay == BasketGameConsts.DRAFT_DAY, $"the draft was held on day {season.currentDay}");

    public void CheckBoxScore(BasketballGameScore game)
    {
        Expect(game.HomeTeamStats.Values.Sum(line => line.PointsMade) == game.finalHomeTeamScore
            && game.VisitorTeamStats.Values.Sum(line => line.PointsMade) == game.finalVisitorTeamScore, "the players' points of a game don't add up to its score");
        Expect(game.HomeTeamStats.Values.Concat(game.VisitorTeamStats.Values).Sum(line => line.PlusMinus) == 0, "the plus-minus of a game doesn't add up to 0");
    }

    public void CheckFinishedSeason(BasketballSeason season, SeasonReport report)
    {
        CheckGames(report);
        CheckPlayers(season, report);
        CheckPlayoffs(report);
        CheckAwards(report);
        Expect(report.Draft.Count == form.DraftPicks, $"the draft had {report.Draft.Count} picks");
        careersBefore = season.GetAllListPlayers().ToDictionary(player => player.id, Tally.Of);
        historyBefore = DataContainer.Instance.GetSeasonHistory<BasketHistory>().Count;
    }

    /// <summary>What the league's journalists publish every year.</summary>
    public void CheckNews(IEnumerable<TextReport> texts)
    {
        ILookup<string?, int> days = texts.Where(text => text.When.Year == year && text.Kind == "news").ToLookup(text => text.Tag, text => text.When.Day);
        ExpectDays("Power rankings", form.RankingDays, days[BasePostmanEngine.POWER_RANKINGS_TAG]);
        ExpectDays("Magazines", form.MagazineDays, days[BasePostmanEngine.LQMAG_TAG]);
    }

    public void CheckNewYear(BasketballSeason season, SeasonReport report)
    {
        int covers = report.Awards.Count(award => award.Code == BasketballPlayer.TITLE_COVER_ATHLETE);
        Expect(covers == (form.MagazineDays.Length > 0 ? 1 : 0), $"{covers} players were on the cover of the year");
        int springGames = report.Games.Count(game => game.Phase == "spring");
        Expect(springGames == SpringDays * GamesPerDay, $"spring training had {springGames} games");
        Expect(season is { currentDay: 0, isOffseason: false, isPreseason: false }, "the new season is not at its first day");
        int records = DataContainer.Instance.GetSeasonHistory<BasketHistory>().Count - historyBefore;
        Expect(records == 1, $"the year added {records} records to the history");
        foreach (BasketballPlayer player in season.GetAllListPlayers())
        {
            if (careersBefore.TryGetValue(player.id, out Tally? before))
            {
                Expect(player.age == before.Age + 1, $"{player.name} went from {before.Age} to {player.age} years");
                Expect(before.Figures.Zip(Tally.Of(player).Figures).All(figure => figure.Second >= figure.First), $"{player.name} lost a part of his career");
            }
        }
    }

    /// <param name="posts">How many posts the feed holds.</param>
    /// <param name="newPosts">How many of them came since it was last looked at.</param>
    public void CheckFeed(int posts, int newPosts)
    {
        Expect(posts <= BasePersonaEngine.MAX_PERSONA_MESSAGES, $"the feed holds {posts} posts");
        Expect(newPosts < BasePersonaEngine.MAX_PERSONA_MESSAGES, "the feed was flooded: posts were gone before anybody could read them");
    }

    public void CheckLetter(PostmanMessage letter) =>
        Expect(!ArticleTags.Contains(letter.tag) || Career.Articles.GetArticleById(letter.tagId) is not null,
            $"the letter \"{letter.subject}\" leads to no article");

    /// <summary>Nothing of a template may reach the player. Only cities and the name of the magazine are ever written in capitals.</summary>
    public void CheckText(BasketballSeason season, string text)
    {
        string? leftover = LeftoverOfTemplate().Matches(text).Select(match => match.Value)
            .FirstOrDefault(part => !season.ListTeams.Exists(team => team.city.ToUpperInvariant().Contains(part, StringComparison.Ordinal)));
        Expect(leftover is null, $"\"{leftover}\" was left in the text \"{text}\"");
    }

    [GeneratedRegex(@"[{}]|\[syn|\[producer|\(if:|\b(?!QHR\b)[A-Z][A-Z0-9_]+\b")]
    private static partial Regex LeftoverOfTemplate();

    private void CheckGames(SeasonReport report)
    {
        List<GameReport> regular = report.Games.FindAll(game => game.Phase == "regular");
        Expect(regular.Count == regularGames, $"{regular.Count} regular games were played");
        Expect(regular.GroupBy(game => game.Day).All(day => day.SelectMany(game => new[] { game.Home, game.Visitor }).Distinct().Count() == Teams),
            "a team missed a day or played twice");
        Expect(report.Games.TrueForAll(game => game.HomeScore != game.VisitorScore), "a game ended level");
        Expect(report.Games.TrueForAll(game => game.Periods.Sum(period => period[0]) == game.HomeScore && game.Periods.Sum(period => period[1]) == game.VisitorScore),
            "the periods of a game don't add up to its score");
        Expect(report.Teams.Sum(team => team.Wins) == regularGames && report.Teams.Sum(team => team.Losses) == regularGames, "wins and losses don't add up");
        Expect(report.Teams.Sum(team => team.Elo) == SumOfElo, $"the Elo ratings add up to {report.Teams.Sum(team => team.Elo)}");
    }

    private void CheckPlayers(BasketballSeason season, SeasonReport report)
    {
        foreach (PlayerReport player in report.Players)
        {
            Expect(player.Points == 2 * player.TwoMade + 3 * player.ThreeMade + player.FreeMade, $"{player.Name}'s points don't add up");
        }

        foreach (BasketballPlayer player in season.GetAllListPlayers())
        {
            double average = player.seasonGames == 0 ? 0 : (double)player.GetSeasonPointsMade() / player.seasonGames;
            Expect(Math.Abs(player.GetSeasonPtsPerGame() - average) < 1e-9, $"{player.name}'s average is not his total by games");
        }
    }

    private void CheckAwards(SeasonReport report)
    {
        foreach ((int title, int count) in year > 1 ? form.Awards.Concat(form.LaterAwards) : form.Awards)
        {
            int given = report.Awards.Count(award => award.Code == title);
            Expect(given == count, $"title {title} was given {given} times, not {count}");
        }
    }

    private void ExpectDays(string what, IEnumerable<int> expected, IEnumerable<int> days) =>
        Expect(expected.SequenceEqual(days), $"{what} came on the days {string.Join(", ", days)}");

    private void CheckPlayoffs(SeasonReport report)
    {
        List<GameReport> games = report.Games.FindAll(game => game.Phase == "playoffs");
        int fewestDays = form.WinsOfSeries.Sum();
        int mostDays = form.WinsOfSeries.Sum(wins => 2 * wins - 1);
        int days = games.Select(game => game.Day).Distinct().Count();
        Expect(days >= fewestDays && days <= mostDays, $"the playoffs had {days} days");
        Expect(report.Playoffs.CountBy(series => series.Round).Select(round => round.Value).SequenceEqual([8, 4, 2, 1]), "the playoffs lack a series");
        foreach (SeriesReport series in report.Playoffs)
        {
            int needed = form.WinsOfSeries[series.Round - 1];
            Expect(Math.Max(series.FirstWins, series.SecondWins) == needed && Math.Min(series.FirstWins, series.SecondWins) < needed,
                $"a series of round {series.Round} ended {series.FirstWins}-{series.SecondWins}");
        }

        CheckSeeds(report);
    }

    /// <summary>The best of each conference meets its eighth, and so on.</summary>
    private void CheckSeeds(SeasonReport report)
    {
        Dictionary<string, TeamReport> teams = report.Teams.ToDictionary(team => team.Id);
        foreach (SeriesReport series in report.Playoffs.Where(series => series.Round == 1))
        {
            TeamReport first = teams[series.First];
            TeamReport second = teams[series.Second];
            Expect(first.Conference == second.Conference && first.Wins >= second.Wins, $"{first.Name} and {second.Name} should not have met first");
        }
    }

    private void Expect(bool holds, string otherwise)
    {
        if (!holds)
        {
            Broken.Add($"Year {year}: {otherwise}.");
        }
    }

    /// <summary>What only grows while somebody plays on.</summary>
    private sealed record Tally(int Age, double[] Figures)
    {
        public static Tally Of(BasketballPlayer player) => new(player.age,
        [
            player.playedGames, player.GetTotalPointsMade(), player.GetTotalRebounds(), player.GetTotalAssists(), player.GetTotalSteals(), player.GetTotalBlocks(),
        ]);
    }
}
