namespace Vexa.Game.League;

/// <summary>
/// The coach puts a trade with another club together. Nothing changes before it is carried out. Texts that explain something are answered as keys.
/// </summary>
public sealed class TradeTalks
{
    public const int MaxPlayersInTrade = 3;

    private const int Rounds = 2;
    private const int Agreement = 1;
    private const int FullInterest = 100;
    private const int WarmInterest = 60;
    private const int FaintInterest = 20;

    /// <summary>In percent, for each player that the coach asks about.</summary>
    private const int TradeRumorProbability = 10;

    private TradeOffer? tradeOffer;

    public TradeTalks(BasketballSeason season, BasketballTeam coachTeam)
    {
        Season = season;
        Own = new TradeSide(coachTeam);
        Partner = new TradeSide(season.ListTeams.First(team => team.Id != coachTeam.Id));
        if (season.TradeBlock.Count == 0)
        {
            TradeBlocks.Refresh(season);
        }
    }

    public BasketballSeason Season { get; }

    public TradeSide Own { get; }

    public TradeSide Partner { get; private set; }

    /// <summary>Before the first playoffs nobody knows what a pick is worth.</summary>
    public bool HasDraftOrder => Own.Team.DraftOrder >= 0;

    /// <summary>In a career with god mode any trade can be forced that leaves both clubs a team.</summary>
    public bool CanForce => IsGodMode && !Own.IsEmpty && !Partner.IsEmpty && FindRosterError() is null;

    private SeasonConfig Config => Season.GetSeasonConfig();

    private bool IsGodMode => Config.IsGodMode;

    private List<string>? PartnerTradeBlock => Season.TradeBlock.GetValueOrDefault(Partner.Team.Id);

    /// <summary>Whom the other club would rather do without: it lets them go for somebody just as good.</summary>
    public IEnumerable<BasketballPlayer> ListTradeBlock() =>
        (PartnerTradeBlock ?? []).Select(Partner.Team.GetBasketballPlayerById).OfType<BasketballPlayer>();

    /// <summary>Talks with another club begin with what the coach would give.</summary>
    public void ChangePartner(BasketballTeam team) => Partner = new TradeSide(team);

    /// <summary>Takes up an offer: that of another club, or an idea of the coach's own.</summary>
    public void Open(TradeOffer offer)
    {
        tradeOffer = offer;
        string partnerId = offer.ProposingTeamId == Own.Team.Id ? offer.SecondTeamId : offer.ProposingTeamId;
        if (Season.GetTeamById(partnerId) is not { } partner)
        {
            return;
        }

        ChangePartner(partner);
        AddAll(offer.ProposingTeamId, offer.ListProposingTeamPlayersId);
        AddAll(offer.SecondTeamId, offer.ListWantedPlayersId);

        void AddAll(string teamId, List<string> playerIds)
        {
            TradeSide side = GetSide(teamId);
            playerIds.Select(side.Team.GetBasketballPlayerById).OfType<BasketballPlayer>().ToList().ForEach(player => Add(side, player));
        }
    }

    /// <summary>Who has left his club since he was put on the table is taken off it.</summary>
    public void DropMissing()
    {
        Own.Players.RemoveAll(player => !Own.Team.HasPlayer(player));
        Partner.Players.RemoveAll(player => !Partner.Team.HasPlayer(player));
    }

    public void StartOver()
    {
        Own.Clear();
        Partner.Clear();
    }

    public TradeSide GetSide(string? teamId) => teamId == Partner.Team.Id ? Partner : Own;

    /// <summary>
    /// The coach names a player of either club, or of a third one, which becomes the partner. Answers why he can't be part of a trade.
    /// Asking may be enough to start a rumour.
    /// </summary>
    public TradeAnswer.Explanation? Pick(string teamId, string playerId)
    {
        if (teamId != Own.Team.Id && teamId != Partner.Team.Id && Season.GetTeamById(teamId) is { } third)
        {
            ChangePartner(third);
        }

        TradeSide side = GetSide(teamId);
        if (side.Team.GetBasketballPlayerById(playerId) is not { } player)
        {
            return null;
        }

        TradeAnswer.Explanation? refusal = side.Players.Contains(player) ? null : GetRefusal(side, player);
        if (refusal is null)
        {
            Add(side, player);
        }

        if (RandomExtension.RollD100() <= TradeRumorProbability)
        {
            SpreadRumor(side, player);
        }

        return refusal;
    }

    public void Remove(BasketballPlayer player)
    {
        if (!Partner.Players.Remove(player))
        {
            Own.Players.Remove(player);
        }
    }

    /// <summary>Adds the pick of a round, counted from 0, or answers why it can't be given.</summary>
    public string? AddPick(TradeSide side, int round)
    {
        string? refusal = GetRefusal(side, round);
        if (refusal is null)
        {
            side.Picks.Add(round);
        }

        return refusal;
    }

