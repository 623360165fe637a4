/*
 * Checks what BasketballPersonaEngine posts: that its texts are finished, its authors right, its
 * words suited to the game and its feed kept within a limit. Each test opens a TestWorld first,
 * because Career and DataContainer.Instance are reached statically; those that need teams and
 * players build a Cast. Kinds maps a name to the call that makes one sort of post, and
 * Cast.PostGame posts about a game with a given score. Where exact words matter, a test hands the
 * engine its own PersonaData. Wording is drawn at random, so several tests repeat a call and judge
 * all the posts they collected.
 */
using System.Text.RegularExpressions;

namespace Vexa.Game.Tests.Narrative;

public sealed partial class FeedTests
{
    /// <summary>
    /// One draw shows only one of several wordings, so each kind is repeated often enough for the
    /// rarer ones to turn up as well.
    /// </summary>
    private const int DrawsPerKind = 80;

    /// <summary>
    /// The number 7 comes back as the text "7" in AuthorId, which is how the tests below recognise
    /// his posts.
    /// </summary>
    private static readonly PersonaCommentator Reporter = new() { Id = 7, Name = "Iris Holm" };

    /// <summary>Every kind of post, made by the coach's team, its rival and a player of each.</summary>
    private static readonly Dictionary<string, Action<BasketballPersonaEngine, Cast>> Kinds = new()
    {
        ["new season"] = (feed, _) => feed.CreateNewSeasonMessage(),
        ["reigning champion"] = (feed, cast) => feed.AddReigningChampionMessage(cast.Team),
        ["offseason"] = (feed, _) => feed.CreateOffseasonMessage(),
        ["end of the offseason"] = (feed, _) => feed.AddEndOffseasonMessages(),
        ["alumni cup"] = (feed, _) => feed.AddAlumniCupOpeningMessage(),
        ["world cup"] = (feed, cast) => feed.AddWorldCupChampionMessage(cast.Team),
        ["new team"] = (feed, cast) => feed.OnTeamCreated(cast.Team),
        ["new franchise player"] = (feed, cast) => feed.OnRookieArrived(cast.Team, cast.Player),
        ["trade"] = (feed, cast) => feed.AddTradeMessage(cast.Team, cast.Rival, [cast.Player.Name], [cast.Opponent.Name, "Ito"]),
        ["cancelled trade"] = (feed, cast) => feed.AddTradeCanceledAiMessage(cast.Team, cast.Rival),
        ["trade rumor"] = (feed, cast) => feed.AddTradeRumorMessage(cast.Player, cast.Team, cast.Rival),
        ["scouting rumor"] = (feed, cast) => feed.AddScoutingRumorMessage(cast.Player, cast.Team, cast.Person),
        ["assistant coach"] = (feed, cast) => feed.AddCoachHiredMessage(cast.Team, cast.Person),
        ["minor team's coach"] = (feed, cast) => feed.AddMinorCoachHiredMessage(cast.Team, cast.Person, cast.MinorTeam),
        ["sent to the minors"] = (feed, cast) => feed.AddSentToMinorsMessage(cast.Player, cast.Team, cast.MinorTeam),
        ["retirement"] = (feed, cast) => feed.AddRetiringPlayerMessages(cast.Team, cast.Player),
        ["hall of fame"] = (feed, cast) => feed.AddHofMessages(cast.Team, cast.Player),
        ["projection"] = (feed, cast) => feed.AddMediaProjectionMessage(cast.Team, cast.Rival),
        ["online friend"] = (feed, cast) => feed.AddMpFriendMessage(new() { CoachName = "ASTRID", TeamName = "Harbor Owls" }, cast.Team),
        ["opponent's words"] = (feed, cast) => feed.PostMyPlayerGameOpponentMessage(cast.Player, cast.Opponent, cast.Rival),
        ["coach's milestone"] = (feed, cast) => feed.OnCareerWinsMilestoneReached(cast.Team, 100),
        ["player's milestone"] = (feed, cast) => feed.OnPlayerCareerGamesMilestoneReached(cast.Team, cast.Player, 250),
        ["three-point contest"] = (feed, cast) => feed.AddThreePointsChallengeMessage([cast.Player, cast.Opponent], cast.Player, cast.Team),
        ["dunk contest"] = (feed, cast) => feed.AddDunkContestMessage([cast.Player, cast.Opponent], cast.Opponent, cast.Rival),
        ["week"] = (feed, cast) => feed.AddPlayerOfTheWeekMessage(cast.Player, cast.Team),
        ["month"] = (feed, cast) => feed.AddPlayerOfTheMonthMessage(cast.Player, cast.Team),
        ["most valuable"] = (feed, cast) => feed.AddMvpMessage(cast.Player, cast.Team, [cast.Opponent]),
        ["rookie"] = (feed, cast) => feed.AddRotyMessage(cast.Player, cast.Team),
        ["most improved"] = (feed, cast) => feed.AddMipMessage(cast.Player, cast.Team),
        ["freshman"] = (feed, cast) => feed.AddFreshmanYearMessage(cast.Player, cast.Team),
        ["defender"] = (feed, cast) => feed.AddDpoyMessage(cast.Player, cast.Team),
        ["sixth player"] = (feed, cast) => feed.AddSixthManMessage(cast.Player, cast.Team),
        ["points"] = (feed, cast) => feed.AddCareerHighPointsMessage(cast.Player),
        ["rebounds"] = (feed, cast) => feed.AddCareerHighReboundsMessage(cast.Player),
        ["assists"] = (feed, cast) => feed.AddCareerHighAssistsMessage(cast.Player),
        ["win"] = (feed, cast) => cast.PostGame(feed, 101, 99, null),
        ["loss"] = (feed, cast) => cast.PostGame(feed, 80, 110, null),
        ["playoff win"] = (feed, cast) => cast.PostGame(feed, 120, 90, BasketballSeason.PlayoffsStep.Wildcard),
        ["playoff loss"] = (feed, cast) => cast.PostGame(feed, 90, 91, BasketballSeason.PlayoffsStep.Wildcard),
    };

