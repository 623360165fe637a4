/*
 * Players move here between the clubs' rosters and the pool in season.FreeAgents. Open counts the
 * contracts down and fills the pool through CountContractsDown and Add. SendOffers then lets
 * computer-led clubs bid by way of FreeAgentFinder; those bids wait on the player until
 * ContractMarket answers them. PlaceTheDearest and PlaceTheMissed ask nobody: they sign whoever is
 * still in the pool for one year at once. Such a signing takes the player out of the pool, so a
 * loop over it must walk a copy.
 */
namespace Vexa.Game.Sports;

/// <summary>How players come to be without a club, and find another one.</summary>
public static class FreeAgency
{
    /// <summary>
    /// From this age on a player is no longer kept in the game for his youth: 33 still qualifies,
    /// 34 doesn't.
    /// </summary>
    private const int AgeOfFarewells = 34;
    private const double LeastPay = 1;
    private const int BestFreeAgentsInNews = 5;
    private const double FranchiseRivalMoney = 5;

    /// <summary>The contracts count down, and whose has expired becomes a free agent.</summary>
    public static void Open(Season season, string? coachTeamId)
    {
        season.OnFreeAgencyOpening();
        SportsTeam? coachTeam = season.GetTeamById<SportsTeam>(coachTeamId);
        List<SportsPlayer> coachsFreeAgents = [];
        foreach (SportsTeam team in season.Teams)
        {
            Retirement.EndComebacks(season, team, coachTeam);
            List<SportsPlayer> newFreeAgents = CountContractsDown(season, team, team.Id, team.Players);
            coachsFreeAgents.AddRange(team == coachTeam ? newFreeAgents : []);
        }

        // By now the contracts of all the season's teams have been counted and the pool is filled.
        // Without a coach's team only the minor team, the letters and OnFreeAgencyOpened are left
        // out.
        if (coachTeam is null)
        {
            return;
        }

        if (season.Mode.HasMinorTeam && DataContainer.Instance.GetMinorTeam<MinorTeam>() is { } minorTeam)
        {
            // Some may have come since the season ended.
            minorTeam.HoldContracts();
            // The coach's team id goes in as the last team, so players from the minor team count
            // as having left the coach's club.
            coachsFreeAgents.AddRange(CountContractsDown(season, minorTeam, coachTeam.Id, minorTeam.GetListPlayers<SportsPlayer>()));
        }

        Guard.Run("the coach's free agents", () => Career.Inbox.SendNewFreeAgentsMessage(coachTeam, coachsFreeAgents));
        season.OnFreeAgencyOpened();
        if (season.Mode.LeadsClub)
        {
            Guard.Run("the free agency's news", () => Announce(season, coachTeam));
        }
    }

    /// <summary>The pool keeps its dearest players first.</summary>
    public static void Add(Season season, IEnumerable<SportsPlayer> players)
    {
        SportsTeam pool = season.FreeAgents;
        foreach (SportsPlayer player in players)
        {
            pool.AddNewPlayer(player);
        }

        // The key is negated to put the highest price in front. PlaceTheDearest relies on this
        // order when it counts places among the stars.
        pool.SortPlayers(player => -player.GetPlayerPrice());
    }

    /// <summary>Computer-led clubs with room on their rosters look around.</summary>
    public static void SendOffers(Season season)
    {
        // An offer takes nobody out of the pool, so each club chooses from the same players and
        // one player can collect offers from several clubs.
        List<SportsPlayer> pool = [.. season.FreeAgents.Players];
        foreach (SportsTeam team in season.Teams)
        {
            if (season.IsLedByComputer(team) && pool.FindAll(team.HasRoomFor) is { Count: > 0 } wanted)
            {
                FreeAgentFinder.SearchForPotentialFreeAgents(team, wanted, season.OffseasonDay, season.GetSeasonConfig());
            }
        }
    }

    /// <summary>
    /// Clubs with money left take the best players whom nobody has signed, for a year. The young ones among the others play that year for what
    /// is left elsewhere, as long as anybody has room: nobody ends his career at its beginning.
    /// </summary>
    public static void PlaceTheDearest(Season season, string? coachTeamId)
    {
        List<SportsTeam> clubs = [.. season.Teams.Where(team => team.Id != coachTeamId).OrderByDescending(team => team.MoneyForFreeAgents)];
        int rich = clubs.Count(team => team.MoneyForFreeAgents >= Career.Sport.LeastMoneyForStar);
        // The place counts the stars in pool order, the dearest first. With three rich clubs, the
        // first three stars are placed at any age, and from the fourth on only those under 34.
        List<SportsPlayer> stars = [.. season.FreeAgents.Players.Where(Career.Sport.IsStar)
            .Where((player, place) => place < rich || player.Age < AgeOfFarewells)];
        List<SportsTeam> waiting = [.. clubs];
        foreach (SportsPlayer player in stars.Take(clubs.Count))
        {
            // Each club gets one star at most in this pass. When no waiting club has a place for
            // him, the richest one still waiting takes him anyway. There is such a club each time,
            // because no more stars are walked than there are clubs.
            SportsTeam team = waiting.Find(club => club.HasPlaceFor(player)) ?? waiting[0];
            waiting.Remove(team);
            PlaceForOneYear(season, player, team);
        }

        // The stars placed above stood at the front. With 5 stars and 12 clubs only 5 can be
        // removed, hence the smaller of the two counts.
        stars.RemoveRange(0, Math.Min(clubs.Count, stars.Count));
        // Each round gives every taker one more player at most. It ends because the first taker of
        // a round still finds the star that made it a taker, so the list gets shorter each time.
        while (clubs.FindAll(team => stars.Exists(team.HasRoomFor)) is { Count: > 0 } takers)
        {
            foreach (SportsTeam team in takers)
            {
                // A club earlier in this round may have taken the only star that this one had room
                // for, so it has to look again.
                if (stars.Find(team.HasRoomFor) is { } player)
                {
                    stars.Remove(player);
                    PlaceForOneYear(season, player, team);
                }
            }
        }

        if (season.Mode.FollowsOnePlayer)
        {
            // When no club is rich, the money decides nothing and the first club in the season's
            // order that isn't the coach's takes the rival.
            PlaceFranchiseRival(season, rich > 0 ? clubs[0] : season.Teams.FirstOrDefault(team => team.Id != coachTeamId));
        }
    }