    public TradeAnswer Ask()
    {
        if (Own.IsEmpty || Partner.IsEmpty)
        {
            return new TradeAnswer(TradeAnswer.Step.Unfinished, 0, 0);
        }

        if ((FindMoneyError() ?? FindRosterError() ?? FindPicksError()) is { } error)
        {
            return new TradeAnswer(TradeAnswer.Step.Impossible, 0, 0, error);
        }

        int gap = Trader.IsTradeAcceptableForSecondTeam(
            Config, Own.Players, Partner.Players, PartnerTradeBlock, Own.Picks, Partner.Picks, Own.Team.DraftOrder, Partner.Team.DraftOrder);
        if (gap < Agreement || IsTradeOfferFromAi())
        {
            return new TradeAnswer(TradeAnswer.Step.Agreed, FullInterest, gap < 0 ? gap : CompareBest());
        }

        // One regular for another is often eighty points short. Only who isn't interested at all hangs up.
        int interest = Math.Max(0, FullInterest - gap);
        TradeAnswer.Step mood = interest switch
        {
            > WarmInterest => TradeAnswer.Step.Close,
            > FaintInterest => TradeAnswer.Step.Lukewarm,
            > 0 => TradeAnswer.Step.Cold,
            _ => TradeAnswer.Step.Refused,
        };
        TradeAnswer.Explanation? objection = Trader.FindObjection(Own.Players, Partner.Players) is var (key, player) ? new(key, player.Name) : null;
        return new TradeAnswer(mood, interest, gap, objection);
    }

    /// <summary>What the club pays this season and the next, and how many players it has, if the trade is made.</summary>
    public (double ThisSeason, double NextSeason, int Players) GetTeamAfterTrade(TradeSide side)
    {
        TradeSide other = side == Own ? Partner : Own;
        (double thisSeason, double nextSeason) = Trader.GetTeamPayrollWithTrade(side.Team, other.Players, side.Players);
        return (thisSeason, nextSeason, side.Team.ListPlayers.Count + other.Players.Count - side.Players.Count);
    }

    /// <summary>The skills of the coach's best five now, and with the players that he would get.</summary>
    public (int[] Now, int[] Then) CompareBestFive()
    {
        List<BasketballPlayer> roster = Own.Team.ListPlayers;
        return (BasketballTeam.GetBestFiveRatings(roster), BasketballTeam.GetBestFiveRatings([.. roster.Except(Own.Players), .. Partner.Players]));
    }

    /// <summary>The coach's staff completes his offer; it reads only, and may run on a worker. Nothing when there is no way.</summary>
    public TradeSide? FindCompletion() => FindOffer(isOnlyWorth: false);

    /// <summary>What stands in the way when the staff finds nothing, although the other club would like an offer: a budget, or a roster's size.</summary>
    public TradeAnswer.Explanation? FindObstacle()
    {
        if (FindOffer(isOnlyWorth: true) is not { } offer)
        {
            return null;
        }

        TradeTalks idea = new(Season, Own.Team) { Partner = Partner };
        idea.Complete(offer);
        return idea.Ask().Reason;
    }

    /// <summary>Puts on the table what the staff has found. Answers whether there was room for anything new.</summary>
    public bool Complete(TradeSide offer)
    {
        int before = Own.Players.Count + Own.Picks.Count;
        offer.Players.ForEach(player => Add(Own, player));
        offer.Picks.ForEach(round => AddPick(Own, round));
        return Own.Players.Count + Own.Picks.Count > before;
    }

    /// <summary>Carries the trade out, then tells the league. Answers whether it was made: a player may have left his club.</summary>
    public bool Make() => CareerStep.Do(() =>
    {
        (List<string> given, List<string> received) = (Own.Players.ConvertAll(player => player.Name), Partner.Players.ConvertAll(player => player.Name));
        bool hasPicks = Own.Picks.Count + Partner.Picks.Count > 0;
        if (!BasketballTrader.ValidateTrade(Own.Team, Partner.Team, Own.Players, Partner.Players, Own.Picks, Partner.Picks))
        {
            Logger.Log("Player not found in trade");
            return false;
        }

        if (!hasPicks)
        {
            Guard.Run("the news of a trade", () => Career.Feed.AddTradeMessage(Own.Team, Partner.Team, given, received));
        }

        BasketballDataContainer.Instance.SaveSeason(false);

        // Other offers may have named the same players.
        ClubTrades.ListPendingOffers(Season);
        return true;
    });

    /// <summary>Whoever was forced to change clubs is marked for good.</summary>
    public bool Force() => CareerStep.Do(() =>
    {
        foreach (BasketballPlayer player in Own.Players.Concat(Partner.Players))
        {
            player.CameByForce = true;
        }

        return Make();
    });

    /// <summary>
    /// What the other club loses by a trade that it takes without counting: of each side, as many of the best as both give.
    /// </summary>
    private int CompareBest()
    {
        int pairs = Math.Min(Own.Players.Count, Partner.Players.Count);
        return Weigh(Partner) - Weigh(Own);

        int Weigh(TradeSide side) => side.Players.Select(player => Trader.GetPlayerTradeRating(player, false)).OrderDescending().Take(pairs).Sum();
    }

