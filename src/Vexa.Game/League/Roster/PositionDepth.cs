namespace Vexa.Game.League;

/// <summary>
/// Every position wants two players: when a starter tires and nobody else plays where he does, the team goes on with somebody out of position.
/// </summary>
public static class PositionDepth
{
    private const int Wanted = 2;

    /// <summary>The positions at which a move leaves the team with one player, or with none.</summary>
    /// <param name="team">The team as it is.</param>
    /// <param name="leaving">Who goes.</param>
    /// <param name="joining">Who comes for them.</param>
    public static List<int> FindGaps(BasketballTeam team, IReadOnlyCollection<BasketballPlayer> leaving, IReadOnlyCollection<BasketballPlayer> joining)
    {
        List<BasketballPlayer> then = [.. team.ListPlayers.Except(leaving), .. joining];
        return
        [
            .. leaving.Select(player => player.Position).Distinct().Order().Where(position =>
                Count(then, position) < Math.Min(Wanted, Count(team.ListPlayers, position))),
        ];
    }

    private static int Count(List<BasketballPlayer> players, int position) => players.Count(player => player.Position == position);
}
