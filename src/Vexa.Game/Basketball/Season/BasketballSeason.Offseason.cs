/*
 * Moves the league from the last game to spring training. StartOffseason must come first: it sets
 * the flag, resets the day and settles the retirements. AdvanceOffseason then runs once a day,
 * with bids, answers and the day count in that order, and opens free agency when its day comes.
 * EndOffseason plays the days that are left, signs the best free agents, fills the rosters and
 * resets the counters. The free agents' pool is a team of its own, shared by all these steps and
 * created when first asked for.
 */
using System.Globalization;

namespace Vexa.Game.Basketball;

/// <summary>Between two seasons: retirements, 32 offseason days with free agency from the third one, then spring training.</summary>
public partial class BasketballSeason
{
    /// <summary>
    /// A computer-led club looks for free agents while it has 11 players or fewer.
    /// </summary>
    private const int RosterLookingForFreeAgents = 11;
    private const int MostRetiredPlayers = 75;
    private const int BestFreeAgentsInNews = 5;
    private const double MoneyForBigFreeAgent = 8;
    /// <summary>
    /// Compared with the player's price, while MoneyForBigFreeAgent is compared with the club's
    /// money: a club with 8 left may sign a player priced at 18.
    /// </summary>
    private const int PriceOfBigFreeAgent = 18;
    private const double FranchiseRivalMoney = 5;

    /// <summary>Opens the offseason. Who found no club all season retires before new free agents arrive.</summary>
    public void StartOffseason(string? playerTeamId)
    {
        offseasonDay = 0;
        isOffseason = true;
        BasketballTeam? coachTeam = GetTeamById(playerTeamId);
        BasketballTeam freeAgents = GetFreeAgentsTeam();
        foreach (BasketballPlayer player in freeAgents.ListPlayers)
        {
            // Only a player whose last club is still in the league gets a farewell or a place in
            // the hall; the coach hears of him if that club is his.
            if (GetTeamById(player.lastTeamId) is { } lastTeam)
            {
                OnPlayerRetiring(lastTeam, coachTeam, player, lastTeam == coachTeam);
            }
        }

        // Empties the pool after the walk, including those whose last club was not found.
        freeAgents.ListPlayers.Clear();
        foreach (BasketballTeam team in ListTeams)
        {
            if (IsLedByComputer(team))
            {
                team.OffersExtensionToBestPlayers();
            }

            RetireOldPlayers(team, coachTeam);
        }

        RetireOldMinorPlayers(coachTeam);
    }

    public void AdvanceOffseason(string? playerTeamId, IMinorTeam? minorTeam)
    {
        Logger.Log("Advancing offseason");
        BasketballTeam freeAgents = GetFreeAgentsTeam();
        foreach (BasketballTeam team in ListTeams)
        {
            if (IsLedByComputer(team) && team.ListPlayers.Count <= RosterLookingForFreeAgents)
            {
                FreeAgentFinder.SearchForPotentialFreeAgents(team, freeAgents.ListPlayers, offseasonDay, GetSeasonConfig());
            }
        }

        // Follows the bids, so players weigh today's offers today, and precedes the day count, so
        // the negotiation limit is checked against the day before it rises.
        ManageContractOffers(playerTeamId);
        offseasonDay++;
        // Tested for equality after the increase, so free agency opens once in an offseason and
        // contracts lose a single year.
        if (offseasonDay == GameConsts.OFFSEASON_FREE_AGENCY_DAY)
        {
            StartFreeAgency(playerTeamId, minorTeam, freeAgents);
        }
    }

    /// <summary>Plays what is left of the offseason and opens spring training.</summary>
    public void EndOffseason(string? playerTeamId, IMinorTeam? minorTeam)
    {
        while (offseasonDay < GameConsts.OFFSEASON_MIN_DAYS)
        {
            AdvanceOffseason(playerTeamId, minorTeam);
        }

        // Runs before FillRosters, so a good player without a club gets his place before rookies
        // take the free ones.
        SignRemainingBigFreeAgents(playerTeamId);
        FillRosters();
        // Cleared before spring training starts, which thus begins on day 0 outside the offseason.
        isOffseason = false;
        offseasonDay = 0;
        currentDay = 0;
        Guard.Run("the biggest signings", () => BasketballNewsRoom.SendBiggestFaSignatures(this));
        StartSpringTraining();
    }

