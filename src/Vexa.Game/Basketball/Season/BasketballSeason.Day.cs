namespace Vexa.Game.Basketball;

/// <summary>
/// The daily loop. Until the day counter moves, every step sees the index of the day being finished; the calendar and the votes
/// see the new one. Only the games, the counter and the calendar can fail a day: everything else fails alone.
/// </summary>
public partial class BasketballSeason
{
    /// <summary>From then on clubs may trade those whom they signed as free agents.</summary>
    public const int FreeAgentsTradableDay = 30;

    private const int MenuRenewalDay = 2;
    private const int UniversityRankingDay = 68;
    private const int UniversityNudgeDay = 72;
    private const int ProjectionsDay = 1;
    private const int FirstRivalryDay = 4;
    private const int RivalryMargin = 5;
    private const int DaysWithoutInjuries = 8;
    private const int DaysBetweenTradeOffers = 7;
    private const int MostTradeOffers = 3;

    /// <summary>Moves the league forward by one day. Saving is the caller's business.</summary>
    public void FinishCurrentGameDay(string? playerTeamId)
    {
        Logger.Log("finishCurrentGameDay " + currentDay);
        PlayerProfile player = DataContainer.Instance.GetPlayer() ?? throw new InvalidOperationException("The career has no coach.");
        BasketballTeam coachTeam = GetTeamById(playerTeamId) ?? throw new InvalidOperationException("The coach's team is not in the league.");

        GenerateGamesForCurrentDay(player, coachTeam);
        RunDailyEvents(player, coachTeam);
        Logger.Log("Gamescores are safe");
        currentDay++;
        hasToFinishDay = false;
        AdvanceCalendar(player, coachTeam);
        ManageAwardsForPlayers(coachTeam.id);
    }

    /// <summary>Plays the day's open games; the coach's own is there already when he has played it live.</summary>
    public void GenerateGamesForCurrentDay(PlayerProfile player, BasketballTeam playerTeam)
    {
        if (GetCurrentGameDay() is { listGameScores.Count: > 0 } gameDay)
        {
            foreach (BasketballGameScore score in gameDay.listGameScores)
            {
                if (string.IsNullOrEmpty(score.summary) && !score.HasBeenPlayed())
                {
                    GenerateScoreForGameScore(score, player, playerTeam.id);
                }

                if (ShouldWinnerBecomeRival(score, playerTeam) && GetTeamById(score.GetWinnerTeamId()) is { } winner)
                {
                    Guard.Run("the new rivalry", () => Career.Storyline.CreateNewRival(player, playerTeam, winner));
                }
            }

            OnGameDayChanged(gameDay);
        }

        if (currentDay == FreeAgentsTradableDay)
        {
            Guard.Run("releasing the free agents' contracts", () => ResetFreeAgentContracts(playerTeam));
        }
    }

    public void GenerateScoreForGameScore(BasketballGameScore gameScore, PlayerProfile player, string? coachTeamId)
    {
        if (GetTeamById(gameScore.homeTeamId) is not { } home || GetTeamById(gameScore.visitorTeamId) is not { } visitor)
        {
            return;
        }

        BasketballGame game = new(home, visitor, false, false);
        if (AreSkillsEnabled())
        {
            game.InitGameConfig(new BasketGameConfig { AreSkillsEnabled = true }, false);
        }

        game.PlayToEnd();
        gameScore.InitFromGame(game);
        if (coachTeamId is not null && (home.id == coachTeamId || visitor.id == coachTeamId))
        {
            // A coach who lets days pass still wants to read how they went.
            MatchNews.Post(this, game, gameScore, player, coachTeamId);
        }

        UpdateTeamsFromGame(game, player, coachTeamId);
    }

    /// <summary>At most one injury a day, away from both ends of the regular season; legends are spared.</summary>
    public void ManageInjuries()
    {
        if (!IsPlayingWithInjuries() || isOffseason || isPreseason || isInPlayoffs
            || currentDay < DaysWithoutInjuries || Math.Abs(daysInSeason - currentDay) < DaysWithoutInjuries)
        {
            return;
        }

        bool areHardInjuriesOn = GetSeasonConfig().AreHardInjuriesEnabled;
        if (RandomExtension.RollD100() >= (areHardInjuriesOn ? 60 : 20)
            || ListTeams.Sample() is not { } team
            || team.ListPlayers.Sample() is not { } player
            || player.IsLegendary())
        {
            return;
        }

        player.GetAnInjury(areHardInjuriesOn);
        Logger.Log($"{player.name} got an injury for {player.InjuryDays} days");
        if (IsLedByComputer(team))
        {
            team.OrganizePositions();
        }
        else
        {
            Career.Inbox.SendInjuryReport(team, player);
        }
    }

