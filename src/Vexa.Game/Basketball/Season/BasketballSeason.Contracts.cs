/*
 * Settles offers that wait in each player's listOfferedContract. ManageContractOffers walks the
 * clubs, the free agents' pool and then the coach's minor team, and hands anybody with an offer to
 * ConsiderContract. There the player refuses everything, holds out for a better price, or signs
 * through PlayerAcceptsContract, which checks the budget and moves him. AdvanceOffseason runs this
 * after the computer-led clubs have made their bids, so those are answered the same day.
 */
namespace Vexa.Game.Basketball;

/// <summary>Every evening the players answer the contracts they were offered.</summary>
public partial class BasketballSeason
{
    /// <summary>
    /// Day 30 still allows haggling; from day 31 a player takes his best offer or refuses.
    /// </summary>
    private const int LastNegotiationDay = 30;
    private const double LeastMoneyToNegotiate = 10;
    private const int RefusedExtensionMorale = -16;

    public void ManageContractOffers(string? playerTeamId)
    {
        List<BasketballTeam> teams = [.. ListTeams, GetFreeAgentsTeam()];
        foreach (BasketballTeam team in teams)
        {
            // Who signs elsewhere leaves the list during the walk: the next player moves into his place and answers tomorrow.
            for (int i = 0; i < team.ListPlayers.Count; i++)
            {
                BasketballPlayer player = team.ListPlayers[i];
                if (player.listOfferedContract.Count > 0)
                {
                    ConsiderContract(player, team, team.id == playerTeamId, playerTeamId);
                }
            }
        }

        // The minor team belongs to the coach's club, so without a coached club nobody is asked
        // there.
        if (GetTeamById(playerTeamId) is not { } coachTeam || DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>() is not { } minorTeam)
        {
            return;
        }

        // FindAll makes a list of its own, so a signing cannot disturb this walk.
        foreach (BasketballPlayer player in minorTeam.ListPlayers.FindAll(player => player.listOfferedContract.Count > 0))
        {
            ConsiderContract(player, coachTeam, true, playerTeamId);
        }
    }

    /// <summary>
    /// The player must hold at least one offer: the refusal branch reads the first one without a
    /// check.
    /// </summary>
    public void ConsiderContract(BasketballPlayer player, BasketballTeam owningPlayerTeam, bool isPlayerTeam, string? playerTeamId)
    {
        SportsContract? bestOffer = player.EvaluateListOffers(owningPlayerTeam.city == SportsTeam.FREE_AGENTS_NAME, isOffseason, GetSeasonConfig());
        bool isNegotiating = bestOffer is not null && IsWorthNegotiating(player, bestOffer);
        if (Mode.LeadsTeam && GetTeamById(playerTeamId) is { } coachTeam)
        {
            // Tells the coach about each of his offers that lost. When the player refuses
            // everything, bestOffer is null and all of the coach's offers count as lost.
            foreach (SportsContract offer in player.listOfferedContract.Where(offer => offer != bestOffer && offer.teamId == playerTeamId))
            {
                Guard.Run("a refusal", () => Career.Inbox.SendContractOfferRefusal(
                    player, coachTeam, offer, bestOffer, GetTeamById(bestOffer?.teamId), isNegotiating));
                Guard.Run("the relationships", () => ArdanEngine.GetInstance().OnContractFailure(player));
            }
        }

        if (bestOffer is null)
        {
            Logger.Log($"{player.name} has refused {player.listOfferedContract.Count} offers");
            // The first offer stands for the whole list: if it is an extension, the refusal costs
            // the player 16 morale.
            if (player.listOfferedContract[0].isExtension)
            {
                player.AddOrRemoveMorale(RefusedExtensionMorale);
            }

            player.listOfferedContract.Clear();
        }
        else if (isNegotiating)
        {
            // Rivals have to beat the offer he keeps. With a trade price of 8 and offers of 12 and
            // 11, the 12 lies between 10 and 16, so it stays and he now asks for 13. An offer of
            // 16 would have been signed at once. Haggling again takes a second offer, since one
            // alone fails the count of two.
            player.listOfferedContract.RemoveAll(offer => offer != bestOffer);
            player.minAskedPriceForContract = bestOffer.money + 1;
        }
        else
        {
            PlayerAcceptsContract(player, owningPlayerTeam, isPlayerTeam, playerTeamId, bestOffer);
        }
    }

    public void PlayerAcceptsContract(
        BasketballPlayer player,
        BasketballTeam owningPlayerTeam,
        bool isPlayerTeam,
        string? playerTeamId,
        SportsContract bestOffer)
    {
        BasketballTeam? offeringTeam = GetTeamById(bestOffer.teamId);
        // An extension skips the budget check, but a new signing must fit the money the club has
        // left now, which earlier signings may have changed. A failed offer is dropped alone, and
        // the others wait for the next call.
        if (offeringTeam is null || (!bestOffer.isExtension && bestOffer.money > offeringTeam.moneyForFreeAgents))
        {
            player.listOfferedContract.Remove(bestOffer);
            Logger.Log($"{player.name} had a contract from {offeringTeam?.city} for {bestOffer.money} but it was more than their budget of {offeringTeam?.moneyForFreeAgents}");
            return;
        }

        player.AcceptContract(bestOffer, !bestOffer.isExtension);
        // An extension leaves the player where he is; anybody else joins the new club and leaves
        // the pool.
        if (!bestOffer.isExtension)
        {
            offeringTeam.AddNewPlayer(player, false);
            GetFreeAgentsTeam().RemovePlayerById(player.id);
        }

        // The coach hears of a signing by his club and also of his own player signing elsewhere.
        if ((isPlayerTeam || offeringTeam.id == playerTeamId) && Mode.LeadsTeam)
        {
            Guard.Run("a signing's news", () => AnnounceSigning(player, offeringTeam, bestOffer));
        }
    }

    /// <summary>With a good offer and a rival bid in hand, a free agent lets the clubs raise, until the offseason runs out.</summary>
    private bool IsWorthNegotiating(BasketballPlayer player, SportsContract bestOffer) =>
        player.currentContract is null
        && bestOffer.money > LeastMoneyToNegotiate
        && bestOffer.money < 2 * player.GetPlayerPriceForTrade()
        && player.listOfferedContract.Count >= 2
        && offseasonDay <= LastNegotiationDay;

    private static void AnnounceSigning(BasketballPlayer player, BasketballTeam offeringTeam, SportsContract contract)
    {
        Career.Inbox.SendContractOfferAcceptation(player, offeringTeam, contract);
        ArdanEngine.GetInstance().OnContractSuccess(player);
        // An extension moves nobody, so it does not enter the history of transactions.
        if (!contract.isExtension)
        {
            DataContainer.Instance.AddTradeToHistory(new TransactionHistory(offeringTeam, player, TransactionHistory.TransactionType.FreeAgency));
        }
    }
}
