/*
 * Writes the letters about contract offers, free agency and trades. The answers to an offer choose
 * their templates by the kind of contract, the mode of the career and the player's past with the
 * club, then share PutPlayerAndTeam for the common tokens. Letters from the club's office go
 * through WriteFromClub instead. Prices pass through FormatMoney, which adds the unit of the
 * career's mode. Seasons are numbered from 1 up to Career.Coach.SeasonsCount, the current one.
 */
using System.Globalization;

namespace Vexa.Game.Narrative;

/// <summary>Contracts, free agency and trades.</summary>
public abstract partial class BasePostmanEngine
{
    /// <summary>
    /// Bounds of the random factor in GetRaisedPrice: a price of 20 is raised to something from 21
    /// to 24.
    /// </summary>
    private const double LowestPriceBump = 1.05;
    private const double HighestPriceBump = 1.2;

    /// <summary>
    /// Templates and tag are chosen together, so that an extension is not filed under free agency.
    /// The letter can be answered, for which the ids of player and team go along.
    /// </summary>
    public void SendContractOfferAcceptance(SportsPlayer player, SportsTeam playerTeam, SportsContract contract)
    {
        (List<PostmanSigningMessage> templates, string tag) = contract.IsExtension
            ? (ListExtensionMessages(player, playerTeam), ContractExtensionTag)
            : (ListSigningMessages(player, playerTeam), FreeAgencyTag);
        // A veteran's templates need a player who is ready to retire, and those that speak of
        // years need a contract of more than one season.
        WriteAsPlayer(
            templates.FindAll(template => (!template.IsFromVeteran || player.IsReadyForRetirement()) && (!template.IsForYears || contract.Duration > 1)),
            player,
            playerTeam).SendAnswerableMail(tag, player.Id, playerTeam.Id);
    }

    /// <summary>
    /// Tells the club that a player turned its offer down, and why. An extension can be offered
    /// anew from the letter's own data; an offer to a free agent leaves none behind.
    /// </summary>
    public void SendContractOfferRefusal(
        SportsPlayer player, SportsTeam playerTeam, SportsContract offer, SportsContract? bestOffer, SportsTeam? bestOfferTeam, bool isNegotiating)
    {
        if (bestOfferTeam == playerTeam)
        {
            // He likes another offer of the same club better, and says so himself once he signs.
            return;
        }

        // A best offer without a team counts as no offer, so the letter does not speak of a rival
        // whom it could not name. The sender's team is set when the player belongs to the club,
        // its minor team included; a free agent writes without one.
        PostmanMessage refusal = WriteRefusal(player, playerTeam, offer, bestOfferTeam is null ? null : bestOffer, bestOfferTeam, isNegotiating)
            .SendMail(
                offer.IsExtension ? ContractExtensionTag : FreeAgencyTag,
                player.Id,
                playerTeam.GetListAllPlayersWithMinorTeam().Contains(player) ? playerTeam.Id : null);
        // These fields are set after the letter has been sent, so the messages must be saved again
        // to keep them. They hold the refused terms.
        if (offer.IsExtension)
        {
            refusal.CanReofferContract = true;
            refusal.ContractMoney = offer.Money;
            refusal.ContractYears = offer.Duration;
            SaveMessages();
        }
    }

    public void SendContractExpiringMessage(SportsTeam playerTeam, SportsPlayer player) =>
        WriteAsPlayer(PostmanData.ListContractExpiringMessages, player, playerTeam).SendMail(tagId: player.Id, senderTeamId: playerTeam.Id);

    /// <summary>
    /// Each line is a link, a nickname in quotes if there is one, and the age. The nickname is
    /// escaped because the line itself contains markup.
    /// </summary>
    public void SendFreeAgencyOpeningMessage(IEnumerable<SportsPlayer> listGreatFreeAgents) =>
        Write(PostmanData.ListFreeAgencyOpening)
            .List(listGreatFreeAgents.Select(player =>
                $"{MakePlayerLink(player)}{(player.Nickname.IsNotEmpty() ? $" \"{player.Nickname.EscapeTags()}\"" : "")} - {player.Age} years old"))
            .SendNews(FreeAgencyTag);

    public void SendNewFreeAgentsMessage(SportsTeam team, IEnumerable<SportsPlayer> listNewFreeAgents)
    {
        // Gathered into a list first, so that the source is run through once for both the check
        // and the letter. Without new free agents no letter is sent.
        List<string> names = [.. listNewFreeAgents.Select(MakePlayerLink)];
        if (names.Count > 0)
        {
            WriteFromClub(PostmanData.ListFreeAgencyTeam, team).List(names).SendMail(FreeAgencyTag);
        }
    }