    /// <summary>Once a week the computer-led clubs trade with each other and send the coach their offers.</summary>
    public void GenerateTradeOffers(string? playerTeamId)
    {
        if (currentDay == 0 || currentDay % DaysBetweenTradeOffers != 0 || isOffseason || isPreseason)
        {
            return;
        }

        Logger.Log("Creating new trade offers");
        string? coachedTeamId = IsCoachReplaced ? null : playerTeamId;
        int mostOffersToCoach = Mode.LeadsTeam ? RandomExtension.NextInt(1, MostTradeOffers) : 0;
        List<TradeOffer> offersToCoach = [];
        foreach (TradeOffer offer in BasketballTrader.GenerateTradeOffersBetweenTeams(ListTeams, coachedTeamId, mostOffersToCoach))
        {
            if (offer.secondTeamId == coachedTeamId)
            {
                offersToCoach.Add(offer);
            }
            else if (GetTeamById(offer.proposingTeamId) is { } proposingTeam && GetTeamById(offer.secondTeamId) is { } secondTeam)
            {
                Guard.Run("a trade", () => BasketballTrader.AcceptTrade(this, offer, proposingTeam, secondTeam));
            }
        }

        // A player offered to the coach may have left in another of tonight's trades.
        BasketballTrader.CleanTradeOffers(this, offersToCoach);
        if (offersToCoach.Count > 0 && IsAcceptingTradeNotifications)
        {
            offersToCoach.RemoveAll(offer => listMadeTradeOffers.Contains(offer.GetOfferHash()));
            AnnounceTradeOffers(offersToCoach, playerTeamId);
        }

        DataContainer.Instance.SaveTradeOffers(offersToCoach);
        TradeBlock.Refresh(this);
    }

    /// <summary>The scouts may report on one of the coach's favourite prospects.</summary>
    public void ManageDraftClass(SportsTeam playerTeam)
    {
        DataContainer container = DataContainer.Instance;
        if (container.GetDraftClass<BasketballDraftClass>() is { } draftClass && draftClass.PotentiallySendScoutReport(playerTeam))
        {
            container.SaveDraftClass(draftClass);
        }
    }

    public void SendNewsMessages(PlayerProfile playerProfile, BasketballTeam playerTeam)
    {
        BasketballNewsRoom.SendNewsMessages(playerProfile, DataContainer.Instance.GetGlobalPlayerProfile(), this, playerTeam);
    }

    /// <summary>Books the franchise player's game, and lets tomorrow's opponent speak up.</summary>
    public void FinishFranchisePlayerDay(BasketballTeam coachTeam)
    {
        MyPlayerEngine engine = MyPlayerEngine.GetInstance();
        if (engine.GetPlayer() is not { } franchisePlayer || coachTeam.GetBasketballPlayerById(franchisePlayer.PlayerId) is not { } player)
        {
            return;
        }

        if (GetTodayTeamGameScore(coachTeam.id) is { } today)
        {
            engine.OnGameEnd(this, player, today.GetTeamStats(coachTeam.id).GetValueOrDefault(player.id), coachTeam);
        }

        if (isPreseason || isInPlayoffs || GetTomorrowTeamGameScore(coachTeam.id) is not { } tomorrow)
        {
            return;
        }

        int index = coachTeam.ListPlayers.IndexOf(player);
        if (GetTeamById(tomorrow.GetOpponentId(coachTeam.id)) is { } opponent && index < opponent.ListPlayers.Count)
        {
            Career.Feed.PostMyPlayerGameOpponentMessage(player, opponent.ListPlayers[index], opponent);
        }
    }

    private void RunDailyEvents(PlayerProfile player, BasketballTeam coachTeam)
    {
        Guard.Run("the contract offers", () => ContractMarket.AnswerOffers(this, coachTeam.id));
        Guard.Run("the news", () => SendNewsMessages(player, coachTeam));
        Guard.Run("the injuries", ManageInjuries);
        if (isPreseason)
        {
            Guard.Run("the year's projections", () => SendProjections(coachTeam));
        }
        else
        {
            Guard.Run("the trades", () => ManageTrades(coachTeam));
            Guard.Run("the draft class", () => ManageDraftClass(coachTeam));
            Guard.Run("the coach's reminders", () => SendReminders(player, coachTeam));
            Guard.Run("the storyline", () => AdvanceStoryline(player, coachTeam));
        }

        // The tiers change with titles only.
        if (GetSeasonConfig().IsDynamicDifficultyOn && !Mode.HasTiers)
        {
            Guard.Run("the difficulty", () => AiDirector.OnSeasonDayEnded(this, coachTeam.id));
        }

        if (Mode.FollowsOnePlayer)
        {
            Guard.Run("the franchise player's day", () => FinishFranchisePlayerDay(coachTeam));
        }
    }