    /// <summary>
    /// Only the names go through the theory data, so each kind is a test case of its own and the
    /// delegate is looked up inside the test. A new entry in Kinds is covered without further work.
    /// </summary>
    public static TheoryData<string> KindNames => [.. Kinds.Keys];

    [Theory]
    [MemberData(nameof(KindNames))]
    public void Nothing_unfinished_is_ever_posted(string kind)
    {
        using TestWorld world = new(seed: 3);
        Cast cast = new();
        BasketballPersonaEngine feed = new();
        HashSet<string> texts = [];
        for (int i = 0; i < DrawsPerKind; i++)
        {
            Kinds[kind](feed, cast);
            // The texts are gathered after each draw, not once at the end, because a full feed
            // drops its oldest posts. The set keeps one copy of posts that are seen again in later
            // rounds.
            texts.UnionWith(feed.GetListMessages().Select(post => post.Content));
        }

        // Fewer than eight texts would mean that the check below has seen too little, or that a
        // kind has hardly any variety.
        Assert.True(texts.Count >= 8, $"Only {texts.Count} different texts.");
        // Names written in capitals are replaced first, since Unfinished takes two capitals in a
        // row for a token that was not filled in.
        Assert.DoesNotContain(texts.Select(text => ShoutingNames().Replace(text, "Name")), text => Unfinished().IsMatch(text));
    }

    [Fact]
    public void The_feed_keeps_its_newest_posts_over_a_reload_and_lends_out_copies()
    {
        using TestWorld world = new();
        IPersonaEngine feed = Career.Feed;
        Assert.Empty(feed.GetListMessages());
        // Fills the feed exactly to its limit, so that the single post added after the restart
        // must push one out.
        for (int i = 1; i <= BasePersonaEngine.MaxPersonaMessages; i++)
        {
            feed.AddGenericMessage("Bo", "No. " + i, true, 0, null);
        }

        // Clears only the list that was handed out. If it were the feed's own, the posts would be
        // gone and the count below would be 1.
        feed.GetListMessages().Clear();
        DataContainer.Instance.RestartGame();
        // The feed is fetched again because the variable still refers to the one from before the
        // restart.
        feed = Career.Feed;
        feed.AddGenericMessage("Bo", "The latest", true, 0, null);

        List<PersonaMessage> posts = feed.GetListMessages();
        Assert.Equal(BasePersonaEngine.MaxPersonaMessages, posts.Count);
        // The oldest post comes first. "No. 1" had to make room for "The latest", so the list now
        // begins with "No. 2".
        Assert.Equal(("No. 2", "The latest"), (posts[0].Content, posts[^1].Content));
    }

