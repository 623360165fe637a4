namespace Vexa.Game.League;

/// <summary>Players of the first rank who join a club from outside the league.</summary>
public static class AllStars
{
    private const int ContractYears = 3;

    /// <param name="position">-1 for any.</param>
    public static BasketballPlayer Sign(Season season, BasketballTeam team, int position)
    {
        BasketballPlayer player = team.AddRandomPlayer(DataContainer.Instance.GetListLastNames(), SportsPlayer.PLAYER_LEVEL_ALL_STAR, 0.0, position);
        player.Gender = season.GetSeasonConfig().IsWomenLeague ? SportsPlayer.GENDER_FEMALE : SportsPlayer.GENDER_MALE;
        player.currentContract = new SportsContract(ContractYears, 0, false, false);
        return player;
    }
}
