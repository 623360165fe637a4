/*
 * Checks how magazine issues are written, from the text of a single story to a published,
 * announced and saved issue. CreateEventfulSeason builds a league in which there is something to
 * tell, while a bare SmallLeague gives a writer with nobody to write about. ReplaceMagazine and
 * CreateMagazine swap the magazine's data for one small issue, and they must run before Publish,
 * which creates the article and reads it back. Tell skips the issue and expands one template, so
 * that its wording can be examined.
 */
using System.Text.RegularExpressions;
using static Vexa.Game.Narrative.MagazineSample;

namespace Vexa.Game.Tests.Narrative;

public sealed partial class MagazineTests
{
    private const int GamesPlayed = 21;

    /// <summary>
    /// The cases come from the stories in the game data, so a new subject is tested as soon as it
    /// has a sample, and an article type without samples gets no case.
    /// </summary>
    public static TheoryData<ArticleType> Subjects => [.. GameAssets.Get<MagazineData>().ListMagazineSamples.Select(story => story.Type).Distinct()];

    [Theory]
    [MemberData(nameof(Subjects))]
    public void Every_story_is_told_to_its_end(ArticleType subject)
    {
        using TestWorld world = new();
        BasketballSeason season = CreateEventfulSeason();
        foreach (MagazineSample story in GameAssets.Get<MagazineData>().ListMagazineSamples.Where(story => story.Type == subject))
        {
            // A story that can't be told gives null, which becomes an empty text here and fails
            // the length check with the story's title.
            string text = Tell(season, story.Text, subject) ?? "";
            Assert.True(text.Length > 300, $"\"{story.Title}\" was not told.");
            // The name itself contains two capitals in a row, which the pattern takes for a
            // leftover token, so it is swapped for "Name" before the search.
            Assert.False(Unfinished().IsMatch(text.Replace("HERNANDEZ", "Name", StringComparison.Ordinal)), text);
        }
    }

    [Theory]
    [InlineData(ArticleType.RecentGameScore, "no star has played")]
    [InlineData(ArticleType.Draft, "no prospects are known")]
    [InlineData(ArticleType.AllStar, "nobody was elected")]
    [InlineData(ArticleType.Trade, "the partner has left the league")]
    [InlineData(ArticleType.MvpInterview, "nobody has won the award yet")]
    [InlineData(ArticleType.FrontOfficeInterview, "the coach has no assistant")]
    [InlineData(ArticleType.StadiumChef, "the arena has no chef")]
    [InlineData(ArticleType.RookieOfYearPrediction, "no rookie has played enough")]
    public void Without_anybody_to_write_about_no_issue_appears_and_nothing_is_forgotten(ArticleType subject, string reason)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        // "gone" is the id of no team in the league. The trade therefore can't be told, but its
        // chronicle gives the last assertion something that must survive the failed issue.
        ChroniclerEngine.GetInstance().AddChronicleForTeams(ChronicleType.Trade, season.ListTeams[0].Id, "gone");
        ReplaceMagazine(subject);

        string? id = Career.Articles.CreateArticleForMagazine(season, 1);