    /// <summary>Another club's own offer, unchanged but for the coach's picks, is good for it whatever its value.</summary>
    private bool IsTradeOfferFromAi() => tradeOffer is { } offer
        && Partner.Picks.Count == 0
        && offer.ProposingTeamId == Partner.Team.Id
        && IsSame(Own.Players, offer.ListWantedPlayersId)
        && IsSame(Partner.Players, offer.ListProposingTeamPlayersId);

    private static bool IsSame(List<BasketballPlayer> players, List<string> ids) =>
        players.Count == ids.Count && players.TrueForAll(player => ids.Contains(player.Id));

    private TradeSide? FindOffer(bool isOnlyWorth) => BasketballTrader.MakeItWork(
        Config, Own, Partner, PartnerTradeBlock, [.. Enumerable.Range(0, Rounds).Where(round => GetRefusal(Own, round) is null)], isOnlyWorth);

    private string? GetRefusal(TradeSide side, int round) => !HasDraftOrder ? "trade_add_draft_pick_not_available"
        : !string.IsNullOrEmpty(round == 0 ? side.Team.FirstPickTeamGivenToId : side.Team.SecondPickTeamGivenToId) ? "trade_add_draft_pick_error_already_given"
        : side.Picks.Contains(round) ? "trade_add_draft_pick_error"
        : null;

    private TradeAnswer.Explanation? GetRefusal(TradeSide side, BasketballPlayer player) => player switch
    {
        { CurrentContract.IsInternational: true } => new("scouting_trade_error"),
        { CurrentContract.IsScrubContract: true } when !IsGodMode => new("trade_scrub_error"),
        { CurrentContract.IsRestrictedByFa: true } when !IsGodMode => BasketballTrader.ExplainFreeAgentContract(Season),
        _ when player.IsInjured() => new("trade_injured", player.Name),
        _ when side == Partner && !IsGodMode && player.GetPlayerRating() > Trader.MaxRatingForTrade => new("trade_untouchable", player.Name),
        _ => null,
    };

    /// <summary>The press says who wants whose player. Only the coach's own one asks him about it.</summary>
    private void SpreadRumor(TradeSide side, BasketballPlayer player)
    {
        Career.Feed.AddTradeRumorMessage(player, side == Own ? Partner.Team : Own.Team, side.Team);
        if (side == Own)
        {
            Career.Inbox.AddTradeRumorPlayerReactionMessage(player, Own.Team, Partner.Team);
        }
    }

    private static void Add(TradeSide side, BasketballPlayer player)
    {
        if (side.HasRoom && !side.Players.Contains(player))
        {
            side.Players.Add(player);
        }
    }

    private TradeAnswer.Explanation? FindMoneyError()
    {
        (double ownNow, double ownNext, _) = GetTeamAfterTrade(Own);
        (double otherNow, double otherNext, _) = GetTeamAfterTrade(Partner);
        (double nowLimit, double nextLimit) = Trader.GetPayrollLimits(Own.Team);
        (double otherNowLimit, double otherNextLimit) = Trader.GetPayrollLimits(Partner.Team);
        (double money, double otherMoney, string city) = (Own.Team.TeamMoney, Partner.Team.TeamMoney, Partner.Team.CityOrName());
        return ownNow > nowLimit ? ExplainPayroll("trade_error_money_coach_team", ownNow, nowLimit)
            : ownNext > nextLimit ? ExplainPayroll("trade_error_money_coach_team_next_year", ownNext, nextLimit)
            : otherNow > otherNowLimit ? new("trade_error_money_second_team", city, otherMoney - otherNow)
            : otherNext > otherNextLimit ? new("trade_error_money_second_team_next_year", city, otherMoney - otherNext)
            : null;

        // Whoever pays more than his budget already may go on doing so, but not pay more than today.
        TradeAnswer.Explanation ExplainPayroll(string key, double payroll, double limit) =>
            limit > money ? new($"{key}_over", payroll - limit) : new(key, money - payroll);
    }

    private TradeAnswer.Explanation? FindRosterError() =>
        !BasketballTrader.IsTradeAcceptableRegardingRosterSize(Own.Team, Own.Players, Partner.Players) ? new("trade_error_roster_team", BasketballTrader.LeastRosterSize)
        : !BasketballTrader.IsTradeAcceptableRegardingRosterSize(Partner.Team, Partner.Players, Own.Players) ? new("trade_error_roster_other_team", Partner.Team.CityOrName(), BasketballTrader.LeastRosterSize)
        : null;

    private TradeAnswer.Explanation? FindPicksError() =>
        BasketballTrader.IsTradeAcceptableWithPicks(Season, Own.Team, Own.Picks.Count, Partner.Picks.Count) ? null : new("trade_error_roster_too_many_picks", BasketballTrader.MostPicks);
}
