/*
 * Ranks the season's players for the all-star weekend and turns the rankings into titles, messages
 * and a played game with its article. VoteForAllStarPlayers picks the best of both conferences,
 * lets copies of them play and passes the article's id to the inbox. The three contests share one
 * path: GetContestants ranks whoever has played enough, each vote cuts that ranking down to its
 * field, and chance picks the winner. Statistics therefore decide who gets in, not who wins.
 */
namespace Vexa.Game.League;

/// <summary>The all-star weekend: three contests, and a game between the best of both conferences.</summary>
public static partial class BasketballAwarder
{
    private const int AllStarsPerPosition = 2;
    private const int AllStarGames = 32;
    private const int AllStarCollegeGames = 10;
    private const int PlayersOfATeam = 5;
    private const int ArticlePriority = 10;
    private const int ContestantsCount = 5;
    private const int DunkersPerPosition = 2;
    private const int DuelContestantsCount = 8;

    public static void VoteForAllStarPlayers(BasketballSeason season)
    {
        List<BasketballPlayer> west = GetListAllStarsForConference(season, SportsTeam.ConferenceWest);
        List<BasketballPlayer> east = GetListAllStarsForConference(season, SportsTeam.ConferenceEast);
        List<BasketballPlayer> allStars = [.. west, .. east];
        // The titles come before the check of the sizes: a conference with only four all-stars
        // still has them honoured, but then there is no game, chronicle or message.
        allStars.ForEach(player => player.BecomesAllStar());
        if (west.Count < PlayersOfATeam || east.Count < PlayersOfATeam)
        {
            return;
        }

        BasketballGame game = GenerateAllStarGame(west, east);
        // The club is looked up by the player's id. If none is found, only the chronicle entry is
        // dropped; the article and the message still follow.
        if (allStars.Sample() is { } featured && season.GetPlayerTeamById(featured.Id) is { } club)
        {
            ChroniclerEngine.GetInstance().AddChronicle(ChronicleType.AllStar, featured.Id, club.Id);
        }

        Career.Inbox.SendLegendsContestMessage(PublishAllStarArticle(season, game, west, east));
    }

    /// <summary>The two best at each position, by position.</summary>
    public static List<BasketballPlayer> GetListAllStarsForConference(BasketballSeason season, int conference)
    {
        // The filter asks for more than this number: at least 33 games in a full season and 17 in
        // a short one (32 / 2 = 16), or 11 and 6 in college.
        int games = GetNeededGames(season, season.Mode.IsCollege ? AllStarCollegeGames : AllStarGames);
        ILookup<int, BasketballPlayer> candidates =
            Rank(season, player => player.SeasonGames > games, player => player.GetSeasonEfficiency())
                .Where(nominee => nominee.Team.Conference == conference)
                .ToLookup(nominee => nominee.Player.Position, nominee => nominee.Player);
        // A lookup gives an empty sequence for a position without candidates, so a conference may
        // end up with fewer than ten all-stars. Within a position the order by efficiency is kept.
        return [.. Enumerable.Range(0, Positions).SelectMany(position => candidates[position].Take(AllStarsPerPosition))];
    }

    /// <summary>Plays the game to its end and keeps it until next year's. Copies of the players take part, so that their season stays as it is.</summary>
    public static BasketballGame GenerateAllStarGame(List<BasketballPlayer> listWestAllStars, List<BasketballPlayer> listEastAllStars)
    {
        (string west, string east) = Career.Mode.IsCollege ? ("Upper", "Lower") : ("West", "East");
        BasketballGame game = new(
            CreateAllStarTeam(west, "#C8102E", listWestAllStars), CreateAllStarTeam(east, "#007DC5", listEastAllStars), false, false)
        {
            IsExhibition = true,
        };
        game.PlayToEnd();
        Logger.Log($"Legends Contest game: {game.HomeTeamScore} to {game.VisitorTeamScore}");
        DataContainer.Instance.SaveLegendsContestGame(game);
        return game;
    }

    /// <summary>The five best from far take part.</summary>
    public static void VoteForThreePointsChallenge(BasketballSeason season)
    {
        // Counted once here and not inside the score, which runs for each contestant.
        int games = BasketballStatsEngine.GetMostGames(season.GetAllListPlayers());
        List<Nominee> field = [.. GetContestants(season, player => BasketballStatsEngine.GetThreesRating(player, games)).Take(ContestantsCount)];
        HoldContest(field, BasketballPlayer.TitleLongRangeShow, (contestants, winner) =>
        {
            Career.Inbox.AddThreePointsChallengeMessage(contestants, winner.Player, winner.Team);
            Career.Feed.AddThreePointsChallengeMessage(contestants, winner.Player, winner.Team);
        });
    }