    [Fact]
    public void Every_post_names_its_author_and_the_article_it_announces()
    {
        using TestWorld world = new();
        Cast cast = new();
        // In the calls below the last argument depends on the author. For a commentator it names
        // the article, and an empty one counts as none. For a plain name it is the author's id,
        // and the name itself serves as the id when it is null. So "owner" gives AuthorId "owner"
        // without an article.
        BasketballPersonaEngine feed = new() { PersonaData = new() { ListFans = ["Fay"], ListJournalists = [Reporter] } };
        (PersonaMessage Post, string AuthorId, string Author, bool HasArticle)[] expected =
        [
            (feed.AddGenericMessage(Reporter, "News", false, 10, "article"), "7", "Iris Holm", true),
            (feed.AddGenericMessage(Reporter, "No news", false, 0, ""), "7", "Iris Holm", false),
            (feed.AddGenericMessage("Bo", "Hm", false, 0, null), "Bo", "Bo", false),
            (feed.AddGenericMessage("Bo", "Hm", false, 0, "owner"), "owner", "Bo", false),
            (feed.AddPollMessage(cast.Team, "Tea?", "Yes", "Yes"), cast.Team.Id, "The City 0 Team 0", false),
        ];
        Assert.All(expected, entry => Assert.Equal((entry.AuthorId, entry.Author, entry.HasArticle), (entry.Post.AuthorId, entry.Post.Author, entry.Post.HasArticle)));
        PersonaMessage poll = expected[^1].Post;
        // The same answer is offered twice, and both options must come out with equal votes.
        Assert.True(poll.IsPoll && poll.PollOption1Votes == poll.PollOption2Votes);
        Assert.Equal("Iris Holm", feed.GetJournalistById("7")?.Name);
        // Reporter is listed among the journalists only, so the search among commentators must not
        // find him, although the id is the same.
        Assert.Null(feed.GetCommentatorById("7"));

        feed.AddArbitraryFanMessage("Hooray");
        // The name is taken from ListFans, but the id is the shared FanId. That id is how other
        // tests tell fans from teams and reporters.
        Assert.Equal((PersonaSample.FanId, "Fay"), (feed.GetListMessages()[^1].AuthorId, feed.GetListMessages()[^1].Author));
    }

