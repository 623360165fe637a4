namespace Vexa.Desktop.Screens.Players;

/// <summary>The player whom the arguments of a card mean, with the team that holds him.</summary>
internal static class PlayerFinder
{
    public static PlayerPlace GetPlace(PlayerDetailsArgs? args) => args switch
    {
        { IsMinorTeam: true } => PlayerPlace.MinorTeam,
        { IsHof: true } => PlayerPlace.HallOfFame,
        { IsWorldCup: true, IsHighSchool: true } => PlayerPlace.HighSchoolCup,
        { IsWorldCup: true } => PlayerPlace.Cup,
        { IsFreeAgents: true } => PlayerPlace.FreeAgents,
        _ => PlayerPlace.Team,
    };

    public static BasketballTeam? FindTeam(BasketballSeason? season, PlayerPlace place, string? teamId) => place switch
    {
        PlayerPlace.FreeAgents => season?.GetFreeAgentsTeam(),
        PlayerPlace.Cup => WorldCupEngine.GetInstance().GetCurrentWorldCup<BasketWorldCup>()?.GetTeamById(teamId),
        _ => season?.GetTeamById(teamId),
    };

    public static BasketballPlayer? FindPlayer(BasketballSeason? season, PlayerPlace place, PlayerDetailsArgs? args) => args is null ? null : place switch
    {
        PlayerPlace.MinorTeam => DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()?.ListPlayers.Find(player => player.id == args.PlayerId),
        PlayerPlace.HallOfFame => season?.mapHallOfFame.GetValueOrDefault(args.TeamId)?.Find(player => player.id == args.PlayerId) as BasketballPlayer,
        _ => FindTeam(season, place, args.TeamId)?.GetBasketballPlayerById(args.PlayerId),
    };
}