    /// <summary>The contracts count down and the expired players become free agents.</summary>
    public void StartFreeAgency(string? playerTeamId, IMinorTeam? minorTeam, BasketballTeam freeAgentsTeam)
    {
        bool isCollege = Mode.IsCollege;
        if (isCollege)
        {
            // College starts with a new pool. This must precede the expiries below, because the
            // old pool is dropped with everybody in it.
            GenerateNewFreeAgentsTeam();
        }

        BasketballTeam? coachTeam = GetTeamById(playerTeamId);
        foreach (BasketballTeam team in ListTeams)
        {
            List<BasketballPlayer> newFreeAgents = ExpiredPlayersGoToFreeAgency(team);
            if (team == coachTeam)
            {
                Guard.Run("the coach's free agents", () => Career.Inbox.SendNewFreeAgentsMessage(team, newFreeAgents));
            }
        }

        if (minorTeam is not null && Mode.HasMinorTeam && coachTeam is not null)
        {
            List<BasketballPlayer> newFreeAgents = [];
            // Players of the minor team get the coach's club as their last team, so that a later
            // look-up by lastTeamId finds a club of the league.
            ExpiredPlayersInListGoToFreeAgency(minorTeam, coachTeam.id, minorTeam.GetListPlayers<BasketballPlayer>(), newFreeAgents);
            Guard.Run("the minor team's free agents", () => Career.Inbox.SendNewFreeAgentsMessage(coachTeam, newFreeAgents));
        }

        // Needs the expired players in the pool already, since the graduates are drafted from
        // there. It also precedes the news, which then no longer names them.
        if (isCollege && coachTeam is not null)
        {
            OrganizeDraftInCollegeMode(coachTeam);
        }

        if (Mode.LeadsClub && coachTeam is not null)
        {
            Guard.Run("the free agency's news", () => AnnounceFreeAgency(coachTeam, freeAgentsTeam));
        }
    }

    public List<BasketballPlayer> ExpiredPlayersGoToFreeAgency(BasketballTeam team)
    {
        List<BasketballPlayer> newFreeAgents = [];
        ExpiredPlayersInListGoToFreeAgency(team, team.id, team.ListPlayers, newFreeAgents);
        return newFreeAgents;
    }

    /// <summary>
    /// Takes a year off each contract and sorts out those who leave. The new free agents are
    /// appended to listNewFreeAgents, which the caller owns.
    /// </summary>
    public void ExpiredPlayersInListGoToFreeAgency(
        ITeam team, string teamId, List<BasketballPlayer> listPlayers, List<BasketballPlayer> listNewFreeAgents)
    {
        // Leavers are collected first, because listPlayers may be the team's own list and removing
        // from it during the walk would throw.
        List<BasketballPlayer> leaving = [];
        List<BasketballPlayer> freeAgents = [];
        foreach (BasketballPlayer player in listPlayers)
        {
            player.AddOneYearToContract();
            // In college, age overrules the contract: a graduate goes even with years left.
            bool hasGraduated = Mode.IsCollege && player.age >= BasketballPlayer.COLLEGE_MAX_AGE;
            if (player.currentContract is not null && !hasGraduated)
            {
                continue;
            }

            // Retirements and the college draft later find his former club by this id.
            player.lastTeamId = teamId;
            player.GoesToFreeAgency();
            (player.ShouldRetireBecauseOfPerformance() ? leaving : freeAgents).Add(player);
        }

        // Those who performed too badly leave the club but never reach the pool or the coach's
        // message.
        team.RemoveGivenPlayers(leaving);
        team.RemoveGivenPlayers(freeAgents);
        AddPlayersToFreeAgency(freeAgents);
        listNewFreeAgents.AddRange(freeAgents);
    }

    /// <summary>The pool keeps its dearest players first.</summary>
    public void AddPlayersToFreeAgency(List<BasketballPlayer> listNewFreeAgents)
    {
        BasketballTeam freeAgents = GetFreeAgentsTeam();
        foreach (BasketballPlayer player in listNewFreeAgents)
        {
            freeAgents.AddNewPlayer(player, false);
        }

        // Sorted again after each addition. SignRemainingBigFreeAgents pairs clubs and players by
        // position and counts on the dearest coming first.
        freeAgents.SetListPlayers([.. freeAgents.ListPlayers.OrderByDescending(player => player.GetPlayerPrice())]);
    }

    /// <summary>
    /// Never null: the first call creates the pool, so a mere look-up can generate players.
    /// </summary>
    public BasketballTeam GetFreeAgentsTeam() => freeAgentsTeam ?? GenerateNewFreeAgentsTeam();

