/*
 * Turns the running season's figures into a weekly and a monthly title and into two messages, the
 * MVP race and the world ranking. The votes elect one winner and announce him in the feed; the
 * messages take the top of a ranking and give no title. The weekly vote also clears the scores it
 * has compared, so it must run once per period.
 */
namespace Vexa.Game.League;

/// <summary>What is voted while the season runs.</summary>
public static partial class BasketballAwarder
{
    private const int PlayersInMvpRace = 3;
    private const int PlayersInWorldRanking = 10;
    private const int SeasonsForWorldRanking = 2;

    /// <summary>The best single game since the last vote wins; then everybody's counts from nothing again.</summary>
    public static void VoteForPlayersOfWeek(BasketballSeason season, string? playerTeamId)
    {
        Nominee? winner = Elect(season, player => player.LastGameScore > 0, player => player.LastGameScore);
        int gameScore = winner?.Player.LastGameScore ?? 0;
        // This wipes the winner's score too, which is why it is read above. It also runs when
        // nobody qualified, so that old scores can't win a later vote.
        season.GetAllListPlayers().ForEach(player => player.ResetLastGamescore());
        if (winner is null)
        {
            return;
        }

        Logger.Log("Player of the week GS: " + gameScore);
        winner.Player.AddTitle(BasketballPlayer.TitlePlayerWeek);
        Career.BasketballFeed.AddPlayerOfTheWeekMessage(winner.Player, winner.Team);
        if (winner.Team.Id == playerTeamId)
        {
            AchieveChallenges(ChallengeModel.ChallengeType.PLAYER_WEEK_TITLE);
            FeelingsEngine.GetInstance().OnAwardWon(winner.Team, winner.Player);
        }
    }

    public static void VoteForPlayerOfMonth(BasketballSeason season)
    {
        // Half of the days so far, halved again in a short season: 30 or 15 games on day 60.
        // Exactly that many are enough.
        int neededGames = GetNeededGames(season, season.CurrentDay / 2);
        if (Elect(season, player => player.SeasonGames >= neededGames, player => player.GetMvpEfficiency()) is { } winner)
        {
            winner.Player.AddTitle(BasketballPlayer.TitlePlayerMonth);
            Career.BasketballFeed.AddPlayerOfTheMonthMessage(winner.Player, winner.Team);
        }
    }

    /// <summary>Names the favourites, but not their order.</summary>
    public static void SendMvpRacePreview(BasketballSeason season)
    {
        List<(SportsTeam Team, SportsPlayer Player)> favourites = ToPairs(RankForMvp(season).Take(PlayersInMvpRace));
        // The MVP ranking leaves nobody out, so there are fewer than three only if all clubs
        // together have fewer than three players; then nothing is sent.
        if (favourites.Count == PlayersInMvpRace)
        {
            favourites.Shuffle();
            (Career.Inbox as BasketballPostmanEngine)?.AddMvpRaceMessage(favourites);
        }
    }

    /// <summary>Only who has played for some seasons is known to the world.</summary>
    public static void SendBestPlayersWorldRanking(BasketballSeason season)
    {
        // A player with a single entry in ListSeasonWars is left out, however high his score.
        IEnumerable<Nominee> best = Rank(
            season, player => player.ListSeasonWars.Count >= SeasonsForWorldRanking, player => player.GetBestPlayerWorldScore());
        (Career.Inbox as BasketballPostmanEngine)?.SendBestPlayersWorldRankingMessage(
            season, [.. best.Take(PlayersInWorldRanking).Select(nominee => nominee.Player)]);
    }
}