        Assert.True(id is null, $"The issue should not exist: {reason}.");
        Assert.Empty(Career.Inbox.GetListAllMessages());
        Assert.Single(ChroniclerEngine.GetInstance().GetChronicles());
    }

    [Fact]
    public void An_issue_that_runs_out_of_subjects_is_filled_with_great_games_announced_and_kept()
    {
        using TestWorld world = new();
        BasketballSeason season = CreateEventfulSeason();
        ReplaceMagazine(ArticleType.CupPrediction);

        NewsArticle issue = Publish(season);

        // One subject is allowed but the issue holds four stories, so the other three places fall
        // to RecentGameScore. The titles are the type names, because ReplaceMagazine names its
        // samples that way.
        Assert.Equal(["CupPrediction", "RecentGameScore", "RecentGameScore", "RecentGameScore"], GetStories(issue).Order(StringComparer.Ordinal));
        Assert.Contains("HERNANDEZ</link></b> and the City", issue.Content, StringComparison.Ordinal);
        Assert.Equal((1, 4), (MagazineIssue.Of(issue)!.Number, MagazineIssue.Of(issue)!.Stories.Count));
        Assert.Equal("HERNANDEZ", season.GetPlayerById(MagazineIssue.Of(issue)!.CoverStory.PlayerId)?.Name);
        // A published issue uses up the chronicles, in contrast to the failed one above, which has
        // to leave them.
        Assert.Empty(ChroniclerEngine.GetInstance().GetChronicles());
        PostmanMessage mail = Career.Inbox.GetListAllMessages()[^1];
        // The mail carries the article's title, author and GameScoreId, the last as its TagId.
        Assert.Equal(("QHR Mag #1 - News", issue.Title, issue.Author, issue.GameScoreId), (issue.Title, mail.Subject, mail.Sender, mail.TagId));
    }

    [Fact]
    public void The_next_cover_shows_another_face()
    {
        using TestWorld world = new();
        BasketballSeason season = CreateEventfulSeason();
        ReplaceMagazine(ArticleType.AllStar);
        Assert.Equal(season.ListTeams[0].ListPlayers[0].Id, MagazineIssue.Of(Publish(season))!.CoverStory.PlayerId);

        BasketballTeam other = season.ListTeams[1];
        // The second issue gets a player from another team as its Training subject. AllStar stays
        // allowed, so the test would notice if the first face were put on the cover again.
        ChroniclerEngine.GetInstance().AddChronicle(ChronicleType.Training, other.ListPlayers[1].Id, other.Id);
        ReplaceMagazine(ArticleType.AllStar, ArticleType.Training);

        Assert.Equal(other.ListPlayers[1].Id, MagazineIssue.Of(Publish(season))!.CoverStory.PlayerId);
    }

    [Fact]
    public void The_next_issue_tells_other_stories_even_after_a_restart_and_a_summer()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        // Six stories share one type and differ only in their titles A to F, so the titles alone
        // show which story was picked.
        MagazineSample[] stories = [.. "ABCDEF".Select(letter => new MagazineSample { Title = letter.ToString(), Type = ArticleType.CupPrediction, Text = "TEAM" })];
        GameAssets.Replace(CreateMagazine(stories, ArticleType.CupPrediction));

        List<string> told = [];
        for (int issue = 1; issue <= stories.Length; issue++)
        {
            told.AddRange(GetStories(Publish(season)));
            // After the third of six issues the saved articles are deleted and a season is added.
            // What has been told must therefore be remembered somewhere other than in the
            // articles, or a title would come twice and another not at all.
            if (issue == stories.Length / 2)
            {
                DataContainer.Instance.DataSaver.DeleteAllArticles();
                DataContainer.Instance.GetPlayer()!.IncreaseSeasonsCount();
                DataContainer.Instance.SavePlayer();
            }

            DataContainer.Instance.RestartGame();
        }

        // Equality with the six titles means that no story was repeated and none was left out.
        Assert.Equal(stories.Select(story => story.Title), told.Order(StringComparer.Ordinal));
    }

    [Fact]
    public void A_minor_team_without_players_gets_one_from_the_writer()
    {
        using TestWorld world = new();
        // The league's teams are no help for a minor team's player, so the pattern only asks for a
        // capitalised first name, "of the" and a capitalised club.
        Assert.Matches("^[A-Z][a-z]+ of the [A-Z]", Tell(SmallLeague.Found(), "PLAYER of TEAM", ArticleType.MinorTeam));
    }

    /// <summary>
    /// Follows the two steps of a story: MagazineStory fills in people and clubs, then the text
    /// engine resolves choices and the remaining tokens. Null from the first step is passed on,
    /// meaning that there is nobody to tell the story about.
    /// </summary>
    private static string? Tell(BasketballSeason season, string text, ArticleType subject) => new MagazineStory(season, text).Tell(subject) is { } told
        ? Career.Texts.ReplaceAllProceduralText(told, '|')
        : null;

    /// <summary>
    /// Use it only where an issue must appear: the null checks are suppressed, so a refused issue
    /// shows up as a failure in the lookup or in the caller.
    /// </summary>
    private static NewsArticle Publish(BasketballSeason season)
    {
        string? id = Career.Articles.CreateArticleForMagazine(season, 1);
        return Career.Articles.GetArticleById(id)!;
    }

    /// <summary>
    /// Stories are separated by a blank line and start with a bold title. For
    /// "&lt;b&gt;Draft&lt;/b&gt; ..." the part before "&lt;/b&gt;" is "&lt;b&gt;Draft", and
    /// dropping three characters leaves "Draft".
    /// </summary>
    private static IEnumerable<string> GetStories(NewsArticle issue) => issue.Content.Split("\n\n").Select(story => story.Split("</b>")[0][3..]);

    /// <summary>
    /// Gives each article type one sample titled with the type's own name, while only the given
    /// subjects are allowed in the issue. The filler stories can thus still find a sample of their
    /// type.
    /// </summary>
    private static void ReplaceMagazine(params ArticleType[] subjects) => GameAssets.Replace(CreateMagazine(
        Enum.GetValues<ArticleType>().Select(type => new MagazineSample { Title = type.ToString(), Type = type, Text = "PLAYER and TEAM" }), subjects));

    private static MagazineData CreateMagazine(IEnumerable<MagazineSample> stories, params ArticleType[] subjects) => new()
    {
        ListIssuesData = [new() { IssueNumber = 1, ListTitles = ["News"], ListAllowedTypes = [.. subjects] }],
        ListMagazineSamples = [.. stories],
        ListPostmanTexts = ["Read it."],
    };

    /// <summary>Everybody has done everything that is worth a story, and everybody's name is a trap.</summary>
    private static BasketballSeason CreateEventfulSeason()
    {
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam first = season.ListTeams[0], second = season.ListTeams[1];
        foreach (BasketballPlayer player in season.GetAllListPlayers())
        {
            player.Name = "HERNANDEZ";
            // Position 0 makes All-Stars and the other positions rookies, so stories about either
            // group find somebody.
            player.PlayerLevel = player.Position == 0 ? SportsPlayer.PlayerLevelAllStar : SportsPlayer.PlayerLevelRookie;
            for (int game = 0; game < GamesPlayed; game++)
            {
                player.FinishGame(true, true, 20, true, new BasketGameStats());
            }
        }

        // The first player of the first team is MVP, draft prospect, All-Star and training subject
        // at once, which lets tests predict who appears on the cover.
        season.MvpPlayerId = first.ListPlayers[0].Id;
        first.CoachName = "HERNANDEZ";
        DataContainer.Instance.SaveDraftClass(new BasketballDraftClass { ListPlayers = [first.ListPlayers[0]] });
        FrontOfficeEngine.GetInstance().GiveStartingAssistantCoach();
        Stadium arena = new(first.Id, "Harbor Hall");
        // Chef is set by reflection, which works with a non-public setter too. Without any setter
        // this would compile and throw when the test runs.
        typeof(Stadium).GetProperty(nameof(Stadium.Chef))!.SetValue(arena, new StadiumChef { Name = "HERNANDEZ" });
        StadiumEngine.GetInstance().StadiumContainer.ImportListStadiums([arena]);
        ChroniclerEngine chronicler = ChroniclerEngine.GetInstance();
        chronicler.AddChronicle(ChronicleType.AllStar, first.ListPlayers[0].Id, first.Id);
        chronicler.AddChronicle(ChronicleType.Training, first.ListPlayers[0].Id, first.Id);
        chronicler.AddChronicle(ChronicleType.BigWin, first.Id, second.Id, 120, 80);
        chronicler.AddChronicleForTeams(ChronicleType.Trade, first.Id, second.Id);
        return season;
    }

    /// <summary>
    /// Finds traces of a template that was not finished: brackets, conditions, two capitals in a
    /// row, a doubled "the", a space before a comma and double spaces. It also finds wrong
    /// capitals, as in "won. the fans" after a full stop or "beat The City" inside a sentence.
    /// </summary>
    [GeneratedRegex(@"[{}\[\]]|\(if:|[A-Z]{2}|the the |(^|\n|[.?!] )(he|she|his|her|the) |[a-z,] (He|She|His|The) City| ,|  ", RegexOptions.CultureInvariant)]
    private static partial Regex Unfinished();
}
