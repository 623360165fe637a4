/*
 * Picks the winners of football's weekly, monthly and yearly awards and passes them on as titles,
 * feed posts, inbox articles and challenge progress. The votes by score start from Rank, which
 * flattens the clubs' rosters into pairs of club and player, drops scores of zero or less and
 * sorts the rest from the top. The position vote sorts everyone itself, and the coach vote is left
 * to CoachVote. Scores must be in before a vote: when nobody has one, the votes for a single best
 * player do nothing.
 */
namespace Vexa.Game.Football;

/// <summary>
/// The league's awards go to whoever has done most in games. Among equals the first in the order of clubs and rosters wins; free agents win nothing.
/// </summary>
public static class FootballAwarder
{
    private const int AllStars = 20;
    private const int MvpCandidates = 4;
    private const int WinsThatSpeak = 12;

    public static void VoteForPlayersOfWeek(FootballSeason season, string? playerTeamId)
    {
        List<(FootballTeam Team, FootballPlayer Player)> candidates = Rank(season, player => player.LastGameScore);
        if (candidates is not [var winner, ..])
        {
            return;
        }

        winner.Player.AddTitle(FootballPlayer.TitlePlayerWeek);
        Logger.Log("Player of the week GS: " + winner.Player.LastGameScore);
        // Resetting waits until the winner's score is logged, since that is read from the player
        // himself. Those whose last score was not above zero are not in the list and stay
        // untouched.
        candidates.ForEach(candidate => candidate.Player.ResetLastGamescore());
        FootballSport.Feed.AddPlayerOfTheWeekMessage(winner.Player, winner.Team);
        AchieveChallenge(ChallengeModel.ChallengeType.PLAYER_WEEK_TITLE, playerTeamId, winner.Team);
    }

    public static void VoteForPlayerOfMonth(FootballSeason season)
    {
        if (RankSeason(season) is [var winner, ..])
        {
            winner.Player.AddTitle(FootballPlayer.TitlePlayerMonth);
            FootballSport.Feed.AddPlayerOfTheMonthMessage(winner.Player, winner.Team);
        }
    }

    /// <summary>The two clubs with most wins send their coaches, too.</summary>
    public static void VoteForAllStarPlayers(FootballSeason season)
    {
        List<(FootballTeam Team, FootballPlayer Player)> stars = [.. RankSeason(season).Take(AllStars)];
        stars.ForEach(star => star.Player.BecomesAllStar());
        // A club without stats has null wins and sorts last. The article below takes best[0] and
        // best[1], so the league needs at least two clubs.
        List<FootballTeam> best = [.. season.ListTeams.OrderByDescending(team => season.GetTeamStatsById(team.Id)?.Wins).Take(2)];
        Career.Inbox.SendLegendsContestMessage(
            FootballSport.Articles.CreateArticleAboutAllStarGame(Career.Feed.GetRandomReporter(), ToPairs(stars), best[0].CoachName, best[1].CoachName));
    }

    /// <summary>Nobody counts what guards and kickers do: among them the best player wins, of those who have played more than half of the season.</summary>
    public static void VoteForPositionsOfTheYear(FootballSeason season)
    {
        // Each sort only settles the ties of the one before, and DistinctBy then keeps the first
        // at each position. On day 16 nine games are enough (18 > 16) and eight are not (16 > 16
        // fails). Playing too little only puts a player behind: he still wins if nobody at his
        // position has played enough.
        List<(FootballTeam Team, FootballPlayer Player)> winners =
        [
            .. GetAll(season)
                .OrderByDescending(nominee => 2 * nominee.Player.SeasonGames > season.CurrentDay)
                .ThenByDescending(nominee => nominee.Player.IsScoreTelling() ? nominee.Player.SeasonGameScore : 0)
                .ThenByDescending(nominee => nominee.Player.GetPlayerRating())
                .DistinctBy(nominee => nominee.Player.PlayerPosition),
        ];
        winners.ForEach(winner => winner.Player.AddTitle(FootballPlayer.TitlePlayerPositionYear));
        Career.Inbox.SendPositionPlayersOfYearMessage(
            Career.Articles.CreateArticleAboutPositionPlayersOfYear(Career.Feed.GetRandomReporter(), ToPairs(winners)));
    }

    public static void VoteForMvpPlayers(FootballSeason season, string? playerTeamId)
    {
        if (RankSeason(season) is not [var winner, .. var others])
        {
            return;
        }

        winner.Player.AddTitle(FootballPlayer.TitlePlayerMvp);
        // MvpCandidates counts the winner, so at most 4 - 1 = 3 runners-up are named, and fewer
        // when fewer have scored.
        foreach ((_, FootballPlayer candidate) in others.Take(MvpCandidates - 1))
        {
            candidate.AddTitle(FootballPlayer.TitlePlayerMvpCandidate);
        }

        FootballSport.Feed.AddMvpMessage(winner.Player, winner.Team);
        AchieveChallenge(ChallengeModel.ChallengeType.MVP_TITLE, playerTeamId, winner.Team);
    }

    public static void VoteForRookieOfYear(FootballSeason season)
    {
        // FindAll keeps the ranking's order, so the first rookie found is the one with the highest
        // season score.
        if (RankSeason(season).FindAll(nominee => nominee.Player.PlayerLevel == SportsPlayer.PlayerLevelRookie) is [var winner, ..])
        {
            winner.Player.AddTitle(FootballPlayer.TitlePlayerRookieYear);
            season.SetRookieYearIdForHistory(winner.Player);
            FootballSport.Feed.AddRotyMessage(winner.Player, winner.Team);
        }
    }

    /// <summary>
    /// CoachVote gets the projection as a function over any team; the cast throws for one that is
    /// not a football team.
    /// </summary>
    public static void VoteForCoachOfTheYear(FootballSeason season, SportsTeam coachTeam) =>
        CoachVote.Hold(season, coachTeam, WinsThatSpeak, team => FootballStatsEngine.GetPythagoreanProjection((FootballTeam)team));

    /// <summary>
    /// Lazy, so each enumeration walks the rosters as they are then. Its order breaks ties, because
    /// the sorts built on it are stable.
    /// </summary>
    private static IEnumerable<(FootballTeam Team, FootballPlayer Player)> GetAll(FootballSeason season) =>
        season.ListTeams.SelectMany(team => team.ListPlayers.Select(player => (team, player)));

    /// <summary>Those who have any score at all.</summary>
    private static List<(FootballTeam Team, FootballPlayer Player)> Rank(FootballSeason season, Func<FootballPlayer, int> getScore) =>
        [.. GetAll(season).Where(nominee => getScore(nominee.Player) > 0).OrderByDescending(nominee => getScore(nominee.Player))];

    private static List<(FootballTeam Team, FootballPlayer Player)> RankSeason(FootballSeason season) => Rank(season, player => player.SeasonGameScore);

    private static List<(SportsTeam Team, SportsPlayer Player)> ToPairs(List<(FootballTeam Team, FootballPlayer Player)> nominees) =>
        nominees.ConvertAll(nominee => ((SportsTeam)nominee.Team, (SportsPlayer)nominee.Player));

    private static void AchieveChallenge(ChallengeModel.ChallengeType type, string? coachTeamId, FootballTeam winner)
    {
        if (winner.Id == coachTeamId)
        {
            ChallengesEngine.GetInstance().SetProgressToChallengesOfType(type, 1, true);
        }
    }
}
