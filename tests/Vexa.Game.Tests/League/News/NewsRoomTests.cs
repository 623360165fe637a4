/*
 * Checks which news a career gets on which day, that one failing item doesn't spoil the rest, and
 * what the letters and articles say. ListeningInbox takes the place of the inbox and notes the
 * name of each method called, throwing at one of them if asked to; IssueCounter does the like for
 * magazines. Both are put into the TestWorld, from where SendNewsMessages and FinishDay reach
 * them. Tests about the texts keep the real inbox, articles and feed of Career instead.
 */
using static Vexa.Game.Basketball.BasketballPlayer;

namespace Vexa.Game.Tests.League;

public class NewsRoomTests
{
    /// <summary>Sent only when a player is in the mood, has a contract that runs out, or chance wills it.</summary>
    private static readonly string[] Occasional =
    [
        nameof(IPostmanEngine.SendHappyPlayerMessage), nameof(IPostmanEngine.SendAngryPlayerMessage), nameof(IPostmanEngine.SendContractExpiringMessage),
        nameof(IPostmanEngine.SendPlayerTrainingRequestMessage), nameof(IPostmanEngine.SendHofPlayerRequestMessage),
        nameof(IPostmanEngine.SendSoonRetiringPlayerMessage), nameof(IPostmanEngine.SendNicknameMessage), nameof(IPostmanEngine.SendGenericMessage),
    ];

    /// <summary>
    /// Each line is the current day and the kind of news, in the order in which the test collects
    /// them. The weekly power rankings are left out, as the test checks them apart, and so are the
    /// occasional letters.
    /// </summary>
    public static TheoryData<string, SeasonConfig, string> Calendars => new()
    {
        {
            "club", new SeasonConfig { Is16TeamsLeague = true },
            """
            10 SendProdigyNudgeMessage
            12 SendRateTheAppMessage
            20 SendDraftBeginningMessage
            20 magazine 1
            41 magazine 2
            43 SendTradeDeadlineMessages
            55 SendDraftProjectionsMessage
            56 SendDraftFirstProspectMessage
            57 SendDraftPreGameMessage
            58 magazine 3
            75 magazine 4
            81 SendPlayoffsMessage
            81 SendCoachOfTheYearAwardMessage
            """
        },
        {
            "franchise player", new SeasonConfig { Is16TeamsLeague = true, IsMyFranchisePlayerMode = true },
            """
            12 SendRateTheAppMessage
            20 magazine 1
            41 magazine 2
            55 SendDraftProjectionsMessage
            56 SendDraftFirstProspectMessage
            57 SendDraftPreGameMessage
            58 magazine 3
            75 magazine 4
            81 SendPlayoffsMessage
            81 SendCoachOfTheYearAwardMessage
            """
        },
        {
            "college", new SeasonConfig { Is16TeamsLeague = true, SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College },
            """
            12 SendRateTheAppMessage
            22 SendDraftFirstProspectMessage
            24 SendCollegePreDraftMessage
            31 SendPlayoffsMessage
            31 SendCoachOfTheYearAwardMessage
            """
        },
    };

    [Theory]
    [MemberData(nameof(Calendars))]
    public void Each_career_gets_its_news_on_the_days_of_its_calendar(string career, SeasonConfig config, string expected)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found(config);
        // This state is the same for all three careers, so the calendars differ by nothing but
        // their config.
        season.ListTeams[0].DraftOrder = 3;
        season.ListTeamsStats[0].Wins = 50;
        DataContainer.Instance.GetGlobalPlayerProfile().SavesCreated = 1;
        BasketballDraftClass draftClass = new();
        draftClass.GeneratePlayers();
        // Saved before the first day, so that news about prospects has a draft class to draw on.
        DataContainer.Instance.SaveDraftClass(draftClass);
        IssueCounter articles = new();
        world.Articles = articles;
        (world.Inbox, List<string> kinds) = ListeningInbox.Create();
        List<string> news = [];
        while (!season.IsInPlayoffs)
        {
            season.SendNewsMessages();
            // Except works on sets: it removes the occasional letters, but also folds a kind sent
            // twice on one day into one. Letters come before magazines, hence "20
            // SendDraftBeginningMessage" stands above "20 magazine 1".
            news.AddRange(kinds.Except(Occasional).Concat(articles.Issues.Select(issue => "magazine " + issue)).Select(kind => $"{season.CurrentDay} {kind}"));
            SmallLeague.FinishDay(season);
            // FinishDay may write to the inbox as well; clearing after it keeps those letters from
            // being counted as news of the next day.
            kinds.Clear();
            articles.Issues.Clear();
        }