    /// <summary>
    /// The margin decides which tagged message fits: 2 points make a close game, 30 a one-sided
    /// one, and 10 neither, which leaves the untagged "A win". The fourth case turns the first
    /// round, so the coach's team loses by 2.
    /// </summary>
    [Theory]
    [InlineData(101, 99, false, "A close win")]
    [InlineData(110, 100, false, "A win")]
    [InlineData(120, 90, false, "A big win")]
    [InlineData(99, 101, false, "A loss")]
    [InlineData(120, 90, true, "A big win")]
    public void Fans_know_what_kind_of_game_they_saw(int score, int otherScore, bool isPlayoffs, string expected)
    {
        using TestWorld world = new();
        Cast cast = new();
        // The winner is put in for {0} and the loser for {1}, whichever of them is the coach's
        // team, and SCORE becomes the result with the higher number first, such as "101-99".
        PersonaSummarySample summary = new() { Message = "{0} beat {1}, SCORE." };
        BasketballPersonaEngine feed = new()
        {
            PersonaData = new()
            {
                ListFans = ["Fay"],
                ListCommentators = [Reporter],
                ListMessagesFan =
                [
                    new() { FromWinner = true, Message = "A close win", ListTags = [PersonaSample.SampleTag.CloseGame] },
                    new() { FromWinner = true, Message = "A big win", ListTags = [PersonaSample.SampleTag.OneSided, PersonaSample.SampleTag.Home] },
                    new() { FromWinner = true, Message = "A win" },
                    new() { FromLoser = true, Message = "A loss" },
                ],
                ListMessagesEndSummary = [summary],
                ListMessagesPlayoffsEndSummary = [summary],
                ListTeamMessages = [new() { Type = PersonaTeamSample.TypeWin, Message = "The NAME" }, new() { Type = PersonaTeamSample.TypeLoss, Message = "The NAME" }],
            },
        };
        int teamPosts = 0;
        HashSet<string> fanPosts = [];
        for (int i = 0; i < 100; i++)
        {
            // Taken before the game is posted, to see below whether the feed has grown.
            int before = feed.GetListMessages().Count;
            cast.PostGame(feed, score, otherScore, isPlayoffs ? BasketballSeason.PlayoffsStep.Wildcard : null);
            List<PersonaMessage> posts = feed.GetListMessages();
            fanPosts.UnionWith(posts.Where(post => post.AuthorId == PersonaSample.FanId).Select(post => post.Content));
            // Counts the games after which the newest post is the team's own, so this relies on
            // the team speaking last.
            teamPosts += posts[^1].AuthorId == cast.Team.Id ? 1 : 0;
            // Searches from the end because the list still holds the summaries of earlier rounds.
            PersonaMessage sum = posts.FindLast(post => post.AuthorId == "7")!;
            Assert.EndsWith($"{Math.Max(score, otherScore)}-{Math.Min(score, otherScore)}.", sum.Content, StringComparison.Ordinal);
            // The article is a capital at the start of the sentence and small in the middle of it:
            // "The City 0 Team 0 beat the City 1".
            Assert.StartsWith(score > otherScore ? "The City 0 Team 0 beat the City 1" : "The City 1 Team 1 beat the City 0", sum.Content, StringComparison.Ordinal);
            // Each game must add posts while the feed is short. Beyond 20 the count may stand
            // still, since a full feed loses old posts as it gains new ones.
            Assert.True(posts.Count > before || before > 20);
        }

        Assert.Contains(expected, fanPosts);
        // The first set holds what is allowed. After 101-99 a fan may say "A close win" or the
        // general "A win", but "A big win" fails the test.
        Assert.Subset(new HashSet<string> { expected, "A win" }, fanPosts);
        // The team does not speak after each game, so a range is checked: 45 to 75 posts in 100
        // wins, 80 to 99 in 100 losses. In the playoffs it must stay silent, and the range shrinks
        // to 0.
        Assert.InRange(teamPosts, isPlayoffs ? 0 : score > otherScore ? 45 : 80, isPlayoffs ? 0 : score > otherScore ? 75 : 99);
    }

    [Theory]
    [InlineData(BasketballSeason.PlayoffsStep.FirstRound, true, PersonaSample.SampleTag.SeriesOver)]
    [InlineData(BasketballSeason.PlayoffsStep.SecondRound, true, PersonaSample.SampleTag.FinalsReached)]
    [InlineData(BasketballSeason.PlayoffsStep.Finale, false, PersonaSample.SampleTag.Finals)]
    [InlineData(BasketballSeason.PlayoffsStep.Finale, true, PersonaSample.SampleTag.Title)]
    public void When_a_series_ends_and_in_the_finals_nobody_talks_of_anything_else(
        BasketballSeason.PlayoffsStep round, bool isSeriesOver, PersonaSample.SampleTag tag)
    {
        using TestWorld world = new();
        Cast cast = new();
        // The same tag marks one message for winners, one for losers and one summary. Each has an
        // untagged rival that would suit an ordinary game and must lose to it.
        List<PersonaSample.SampleTag> ending = [tag];
        BasketballPersonaEngine feed = new()
        {
            PersonaData = new()
            {
                ListFans = ["Fay"],
                ListCommentators = [Reporter],
                ListMessagesFan =
                [
                    new() { FromWinner = true, Message = "Nice weather" }, new() { FromLoser = true, Message = "Bad weather" },
                    new() { FromWinner = true, Message = "We go on", ListTags = ending }, new() { FromLoser = true, Message = "We go home", ListTags = ending },
                ],
                ListMessagesPlayoffsEndSummary = [new() { Message = "Tomorrow they play again" }, new() { Message = "That was it", ListTags = ending }],
            },
        };

        // One win and one loss in the same feed, so that both the winners' and the losers'
        // messages are called for.
        cast.PostGame(feed, 101, 99, round, isSeriesOver);
        cast.PostGame(feed, 80, 120, round, isSeriesOver);

        // The summary appears after both games, hence Distinct. "Nice weather", "Bad weather" or
        // "Tomorrow they play again" would show that an untagged text was drawn although a tagged
        // one fitted.
        Assert.Equal(["That was it", "We go home", "We go on"], feed.GetListMessages().Select(post => post.Content).Distinct().Order());
    }

