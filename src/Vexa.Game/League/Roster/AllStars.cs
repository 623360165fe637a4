namespace Vexa.Game.League;

/// <summary>Players of the first rank who join a club from outside the league.</summary>
public static class AllStars
{
    private const int ContractYears = 3;

    /// <param name="season">The league's.</param>
    /// <param name="team">Whom he joins.</param>
    /// <param name="position">-1 for any.</param>
    /// <param name="years">How many seasons he stays, without a salary.</param>
    public static BasketballPlayer Sign(Season season, BasketballTeam team, int position, int years = ContractYears)
    {
        BasketballPlayer player = team.AddRandomPlayer(DataContainer.Instance.GetListLastNames(), SportsPlayer.PlayerLevelAllStar, 0.0, position);
        player.Gender = season.GetSeasonConfig().GetPlayersGender();
        player.CurrentContract = season.WriteContract(years);
        team.LetNewcomerPlay(player);
        return player;
    }
}
