namespace Vexa.Game.League;

/// <summary>Searches what the coach must add to his offer for the players that he wants, so that both clubs can pay for it.</summary>
internal sealed class OfferCompletion(
    SeasonConfig? seasonConfig,
    BasketballTeam coachTeam,
    BasketballTeam secondTeam,
    IReadOnlyList<BasketballPlayer> offered,
    IReadOnlyList<BasketballPlayer> wanted,
    IReadOnlyCollection<string>? tradeBlock)
{
    /// <summary>The whole offer, or nothing when none that he can make is accepted.</summary>
    public List<BasketballPlayer>? Search()
    {
        if (wanted.Count == 0)
        {
            return null;
        }

        int bestWanted = wanted.Max(player => player.GetPlayerRating());
        List<BasketballPlayer> cheapestFirst =
            [.. coachTeam.ListPlayers.Where(player => ClubTrader.CanBeTraded(player) && !offered.Contains(player)).OrderBy(player => player.GetPlayerRating())];
        return bestWanted switch
        {
            >= BasketballTrader.MAX_RATING_FOR_MAKE_IT_WORK_TRADE => null,
            > BasketballTrader.MAX_RATING_FOR_TRADE => AddOneOrBestAndOne(cheapestFirst),
            _ => AddBetterAndOne(cheapestFirst, bestWanted),
        };
    }

    /// <summary>The other club counts values for a star: one player may do, else it takes the coach's best and somebody beside him.</summary>
    private List<BasketballPlayer>? AddOneOrBestAndOne(List<BasketballPlayer> candidates)
    {
        int missing = wanted.Sum(player => Trader.GetPlayerTradeRating(player, tradeBlock?.Contains(player.id) == true, seasonConfig))
            - offered.Sum(GetValue);
        return FindFirst(candidates.Where(player => GetValue(player) > missing), player => [player])
            ?? (candidates.MaxBy(player => player.GetPlayerRating()) is { } best
                ? FindFirst(candidates.Where(player => player != best && GetValue(player) > missing - best.GetPlayerRating()), second => [best, second])
                : null);
    }

    /// <summary>For its other players the club wants a better one, and somebody beside him if several leave.</summary>
    private List<BasketballPlayer>? AddBetterAndOne(List<BasketballPlayer> candidates, int bestWanted)
    {
        int missing = wanted.Sum(player => player.GetPlayerRating()) - offered.Sum(player => player.GetPlayerRating());
        List<BasketballPlayer> better = candidates.FindAll(player => player.GetPlayerRating() > bestWanted);
        return FindFirst(better, player => [player])
            ?? better.Select(first => FindFirst(
                    candidates.Where(player => player != first && player.GetPlayerRating() > missing - first.GetPlayerRating()), second => [first, second]))
                .FirstOrDefault(offer => offer is not null);
    }

    /// <summary>The first of the players with whom the offer is accepted.</summary>
    private List<BasketballPlayer>? FindFirst(IEnumerable<BasketballPlayer> players, Func<BasketballPlayer, List<BasketballPlayer>> add) => players
        .Select(player => (List<BasketballPlayer>)[.. offered, .. add(player)])
        .FirstOrDefault(offer => offer.Count <= TradeTalks.MAX_PLAYERS_IN_TRADE
            && BasketballTrader.IsAccepted(seasonConfig, offer, wanted, tradeBlock)
            && BasketballTrader.IsTradeAcceptableWithMoneyAndRoster(coachTeam, secondTeam, wanted, offer));

    private int GetValue(BasketballPlayer player) => Trader.GetCoachPlayerTradeRating(player, seasonConfig);
}
