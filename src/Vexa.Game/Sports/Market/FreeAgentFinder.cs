/*
 * One computer-led club makes its offers for an evening here. SearchForPotentialFreeAgents walks
 * the club's needs from the greatest down, and GetPlayerForOffer sets a budget for each, picks the
 * best player within it and prices the offer. An offer is only added to the player's list: nobody
 * signs here and the club's own money stays untouched. ContractMarket compares it with the club's
 * money again when the player answers.
 */
namespace Vexa.Game.Sports;

/// <summary>How a computer-led club shops among the free agents: it makes offers for its greatest needs; the players decide later.</summary>
public static class FreeAgentFinder
{
    private const int MaxOffers = 3;
    private const double MaxOffer = 40;
    private const double RestrictiveLimit = 32;
    private const double VeryRestrictiveLimit = 24;
    private const int CareerEndAgeInCollege = 22;

    public static void SearchForPotentialFreeAgents<T>(SportsTeam team, List<T> listPlayers, int offseasonDay, SeasonConfig seasonConfig)
        where T : SportsPlayer
    {
        double money = team.MoneyForFreeAgents;
        if (money <= 0)
        {
            return;
        }

        int offers = 0;
        bool canGoWithMaxBudget = offseasonDay > GameConsts.OffseasonDayBeforeMaxBudget;
        foreach ((string Position, double Need) need in team.ListTeamNeeds.OrderByDescending(need => need.Need))
        {
            // The needs are sorted, so after the first one that is zero or less no other can
            // matter.
            if (need.Need <= 0 || offers == MaxOffers)
            {
                break;
            }

            List<T> candidates = listPlayers.FindAll(player => player.IsPlayingAtPosition(need.Position));
            // The pattern matches only when there is an offer. A need that brings none doesn't
            // count towards the limit.
            if (GetPlayerForOffer(team, candidates, need, money, canGoWithMaxBudget, seasonConfig) is var (player, contract))
            {
                player.ListOfferedContract.Add(contract);
                // The money is set aside as if the player had accepted, so the club's offers of
                // one evening never add up to more than it has.
                money -= contract.Money;
                offers++;
            }
        }
    }

    /// <summary>The best player the club can afford for one need, and what it offers him; nothing when it makes no offer.</summary>
    public static (T player, SportsContract contract)? GetPlayerForOffer<T>(
        SportsTeam team, List<T> listPlayers, (string position, double weight) need, double money, bool canGoWithMaxBudget, SeasonConfig seasonConfig)
        where T : SportsPlayer
    {
        double budget = GetPositionBudget(team, need.weight, money, canGoWithMaxBudget);
        if (budget <= 0)
        {
            return null;
        }

        // The limits of restrictive clubs ignore the money in hand, so the last condition matters
        // for them: with 20 left and a limit of 24, a price of 23 passes and one of 24 doesn't.
        T? player = listPlayers
            .Where(candidate => budget > candidate.GetPlayerPriceForTrade()
                && budget > candidate.MinAskedPriceForContract
                && money * 1.2 > candidate.GetPlayerPriceForTrade())
            .MaxBy(candidate => candidate.GetPlayerRating());
        // If the best candidate already holds an offer from this club, perhaps for another
        // position he plays, the need goes without one; the second best isn't tried.
        if (player is null || player.HasAlreadyReceivedOfferFromTeam(team.Id))
        {
            return null;
        }

        double offer = GetOfferedMoney(team, player, need.weight, budget);
        if (offer > money)
        {
            return null;
        }

        return (player, new SportsContract(GetOfferedYears(team, player, seasonConfig), offer, false, false, team.Id, team.Popularity));
    }

    /// <summary>
    /// Other clubs spend a share of their money that grows with the need, from a fifth up to all of
    /// it. With 50 in hand, a need of 1.5 gives 25 and one of 1.1 gives 10. Rounding down can leave
    /// 0, which means no offer.
    /// </summary>
    private static double GetPositionBudget(SportsTeam team, double need, double money, bool canGoWithMaxBudget) => team.EconomyStrategy switch
    {
        SportsTeam.EconomyStrategyVeryRestrictive => VeryRestrictiveLimit,
        SportsTeam.EconomyStrategyRestrictive => RestrictiveLimit,
        _ => canGoWithMaxBudget ? money : Math.Floor(money * Math.Min(1, Math.Max(0.2, need - 1))),
    };

    private static double GetOfferedMoney(SportsTeam team, SportsPlayer player, double need, double budget)
    {
        double eagerness = need switch
        {
            > 1.5 and < 2.0 => 0.9,
            >= 2.1 => 1.2,
            _ => 1.0,
        };
        if (player.MinAskedPriceForContract > 0)
        {
            eagerness = eagerness < 1 ? 1.0 : 1.1;
        }

        double value = Math.Min(player.GetPlayerPriceForTrade(), eagerness * budget);
        // A player who has named a price is outbid by 1 and a whole fifth of his value: asked 25
        // and worth 22.5, he gets 25 + 1 + 4 = 30. Without a named price the value itself usually
        // wins.
        double raised = player.MinAskedPriceForContract + 1 + Math.Abs(value.TruncateToInt() / 5);
        double offer = Math.Min(MaxOffer, Math.Max(raised, value));
        // The raise can go beyond the club's limit and is cut back: 27 becomes 24 for a very
        // restrictive club. That still beats the named price, which had to be below the budget.
        return team.EconomyStrategy switch
        {
            SportsTeam.EconomyStrategyVeryRestrictive => Math.Min(offer, VeryRestrictiveLimit),
            SportsTeam.EconomyStrategyRestrictive => Math.Min(offer, RestrictiveLimit),
            _ => offer,
        };
    }

    private static int GetOfferedYears(SportsTeam team, SportsPlayer player, SeasonConfig seasonConfig)
    {
        if (CareerMode.Of(seasonConfig).IsCollege)
        {
            // The contract lasts until he is 22, whatever he wants himself: a player of 19 gets 3
            // years.
            return CareerEndAgeInCollege - player.Age;
        }

        int years = player.GetYearsWantedForContract();
        bool isCareful = team.EconomyStrategy == SportsTeam.EconomyStrategyVeryRestrictive || team.EconomyIsRebuilding;
        return isCareful ? Math.Min(3, years) : years;
    }
}
