namespace Vexa.Game.League;

/// <summary>
/// The coach composes one contract offer for a player. The player answers on a later day. Texts that explain something are answered as keys.
/// </summary>
public sealed class ContractTalks
{
    public const double Step = 0.1;

    /// <summary>An assistant who knows less doesn't ask what a player is worth.</summary>
    public const int SkillToJudgeWorth = 51;

    /// <summary>An unhappier player doesn't talk about staying.</summary>
    public const int LeastMorale = 25;

    /// <summary>From here on he still talks to the coach after he has refused and the team has lost.</summary>
    private const int MoraleToHaggle = LeastMorale + BasketballPlayer.MostMoralePerLoss - ContractMarket.RefusedExtensionMorale;

    private const double LeastMoney = 0.5;
    private const double MostMoney = 100;
    private const double LeastOffer = 1;
    private const int MostYears = 5;
    private const int YearsForLife = 10;
    private const int LevelOfLoyalty = 3;

    private const int OldAge = 36;
    private const int LongForOldAge = 3;
    private const double BigContract = 35;
    private const int SkillToJudgeTalent = 41;
    private const int PoorRating = 76;
    private const int AgeOfDecline = 27;

    /// <summary>In millions, about what the market pays.</summary>
    private const double FairMoneyPerWin = 4;

    private readonly BasketballSeason season;
    private readonly BasketballTeam coachTeam;
    private readonly BasketballPlayer player;
    private readonly bool isOwnPlayer;
    private bool isSent;

    /// <param name="season">The season.</param>
    /// <param name="coachTeam">The coach's team.</param>
    /// <param name="holder">The team that holds the player.</param>
    /// <param name="player">The player.</param>
    public ContractTalks(BasketballSeason season, BasketballTeam coachTeam, BasketballTeam holder, BasketballPlayer player)
    {
        (this.season, this.coachTeam, this.player) = (season, coachTeam, player);
        isOwnPlayer = holder.Id == coachTeam.Id;
        IsExtension = isOwnPlayer && player.CurrentContract is { IsInternational: false };
        Money = IsExtension || IsInternational ? player.GetPlayerPriceForTrade() : player.GetAskedPrice();
        Years = season.Mode.IsCollege ? Math.Max(1, BasketballPlayer.CollegeMaxAge - player.Age) : player.GetYearsWantedForContract();
    }

    public bool IsExtension { get; }

    public bool IsInternational => player.CurrentContract?.IsInternational == true;

    /// <summary>A year, in millions; in college in thousands.</summary>
    public double Money { get; private set; }

    public int Years { get; private set; }

    /// <summary>Only a favourite who has come far signs for the rest of his career.</summary>
    public bool CanSignForLife =>
        PlayerGoalsEngine.GetInstance().GetFavoritePlayerId() == player.Id && PlayerGoalsEngine.GetInstance().GetPlayerCurrentLevel(player) > LevelOfLoyalty;

    /// <summary>A player under a foreign contract settles its length himself, and in college everybody stays to the end.</summary>
    public bool CanChangeYears => !IsInternational && !season.Mode.IsCollege;

    public bool IsAffordable => GetRemainingMoney() >= Money;

    /// <summary>What he would sign at any time.</summary>
    public (int Money, int Years) Demand => (player.GetPlayerPriceForTrade(), player.GetYearsWantedForContract());

    /// <summary>Late in a season he only listens when he gets all that he wants.</summary>
    public bool IsHeard => IsOkayToNegotiate() || (Money >= Demand.Money && Years == Demand.Years);

    /// <summary>He has a contract, and doesn't want to hear of another one.</summary>
    public bool IsTooUnhappy => isOwnPlayer && player.CurrentContract is not null && player.Morale < LeastMorale;

    /// <summary>What there is to say about that. In the minor team no win cheers him up.</summary>
    public string ReasonOfSilence => coachTeam.HasPlayer(player) ? "contract_offer_low_morale" : "contract_offer_low_morale_minor_team";

    /// <summary>How many wins in a row make an unhappy player listen again.</summary>
    public int WinsUntilTalks => (Math.Max(0, LeastMorale - player.Morale) + BasketballPlayer.MoralePerResult - 1) / BasketballPlayer.MoralePerResult;

    /// <summary>Why no offer can be made to him at all.</summary>
    public string? GetRefusal()
    {
        if (BasketballDataContainer.Instance.GetCurrentGame() is not null)
        {
            return "contract_offer_game_error";
        }

        if (player.HasAlreadyReceivedOfferFromTeam(coachTeam.Id))
        {
            return "contract_offer_already_sent";
        }

        if (!season.Mode.LeadsTeam)
        {
            return "my_player_feature_locked";
        }

        if (!isOwnPlayer || player.CurrentContract is null)
        {
            return null;
        }

        if (IsTooUnhappy)
        {
            return ReasonOfSilence;
        }

        if (IsInternational)
        {
            return season is { IsOffseason: true, OffseasonDay: < GameConsts.OffseasonFreeAgencyDay } ? "contract_offer_international_too_soon" : null;
        }

        return player.IsContractSoonExpiring() ? null : "contract_offer_under_contract";
    }

