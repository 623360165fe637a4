namespace Vexa.Game.Basketball;

/// <summary>
/// The match that the coach watches. It plays on copies of both teams, so that it can be left and resumed while the season
/// goes on; when it is booked, the season's players take over only what a match changes.
/// </summary>
public static class LiveMatch
{
    /// <summary>A new match for a game of the schedule. Its rules and the coach's team are still to be set.</summary>
    public static BasketballGame Start(BasketballGameScore scheduledGame, BasketballTeam homeTeam, BasketballTeam visitorTeam) =>
        new(RecordCopy.Of(homeTeam), RecordCopy.Of(visitorTeam), false, false) { ScheduledGameId = scheduledGame.Id, ListPlays = [] };

    /// <summary>
    /// The stored match, ready to go on, or nothing when it was about another game. What happened to the players since it was
    /// left, a talk, a meal or a cure, is theirs to keep. A match that is over still waits to be booked, and nothing changes it any more.
    /// </summary>
    public static BasketballGame? Resume(BasketballGame? storedGame, BasketballGameScore scheduledGame, IEnumerable<BasketballPlayer> seasonPlayers)
    {
        if (storedGame?.ScheduledGameId != scheduledGame.Id)
        {
            return null;
        }

        storedGame.ListPlays ??= [];
        if (storedGame.IsFinished)
        {
            return storedGame;
        }

        if (storedGame.IsInTimeout)
        {
            storedGame.OnTimeoutDone();
        }

        foreach ((BasketballPlayer seasonPlayer, BasketballPlayer copy) in Match(seasonPlayers, storedGame))
        {
            copy.TakeOverCondition(seasonPlayer);
        }

        return storedGame;
    }

    /// <summary>Books a finished match with the season's players, wherever they play by now.</summary>
    public static void TakeOver(BasketballGame finishedGame, IEnumerable<BasketballPlayer> seasonPlayers)
    {
        foreach ((BasketballPlayer seasonPlayer, BasketballPlayer copy) in Match(seasonPlayers, finishedGame))
        {
            seasonPlayer.TakeOverGame(copy);
        }
    }

    private static IEnumerable<(BasketballPlayer SeasonPlayer, BasketballPlayer Copy)> Match(IEnumerable<BasketballPlayer> seasonPlayers, BasketballGame game)
    {
        Dictionary<string, BasketballPlayer> copies = game.HomeTeam.ListPlayers.Concat(game.VisitorTeam.ListPlayers).ToDictionary(player => player.Id);
        return seasonPlayers.Where(player => copies.ContainsKey(player.Id)).Select(player => (player, copies[player.Id]));
    }
}
