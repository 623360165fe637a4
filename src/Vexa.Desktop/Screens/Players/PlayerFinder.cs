/*
 * Turns the arguments of a player card into the place, team and player they stand for. `GetPlace`
 * reduces the flags to one `PlayerPlace`, and `FindTeam` and `FindPlayer` use it to choose where
 * to look. `Follow` builds on both to make new arguments for a player who is no longer where the
 * old ones say.
 */
namespace Vexa.Desktop.Screens.Players;

/// <summary>The player whom the arguments of a card mean, with the team that holds him.</summary>
internal static class PlayerFinder
{
    /// <summary>
    /// The first matching case wins, so the high school cup must stand before the plain cup, which
    /// would match it too. Null arguments count as `Team`.
    /// </summary>
    public static PlayerPlace GetPlace(PlayerDetailsArgs? args) => args switch
    {
        { IsMinorTeam: true } => PlayerPlace.MinorTeam,
        { IsHof: true } => PlayerPlace.HallOfFame,
        { IsWorldCup: true, IsHighSchool: true } => PlayerPlace.HighSchoolCup,
        { IsWorldCup: true } => PlayerPlace.Cup,
        { IsFreeAgents: true } => PlayerPlace.FreeAgents,
        _ => PlayerPlace.Team,
    };

    /// <summary>The same player where he is now: since the arguments were made he may have been traded, signed, released, sent down or retired.</summary>
    public static PlayerDetailsArgs? Follow(BasketballSeason? season, PlayerDetailsArgs? args)
    {
        if (season is null || args is null or { IsWorldCup: true } || FindPlayer(season, GetPlace(args), args) is not null)
        {
            return args;
        }

        // The candidates are tried in order: a team of the season, free agents, the minor team,
        // then each hall of fame list. If none holds him the old arguments come back, so callers
        // must still check `FindPlayer` for null.
        PlayerDetailsArgs[] places =
        [
            new(season.GetPlayerTeamById(args.PlayerId)?.Id ?? args.TeamId, args.PlayerId),
            new(season.GetFreeAgentsTeam().Id, args.PlayerId, isFreeAgents: true),
            new(DataContainer.Instance.GetPlayerTeamId() ?? args.TeamId, args.PlayerId, isMinorTeam: true),
            .. season.MapHallOfFame.Keys.Select(teamId => new PlayerDetailsArgs(teamId, args.PlayerId, isHof: true)),
        ];
        return Array.Find(places, place => FindPlayer(season, GetPlace(place), place) is not null) ?? args;
    }

    /// <summary>
    /// Minor team and hall of fame have no case here and fall through to the season's team with
    /// that id.
    /// </summary>
    public static BasketballTeam? FindTeam(BasketballSeason? season, PlayerPlace place, string? teamId) => place switch
    {
        PlayerPlace.FreeAgents => season?.GetFreeAgentsTeam(),
        PlayerPlace.HighSchoolCup => HighSchoolEngine.GetInstance().GetSeason()?.GetTeamById(teamId),
        PlayerPlace.Cup => WorldCupEngine.GetInstance().GetCurrentWorldCup<BasketWorldCup>()?.GetTeamById(teamId),
        _ => season?.GetTeamById(teamId),
    };

    /// <summary>
    /// The minor team is searched by player id alone; season and team id play no part.
    /// </summary>
    public static BasketballPlayer? FindPlayer(BasketballSeason? season, PlayerPlace place, PlayerDetailsArgs? args) => args is null ? null : place switch
    {
        PlayerPlace.MinorTeam => DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()?.GetPlayerById<BasketballPlayer>(args.PlayerId),
        PlayerPlace.HallOfFame => season?.MapHallOfFame.GetValueOrDefault(args.TeamId)?.Find(player => player.Id == args.PlayerId) as BasketballPlayer,
        _ => FindTeam(season, place, args.TeamId)?.GetBasketballPlayerById(args.PlayerId),
    };
}
