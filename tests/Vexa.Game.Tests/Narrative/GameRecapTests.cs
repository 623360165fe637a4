/*
 * Checks how a finished basketball game is turned into a newspaper article. The first tests take
 * the parts one by one: GameRecapTexts picks a sample by score, and GameCourseTeller,
 * PlayoffsSeriesTeller and StreakTeller each classify the game as a Course, then put figures into
 * a template with PutFigures. GetFeaturedStats chooses what to say of a player. The later tests
 * let Write create whole articles, mostly from the score that PlayGame builds for the first two
 * teams of a SmallLeague. That score is not entered in the season's calendar unless a test does
 * so.
 */
using PlayoffsStep = Vexa.Game.Basketball.BasketballSeason.PlayoffsStep;
using static Vexa.Game.Narrative.BasketArticleSample;

namespace Vexa.Game.Tests.Narrative;

public sealed class GameRecapTests
{
    /// <summary>Ten samples for every game, and after the fifth of them one for each kind of game.</summary>
    private static readonly List<BasketArticleSample> Samples =
    [
        .. Enumerable.Range(0, 5).Select(number => new BasketArticleSample { Text = number.ToString() }),
        .. Enum.GetValues<ArticleTag>().Select(tag => new BasketArticleSample { Text = tag.ToString(), ListTags = [tag] }),
        .. Enumerable.Range(5, 5).Select(number => new BasketArticleSample { Text = number.ToString() }),
    ];

    /// <summary>
    /// A tag that fits wins over the untagged samples: close up to a margin of 5, one-sided from
    /// 16, as the pairs 5 and 6, 15 and 16 show. Otherwise the sum of both scores picks among the
    /// ten untagged samples, from few points to many: 80 gives "0", 204 gives "5", 230 gives "7"
    /// and 350 gives "9".
    /// </summary>
    [Theory]
    [InlineData(45, 35, false, "0")]
    [InlineData(105, 103, false, "CLOSEGAME")]
    [InlineData(105, 100, false, "CLOSEGAME")]
    [InlineData(105, 99, false, "5")]
    [InlineData(105, 90, false, "5")]
    [InlineData(105, 89, false, "ONESIDED")]
    [InlineData(105, 94, true, "PLAYOFFS")]
    [InlineData(120, 110, false, "7")]
    [InlineData(180, 170, false, "9")]
    public void The_score_chooses_the_words(int winners, int losers, bool isPlayoffs, string expected)
    {
        using TestWorld world = new();
        BasketballGameScore score = new() { FinalHomeTeamScore = losers, FinalVisitorTeamScore = winners };
        Assert.Equal(expected, GameRecapTexts.GetSampleFromGameScore(Samples, score, isPlayoffs).Text);
    }

    /// <summary>
    /// Low sums shut out the last three untagged samples and high sums the first three. At 208
    /// points both ends are shut out, which leaves 3 to 6 and the tag for a close game in its place
    /// among them.
    /// </summary>
    [Theory]
    [InlineData(45, 35, "0 1 2 3 4 5 6")]
    [InlineData(180, 170, "3 4 5 6 7 8 9")]
    [InlineData(105, 103, "3 4 CLOSEGAME 5 6")]
    public void What_suits_many_points_is_never_said_of_few(int winners, int losers, string expected)
    {
        using TestWorld world = new();
        BasketballGameScore score = new() { FinalHomeTeamScore = losers, FinalVisitorTeamScore = winners };
        Assert.Equal(expected, string.Join(' ', GameRecapTexts.FindFitting(Samples, score, false, true)));
    }