        string[] rankings = [.. news.Where(item => item.EndsWith(nameof(IPostmanEngine.SendPowerRankingsMessage), StringComparison.Ordinal))];
        // Eleven weeks give the days 7, 14 and so on up to 77; a college career gets no rankings.
        Assert.Equal(career == "college" ? [] : Enumerable.Range(1, 11).Select(week => $"{7 * week} SendPowerRankingsMessage"), rankings);
        // The raw string takes over the line endings of the source file, so they are made uniform
        // before the split.
        Assert.Equal(expected.ReplaceLineEndings("\n").Split('\n'), news.Except(rankings));
    }

    /// <summary>
    /// Each row names a day, the call that throws on it and the titles that must be awarded all the
    /// same. On day 38 the two contests take turns at failing, and the title of the other one is
    /// expected.
    /// </summary>
    [Theory]
    [InlineData(14, nameof(IPostmanEngine.SendPowerRankingsMessage), TitlePlayerWeek)]
    [InlineData(38, nameof(IPostmanEngine.AddThreePointsChallengeMessage), TitleDunkShow, TitleUltimateDuel)]
    [InlineData(38, nameof(IPostmanEngine.AddDunkContestMessage), TitleLongRangeShow, TitleUltimateDuel)]
    public void A_failing_news_item_or_vote_leaves_the_rest_of_the_day_whole(int day, string failing, params int[] titles)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        Play(season, day);

        // Counted beforehand because earlier days may have awarded the same titles; what matters
        // is that each grows by exactly one.
        int[] before = CountTitles(season, titles);
        (world.Inbox, List<string> kinds) = ListeningInbox.Create(failing);
        SmallLeague.FinishDay(season);

        // Makes sure that the failing call was really reached, since the test would pass idly
        // without it.
        Assert.Contains(failing, kinds);
        Assert.Equal(day + 1, season.CurrentDay);
        // The day that was just finished has its eight games played, although a letter failed.
        Assert.Equal(8, season.GetGameDay(day)!.ListGameScores.Count(score => score.HasBeenPlayed()));
        Assert.Equal(before.Select(count => count + 1), CountTitles(season, titles));
    }

    [Fact]
    public void A_failing_news_item_leaves_the_other_news_of_its_day()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        // On this day both the draft letter and the first magazine are due, so one can fail while
        // the other is awaited.
        Play(season, BasketGameConsts.DraftOpeningDay);
        (world.Inbox, List<string> kinds) = ListeningInbox.Create(nameof(IPostmanEngine.SendDraftBeginningMessage));
        IssueCounter articles = new();
        world.Articles = articles;

        season.SendNewsMessages();

        Assert.Contains(nameof(IPostmanEngine.SendDraftBeginningMessage), kinds);
        Assert.Equal([1], articles.Issues);
    }

    [Fact]
    public void The_spring_s_cover_shows_a_star_of_a_popular_team()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        Preseason.Start(season);
        Play(season, BasketGameConsts.CoverDay);
        // Set right before the deciding day, so the days played can't shift it. With sixteen teams
        // the numbers 13 to 15 become popular, the same three that TakeLast(3) picks below.
        foreach ((int index, BasketballTeam team) in season.ListTeams.Index())
        {
            team.Popularity = index < 13 ? 10 : 90;
        }

        // The three best of each popular team make nine candidates; they are noted before the day
        // is finished, because it may change ratings.
        List<BasketballPlayer> stars = [.. season.ListTeams.TakeLast(3).SelectMany(team => team.ListPlayers.OrderByDescending(player => player.GetPlayerRating()).Take(3))];
        SmallLeague.FinishDay(season);

        Assert.Contains(Assert.Single(season.GetAllListPlayers(), player => player.IsCoverAthlete), stars);
    }

    [Fact]
    public void Who_writes_that_the_rankings_are_out_has_written_them()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        // The reporter is drawn by chance, so a single letter could match by luck; 22 of them
        // hardly can.
        for (int letter = 0; letter < 22; letter++)
        {
            string? articleId = Career.Articles.CreateArticleAboutPowerRankings(Career.Feed.GetRandomReporter(), season.ListTeams, null);
            // The letter is given the article's id but not its reporter, so its sender has to be
            // looked up from the article.
            Career.Inbox.SendPowerRankingsMessage(season.ListTeams, articleId);
        }

        string? interview = Career.Articles.CreateArticleForDraftFirstProspect(Career.Feed.GetRandomReporter(), season.GetAllListPlayers());
        // Signing after publication must also reach the post that announces the interview, which
        // is found by the article's id.
        Career.Articles.SignArticle(interview, "Hollis Byrne");

        PersonaMessage announcement = Career.Feed.GetListMessages().Single(post => post.GamescoreId == interview);
        Assert.Equal((PersonaSample.PressId, "Hollis Byrne"), (announcement.AuthorId, announcement.Author));
        // Letters from these two senders are not tied to an article by their tag, so they are left
        // out.
        Assert.All(
            Career.Inbox.GetListAllMessages().Where(letter => letter.Sender is not ("League Office" or "Courtside Wire")),
            letter => Assert.StartsWith(Career.Articles.GetArticleById(letter.TagId)?.Author + ", ", letter.Sender, StringComparison.Ordinal));
    }

    [Fact]
    public void The_biggest_signings_are_free_agents_who_cost_more_than_eight_millions()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        // Money for teams 0 to 3: 8 lies exactly on the limit and must be missing, while 8.1 is
        // just above it.
        double[] salaries = [8, 8.1, 30, 12];
        foreach ((double money, BasketballTeam team) in salaries.Zip(season.ListTeams))
        {
            team.ListPlayers[0].CurrentContract = new SportsContract(2, money, false, false) { IsRestrictedByFa = true };
        }

        // The highest salary of all, but without the free agent mark, so it must not be mentioned.
        season.ListTeams[5].ListPlayers[0].CurrentContract = new SportsContract(2, 40, false, false);
        BasketballNewsRoom.SendBiggestFaSignatures(season);

        string text = Career.Inbox.GetListAllMessages()[^1].Body;
        // The teams by falling salary: 30, 12, 8.1. IndexOf gives -1 for a missing name, and the
        // rising chain checked below catches that for each of the three.
        int[] places = [.. new[] { 2, 3, 1 }.Select(team => text.IndexOf(season.ListTeams[team].ListPlayers[0].Name, StringComparison.Ordinal))];
        Assert.True(places[0] > 0 && places[0] < places[1] && places[1] < places[2], text);
        Assert.DoesNotContain(season.ListTeams[0].ListPlayers[0].Name, text, StringComparison.Ordinal);
        Assert.DoesNotContain(season.ListTeams[5].ListPlayers[0].Name, text, StringComparison.Ordinal);
    }

    [Fact]
    public void A_player_tells_his_memory_with_the_names_of_team_friend_and_coach()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam club = season.ListTeams[0];
        club.CoachName = "Whitlock";
        NpcMemory memory = new() { OtherEntityTeamId = season.ListTeams[1].Id, OtherEntityNpcName = "Jules", OtherEntityNpcGender = Npc.GenderMale };

        // Covers each placeholder once: GIRL turns into "guy" because the friend is male, and
        // PLAYER into the name of the teller.
        string? text = PlayerVoice.TellMemory(season, club, club.ListPlayers[0], memory, "COACH, we beat TEAM. RELATION is a great GIRL. PLAYER");

        Assert.Equal("Coach Whitlock, we beat the City 1 Team 1. Jules is a great guy. Player 0-0", text);
        // A memory whose team can't be found gives no text at all, rather than a sentence with a
        // gap.
        Assert.Null(PlayerVoice.TellMemory(season, club, club.ListPlayers[0], new NpcMemory { OtherEntityTeamId = "gone" }, "We beat TEAM."));
    }

    /// <summary>
    /// One player may hold the same title several times, so entries are counted, not players; the
    /// result follows the order of the titles asked for.
    /// </summary>
    private static int[] CountTitles(BasketballSeason season, int[] titles) =>
        [.. titles.Select(title => season.GetAllListPlayers().Sum(player => player.ListTitles.Count(given => given == title)))];

    private static void Play(BasketballSeason season, int days)
    {
        for (int day = 0; day < days; day++)
        {
            SmallLeague.FinishDay(season);
        }
    }

    /// <summary>
    /// Overrides the magazine alone; other articles are still written by the base class. Null means
    /// that no article came about.
    /// </summary>
    private sealed class IssueCounter : BasketballArticlesEngine
    {
        public List<int> Issues { get; } = [];

        public override string? CreateArticleForMagazine(Season season, int issue)
        {
            Issues.Add(issue);
            return null;
        }
    }
}
