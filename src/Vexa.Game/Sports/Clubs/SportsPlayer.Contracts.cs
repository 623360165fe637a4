namespace Vexa.Game.Sports;

/// <summary>How a player judges contract offers, signs one, and sees it run out.</summary>
public abstract partial class SportsPlayer
{
    private const int MaxTradePrice = 40;
    private const int OfferForLife = 10;

    /// <summary>What a player without a contract wants to hear: more than the best offer that he has, if there is one.</summary>
    public double GetAskedPrice() => minAskedPriceForContract > 0 ? minAskedPriceForContract : GetPlayerPriceForTrade();

    /// <summary>What he asks for in contract talks, and what a trade values him at.</summary>
    public int GetPlayerPriceForTrade()
    {
        int price = GetPlayerPrice();
        double asked = playerLevel == PLAYER_LEVEL_ALL_STAR ? price * 1.2 : price;
        return Math.Min(asked.TruncateToInt(), MaxTradePrice);
    }

    /// <summary>He may be offered an extension. A rookie's first contract lasts through the season after his draft, and he listens from the first day.</summary>
    public bool IsContractSoonExpiring() => nextContract is null && currentContract is { remainingDuration: 1 };

    /// <summary>Without an extension he is gone before the next season.</summary>
    public bool LeavesInSummer() => IsContractSoonExpiring() && currentContract is { isMinorTeam: false };

    public double GetNextYearMoneyContract() =>
        currentContract is { remainingDuration: 1, isMinorTeam: false } ? nextContract?.money ?? 0 : currentContract?.money ?? 0;

    public int GetYearsWantedForContract() => age switch
    {
        <= 25 => 1,
        <= 28 => 2,
        <= 30 => 3,
        <= 32 => 4,
        <= 36 => 5,
        _ => 1,
    };

    public bool HasAlreadyReceivedOfferFromTeam(string? teamId) => GetContractOfferedByTeam(teamId) is not null;

    public SportsContract? GetContractOfferedByTeam(string? teamId)
    {
        foreach (SportsContract offer in listOfferedContract)
        {
            if (offer.teamId == teamId)
            {
                return offer;
            }
        }

        return null;
    }

    /// <summary>Rolls whether he takes this offer, by its money, its length, the team's fans and the career's difficulty.</summary>
    public bool EvaluateContractOffer(SportsContract contract, bool isFreeAgent, bool isOffseason, SeasonConfig seasonConfig)
    {
        if (contract.money == 0)
        {
            return false;
        }

        bool isHard = seasonConfig.IsHardMode || seasonConfig.IsExtremeMode;
        int askedPrice = GetPlayerPriceForTrade();
        double greed = contract.isExtension ? Math.Max(greediness, 1) : greediness;
        double reluctance = askedPrice * 25 / contract.money * greed;
        if (contract.duration != OfferForLife && !CareerMode.Of(seasonConfig).IsCollege)
        {
            reluctance += 24 * Math.Abs(GetYearsWantedForContract() - contract.duration);
        }

        if (contract.isExtension && !isHard)
        {
            reluctance *= RandomExtension.NextDouble(1.0, 1.1);
        }

        int chance = (100 - reluctance + FanBase.GetAppeal(contract.fanFactor)).TruncateToInt();
        if (isFreeAgent && !isOffseason && !isHard)
        {
            chance += 5;
        }

        if (isHard)
        {
            chance -= 35;
        }
        else if (seasonConfig.Difficulty == SeasonConfig.SeasonDifficulty.Intermediate)
        {
            chance -= 15;
        }

        if (contract.money < 0.6 * askedPrice)
        {
            chance -= isHard ? 100 : 50;
        }

        return RandomExtension.NextInt(0, 100) < Math.Clamp(chance, 0, 100);
    }

    /// <summary>The offer he signs, or nothing. Offers at his asking price need no roll; of several he takes the dearest.</summary>
    public SportsContract? EvaluateListOffers(bool isFreeAgent, bool isOffseason, SeasonConfig seasonConfig)
    {
        SportsContract? chosen = null;
        foreach (SportsContract offer in listOfferedContract)
        {
            if (offer.money > 0 && offer.money >= GetPlayerPriceForTrade())
            {
                if (chosen is null || chosen.money <= offer.money)
                {
                    chosen = offer;
                }
            }
            else if (chosen is not null)
            {
                if (offer.money > chosen.money)
                {
                    chosen = offer;
                }
            }
            else if (EvaluateContractOffer(offer, isFreeAgent, isOffseason, seasonConfig))
            {
                chosen = offer;
            }
        }

        if (chosen is null && listOfferedContract.Count >= 2 && !listOfferedContract[0].isExtension)
        {
            minAskedPriceForContract = Math.Floor(greediness * GetPlayerPriceForTrade());
        }

        return chosen;
    }

    public void AcceptContract(SportsContract contract, bool isFreeAgent)
    {
        listOfferedContract.Clear();
        if (contract.isExtension)
        {
            nextContract = contract;
        }
        else
        {
            contract.IsRestrictedByFa = isFreeAgent;
            currentContract = contract;
            nextContract = null;
        }

        minAskedPriceForContract = 0;
        ChangeMorale(morale + 25);
    }

    /// <summary>A season passes on the contract. A minor-team contract does not count down, but loses its mark.</summary>
    public void AddOneYearToContract()
    {
        if (currentContract is not null)
        {
            currentContract.IsRestrictedByFa = false;
            if (currentContract.isMinorTeam)
            {
                currentContract.isMinorTeam = false;
                return;
            }

            currentContract.CountDown();
            if (currentContract.remainingDuration != 0)
            {
                return;
            }
        }

        currentContract = nextContract;
        nextContract = null;
        if (currentContract is not null)
        {
            currentContract.isExtension = false;
        }
    }
}
