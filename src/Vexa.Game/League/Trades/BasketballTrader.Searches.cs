namespace Vexa.Game.League;

/// <summary>What the coach can ask his staff: complete my offer, and whom could I get for this player.</summary>
public static partial class BasketballTrader
{
    /// <summary>
    /// The coach's players to give so that the other club lets the wanted ones go, the picks on the table included: those already offered, then
    /// as many more as it takes. Nothing when there is no such offer.
    /// </summary>
    public static List<BasketballPlayer>? MakeItWork(
        SeasonConfig? seasonConfig,
        BasketballTeam coachTeam,
        BasketballTeam secondTeam,
        IReadOnlyList<BasketballPlayer> listOfferedPlayers,
        IReadOnlyList<BasketballPlayer> listWantedPlayers,
        IReadOnlyCollection<string>? secondTeamTradeBlock,
        IReadOnlyList<int>? coachPicks = null,
        IReadOnlyList<int>? secondTeamPicks = null) =>
        new OfferCompletion(coachTeam, listOfferedPlayers, listWantedPlayers).Search(offer =>
            Trader.IsTradeAcceptableForSecondTeam(
                seasonConfig, offer, listWantedPlayers, secondTeamTradeBlock, coachPicks, secondTeamPicks, coachTeam.DraftOrder, secondTeam.DraftOrder) < 1
            && IsTradeAcceptableWithMoneyAndRoster(coachTeam, secondTeam, listWantedPlayers, offer));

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