    private void AdvanceCalendar(PlayerProfile player, BasketballTeam coachTeam)
    {
        if (isInPlayoffs)
        {
            playoffsDay++;
            Playoffs.AddNextDay(this);
        }
        else if (isPreseason && currentDay >= Career.Sport.SpringDays)
        {
            SpringTraining.End(this, coachTeam.id);
        }
        else if (!isPreseason && currentDay >= daysInSeason)
        {
            Playoffs.Start(this);
            if (Mode.HasMinorTeam && DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>() is { } minorTeam)
            {
                Guard.Run("the minor team's report", () => Career.Inbox.SendMinorTeamReportMessage(coachTeam, minorTeam));
            }
        }
    }

    /// <summary>Early in the season it takes a clear defeat to make a rival, from day 40 on any defeat does.</summary>
    private bool ShouldWinnerBecomeRival(BasketballGameScore score, BasketballTeam coachTeam) =>
        string.IsNullOrEmpty(coachTeam.rivalTeamId)
        && currentDay >= FirstRivalryDay
        && score.HasBeenPlayed()
        && score.GetLoserTeamId() == coachTeam.id
        && score.GetWinnerScore() - score.GetLoserScore() >= RivalryMargin - currentDay / 10;

    private void ResetFreeAgentContracts(BasketballTeam coachTeam)
    {
        int released = 0;
        foreach (BasketballTeam team in ListTeams)
        {
            int count = team.ResetFaContracts();
            released += team == coachTeam ? count : 0;
        }

        released += DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()?.ResetFaContracts() ?? 0;
        if (released > 0)
        {
            Career.Inbox.SendFaContractReleaseMessage(coachTeam);
        }
    }

    private void ManageTrades(BasketballTeam coachTeam)
    {
        if (AreTradesOpen() && !isOffseason)
        {
            GenerateTradeOffers(coachTeam.id);
        }
        else if (DataContainer.Instance.GetListTradeOffers().Count > 0)
        {
            DataContainer.Instance.SaveTradeOffers([]);
        }
    }

    private void AnnounceTradeOffers(List<TradeOffer> offers, string? coachTeamId)
    {
        if (offers.Count == 0)
        {
            return;
        }

        listMadeTradeOffers.AddRange(offers.Select(offer => offer.GetOfferHash()));
        IStringProvider texts = Career.Strings;
        Career.Inbox.SendGenericMessage(
            texts.GetString("trade_inbox_sender", GetTeamById(coachTeamId)?.city ?? ""),
            texts.GetString("trade_offers"),
            offers.Count == 1 ? texts.GetString("trade_one_offer") : texts.GetString("trade_several_offers", offers.Count),
            "Trades",
            false);
    }

    private void SendReminders(PlayerProfile player, BasketballTeam coachTeam)
    {
        switch (currentDay)
        {
            case UniversityNudgeDay:
                Career.Inbox.SendUniversitiesNudgeMessage();
                break;
            case UniversityRankingDay when Mode.LeadsClub:
                UniversityEngine.GetInstance().GenerateUniversitiesRanking(coachTeam, DataContainer.Instance.GetListLastNames(), false);
                break;
            case MenuRenewalDay when player.SeasonsCount > 1
                && StadiumEngine.GetInstance().StadiumContainer.GetNullableStadiumByTeamId(coachTeam.id) is { Chef: { } chef } stadium:
                Career.Inbox.SendRenewStadiumMenuMessage(coachTeam, stadium, chef);
                break;
        }
    }

    private void SendProjections(BasketballTeam coachTeam)
    {
        if (currentDay == ProjectionsDay && Career.Inbox is BasketballPostmanEngine basketballPostman)
        {
            basketballPostman.SendYearProjectionsMessage(this, coachTeam.id);
        }
    }

    private void AdvanceStoryline(PlayerProfile player, BasketballTeam coachTeam)
    {
        if (GetTodayTeamGameScore(coachTeam.id) is null)
        {
            // Out of the playoffs: the last game against the rival is over.
            coachTeam.HasPlayedAgainstRival(false, false);
        }

        Career.Storyline.OnSeasonDayPassed(player, coachTeam, GetRivalTeam(coachTeam), currentDay, isInPlayoffs, GetSeasonConfig());
    }

    private BasketballTeam? GetRivalTeam(BasketballTeam team) => string.IsNullOrEmpty(team.rivalTeamId) ? null : GetTeamById(team.rivalTeamId);
}
