/*
 * Writes feed posts about a match from the finished game, its score and the season as it stood
 * before the result was added. Post covers career highs, the match itself and reunions;
 * PostLiveMatch calls it and then gives two kinds of friends a chance to speak. Each kind of post
 * runs in its own guard, so that one that fails does not silence the others. Callers must come
 * here before they update the standings, since the check for a finished series counts the current
 * win on top of those recorded.
 */
namespace Vexa.Game.Basketball;

/// <summary>What the feed says about the coach's matches.</summary>
internal static class MatchNews
{
    private const int FriendPostChance = 10;
    /// <summary>
    /// The comparison is strict, so 16 rebounds are the first to be told; likewise 8 assists for
    /// the limit below.
    /// </summary>
    private const int ReboundsWorthNews = 15;
    private const int AssistsWorthNews = 7;

    /// <summary>After a match that the coach has watched, his friends speak up too.</summary>
    public static void PostLiveMatch(BasketballSeason season, BasketballGame game, BasketballGameScore score, PlayerProfile player, BasketballTeam coachTeam)
    {
        Post(season, game, score, player, coachTeam.Id);
        Guard.Run("a friend's congratulation", () => PostFranchiseFriend(season, game, coachTeam));
        Guard.Run("an online friend's post", () => PostOnlineFriend(coachTeam));
    }

    public static void Post(BasketballSeason season, BasketballGame game, BasketballGameScore score, PlayerProfile player, string coachTeamId)
    {
        Guard.Run("the career highs", () => PostCareerHighs(season, game, player));
        // Outside the playoffs the step is null and the series never counts as over. Within them,
        // a winner with 3 recorded wins where 4 are required gives 1 + 3 >= 4, which ends the
        // series.
        Guard.Run("the match's posts", () => Career.BasketballFeed.GenerateMessagesForGame(
            score, game.HomeTeam, game.VisitorTeam, coachTeamId, season.IsInPlayoffs ? season.CurrentPlayoffsStep : null, IsSeriesOver(season, game)));
        Guard.Run("a reunion", () => SchoolReunion.Tell(game, coachTeamId));
    }

    /// <summary>The standings don't hold this game yet.</summary>
    private static bool IsSeriesOver(BasketballSeason season, BasketballGame game) => season.IsInPlayoffs
        && 1 + (season.GetTeamStatsById(game.WinnerTeam.Id)?.PlayoffsWins ?? 0) >= BasketballPlayoffsEngine.GetWinsRequired(season, season.CurrentPlayoffsStep);

    private static void PostFranchiseFriend(BasketballSeason season, BasketballGame game, BasketballTeam coachTeam)
    {
        MyPlayerEngine engine = MyPlayerEngine.GetInstance();
        // Any one of these conditions ends the attempt. The roll has to be below the probability:
        // with a probability of 30, a roll of 29 goes on and a roll of 30 does not.
        if (!season.Mode.FollowsOnePlayer
            || game.WinnerTeam.Id != coachTeam.Id
            || RandomExtension.RollD100() >= engine.MyPlayerMetadata.ProbabilityToGetFriendWinMessage
            || engine.GetPlayerFromTeam(coachTeam) is not { } player
            || game.GetTeamStatsById(coachTeam.Id).GetValueOrDefault(player.Id) is not { } line)
        {
            return;
        }

        // Being listed in the team's statistics is not enough: he must have played, with a game
        // score above 1.
        if (line.HasPlayed() && line.GetGamescore() > 1)
        {
            engine.OnWinPostMessage(game.LoserTeam, player);
        }
    }

    private static void PostOnlineFriend(BasketballTeam coachTeam)
    {
        // The roll comes first, so the account and the friends' history are only read when it
        // succeeds. Friends without a coach name are left out before one is drawn.
        if (RandomExtension.RollD100() <= FriendPostChance
            && StudioCache.GetInstance().GetUserAccount() is not null
            && StudioCache.GetInstance().GetFriendsHistory().FindAll(friend => !string.IsNullOrEmpty(friend.CoachName)).Sample() is { } friend)
        {
            Career.Feed.AddMpFriendMessage(friend, coachTeam);
        }
    }

    /// <summary>Highs are news once a player has some past, and not in the first half of a coach's first season.</summary>
    private static void PostCareerHighs(BasketballSeason season, BasketballGame game, PlayerProfile player)
    {
        // Integer division rounds down: 83 days give 41, so a first season stays silent up to and
        // including day 41.
        int halfSeason = season.DaysInSeason / 2;
        if (player.SeasonsCount <= 1 && season.CurrentDay <= halfSeason)
        {
            return;
        }

        foreach (PlayerCurrentCareerHighs highs in game.ListPlayerCareerHighs)
        {
            BasketballTeam team = highs.IsHome ? game.HomeTeam : game.VisitorTeam;
            // The same half serves as a number of games: with 41, a player needs at least 42 in
            // PlayedGames, in later seasons too.
            if (team.GetBasketballPlayerById(highs.PlayerId) is not { } scorer || scorer.PlayedGames <= halfSeason)
            {
                continue;
            }

            BasketGameStats line = game.GetGameStats(scorer);
            // Each entry leads to one post at most, points before rebounds before assists.
            // Equalling the maximum is enough, and points have no lower limit. A rebound high of
            // 12 fails its limit and falls through to the assists.
            if (line.PointsMade == scorer.MaxPoints)
            {
                Career.BasketballFeed.AddCareerHighPointsMessage(scorer);
            }
            else if (line.ReboundsMade == scorer.MaxRebounds && line.ReboundsMade > ReboundsWorthNews)
            {
                Career.BasketballFeed.AddCareerHighReboundsMessage(scorer);
            }
            else if (line.Assists == scorer.MaxAssists && line.Assists > AssistsWorthNews)
            {
                Career.BasketballFeed.AddCareerHighAssistsMessage(scorer);
            }
        }
    }
}