    /// <summary>
    /// Makes no check for an empty list, unlike SendNewFreeAgentsMessage, so the caller decides
    /// whether there is anything to tell.
    /// </summary>
    public void SendFreeAgentsFromWatchlistMessage(SportsTeam team, IEnumerable<SportsPlayer> listNewFreeAgents) =>
        WriteFromClub(PostmanData.ListFreeAgencyFromWatchlistMessages, team).List(listNewFreeAgents.Select(MakePlayerLink)).SendMail(FreeAgencyTag);

    /// <summary>
    /// Call it after the signings are done, because the sum comes from the player's current
    /// contract; without one it reads $0. At most one decimal is shown: 12.0 becomes $12 and 12.5
    /// becomes $12.5, followed by the mode's unit.
    /// </summary>
    public void SendBiggestFaSignedMessage(IEnumerable<(SportsTeam Team, SportsPlayer Player)> listTeamAndPlayers) =>
        Write(Career.Mode.IsCollege ? PostmanData.ListCollegeBiggestSignedMessages : PostmanData.ListBiggestFaSignedMessages)
            .List(listTeamAndPlayers.Select(signing =>
                $"{MakePlayerLink(signing.Player)} - {signing.Team.City.EscapeTags()} ({FormatMoney(signing.Player.CurrentContract?.Money ?? 0, "${0:0.#}")})"))
            .SendMail(FreeAgencyTag);

    public void SendFaContractReleaseMessage(SportsTeam coachTeam) =>
        Write(PostmanData.ListFaContractReleaseMessages).PutCoach(coachTeam).SendMail();

    /// <summary>
    /// One offer has its own wording; any other count, 0 included, takes the plural templates.
    /// </summary>
    public void SendTradeOffersMessage(SportsTeam team, int count) =>
        WriteFromClub(count == 1 ? PostmanData.ListTradeOfferMessages : PostmanData.ListSeveralTradeOffersMessages, team)
            .Put("COUNT", count)
            .SendMail(TradesTag);

    public void SendTradeDeadlineMessages(SportsTeam team) =>
        WriteFromClub(PostmanData.ListTradeDeadlineMessages, team).SendMail(TradesTag);

    /// <summary>
    /// Sent without a tag, so TradesTag does not keep it from a franchise player.
    /// </summary>
    public void AddTradeRumorPlayerReactionMessage(SportsPlayer player, SportsTeam team, SportsTeam secondTeam) =>
        Write(PostmanData.ListTradePlayerReactions)
            .From(player.Name)
            .PutLink(PlayerToken, player)
            .Put("TEAM2", secondTeam.City)
            .PutTeam(TeamToken, team)
            .PutCoach(team)
            .SendAnswerableMail(null, player.Id, team.Id);

    private List<PostmanSigningMessage> ListExtensionMessages(SportsPlayer player, SportsTeam team)
    {
        int lastSeason = Career.Coach.SeasonsCount - 1;
        // The coach must have led this team last season, not played, and the player must have been
        // there too. With 5 seasons and 3 years as a player, season 4 qualifies; with 4 years as a
        // player it does not. In the first season lastSeason is 0 and the test fails.
        bool isOldHand = lastSeason > Career.Coach.YearsAsPlayer && Career.Coach.GetTeamIdOf(lastSeason) == team.Id && Career.Season?.GetTeamIdInYear(player.Id, lastSeason) == team.Id;
        // The old hands' messages widen the choice and do not replace the usual ones.
        return isOldHand
            ? [.. PostmanData.ListAcceptanceMessagesForContractExtension, .. PostmanData.ListAcceptanceMessagesFromOldHands]
            : PostmanData.ListAcceptanceMessagesForContractExtension;
    }

    /// <summary>Whose contract ran out with the same club speaks of staying, and who has ever played there needs no map to find it.</summary>
    private List<PostmanSigningMessage> ListSigningMessages(SportsPlayer player, SportsTeam team)
    {
        int season = Career.Coach.SeasonsCount;
        // The first case that applies wins. This season's club counts before last season's, which
        // is asked just when there is none yet: in season 6, a player without a club now who was
        // here in season 5 speaks of staying. One who was here in season 2 and elsewhere since
        // gets the free agent's templates without those for newcomers.
        return Career.Mode.IsCollege ? PostmanData.ListCollegeAcceptanceMessages
            : (GetClub(season) ?? GetClub(season - 1)) == team.Id ? PostmanData.ListAcceptanceMessagesForContractExtension
            : Enumerable.Range(1, season).Any(year => GetClub(year) == team.Id) ? PostmanData.ListAcceptanceMessagesForFreeAgent.FindAll(template => !template.IsFromNewcomer)
            : PostmanData.ListAcceptanceMessagesForFreeAgent;

        // Null without a season or a club, which equals no team's id, so such a player is treated
        // as a newcomer.
        string? GetClub(int year) => Career.Season?.GetTeamIdInYear(player.Id, year);
    }

    /// <summary>
    /// The invariant culture keeps the decimal point the same on any machine.
    /// </summary>
    private static string FormatMoney(double money, string format) =>
        string.Format(CultureInfo.InvariantCulture, format, money) + Career.Mode.MoneyUnit;

    /// <summary>What it would take: somewhat more than the best offer, or than he asks for, and never a sum that he would refuse again.</summary>
    private static double GetRaisedPrice(SportsPlayer player, SportsContract? bestOffer)
    {
        // The player's trade price is the floor, and at least 1, so that a price of zero is not
        // named.
        int certain = Math.Max(1, player.GetPlayerPriceForTrade());
        double price = bestOffer?.Money ?? player.MinAskedPriceForContract;
        // Cutting off the decimals can undo the raise: 10 times 1.05 is 10.5 and becomes 10.
        int raised = (price * RandomExtension.NextDouble(LowestPriceBump, HighestPriceBump)).TruncateToInt();
        // Makes up for that where there is a rival offer: 10 gives 11, and 10.4 is rounded up to
        // 11 and gives 12. The largest of the three sums is returned.
        int outbid = bestOffer is null ? 0 : Math.Ceiling(bestOffer.Money).TruncateToInt() + 1;
        return Math.Max(certain, Math.Max(raised, outbid));
    }

    private PostmanLetter WriteRefusal(
        SportsPlayer player, SportsTeam playerTeam, SportsContract offer, SportsContract? bestOffer, SportsTeam? bestOfferTeam, bool isNegotiating)
    {
        // An extension draws from its whole list. A free agent's template must match on both
        // points: whether he prefers another offer and whether he is still negotiating.
        List<PostmanRefusalMessage> templates = offer.IsExtension
            ? PostmanData.ListRefusalMessagesForContractExtension
            : (Career.Mode.IsCollege ? PostmanData.ListCollegeRefusalMessages : PostmanData.ListRefusalMessagesForFreeAgent).FindAll(template =>
                template.IsPreferringAnotherOffer == bestOffer is not null && template.IsNegotiating == isNegotiating);
        PostmanLetter letter = Write(templates).From(player.Name);
        // The price is random, so it is worked out just for a letter that names it.
        if (letter.Mentions("PRICE_BUMP"))
        {
            letter.Put("PRICE_BUMP", FormatMoney(GetRaisedPrice(player, bestOffer), "{0}"));
        }

        if (bestOffer is not null && bestOfferTeam is not null)
        {
            // The result of the chain is not kept, here or above: Put changes the letter itself.
            letter.PutBold(BestOfferCityToken, bestOfferTeam.City).Put("PRICE", FormatMoney(bestOffer.Money, "{0:0.#}"));
        }

        return PutPlayerAndTeam(letter, player, playerTeam);
    }

    /// <summary>
    /// Takes the read-only interface so that lists of the derived message types, such as the
    /// signing messages, can be passed without copying.
    /// </summary>
    private PostmanLetter WriteAsPlayer(IReadOnlyList<PostmanMessage> templates, SportsPlayer player, SportsTeam team) =>
        PutPlayerAndTeam(Write(templates).From(player.Name), player, team);

    private static PostmanLetter PutPlayerAndTeam(PostmanLetter letter, SportsPlayer player, SportsTeam team) => letter
        .Put(CityToken, team.City)
        .PutCoach(team)
        .PutShortName(TeamToken, team)
        .Put(PlayerToken, player.Name);

    /// <summary>The sender and the subject may name the city too.</summary>
    private PostmanLetter WriteFromClub(List<PostmanMessage> templates, SportsTeam team) => Write(templates)
        .PutInSender(CityToken, team.City)
        .PutInSubject(CityToken, team.City)
        .Put(CityToken, team.City)
        .PutCoach(team);
}
