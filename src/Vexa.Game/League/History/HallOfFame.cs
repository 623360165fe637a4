namespace Vexa.Game.League;

/// <summary>The great players who have ended their careers, by the club that they belong to.</summary>
public static class HallOfFame
{
    /// <summary>The coach's club first, then the others by their city. Clubs that the league no longer has are left out.</summary>
    public static List<(BasketballTeam Team, List<BasketballPlayer> Players)> List(BasketballSeason season, BasketballTeam? coachTeam) =>
        [.. season.MapHallOfFame
            .Select(entry => (Team: season.GetTeamById(entry.Key), Players: entry.Value.OfType<BasketballPlayer>().ToList()))
            .Where(entry => entry.Team is not null && entry.Players.Count > 0)
            .Select(entry => (entry.Team!, entry.Players))
            .OrderByDescending(entry => entry.Item1 == coachTeam)
            .ThenBy(entry => entry.Item1.City, StringComparer.CurrentCulture)];

    /// <summary>Older careers have members of the hall whom the list of the club's former players doesn't know.</summary>
    public static void CompleteRetiredPlayers(BasketballSeason season, BasketballTeam coachTeam)
    {
        HashSet<string> known = [.. DataContainer.Instance.GetListRetiredPlayers().Select(former => former.Id)];
        foreach (BasketballPlayer player in season.MapHallOfFame.GetValueOrDefault(coachTeam.Id)?.OfType<BasketballPlayer>() ?? [])
        {
            if (known.Add(player.Id))
            {
                Retirement.Remember(player, true);
            }
        }
    }
}
