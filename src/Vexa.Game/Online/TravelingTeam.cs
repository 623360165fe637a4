namespace Vexa.Game.Online;

/// <summary>
/// The team that plays online: a copy of the coach's. Nobody may fill it with centers there, so those whom it has too many of stay at home,
/// the weakest first; a coach who starts three has to change his five himself.
/// </summary>
public static class TravelingTeam
{
    private const int MostStartingCenters = 2;
    private const int MostCenters = 3;
    private const int FewestPlayers = 10;

    public static BasketballTeam Of(BasketballTeam team)
    {
        BasketballTeam traveling = RecordCopy.Of(team);
        HashSet<string> atHome = [.. FindSurplus(team).Select(player => player.Id)];
        traveling.ListPlayers.RemoveAll(player => atHome.Contains(player.Id));
        return traveling;
    }

    /// <summary>
    /// Women meet women, and men meet men: the studio doesn't know from which league a team comes. Where both play together, nobody is changed.
    /// </summary>
    public static void Suit(BasketballTeam opponent, BasketballTeam own)
    {
        if (own.ListPlayers.Select(player => player.Gender).Distinct().ToList() is [int gender])
        {
            opponent.ListPlayers.ForEach(player => player.Gender = gender);
        }
    }

    public static bool IsAllowed(BasketballTeam team) =>
        team.GetStarters().Count(IsCenter) <= MostStartingCenters && team.ListPlayers.Count(IsCenter) - FindSurplus(team).Count <= MostCenters;

    private static List<BasketballPlayer> FindSurplus(BasketballTeam team) =>
    [
        .. team.ListPlayers.Skip(team.GetStarters().Count)
            .Where(IsCenter)
            .OrderBy(player => player.GetPlayerRating())
            .Take(Math.Clamp(team.ListPlayers.Count(IsCenter) - MostCenters, 0, Math.Max(0, team.ListPlayers.Count - FewestPlayers))),
    ];

    private static bool IsCenter(BasketballPlayer player) => player.Position == BasketballPlayer.PositionCenter;
}
