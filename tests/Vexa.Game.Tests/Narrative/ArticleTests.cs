/*
 * Tests the articles that the engine writes about rankings, drafts, interviews and exhibition
 * games. Each test has the engine create an article, gets back its id, and loads the stored text
 * with Read. Where the wording matters, the test first replaces ArticlesData with a single
 * template per list, so no random pick can change the result; otherwise only the fixed part of the
 * text is compared. Results that depend on a simulated game are worked out from that game's own
 * score.
 */
namespace Vexa.Game.Tests.Narrative;

public sealed class ArticleTests
{
    private static BasketballArticlesEngine Engine => Career.BasketballArticles;

    /// <summary>
    /// The id 7 comes back as the author id "j7" in the article.
    /// </summary>
    private static PersonaCommentator Reporter => new() { Id = 7, Name = "Odessa" };

    [Fact]
    public void The_ranking_shows_who_climbed_and_marks_the_coach_s_team()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        // Previous ranks of the teams now placed 1 to 5. The third was fifth and gets +2, the
        // fourth was first and gets -3, equal ranks get "=", and -1 means no earlier rank, so no
        // mark is shown.
        int[] ranksBefore = [1, 2, 5, 1, -1];
        BasketballTeam[] teams = [.. season.ListTeams.Take(ranksBefore.Length)];
        foreach ((int index, int rank) in ranksBefore.Index())
        {
            teams[index].PreviousPowerRanking = rank;
        }

        NewsArticle article = Read(Engine.CreateArticleAboutPowerRankings(Reporter, teams, teams[1].Id));

        Assert.Equal(("j7", "Odessa"), (article.AuthorId, article.Author));
        // Only the end is compared, since the introduction above the list is free text. The second
        // line is bold because teams[1] is passed as the coach's team.
        Assert.EndsWith(
            "\n\n1. City 0 Team 0 (=)\n<b>2. City 1 Team 1 (=)</b>\n3. City 2 Team 2 (+2)\n4. City 3 Team 3 (-3)\n5. City 4 Team 4\n",
            article.Content, StringComparison.Ordinal);
        Assert.Contains("the City 0 Team 0", article.Content, StringComparison.OrdinalIgnoreCase);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_draft_s_mail_leads_to_all_its_picks(bool isCollege)
    {
        using TestWorld world = new();
        List<BasketballTeam> teams = SmallLeague.Found().ListTeams;
        // The picks are not in the order of the teams, so the numbers in the list must follow the
        // picks.
        List<(SportsTeam Team, SportsPlayer? Player)> picks = [(teams[3], teams[3].ListPlayers[0]), (teams[1], teams[1].ListPlayers[4])];
        // The college version takes the coach's team and sets its line in bold. The other one sets
        // every player in bold and accepts a null player, which is told as a team that passed.
        string? id = isCollege
            ? Engine.CreateCollegeArticleForDraftSummary([.. picks.Select(pick => (pick.Team, pick.Player!))], teams[1].Id)
            : Engine.CreateArticleForDraftSummary([.. picks, (teams[2], null)]);

        NewsArticle article = Read(id);
        PostmanMessage mail = Career.Inbox.GetListAllMessages()[^1];
        string[] links = [.. picks.Select(pick => $"<link=player/{pick.Player!.Id}>{pick.Player.Name}</link>")];
        string list = isCollege
            ? $"1. {links[0]} from the City 3 Team 3\n<b>2. {links[1]} from the City 1 Team 1</b>\n"
            : $"1. <b>{links[0]}</b> to the City 3 Team 3\n2. <b>{links[1]}</b> to the City 1 Team 1\n3. The City 2 Team 2 passed\n";
        // One call has to produce three things that belong together: the article, a mail whose
        // TagId is the article's id, and a feed message that carries the same id. Mail and feed
        // message are expected at the end of their lists.
        Assert.Equal((article.Title, article.Author, id), (mail.Subject, mail.Sender, mail.TagId));
        Assert.Equal($"{mail.Body}\n\n{list}", article.Content);
        Assert.Equal(id, Career.Feed.GetListMessages()[^1].GamescoreId);
    }

