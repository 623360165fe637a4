namespace Vexa.Game.League;

/// <summary>Whom the clubs would rather do without: the best of those who don't start and will leave for nothing, or are one too many at their position.</summary>
public static class TradeBlocks
{
    private const int MostPlayers = 4;
    private const int PlayersUsedAtPosition = 2;

    /// <summary>Every club thinks again about whom it offers.</summary>
    public static void Refresh(BasketballSeason season)
    {
        foreach (BasketballTeam team in season.ListTeams)
        {
            season.TradeBlock[team.Id] = [.. ListDispensable(team).Select(player => player.Id)];
        }
    }

    private static IEnumerable<BasketballPlayer> ListDispensable(BasketballTeam team) => team.ListPlayers
        .Except(team.GetStarters())
        .Where(player => player.CurrentContract is not null
            // Nobody can say whether another one is just as good.
            && player.PlayerLevel != SportsPlayer.PlayerLevelRookie
            && ClubTrader.CanBeTraded(player)
            && (player.LeavesInSummer() || CountBetterAtPosition(team, player) >= PlayersUsedAtPosition))
        .OrderByDescending(player => player.GetPlayerRating())
        .Take(MostPlayers);

    private static int CountBetterAtPosition(BasketballTeam team, BasketballPlayer player) =>
        team.ListPlayers.Count(other => other != player && other.Position == player.Position && other.GetPlayerRating() >= player.GetPlayerRating());
}
