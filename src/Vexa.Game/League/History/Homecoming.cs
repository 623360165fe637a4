namespace Vexa.Game.League;

/// <summary>Whoever was one of a club's best scorers last season meets it for the first time with another one.</summary>
/// <param name="PointsPerGame">What he scored in that season.</param>
public sealed record Homecoming(BasketballPlayer Player, BasketballTeam FormerClub, double PointsPerGame)
{
    /// <summary>A club misses its leading scorer, and the one behind him.</summary>
    private const int Missed = 2;

    /// <summary>Nothing on most days.</summary>
    /// <param name="day">When both clubs meet.</param>
    public static Homecoming? Find(BasketballSeason season, BasketballTeam formerClub, BasketballTeam club, int day)
    {
        if (season.IsPreseason || season.IsOffseason || BasketballDataContainer.Instance.GetLastSeasonStats() is not { } lastSeason)
        {
            return null;
        }

        return lastSeason.MapPlayerIdAndHistory.Values
            .Where(line => line.TeamId == formerClub.Id)
            .OrderByDescending(line => line.GetPoints())
            .Take(Missed)
            .Select(line => club.GetBasketballPlayerById(line.PlayerId) is { } player && CanPlay(player) && !HasMet(season, player.Id, formerClub, club, day)
                ? new Homecoming(player, formerClub, line.GetPtsPerGame())
                : null)
            .FirstOrDefault(homecoming => homecoming is not null);

        // Who is hurt today may have played then.
        bool CanPlay(BasketballPlayer player) => day < season.CurrentDay || !player.IsInjured();
    }

    /// <summary>Whether he has played for his new club against the former one before that day.</summary>
    internal static bool HasMet(BasketballSeason season, string playerId, BasketballTeam formerClub, BasketballTeam club, int day) =>
        Enumerable.Range(0, Math.Max(0, day)).Any(earlier =>
            season.GetGameDay(earlier)?.GetGameScoreByTeamId(club.Id) is { } game
            && game.GetOpponentId(club.Id) == formerClub.Id
            && game.GetTeamStats(club.Id).ContainsKey(playerId));
}