    public BasketballTeam GenerateNewFreeAgentsTeam()
    {
        Logger.Log("Generating the free agent team!");
        BasketballTeam team = new(SportsTeam.FREE_AGENTS_NAME, SportsTeam.FREE_AGENTS_NAME, "#b0120a");
        // The names in use come from GetAllListPlayers and not GetEveryone, which asks for the
        // pool and would call this method again without end while the field is null.
        team.GenerateTeam(false, Surnames.ListFree(DataContainer.Instance.GetListLastNames(), GetAllListPlayers()), null, false, GetSeasonConfig());
        foreach (BasketballPlayer player in team.ListPlayers)
        {
            // A free agent is known by having no contract; IsWorthNegotiating tests just that.
            player.currentContract = null;
        }

        return freeAgentsTeam = team;
    }

    /// <summary>Clubs with money left take the best players nobody signed, for a year.</summary>
    public void SignRemainingBigFreeAgents(string? playerTeamId)
    {
        List<BasketballTeam> richTeams =
        [
            .. ListTeams.Where(team => team.id != playerTeamId && team.moneyForFreeAgents >= MoneyForBigFreeAgent)
                .OrderByDescending(team => team.moneyForFreeAgents),
        ];
        // A separate list, because each signing below removes a player from the pool.
        List<BasketballPlayer> bigFreeAgents = GetFreeAgentsTeam().ListPlayers.FindAll(player => player.GetPlayerPrice() >= PriceOfBigFreeAgent);
        // Zip stops at the shorter list, so a club signs one player at most here: with three clubs
        // and five players, the two cheapest stay unsigned. A club with 12 left pays 12 for a
        // player priced at 20, and all of his price if it can.
        foreach ((BasketballTeam team, BasketballPlayer player) in richTeams.Zip(bigFreeAgents))
        {
            double money = Math.Min(team.moneyForFreeAgents, player.GetPlayerPrice());
            SignForOneYear(player, team, money);
            Logger.Log($"{player.name} had no team, so he signed for {team.city} for {money}");
        }

        if (Mode.FollowsOnePlayer)
        {
            // The richest club takes the rival. If none has enough money, the first club that is
            // not the coach's does.
            SignFranchiseRival(richTeams.FirstOrDefault() ?? ListTeams.Find(team => team.id != playerTeamId));
        }
    }

    /// <summary>
    /// Judges everybody for the hall of fame, but keeps the list of retired players, the posts and
    /// the scouting job for those the coach should hear about. It removes nobody from a roster; the
    /// caller does that.
    /// </summary>
    public void OnPlayerRetiring(BasketballTeam currentTeam, BasketballTeam? coachTeam, BasketballPlayer player, bool shouldSendMessage)
    {
        bool isHof = IsPlayerWorthyOfTheHall(player);
        if (isHof)
        {
            AddPlayerToHallOfFame(currentTeam, coachTeam, player, shouldSendMessage);
        }

        if (shouldSendMessage)
        {
            AddRetiredPlayerToList(player, isHof);
            Guard.Run("the farewell posts", () => Career.Feed.AddRetiringPlayerMessages(currentTeam, player));
            if (Mode.LeadsClub)
            {
                Guard.Run("the retired player's next job", () => OfferScoutingJob(player));
            }
        }
    }

    /// <summary>The coach ends a player's career; in college he only leaves the team.</summary>
    public void RetireAndReleasePlayer(BasketballTeam coachTeam, BasketballPlayer player, bool shouldSendMessage)
    {
        if (Mode.IsCollege)
        {
            // Cleared first, as nobody in the pool may hold a contract.
            player.currentContract = null;
            AddPlayersToFreeAgency([player]);
        }
        else
        {
            OnPlayerRetiring(coachTeam, coachTeam, player, shouldSendMessage);
        }

        coachTeam.RemovePlayerById(player.id);
    }

    /// <summary>Every team can field ten: rookies whom nobody wanted take the free places.</summary>
    public void FillRoster(BasketballTeam team) =>
        team.FillEmptyPlayerSpots(Surnames.ListFree(DataContainer.Instance.GetListLastNames(), GetEveryone()), Mode.IsCollege);

