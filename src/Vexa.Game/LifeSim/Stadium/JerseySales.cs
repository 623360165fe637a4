namespace Vexa.Game.LifeSim;

/// <summary>How many jerseys with a player's name were sold this season.</summary>
public sealed record JerseySales(BasketballPlayer Player, BasketballTeam Team, int Count)
{
    /// <summary>Those of a club's players, the best seller first.</summary>
    public static List<JerseySales> List(Stadium stadium, BasketballTeam team) =>
        stadium.GetSpecialPlayerJerseySalesMap(team).ConvertAll(sold => new JerseySales(sold.Key, team, sold.Value));

    public static List<JerseySales> ListLeague(BasketballSeason season) =>
        [.. from stadium in StadiumEngine.GetInstance().StadiumContainer.GetListStadiums() ?? []
            let team = season.GetTeamById(stadium.TeamId)
            where team is not null
            from sold in List(stadium, team)
            orderby sold.Count descending
            select sold];
}