    /// <summary>
    /// What the budget leaves for extensions, which begin next season, or for new players, who are paid at once. Pending offers count where they cost something.
    /// </summary>
    public static double GetRemainingMoney(BasketballSeason season, BasketballTeam coachTeam, bool isForExtensions)
    {
        double budget = isForExtensions ? coachTeam.MoneyForExtension : coachTeam.MoneyForFreeAgents;
        List<BasketballPlayer> minorTeam = DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()?.ListPlayers ?? [];
        double pending = coachTeam.ListPlayers.Concat(minorTeam).Concat(season.GetFreeAgentsTeam().ListPlayers)
            .Select(player => player.GetContractOfferedByTeam(coachTeam.Id)).OfType<SportsContract>()
            .Where(offer => isForExtensions ? offer.IsExtension || offer.Duration > 1 : !offer.IsExtension)
            .Sum(offer => offer.Money);
        return Math.Round(budget - pending, 2);
    }

    /// <summary>What is left for this kind of offer.</summary>
    public double GetRemainingMoney() => GetRemainingMoney(season, coachTeam, IsExtension);

    public void Propose(double money, int years)
    {
        Money = money > 0 ? money : Money;
        Years = years > 0 ? years : Years;
    }

    public void ChangeMoney(double difference) => Money = Math.Round(Math.Clamp(Money + difference, LeastMoney, MostMoney), 2);

    public void ChangeYears(int difference)
    {
        if (CanChangeYears)
        {
            Years = Math.Clamp(Years + difference, 1, difference > 0 ? MostYears : YearsForLife);
        }
    }

    public void OfferForLife() => Years = YearsForLife;

    /// <summary>What the leading assistant thinks of the offer.</summary>
    public string GetAdvice(MinorCoach leader)
    {
        int skill = player.IsGuard() ? leader.GuardsBonus : leader.ForwardsBonus;
        return this switch
        {
            _ when player.Age >= OldAge && Years >= LongForOldAge => "contract_assistant_advice_age",
            _ when Money > BigContract => "contract_assistant_advice_big_contract",
            _ when skill >= SkillToJudgeTalent && player.GetPlayerRating() <= PoorRating => "contract_assistant_advice_bad_player",
            _ when IsExtension && player.Morale >= MoraleToHaggle && IsOkayToNegotiate() && Money >= Demand.Money && Money > 1 && Years == Demand.Years =>
                "contract_assistant_advice_negotiate",
            _ when skill >= SkillToJudgeWorth && player.Age > AgeOfDecline && IsOverpaid() => "contract_assistant_advice_war",

            // Nobody knows yet how good a rookie is.
            _ when player.PlayerLevel == SportsPlayer.PlayerLevelRookie => "contract_assistant_advice_none",
            _ => CountBetterPlayers() switch
            {
                0 => "contract_assistant_advice_best",
                1 => "contract_assistant_advice_none",
                _ => "contract_assistant_advice_seat",
            },
        };
    }

    /// <summary>Why the offer can't be sent as it stands.</summary>
    public string? GetOfferRefusal() => Money < LeastOffer ? "contract_offer_money_error" : null;

    /// <summary>Answers whether the offer went out; it goes out once.</summary>
    public bool Send()
    {
        if (isSent || GetOfferRefusal() is not null || !IsAffordable || !IsHeard)
        {
            return false;
        }

        isSent = true;
        player.ListOfferedContract.Add(IsExtension
            ? new SportsContract(Years, Money, true, false) { TeamId = coachTeam.Id }
            : new SportsContract(Years, Money, false, false, coachTeam.Id, coachTeam.Popularity));
        BasketballDataContainer.Instance.SaveSeason(false);
        DataContainer.Instance.SaveMinorTeam();
        return true;
    }

    private bool IsOkayToNegotiate() => !IsExtension || season.IsPreseason || season.CurrentDay <= season.DaysInSeason / 2 - 5;

    /// <summary>Those of the coach's who play his position.</summary>
    private int CountBetterPlayers() => coachTeam.ListPlayers.Count(other =>
        other.Position == player.Position && other.PlayerLevel != SportsPlayer.PlayerLevelRookie && other.GetPlayerRating() > player.GetPlayerRating());

    private bool IsOverpaid() =>
        new CareerOutlook(player).IsKnown && Money * Years > FairMoneyPerWin * Enumerable.Range(player.Age, Years).Sum(player.GetWarForAge);
}
