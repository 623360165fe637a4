namespace Vexa.Game.Sports;

/// <summary>On some days the computer-led clubs trade with each other and send the coach their offers.</summary>
public static class ClubTrades
{
    private const int MostOffersToCoach = 3;

    /// <summary>Once trades are closed, the offers that the coach has not answered are forgotten.</summary>
    public static void Manage(Season season, SportsTeam coachTeam)
    {
        if (season.AreTradesOpen() && !season.IsOffseason)
        {
            if (Career.Sport.IsTradeDay(season.CurrentDay))
            {
                Trade(season, coachTeam);
            }
        }
        else if (DataContainer.Instance.GetListTradeOffers().Count > 0)
        {
            DataContainer.Instance.SaveTradeOffers([]);
        }
    }

    /// <summary>The offers that the coach can still answer. The others are forgotten.</summary>
    public static List<TradeOffer> ListPendingOffers(Season season)
    {
        List<TradeOffer> offers = DataContainer.Instance.GetListTradeOffers();
        if (Clean(season, offers))
        {
            DataContainer.Instance.SaveTradeOffers(offers);
        }

        return offers;
    }

    /// <summary>Drops the offers that name a player who has left his club or got hurt since; answers whether there were any.</summary>
    public static bool Clean(Season season, List<TradeOffer> offers) =>
        offers.RemoveAll(offer =>
            !HoldsAll(season, offer.ProposingTeamId, offer.ListProposingTeamPlayersId)
            || !HoldsAll(season, offer.SecondTeamId, offer.ListWantedPlayersId)) > 0;

    private static void Trade(Season season, SportsTeam coachTeam)
    {
        Logger.Log("Creating new trade offers");
        string? coachedTeamId = season.IsCoachReplaced ? null : coachTeam.Id;
        int mostOffersToCoach = season.Mode.LeadsTeam ? RandomExtension.NextInt(1, MostOffersToCoach) : 0;
        List<TradeOffer> offersToCoach = [];
        foreach (TradeOffer offer in season.DrawTradeOffers(coachedTeamId, mostOffersToCoach))
        {
            if (offer.SecondTeamId == coachedTeamId)
            {
                offersToCoach.Add(offer);
            }
            else
            {
                Guard.Run("a trade", () => season.AcceptTradeOffer(offer));
            }
        }

        // A player offered to the coach may have left in another of tonight's trades.
        Clean(season, offersToCoach);
        if (season.IsAcceptingTradeNotifications)
        {
            offersToCoach.RemoveAll(offer => !season.IsNewOffer(offer));
            if (offersToCoach.Count > 0)
            {
                Career.Inbox.SendTradeOffersMessage(coachTeam, offersToCoach.Count);
            }
        }

        DataContainer.Instance.SaveTradeOffers(offersToCoach);
        season.OnClubsTraded();
    }

    private static bool HoldsAll(Season season, string teamId, List<string> playerIds) =>
        season.GetTeamById<SportsTeam>(teamId) is { } team && playerIds.TrueForAll(playerId => team.GetPlayerById(playerId)?.IsInjured() == false);
}
