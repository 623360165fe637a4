namespace Vexa.Game.League;

/// <summary>What the coach can ask his staff: complete my offer, and whom could I get for this player.</summary>
public static partial class BasketballTrader
{
    /// <summary>What the coach has to give so that the other club lets the wanted ones go: his offer, and what it takes besides. Nothing when there is no way.</summary>
    /// <param name="seasonConfig">The career's rules.</param>
    /// <param name="own">His offer so far.</param>
    /// <param name="partner">What he wants.</param>
    /// <param name="partnerTradeBlock">Whom the other club would rather do without.</param>
    /// <param name="freePicks">The rounds of the picks that he could add.</param>
    /// <param name="isOnlyWorth">Whether budgets and rosters are left out of it.</param>
    public static TradeSide? MakeItWork(
        SeasonConfig? seasonConfig,
        TradeSide own,
        TradeSide partner,
        IReadOnlyCollection<string>? partnerTradeBlock,
        IReadOnlyList<int> freePicks,
        bool isOnlyWorth = false) =>
        new OfferCompletion(own, freePicks).Search(offer =>
            Trader.IsTradeAcceptableForSecondTeam(
                seasonConfig, offer.Players, partner.Players, partnerTradeBlock, offer.Picks, partner.Picks, own.Team.DraftOrder, partner.Team.DraftOrder) < 1
            && (isOnlyWorth || IsTradeAcceptableWithMoneyAndRoster(own.Team, partner.Team, partner.Players, offer.Players)));

    /// <summary>Why nobody can be found for the player. Nothing when a search makes sense.</summary>
    public static TradeAnswer.Explanation? GetSearchRefusal(BasketballPlayer playerForSearch, Season season) => playerForSearch switch
    {
        _ when !Trader.IsContractFair(playerForSearch) => new("trade_trade_around_contract_not_fair", playerForSearch.Name),
        { CurrentContract.IsRestrictedByFa: true } => ExplainFreeAgentContract(season),
        { CurrentContract.IsScrubContract: true } => new("trade_scrub_error"),
        { CurrentContract.IsInternational: true } => new("scouting_trade_error"),
        _ when playerForSearch.IsInjured() => new("trade_injured", playerForSearch.Name),
        _ => null,
    };

    /// <inheritdoc cref="ClubTrader.TradeAroundGivenPlayer" />
    public static async Task<List<BasketballPlayer>> TradeAroundGivenPlayer(
        SeasonConfig? seasonConfig, BasketballTeam coachTeam, BasketballPlayer playerForSearch, BasketballSeason season, int maxResults) =>
        (await Clubs.TradeAroundGivenPlayer(seasonConfig, coachTeam, playerForSearch, season, maxResults)).ConvertAll(player => (BasketballPlayer)player);

    /// <summary>The lowest-rated of the candidates for whom alone the other club lets the wanted player go. Nothing when there is none.</summary>
    internal static BasketballPlayer? FindLeastReturn(
        SeasonConfig? seasonConfig, IEnumerable<BasketballPlayer> candidates, BasketballTeam club, BasketballTeam other, BasketballPlayer wanted) =>
        !ClubTrader.CanBeTraded(wanted) ? null : candidates.Where(ClubTrader.CanBeTraded).OrderBy(candidate => candidate.GetPlayerRating()).FirstOrDefault(candidate =>
            Clubs.IsAccepted(seasonConfig, [candidate], [wanted], null) && IsTradeAcceptableWithMoneyAndRoster(other, club, [candidate], [wanted]));

    /// <summary>Who has signed as a free agent stays until the night on which all such contracts are released, once a season.</summary>
    internal static TradeAnswer.Explanation ExplainFreeAgentContract(Season season) =>
        season.CurrentDay > DayClosing.FreeAgentsTradableDay && !season.IsOffseason
            ? new("trade_fa_contract_late")
            : new("trade_fa_contract_error", DayClosing.FreeAgentsTradableDay + 2);
}
