namespace Vexa.Game.Sports;

/// <summary>How a player judges contract offers, signs one, and sees it run out.</summary>
public abstract partial class SportsPlayer
{
    private const int MaxTradePrice = 40;
    private const int OfferForLife = 10;

    /// <summary>What a player without a contract wants to hear: more than the best offer that he has, if there is one.</summary>
    public double GetAskedPrice() => MinAskedPriceForContract > 0 ? MinAskedPriceForContract : GetPlayerPriceForTrade();

    /// <summary>What he asks for in contract talks, and what a trade values him at.</summary>
    public int GetPlayerPriceForTrade()
    {
        int price = GetPlayerPrice();
        double asked = PlayerLevel == PlayerLevelAllStar ? price * 1.2 : price;
        return Math.Min(asked.TruncateToInt(), MaxTradePrice);
    }

    /// <summary>He may be offered an extension. A rookie's first contract lasts through the season after his draft, and he listens from the first day.</summary>
    public bool IsContractSoonExpiring() => NextContract is null && CurrentContract is { RemainingDuration: 1 };

    /// <summary>Without an extension he is gone before the next season.</summary>
    public bool LeavesInSummer() => IsContractSoonExpiring() && CurrentContract is { IsMinorTeam: false };

    /// <summary>A legend goes home with his contract, unless the coach extends it: in ten years, nobody else would be among the league's best. Students stay.</summary>
    public bool EndsComeback() => IsLegendary() && LeavesInSummer() && !Career.Mode.IsCollege;

    public double GetNextYearMoneyContract() =>
        CurrentContract is { RemainingDuration: 1, IsMinorTeam: false } ? NextContract?.Money ?? 0 : CurrentContract?.Money ?? 0;

    public int GetYearsWantedForContract() => Age switch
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
        foreach (SportsContract offer in ListOfferedContract)
        {
            if (offer.TeamId == teamId)
            {
                return offer;
            }
        }

        return null;
    }

    /// <summary>Rolls whether he takes this offer, by its money, its length, the team's fans and the career's difficulty.</summary>
    public bool EvaluateContractOffer(SportsContract contract, bool isFreeAgent, bool isOffseason, SeasonConfig seasonConfig)
    {
        if (contract.Money == 0)
        {
            return false;
        }

        bool isHard = seasonConfig.IsHardMode || seasonConfig.IsExtremeMode;
        int askedPrice = GetPlayerPriceForTrade();
        double greed = contract.IsExtension ? Math.Max(Greediness, 1) : Greediness;
        double reluctance = askedPrice * 25 / contract.Money * greed;
        if (contract.Duration != OfferForLife && !CareerMode.Of(seasonConfig).IsCollege)
        {
            reluctance += 24 * Math.Abs(GetYearsWantedForContract() - contract.Duration);
        }

        if (contract.IsExtension && !isHard)
        {
            reluctance *= RandomExtension.NextDouble(1.0, 1.1);
        }

        int appeal = contract.IsExtension ? FanBase.AppealOfHome : FanBase.GetAppeal(contract.FanFactor);
        int chance = (100 - reluctance + appeal).TruncateToInt();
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

        if (contract.Money < 0.6 * askedPrice)
        {
            chance -= isHard ? 100 : 50;
        }

        return RandomExtension.NextInt(0, 100) < Math.Clamp(chance, 0, 100);
    }

    /// <summary>The offer he signs, or nothing. Offers at his asking price need no roll; of several he takes the dearest.</summary>
    public SportsContract? EvaluateListOffers(bool isFreeAgent, bool isOffseason, SeasonConfig seasonConfig)
    {
        SportsContract? chosen = null;
        foreach (SportsContract offer in ListOfferedContract)
        {
            if (offer.Money > 0 && offer.Money >= GetPlayerPriceForTrade())
            {
                if (chosen is null || chosen.Money <= offer.Money)
                {
                    chosen = offer;
                }
            }
            else if (chosen is not null)
            {
                if (offer.Money > chosen.Money)
                {
                    chosen = offer;
                }
            }
            else if (EvaluateContractOffer(offer, isFreeAgent, isOffseason, seasonConfig))
            {
                chosen = offer;
            }
        }

        if (chosen is null && ListOfferedContract.Count >= 2 && !ListOfferedContract[0].IsExtension)
        {
            MinAskedPriceForContract = Math.Floor(Greediness * GetPlayerPriceForTrade());
        }

        return chosen;
    }

    public void AcceptContract(SportsContract contract, bool isFreeAgent)
    {
        ListOfferedContract.Clear();
        if (contract.IsExtension)
        {
            NextContract = contract;
        }
        else
        {
            contract.IsRestrictedByFa = isFreeAgent;
            CurrentContract = contract;
            NextContract = null;
        }

        MinAskedPriceForContract = 0;
        ChangeMorale(Morale + 25);
    }

    /// <summary>A season passes on the contract. A minor-team contract does not count down, but loses its mark.</summary>
    public void AddOneYearToContract()
    {
        if (CurrentContract is not null)
        {
            CurrentContract.IsRestrictedByFa = false;
            if (CurrentContract.IsMinorTeam)
            {
                CurrentContract.IsMinorTeam = false;
                return;
            }

            CurrentContract.CountDown();
            if (CurrentContract.RemainingDuration != 0)
            {
                return;
            }
        }

        CurrentContract = NextContract;
        NextContract = null;
        if (CurrentContract is not null)
        {
            CurrentContract.IsExtension = false;
        }
    }
}