    /// <summary>Of the two who dunk most at each position, five take part: not every dunker wants to, and centers dunk by far the most.</summary>
    public static void VoteForDunkContest(BasketballSeason season)
    {
        // GroupBy keeps the order of the ranking within each group, so the first two of a group
        // are its top dunkers. With all five positions filled, ten candidates are left for five
        // places.
        List<Nominee> dunkers =
        [
            .. GetContestants(season, player => player.SeasonDunks)
                .GroupBy(nominee => nominee.Player.Position)
                .SelectMany(position => position.Take(DunkersPerPosition)),
        ];
        // Without the shuffle the places would go to the groups that come first, which are those
        // of the best dunkers.
        dunkers.Shuffle();
        HoldContest([.. dunkers.Take(ContestantsCount)], BasketballPlayer.TitleDunkShow, (contestants, winner) =>
        {
            Career.Inbox.AddDunkContestMessage(contestants, winner.Player, winner.Team);
            Career.BasketballFeed.AddDunkContestMessage(contestants, winner.Player, winner.Team);
        });
    }

    /// <summary>The eight best scorers, one against one until a single one is left.</summary>
    public static void VoteForUltimateDuel(BasketballSeason season)
    {
        List<Nominee> field = [.. GetContestants(season, player => player.GetSeasonPointsMade()).Take(DuelContestantsCount)];
        // No duel is played, the shuffle alone settles the result: the first is the winner and the
        // second goes into the message as the loser. With fewer than two players nobody gets the
        // title.
        field.Shuffle();
        if (field is [Nominee winner, Nominee loser, ..])
        {
            winner.Player.AddTitle(BasketballPlayer.TitleUltimateDuel);
            Career.Inbox.AddUltimateDuelMessage(field.ConvertAll(nominee => nominee.Player), winner.Player, winner.Team, loser.Player);
        }
    }

    /// <summary>Any of the contestants may win.</summary>
    private static void HoldContest(List<Nominee> field, int title, Action<List<BasketballPlayer>, Nominee> announce)
    {
        // When there is nobody to draw, there is neither a title nor a message. The announcement
        // receives the whole field, the winner included.
        if (field.Sample() is { } winner)
        {
            winner.Player.AddTitle(title);
            announce(field.ConvertAll(nominee => nominee.Player), winner);
        }
    }

    /// <summary>
    /// The bar rises with the calendar: on day 100 a player needs more than 50 games, in a short
    /// season more than 25. The best score comes first, and the callers rely on that when they take
    /// the top.
    /// </summary>
    private static IEnumerable<Nominee> GetContestants(BasketballSeason season, Func<BasketballPlayer, double> score)
    {
        int games = GetNeededGames(season, season.CurrentDay / 2);
        return Rank(season, player => player.SeasonGames > games, score);
    }

    private static BasketballTeam CreateAllStarTeam(string conference, string color, List<BasketballPlayer> players)
    {
        BasketballTeam team = new(conference, "All-Stars", color) { Logo = "all_stars" };
        // Writing the players to JSON and reading them back creates new objects, so neither the
        // game nor the organizing of positions below touches the season's own players.
        team.SetListPlayers(JsonConverter.FromJson<List<BasketballPlayer>>(JsonConverter.ToJson(players)) ?? []);
        team.OrganizePositions();
        return team;
    }

    private static string? PublishAllStarArticle(BasketballSeason season, BasketballGame game, List<BasketballPlayer> west, List<BasketballPlayer> east)
    {
        // GetNominees finds each player's club, but walks the rosters club by club; sorting by the
        // index in the given list brings back the order by position. The lists hold the season's
        // own players, not the copies that played.
        List<(SportsTeam, SportsPlayer)> WithClubs(List<BasketballPlayer> players) =>
            ToPairs(GetNominees(season, players.Contains).OrderBy(nominee => players.IndexOf(nominee.Player)));

        PersonaCommentator reporter = Career.Feed.GetRandomReporter();
        string? articleId = Career.BasketballArticles.CreateArticleAboutAllStarGame(
            game,
            reporter,
            WithClubs(west),
            WithClubs(east),
            GetAllStarCoach(season, SportsTeam.ConferenceWest),
            GetAllStarCoach(season, SportsTeam.ConferenceEast));
        // Only the reporter's post needs the article, for its title. The id is returned even when
        // no article is found under it.
        if (Career.Articles.GetArticleById(articleId) is { } article)
        {
            Career.Feed.AddGenericMessage(reporter, article.Title, true, ArticlePriority, null);
        }

        return articleId;
    }

    /// <summary>The coach of the conference's best team leads its all-stars.</summary>
    private static string GetAllStarCoach(BasketballSeason season, int conference) => season.ListTeamsStats
        .OrderByDescending(stats => stats.Wins)
        .Select(stats => season.GetTeamById(stats.TeamId))
        .FirstOrDefault(team => team?.Conference == conference)?.CoachName ?? "";
}