    /// <summary>Only retired numbers are remembered for ever.</summary>
    public void AddRetiredPlayerToList(BasketballPlayer player, bool isHof)
    {
        DataContainer container = DataContainer.Instance;
        List<RetiredPlayer> retired = container.GetListRetiredPlayers();
        retired.Add(new RetiredPlayer(player.id, player.name)
        {
            Nickname = player.nickname,
            JerseyNumber = player.JerseyNumber,
            Age = player.age,
            Position = player.Position.ToString(CultureInfo.InvariantCulture),
            IsMvp = player.IsMvp(),
            IsHallOfFame = isHof,
            IsAllStar = player.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR,
        });
        // New entries go to the end, so the first one without a retired number is the oldest. With
        // 76 entries that one goes; if all numbers are retired, the list grows past 75.
        int oldest = retired.FindIndex(former => !former.IsNumberRetired);
        if (retired.Count > MostRetiredPlayers && oldest >= 0)
        {
            retired.RemoveAt(oldest);
        }

        container.SaveListRetiredPlayers(retired);
    }

    /// <summary>The coach may meet his former players among the scouts for hire.</summary>
    private static void OfferScoutingJob(BasketballPlayer player)
    {
        ScoutingEngine scouting = ScoutingEngine.GetInstance();
        if (scouting.OnPlayerRetires(player, [.. DataContainer.Instance.GetTeamData().listCities.Select(city => city.name)]))
        {
            scouting.SaveDraftScouts();
        }
    }

    private void RetireOldPlayers(BasketballTeam team, BasketballTeam? coachTeam)
    {
        bool isCoachTeam = team == coachTeam;
        // The players come back already chosen by the team; the coach gets one message for all of
        // them, then each is booked by himself.
        List<BasketballPlayer> retired = team.RetireOldPlayers(isCoachTeam);
        if (retired.Count > 0 && isCoachTeam)
        {
            Guard.Run("the retirements' message", () => Career.Inbox.SendRetiringPlayersMessage(team, retired));
        }

        foreach (BasketballPlayer player in retired)
        {
            OnPlayerRetiring(team, coachTeam, player, isCoachTeam);
        }
    }

    private void RetireOldMinorPlayers(BasketballTeam? coachTeam)
    {
        // Stops without a coached club, without a minor team, or when nobody retired.
        if (coachTeam is null || DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()?.RetireOldPlayers() is not { Count: > 0 } retired)
        {
            return;
        }

        Guard.Run("the minor team's retirements", () => Career.Inbox.SendRetiringPlayersMessage(coachTeam, retired));
        // Minor players can enter the hall, but they get no farewell posts and no place in the
        // list of retired players.
        foreach (BasketballPlayer player in retired.Where(IsPlayerWorthyOfTheHall))
        {
            AddPlayerToHallOfFame(coachTeam, coachTeam, player, true);
        }
    }

    private void AnnounceFreeAgency(BasketballTeam coachTeam, BasketballTeam freeAgents)
    {
        List<BasketballPlayer> best = [.. freeAgents.ListPlayers.OrderByDescending(player => player.GetPlayerRating()).Take(BestFreeAgentsInNews)];
        // Shuffled after the cut, so the same five are named but their order does not give away
        // the ranking.
        best.Shuffle();
        Career.Inbox.SendFreeAgencyOpeningMessage(best);

        List<string> watchList = DataContainer.Instance.GetWatchList();
        // Searches the whole pool, not just the five from the news.
        List<BasketballPlayer> watched = freeAgents.ListPlayers.FindAll(player => watchList.Contains(player.id));
        if (watched.Count > 0)
        {
            Career.Inbox.SendFreeAgentsFromWatchlistMessage(coachTeam, watched);
        }
    }

    /// <summary>The franchise player's rival never sits out a season.</summary>
    private void SignFranchiseRival(BasketballTeam? team)
    {
        // Acts only if the rival is in the pool; one who has a club stays there.
        if (team is not null && MyPlayerEngine.GetInstance().GetPlayer()?.RivalPlayerId is { } rivalId && GetFreeAgentsTeam().GetBasketballPlayerById(rivalId) is { } rival)
        {
            SignForOneYear(rival, team, FranchiseRivalMoney);
        }
    }

    /// <summary>
    /// The budget is the caller's affair: a big free agent's sum is capped at the club's money, the
    /// rival's is fixed at 5.
    /// </summary>
    private void SignForOneYear(BasketballPlayer player, BasketballTeam team, double money)
    {
        player.AcceptContract(new SportsContract(1, money, false, false), true);
        team.AddNewPlayer(player, true);
        GetFreeAgentsTeam().RemovePlayerById(player.id);
    }

    private void FillRosters() => ListTeams.ForEach(FillRoster);
}