    [Fact]
    public void The_prospect_s_interview_names_him_his_college_and_his_coach()
    {
        using TestWorld world = new();
        BasketballPlayer prospect = new() { Name = "HERNANDEZ", UniversityId = 3 };
        UniversityData college = UniversityEngine.GetInstance().GetListUniversities().Find(university => university.Id == 3) ?? new UniversityData();
        // Each section has one template and becomes one line of the article, so the lines below
        // can be checked by index. The tokens cover the prospect, his college, its coach and his
        // pronouns.
        GameAssets.Replace(new ArticlesData
        {
            ListDraftProspectInterviewTitles = [new() { Message = "Title" }],
            ListDraftProspectInterviewIntros = [new() { Message = "NAME, UNIVERSITY, COACH" }],
            ListDraftProspectInterviewPickPosition = [new() { Message = "RNAME asks HER." }],
            ListDraftProspectInterviewInterest = [new() { Message = "UHEA reads." }],
            ListDraftProspectInterviewConclusions = [new() { Message = "The end." }],
        });

        string[] lines = Read(Engine.CreateArticleForDraftFirstProspect(Reporter, [prospect])).Content.Split('\n');

        string university = GameAssets.Get<UniversityMetadatas>().GetMetadataById(3)!.Name;
        Assert.StartsWith($"HERNANDEZ, {university}, ", lines[0], StringComparison.Ordinal);
        Assert.EndsWith(college.CoachName, lines[0], StringComparison.Ordinal);
        Assert.Matches("^[^ ]+ asks him\\.$", lines[1]);
        // UHEA opens a sentence and gives a capital "He", unlike HER above, which gives "him".
        Assert.Equal(["He reads.", "The end."], lines[2..]);
    }

    [Fact]
    public void The_all_star_report_names_the_winning_side()
    {
        using TestWorld world = new();
        List<BasketballTeam> teams = SmallLeague.Found().ListTeams;
        teams[0].ListPlayers[0].Nickname = "Clockwork";
        GameAssets.Replace(new ArticlesData { ListAllStarTitles = [new() { Message = "Title" }], ListAllStarMessages = [new() { Message = "SIDE, WINNER, SCORE: WEST" }] });
        BasketballGame game = BasketballAwarder.GenerateAllStarGame(teams[0].ListPlayers, teams[1].ListPlayers);
        // The home side plays as West, so its score decides which side the text must name.
        bool hasWestWon = game.HomeTeamScore > game.VisitorTeamScore;

        string? id = Engine.CreateArticleAboutAllStarGame(
            game, Reporter, [(teams[0], teams[0].ListPlayers[0])], [(teams[1], teams[1].ListPlayers[0])], "Whitlock", "Marsden");

        string winner = hasWestWon ? "West, Player 0-0" : "East, Player 1-0";
        // The higher score comes first whichever side won; a visitor's win by 120 to 110 reads
        // 120-110.
        int[] scores = [game.HomeTeamScore, game.VisitorTeamScore];
        Assert.Equal("ALL_STAR", id);
        Assert.Equal(
            $"{winner}, {scores.Max()}-{scores.Min()}: <b><link=player/{teams[0].ListPlayers[0].Id}>Player 0-0</link></b> \"Clockwork\" from City 0<br/>",
            Read(id).Content);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void The_prospects_game_is_won_by_the_higher_score_of_two_colleges(ulong seed)
    {
        using TestWorld world = new(seed);
        GameAssets.Replace(new ArticlesData { ListPreDraftGameTitles = ["Title"], ListPreDraftGameTexts = ["WCAPTAIN-LCAPTAIN-SCORE"] });
        // Players alternate between colleges 0 and 1 and are named after their college, so a
        // captain's name in the text tells where he plays.
        BasketballPlayer[] prospects = [.. Enumerable.Range(0, 12).Select(number => new BasketballPlayer { Name = (number % 2).ToString(), UniversityId = number % 2 })];

        // The template yields four numbers, as the score has a dash of its own: "1-0-98-91" would
        // be captains from colleges 1 and 0 and a win by 98 to 91.
        int[] numbers = [.. Read(Engine.CreateArticleAboutPreDraftGame(prospects, Reporter)).Content.Split('-').Select(int.Parse)];

        Assert.NotEqual(numbers[0], numbers[1]);
        Assert.True(numbers[2] > numbers[3]);
    }

    /// <summary>
    /// Throws if the engine has no article under the id, so a test stops here with a clear message
    /// and not later at a null.
    /// </summary>
    private static NewsArticle Read(string? id) => Engine.GetArticleById(id) ?? throw new InvalidOperationException("The article was not kept.");
}