    /// <summary>
    /// Whoever would be missed plays on, whatever his price: the clubs with the fewest players take him for a year, for what they have left.
    /// </summary>
    public static void PlaceTheMissed(Season season, string? coachTeamId)
    {
        List<SportsTeam> clubs = [.. season.Teams.Where(team => team.Id != coachTeamId)];
        foreach (SportsPlayer player in season.FreeAgents.Players.Where(player => player.Age < AgeOfFarewells && player.WouldBeMissed()).ToList())
        {
            // The roster sizes are compared anew for each player, so the signings spread over the
            // smallest rosters. If no club qualifies, he stays in the pool.
            if (clubs.Where(team => team.MoneyForFreeAgents >= LeastPay && team.HasPlaceFor(player)).MinBy(team => team.Players.Count) is { } team)
            {
                PlaceForOneYear(season, player, team);
            }
        }
    }

    /// <summary>Whom clubs signed as free agents may be traded from now on.</summary>
    public static void ReleaseContracts(Season season, SportsTeam coachTeam)
    {
        int released = 0;
        foreach (SportsTeam team in season.Teams)
        {
            int count = team.ResetFaContracts();
            // The restriction is lifted in every club, but only the coach's own players count
            // towards the letter.
            released += team == coachTeam ? count : 0;
        }

        released += DataContainer.Instance.GetMinorTeam<MinorTeam>()?.ResetFaContracts() ?? 0;
        if (released > 0)
        {
            Career.Inbox.SendFaContractReleaseMessage(coachTeam);
        }
    }

    public static void FillRosters(Season season)
    {
        foreach (SportsTeam team in season.Teams)
        {
            season.FillRoster(team);
        }
    }

    /// <summary>
    /// Returns only those who went to the pool. The players are collected first and removed after
    /// the walk, as the list given may be the team's own roster.
    /// </summary>
    private static List<SportsPlayer> CountContractsDown(Season season, ITeam team, string teamId, IReadOnlyList<SportsPlayer> players)
    {
        List<SportsPlayer> leaving = [];
        List<SportsPlayer> freeAgents = [];
        foreach (SportsPlayer player in players)
        {
            player.AddOneYearToContract();
            // A contract that still runs isn't enough to stay: the season can make a player leave
            // all the same. Those whose performance tells them to retire leave the club too, but
            // never reach the pool.
            if (player.CurrentContract is not null && !season.HasToLeave(player))
            {
                continue;
            }

            player.LastTeamId = teamId;
            player.GoesToFreeAgency();
            (player.ShouldRetireBecauseOfPerformance() ? leaving : freeAgents).Add(player);
        }

        team.RemoveGivenPlayers(leaving);
        team.RemoveGivenPlayers(freeAgents);
        Add(season, freeAgents);
        return freeAgents;
    }

    private static void Announce(Season season, SportsTeam coachTeam)
    {
        IReadOnlyList<SportsPlayer> freeAgents = season.FreeAgents.Players;
        // The pool is sorted by price, so the best by rating have to be picked separately. After
        // the shuffle their order in the letter says nothing about who is better.
        List<SportsPlayer> best = [.. freeAgents.OrderByDescending(player => player.GetPlayerRating()).Take(BestFreeAgentsInNews)];
        best.Shuffle();
        Career.Inbox.SendFreeAgencyOpeningMessage(best);

        List<string> watchList = DataContainer.Instance.GetWatchList();
        List<SportsPlayer> watched = [.. freeAgents.Where(player => watchList.Contains(player.Id))];
        if (watched.Count > 0)
        {
            Career.Inbox.SendFreeAgentsFromWatchlistMessage(coachTeam, watched);
        }
    }

    /// <summary>The franchise player's rival never sits out a season.</summary>
    private static void PlaceFranchiseRival(Season season, SportsTeam? team)
    {
        // The rival is found only while he is in the pool, so one who was placed as a star just
        // before keeps that contract.
        if (team is not null && season.FreeAgents.GetPlayerById(MyPlayerEngine.GetInstance().GetPlayer()?.RivalPlayerId) is { } rival)
        {
            SignForOneYear(season, rival, team, FranchiseRivalMoney);
        }
    }

    private static void PlaceForOneYear(Season season, SportsPlayer player, SportsTeam team)
    {
        // He gets his price or what the club has left, whichever is less, but at least 1. A club
        // with 12 left pays 12 for a price of 20 and 8 for a price of 8; one with 0.4 left still
        // pays 1.
        double money = Math.Max(LeastPay, Math.Min(team.MoneyForFreeAgents, player.GetPlayerPrice()));
        SignForOneYear(season, player, team, money);
        Logger.Log($"{player.Name} had no team, so he signed for {team.City} for {money}");
    }

    private static void SignForOneYear(Season season, SportsPlayer player, SportsTeam team, double money)
    {
        player.AcceptContract(new SportsContract(1, money, false, false), true);
        team.AddNewPlayer(player);
        season.FreeAgents.RemoveGivenPlayers([player]);
    }
}
