namespace Vexa.Game.League;

/// <summary>The trades of the basketball league.</summary>
public static class BasketballTrader
{
    /// <summary>The offers that the computer-led clubs make today, to each other and to the coach's club.</summary>
    [NotBuiltYet]
    public static List<TradeOffer> GenerateTradeOffersBetweenTeams(IReadOnlyList<BasketballTeam> listTeams, string? playerTeamId) => [];

    /// <summary>Carries out an offer between two computer-led clubs, unless it can't be kept any more.</summary>
    [NotBuiltYet]
    public static void AcceptTrade(BasketballSeason season, TradeOffer offer, BasketballTeam firstTeam, BasketballTeam secondTeam)
    {
    }

    /// <summary>Drops the offers that name a player who has left his club since; answers whether there were any.</summary>
    public static bool CleanTradeOffers(Season season, List<TradeOffer> listOffers) =>
        listOffers.RemoveAll(offer =>
            !HoldsAll(season, offer.proposingTeamId, offer.listProposingTeamPlayersId)
            || !HoldsAll(season, offer.secondTeamId, offer.listWantedPlayersId)) > 0;

    private static bool HoldsAll(Season season, string teamId, List<string> playerIds) =>
        season.getTeamById<SportsTeam>(teamId) is { } team && playerIds.TrueForAll(playerId => team.getPlayerById(playerId) is not null);
}
