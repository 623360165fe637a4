namespace Vexa.Game.CareerModes;

/// <summary>
/// A franchise player who left his club before his last season was written down, as they did in older versions. Whoever is in the hall of fame can still
/// be found.
/// </summary>
internal sealed record EarlyFarewell(BasketballPlayer Player, BasketballTeam Club)
{
    /// <summary>Nothing in any other career.</summary>
    public static EarlyFarewell? Find(BasketballSeason season, PlayerProfile profile)
    {
        // Nobody else is there whose first season hasn't begun when one ends.
        string? child = season.Mode.FollowsOnePlayer && MyPlayerEngine.GetInstance().GetPlayerFromSeason(season) is { SeasonsCount: 0 } newcomer ? newcomer.Name : null;
        string? coachId = profile.FormerPlayer is { } former && former.LastSeason == profile.SeasonsCount ? former.Id : null;
        if (child is null && coachId is null)
        {
            return null;
        }

        return season.MapHallOfFame
            .SelectMany(entry => entry.Value.OfType<BasketballPlayer>(), (entry, player) => (TeamId: entry.Key, Player: player))
            .Where(member => member.Player.SeasonGames > 0 && (member.Player.Id == coachId || FamilyNames.NameChild(member.Player.Name) == child))
            .Select(member => season.GetTeamById(coachId is null ? member.TeamId : profile.TeamId) is { } club ? new EarlyFarewell(member.Player, club) : null)
            .FirstOrDefault();
    }

    /// <summary>He stands in his club until the result is disposed.</summary>
    public IDisposable PutBack()
    {
        Club.ListPlayers.Add(Player);
        return new Leaving(this);
    }

    private sealed class Leaving(EarlyFarewell farewell) : IDisposable
    {
        public void Dispose() => farewell.Club.ListPlayers.Remove(farewell.Player);
    }
}