    /// <summary>
    /// The chances lie at the bottom and beyond the top of a percentage, so neither case hangs on
    /// the draw.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(101, 1)]
    public void An_opponent_speaks_up_as_often_as_the_data_says(int chance, int posts)
    {
        using TestWorld world = new();
        Cast cast = new();
        BasketballPersonaEngine feed = new() { PersonaData = new() { ProbabilityToPostOpponentMessage = chance, ListMyPlayerOpponentMessages = ["See you, PLAYER."] } };
        feed.PostMyPlayerGameOpponentMessage(cast.Player, cast.Opponent, cast.Rival);
        Assert.Equal(posts, feed.GetListMessages().Count);
    }

    [Fact]
    public void A_new_team_is_greeted_in_different_words_and_no_more_often_than_there_are_words()
    {
        using TestWorld world = new();
        // Nine greetings are asked for, but only three texts exist. The engine must stop at three
        // instead of repeating itself or running out of texts with an error.
        BasketballPersonaEngine feed = new()
        {
            PersonaData = new() { NumberOfBeginningMessagesToPost = 9, ListFans = ["Fay"], ListBeginningNewsMessages = ["Hi, COACH", "CITY!", "Go, TEAM"] },
        };
        Cast cast = new();
        feed.OnTeamCreated(cast.Team);
        // COACH becomes "Coach COACHELLA". The name contains the token itself, so a second
        // replacement over the finished text would spoil it to "Coach COACHELLAELLA".
        Assert.Equal(["City 0!", "Go, Team 0", "Hi, Coach COACHELLA"], feed.GetListMessages().Select(post => post.Content).Order(StringComparer.Ordinal));
    }

    [Fact]
    public void The_next_career_is_greeted_in_words_that_the_last_one_has_not_heard()
    {
        using TestWorld world = new();
        // Eight texts are just enough for two greetings of four. Single digits keep the ordinal
        // order equal to the order in which they are made.
        string[] words = [.. Enumerable.Range(0, 8).Select(number => $"Hi {number}")];
        BasketballPersonaEngine feed = new() { PersonaData = new() { NumberOfBeginningMessagesToPost = 4, ListFans = ["Fay"], ListBeginningNewsMessages = [.. words] } };
        Cast cast = new();
        feed.OnTeamCreated(cast.Team);
        // The same feed greets a second time and must pick the four texts it has not used. A blind
        // draw of four out of eight would hit exactly those only once in 70 times.
        feed.OnTeamCreated(cast.Team);
        Assert.Equal(words, feed.GetListMessages().Select(post => post.Content).Order(StringComparer.Ordinal));
    }

    [Fact]
    public void An_award_reaches_the_inbox_in_words_of_its_own()
    {
        using TestWorld world = new();
        Cast cast = new();
        BasketballPersonaEngine feed = new();
        feed.AddPlayerOfTheWeekMessage(cast.Player, cast.Team);
        PostmanMessage mail = Career.Inbox.GetListAllMessages()[^1];
        // The feed and the inbox report the same award, yet the mail must not simply repeat the
        // post.
        Assert.NotEqual(feed.GetListMessages()[^1].Content, mail.Body);
        Assert.Contains("HERNANDEZ", mail.Body, StringComparison.Ordinal);
        Assert.Equal(("Player of the week", true), (mail.Subject, mail.IsNews));
    }

