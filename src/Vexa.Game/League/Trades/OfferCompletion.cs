namespace Vexa.Game.League;

/// <summary>Searches what the coach must add to his offer for the players that he wants.</summary>
internal sealed class OfferCompletion(
    SeasonConfig? seasonConfig,
    IReadOnlyList<BasketballPlayer> offered,
    IReadOnlyList<BasketballPlayer> wanted,
    IReadOnlyCollection<string>? tradeBlock)
{
    /// <summary>The whole offer, or nothing when none that he can make is accepted.</summary>
    public List<BasketballPlayer>? Search(BasketballTeam coachTeam)
    {
        if (wanted.Count == 0)
        {
            return null;
        }

        int bestWanted = wanted.Max(player => player.GetPlayerRating());
        List<BasketballPlayer> cheapestFirst =
            [.. coachTeam.ListPlayers.Where(player => BasketballTrader.CanBeTraded(player) && !offered.Contains(player)).OrderBy(player => player.GetPlayerRating())];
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
        if (candidates.Find(player => GetValue(player) > missing) is { } enough && CompleteWith(enough) is { } cheapOffer)
        {
            return cheapOffer;
        }

        if (candidates.MaxBy(player => player.GetPlayerRating()) is not { } best)
        {
            return null;
        }

        missing -= best.GetPlayerRating();
        return candidates.Where(player => player != best && GetValue(player) > missing)
            .Select(second => CompleteWith(best, second))
            .FirstOrDefault(offer => offer is not null);
    }

    /// <summary>For its other players the club wants a better one, and somebody beside him if several leave.</summary>
    private List<BasketballPlayer>? AddBetterAndOne(List<BasketballPlayer> candidates, int bestWanted)
    {
        if (candidates.Find(player => player.GetPlayerRating() > bestWanted) is not { } better)
        {
            return null;
        }

        if (CompleteWith(better) is { } offer)
        {
            return offer;
        }

        int missing = wanted.Sum(player => player.GetPlayerRating()) - offered.Append(better).Sum(player => player.GetPlayerRating());
        return candidates.Find(player => player != better && player.GetPlayerRating() > missing) is { } second ? CompleteWith(better, second) : null;
    }

    private List<BasketballPlayer>? CompleteWith(params ReadOnlySpan<BasketballPlayer> added)
    {
        List<BasketballPlayer> offer = [.. offered, .. added];
        return offer.Count <= TradeTalks.MAX_PLAYERS_IN_TRADE && BasketballTrader.IsAccepted(seasonConfig, offer, wanted, tradeBlock) ? offer : null;
    }

    private int GetValue(BasketballPlayer player) => Trader.GetCoachPlayerTradeRating(player, seasonConfig);
}