    /// <summary>
    /// Each pair gives the winners' points first. In the third case they trail 60-64 after three
    /// quarters and win the last 30-20: a late comeback from 4 points. With a gap of 3, two cases
    /// further down, the last quarter alone is told. After overtime RESULT is the score of the four
    /// quarters, so 82-82 stays although 92-92 followed.
    /// </summary>
    [Theory]
    [InlineData("25-20 25-20 25-20 20-35 9-4", GameCourse.Overtime, "RESULT", "95-95")]
    [InlineData("20-20 20-20 20-20 22-22 10-10 9-4", GameCourse.SeveralOvertimes, "RESULT, OVERTIMES", "82-82, two")]
    [InlineData("20-20 20-22 20-22 30-20", GameCourse.LateComeback, "LEAD, RESULT", "4 points, 30-20")]
    [InlineData("20-30 20-20 30-20 30-20", GameCourse.SecondHalfComeback, "LEAD, RESULT", "10 points, 60-40")]
    [InlineData("20-20 20-20 20-23 30-20", GameCourse.LastQuarter, "RESULT", "30-20")]
    [InlineData("25-20 25-20 20-20 20-28", GameCourse.NarrowEscape, "LEAD", "10 points")]
    [InlineData("25-20 25-20 20-20 20-20", GameCourse.EarlyLead, "LEAD", "10 points")]
    [InlineData("20-22 30-20 20-20 20-20", GameCourse.OneQuarter, "QUARTER, LEAD, RESULT", "second, 10 points, 30-20")]
    [InlineData("20-20 21-20 20-20 20-20", GameCourse.SteadyLead, "LEAD", "1 point")]
    [InlineData("20-20 20-20 23-20 25-24", GameCourse.SteadyLead, "LEAD", "3 points")]
    public void The_quarters_tell_how_a_game_was_won(string quarters, GameCourse course, string template, string figures)
    {
        using TestWorld world = new();
        int[][] points = [.. quarters.Split(' ').Select(quarter => quarter.Split('-').Select(int.Parse).ToArray())];
        // The final score only marks the visitors as winners, by 1 to 0. The course has to come
        // from the quarters filled in below.
        BasketballGameScore score = new() { HomeTeamId = "losers", VisitorTeamId = "winners", FinalVisitorTeamScore = 1 };
        score.ListQuarterVisitorScores.AddRange(points.Select(quarter => quarter[0]));
        score.ListQuarterHomeScores.AddRange(points.Select(quarter => quarter[1]));

        GameCourseTeller teller = new(score);

        // What LEAD means depends on the course. For a steady lead it is the margin after three
        // quarters, 3 points in the last case although the game ends 88-84. For a single quarter
        // it is the margin of that quarter, 30-20, hence 10.
        Assert.Equal((course, figures), (teller.Course, teller.PutFigures(template)));
    }

    /// <param name="winners">Of each game, the home team or the visitors.</param>
    /// <param name="isVisitorChampion">Whether the visitors have won last year's title; otherwise the home team has.</param>
    /// <param name="round">The first is over after three wins, the others after four.</param>
    /// <param name="expected">How the series stands after each.</param>
    [Theory]
    [InlineData("HVVHH", false, PlayoffsStep.Wildcard, "SeriesOpened 1-0, SeriesLevel 1-1, SeriesLed 2-1, SeriesLevel 2-2, SeriesWon 3-2")]
    [InlineData("HHVH", true, PlayoffsStep.Wildcard, "SeriesOpened 1-0, SeriesLed 2-0, SeriesShortened 2-1, ChampionsOut 3-1")]
    [InlineData("HHHH", true, PlayoffsStep.SecondRound, "SeriesOpened 1-0, SeriesLed 2-0, SeriesLed 3-0, FinalsReached 4-0")]
    [InlineData("HHVVHVH", true, PlayoffsStep.Finale,
        "FinalsOpened 1-0, FinalsLed 2-0, FinalsShortened 2-1, FinalsLevel 2-2, FinalsLed 3-2, FinalsDrawnOut 3-3, TitleInLastGame 4-3")]
    [InlineData("HHHH", false, PlayoffsStep.Finale, "FinalsOpened 1-0, FinalsLed 2-0, FinalsLed 3-0, TitleKept 4-0")]
    public void A_playoff_game_counts_for_its_series(string winners, bool isVisitorChampion, PlayoffsStep round, string expected)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        Playoffs.Start(season);
        // The first playoff day follows the regular season, so its index equals DaysInSeason. Its
        // first game supplies the two teams for the whole series.
        BasketballGameScore first = season.GetGameDay(season.DaysInSeason)!.ListGameScores[0];
        // The list of the first round is emptied before the pair is entered, so that these two
        // teams stand only in the round under test.
        season.ListPlayoffsWildcardTeamIds.Clear();
        BasketballPlayoffsEngine.GetRound(season, round)!.AddRange([first.HomeTeamId, first.VisitorTeamId]);
        // Last year's champion decides between courses with equal standings: a lost series becomes
        // ChampionsOut, a won final TitleKept.
        DataContainer.Instance.SaveSeasonHistory<BasketHistory>([new(1, isVisitorChampion ? first.VisitorTeamId : first.HomeTeamId, true, 50, 32)]);
        List<string> standings = [];
        foreach ((int number, char winner) in winners.Index())
        {
            // Game 0 is already in the calendar, the others are new. Home and visitors stay the
            // same throughout, so that H stands for the same team in each game.
            BasketballGameScore game = number == 0 ? first : new() { HomeTeamId = first.HomeTeamId, VisitorTeamId = first.VisitorTeamId };
            (game.FinalHomeTeamScore, game.FinalVisitorTeamScore) = winner == 'H' ? (100, 90) : (90, 100);
            if (number > 0)
            {
                season.AddGameDay(new BasketballGameDay { ListGameScores = [game] });
            }
            else
            {
                // By the seventh game it has left the memory.
                DataContainer.Instance.SaveGameDay(season.GetGameDay(season.DaysInSeason)!);
            }

            // The teller is made as soon as its game has a result and before the next one is
            // added, so each standing counts the games up to that day.
            PlayoffsSeriesTeller teller = new(season, game, season.DaysInSeason + number);
            standings.Add($"{teller.Course} {teller.PutFigures("STANDING")}");
        }

