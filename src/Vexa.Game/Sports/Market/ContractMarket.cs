namespace Vexa.Game.Sports;

/// <summary>Every evening the players answer the contracts they were offered.</summary>
public static class ContractMarket
{
    private const int LastNegotiationDay = 30;
    private const double LeastMoneyToNegotiate = 10;
    private const int ThoughtPerOffer = 5;
    internal const int RefusedExtensionMorale = -16;

    public static void AnswerOffers(Season season, string? playerTeamId)
    {
        List<SportsTeam> teams = [.. season.Teams, season.FreeAgents];
        foreach (SportsTeam team in teams)
        {
            // Who signs elsewhere leaves the list during the walk: the next player moves into his place and answers tomorrow.
            for (int i = 0; i < team.Players.Count; i++)
            {
                SportsPlayer player = team.Players[i];
                if (HasDecided(season, player))
                {
                    Consider(season, player, team, team.Id == playerTeamId, playerTeamId);
                }
            }
        }

        if (season.GetTeamById<SportsTeam>(playerTeamId) is not { } coachTeam || DataContainer.Instance.GetMinorTeam<MinorTeam>() is not { } minorTeam)
        {
            return;
        }

        foreach (SportsPlayer player in minorTeam.GetListPlayers<SportsPlayer>().FindAll(player => HasDecided(season, player)))
        {
            Consider(season, player, coachTeam, true, playerTeamId);
        }
    }

    /// <summary>On the summer's last evening nobody puts his answer off: whoever is still free goes to other clubs next.</summary>
    public static void CloseTalks(Season season, string? playerTeamId)
    {
        while (season.FreeAgents.Players.Any(player => player.ListOfferedContract.Count > 0))
        {
            AnswerOffers(season, playerTeamId);
        }
    }

    public static void Consider(Season season, SportsPlayer player, SportsTeam owningPlayerTeam, bool isPlayerTeam, string? playerTeamId)
    {
        SportsContract? promised = FindOfferAtNamedPrice(season, player, playerTeamId);
        SportsContract? bestOffer = promised
            ?? player.EvaluateListOffers(owningPlayerTeam.City == SportsTeam.FreeAgentsName, season.IsOffseason, season.GetSeasonConfig());
        SportsTeam? offeringTeam = season.GetTeamById<SportsTeam>(bestOffer?.TeamId);
        if (bestOffer is not null && (offeringTeam is null || (!bestOffer.IsExtension && bestOffer.Money > offeringTeam.MoneyForFreeAgents)))
        {
            // Nobody hears of a signing that the club can't pay any more: he answers the other offers tomorrow.
            player.ListOfferedContract.Remove(bestOffer);
            Logger.Log($"{player.Name} had a contract from {offeringTeam?.City} for {bestOffer.Money} but it was more than their budget of {offeringTeam?.MoneyForFreeAgents}");
            return;
        }

        bool isNegotiating = bestOffer is not null && promised is null && IsWorthNegotiating(season, player, bestOffer);
        if (season.GetTeamById<SportsTeam>(playerTeamId) is { } coachTeam && !season.IsLedByComputer(coachTeam))
        {
            // Whom the coach has not asked himself owes him no answer.
            foreach (SportsContract offer in player.ListOfferedContract.Where(offer => offer != bestOffer && offer.TeamId == playerTeamId))
            {
                Guard.Run("a refusal", () => Career.Inbox.SendContractOfferRefusal(
                    player, coachTeam, offer, bestOffer, offeringTeam, isNegotiating));
                Guard.Run("the relationships", () => FeelingsEngine.GetInstance().OnContractFailure(player));
            }
        }

        if (bestOffer is null)
        {
            Logger.Log($"{player.Name} has refused {player.ListOfferedContract.Count} offers");
            if (player.ListOfferedContract[0].IsExtension)
            {
                player.AddOrRemoveMorale(RefusedExtensionMorale);
            }

            player.ListOfferedContract.Clear();
        }
        else if (isNegotiating)
        {
            player.ListOfferedContract.RemoveAll(offer => offer != bestOffer);
            player.MinAskedPriceForContract = bestOffer.Money + 1;
        }
        else
        {
            Accept(season, player, isPlayerTeam, playerTeamId, bestOffer, offeringTeam!);
        }
    }

    /// <summary>Nobody waits for long while the season is on, or before free agency has opened.</summary>
    private static bool HasDecided(Season season, SportsPlayer player)
    {
        int offers = player.ListOfferedContract.Count;
        int chance = Math.Max(100 - ThoughtPerOffer * offers, Career.Sport.LeastAnswerChance);
        return offers > 0
            && (season.OffseasonDay is < GameConsts.OffseasonFreeAgencyDay or >= GameConsts.OffseasonMinDays || chance >= 100 || RandomExtension.RollD100() < chance);
    }

    private static void Accept(Season season, SportsPlayer player, bool isPlayerTeam, string? playerTeamId, SportsContract bestOffer, SportsTeam offeringTeam)
    {
        player.AcceptContract(bestOffer, !bestOffer.IsExtension);
        if (!bestOffer.IsExtension)
        {
            offeringTeam.Welcome(player);
            season.FreeAgents.RemoveGivenPlayers([player]);
        }

        if ((isPlayerTeam || offeringTeam.Id == playerTeamId) && season.Mode.LeadsTeam)
        {
            Guard.Run("a signing's news", () => AnnounceSigning(player, offeringTeam, bestOffer));
        }
    }

    /// <summary>
    /// Whoever has told the coach what it would take, on his card and in a letter, keeps his word. Other clubs hear of the price as well and go
    /// beyond it on the same evening: the coach could follow them forever.
    /// </summary>
    private static SportsContract? FindOfferAtNamedPrice(Season season, SportsPlayer player, string? coachTeamId) =>
        player.MinAskedPriceForContract > 0
        && season.GetTeamById<SportsTeam>(coachTeamId) is { } coachTeam
        && !season.IsLedByComputer(coachTeam)
        && player.GetContractOfferedByTeam(coachTeamId) is { IsExtension: false } offer
        && offer.Money >= player.MinAskedPriceForContract
            ? offer
            : null;

    /// <summary>With a good offer and a rival bid in hand, a free agent lets the clubs raise, until the offseason runs out.</summary>
    private static bool IsWorthNegotiating(Season season, SportsPlayer player, SportsContract bestOffer) =>
        player.CurrentContract is null
        && bestOffer.Money > LeastMoneyToNegotiate
        && bestOffer.Money < 2 * player.GetPlayerPriceForTrade()
        && player.ListOfferedContract.Count >= 2
        && season.OffseasonDay <= LastNegotiationDay;

    private static void AnnounceSigning(SportsPlayer player, SportsTeam offeringTeam, SportsContract contract)
    {
        Career.Inbox.SendContractOfferAcceptance(player, offeringTeam, contract);
        FeelingsEngine.GetInstance().OnContractSuccess(player);
        if (!contract.IsExtension)
        {
            DataContainer.Instance.AddTradeToHistory(new TransactionHistory(offeringTeam, player, TransactionHistory.TransactionType.FreeAgency));
        }
    }
}
