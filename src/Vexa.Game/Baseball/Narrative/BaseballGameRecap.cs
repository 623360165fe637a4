using System.Globalization;
using System.Text.RegularExpressions;

namespace Vexa.Game.Baseball;

/// <summary>What the paper writes about a game: how it went, inning by inning where it was decided, who pitched, and what it means.</summary>
internal sealed partial class BaseballGameRecap(BaseballSeason season, BaseballGameScore game, BaseballTeam home, BaseballTeam visitor)
{
    private const string LineBreak = "\n";
    private const double GamesWithinReach = 5;
    private const string BatterToken = "BATTER";
    private const string BatterDescriptionToken = "BATTERD";
    private const string PitcherToken = "PITCHER";
    private const string PitcherDescriptionToken = "PITCHERD";

    /// <summary>For a joke that needs a bus: the winners or the losers, but only if they're the visitors.</summary>
    private const string TravelingWinnerToken = "WGUEST";

    private const string TravelingLoserToken = "LGUEST";

    private static readonly string[] Teens =
        ["ten", "eleven", "twelve", "thirteen", "fourteen", "fifteen", "sixteen", "seventeen", "eighteen", "nineteen"];

    private readonly BaseballGameCourse course = new(game);
    private readonly BaseballTeam winner = game.GetWinnerTeamId() == home.Id ? home : visitor;
    private readonly BaseballTeam loser = game.GetWinnerTeamId() == home.Id ? visitor : home;

    private static BaseballRecapTexts Texts => GameAssets.Get<BaseballRecapTexts>();

    /// <summary>What somebody said who brought runs in, if a reporter keeps it for the feed. It doesn't stand in the article.</summary>
    public string? FeedQuote { get; private set; }

    public string GetArticleTitle() => DrawForTeams([.. Texts.ListGenericTitles, .. Texts.ListArticleTitles[course.Kind]]).ShowNames().UcFirst();

    public string Write()
    {
        IEnumerable<string> paragraphs = [DrawForTeams(Texts.ArticleIntros[course.Kind]), .. course.DecisiveInnings.Select(DescribeInning), GeneratePitchingReports(), GenerateArticleConclusion()];
        string text = NumberAtStart().Replace(
            string.Join(LineBreak + LineBreak, paragraphs.Where(paragraph => paragraph.Length > 0)), number => Teens[number.ValueSpan[1] - '0']);
        return SentenceStart().Replace(text, letter => letter.Value.ToUpperInvariant());
    }

    /// <summary>No sentence begins with a figure. Smaller numbers are words already, and higher ones no team gets to.</summary>
    [GeneratedRegex("(?<=^|[.?!] |\n)1[0-9](?= (hits|runs|innings))")]
    private static partial Regex NumberAtStart();

    /// <summary>A number or "the left-hander" may have come to stand there. A quote that asks or shouts goes on with who said it.</summary>
    [GeneratedRegex("(?<=^|[.?!] |[.]\" |\n)[a-z]")]
    private static partial Regex SentenceStart();

    private static string Draw(IEnumerable<string> texts) => Career.Texts.ReplaceAlternativeTexts(ToldTexts.GetInstance().DrawOwn(texts), '|');

    /// <summary>"no runs", "one run", "12 runs".</summary>
    private static string PluralizeWithNo(string text, int count) =>
        count == 0 ? $"no {text}s" : $"{Strings.NumberToWords(count).Trim()} {Strings.Pluralize(text, count)}";

    private string DrawForTeams(List<string> texts)
    {
        string stayedHome = winner == home ? TravelingWinnerToken : TravelingLoserToken;
        return PutTeams(Draw(texts.Where(text => !text.Contains(stayedHome, StringComparison.Ordinal))));
    }

    private string PutTeams(string text) => text
        .PutName("SCORE", $"{game.GetWinnerScore()}-{game.GetLoserScore()}")
        .PutName("INNINGS", game.InningsCount.ToString(CultureInfo.InvariantCulture))
        .PutName("WCITY", winner.City.EscapeTags())
        .PutShortName("WNAME", winner)
        .PutShortName(TravelingWinnerToken, winner)
        .PutName("LCITY", loser.City.EscapeTags())
        .PutShortName("LNAME", loser)
        .PutShortName(TravelingLoserToken, loser);

    /// <summary>What the game has changed in the table, or in the series.</summary>
    private string GenerateArticleConclusion()
    {
        if (season.IsInPlayoffs)
        {
            bool isTitleWon = season.PlayoffRoundNumber == season.PlayoffRounds.Count
                && season.GetTeamStatsById(winner.Id)?.PlayoffsWins == season.PlayoffRounds[^1].WinsRequired;
            return DrawForTeams(isTitleWon ? Texts.ListFinalConclusions : Texts.ArticleConclusionsPlayoffs);
        }

        string conclusion = DrawForTeams(Texts.ArticleConclusions);
        return season.IsPreseason ? conclusion
            : $"{conclusion} {(home.Conference == visitor.Conference ? CompareRivals() : $"{DescribeStandings(winner)} {DescribeStandings(loser)}")}";
    }

    private string DescribeStandings(BaseballTeam team)
    {
        ConferencePlace place = ConferencePlace.Of(season, team);
        List<string> texts = place.GamesBehind == 0 ? Texts.ListSharedLeads
            : place.Rank == 1 ? Texts.ListLeaderStandings
            : place.GamesBehind <= GamesWithinReach ? Texts.ListPursuerStandings
            : Texts.ListDistantStandings;
        return PutGames(Draw(texts), place.GamesBehind)
            .PutTeam("FIRSTTEAM", place.Leader)
            .PutTeam("TEAM", team);
    }

    private string CompareRivals()
    {
        (ConferencePlace winners, ConferencePlace losers) = (ConferencePlace.Of(season, winner), ConferencePlace.Of(season, loser));
        (BaseballTeam first, BaseballTeam second) = winners.Rank < losers.Rank ? (winner, loser) : (loser, winner);
        double GetDeficit(ConferencePlace place) => place.Rank == 1 ? 0 : place.GamesBehind;
        double games = Math.Abs(GetDeficit(winners) - GetDeficit(losers));
        return PutGames(Draw(games == 0 ? Texts.ListLevelRivals : Texts.ArticleConclusionsSameDivision), games)
            .PutTeam("FIRSTTEAM", first)
            .PutTeam("SECONDTEAM", second);
    }

    /// <summary>"half a game", "a game", "two and a half games".</summary>
    private static string PutGames(string text, double games)
    {
        int whole = games.TruncateToInt();
        bool hasHalf = games > whole;
        string count = whole switch
        {
            0 => "half a game",
            1 => hasHalf ? "a game and a half" : "a game",
            _ => $"{Strings.NumberToWords(whole).Trim()}{(hasHalf ? " and a half" : "")} games",
        };
        return text.PutName("GAMES", count);
    }
}