        // The higher number comes first, whoever won the game: in HHV the third is won by the team
        // behind, and the series stands 2-1. Reaching the finals or winning the title is told in
        // preference to the fall of the champions, as the third and fourth cases show.
        Assert.Equal(expected, string.Join(", ", standings));
    }

    /// <param name="results">Of a team's first games, the last of which is told.</param>
    /// <param name="expected">Which run it has prolonged or ended.</param>
    [Theory]
    [InlineData("WWWW", " ")]
    [InlineData("LWWWWW", "Streak five")]
    [InlineData("LLLLL", "Slump five")]
    [InlineData("LLLLLL", " ")]
    [InlineData("WWWWWL", "StreakEnded five")]
    [InlineData("LLLLLW", "SlumpEnded five")]
    public void Five_wins_or_losses_in_a_row_are_spoken_of(string results, string expected)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        string team = season.ListTeams[0].Id;
        StreakTeller? teller = null;
        foreach ((int day, char result) in results.Index())
        {
            // The team may be at home or away on that day, so the home side gets the 100 points
            // when the team is at home and wins, or is away and loses.
            BasketballGameScore game = season.GetGameDay(day)!.GetGameScoreByTeamId(team)!;
            (game.FinalHomeTeamScore, game.FinalVisitorTeamScore) = game.HomeTeamId == team == (result == 'W') ? (100, 90) : (90, 100);
            // Only the teller of the last game is kept. The earlier games are there to build up
            // the run it looks back on.
            teller = new StreakTeller(season, game, day);
        }

        // Exactly five is told. Four wins or six defeats give no course, and what is left of the
        // text is the single space between the two parts.
        Assert.Equal(expected, $"{teller!.Course} {(teller.Course is null ? "" : teller.PutFigures("RUN"))}");
    }

    /// <summary>
    /// Feats are weighed against each other by rarity, not by number alone: 4 blocks go before 4
    /// steals, and 3 three-pointers before a rebound and an assist. One of a kind is put in the
    /// singular.
    /// </summary>
    [Theory]
    [InlineData(10, 7, 0, 0, 0, "10 rebounds")]
    [InlineData(0, 0, 4, 4, 0, "4 blocks")]
    [InlineData(0, 0, 0, 1, 0, "1 steal")]
    [InlineData(1, 1, 0, 0, 3, "3 three-pointers")]
    [InlineData(0, 0, 0, 0, 0, "not much else")]
    public void Points_aside_the_rarest_feat_is_told(int rebounds, int assists, int blocks, int steals, int threes, string expected)
    {
        // The free throws bring 20 points without a single basket, so the scoring can be told when
        // points are allowed but does not get in the way when they are not.
        BasketGameStats line = new()
        {
            DefensiveRebounds = rebounds,
            Assists = assists,
            Blocks = blocks,
            Steals = steals,
            ThreePointsFGMade = threes,
            FreeThrowsMade = 20,
        };
        Assert.Equal(expected, GameRecap.GetFeaturedStats(line, false));
        Assert.Equal($"{line.PointsMade} points", GameRecap.GetFeaturedStats(line, true));
    }

    [Fact]
    public void A_scorer_s_baskets_say_more_than_his_only_block() =>
        Assert.Equal("9 baskets", GameRecap.GetFeaturedStats(new() { TwoPointsFGMade = 9, Blocks = 1, Assists = 2 }, false));

    [Fact]
    public void A_recap_names_who_mattered_and_stays_the_same()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballGameScore score = PlayGame(season);
        BasketballTeam winner = season.ListTeams[1];
        BasketballPlayer star = winner.ListPlayers[2];
        NewsArticle recap = Write(season, score)!;

        Assert.Equal(("QHR Staff", "", score.Id), (recap.Author, recap.AuthorId, recap.GameScoreId));
        // The star, the winners' top scorer and the losers' best player must each appear in bold
        // and with a link made from the player's id.
        Assert.All(
            [star, winner.ListPlayers[0], season.ListTeams[0].ListPlayers[1]],
            player => Assert.Contains($"<b><link=player/{player.Id}>{player.Name}</link></b>", recap.Content, StringComparison.Ordinal));
        // His 20 points are fewer than the scorer's 26, but 12 rebounds and 12 assists make him
        // the most valuable.
        Assert.Equal(star.Id, score.GetGameMvp(winner)?.Key);
        Assert.Contains("20 points", recap.Content, StringComparison.Ordinal);

        // The season goes on, and he plays elsewhere now.
        RandomExtension.RollD100();
        // The roll just made would change a recap that drew its words at random, and the transfer
        // would change one that looked up the star in today's roster.
        winner.RemovePlayerById(star.Id);
        season.ListTeams[5].AddNewPlayer(star);
        // The article is written anew from the same score and must match word for word.
        Assert.Equal((recap.Title, recap.Content), (Write(season, score)!.Title, Write(season, score)!.Content));
    }

    /// <summary>
    /// The star has 20 points. A teammate with 27 still comes after him, one with 28 is named
    /// first, so the lead has to be at least 8.
    /// </summary>
    [Theory]
    [InlineData(27, 2)]
    [InlineData(28, 0)]
    public void Who_scores_far_more_than_the_best_player_is_named_first(int points, int expected)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballGameScore score = PlayGame(season);
        List<BasketballPlayer> players = season.ListTeams[1].ListPlayers;
        score.VisitorTeamStats[players[0].Id].FreeThrowsMade = points;

        string recap = Write(season, score)!.Content;

        // Players who are not mentioned are left out first, because IndexOf gives -1 for them and
        // MinBy would take that for the earliest place.
        Assert.Equal(players[expected], players.Where(player => recap.Contains(player.Id)).MinBy(player => recap.IndexOf(player.Id, StringComparison.Ordinal)));
    }

    /// <summary>Opening day forgets the practice games. The paper may still write about the last of them.</summary>
    [Fact]
    public void No_record_is_told_of_a_game_that_has_left_the_calendar()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();

        // PlayGame does not enter its game in the calendar, so no wins or losses can be counted
        // for it. A new game is made each time because the same one would yield the same words,
        // and a rare wording with a record might be missed.
        Assert.All(Enumerable.Range(0, 150), _ => Assert.DoesNotContain("0-0", Write(season, PlayGame(season))!.Content, StringComparison.Ordinal));
    }

    [Fact]
    public void Without_players_there_is_no_recap()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        // Both teams are known here. Only the players' statistics are missing, and without them
        // the result is null, not an article without names.
        Assert.Null(Write(season, new BasketballGameScore { HomeTeamId = season.ListTeams[0].Id, VisitorTeamId = season.ListTeams[1].Id }));
    }

    [Fact]
    public void Who_was_traded_and_scores_against_his_former_club_gets_a_line_of_his_own()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballGameScore score = PlayGame(season);
        // Here the game takes a place in the calendar, on the first day.
        season.GetGameDay(0)!.ListGameScores[0] = score;
        (BasketballTeam formerClub, BasketballTeam club) = (season.ListTeams[0], season.ListTeams[1]);
        // Only the history of a trade is written and both rosters stay as they are. The visitors'
        // first player, who scores 26 points in PlayGame, now counts as somebody from the other
        // club.
        BasketballTrader.AddTradeHistory(formerClub, club, [club.ListPlayers[0]], [formerClub.ListPlayers[0]], [], []);

        // The others have four.
        Assert.Equal(5, Write(season, score)!.Content.Split('\n').Length);
    }

    /// <summary>
    /// Goes through the running career, so a TestWorld has to be open. The result is null for a
    /// game without player statistics, and callers that expect an article say so with an
    /// exclamation mark.
    /// </summary>
    private static NewsArticle? Write(BasketballSeason season, BasketballGameScore score) =>
        Career.BasketballArticles.CreateArticleFromGameScore(season, score);

    /// <summary>The visitors win, with a scorer, a star who does everything else, too, and somebody who loses the ball.</summary>
    private static BasketballGameScore PlayGame(BasketballSeason season)
    {
        // Free throws count one point each, so the players' lines add up to the final scores: 30
        // for the home team, and 26, 4 and 20 for the visitors' 50.
        BasketballGameScore score = new()
        {
            HomeTeamId = season.ListTeams[0].Id,
            VisitorTeamId = season.ListTeams[1].Id,
            FinalHomeTeamScore = 30,
            FinalVisitorTeamScore = 50,
        };
        score.HomeTeamStats[season.ListTeams[0].ListPlayers[1].Id] = new() { FreeThrowsMade = 30, Assists = 4 };
        score.VisitorTeamStats[season.ListTeams[1].ListPlayers[0].Id] = new() { FreeThrowsMade = 26 };
        score.VisitorTeamStats[season.ListTeams[1].ListPlayers[1].Id] = new() { FreeThrowsMade = 4, Turnovers = 9 };
        // Fewer points than the scorer, but two figures in three columns. The tests on who is
        // named first depend on this line, so a change here moves their limits.
        score.VisitorTeamStats[season.ListTeams[1].ListPlayers[2].Id] = new() { FreeThrowsMade = 20, DefensiveRebounds = 12, Assists = 12 };
        return score;
    }
}
