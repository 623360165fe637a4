using System.Globalization;

namespace Vexa.Game.Narrative;

/// <summary>Contracts, free agency and trades.</summary>
public abstract partial class BasePostmanEngine
{
    private const double LowestPriceBump = 1.05;
    private const double HighestPriceBump = 1.2;

    public void SendContractOfferAcceptance(SportsPlayer player, SportsTeam playerTeam, SportsContract contract)
    {
        (List<PostmanMessage> templates, string tag) = contract.isExtension
            ? (ListExtensionMessages(player, playerTeam), CONTRACT_EXTENSION_TAG)
            : (postmanData.listAcceptanceMessagesForFreeAgent, FREE_AGENCY_TAG);
        WriteAsPlayer(templates, player, playerTeam).SendAnswerableMail(tag, player.id, playerTeam.id);
    }

    public void SendContractOfferRefusal(
        SportsPlayer player, SportsTeam playerTeam, SportsContract offer, SportsContract? bestOffer, SportsTeam? bestOfferTeam, bool isNegotiating)
    {
        if (bestOfferTeam == playerTeam)
        {
            // He likes another offer of the same club better, and says so himself once he signs.
            return;
        }

        PostmanMessage refusal = WriteRefusal(player, playerTeam, offer, bestOfferTeam is null ? null : bestOffer, bestOfferTeam, isNegotiating)
            .SendMail(
                offer.isExtension ? CONTRACT_EXTENSION_TAG : FREE_AGENCY_TAG,
                player.id,
                playerTeam.GetPlayerById(player.id) is null ? null : playerTeam.id);
        if (offer.isExtension)
        {
            refusal.CanReofferContract = true;
            refusal.ContractMoney = offer.money;
            refusal.ContractYears = offer.duration;
            SaveMessages();
        }
    }

    public void SendContractExpiringMessage(SportsTeam playerTeam, SportsPlayer player) =>
        WriteAsPlayer(postmanData.listContractExpiringMessages, player, playerTeam).SendMail(tagId: player.id, senderTeamId: playerTeam.id);

    public void SendFreeAgencyOpeningMessage(IEnumerable<SportsPlayer> listGreatFreeAgents) =>
        Write(postmanData.listFreeAgencyOpening)
            .List(listGreatFreeAgents.Select(player =>
                $"{player.name.EscapeTags()}{(player.nickname.IsNotEmpty() ? $" \"{player.nickname.EscapeTags()}\"" : "")} - {player.age} years old"))
            .SendNews(FREE_AGENCY_TAG);

    public void SendNewFreeAgentsMessage(SportsTeam team, IEnumerable<SportsPlayer> listNewFreeAgents)
    {
        List<string> names = [.. listNewFreeAgents.Select(player => player.name.EscapeTags())];
        if (names.Count > 0)
        {
            WriteFromClub(postmanData.listFreeAgencyTeam, team).List(names).SendMail(FREE_AGENCY_TAG);
        }
    }

    public void SendFreeAgentsFromWatchlistMessage(SportsTeam team, IEnumerable<SportsPlayer> listNewFreeAgents) =>
        WriteFromClub(postmanData.ListFreeAgencyFromWatchlistMessages, team).List(listNewFreeAgents.Select(MakePlayerLink)).SendMail(FREE_AGENCY_TAG);