    /// <summary>
    /// Finds traces of a template: brackets, an open condition, a token in capitals, a doubled
    /// "the", a small letter after a full stop or at the start, a space before a comma and double
    /// spaces. "Well done. he scored" is caught by the small "he". Abbreviations in capitals are
    /// caught too, so sample texts have to do without them.
    /// </summary>
    [GeneratedRegex(@"[{}\[\]]|\(if:|[A-Z]{2}|the the |[.?!] (he|she|his|her|the) |^[a-z]| ,|  ", RegexOptions.CultureInvariant)]
    private static partial Regex Unfinished();

    /// <summary>
    /// Holds the capitals that may stand in a finished text. "CITY 0" is the name of a city,
    /// whereas CITY without the number still counts as a token. Another name in capitals in the
    /// tests' data has to be added here.
    /// </summary>
    [GeneratedRegex("HERNANDEZ|COACHELLA|ASTRID|CITY 0")]
    private static partial Regex ShoutingNames();

    [Theory]
    [InlineData(110, 80, true)]
    [InlineData(80, 110, false)]
    public void Fans_praise_their_own_star_and_not_the_one_who_has_beaten_them(int score, int otherScore, bool isOwn)
    {
        using TestWorld world = new(seed: 3);
        Cast cast = new();
        BasketballGameScore game = new() { HomeTeamId = cast.Team.Id, VisitorTeamId = cast.Rival.Id, FinalHomeTeamScore = score, FinalVisitorTeamScore = otherScore };
        // 17 baskets of two points make 34, a number that occurs in neither final score, so "34"
        // in a post points to one of the stars. The opponent gets the same line, which leaves the
        // result as the only difference.
        game.HomeTeamStats[cast.Player.Id] = new BasketGameStats { TwoPointsFGMade = 17, TwoPointsFGAttempts = 20 };
        game.VisitorTeamStats[cast.Opponent.Id] = new BasketGameStats { TwoPointsFGMade = 17, TwoPointsFGAttempts = 20 };
        // Holds true once a fan has mentioned the 34 points, and false once somebody else has.
        HashSet<bool> areFans = [];
        for (int i = 0; i < 100; i++)
        {
            ((BasketballPersonaEngine)Career.Feed).GenerateMessagesForGame(game, cast.Team, cast.Rival, cast.Team.Id);
            areFans.UnionWith(Career.Feed.GetListMessages().Where(post => post.Content.Contains("34", StringComparison.Ordinal)).Select(post => post.AuthorId == PersonaSample.FanId));
        }

        // After the win both kinds of author have spoken of 34 points, which makes two values.
        // After the defeat only false may remain, because the fans keep quiet about both stars.
        Assert.Equal(isOwn ? 2 : 1, areFans.Count);
        Assert.Contains(false, areFans);
    }

    /// <summary>A small league, in which a player and a coach write themselves in capitals that hold tokens.</summary>
    private sealed class Cast
    {
        public Cast()
        {
            // The teams and players below belong to this league, so the names set here are the
            // ones the engine puts into its posts.
            BasketballSeason season = SmallLeague.Found();
            Team = season.ListTeams[0];
            Rival = season.ListTeams[1];
            Team.CoachName = "COACHELLA";
            Player = Team.ListPlayers[0];
            Opponent = Rival.ListPlayers[0];
            Player.Name = "HERNANDEZ";
        }

        public BasketballTeam Team { get; }
        public BasketballTeam Rival { get; }
        public BasketballPlayer Player { get; }
        public BasketballPlayer Opponent { get; }
        public MinorTeam MinorTeam { get; } = new BasketballMinorTeam { Name = "Dock Rats" };
        public INpc Person { get; } = new MinorCoach { FirstName = "Ada", Name = "Quist" };

        /// <summary>
        /// The score is given from the view of the coach's team, which plays at home. Without a
        /// round it is a game of the regular season. No player has any statistics here, so the
        /// posts rest on the result alone.
        /// </summary>
        public void PostGame(
            BasketballPersonaEngine feed, int score, int otherScore, BasketballSeason.PlayoffsStep? round, bool isSeriesOver = false)
        {
            BasketballGameScore game = new() { HomeTeamId = Team.Id, VisitorTeamId = Rival.Id, FinalHomeTeamScore = score, FinalVisitorTeamScore = otherScore };
            feed.GenerateMessagesForGame(game, Team, Rival, Team.Id, round, isSeriesOver);
        }
    }
}
