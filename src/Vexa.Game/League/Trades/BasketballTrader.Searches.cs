namespace Vexa.Game.League;

/// <summary>What the coach can ask his staff: complete my offer, and whom could I get for this player.</summary>
public static partial class BasketballTrader
{
    private const int UnknownDraftOrder = -1;
    private const int BestRatingFoundAround = 89;

    /// <summary>
    /// The coach's players to give so that the other club lets the wanted ones go: those already offered, then one or two more.
    /// Nothing when there is no such offer.
    /// </summary>
    public static List<BasketballPlayer>? MakeItWork(
        SeasonConfig? seasonConfig,
        BasketballTeam coachTeam,
        BasketballTeam secondTeam,
        IReadOnlyList<BasketballPlayer> listOfferedPlayers,
        IReadOnlyList<BasketballPlayer> listWantedPlayers,
        IReadOnlyCollection<string>? secondTeamTradeBlock) =>
        new OfferCompletion(seasonConfig, coachTeam, secondTeam, listOfferedPlayers, listWantedPlayers, secondTeamTradeBlock).Search();

    /// <summary>Why nobody can be found for the player. Nothing when a search makes sense.</summary>
    public static TradeAnswer.Explanation? GetSearchRefusal(BasketballPlayer playerForSearch, Season season) => playerForSearch switch
    {
        _ when !Trader.IsContractFair(playerForSearch) => new("trade_trade_around_contract_not_fair", playerForSearch.name),
        { currentContract.IsRestrictedByFa: true } => ExplainFreeAgentContract(season),
        { currentContract.IsScrubContract: true } => new("trade_scrub_error"),
        { currentContract.isInternational: true } => new("scouting_trade_error"),
        _ when playerForSearch.IsInjured() => new("trade_injured", playerForSearch.name),
        _ => null,
    };

    /// <summary>The players of other teams that the given player alone could bring, at most the wished number of the best.</summary>
    public static Task<List<BasketballPlayer>> TradeAroundGivenPlayer(
        SeasonConfig? seasonConfig, BasketballTeam coachTeam, BasketballPlayer playerForSearch, BasketballSeason season, int maxResults) =>
        Task.Run(() =>
        {
            List<BasketballPlayer> found = FindPlayersAround(seasonConfig, coachTeam, playerForSearch, season);
            return found.Count <= maxResults ? found : [.. found.OrderByDescending(player => player.GetPlayerRating()).Take(maxResults)];
        });

    /// <summary>The lowest-rated of the candidates for whom alone the other club lets the wanted player go. Nothing when there is none.</summary>
    internal static BasketballPlayer? FindLeastReturn(
        SeasonConfig? seasonConfig, IEnumerable<BasketballPlayer> candidates, BasketballTeam club, BasketballTeam other, BasketballPlayer wanted) =>
        !ClubTrader.CanBeTraded(wanted) ? null : candidates.Where(ClubTrader.CanBeTraded).OrderBy(candidate => candidate.GetPlayerRating()).FirstOrDefault(candidate =>
            IsAccepted(seasonConfig, [candidate], [wanted], null) && IsTradeAcceptableWithMoneyAndRoster(other, club, [candidate], [wanted]));

    /// <summary>Who has signed as a free agent stays until the night on which all such contracts are released, once a season.</summary>
    internal static TradeAnswer.Explanation ExplainFreeAgentContract(Season season) =>
        season.currentDay > DayClosing.FreeAgentsTradableDay && !season.isOffseason
            ? new("trade_fa_contract_late")
            : new("trade_fa_contract_error", DayClosing.FreeAgentsTradableDay + 2);

    /// <summary>Whether the other club would agree, picks left aside.</summary>
    internal static bool IsAccepted(
        SeasonConfig? seasonConfig,
        IReadOnlyList<BasketballPlayer> offered,
        IReadOnlyList<BasketballPlayer> wanted,
        IReadOnlyCollection<string>? tradeBlock) =>
        Trader.IsTradeAcceptableForSecondTeam(seasonConfig, offered, wanted, tradeBlock, null, null, UnknownDraftOrder, UnknownDraftOrder) < 1;

    private static List<BasketballPlayer> FindPlayersAround(
        SeasonConfig? seasonConfig, BasketballTeam coachTeam, BasketballPlayer offered, BasketballSeason season)
    {
        List<BasketballPlayer> found = [];
        int offeredRating = offered.GetPlayerRating();
        int offeredValue = Trader.GetCoachPlayerTradeRating(offered, seasonConfig);
        foreach (BasketballTeam team in season.ListTeams.Where(team => team.id != coachTeam.id))
        {
            found.AddRange(team.ListPlayers.Where(player =>
                player.currentContract is not null
                && ClubTrader.CanBeTraded(player)
                && IsWithinReach(player)
                && IsAccepted(seasonConfig, [offered], [player], null)
                && IsTradeAcceptableWithMoneyAndRoster(coachTeam, team, [player], [offered])));
        }

        return found;

        bool IsWithinReach(BasketballPlayer player)
        {
            int rating = player.GetPlayerRating();
            return rating <= BestRatingFoundAround
                && (Trader.GetPlayerTradeRating(player, false, seasonConfig) < offeredValue || rating < Math.Min(offeredRating, MAX_RATING_FOR_TRADE));
        }
    }
}