    public void SendBiggestFaSignedMessage(IEnumerable<(SportsTeam Team, SportsPlayer Player)> listTeamAndPlayers) =>
        Write(postmanData.ListBiggestFaSignedMessages)
            .List(listTeamAndPlayers.Select(signing =>
                $"{MakePlayerLink(signing.Player)} - {signing.Team.city.EscapeTags()} ({FormatMoney(signing.Player.currentContract?.money ?? 0, "${0:0.#}")})"))
            .SendMail(FREE_AGENCY_TAG);

    public void SendFaContractReleaseMessage(SportsTeam coachTeam) =>
        Write(postmanData.ListFaContractReleaseMessages).PutCoach(coachTeam).SendMail();

    public void SendTradeDeadlineMessages(SportsTeam team) =>
        WriteFromClub(postmanData.listTradeDeadlineMessages, team).SendMail(TRADES_TAG);

    public void AddTradeRumorPlayerReactionMessage(SportsPlayer player, SportsTeam team, SportsTeam secondTeam) =>
        Write(postmanData.ListTradePlayerReactions)
            .From(player.name)
            .PutLink(PLAYER_TOKEN, player)
            .Put("TEAM2", secondTeam.city)
            .PutTeam(TEAM_TOKEN, team)
            .PutCoach(team)
            .SendAnswerableMail(null, player.id, team.id);

    private List<PostmanMessage> ListExtensionMessages(SportsPlayer player, SportsTeam team)
    {
        int lastSeason = Career.Coach.SeasonsCount - 1;
        bool isOldHand = lastSeason > 0 && Career.Coach.GetTeamIdOf(lastSeason) == team.id && Career.Season?.GetTeamIdInYear(player.id, lastSeason) == team.id;
        return isOldHand
            ? [.. postmanData.listAcceptanceMessagesForContractExtension, .. postmanData.ListAcceptanceMessagesFromOldHands]
            : postmanData.listAcceptanceMessagesForContractExtension;
    }

    private static string FormatMoney(double money, string format) =>
        string.Format(CultureInfo.InvariantCulture, format, money) + Career.Mode.MoneyUnit;

    /// <summary>What it would take: somewhat more than the best offer, or than he asks for, and never a sum that he would refuse again.</summary>
    private static double GetRaisedPrice(SportsPlayer player, SportsContract? bestOffer)
    {
        int certain = Math.Max(1, player.GetPlayerPriceForTrade());
        double price = bestOffer?.money ?? player.minAskedPriceForContract;
        int raised = (price * RandomExtension.NextDouble(LowestPriceBump, HighestPriceBump)).TruncateToInt();
        int outbid = bestOffer is null ? 0 : bestOffer.money.TruncateToInt() + 1;
        return Math.Max(certain, Math.Max(raised, outbid));
    }

    private PostmanLetter WriteRefusal(
        SportsPlayer player, SportsTeam playerTeam, SportsContract offer, SportsContract? bestOffer, SportsTeam? bestOfferTeam, bool isNegotiating)
    {
        List<PostmanRefusalMessage> templates = offer.isExtension
            ? postmanData.listRefusalMessagesForContractExtension
            : postmanData.listRefusalMessagesForFreeAgent.FindAll(template =>
                template.isPreferringAnotherOffer == bestOffer is not null && template.isNegotiating == isNegotiating);
        PostmanLetter letter = Write(templates).From(player.name);
        if (letter.Mentions("PRICE_BUMP"))
        {
            letter.Put("PRICE_BUMP", FormatMoney(GetRaisedPrice(player, bestOffer), "{0}"));
        }

        if (bestOffer is not null && bestOfferTeam is not null)
        {
            letter.PutBold(BEST_OFFER_CITY_TOKEN, bestOfferTeam.city).Put("PRICE", FormatMoney(bestOffer.money, "{0:0.#}"));
        }

        return PutPlayerAndTeam(letter, player, playerTeam);
    }

    private PostmanLetter WriteAsPlayer(List<PostmanMessage> templates, SportsPlayer player, SportsTeam team) =>
        PutPlayerAndTeam(Write(templates).From(player.name), player, team);

    private static PostmanLetter PutPlayerAndTeam(PostmanLetter letter, SportsPlayer player, SportsTeam team) => letter
        .Put(CITY_TOKEN, team.city)
        .PutCoach(team)
        .PutShortName(TEAM_TOKEN, team)
        .Put(PLAYER_TOKEN, player.name);

    /// <summary>The sender and the subject may name the city too.</summary>
    private PostmanLetter WriteFromClub(List<PostmanMessage> templates, SportsTeam team) => Write(templates)
        .PutInSender(CITY_TOKEN, team.city)
        .PutInSubject(CITY_TOKEN, team.city)
        .Put(CITY_TOKEN, team.city)
        .PutCoach(team);
}
