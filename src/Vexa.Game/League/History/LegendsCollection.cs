namespace Vexa.Game.League;

/// <summary>The legends who have ever played for the coach.</summary>
public static class LegendsCollection
{
    /// <summary>Legends on the roster count, however they came there.</summary>
    public static void AddFromRoster(PlayerProfile profile, BasketballTeam team)
    {
        profile.ListLegendaryPlayersCollected ??= [];
        List<string> missing = [.. team.ListPlayers
            .Where(player => player.IsLegendary())
            .Select(player => player.UniqueId!)
            .Distinct()
            .Except(profile.ListLegendaryPlayersCollected)];
        if (missing.Count > 0)
        {
            missing.ForEach(profile.AddCollectedLegend);
            DataContainer.Instance.SavePlayer();
        }
    }
}
