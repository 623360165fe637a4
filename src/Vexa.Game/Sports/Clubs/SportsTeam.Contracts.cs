namespace Vexa.Game.Sports;

/// <summary>The payroll, and the contracts that the team offers.</summary>
public abstract partial class SportsTeam
{
    private const double DearestStartingContract = 25;
    private const double RestrictiveOffer = 32;
    private const double VeryRestrictiveOffer = 24;
    private const double NegotiatedShare = 0.8;
    private const int LongestContractWhileRebuilding = 3;
    private const float ExpiringContractMessageChance = 0.1f;
    private const int ExpiringContractMorale = -16;

    /// <summary>The coach's team also pays its minor team.</summary>
    public double CurrentPayroll
    {
        get
        {
            double payroll = GetOwnMinorTeam()?.GetCurrentPayroll() ?? 0;
            IReadOnlyList<SportsPlayer> players = Players;
            for (int i = 0; i < players.Count; i++)
            {
                payroll += players[i].CurrentContract?.Money ?? 0;
            }

            return payroll;
        }
    }

    public double NextYearPayroll
    {
        get
        {
            double payroll = GetOwnMinorTeam()?.GetNextYearPayroll() ?? 0;
            IReadOnlyList<SportsPlayer> players = Players;
            for (int i = 0; i < players.Count; i++)
            {
                payroll += players[i].GetNextYearMoneyContract();
            }

            return payroll;
        }
    }

    /// <summary>Everybody whom the club pays: the coach's also has a minor team.</summary>
    public List<SportsPlayer> GetListAllPlayersWithMinorTeam() => [.. Players, .. GetOwnMinorTeam()?.GetListPlayers<SportsPlayer>() ?? []];

    /// <summary>Without an extension they are gone before the next season.</summary>
    public List<SportsPlayer> ListLeavingPlayers() =>
        GetListAllPlayersWithMinorTeam().FindAll(player => player.LeavesInSummer() && (HasPlayer(player) || GetOwnMinorTeam()?.Keeps(player) != true));

    /// <summary>What next season will cost on top of the payroll when everybody signs the extension that he has been offered.</summary>
    /// <param name="leaving">They take theirs along.</param>
    public double GetPromisedExtensions(IReadOnlyList<SportsPlayer> leaving) => GetListAllPlayersWithMinorTeam()
        .Sum(player => player.GetContractOfferedByTeam(Id) is { IsExtension: true } offer && !leaving.Contains(player) ? offer.Money : 0);

    /// <summary>A computer-led club wants to keep everybody rated higher.</summary>
    protected virtual int WorthyOfExtensionAbove => 84;

    /// <summary>At most so much of next year's free money goes to one player, unless he is the best.</summary>
    protected virtual double ExtensionShareOfBudget => 0.15;

    public double GetMoneyForFreeAgents() => MoneyForFreeAgents;

    public virtual bool IsPlayerWorthyOfExtension(SportsPlayer player) => player.GetPlayerRating() > WorthyOfExtensionAbove;

    /// <summary>The contract a player has when the league is founded.</summary>
    public void AddContractToPlayerAtTeamGen(SportsPlayer player) => AddContractToPlayerAtTeamGen(
        player, player.PlayerLevel == SportsPlayer.PlayerLevelRookie ? 0 : Math.Min(DearestStartingContract, player.GetPlayerPrice()));

    public void AddContractToPlayerAtTeamGen(SportsPlayer player, double contractPrice)
    {
        bool isLonger = RandomExtension.GetRandomBool() && player.PlayerLevel != SportsPlayer.PlayerLevelRookie;
        int duration = player.PlayerLevel >= SportsPlayer.PlayerLevelElite ? player.PlayerLevel : 1;
        player.CurrentContract = new SportsContract(isLonger ? duration + 1 : duration, contractPrice, false, false);
    }

    /// <summary>Before free agency opens, the team tries to keep its best expiring players, as far as next year's money goes.</summary>
    public void OffersExtensionToBestPlayers()
    {
        double moneyNextYear = MoneyForExtension;
        double budget = moneyNextYear;
        foreach (SportsPlayer player in Players.OrderByDescending(player => player.GetPlayerRating()))
        {
            if (budget <= 0)
            {
                return;
            }

            if (player.IsContractSoonExpiring() && !player.EndsComeback() && IsPlayerWorthyOfExtension(player))
            {
                budget -= OfferExtension(player, moneyNextYear, budget);
            }
        }
    }

    /// <summary>Somebody has put in a good word for a player who would leave in summer. He answers the club's offer in the evening.</summary>
    public void OfferExtension(SportsPlayer player)
    {
        if (player.LeavesInSummer() && player.GetContractOfferedByTeam(Id) is null)
        {
            double moneyNextYear = MoneyForExtension;
            OfferExtension(player, moneyNextYear, moneyNextYear);
        }
    }

    /// <summary>Now and then a player whose contract runs out tells the coach that he worries.</summary>
    public virtual void SendMessagesForExpiringContract()
    {
        SendMessageForExpiringContract(Players);
        SendMessageFromProspect();
    }

    /// <summary>Players signed as free agents may be traded again; answers how many there were.</summary>
    public int ResetFaContracts()
    {
        int count = 0;
        foreach (SportsPlayer player in Players)
        {
            count += player.CurrentContract?.ExpiresFaStatus() == true ? 1 : 0;
        }

        return count;
    }

    /// <summary>Only the first who worries writes.</summary>
    protected void SendMessageForExpiringContract(IEnumerable<SportsPlayer> players)
    {
        if (players.FirstOrDefault(player => player.LeavesInSummer() && RandomExtension.NextDouble() < ExpiringContractMessageChance) is { } player)
        {
            Career.Inbox.SendContractExpiringMessage(this, player);
            player.AddOrRemoveMorale(ExpiringContractMorale);
        }
    }

    /// <summary>
    /// Nobody sees the minor team's players every day: each of them writes in his last season, the best first, and only one at a time. It costs him no
    /// morale, which no win there would give back.
    /// </summary>
    protected void SendMessageFromProspect()
    {
        if (ListLeavingPlayers().Where(player => !HasPlayer(player) && !HasWritten(player)).MaxBy(player => player.GetPlayerRating()) is { } prospect)
        {
            Career.Inbox.SendContractExpiringMessage(this, prospect);
        }

        static bool HasWritten(SportsPlayer player) =>
            Career.Inbox.GetListAllMessages().Exists(message => message.TagId == player.Id && message.SeasonNumber == Career.Coach.SeasonsCount);
    }

    /// <summary>
    /// The best player gets what he asks for, unless the club starts anew or lacks the money: otherwise half of the league's stars would leave every summer.
    /// Answers what he would earn; 0 when the team can't pay him.
    /// </summary>
    private double OfferExtension(SportsPlayer player, double moneyNextYear, double budget)
    {
        double asked = player.GetPlayerPriceForTrade();
        bool isStarPaid = player == GetBestPlayer() && !EconomyIsRebuilding && asked < budget;
        double offer = isStarPaid ? asked : Math.Min(asked, ExtensionShareOfBudget * moneyNextYear);
        if (budget <= offer)
        {
            return 0;
        }

        double money = FollowEconomyStrategy(Math.Floor(offer), player);
        int years = player.GetYearsWantedForContract();
        if (EconomyIsRebuilding)
        {
            years = Math.Min(LongestContractWhileRebuilding, years);
        }

        player.ListOfferedContract.Add(new SportsContract(years, money, true, false, Id, Popularity));
        Logger.Log(City + " is offering a contract to " + player.Name);
        return money;
    }

    private double FollowEconomyStrategy(double money, SportsPlayer player) => EconomyStrategy switch
    {
        EconomyStrategyRestrictive => Math.Min(RestrictiveOffer, money),
        EconomyStrategyVeryRestrictive => Math.Min(VeryRestrictiveOffer, money),
        EconomyStrategyAnalytics => Math.Min(Math.Max(1, Math.Round(2 * player.GetProjectedWar())), money),
        EconomyStrategyNegotiate => Math.Round(NegotiatedShare * money),
        _ => money,
    };

    private IMinorTeam? GetOwnMinorTeam() => Id == DataContainer.Instance.GetPlayerTeamId() ? DataContainer.Instance.GetMinorTeam() : null;
}
